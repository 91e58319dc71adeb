import type { Id } from '@/component/common/house/HouseInfo';

export type { HouseInfo, Id } from '@/component/common/house/HouseInfo';

export interface HouseType {
  /** 0 stands for a flat whose floor plan nobody recorded. Numbers and texts come for the same type. */
  houseTypeId: Id;
  houseTypeName: string;
  size: string;
  layout: string;
  imgUrl: string;
}

/** One house in full, as the editor loads it. */
export interface HouseDetail extends Partial<HouseType> {
  customerHouseId?: Id;
  customerName?: string;
  orderId?: Id;
  orderStatus?: number;
  provinceId?: Id;
  cityId?: Id;
  cityName?: string;
  buildingId?: Id;
  buildingName?: string;
  zoneId?: Id;
  zoneName?: string;
  /** Of a listed flat; -1 or empty means none, as for the unit and the room. */
  buildingNo?: string;
  unitNo?: string;
  roomNo?: string;
  handoverDate?: string;
  styleIds?: number[];
  remainEditCount?: number;
  hasUnderDesignDesignTask?: boolean;
  buildingInfo?: string;
}

export interface Community {
  zoneId?: Id;
  zoneName: string;
  buildingId?: Id;
}

export interface City {
  cityId: Id;
  cityName: string;
  provinceId: Id;
  provinceName: string;
  buildingList?: Community[];
}

export interface Building {
  /** "其他" stands for buildings that are not on record. */
  buildingNo: string;
  buildingNoId: Id;
  unitNoList?: Id[];
  handoverDate?: string;
}

export interface Room extends HouseType {
  roomNo: string;
}

/** What an owner has picked of a building: the unit with its rooms, and the number of the chosen one. */
export interface PickedUnit {
  unitNo: Id;
  roomNoList?: Room[];
  roomNo?: string;
}
