import { endpoints, HttpUtil, type Id } from '@/services';
import type { HardSkuQuery, RelationCategory } from '../../decorate/api/HttpDecorateApi';
import type { AreaSkuDetail, FloorSku } from '../types';

export const URLConst = endpoints({
  QUERY_HARD_SKU_LIST: '/productprogram/v529/queryHardSkuList',
  QUERY_AREA_SKU_DETAIL: '/sku/queryAreaSkuDetail',
  QUERY_RELATION_CATEGORY: '/productprogram/queryRelationCategory',
});

interface FloorQuery extends HardSkuQuery {
  oldSkuList?: { areaId?: Id; craftId?: Id; skuId?: Id | null; lastCategoryId?: Id }[];
  defaultNeedRemove?: boolean;
  /** The last two ask for wave lines. */
  areaId?: Id;
  needAddNoSelectOption?: boolean;
}

const { paths } = URLConst;

export const customGroundApi = {
  queryHardSkuList: HttpUtil.operation(paths.QUERY_HARD_SKU_LIST)<FloorQuery, FloorSku[]>(),
  queryAreaSkuDetail: HttpUtil.operation(paths.QUERY_AREA_SKU_DETAIL)<
    { areaSkuList?: object[] | null; roomId?: Id; headImage?: string },
    AreaSkuDetail
  >(),
  queryRelationCategory: HttpUtil.operation(paths.QUERY_RELATION_CATEGORY)<
    { categoryId?: Id },
    { relationCategoryList?: RelationCategory[] }
  >(),
};

declare global {
  interface ServiceCalls {
    customGroundApi: typeof customGroundApi;
  }
}
