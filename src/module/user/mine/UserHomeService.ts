import { warn } from 'pre_box';
import { MineMenuConfig } from '@/component/common/constants/MineMenuConfig';
import { newestOnly } from '@/component/load/newestOnly';
import type { WaitingPage } from '@/component/page/ChangingPage';
import { pagePart } from '@/component/page/pagePart';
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

async function queryPersonalCenter(show: Show): Promise<void> {
  const request = ask(PersonalCenterApi.queryPersonalCenter, null);
  const data = await loadMenu(request, (menu) => show({ data: menu }));
  refreshCacheData(data).catch(warn);
}

async function queryMarks(show: Show): Promise<void> {
  // The service would send a visitor to the log-in page.
  const marks = (await UserSession.getToken())
    ? await ask(PersonalCenterApi.queryPersonalCenterCornerMark, null, { mayBeEmpty: true })
    : undefined;
  show({ markData: marks ?? {} });
}

async function queryHouseList(show: Show, known?: OnlyHouse): Promise<void> {
  const houses = (await UserSession.getToken())
    ? await ask(PersonalCenterApi.queryUserHouseList, null, { mayBeEmpty: true })
    : [];
  const orderId = houses?.length === 1 ? houses[0]?.orderId : undefined;
  if (!orderId) return show({ house: undefined });
  // The same house keeps the delivery state that it has until a newer one arrives.
  show({ house: sameId(known?.orderId, orderId) ? known : { orderId } });
  const orderDeliverData = await ask(PersonalCenterApi.queryOrderDeliverAndOrderSaleType, { orderId });
  show({ house: { orderId, orderDeliverData } });
}

/** What the page shows, each part with its own request. It loads into `page` also before that has mounted. */
export function userHomeParts(page: WaitingPage<UserHomeState>) {
  const part = (request: (show: Show) => Promise<void>) => {
    const loads = newestOnly();
    return pagePart(() => {
      const isNewest = loads.begin();
      return request((values) => isNewest() && page.setState(values));
    });
  };
  const marks = part(queryMarks);
  return {
    marks,
    menu: part(async (show) => {
      await queryPersonalCenter(show);
      void marks.load();
    }),
    user: part(async (show) => show({ userInfo: await UserSession.getUserInfo() })),
    houses: part((show) => queryHouseList(show, page.state.house)),
  };
}

/** Resolves when the menu and the user are there. */
export function loadUserHome({ menu, user, houses }: ReturnType<typeof userHomeParts>): Promise<unknown> {
  void houses.load();
  return Promise.all([menu.load(), user.load()]);
}
