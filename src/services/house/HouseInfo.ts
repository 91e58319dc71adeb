import type { Id } from '../request/Id';

/** A house of the owner as the house lists hold it. */
export interface HouseInfo {
  customerHouseId: Id;
  /** The same id, under the name that the home bundle reads. */
  houseId?: Id;
  orderId?: Id;
  /** 1 created, 2 intention, 3 deposit, 4 signing, 5 delivery, 6 finished, 7 cancelled. */
  orderStatus?: number;
  /** Of a signing order: 161 not signed, 162 being signed, others signed. */
  orderSubStatus?: number;
  orderSource?: number;
  customerName?: string;
  buildingAddress?: string;
  buildingName?: string;
  buildingId?: Id;
  /** -1 for a house without a listed community. */
  zoneId?: Id;
  houseTypeId?: Id;
  houseType?: string;
  /** "1-1-3301" */
  roomAddress?: string;
  /** "2室2厅1厨1阳台" */
  pattern?: string;
  /** "90㎡" */
  area?: string;
  handoverDate?: string;
  houseImage?: string;
  needComplete?: boolean;
  layoutId?: Id;
  newLayoutId?: Id;
  /** A typed address as JSON text; empty for a listed flat. */
  buildingInfo?: string;
}
