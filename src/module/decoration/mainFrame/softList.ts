import type { ChangingPage } from '@/component/page/ChangingPage';
import { MainFrameService } from './MainFrameService';

/** Rooms, or what stands for one, with their furniture. */
interface SoftRoom {
  roomName: string;
  skuInfos?: object[] | null;
  bomInfos?: object[] | null;
}

export interface SoftDetail {
  softRoomInfos?: SoftRoom[] | null;
  /** What belongs to no room. */
  softNoRoomList?: object[] | null;
  softPresentList?: object[] | null;
}

interface SoftListState {
  pageData: SoftRoom[];
  data: object;
  softTotal: number | null;
  softFinishNum: number;
  showLoading: boolean;
}

interface SoftListPage extends ChangingPage<SoftListState> {
  params: { orderId?: string | number; isValetOrder?: boolean };
}

const group = (roomName: string, skuInfos?: object[] | null): SoftRoom[] =>
  skuInfos?.length ? [{ roomName, skuInfos }] : [];

/** The furniture of an order in groups, for a list with headings. Rooms without any are left out. */
export const constructorShowSoftData = (detail?: SoftDetail | null): SoftRoom[] => [
  ...(detail?.softRoomInfos ?? []).filter(({ skuInfos, bomInfos }) => skuInfos?.length || bomInfos?.length),
  ...group('全屋', detail?.softNoRoomList),
  ...group('赠品', detail?.softPresentList),
];

/** Loads the furniture of an order for its page. A failure changes nothing. */
export function querySoftListByOrderId(page: SoftListPage): void {
  const { orderId, isValetOrder } = page.params;
  MainFrameService.querySoftListByOrderId(
    page,
    { orderId, isValetOrder: isValetOrder ? 1 : 0 },
    ({ obj }) =>
      obj &&
      page.setState({
        pageData: constructorShowSoftData(obj.orderSoftDetailResultDto),
        showLoading: false,
        data: obj,
        softTotal: obj.softTotal || null,
        softFinishNum: obj.softFinishNum || 0,
      }),
  );
}
