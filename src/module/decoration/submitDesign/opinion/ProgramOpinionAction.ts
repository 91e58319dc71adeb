import { Toast } from 'dovra-design';
import { Logger } from 'pre_box';
import { ask, failText, type Id, Service } from '@/services';
import type { Opinion, OpinionIds, OpinionSubject } from './Opinion';
import { ProgramOpinionService as calls } from './ProgramOpinionService';

const write = { mayBeEmpty: true } as const;

/** The requests of the opinion tool as promises. */
export const ProgramOpinionAction = {
  webHost: () => Service.activityHostWeb,

  queryUserOrderProgramList: (userId?: Id) => ask(calls.queryUserOrderProgramList, { userId }),

  queryProgramOpinionList: ({ solutionId, userId, orderNum }: OpinionSubject) =>
    ask(calls.queryProgramOpinionList, { pageNo: 1, pageSize: 100, solutionId, userId, orderNum }),

  /** The open draft of the solution, or a blank record. */
  queryProgramOpinionDetailFirst: ({ solutionId, userId, orderNum }: OpinionSubject) =>
    ask(calls.queryProgramOpinionDetail, { solutionId, userId, orderNum }),

  queryProgramOpinionDetailSecond(opinion: OpinionSubject & OpinionIds) {
    const { solutionId, userId, orderNum, reviseOpinionId, programOpinionId } = opinion;
    return ask(calls.queryProgramOpinionDetail, {
      solutionId,
      userId,
      orderNum,
      reviseOpinionId,
      programOpinionId,
    });
  },

  queryProgramOpinionDetailThird: (solutionId: Id, programOpinionId: Id) =>
    ask(calls.queryProgramOpinionDetail, { solutionId, programOpinionId }),

  addOrUpdateProgramOpinionDraft: (opinion: Opinion) =>
    ask(calls.addOrUpdateProgramOpinionDraft, opinion, write),

  sendMSM: (mobile: string) =>
    ask(calls.sendMSM, { mobile, smsType: 2 }, write).catch(
      (error) => void Toast.info(failText(error), 2000),
    ),

  submitProgramOpinion: (programOpinionId: Id, createUserId: Id, source: Id) =>
    ask(calls.submitProgramOpinion, { programOpinionId, createUserId, source }, write),

  async affirmProgramOpinion(programOpinionId: Id, authCode: string, mobile: string, source: Id) {
    await ask(calls.affirmProgramOpinion, { programOpinionId, authCode, mobile, source }, write);
    Logger.log('ProgramOpinionAction', '分享成功');
  },
};
