/*
 * Describes the data behind SKU details, filters, replacement searches and made-to-order SKUs. A
 * filter's choice is a `FilterValue`, which goes into a `SearchCondition`, which in turn sits
 * inside the paged `ReplaceSkuQuery`. Nearly all fields of the records are optional, so code that
 * reads them needs a fallback for each one it shows.
 */
import type { Id } from '@/services';
import type { SoftSku } from '../decorate/types';

interface SkuAttribute {
  key?: string;
  value?: string;
}

interface NamedValue {
  name?: string;
  value?: string;
}

/**
 * Values nest here: a titled group holds named values, and each of those can hold `attrs` whose
 * own `info` lists further named values.
 */
interface CustomPropertyGroup {
  title?: string;
  info?: (NamedValue & { attrs?: { info?: NamedValue[] }[] })[];
}

export interface SkuDetailRecord {
  images?: { url?: string }[];
  productName?: string;
  categoryName?: string;
  desc?: string;
  attributes?: SkuAttribute[];
  craftVoList?: { craftName?: string; url?: string; desc?: string }[];
  lastCategoryId?: Id;
  lastCategoryName?: string;
  detailContent?: string;
  /** The last four describe a custom product. */
  imageUrl?: string;
  spuName?: string;
  measure?: string;
  customItemList?: CustomPropertyGroup[];
}

export interface ReplaceCandidate extends SoftSku {
  /** 1: this mattress does not fit the bed. */
  errorStatus?: number;
}

interface PropertyValue {
  propertyValueId?: Id;
  propertyValue?: string;
}

export interface FilterConditions {
  pageTitle?: string;
  needDisplayProperties?: { bannerPropertyId?: number; needDisplayPropertyIds?: number[] };
  categoryList?: { categoryId?: Id; categoryName?: string }[];
  brandList?: { brandId?: Id; brandName?: string }[];
  propertyList?: { propertyId?: number; propertyName?: string; propertyValueList?: PropertyValue[] }[];
}

/** Millimetres as typed; an empty text is no bound. */
export interface LengthRange {
  /**
   * Both bounds are text and have to be parsed before they are compared: as text, "900" sorts
   * after "1200".
   */
  minValue: string;
  maxValue: string;
}

export interface FilterValue {
  brandIdList: Id[];
  categoryIdList: Id[];
  propertyValueIdList: Id[];
  lengthRange: LengthRange;
}

/**
 * `Partial` lets a condition leave out any part of the filter, whereas a `FilterValue` on its own
 * has all its lists and the range.
 */
export interface SearchCondition extends Partial<FilterValue> {
  freeAble?: number;
  baseSkuId?: Id;
  baseSkuCount?: number;
  baseSkuTotalPrice?: number;
  furnitureType?: number;
  excludeSkuIdList?: Id[];
  sort?: number;
  styleId?: Id | null;
  selectedSkuId?: Id | null;
  modelFlag?: 1;
}

export interface ReplaceSkuQuery
  extends Pick<
    SoftSku,
    | 'itemSize'
    | 'suggestMattressWidth'
    | 'suggestMattressLength'
    | 'suggestMattressMinHeight'
    | 'suggestMattressMaxHeight'
  > {
  pageNo: number;
  pageSize: number;
  itemType?: number;
  searchCondition: SearchCondition;
}

/** A node of a made-to-order SKU's tree: group, attribute, question, heading or option. */
export interface CustomNode {
  /**
   * The tree is recursive through `attrs`, which can be null as well as absent, so a walk has to
   * stop on both.
   */
  id?: Id;
  name?: string;
  attrs?: CustomNode[] | null;
  appCustomizable?: boolean;
  /** 2: a question, whose `optionId` is the chosen one of its `attrs`. */
  nodeType?: number;
  optionId?: Id;
  titleNode?: boolean;
  imageUrl?: string;
  parentId?: Id;
}

export interface CreatedSku {
  skuId?: Id;
  skuName?: string;
  kelvraPrice?: number;
  priceDiff?: number;
  smallImage?: string;
  image?: string;
}
