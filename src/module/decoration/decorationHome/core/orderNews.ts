import { readBaseRequest } from '@/services';
import type { Id } from '../../house/HouseInfo';
import { MainFrameService } from '../../mainFrame/MainFrameService';
import type { HomeView } from '../HomeView';
import { noteFailure } from './refreshing';

/** The order's moved construction dates that the owner has not seen yet. */
export function getUnhandledTimeChange(page: HomeView, orderId?: Id | null): void {
  const isForHouse = page.requests.windows.follow();
  const isNewestDates = page.requests.dates.begin();
  const isNewest = () => isForHouse() && isNewestDates();
  MainFrameService.getUnhandledTimeChange(
    page,
    { orderId },
    ({ obj }) => {
      if (isNewest()) page.update({ workData: obj?.itemList?.length ? obj : null });
    },
    () => isNewest() && noteFailure(page),
  );
}

export function checkWorkTime(page: HomeView): void {
  const { houseInfo } = page.state;
  if (houseInfo?.orderId) getUnhandledTimeChange(page, houseInfo.orderId);
}

export function getRightMine(page: HomeView, orderId?: Id | null): void {
  if (!orderId || orderId === '-1') return;
  const isNewest = page.requests.windows.follow();
  MainFrameService.getRightMine(
    page,
    { orderNum: orderId },
    ({ obj }) => {
      if (!obj || !isNewest()) return;
      page.update({ rightMine: obj, gradeId: obj.gradeId });
      page.adjustBankCard();
    },
    () => isNewest() && noteFailure(page),
  );
}

/** Whether a marketing activity runs where the owner is. No request is made while location is off. */
export async function queryEffectiveActivityByAccessTokenAndLocation(page: HomeView): Promise<void> {
  const base = await readBaseRequest().catch(() => null);
  if (!base?.location) return;
  MainFrameService.queryEffectiveActivityByAccessTokenAndLocation(
    page,
    null,
    ({ obj }) => {
      if (obj?.activities) page.update({ hasActivity: obj.activities.length > 0 });
    },
    () => noteFailure(page),
  );
}
