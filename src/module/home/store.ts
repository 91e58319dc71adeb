import { createStore, type DispatchOf, type StateOf } from '@/shell';
import { homeModel } from './feed/model/homeModel';
import { loading, toast } from './feedback';
import { mallHome } from './mall/mallHome';
import { imModel } from './message/imModel';
import { userModel } from './mine/userModel';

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
