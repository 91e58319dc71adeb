export type { Envelope } from './server/envelope';
export type { ForcedAnswer } from './server/ForcedAnswers';
export { type Service, startService } from './startService';
export type { LogRecord } from './World';
