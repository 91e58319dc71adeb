/*
 * Describes the data of an order, with soft replacements that pair old and new SKUs and hard
 * changes split into replaced, added and deleted products, both grouped by room.
 */
import type { Id } from '@/services';

export interface SoftReplacement {
  roomId?: Id;
  productDtos: { skuId?: Id; newSkuId?: Id; furnitureType?: number }[];
}

export interface HardChange {
  roomId?: Id;
  replaceHardProductDtoList: object[];
  addHardProductDtoList: object[];
  delHardProductDtoList: object[];
}

/** The order that is made of a selection draft. */
export interface OrderBody {
  orderId?: Id;
  customerHouseId: Id;
  roomIds: (Id | undefined)[];
  opType: string;
  source?: number;
  roomEffectImageDtos: { roomId?: Id; pictureUrls: string[] }[];
  hardAddBagProducts: object[];
  replaceProductDtos: SoftReplacement[];
  replaceHardProductDtos: HardChange[];
  /**
   * Must be given even when there is none, as null.
   */
  wholeRoomSpaceInfo: object | null;
}
