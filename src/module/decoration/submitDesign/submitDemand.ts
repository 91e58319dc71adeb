import './models';
import { setting } from '@kelvra/platform';
import { Message, Toast } from 'dovra-design';
import type { Navigation } from 'pre_box';
import { BackController } from '@/component/BackController';
import { loadingToast, type PageScope } from '@/component/page';
import { ask, type Id } from '@/services';
import { servers } from '@/services/address/servers';
import { isStaffApp } from '../appModel';
import { type RootState, store } from '../store';
import type { DemandBody, StaffContext } from './api/Demand';
import { DesignDemandApi } from './api/DemandApi';

interface SubmittingPage {
  navigation: Pick<Navigation, 'replace'>;
  scope: PageScope;
}

const SUBMITTED = '提交设计需求成功';
const STAFF_EXIT_DELAY = 1500;

function packageBody({ submitDesignDemandModel: root, theThirdEasyStepModel }: RootState): DemandBody {
  const { layoutId, orderId, storeId } = root;
  return { dnaId: theThirdEasyStepModel.dnaId, newLayoutId: layoutId, submitType: 0, orderId, storeId };
}

export function wizardBody(state: RootState): DemandBody {
  const { global } = state.secondStepModel;
  const { dnaRoomList } = state.theFirstStepModel;
  if (state.submitDesignDemandModel.selectEasyDesign) {
    const uses = dnaRoomList.map(({ roomId, roomUsageId, userSelected }) => ({
      roomId,
      roomUsageId,
      userSelected,
    }));
    return { ...packageBody(state), questions: { global }, dnaRoomList: uses };
  }
  const { roomAnswerList } = state.thirdComplexStepModel;
  return {
    ...packageBody(state),
    dnaId: null,
    submitType: 1,
    questions: { global, roomAnswerList },
    dnaRoomList,
  };
}

/** Submits as the customer, and replaces the page with the result. */
export const commitDemand = (
  { navigation, scope }: SubmittingPage,
  body: DemandBody,
  openFrom?: string,
  toast?: string,
) =>
  scope.write(() => ask(DesignDemandApi.commitDesignDemandV3, body, { mayBeEmpty: true }), {
    onBusy: loadingToast,
    onSuccess(result) {
      if (toast) Toast.info(toast);
      const params = { orderId: body.orderId, taskId: result?.taskId ?? 0, openFrom };
      scope.leave(() => navigation.replace('SubmitDesignSuccessPage', params));
    },
  });

interface SentDemand extends StaffContext {
  orderId?: Id;
  houseTypeId?: Id;
  designDemandId?: Id;
  houseName: string;
}

/** The staff app's host delivers this message to the customer. */
function sendToUser({
  orderId,
  houseTypeId,
  designDemandId,
  houseName,
  userId,
  source,
  createUserId,
}: SentDemand): void {
  const keys = Object.entries({ houseTypeId, designDemandId, userId, source, createUserId })
    .map(([name, value]) => `${name}=${value ?? ''}`)
    .join('&');
  Message.sendMessage('message.decoration.submit.design.demand', {
    title: '设计需求确认',
    desc: `专属小Kel已经为您的${houseName}房产提交了设计需求，赶快去确认下提交的内容是否准确吧。`,
    image: `${setting('staticHost')}/1/appImage/WechatIMG31.png`,
    url: `${servers.activityHostWeb}/#/NewStyleSubmitDetailPage?orderId=${orderId}&${keys}`,
    rnUrl: `rn://decoration/NewStyleSubmitDetailPage?localFrom=UserHomePage&orderId=${orderId}&styleCommitRecordId=${designDemandId}&${keys}`,
  });
}

function sendForConfirmation({ scope }: SubmittingPage, body: DemandBody, state: RootState): Promise<void> {
  const { createUserId, source, userId } = state.submitDesignDemandModel;
  const { description, documents } = state.theFourStepModel;
  const staff = { createUserId, source, userId };
  return scope.write(
    async () => {
      const sent = await ask(DesignDemandApi.sendToUserAffirm, { ...body, ...staff, description, documents });
      sendToUser({ ...sent, ...staff, houseName: [sent.buildingName, sent.houseNumber].join('') });
    },
    {
      onBusy: loadingToast,
      onSuccess() {
        Toast.info(SUBMITTED);
        scope.leave(BackController.backNative, STAFF_EXIT_DELAY);
      },
    },
  );
}

const submit = (bodyOf: (state: RootState) => DemandBody) => (page: SubmittingPage) => {
  const state = store.getState();
  return isStaffApp(state.appModel.appInfo)
    ? sendForConfirmation(page, bodyOf(state), state)
    : commitDemand(page, bodyOf(state), '流程入口', SUBMITTED);
};

export const commitDesignDemandV3 = submit(wizardBody);
export const commitDesignDemandV3ForTaocan = submit(packageBody);
