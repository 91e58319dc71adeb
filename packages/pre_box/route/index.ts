export type * from './navigation';
