export type { Envelope } from './server/envelope';
export type { ForcedAnswer } from './server/ForcedAnswers';
export { type Service, type ServiceOptions, startService } from './startService';
export type { LogRecord } from './World';
