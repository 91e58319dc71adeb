/*
 * Ties the paths under /programOpinion to typed operations: the first type argument is what a call
 * sends, the second what it answers. An opinion passes through them in order: a draft is saved,
 * submitProgramOpinion hands it in by its id, sendMSM sends a code to a phone, and
 * affirmProgramOpinion confirms the opinion with that code and the same mobile number.
 */
import { BaseService, type Id } from '@/services';
import { MainFrameService } from '../../mainFrame/MainFrameService';
import type { Opinion, OpinionIds, OpinionOrder, OpinionSubject, OpinionSummary } from './Opinion';

/**
 * These three keys name one solution within one order of one user; the list and the detail query
 * both send them.
 */
type Solution = Pick<OpinionSubject, 'solutionId' | 'userId' | 'orderNum'>;

export class ProgramOpinionService extends BaseService {
  static queryUserOrderProgramList = BaseService.operation('/programOpinion/queryUserOrderProgramList')<
    { userId?: Id },
    { houseCount?: number; solutionCount?: number; orderList?: OpinionOrder[] }
  >();
  static queryProgramOpinionList = BaseService.operation('/programOpinion/queryProgramOpinionList')<
    Solution & { pageNo: number; pageSize: number },
    { totalRecordCount?: number; records?: OpinionSummary[] }
  >();
  static queryProgramOpinionDetail = BaseService.operation('/programOpinion/queryProgramOpinionDetail')<
    Solution & OpinionIds,
    Opinion
  >();
  static addOrUpdateProgramOpinionDraft = BaseService.operation(
    '/programOpinion/addOrUpdateProgramOpinionDraft',
  )<Opinion>();
  /**
   * An alias of the shared SMS operation, so it has no path of its own here.
   */
  static sendMSM = MainFrameService.sendSmsCode;
  static submitProgramOpinion = BaseService.operation('/programOpinion/submitProgramOpinion')<{
    programOpinionId: Id;
    createUserId: Id;
    source: Id;
  }>();
  static affirmProgramOpinion = BaseService.operation('/programOpinion/affirmProgramOpinion')<{
    programOpinionId: Id;
    authCode: string;
    mobile: string;
    source: Id;
  }>();
}

/**
 * Adds the class to a global interface by declaration merging. This exists for the type checker
 * alone and has no effect at run time.
 */
declare global {
  interface ServiceCalls {
    ProgramOpinionService: typeof ProgramOpinionService;
  }
}
