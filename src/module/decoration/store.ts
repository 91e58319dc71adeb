import { createStore, type DispatchOf, type StateOf } from '@/shell';
import { appModel } from './appModel';
import { testModel } from './testModel';

interface Models {
  appModel: typeof appModel;
  testModel: typeof testModel;
}

export type RootState = StateOf<Models>;
export type Dispatch = DispatchOf<Models>;

export const { store, select, connect } = createStore<Models>({ appModel, testModel });
