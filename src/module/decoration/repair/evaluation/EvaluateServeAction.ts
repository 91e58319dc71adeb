import { Toast } from 'dovra-design';
import { Logger } from 'pre_box';
import type { ChangingPage } from '@/component/page';
import { DURATION } from '@/component/toast/ToastView';
import { ask } from '@/services';
import { type Evaluation, MaintainService, type RepairRecord } from '../MaintainService';

const MAX_COMMENT = 500;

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
    return page.scope.write(() => ask(MaintainService.addServiceEvaluation, body, { mayBeEmpty: true }), {
      onBusy: (showPreLoading) => page.setState({ showPreLoading }),
      onError: (error) => Logger.log('EvaluateServeAction', error),
      onSuccess: (isSaved) =>
        isSaved
          ? page.scope.leave(evaluateSuccess)
          : Toast.info('提交失败，请稍后重试', DURATION.LENGTH_SHORT),
    });
  }
}
