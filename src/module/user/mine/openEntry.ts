import { type Id, UserSession } from '@/services';
import { routeLink } from '@/services/link/routeLink';
import type { MenuNode } from '@/services/session/PersonalCenter';
import type { OrderDeliverData } from './PersonalCenterApi';
import { startPage } from './startPage';

const NEEDS_LOG_IN = 3;

/** Known only for an owner of exactly one house. */
export interface OnlyHouse {
  orderId: Id;
  orderDeliverData?: OrderDeliverData;
}

/** An owner of one house skips the list of houses that the entry's own link opens. */
export function targetOf({ key, openUrl, onlyRightsVersion }: MenuNode, house?: OnlyHouse): string | null {
  if (!house) return openUrl;
  const params = { localFrom: 'UserHomePage', orderId: house.orderId };
  const { startWork, orderSaleType } = house.orderDeliverData ?? {};
  switch (key) {
    case 'DESION_PROGRAM':
      return routeLink('decoration', 'MyPlanRecordPage', params);
    case 'FUND_RECORD':
      return routeLink('decoration', 'PayDetailPage', params);
    case 'MY_CONTRACT':
      return routeLink('decoration', 'EContractPage', params);
    case 'MY_RIGHTS':
      return routeLink(
        'decoration',
        onlyRightsVersion === 4 ? 'MyOrderRightsPage' : 'MineRightsPage',
        params,
      );
    case 'MY_WORK_SITE':
      if (!startWork) return routeLink('user', 'MyPlantPage', params);
      return routeLink('decoration', orderSaleType === 1 ? 'SoftProgressPage' : 'HardProgressPage', params);
    default:
      return openUrl;
  }
}

export async function checkLoginStatus(entry: MenuNode, house?: OnlyHouse): Promise<void> {
  if (entry.mustLogin !== NEEDS_LOG_IN) startPage(entry.openUrl, true);
  else if (await UserSession.getToken()) startPage(targetOf(entry, house), true);
  else startPage('native://user/login', false);
}
