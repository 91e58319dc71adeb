import type { ResponseEnvelope } from 'pre_box';
import type { Id } from '@/component/common/house/HouseInfo';
import { OverlayToast } from '@/component/toast/OverlayToast';
import type { Dispatch, RootState } from '../../store';
import type { RenderStatus } from './HomeApi';
import { HomeApi, type Selection } from './HomeApi';

/** Long enough for the loading state to be seen, and for the core operation area to have its next step. */
const answerDelay = 1000;
const wait = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

/** What the user does for the selected order without leaving the home. */
export function orderEffects({ homeModel: home }: Dispatch, getState: () => RootState) {
  const selected = (): Id => getState().homeModel.orderId;

  function tell({ code, ext }: ResponseEnvelope, text = ext?.msg, subText?: string): void {
    OverlayToast.stop();
    if (code === 1) OverlayToast.success(text, subText);
    else OverlayToast.error(ext?.msg ?? '网络异常');
  }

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

    async passAcceptance(): Promise<void> {
      OverlayToast.loading();
      const answer = await HomeApi.finalCheck({ orderId: selected(), comment: '', confirm: 1 });
      if (answer.code === 1) {
        home.queryUserHouseList();
        await wait(answerDelay);
      }
      tell(answer);
    },

    async feedBackProblem(comment: string): Promise<void> {
      OverlayToast.loading();
      tell(await HomeApi.finalCheck({ orderId: selected(), comment, confirm: 0 }));
    },

    /** Echoes the broker's render status to the service, without awaiting the response. */
    updateLineUpdate(message: RenderStatus): void {
      HomeApi.updateLineUpdate(message);
    },
  };
}
