export type { Envelope } from './answer';
export type { ForcedAnswer } from './ForcedAnswers';
export { type Service, type ServiceOptions, startService } from './startService';
export type { LogRecord } from './World';
