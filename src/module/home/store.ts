import { createStore, type DispatchOf, type StateOf } from '@/shell';
import { mallHome } from './mall/mallHome';
import { loading, toast } from './model/feedback';
import { homeModel } from './model/homeModel';
import { imModel } from './model/imModel';
import { userModel } from './model/userModel';

export const models = { mallHome, loading, toast, userModel, homeModel, imModel };

interface Models {
  mallHome: typeof mallHome;
  loading: typeof loading;
  toast: typeof toast;
  userModel: typeof userModel;
  homeModel: typeof homeModel;
  imModel: typeof imModel;
}

export type RootState = StateOf<Models>;
export type Dispatch = DispatchOf<Models>;

export const { store, select, connect } = createStore<Models>(models);
