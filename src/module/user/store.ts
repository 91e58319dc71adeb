import { createStore, type DispatchOf, type StateOf } from '@/shell';

// biome-ignore lint/suspicious/noEmptyInterface: each model declares itself here from its own file
export interface Models {}

export type RootState = StateOf<Models>;
export type Dispatch = DispatchOf<Models>;

export const { store, addModel, useStore, useVisitStore } = createStore<Models>();
