import { createStore, type DispatchOf, type StateOf } from '@/shell';
import { appModel } from './appModel';
import { houseModel } from './house/houseModel';
import { testModel } from './testModel';

interface Models {
  appModel: typeof appModel;
  houseModel: typeof houseModel;
  testModel: typeof testModel;
}

export type RootState = StateOf<Models>;
export type Dispatch = DispatchOf<Models>;

export const { store, select, connect } = createStore<Models>({ appModel, houseModel, testModel });
