/*
 * Declares the mall's server calls in one object, each joining a path from URLConst to the types
 * of its request and response. The global declaration at the end adds the object's type to
 * ServiceCalls under its own name.
 */
import { HttpUtil, type Id } from '@/services';
import type { ArtCategory, Artwork, FrontCategory, MallSections } from '@/shared/mall/records';
import type {
  Artist,
  ArtRecord,
  ArtworkFilter,
  Candidate,
  CustomizedRecord,
  Pairing,
  PriceSection,
  ProductRecord,
  ProductRow,
  StyleType,
} from './records';
import { URLConst } from './URLConst';

const { paths } = URLConst;
const { operation } = HttpUtil;

interface Paging {
  pageNo: number;
  pageSize: number;
}

/**
 * The path goes into the first call and the types into the second. A request type of null marks a
 * call without parameters. The types are not checked at run time, and many response fields are
 * optional, so callers have to allow for a missing list or count.
 */
export const MallService = {
  loadMallHomeData: operation(paths.MAll_HOME_URL)<null, MallSections>(),
  loadCustomizedProductCateories: operation(paths.CUSTOMIZED_PRODUCT_CATEORIES)<
    Paging,
    { frontCategoryInfo?: FrontCategory[] }
  >(),
  loadCustomizedProductList: operation(paths.URL_CUSTOMIZED_PRODUCT_LIST)<
    { artCategoryInfo: ArtCategory[] },
    ProductRow[]
  >(),
  loadArtFilterTypes: operation(paths.QUERY_ARTTYPE_SURL)<
    null,
    { styleTypeList?: StyleType[]; priceSectionList?: PriceSection[] }
  >(),
  loadArtworksByFilter: operation(paths.QUERY_ARTLIST_URL)<
    ArtworkFilter,
    { list?: Artwork[]; totalCount?: number }
  >(),
  loadArtist: operation(paths.QUERY_ARTISTINFO_URL)<{ artistId?: Id }, Artist>(),
  queryProductDetail: operation(paths.PRODUCT_DETAIL)<{ productId?: Id }, ProductRecord>(),
  queryArtProductDetail: operation(paths.ART_PRODUCT_DETAIL)<{ worksId?: Id }, ArtRecord>(),
  addCart: operation(paths.ADD_CART)<{ goodsId?: Id; goodsType: 5; goodsAmount: number }>(),
  queryCartNumber: operation(paths.QUERY_CARTNUMBER)<null, { count?: number }>(),
  queryCustomizationProduct: operation(paths.CUSTOMIZATION_PRODUCT)<Pairing, CustomizedRecord>(),
  queryImageList: operation(paths.CUSTOMIZATION_PRODUCT_IMG_LIST)<
    Paging & Pairing & { styleIdList: number[] },
    { list?: Candidate[]; totalSize?: number; styleTypeDtos?: StyleType[] }
  >(),
};

declare global {
  interface ServiceCalls {
    MallService: typeof MallService;
  }
}
