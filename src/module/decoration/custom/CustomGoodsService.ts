/*
 * Declares the remote operations for curtains, cabinets and hard goods, pairing a path with the
 * types of its request and answer. The static fields are either handed to ask or called directly
 * with a page, a body and two callbacks, as CustomGoodsAction does. The class type is also entered
 * in a global interface of services.
 */
import { BaseService, type Id } from '@/services';
import type {
  CabinetGroupDetail,
  CabinetPropertyData,
  CabinetQueryItem,
  CabinetSaveResult,
  CabinetTypeData,
  CurtainGroupReplaceDetail,
  CurtainMaterial,
  CustomGoodsDetail,
  HardSkuListItem,
  MaterialOptionGroup,
  SavedCurtainGroup,
} from './types';

interface OfCurtain {
  defaultGroupId?: Id;
  defaultGroupNum?: number;
}

/**
 * The fields typed with null must be present even when nothing is chosen; the optional ones may be
 * left out.
 */
export interface MaterialQuery extends OfCurtain {
  pageNo: number;
  pageSize: number;
  sortType: number;
  componentId?: Id;
  componentCategoryId?: Id;
  defaultMaterialId?: Id;
  selectedMaterialId?: Id;
  selectedComponentNum: number | null;
  brandId: Id | null;
  freeAble?: number;
  defaultYarnPrice?: number;
  optionValueIdList: { optionId?: Id; attrIdList: (Id | undefined)[] }[] | null;
}

/**
 * These keys are spelled materielId, unlike the material ids of MaterialQuery, so the two bodies
 * are not interchangeable.
 */
export interface MaterialDetailQuery {
  defaultGroupId?: Id;
  defaultMaterielId?: Id;
  groupId?: Id;
  materielId?: Id;
  componentId?: Id;
}

type GroupReplaceQuery = OfCurtain & { replaceGroupId?: Id; roomId?: Id; freeAble?: number };

/**
 * Called below without a receiver, so it must not rely on this.
 */
const { operation } = BaseService;

export class CustomGoodsService extends BaseService {
  /**
   * Path and types go into separate calls because TypeScript cannot infer some type arguments of a
   * call while others are written out.
   */
  static querMaterialForPage = operation('/customGoods/curtain/querMaterialForPage')<
    MaterialQuery,
    { records?: CurtainMaterial[] }
  >();
  static queryGroupDetail = operation('/customGoods/curtain/queryGroupDetail')<
    { groupId?: Id },
    CustomGoodsDetail
  >();
  static queryGroupReplaceDetail = operation('/customGoods/curtain/queryGroupReplaceDetail')<
    GroupReplaceQuery,
    CurtainGroupReplaceDetail
  >();
  static queryGroupReplaceDetailSimple = operation('/customGoods/curtain/queryGroupReplaceDetailSimple')<
    GroupReplaceQuery,
    CurtainGroupReplaceDetail
  >();
  static queryMaterialDetail = operation('/customGoods/curtain/queryMaterialDetail')<
    MaterialDetailQuery,
    CustomGoodsDetail
  >();
  static queryMaterialOptions = operation('/customGoods/curtain/queryMaterialOptions')<
    { groupId?: Id; materielId?: Id; componentId?: Id; materialClassificationId?: Id },
    MaterialOptionGroup[]
  >();
  static saveGroup = operation('/customGoods/curtain/saveGroup')<
    OfCurtain & { materialReplaceList: { componentId?: Id; replaceMaterialId?: Id }[] },
    SavedCurtainGroup
  >();
  static queryHardSkuList = operation('/productprogram/v529/queryHardSkuList')<
    {
      bomParam: { defaultGroupId?: Id; selectedGroupId?: Id; furnitureType?: number };
      /**
       * The request is paged, yet the answer is typed as a bare array without a total, so a caller
       * cannot read from it whether more rows exist.
       */
      pageNo: number;
      pageSize: number;
      spaceId?: Id;
    },
    HardSkuListItem[]
  >();
  static queryCabinetPropertyList = operation('/productprogram/queryCabinetPropertyList')<
    { queryList?: CabinetQueryItem[]; secondCategoryId?: Id },
    CabinetPropertyData
  >();
  static queryGroupListDetailByGroupListForCabinet = operation(
    '/customGoods/curtain/queryGroupListDetailByGroupListForCabinet',
  )<{ queryList?: CabinetQueryItem[] }, CabinetGroupDetail[]>();
  /**
   * Takes whole cabinet types with the selected value codes inside, not a list of changes.
   */
  static batchSaveGroup = operation('/customGoods/curtain/batchSaveGroup')<
    { cabinetDataDtoList?: CabinetTypeData[] },
    CabinetSaveResult
  >();
}

/**
 * The imports make this file a module, so without declare global the interface would stay local to
 * it.
 */
declare global {
  interface ServiceCalls {
    CustomGoodsService: typeof CustomGoodsService;
  }
}
