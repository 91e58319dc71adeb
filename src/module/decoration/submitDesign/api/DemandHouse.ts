import type { Id } from '@/services';

export interface BuildingHouseInfo {
  houseTypeId?: Id;
  buildingName?: string;
  houseTypeName?: string;
  buildingNo?: string;
  unitNo?: string;
  roomNo?: string;
  layout?: string;
  size?: string;
}

export const flatName = ({ buildingNo, unitNo, roomNo }: BuildingHouseInfo): string =>
  [buildingNo, unitNo, roomNo].filter(Boolean).join('-');

export interface LayoutRoom {
  roomId: number;
  usageId: number;
  usageName: string;
}

export interface RoomUsage {
  roomUsageId: number;
  roomUsageName: string;
}

export interface HouseLayout {
  /** 0 while the floor plan is still being drawn. */
  hasHouseExt?: 0 | 1;
  newLayoutId?: Id;
  /** The uses of those rooms that the customer may give another use. */
  roomUsageFilterIdList?: number[];
  houseRoomVos?: LayoutRoom[];
  roomLayOut?: { layOutUrl?: string };
  roomUsageNameList?: RoomUsage[];
}

export interface RoomBackground {
  roomUsageId: number;
  backgroundImage: string;
}

export interface Store {
  storeId: number;
  storeName?: string;
  storeAddress?: string;
  storeManager?: { mobile?: string };
}

export interface StoreDetail {
  storeName?: string;
  storeAddress?: string;
  mobile?: string;
  storeImageList?: { fileUrl: string }[];
}
