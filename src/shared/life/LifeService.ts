/*
 * Declares the requests behind the life pages, covering articles, comments, shared posts, houses
 * and tasks, as typed static members. Each `operation` call fixes a path first and then the types:
 * the request, the answer, and for paged lists the extra fields that come with the list. Callers
 * pass a member to `ask` together with its request, as `useLifeFeed` does. The closing declaration
 * adds the class to the global `ServiceCalls` type.
 */
import { queryUserHouseList } from '@/services/house/queryUserHouseList';
import { BaseService } from '@/services/request/BaseService';
import type { Id } from '@/services/request/Id';
import type {
  ArticleCase,
  DemandPopUp,
  LifeArticle,
  LifeArticleItem,
  LifeComment,
  LifeHomeData,
  Paging,
  ShareOrderPost,
} from './records';

type OfArticle = { articleId: Id };
/**
 * Pages count from 1 in `useLifeFeed`, which asks for page 1 with a limit of 10.
 */
type PageQuery = { page: number; limit: number };

export interface HouseIds {
  orderId?: Id | null;
  customerHouseId?: Id | null;
}

/**
 * Must stand above the class, because the static fields call it while the class is being defined.
 * It is called without a receiver, so it cannot rely on `this`.
 */
const { operation } = BaseService;

export class LifeService extends BaseService {
  static queryLifeHomePage = operation('/life/getLifeHomePage')<null, LifeHomeData>();
  static queryShareHomeList = operation('/shareorder/getList')<
    PageQuery & { querySource?: string },
    ShareOrderPost[],
    Paging & { userOfficialName?: string }
  >();
  static queryCategoryInfoList = operation('/life/getCategoryInfoList')<
    PageQuery & { categoryId: Id },
    LifeArticleItem[],
    Paging & { categoryImgUrl?: string }
  >();
  static queryArticleInfo = operation('/life/getArticleInfo')<OfArticle, LifeArticle>();
  static addArticlePraise = operation('/life/addArticlePraise')<OfArticle & { accessToken: string }>();
  /** `opType` 1 collects, 2 takes that back. The module part of the path is empty. */
  static addCollectResource = operation('//collectResource')<{
    opType: 1 | 2;
    accessToken: string;
    /**
     * A literal type, so the compiler rejects any other resource type.
     */
    resourceType: 1;
    resourceId: Id;
  }>();
  static addBrowse = operation('/life/addBrowse')<OfArticle>();
  static addForward = operation('/life/addForward')<OfArticle>();
  static articleSimpleInfo = operation('/lifeComment/articleSimpleInfo')<
    { id: Id },
    Pick<LifeArticle, 'title' | 'coverUrl'>
  >();
  /**
   * Names its paging `pageNo` and `pageSize`, so a `PageQuery` does not fit here. The total sits
   * inside the answer, next to the list.
   */
  static getLifeCommentList = operation('/lifeComment/getLifeCommentList')<
    OfArticle & { pageSize: number; pageNo: number },
    { totalCount?: number | null; list?: LifeComment[] | null }
  >();
  static deleteComment = operation('/lifeComment/deleteComment')<{ id: Id }>();
  static publishComment = operation('/lifeComment/publishComment')<
    { id: Id; content: string },
    LifeComment
  >();
  static queryOrderSubmitState = operation('/designDemand/queryOrderSubmitDesignDemandNowStatus')<
    HouseIds,
    { popUpData?: DemandPopUp | null }
  >();
  static queryUserHouseList = queryUserHouseList;
  static queryDnaSimpleListByIdList = operation('/dna/queryDnaSimpleListByIdList')<
    { idList: Id[] },
    ArticleCase[]
  >();
  static taskFinish = operation('/activityTask/taskFinish')<
    { taskKey: 'browse' | 'share_article' },
    { awardIntegral?: number; taskName?: string }
  >();
}

declare global {
  // Merges with the interface of the same name and exists for the compiler only. `typeof` gives
  // the class itself with its static members, not an instance.
  interface ServiceCalls {
    LifeService: typeof LifeService;
  }
}
