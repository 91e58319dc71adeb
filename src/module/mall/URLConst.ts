/*
 * Lists the server paths of the mall and wraps them with endpoints.
 */
import { endpoints } from '@/services';

/**
 * MallService reads these keys through `paths`, so a key has to be renamed in both places, with
 * its present spelling kept in step.
 */
export const URLConst = endpoints({
  MAll_HOME_URL: '/DovraMall/queryArtMall',
  PRODUCT_DETAIL: '/DovraMall/queryProductInfo',
  CUSTOMIZED_PRODUCT_CATEORIES: '/DovraMall/queryFrontCategoryList',
  URL_CUSTOMIZED_PRODUCT_LIST: '/DovraMall/queryProductList',
  ART_PRODUCT_DETAIL: '/DovraMall/queryArtInfo',
  CUSTOMIZATION_PRODUCT: '/DovraMall/queryCustomProductInfo',
  CUSTOMIZATION_PRODUCT_IMG_LIST: '/DovraMall/queryArtListByProductId',
  QUERY_ARTTYPE_SURL: '/DovraMall/queryArtTypes',
  QUERY_ARTLIST_URL: '/DovraMall/queryArtList',
  QUERY_ARTISTINFO_URL: '/DovraMall/queryArtistInfo',
  ADD_CART: '/userCart/addGoods',
  QUERY_CARTNUMBER: '/userCart/goodsAmount',
});
