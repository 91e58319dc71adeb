export { type Exchange, exchange, jsonHeaders } from './exchange';
export { NetUtil, withQuery } from './NetUtil';
export type { ResponseEnvelope } from './ResponseEnvelope';
