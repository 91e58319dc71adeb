/*
 * Describes the data of the custom product pages: curtains, cabinets, floors and switches. The
 * types nest from the whole to its parts, as a curtain group holds components and a component
 * holds its default and replacement materials. Each field declared here is optional, so code that
 * reads one has to cope with its absence.
 */
import type { Id } from '@/services';
import type { Group, HardSku, SwitchGroup } from '../decorate/types';

export interface CustomPicture {
  smallImage?: string;
  bigImage?: string;
}

export interface CurtainMaterial {
  materialId?: Id;
  materialName?: string;
  materialCategoryId?: Id;
  /** Absent on the material that stands for leaving the part out. */
  brandId?: Id | null;
  brandName?: string;
  showFreeFlag?: number;
  priceDifferences?: number;
  materialImageList?: CustomPicture[];
  banners?: CustomPicture[];
}

export interface CurtainComponent {
  componentId?: Id;
  componentCategoryId?: Id;
  componentCategoryName?: string;
  componentNum?: number;
  replaceMaterialFlag?: boolean;
  priceDifferences?: number;
  showFreeFlag?: number;
  /**
   * Null is allowed here and in `replaceMaterial` as well as absence, so a check against undefined
   * alone would let null through.
   */
  defaultMaterial?: CurtainMaterial | null;
  replaceMaterial?: CurtainMaterial | null;
}

export interface CurtainGroupReplaceDetail {
  replaceGroupName?: string;
  replaceGroupImageList?: CustomPicture[];
  defaultYarnPrice?: number;
  componentList?: CurtainComponent[];
}

export interface MaterialOption {
  attrId?: Id;
  attrValue?: string;
}

/**
 * The two levels name their fields differently: the group has `optionId` and `optionValue`, its
 * entries `attrId` and `attrValue`.
 */
export interface MaterialOptionGroup {
  optionId?: Id;
  optionValue?: string;
  options?: MaterialOption[];
}

export interface CustomGoodsDetail {
  title?: string;
  description?: string;
  headImages?: CustomPicture[];
  elementList?: {
    title?: string;
    imageList?: CustomPicture[];
    attributeList?: { attributeName?: string; attributeValue?: string }[];
  }[];
  graphicDetail?: string;
  lastCategoryId?: Id;
  topCategoryId?: Id;
}

export interface SavedCurtainGroup {
  groupId?: Id;
  groupName?: string;
  images?: CustomPicture[];
  priceDifferences?: number;
}

/**
 * CabinetTypeData extends this, so a field added to the query becomes part of the answer's type
 * too.
 */
export interface CabinetQueryItem {
  groupId?: Id;
  defaultGroupId?: Id;
  defaultGroupNum?: number;
  cabinetType?: Id;
  cabinetTypeName?: string;
}

export interface CabinetOption {
  propertyValueCode?: string;
  propertyValue?: string;
  propertyUrl?: string;
  /**
   * A number and not a boolean, so it can't be compared with `true`.
   */
  isDefault?: number;
  /** 1: its property is in `dataList`, else in `componentDataList`, at `index`. */
  type?: number;
  /**
   * Counts within the list that `type` picks: `index` 2 means `dataList[2]` with `type` 1 and
   * `componentDataList[2]` otherwise. Filtering or reordering either list would therefore break
   * the link.
   */
  index?: number;
}

export interface CabinetProperty {
  propertyName?: string;
  selectPropertyValueCode?: string;
  optionList?: CabinetOption[];
}

/** The ids of the query travel back with the save. */
export interface CabinetTypeData extends CabinetQueryItem {
  /**
   * Both lists may be null, so following an option's `index` needs a guard first.
   */
  dataList?: CabinetProperty[] | null;
  componentDataList?: CabinetProperty[] | null;
}

export interface CabinetPropertyData {
  cabinetTypeNameJoin?: string;
  cabinetDataDtoList?: CabinetTypeData[];
}

export interface CabinetGroupDetail {
  cabinetTypeName?: string;
  groupList?: {
    groupName?: string;
    groupImage?: string;
    propertyList?: { propertyName?: string; propertyValue?: string; imageUrl?: string; remark?: string }[];
  }[];
}

/**
 * The total stands beside the list, whose entries each have a price difference of their own.
 */
export interface CabinetSaveResult {
  totalPriceDifferences?: number;
  texture?: string;
  colour?: string;
  appGroupSimpleInfoList?: {
    cabinetType?: Id;
    defaultGroupId?: Id;
    groupId?: Id;
    groupImage?: string;
    groupName?: string;
    priceDifferences?: number;
  }[];
}

/** A tile, a floor or a wave line. */
export interface FloorSku extends HardSku {
  selectSelection?: boolean;
  /** The last three are set on the result of a save. */
  processName?: string;
  /**
   * A number, unlike `processName`, so it is not text to display as it stands.
   */
  message?: number;
  /**
   * The type is recursive: a wave line is a full FloorSku and can carry a process name and message
   * of its own.
   */
  waveLine?: FloorSku;
}

/** What the list of hard SKUs holds depends on the request: materials, floors, or groups. */
export interface HardSkuListItem extends FloorSku {
  bomGroup?: Group;
}

export interface FloorArea {
  areaName?: string;
  areaCopyWriter?: string;
  processImage?: string;
  processDesc?: string;
  skuList?: { skuId?: Id; skuName?: string; skuImage?: string }[];
}

export interface AreaSkuDetail {
  headImage?: string;
  copyWriter?: string;
  roomAreaList?: FloorArea[];
}

/**
 * The list page shows `skuGroupModel` as the contents of a row, and fills in `superKey` itself
 * when it saves.
 */
export interface SwitchCombination extends SwitchGroup {
  skuGroupModel?: string;
  superKey?: string;
}

/**
 * Brand and series are given once for the whole combination, which is where the rows take their
 * note from.
 */
export interface SwitchCombinationDetail {
  groupName?: string;
  headImage?: string;
  brandName?: string;
  seriesName?: string;
  skuList?: SwitchPiece[];
}

export interface SwitchPiece {
  skuId?: Id;
  skuName?: string;
  /**
   * SwitchPieces labels a row with this field and not with the similarly named `propertyValue`.
   */
  propValue?: string;
  skuPicture?: string;
  propertyValue?: string;
}
