import { HttpUtil, type Id } from '@/services';
import type { HardSkuQuery, RelationCategory } from '../decorate/api/HttpDecorateApi';
import { DecorateUrlConst } from '../decorate/DecorateUrlConst';
import type { HardSku, SoftSku, SwitchGroup } from '../decorate/types';
import type { FilterConditions, ReplaceSkuQuery, SearchCondition } from '../sku/types';
import type { RenderRequestData } from './types';

/** 0 is off, 1 from high to low, 2 from low to high. */
export interface SortFields {
  intelligentSort?: number;
  priceSort?: number;
  salesSort?: number;
}

interface OfSolution {
  solutionId?: Id;
  solutionVersionId?: Id;
  setNo?: Id;
  setVersion?: Id;
}

interface OfRoom {
  roomId?: Id;
  tenantId?: Id | null;
  experienceVirtual?: boolean;
}

export interface HardQuery extends HardSkuQuery, SortFields, OfSolution, OfRoom {
  oldItemIdList?: (Id | null | undefined)[];
  filterNonModelSkuFlag?: '1';
  replaceType?: number;
  newRoomIdList?: Id[];
}

export interface SoftQuery extends Omit<ReplaceSkuQuery, 'searchCondition'>, OfRoom {
  length?: number;
  categoryLevelTwoId?: Id;
  searchCondition: Omit<SearchCondition, 'sort'> & SortFields & OfSolution & { sort: string };
}

export type SoftCondition = Pick<FilterConditions, 'categoryList' | 'propertyList'>;

export interface RenderAnswer {
  taskId?: Id;
  tips?: string[];
  /** Not empty when the picture exists already. */
  urlList?: string[];
  /** In a pair: the room that this entry is about. */
  betaRoomId?: Id;
  errorCode?: number;
}

const { paths } = DecorateUrlConst;

export const VisualSelectService = {
  queryHardSku: HttpUtil.operation(paths.QUERY_HARD_SKU_LIST)<HardQuery, HardSku[]>(),
  queryReplaceSkuGroupById: HttpUtil.operation(paths.QUERY_REPLACE_SKU_GROUPBYID)<
    OfRoom & { skuGroupId?: Id; spaceId?: Id },
    SwitchGroup[]
  >(),
  querySoftSku: HttpUtil.operation(paths.QUERY_REPLACE_SKU_BY_CONDITIONS)<
    SoftQuery,
    { skuList?: SoftSku[]; totalRecords?: number }
  >(),
  queryRelationCategory: HttpUtil.operation(paths.QUERY_RELATION_CATEGORY)<
    { categoryId?: Id },
    { relationCategoryList?: RelationCategory[] }
  >(),
  queryConditionByLastCategoryId: HttpUtil.operation(paths.QUERY_CONDITION_BY_LASTCATEGORYID)<
    { lastCategoryId?: Id },
    SoftCondition
  >(),
  actualImageDraw: HttpUtil.operation(paths.RTX_ACTUAL_IMAGE_DRAW)<RenderRequestData, RenderAnswer>(),
  actualImageDraws: HttpUtil.operation(paths.RTX_ACTUAL_IMAGE_DRAWS)<
    { actualImageDrawRequestList: RenderRequestData[]; currentRoomId?: Id },
    RenderAnswer[]
  >(),
};

declare global {
  interface ServiceCalls {
    VisualSelectService: typeof VisualSelectService;
  }
}
