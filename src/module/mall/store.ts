import { createStore, type DispatchOf, type StateOf } from '@/shell';

// biome-ignore lint/suspicious/noEmptyInterface: each feature adds its models
interface Models {}

export type RootState = StateOf<Models>;
export type Dispatch = DispatchOf<Models>;

export const { store, select, connect } = createStore<Models>({});
