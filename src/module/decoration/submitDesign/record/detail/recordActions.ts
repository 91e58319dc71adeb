import '../../models';
import '../supplement/supplementaryMaterial';
import './submitDetailRecordModel';
import { Message } from 'dovra-design';
import type { Navigation } from 'pre_box';
import type { Id } from '@/services';
import { EventFunc } from '@/services/tracking';
import { isStaffApp } from '../../../appModel';
import { type RootState, store } from '../../../store';
import type { StaffContext } from '../../api/Demand';
import { DESIGN_PROCESS_PAGE, trackDemand } from '../../demandTracking';
import { houseQuery } from '../../models/loadHouse';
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

export const RESULT_PAGE = 'SubmitDesignSuccessPage';

const { dispatch, getState } = store;
const record = () => getState().submitDetailRecordModel.data;
const isStaff = () => isStaffApp(getState().appModel.appInfo);

export const recordKeyOf = (params: RecordParams): Id =>
  (isStaff() ? params.designDemandId : params.styleCommitRecordId) || 0;

export function loadRecord(params: RecordParams): Promise<void> {
  const { userId, createUserId, source, needConfirm } = params;
  const key = { orderId: params.orderId || 0, taskId: recordKeyOf(params) };
  if (isStaff())
    dispatch.submitDesignDemandModel.setState({ ...key, userId, createUserId, source, needConfirm });
  return dispatch.submitDetailRecordModel.load({ ...key, house: houseQuery({ orderId: params.orderId }) });
}

export type MainButton = '修改需求' | '确认需求' | '确认';

/** None once the demand can't be changed any more. */
export function mainButtonOf(state: RootState): MainButton | undefined {
  const { data, submitStatus } = state.submitDetailRecordModel;
  const { source, needConfirm } = state.submitDesignDemandModel;
  const { appInfo } = state.appModel;
  if (submitStatus?.code !== 0) return undefined;
  if (data.taskStatus !== WAITING_FOR_CUSTOMER) return data.taskStatus === SUBMITTED ? '修改需求' : undefined;
  if (!isStaffApp(appInfo)) return '确认需求';
  return appInfo.appAlias === 'orlin' && String(source) === '2' && needConfirm ? '确认' : '修改需求';
}

const trackChange = EventFunc({ name: '修改需求', id: 'action_submit_design_modify_desired' });
const trackConfirmation = EventFunc({ name: '确认设计需求', id: 'action_submit_design_confirm_desired' });

export function skipToSelectStylePage(navigation: Opener, params: RecordParams): void {
  const { orderId, source, userId, createUserId } = params;
  const data = record();
  trackDemand.entrance({ page_title: DETAIL_PAGE });
  dispatch.submitDetailRecordModel.backData({ data });
  if (params.localFrom === RESULT_PAGE) {
    dispatch.submitDesignDemandModel.setState({ stepIndex: 0 });
    Message.sendMessage('EMIT_REFRESH_SUBMIT_DESIGN', {});
  }
  navigation.navigate('SubmitDesignDemandProcess', {
    orderId: orderId ?? '',
    localFrom: 'StyleSubmitDetailPage',
    source,
    userId,
    createUserId,
  });
  if (!isStaff())
    trackChange({ task_id: params.styleCommitRecordId, task_status: SUBMITTED, task_type: data.submitType });
}

export async function confirmAndUpdateDesign({ styleCommitRecordId }: RecordParams): Promise<void> {
  await dispatch.submitDetailRecordModel.updateAndCommitConfirmedDesignDemand({
    taskId: styleCommitRecordId,
  });
  announceConfirmation();
  trackConfirmation();
}

export function openRoomCase(navigation: Opener, { dnaId, usageId, dnaRoomId }: RoomTile): void {
  trackDemand.roomOnPlan({ page_title: DESIGN_PROCESS_PAGE, sel_type: '空间列表选择', room_type: usageId });
  if (dnaId && usageId) {
    dispatch.dnaDetailModel.setState({ dnaId, roomUsageId: usageId, dnaRoomId, hiddenBottom: true });
    navigation.navigate('DNASingleSpaceDetailPage');
  } else {
    dispatch.dnaDetailModel.setState({ dnaId: record().dnaId ?? 0, hiddenBottom: true });
    navigation.navigate('DnaDetailImagePage');
  }
}

export function openSupplement(navigation: Opener, params: RecordParams): void {
  const { description = '', documents = [] } = record();
  const taskId = params.styleCommitRecordId || params.designDemandId;
  dispatch.supplementaryMaterial.setState({
    description,
    documents,
    createUserId: params.createUserId,
    taskId,
  });
  navigation.navigate('SupplementaryMaterialPage');
}
