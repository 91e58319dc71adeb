import '../../models';
import '../supplement/supplementaryMaterial';
import { Message } from 'dovra-design';
import type { Navigation } from 'pre_box';
import type { PageScope } from '@/component/page';
import { ask, type Id } from '@/services';
import { isStaffApp } from '@/services/session/isStaffApp';
import { EventFunc } from '@/services/tracking';
import type { AppInfo } from '../../../appModel';
import { store } from '../../../store';
import type { DemandBody, DemandRecord, StaffContext, SubmitStatus } from '../../api/Demand';
import { DemandRecordApi } from '../../api/DemandApi';
import { DESIGN_PROCESS_PAGE, trackDemand } from '../../demandTracking';
import { recordedAnswers, submittedForm } from '../../models/answers';
import { recordedDemandRooms } from '../../models/rooms';
import { announceConfirmation, DETAIL_PAGE, SUBMITTED, WAITING_FOR_CUSTOMER } from '../recordRules';
import type { RoomTile } from './recordedRooms';

export interface RecordParams extends StaffContext {
  orderId?: Id;
  /** The record's id in the customer app. */
  styleCommitRecordId?: Id;
  /** The record's id in the staff apps. */
  designDemandId?: Id;
  openFrom?: string;
  localFrom?: string;
  /** Back leaves the bundle. */
  isBackToTop?: boolean;
  /** Staff confirm the demand with the customer's SMS code. */
  needConfirm?: boolean | string;
  /** Callers pass these, and the page ignores them. */
  taskStatus?: number;
  houseTypeId?: Id;
}

type Opener = Pick<Navigation, 'navigate'>;

const RESULT_PAGE = 'SubmitDesignSuccessPage';

export type MainButton = '修改需求' | '确认需求' | '确认';

/** None once the demand can't be changed any more. */
export function mainButtonOf(
  { taskStatus }: DemandRecord,
  submitStatus: SubmitStatus | undefined,
  appInfo: AppInfo,
  { source, needConfirm }: RecordParams,
): MainButton | undefined {
  if (submitStatus?.code !== 0) return undefined;
  if (taskStatus !== WAITING_FOR_CUSTOMER) return taskStatus === SUBMITTED ? '修改需求' : undefined;
  if (!isStaffApp(appInfo)) return '确认需求';
  return appInfo.appAlias === 'orlin' && String(source) === '2' && needConfirm ? '确认' : '修改需求';
}

const trackChange = EventFunc({ name: '修改需求', id: 'action_submit_design_modify_desired' });
const trackConfirmation = EventFunc({ name: '确认设计需求', id: 'action_submit_design_confirm_desired' });

/** Opens the wizard with the record's answers. */
export function skipToSelectStylePage(navigation: Opener, record: DemandRecord, params: RecordParams): void {
  const { orderId, source, userId, createUserId } = params;
  const { submitDesignDemandModel: wizard } = store.dispatch;
  trackDemand.entrance({ page_title: DETAIL_PAGE });
  wizard.adoptRecord(record);
  if (params.localFrom === RESULT_PAGE) Message.sendMessage('EMIT_REFRESH_SUBMIT_DESIGN', { orderId });
  navigation.navigate('SubmitDesignDemandProcess', {
    orderId: orderId ?? '',
    localFrom: 'StyleSubmitDetailPage',
    source,
    userId,
    createUserId,
  });
  if (!isStaffApp(store.getState().appModel.appInfo))
    trackChange({
      task_id: params.styleCommitRecordId,
      task_status: SUBMITTED,
      task_type: record.submitType,
    });
}

/** The demand as it stands. */
const recordedBody = (record: DemandRecord): DemandBody => ({
  dnaId: record.dnaId,
  submitType: record.submitType,
  orderId: record.orderId,
  questions: {
    global: record.questions?.global ?? {},
    roomAnswerList: recordedAnswers(record).map(submittedForm),
  },
  dnaRoomList: recordedDemandRooms(record),
});

interface ConfirmationOptions {
  /** Also after a refusal. */
  onEnd?(): void;
  onBusy(isBusy: boolean): void;
  onSuccess(result: { taskId?: Id }): void;
  onError?(error: unknown): void;
}

/** With `taskId` alone, the demand is confirmed as it stands. */
export const confirmDemand = (
  scope: PageScope,
  body: DemandBody & { taskId?: Id },
  { onEnd, ...options }: ConfirmationOptions,
): Promise<void> =>
  scope.write(
    () =>
      ask(DemandRecordApi.updateAndCommitConfirmedDesignDemand, body).finally(() => {
        announceConfirmation();
        onEnd?.();
      }),
    { once: `confirm demand ${body.taskId} ${body.orderId}`, done: '确认成功', ...options },
  );

export const confirmAndUpdateDesign = (
  scope: PageScope,
  record: DemandRecord,
  taskId: Id | undefined,
  options: ConfirmationOptions,
): Promise<void> =>
  confirmDemand(scope, { ...recordedBody(record), taskId }, { onEnd: () => trackConfirmation(), ...options });

export function openRoomCase(
  navigation: Opener,
  record: DemandRecord,
  { dnaId, usageId, dnaRoomId }: RoomTile,
): void {
  trackDemand.roomOnPlan({ page_title: DESIGN_PROCESS_PAGE, sel_type: '空间列表选择', room_type: usageId });
  const { dnaDetailModel: atlas } = store.dispatch;
  if (dnaId && usageId) {
    atlas.setState({ dnaId, roomUsageId: usageId, dnaRoomId, hiddenBottom: true });
    navigation.navigate('DNASingleSpaceDetailPage');
  } else {
    atlas.setState({ dnaId: record.dnaId ?? 0, hiddenBottom: true });
    navigation.navigate('DnaDetailImagePage');
  }
}

export function openSupplement(
  navigation: Opener,
  { description = '', documents = [] }: DemandRecord,
  { createUserId, styleCommitRecordId, designDemandId }: RecordParams,
): void {
  const taskId = styleCommitRecordId || designDemandId;
  store.dispatch.supplementaryMaterial.setState({ description, documents, createUserId, taskId });
  navigation.navigate('SupplementaryMaterialPage');
}
