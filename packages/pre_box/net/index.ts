export { type Exchange, exchange, jsonHeaders, SealError } from './exchange';
export { NetUtil, withQuery } from './NetUtil';
export type { ResponseEnvelope } from './ResponseEnvelope';
export { addressTrace, requestTrace, sealedTrace, type Trace } from './traces';
