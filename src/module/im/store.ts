import { createStore, type DispatchOf, type StateOf } from '@/shell';

// biome-ignore lint/suspicious/noEmptyInterface: each model declares itself here from its own file
export interface Models {}

export type RootState = StateOf<Models>;
export type Dispatch = DispatchOf<Models>;

/** The bundle's pages show the same things, whoever opened them. */
export const { store, addSharedModel: addModel, useStore } = createStore<Models>();
