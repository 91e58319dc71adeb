import { type Id, NetUtil, Service, Util } from '@/services';
import type { Envelope } from '@/services/request/Call';
import type { ProductLine } from '@/shared/goodsOrder/ProductLine';

export interface TraceEntry {
  context?: string;
  time?: string;
}

export interface Tracking {
  /** 0 or false while the parcel waits for the courier. */
  result?: number | boolean;
  message?: string;
  stateDesc?: string;
  /** Newest first. */
  data?: TraceEntry[];
}

export interface Waybill {
  logisticCompanyCode?: string;
  logisticCompanyName?: string;
  logisticNum?: string;
}

export interface Shipment extends Waybill {
  orderDetailRespList?: ProductLine[];
  goodsCount?: number;
  stateDesc?: string;
  data?: TraceEntry[];
}

export interface Shipments {
  logisticList?: Shipment[];
  unfilledCount?: number;
  productCount?: number;
}

type TrackingParams = { orderId: Id; logisticCompanyCode?: string; logisticNum?: string };

export const LogisticsService = {
  logistics: Util.operation('/kuaidi100/viewKuadi100ByOrder')<TrackingParams, Tracking>(),
  getLogisticList: Util.operation('/artorder/getLogisticList')<{ orderId: Id }, Shipments>(),
};

/** The tracking request without the base request. */
export const fetchLogistics = (params: TrackingParams) =>
  new Promise<Envelope<Tracking, unknown>>((resolve) =>
    NetUtil.post<Tracking>(Service.host + LogisticsService.logistics.path, params, resolve),
  );

declare global {
  interface ServiceCalls {
    LogisticsService: typeof LogisticsService;
  }
}
