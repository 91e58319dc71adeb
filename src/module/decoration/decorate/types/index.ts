export type * from './draft';
export type * from './items';
export type * from './plans';
export type * from './products';
export type * from './solution';
export type * from './version';
