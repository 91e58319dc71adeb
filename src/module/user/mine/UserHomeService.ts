import { warn } from 'pre_box';
import type { NewestOnly } from '@/component/load/newestOnly';
import type { ChangingPage } from '@/component/page';
import { ask, sameId, type UserInfo, UserSession } from '@/services';
import type { MarkData, PersonalCenter } from '@/services/session/PersonalCenter';
import { loadMenu, refreshCacheData } from '@/shared/mine/cachedMenu';
import type { OnlyHouse } from './openEntry';
import { PersonalCenterApi } from './PersonalCenterApi';

export interface UserHomeState {
  data: PersonalCenter;
  markData: MarkData;
  house?: OnlyHouse;
  userInfo: Partial<UserInfo>;
  messageCount: number;
}

type Show = <Key extends keyof UserHomeState>(values: Pick<UserHomeState, Key>) => void;

const nothing = () => undefined;

async function queryPersonalCenter(show: Show): Promise<void> {
  const request = ask(PersonalCenterApi.queryPersonalCenter, null);
  const data = await loadMenu(request, (menu) => show({ data: menu })).catch(nothing);
  if (!data) return show({ markData: {} });
  refreshCacheData(data).catch(warn);
  // The service would send a visitor to the log-in page.
  const marks = (await UserSession.getToken())
    ? await ask(PersonalCenterApi.queryPersonalCenterCornerMark, null).catch(nothing)
    : undefined;
  show({ markData: marks ?? {} });
}

async function queryHouseList(show: Show, known?: OnlyHouse): Promise<void> {
  const houses = (await UserSession.getToken())
    ? await ask(PersonalCenterApi.queryUserHouseList, null).catch(nothing)
    : [];
  const orderId = houses?.length === 1 ? houses[0]?.orderId : undefined;
  if (!orderId) return show({ house: undefined });
  // The delivery state that is known serves the same house until a newer one has come, but no other house.
  show({ house: sameId(known?.orderId, orderId) ? known : { orderId } });
  const orderDeliverData = await ask(PersonalCenterApi.queryOrderDeliverAndOrderSaleType, { orderId }).catch(
    nothing,
  );
  if (orderDeliverData) show({ house: { orderId, orderDeliverData } });
}

export function loadUserHome(page: ChangingPage<UserHomeState>, loads: NewestOnly): void {
  const isNewest = loads.begin();
  const show: Show = (values) => isNewest() && page.setState(values);
  void queryPersonalCenter(show);
  void queryHouseList(show, page.state.house);
  UserSession.getUserInfo().then((userInfo) => show({ userInfo }), warn);
}
