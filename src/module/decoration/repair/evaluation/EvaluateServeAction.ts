import { Toast } from 'dovra-design';
import { Logger } from 'pre_box';
import type { ChangingPage } from '@/component/page';
import { DURATION } from '@/component/toast/ToastView';
import { ask, failText, ServiceError } from '@/services';
import { type Evaluation, MaintainService, type RepairRecord } from '../MaintainService';
import { EVALUATED } from '../records/repairStates';

const MAX_COMMENT = 500;
const FAILED = '提交失败，请稍后重试';

export const blankEvaluation: Evaluation = {
  overallSatisfactionStar: 5,
  customerServiceStar: '',
  maintainServiceStar: '',
  maintainTimeStar: '',
  maintainQualityStar: '',
  evaluationContent: '',
};

export interface EvaluationState extends Evaluation {
  showPreLoading?: boolean;
}

export class EvaluateServeAction {
  static addServiceEvaluation(
    page: ChangingPage<EvaluationState>,
    taskId: RepairRecord['taskId'],
    evaluateSuccess: () => void,
  ): Promise<void> {
    const { showPreLoading: _, evaluationContent, ...stars } = page.state;
    const body = { taskId, ...stars, evaluationContent: evaluationContent.slice(0, MAX_COMMENT) };
    Logger.log('EvaluateServeAction', body);
    const save = async () => {
      const isSaved = await ask(MaintainService.addServiceEvaluation, body, { mayBeEmpty: true });
      if (!isSaved) throw new ServiceError({ code: 0 }, FAILED);
    };
    return page.scope.write(save, {
      once: `review repair ${taskId}`,
      onBusy: (showPreLoading) => page.setState({ showPreLoading }),
      done: '评价成功',
      async find() {
        const { taskStatus } = await ask(MaintainService.queryMaintainRecordDetail, { taskId });
        return taskStatus === EVALUATED ? { result: undefined } : undefined;
      },
      onSuccess: () => page.scope.leave(evaluateSuccess),
      onError: (error) => Toast.info(failText(error, FAILED), DURATION.LENGTH_SHORT),
    });
  }
}
