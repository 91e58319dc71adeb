import { HttpUtil, type Id } from '@/services';

export interface Child {
  childrenId?: Id;
  /** The child's home. */
  liveId: Id;
  name?: string;
  mobile?: string;
  location?: string;
  detailedAddress?: string;
  /** Added by the client. */
  isSelected?: boolean;
}

const calls = {
  queryChildrenInfoList: HttpUtil.operation('/bidding/queryChildrenInfoList')<null, Child[]>(),
  startSolutionDownOrder: HttpUtil.operation('/bidding/startSolutionDownOrder')<{
    solutionId?: Id;
    solutionVersionId?: Id;
    liveIdList: Id[];
  }>(),
};

export const queryChildrenInfoList = calls.queryChildrenInfoList;
export const startSolutionDownOrder = calls.startSolutionDownOrder;

declare global {
  interface ServiceCalls {
    CharityService: typeof calls;
  }
}
