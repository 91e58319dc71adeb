/*
 * Declares the older pages' calls once and offers them in two forms. `calls` holds the
 * declarations, some of which are exported singly; `FetchData` wraps them for pages that expect a
 * callback with the code first and the envelope second. Each wrapped call runs through
 * `Util.post`, and its reply through `onCallBack`, which also covers an empty response.
 */
import type { ResponseEnvelope } from 'pre_box';
import { ApiConfigs } from '../address/ApiConfigs';
import type { HouseInfo } from '../house/HouseInfo';
import type { SpaceOffers } from '../house/SpaceOffers';
import type { PaymentDay, PaymentResult, RecordFilter } from '../payment/Payment';
import type { Id } from './Id';
import { Util, type UtilCall } from './Util';

/** The code is 0 and the envelope null when the service sent an empty response. */
type Callback<Payload> = (code: number, envelope: ResponseEnvelope<Payload> | null) => void;

const { dnaCase, inspiration, order, productprogram } = ApiConfigs;

/**
 * The first type argument gives the params, the second the payload. Where the second is left out,
 * the payload is `unknown` and the caller must narrow it.
 */
const calls = {
  spaceCases: Util.operation(dnaCase.getSpaceProgramListByHouseType)<
    {
      houseProjectId?: Id;
      customerHouseId?: Id;
    },
    SpaceOffers
  >(),
  paymentRecords: Util.operation(order.queryPaymentRecordListByOrderId)<
    { orderId: Id; orderNum?: Id; type?: RecordFilter },
    PaymentDay[]
  >(),
  paymentResult: Util.operation(order.queryPaymentResultByOrderId)<{ orderId: Id }, PaymentResult>(),
  payFailWarning: Util.operation(order.payFailWarning)<{ orderId?: Id }>(),
  hardStandardDetail: Util.operation(dnaCase.queryHardStandardDetail)<{
    programId?: Id;
    orderId?: Id;
    source?: Id;
  }>(),
  houseInfo: Util.operation(inspiration.queryUserHouseInfo)<
    { orderId?: Id } | null,
    { cityName?: string; buildingAddress?: string }
  >(),
  hardStandard: Util.operation(dnaCase.queryHardStandard)<null>(),
  houseList: Util.operation(productprogram.queryUserHouseList)<null, { houseList?: HouseInfo[] }>(),
  flowDesc: Util.operation(dnaCase.queryFlowDesc)<null>(),
};

export const houseListCall = calls.houseList;
export const paymentRecordsCall = calls.paymentRecords;
export const paymentResultCall = calls.paymentResult;

/**
 * `FetchData` is defined further down, but is read only when a reply arrives. `fetchWith` itself
 * must stand above it, as it runs while that object is built.
 */
const fetchWith =
  <Params, Payload>(call: UtilCall<Params, Payload>) =>
  (params: Params, callback: Callback<Payload>): void =>
    call(params, (reply) => FetchData.onCallBack(reply, callback));

/**
 * For calls whose params may be null: the page passes just the callback.
 */
const fetchFrom =
  <Payload>(call: UtilCall<null, Payload>) =>
  (callback: Callback<Payload>): void =>
    fetchWith(call)(null, callback);

/** The older pages' calls. */
export const FetchData = {
  // A reply `{ code: 1, obj }` gives `callback(1, reply)`, and a request that failed locally gives
  // `callback(-1, { code: -1 })`. Null gives `callback(0, null)`, so an empty response can be told
  // from a failed request.
  onCallBack<Payload>(reply: ResponseEnvelope<Payload> | null, callback: Callback<Payload>): void {
    if (reply) callback(reply.code, reply);
    else callback(0, null);
  },

  fetchSpaceCaseList: fetchWith(calls.spaceCases),
  queryPaymentRecordListByOrderId: fetchWith(calls.paymentRecords),
  queryPaymentResultByOrderId: fetchWith(calls.paymentResult),
  payFailWarning: fetchWith(calls.payFailWarning),
  queryHardStandardDetail: fetchWith(calls.hardStandardDetail),
  queryUserHouseInfo: fetchFrom(calls.houseInfo),
  queryHardStandard: fetchFrom(calls.hardStandard),
  queryUserHouseList: fetchFrom(calls.houseList),
  queryFlowDesc: fetchFrom(calls.flowDesc),
};

declare global {
  interface ServiceCalls {
    /**
     * Registers `calls` and not the object `FetchData`, whose wrapped functions carry no `path` or
     * parameter types to check handlers against.
     */
    FetchData: typeof calls;
  }
}
