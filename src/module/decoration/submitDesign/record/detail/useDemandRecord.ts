import { useRef } from 'react';
import { useLoad } from '@/component/load';
import { ask, type Id, listOf } from '@/services';
import { isStaffApp } from '@/services/session/isStaffApp';
import { useVisitStore } from '../../../store';
import type { DemandRecord } from '../../api/Demand';
import { DemandRecordApi } from '../../api/DemandApi';
import { failedIndicator, houseQuery, loadHouse } from '../../models/loadHouse';
import { roomsOf } from '../../models/rooms';
import { SUBMITTED } from '../recordRules';
import type { RecordParams } from './recordActions';
import { mergeRecord } from './recordedRooms';

/** A submitted demand, merged into the rooms of its house. The page owns it: a demand in the wizard stays as it is. */
export function useDemandRecord(params: RecordParams) {
  const { dispatch, getState } = useVisitStore();
  const orderId = params.orderId || 0;
  /** A confirmed demand may get another id. */
  const confirmedId = useRef<Id>(undefined);

  async function loadRecord(): Promise<DemandRecord> {
    await dispatch.appModel.loadAppInfo();
    const { designDemandId, styleCommitRecordId } = params;
    const ownId = isStaffApp(getState().appModel.appInfo) ? designDemandId : styleCommitRecordId;
    const taskId = confirmedId.current || ownId || 0;
    return ask(DemandRecordApi.queryDesignDemandInfoV3, { orderId, taskId });
  }
  const record = useLoad(loadRecord, [], { failure: failedIndicator });
  // Without these two the rest of the record still shows.
  const house = useLoad(async () => loadHouse(await houseQuery({ orderId: params.orderId })));
  const submitStatus = useLoad(() => ask(DemandRecordApi.queryOrderSubmitDesignDemandNowStatus, { orderId }));

  const parts = [record, house, submitStatus];
  const data = record.data ?? {};
  const { buildingHouseInfo = {}, layout = {} } = house.data ?? {};
  return {
    indicator: parts.some(({ status }) => status === 'loading') ? ('loading' as const) : record,
    retry: () => parts.forEach(({ retry }) => void retry()),
    data: { ...data, description: data.description ?? '', documents: listOf(data.documents) },
    submitStatus: submitStatus.data,
    buildingHouseInfo,
    HouseLayoutInfo: layout,
    ...mergeRecord(roomsOf(layout), data),
    /** Shows the confirmed demand as such until it has loaded again, as it does after each write. */
    markConfirmed(taskId?: Id): void {
      record.setData((shown) => ({ ...shown, taskStatus: SUBMITTED, taskStatusStr: '已提交' }));
      confirmedId.current = taskId || undefined;
    },
  };
}
