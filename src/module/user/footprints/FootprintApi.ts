/*
 * Declares the two paged queries behind the footprint and collection lists; both take the same
 * paging and answer with resources grouped by time, which lets one page component serve either.
 */
import { HttpUtil, type Id } from '@/services';

export const ResourceType = { ARTICLE: 1, CASE: 2 } as const;

export interface Resource {
  resourceId: Id;
  resourceType?: number;
  headImage?: string;
  title?: string;
  desc?: string;
  soldOut?: boolean;
}

export interface TimeGroup {
  timeDesc?: string;
  footMarkResourceList?: Resource[];
}

export interface ResourcePage {
  list?: TimeGroup[];
  pageNo?: number;
  /**
   * Tells the list when to stop loading further pages.
   */
  totalPage?: number;
}

export interface Paging {
  pageSize: number;
  pageNo: number;
}

export const FootprintApi = {
  getQueryUserFootMarkResource: HttpUtil.operation('/queryUserFootMarkResource')<Paging, ResourcePage>(),
  getQueryUserCollectResource: HttpUtil.operation('/queryUserCollectResource')<Paging, ResourcePage>(),
};

declare global {
  interface ServiceCalls {
    FootprintApi: typeof FootprintApi;
  }
}
