/*
 * Declares the SKU endpoints as typed operations, each pairing a path with the shape of its
 * request and answer. Callers such as `MoreSoftSelectService` hand an operation and its request to
 * `ask`, so a change of shape here shows up as a type error there.
 */
import { BaseService, type Id } from '@/services';
import type {
  CreatedSku,
  CustomNode,
  FilterConditions,
  ReplaceCandidate,
  ReplaceSkuQuery,
  SkuDetailRecord,
} from './types';

/**
 * Called without its class from here on, so it cannot rely on `this`.
 */
const { operation } = BaseService;

export class SkuService extends BaseService {
  static detail = operation('/sku/detail')<{ skuId?: Id; productType?: number }, SkuDetailRecord>();
  /**
   * Both sides are typed as plain `object`, so the compiler checks no field names for this call.
   */
  static queryConditionsById = operation('/sku/queryConditionsById')<object, object>();
  static queryMoreByConditions = operation('/sku/queryMoreByConditions')<
    object,
    { dataList?: ReplaceCandidate[]; totalNum?: number }
  >();
  static queryCustomAttrs = operation('/customOptional/queryCustomAttrs')<
    { skuId?: Id },
    { imageUrl?: string; customItemList?: CustomNode[] }
  >();
  static createCustomSku = operation('/customOptional/createCustomSku')<
    { skuId?: Id; skuCount?: number; customItemList?: CustomNode[] | null },
    CreatedSku
  >();
  static queryConditionByLastCategoryId = operation('/sku/v540/queryConditionByLastCategoryId')<
    { lastCategoryId?: Id },
    FilterConditions
  >();
  static queryReplaceSkuByConditions = operation('/sku/v540/queryReplaceSkuByConditions')<
    ReplaceSkuQuery,
    { skuList?: ReplaceCandidate[]; totalRecords?: number }
  >();
}

/** The `productType` that `detail` takes for a SKU of this `furnitureType`. */
export const productTypeOf = (furnitureType: unknown) => (furnitureType === 3 ? 7 : -1);

/**
 * Merges into the global interface. `typeof` registers the class itself with its static
 * operations, not an instance.
 */
declare global {
  interface ServiceCalls {
    SkuService: typeof SkuService;
  }
}
