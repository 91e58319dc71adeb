import type { Id } from '@/services/request/Id';

/** What the service needs back with a product when a version is saved. */
interface Listing {
  /** The item of the space that this product stands for. */
  itemId?: Id | null;
  basicProductId?: Id;
  setNo?: Id;
  setVersion?: Id;
  /** 1: off the shelf, as is `compareStatus` 1. */
  skuStatus?: number;
  compareStatus?: number;
  /** 1: a gift, as is `showFreeFlag` 2. */
  freeFlag?: number;
  showFreeFlag?: number;
  /** 1 standard, 2 gift, 3 made to measure. */
  furnitureType?: number;
  lastCategoryId?: Id;
  lastCategoryName?: string;
}

/** One way to install a hard SKU. The price belongs to the craft, not to the SKU. */
export interface Craft {
  processId?: Id;
  processName?: string;
  processImage?: string | null;
  processDefault?: boolean | null;
  craftDesc?: string;
  smallImage?: string | null;
  itemId?: Id | null;
  quantities?: number | null;
  price?: number | null;
  /** `price` less the default craft and the children that the default contains. */
  priceDiff?: number;
  /** The children on offer; on a default only the contained ones, in a saved version only the chosen ones. */
  hardItemSelection?: HardSku[] | null;
  selectChildHardItemList?: HardSku[] | null;
  /** The hard item page chooses one child. `hardRecord` copies it into the list. */
  selectChildHardItem?: HardSku | null;
}

/** One area that a tiling SKU covers. */
export interface TilingReplacement {
  itemId?: Id | null;
  skuId?: Id | null;
  craftId?: Id;
  quantities?: number | null;
  priceDiff?: number;
}

export interface HardSku extends Listing {
  hardSelectionId?: Id | null;
  hardSelectionName?: string;
  hardSelectionDesc?: string;
  hardItemClassId?: Id;
  headImage?: string;
  smallImage?: string;
  processImage?: string;
  processDefault?: boolean;
  defaultSelection?: boolean;
  /** In a paved floor: 1 is the border. */
  skuType?: number;
  areaId?: Id;
  productCount?: number;
  /** The first is the SKU's default craft. */
  hardProcessList?: Craft[] | null;
  processSelected?: Craft | null;
  priceDiff?: number;
  putieReplaceList?: TilingReplacement[] | null;
  /** The tiling part that this SKU was chosen for. */
  defaultItemId?: Id;
  superKey?: string;
  /** Marks the child that stands for "no child". */
  delChildren?: boolean;
  theEcho?: boolean;
  supportDrawCategory?: boolean;
}

export interface SoftSku extends Listing {
  skuId?: Id;
  /** Some records spell `setVersion` so. */
  serVersion?: Id;
  furnitureName?: string;
  brand?: string;
  seriesName?: string;
  color?: string;
  material?: string;
  smallImage?: string;
  itemCount?: number;
  price?: number;
  priceDiff?: number;
  styleId?: Id;
  styleName?: string;
  /** 7: made to measure. */
  productType?: number;
  appCustomizable?: boolean | number;
  visibleFlag?: number;
  categoryLevelTwoId?: Id;
  categoryLevelFourName?: string;
  /** Millimetres, such as "1800*2000" or "2400*900*850". */
  itemSize?: string;
  height?: number;
  length?: number;
  suggestMattressWidth?: number;
  suggestMattressLength?: number;
  suggestMattressMinHeight?: number;
  suggestMattressMaxHeight?: number;
  /** On the first of a list: the catalogue has more. */
  hasMore?: boolean;
  moreImageUrl?: string;
  /** The customer took it from the whole catalogue. */
  isCustomSku?: boolean;
  source?: string;
}

/** A curtain, a ceiling or one part of a cabinet: several materials sold as one. */
export interface Group extends Listing {
  groupId?: Id;
  groupName?: string;
  groupDesc?: string;
  groupImage?: string;
  categoryName?: string;
  isStandardItem?: number;
  price?: number | null;
  priceDiff?: number;
  itemCount?: number;
  quantities?: number;
  cabinetType?: Id;
  cabinetTypeName?: string;
  componentId?: Id;
  parentComponentId?: Id;
  visibleFlag?: number;
}

export interface CabinetPart {
  bomGroupDefault?: Group | null;
  bomGroupSelect?: Group | null;
}

