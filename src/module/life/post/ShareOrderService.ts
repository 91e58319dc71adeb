import { BaseService, type Id, Util } from '@/services';
import { LifeService } from '@/shared/life/LifeService';
import type { ShareOrderComment, ShareOrderPost } from '@/shared/life/records';

type OfPost = { shareOrderId: Id };

export interface PostLocation {
  cityName: string;
  buildingAddress: string;
}

export type PostDetails = PostLocation | { type: 1; topicId: Id };

const { operation } = BaseService;

export class ShareOrderService extends BaseService {
  static getShareHomeList = LifeService.queryShareHomeList;
  static deleteShareOrderById = operation('/shareorder/deleteShareOrderById')<OfPost>();
  /** The payload is the new comment's id. */
  static addShareOrderComment = operation('/shareorder/addShareOrderComment')<
    OfPost & { accessToken: string; commentId: Id; comment: string; type?: 1 },
    Id
  >();
  static addPraise = operation('/shareorder/addPraise')<
    OfPost & { accessToken: string; type?: number | null }
  >();
  static queryShareOrderDetailById = operation('/shareorder/queryShareOrderDetailById')<
    OfPost,
    ShareOrderPost,
    { userOfficialName?: string }
  >();
  static queryUserHouseInfo = operation('/shareorder/queryUserHouseInfo')<
    { orderId?: Id },
    Partial<PostLocation>
  >();
  static addShareOrder = Util.operation('/shareorder/addShareOrder')<
    { accessToken: string; textContent: string; imgContent: string[] } & PostDetails
  >();
  static forward = operation('/shareorder/forward')<OfPost & { type: 1 }>();
  static getShareOrderCommentList = operation('/shareorder/getShareOrderCommentList')<
    OfPost & { type: 1; page: number; limit: number },
    { comments?: ShareOrderComment[] | null }
  >();
}

declare global {
  interface ServiceCalls {
    ShareOrderService: typeof ShareOrderService;
  }
}
