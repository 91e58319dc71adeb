/*
 * Keeps a table of paths and turns its entries into typed request functions, one static for each
 * kind of query or submission. A static is created once, when the class is defined, by giving a
 * path to `operation` and then fixing the body and result types. Some paths come from
 * `DecorateUrlConst`, so a change there reaches these requests too. Drafts pass through as JSON
 * text, which leaves writing and parsing them to the callers.
 */
import { BaseService, type Id } from '@/services';
import type { ChecklistRecord } from '../../checklist/types';
import type { SkuDetailRecord } from '../../sku/types';
import { DecorateUrlConst } from '../DecorateUrlConst';
import type { HardSku, OrderRights, SoftItem, SolutionOffers, SpaceDesigns, SpaceMark } from '../types';

const { paths } = DecorateUrlConst;

/**
 * `as const` keeps the paths as literal, read-only types. `querySpaceDesignSelections` and
 * `querySpaceDesignList` hold the same path, so both names lead to one endpoint.
 */
export const DecorateApiUrls = {
  querySolutionList: '/productprogram/v529/querySolutionList',
  createSolutionDraft: '/programOrder/v5/createSolutionCraft',
  querySelectedDesign: '/programOrder/v5/querySelectedDesign',
  querySpaceDesignSelections: paths.QUERY_SPACE_DESIGN_LIST,
  querySpaceDesignList: paths.QUERY_SPACE_DESIGN_LIST,
  querySoftSelection: '/productprogram/v5/querySoftSelection',
  queryHardSelection: '/productprogram/v5/queryHardSelection',
  submitSelection: '/programOrder/v5/submitSelection',
  skuDetail: '/sku/detail',
  querySoftSkuList: '/productprogram/v529/querySoftSkuList',
  queryHardSelectionList: paths.QUERY_HARD_SKU_LIST,
  queryRelationCategory: paths.QUERY_RELATION_CATEGORY,
  querySolutionDraft: '/productprogram/v5/querySolutionDraft',
  queryRightsByOrderId: '/personalCenter/queryRightsInfoByOrderId',
  unpaidMoney: '/loan/getUnpaidMoneyByOrderId',
  queryDesignDemond: '/personalneed/queryStyleRecord',
  querySolutionListV545: '/productprogram/v545/querySolutionList',
  queryRoomListBySolutionId: '/productprogram/v545/queryRoomListBySolutionId',
} as const;

interface OfOrder {
  orderId?: Id;
}

interface OfHouseType extends OfOrder {
  apartmentId?: Id;
  solutionId?: Id;
}

export interface SoftSkuQuery {
  skuId?: Id;
  spaceId?: Id;
  furnitureType?: number;
  selectedSkuId?: Id;
  itemType?: number;
}

export interface HardSkuQuery {
  hardItemId?: Id;
  spaceId?: Id;
  craftId?: Id;
  classifyId?: Id;
  selectedHardItemId?: Id | null;
  selectedCraftId?: Id;
  categoryIdList?: Id[];
  selectedSubSkuId?: Id | null;
  selectedSubCraftId?: Id;
}

export interface RelationCategory {
  categoryId?: Id;
  categoryName?: string;
}

/**
 * Taken off its class, `operation` is called below without a `this`, so it must not come to depend
 * on one.
 */
const { operation } = BaseService;
const urls = DecorateApiUrls;

/** The requests behind `DecorateService`. */
export class HttpDecorateApi extends BaseService {
  static querySpaceDesignList = operation(urls.querySpaceDesignList)<
    { spaceIdList: Id[]; solutionId?: Id },
    SpaceDesigns
  >();
  /**
   * The same function under a second name. Statics are initialised from top to bottom, so this
   * line must stay below `querySpaceDesignList`, or it would hold undefined.
   */
  static querySpaceDesignSelections = HttpDecorateApi.querySpaceDesignList;
  static createSolutionDraft = operation(urls.createSolutionDraft)<
    OfOrder & { draftJsonStr: string; draftProgress: number; draftType?: number }
  >();
  static querySolutionList = operation(urls.querySolutionList)<
    OfOrder & { houseTypeId?: Id; solutionId?: Id },
    SolutionOffers
  >();
  static querySelectedDesign = operation(urls.querySelectedDesign)<OfOrder, ChecklistRecord>();
  static getSkuDetail = operation(urls.skuDetail)<{ skuId?: Id; productType?: number }, SkuDetailRecord>();
  static querySoftSkuList = operation(urls.querySoftSkuList)<SoftSkuQuery, Pick<SoftItem, 'furnitureList'>>();
  /**
   * The result is a bare array, whereas `querySoftSkuList` wraps its list in an object under
   * `furnitureList`.
   */
  static queryHardSelectionList = operation(urls.queryHardSelectionList)<HardSkuQuery, HardSku[]>();
  static queryRelationCategory = operation(urls.queryRelationCategory)<
    { categoryId?: Id },
    { relationCategoryList?: RelationCategory[] }
  >();
  /**
   * The draft comes back as the text that `createSolutionDraft` takes in `draftJsonStr`; it can be
   * null or absent, so check it before parsing.
   */
  static querySolutionDraft = operation(urls.querySolutionDraft)<OfOrder, { draftJsonStr?: string | null }>();
  static queryRightsByOrderId = operation(urls.queryRightsByOrderId)<OfOrder, OrderRights>();
  static getUnpaidMoneyByOrderId = operation(urls.unpaidMoney)<OfOrder>();
  static queryDesignDemond = operation(urls.queryDesignDemond)<OfOrder>();
  /**
   * Returns the same type as `querySolutionList`, but the house type goes in `apartmentId` here
   * and in `houseTypeId` there, so the two bodies can't be swapped.
   */
  static querySolutionListV545 = operation(urls.querySolutionListV545)<OfHouseType, SolutionOffers>();
  static queryRoomListBySolutionId = operation(urls.queryRoomListBySolutionId)<
    OfHouseType,
    { spaceMarkList?: SpaceMark[] }
  >();
  static querySoftSelection = operation(urls.querySoftSelection)<{ houseTypeId?: Id }>();
  static queryHardSelection = operation(urls.queryHardSelection)<{ houseTypeId?: Id }>();
  /**
   * `object` lets through a body of any shape, so a misspelt field is not caught at compile time.
   */
  static submitSelection = operation(urls.submitSelection)<object>();
}

declare global {
  interface ServiceCalls {
    HttpDecorateApi: typeof HttpDecorateApi;
  }
}