export interface Cabinet extends Group {
  secondCategoryId?: Id;
  secondCategoryName?: string;
  replaceBomList?: CabinetPart[] | null;
}

export interface SwitchGroup extends Listing {
  skuGroupId?: Id;
  groupName?: string;
  categoryName?: string;
  headImage?: string;
  priceDiff?: number;
  num?: number;
  isDefault?: boolean;
  skuCompareStatus?: number;
  itemType?: number;
}

export interface PavedFloor {
  hardItemDefaultList?: HardSku[] | null;
  /** Absent while the floor is as designed. */
  hardItemSelectedList?: HardSku[] | null;
}

export interface RoomHardSku {
  hardItemHeadImage?: string;
  hardItemShortName?: string;
  quantities?: number;
  color?: string;
  pvs?: string;
  material?: string;
  unitStr?: string;
}

export interface HardPackage {
  /** The service sends both. */
  id?: Id;
  packageId?: Id;
  packageName?: string;
  packageDesc?: string;
  packageUrl?: string;
  packageSmallUrl?: string;
  hardSelectionId?: Id;
  quantities?: number;
  totalPrice?: number;
  roomHardSkuList?: RoomHardSku[] | null;
}

interface ItemBase {
  itemId?: Id;
  /** The item's key in the selection maps, unique in its space. */
  superKey?: string;
  /** See `ItemKind`. */
  itemType?: number;
  productItemType?: number | null;
  /** See `ItemStatus`; absent while the item is as designed. */
  status?: number | null;
  lastCategoryId?: Id;
  lastCategoryName?: string;
  supportDrawCategory?: boolean;
  supportDrawFlag?: boolean | number;
  supportSortFlag?: boolean | number;
  /** The visual selection's icons of the category. */
  itemIconDefaultImg?: string;
  itemIconSelectedImg?: string;
  cabinetBomGroup?: Cabinet | null;
  furnitureDefault?: SoftSku | null;
}

export interface HardItem extends ItemBase {
  /** Shared by a tiling item and its parts. */
  primaryKey?: string;
  hardItemId?: Id;
  hardItemName?: string;
  hardItemClassId?: Id;
  /** 0: optional, it may be added. */
  isStandardItem?: number;
  /** Belongs to the design as it is offered. */
  contain?: boolean;
  hasReplaceItem?: boolean;
  bomFlag?: number;
  hardItemDefault?: HardSku | null;
  hardItemSelected?: HardSku | null;
  hardItemSelectionList?: HardSku[] | null;
  skuGroupVoDefault?: SwitchGroup | null;
  skuGroupVoSelected?: SwitchGroup | null;
  bomGroup?: Group | null;
  hardBomGroupDefault?: Group | null;
  hardBomGroupSelect?: Group | null;
  /** The parts of a tiling item, each with its own `defaultItemId`, default and chosen SKU. */
  putieHardItemList?: HardItem[] | null;
  defaultItemId?: Id;
  /** Of a changed tiling item. */
  priceDiff?: number;
  floorPavePasteDto?: PavedFloor | null;
  replaceType?: number;
  areaSkuListQueryList?: object[] | null;
  /** The next four belong to a paved floor that the designer recommends as a whole. */
  defaultSelection?: boolean;
  recommendCopyWriter?: string;
  otherCopyWriter?: string;
  areaSkuDesc?: string;
  hardPackageList?: HardPackage[] | null;
  hardPackageDefault?: HardPackage | null;
  hardPackageSelected?: HardPackage | null;
}

export interface SoftItem extends ItemBase {
  defaultSkuId?: Id;
  category?: string;
  /** Of a cabinet. */
  itemName?: string;
  itemImage?: string;
  visibleFlag?: number;
  setFlag?: boolean | number;
  freeAble?: number;
  furnitureSelected?: SoftSku | null;
  furnitureList?: SoftSku[] | null;
  /** The first is the default group. */
  bomGroupList?: Group[] | null;
  bomGroupDefault?: Group | null;
  bomGroupSelected?: Group | null;
}

/** Furniture that a space offers on top of its design. */
export interface SoftAddOn {
  superKey?: string;
  skuImgUrl?: string;
  categoryName?: string;
  skuCount?: number;
  skuDesc?: string;
  priceDiff?: number;
}

/** For code that serves both sides. */
export interface Item extends HardItem, SoftItem {}
