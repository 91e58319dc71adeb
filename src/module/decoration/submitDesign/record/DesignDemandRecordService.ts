import { BaseService, type Id } from '@/services';
import type { SubmitStatus } from '../api/Demand';
import type { SimpleInfo, StyleRecord, StyleRecordList } from './StyleRecord';

export interface RecordQuery {
  orderId: Id;
  commitRecordId?: Id;
}

export class DesignDemandRecordService extends BaseService {
  static queryStyleRecord = BaseService.operation('/personalneed/queryStyleRecord')<
    { orderId: Id },
    StyleRecordList
  >();
  static queryStyleRecordWeb = BaseService.operation('/designDemand/queryCommentRecord')<
    { orderId: Id },
    StyleRecord[]
  >();
  static queryQuestionAnwserSimpleInfo = BaseService.operation('/style/queryQuestionAnwserSimpleInfo')<
    RecordQuery,
    SimpleInfo
  >();
  static queryOrderSubmitDesignDemandNowStatus = BaseService.operation(
    '/designDemand/queryOrderSubmitDesignDemandNowStatus',
  )<{ orderId: Id }, SubmitStatus>();
}

declare global {
  interface ServiceCalls {
    DesignDemandRecordService: typeof DesignDemandRecordService;
  }
}
