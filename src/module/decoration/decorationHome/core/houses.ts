import { chooseHouse } from '@/component/common/house/HouseInfo';
import { sameId } from '@/services';
import type { HouseInfo, Id } from '../../house/HouseInfo';
import { scrollKeys } from '../../mainFrame/HomeFrameConst';
import type { FrameHomeState, HomeState, HomeView } from '../HomeView';

/** The house of that order, else the first one; nothing without houses. */
export const getHouseInfo = (houseList: HouseInfo[], orderId?: Id | null): HouseInfo | undefined =>
  chooseHouse(houseList, 'orderId', orderId);

/** The house that the home is about, if the list has it: the link's, else the order's; without either the first one. */
export const listedHouse = (
  houseList: HouseInfo[],
  { linkedHouse, orderId }: Pick<HomeState, 'linkedHouse' | 'orderId'>,
): HouseInfo | undefined =>
  houseList.find((house) =>
    linkedHouse ? sameId(house.customerHouseId, linkedHouse) : !orderId || sameId(house.orderId, orderId),
  );

/** The panels begin at their top again. The tenth keeps its place. */
export function clearScrollData({ offsets }: Pick<HomeView, 'offsets'>): void {
  for (const key of scrollKeys.slice(0, 9)) offsets.delete(key);
}

const nothingOfAnOrder: Partial<FrameHomeState> = {
  data: null,
  focusNodeId: undefined,
  nodeList: [],
  focusNode: 0,
  itemPosition: undefined,
  showLoading: true,
  rightMine: null,
  gradeId: undefined,
  workData: null,
  isShowRightsModal: false,
  isShowBindBankCardModal: false,
};

/** Selects the house. What was shown of another house's order goes at once: its buttons would act on this one. */
export function showHouse(page: HomeView, house: HouseInfo, houseList = page.state.houseList): void {
  const { houseInfo } = page.state;
  const isOther = houseInfo !== null && !sameId(houseInfo.customerHouseId, house.customerHouseId);
  if (isOther) page.requests.windows.begin();
  page.update({
    ...(isOther && nothingOfAnOrder),
    houseList,
    houseInfo: house,
    orderId: house.orderId ?? null,
    linkedHouse: undefined,
  });
}

/** The user has no house, or nobody is logged in. */
export function showNoHouse(page: HomeView): void {
  page.requests.windows.begin();
  page.update({ ...(page.state.houseInfo && nothingOfAnOrder), houseList: [], houseInfo: null });
}
