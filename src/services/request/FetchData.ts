import type { ResponseEnvelope } from 'pre_box';
import { ApiConfigs } from '../address/ApiConfigs';
import { Util } from './Util';

/** The code is 0 and the envelope null when the service answered with nothing. */
type Callback<Payload> = (code: number, envelope: ResponseEnvelope<Payload> | null) => void;

const { dnaCase, inspiration, order, productprogram } = ApiConfigs;

const fetchWith =
  (path: string) =>
  <Payload = unknown>(params: object | null, callback: Callback<Payload>): void =>
    Util.post<Payload>(ApiConfigs.host + path, params, (reply) => FetchData.onCallBack(reply, callback));

const fetchFrom =
  (path: string) =>
  <Payload = unknown>(callback: Callback<Payload>): void =>
    fetchWith(path)<Payload>(null, callback);

/** The older pages' calls. */
export const FetchData = {
  onCallBack<Payload>(reply: ResponseEnvelope<Payload> | null, callback: Callback<Payload>): void {
    if (reply) callback(reply.code, reply);
    else callback(0, null);
  },

  fetchSpaceCaseList: fetchWith(dnaCase.getSpaceProgramListByHouseType),
  queryPaymentRecordListByOrderId: fetchWith(order.queryPaymentRecordListByOrderId),
  queryPaymentResultByOrderId: fetchWith(order.queryPaymentResultByOrderId),
  payFailWarning: fetchWith(order.payFailWarning),
  queryHardStandardDetail: fetchWith(dnaCase.queryHardStandardDetail),
  queryUserHouseInfo: fetchFrom(inspiration.queryUserHouseInfo),
  queryHardStandard: fetchFrom(dnaCase.queryHardStandard),
  queryUserHouseList: fetchFrom(productprogram.queryUserHouseList),
  queryFlowDesc: fetchFrom(dnaCase.queryFlowDesc),
};
