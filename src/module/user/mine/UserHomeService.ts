import { warn } from 'pre_box';
import { MineMenuConfig } from '@/component/common/constants/MineMenuConfig';
import type { NewestOnly } from '@/component/load/newestOnly';
import type { ChangingPage, WaitingPage } from '@/component/page/ChangingPage';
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

export const emptyHome: UserHomeState = { data: MineMenuConfig, markData: {}, userInfo: {}, messageCount: 0 };

type Show = <Key extends keyof UserHomeState>(values: Pick<UserHomeState, Key>) => void;

const nothing = () => undefined;

async function queryPersonalCenter(show: Show): Promise<void> {
  const request = ask(PersonalCenterApi.queryPersonalCenter, null);
  const data = await loadMenu(request, (menu) => show({ data: menu })).catch(nothing);
  if (data) void queryMarks(show);
  else show({ markData: {} });
  if (data) refreshCacheData(data).catch(warn);
}

async function queryMarks(show: Show): Promise<void> {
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
  // The same house keeps the delivery state that it has until a newer one arrives.
  show({ house: sameId(known?.orderId, orderId) ? known : { orderId } });
  const orderDeliverData = await ask(PersonalCenterApi.queryOrderDeliverAndOrderSaleType, { orderId }).catch(
    nothing,
  );
  if (orderDeliverData) show({ house: { orderId, orderDeliverData } });
}

/** Resolves when the menu and the user are there. */
export async function loadUserHome(
  page: WaitingPage<UserHomeState> | ChangingPage<UserHomeState>,
  loads: NewestOnly,
): Promise<void> {
  const isNewest = loads.begin();
  const show: Show = (values) => isNewest() && page.setState(values);
  void queryHouseList(show, page.state.house);
  await Promise.all([
    queryPersonalCenter(show),
    UserSession.getUserInfo().then((userInfo) => show({ userInfo }), warn),
  ]);
}
