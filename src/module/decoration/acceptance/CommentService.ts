import { BaseService, type Id } from '@/services';
import type { Sparse } from '@/services/request/Sparse';

/** `kind`: 1 for the scores 1 to 3, 2 for the scores 4 and 5. */
export type ReviewLabel = Sparse<{ id: Id; name: string; kind: number }>;

export class CommentService extends BaseService {
  static getLabels = BaseService.operation('/deliveryComment/labels')<
    { orderId?: Id },
    { labels?: ReviewLabel[] | null }
  >();
  static comments = BaseService.operation('/deliveryComment/comment')<{
    orderId?: Id;
    comment: string;
    score: number;
    labelIds: ReviewLabel['id'][];
  }>();
}

declare global {
  interface ServiceCalls {
    CommentService: typeof CommentService;
  }
}
