import type { Id } from '@/services';
import type { Furniture } from './schemes';

export interface RoomDesign {
  /** The design's id, which goes into `roomIdList`. */
  spaceId?: Id;
  spaceName?: string;
  spaceUseName?: string;
  spaceStyleName?: string;
  spaceSeriesName?: string;
  roomImgUrl?: string;
  roomFurnitureNum?: number;
  roomSalePrice?: number;
  /** 1 for the scheme's own design. */
  isDefault?: number;
  isSelect?: boolean;
}

export interface ReplaceRoom {
  spaceId?: Id;
  spaceName?: string;
  /** With the scheme's own design. */
  roomSalePrice?: number;
  optionalSpaceList?: RoomDesign[];
}

export interface FurnitureOption extends Furniture {
  /** 0 on the default piece; on an alternative, the piece that it replaces. */
  parentSkuId?: Id;
  classSkuId?: Id;
  /** The SKU chosen in the option's group. */
  newSkuId?: Id;
  isSelected?: boolean;
  isReplace?: boolean;
  price_diff?: number | null;
  /** The room, rendered with this piece. */
  visualImg?: string;
}

/** One replaceable piece of furniture with its options. */
export interface FurnitureGroup {
  spaceId?: Id;
  roomId?: Id;
  spaceName?: string;
  spaceUseName?: string;
  category?: string;
  furnitureList?: FurnitureOption[];
  /** The room as designed. */
  visualImg?: string;
  defaultSkuId?: Id;
  isHaveSelectedCategory?: boolean;
  furnitureSelected?: FurnitureOption;
}

/** The groups of one room, as the visual page holds them. */
export interface VisualSpace {
  spaceId?: Id;
  roomId?: Id;
  spaceName?: string;
  spaceUsageName?: string;
  visualImg?: string;
  optionalSoftResponseList: FurnitureGroup[];
  isHaveSelectedSpace?: boolean;
  selectCategory?: string;
  selectDefaultSkuId?: Id;
}

/** Groups as the service sends them, or rooms once the visual page has been open. Read it with `softGroups`. */
export type SoftSpaceList = (FurnitureGroup | VisualSpace)[];

export interface UpgradeSku {
  skuId?: Id;
  pvsName?: string;
  /** Its picture. */
  pvsValue?: string;
  upgradeFee?: number;
  upgradeCostFee?: number;
  /** What the user pays. */
  discountUpgradeFee?: number;
}

export interface UpgradeItem {
  name?: string;
  spuId?: Id;
  roomDesc?: string;
  skuInfos?: UpgradeSku[];
}

export interface UpgradeChoice {
  upgradeFee?: number;
  selectSpuName?: string;
  spuId?: Id;
  skuId?: Id;
  roomDesc?: string;
}

export interface UpgradePackage {
  /** 1 floor boards, 2 floor tiles, 3 bathroom, 4 kitchen, 5 wallpaper. */
  type?: number;
  upgradeTitle?: string;
  upgradeItems?: UpgradeItem[];
  selectedUpgradeItems?: UpgradeChoice | null;
}

export interface AddBag {
  skuId?: Id;
  skuCount?: number;
  skuTotalPrice?: number;
  skuName?: string;
  skuImgUrl?: string;
  skuDesc?: string;
  categoryName?: string;
  selected?: boolean;
}

export interface RoomReplacement {
  roomId?: Id;
  productDtos: { skuId: Id; newSkuId: Id }[];
  visualImgs: string[];
}

export interface OrderBody {
  userId: null;
  masterOrderId: null;
  orderType: number;
  suitId: Id | null;
  roomIdList: Id[];
  customerHouseId: Id | null;
  addBagList?: Pick<AddBag, 'skuId' | 'skuCount'>[];
  standardDtos: { skuId?: Id; type: number }[];
  replaceProductDtos: RoomReplacement[];
}
