import './models';
import { setting } from '@kelvra/platform';
import { Message, Toast } from 'dovra-design';
import type { Navigation } from 'pre_box';
import { BackController } from '@/component/BackController';
import { loadingToast, type PageScope, type Step } from '@/component/page';
import { newEntryIn } from '@/component/page/newEntryIn';
import { ask, failText, type Id, listOf, ServiceError } from '@/services';
import { servers } from '@/services/address/servers';
import { isStaffApp } from '@/services/session/isStaffApp';
import { type RootState, store, type VisitStore } from '../store';
import type { DemandBody, StaffContext } from './api/Demand';
import { DesignDemandApi } from './api/DemandApi';
import { flatName } from './api/DemandHouse';
import { DesignDemandRecordService } from './record/DesignDemandRecordService';

interface SubmittingPage {
  navigation: Pick<Navigation, 'replace'>;
  scope: PageScope;
  /** The staff app's page stays a moment longer. */
  onSent?(): void;
}

const STAFF_EXIT_DELAY = 1500;
const SUBMITTED = '提交设计需求成功';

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

async function loadRecords(orderId?: Id) {
  if (!orderId) return [];
  return listOf((await ask(DesignDemandRecordService.queryStyleRecord, { orderId })).styleRecordList);
}

interface Submission<Result> {
  body: DemandBody & Pick<StaffContext, 'userId'>;
  send(step: Step): Promise<Result>;
  /** The result for a demand whose response got lost. */
  resultOf(demandId?: Id): Result;
  onDone(result: Result): void;
  onSuccess(result: Result): void;
}

function submitOnce<Result>(
  { scope }: SubmittingPage,
  { body: { orderId, userId, dnaId }, send, resultOf, ...reactions }: Submission<Result>,
): Promise<void> {
  const added = newEntryIn({
    load: () => loadRecords(orderId),
    idOf: ({ styleCommitRecordId }) => styleCommitRecordId,
    resultOf: ({ styleCommitRecordId }) => resultOf(styleCommitRecordId),
  });
  return scope.write(
    async (step) => {
      await added.note(step);
      return send(step);
    },
    {
      ...reactions,
      once: `send demand ${orderId || userId} ${dnaId}`,
      onBusy: loadingToast,
      find: added.find,
      onError: (error) =>
        Toast.info(error instanceof ServiceError ? failText(error) : '图片上传失败，请稍后再试'),
    },
  );
}

const WIZARD = '流程入口';

/** Submits as the customer, and replaces the page with the result. Only the wizard says more than that page does. */
export const commitDemand = (page: SubmittingPage, body: DemandBody, openFrom?: string) =>
  submitOnce<{ taskId?: Id } | undefined>(page, {
    body,
    send: () => ask(DesignDemandApi.commitDesignDemandV3, body, { mayBeEmpty: true }),
    resultOf: (taskId) => ({ taskId }),
    onDone() {
      Message.sendMessage('refreshHomeRn', {});
      if (openFrom === WIZARD || !page.scope.isOpen) Toast.info(SUBMITTED);
    },
    onSuccess(result) {
      const params = { orderId: body.orderId, taskId: result?.taskId ?? 0, openFrom };
      page.scope.leave(() => page.navigation.replace('SubmitDesignSuccessPage', params));
    },
  });

interface SentDemand extends StaffContext {
  orderId?: Id;
  houseTypeId?: Id;
  designDemandId?: Id;
  buildingName?: string;
  houseNumber?: string;
}

/** The staff app's host delivers this message to the customer. */
function sendToUser({ orderId, buildingName, houseNumber, ...demand }: SentDemand): void {
  const { houseTypeId, designDemandId, userId, source, createUserId } = demand;
  const keys = Object.entries({ houseTypeId, designDemandId, userId, source, createUserId })
    .map(([name, value]) => `${name}=${value ?? ''}`)
    .join('&');
  const houseName = [buildingName, houseNumber].join('');
  Message.sendMessage('message.decoration.submit.design.demand', {
    title: '设计需求确认',
    desc: `专属小Kel已经为您的${houseName}房产提交了设计需求，赶快去确认下提交的内容是否准确吧。`,
    image: `${setting('staticHost')}/1/appImage/WechatIMG31.png`,
    url: `${servers.activityHostWeb}/#/NewStyleSubmitDetailPage?orderId=${orderId}&${keys}`,
    rnUrl: `rn://decoration/NewStyleSubmitDetailPage?localFrom=UserHomePage&orderId=${orderId}&styleCommitRecordId=${designDemandId}&${keys}`,
  });
}

function sendForConfirmation(
  page: SubmittingPage,
  body: DemandBody,
  { dispatch, getState }: VisitStore,
): Promise<void> {
  const { submitDesignDemandModel: root, theFirstStepModel, theFourStepModel } = getState();
  const { createUserId, source, userId } = root;
  const { houseTypeId, buildingName, ...house } = theFirstStepModel.buildingHouseInfo;
  const staff = { createUserId, source, userId };
  return submitOnce<SentDemand>(page, {
    body: { ...body, userId },
    async send(step) {
      const documents = await step(dispatch.theFourStepModel.uploadImageList());
      const { description } = theFourStepModel;
      return ask(DesignDemandApi.sendToUserAffirm, { ...body, ...staff, description, documents });
    },
    resultOf: (designDemandId) => ({
      orderId: body.orderId,
      houseTypeId,
      designDemandId,
      buildingName,
      houseNumber: flatName(house),
    }),
    onDone(sent) {
      Toast.info(SUBMITTED);
      sendToUser({ ...sent, ...staff });
    },
    onSuccess() {
      page.onSent?.();
      page.scope.leave(BackController.backNative, STAFF_EXIT_DELAY);
    },
  });
}

const submit = (bodyOf: (state: RootState) => DemandBody) => (page: SubmittingPage) => {
  const visit = store.current();
  const state = visit.getState();
  return isStaffApp(state.appModel.appInfo)
    ? sendForConfirmation(page, bodyOf(state), visit)
    : commitDemand(page, bodyOf(state), WIZARD);
};

export const commitDesignDemandV3 = submit(wizardBody);
export const commitDesignDemandV3ForTaocan = submit(packageBody);
