import type { ResponseEnvelope } from 'pre_box';
import type { Id } from '@/component/common/house/HouseInfo';
import { PageScope } from '@/component/page';
import { OverlayToast } from '@/component/toast/OverlayToast';
import { failText, ServiceError } from '@/services';
import type { Dispatch, RootState } from '../../store';
import { type FinalCheck, HomeApi, type RenderStatus, type Selection } from './HomeApi';

/** Long enough for the loading state to be seen, and for the core operation area to have its next step. */
const answerDelay = 1000;
const writes = new PageScope();

const wait = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

/** What the user does for the selected order without leaving the home. */
export function orderEffects({ homeModel: home }: Dispatch, getState: () => RootState) {
  const selected = (): Id => getState().homeModel.orderId;

  function tell({ code, ext }: ResponseEnvelope, text = ext?.msg, subText?: string): void {
    OverlayToast.stop();
    if (code === 1) OverlayToast.success(text, subText);
    else OverlayToast.error(ext?.msg ?? '网络异常');
  }

  /** Resolves with whether the service has taken the verdict. */
  const checkWork = async (verdict: Pick<FinalCheck, 'comment' | 'confirm'>): Promise<boolean> => {
    let isDone = false;
    await writes.write(
      async () => {
        const answer = await HomeApi.finalCheck({ orderId: selected(), ...verdict });
        if (answer.code !== 1) throw new ServiceError(answer, answer.ext?.msg ?? '网络异常');
        if (verdict.confirm) {
          home.queryUserHouseList();
          await wait(answerDelay);
        }
        return answer;
      },
      {
        once: `accept home ${selected()}`,
        onBusy: (isBusy) => (isBusy ? OverlayToast.loading() : OverlayToast.stop()),
        onSuccess({ ext }) {
          isDone = true;
          OverlayToast.success(ext?.msg);
        },
        onError: (error) => OverlayToast.error(failText(error)),
      },
    );
    return isDone;
  };

  return {
    async designDemandUrge({ orderId = selected() }: Selection = {}): Promise<void> {
      OverlayToast.loading();
      const answer = await HomeApi.designDemandUrge({ orderId });
      tell(answer, answer.obj?.message, answer.obj?.subMessage);
    },

    async deliveryPlanUrge({ orderId = selected() }: Selection = {}): Promise<void> {
      OverlayToast.loading();
      const answer = await HomeApi.deliveryPlanUrge({ orderId });
      if (answer.code === 1) await wait(answerDelay);
      tell(answer, answer.obj?.message, answer.obj?.subMessage);
    },

    passAcceptance: (): Promise<boolean> => checkWork({ comment: '', confirm: 1 }),
    feedBackProblem: (comment: string): Promise<boolean> => checkWork({ comment, confirm: 0 }),

    /** Echoes the broker's render status to the service, without awaiting the response. */
    updateLineUpdate(message: RenderStatus): void {
      HomeApi.updateLineUpdate(message);
    },
  };
}
