import { useLoad } from '@/component/load';
import type { OpinionIds, OpinionSubject } from './Opinion';
import { ProgramOpinionAction } from './ProgramOpinionAction';

export const useOpinion = (params: OpinionSubject & OpinionIds) =>
  useLoad(() =>
    params.reviseOpinionId || params.programOpinionId
      ? ProgramOpinionAction.queryProgramOpinionDetailSecond(params)
      : ProgramOpinionAction.queryProgramOpinionDetailFirst(params),
  );
