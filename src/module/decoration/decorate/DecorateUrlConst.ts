/*
 * Maps the names that callers use for the static page, ad comparison and activity page queries to
 * their paths, through `endpoints`.
 */
import { endpoints } from '@/services';

export const DecorateUrlConst = endpoints({
  QUERY_SERVICE_PROCESS: '/staticPageData/getFamilyOrderServiceProcessData',
  QUERY_ABOUT_US: '/staticPageData/getAboutKelvraData',
  QUERY_USER_STORY: '/staticPageData/getUserStoryData',
  QUERY_PRODUCT_SERVICE: '/staticPageData/getProductServiceData',
  QUERY_COMPAREAD_INFO: '/compare/ad/queryCompareAdInfo',
  QUERY_TEMPLATE_INFO: '/activityPage/queryActivityPageById',
});
