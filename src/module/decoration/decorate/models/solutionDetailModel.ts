import { createModel } from '@/shell';
import { addModel, type Dispatch, type RootState } from '../../store';
import { draftEffects } from './draftEffects';
import { loadEffects } from './loadEffects';
import { initialState, reducers } from './solutionDetailState';

/** The one design that all solution pages show, with its draft and its order's stage. */
export const solutionDetailModel = createModel({
  state: initialState,
  reducers,
  effects: (dispatch: Dispatch, getState: () => RootState) => ({
    ...loadEffects(dispatch, getState),
    ...draftEffects(dispatch, getState),
  }),
});

declare module '../../store' {
  interface Models {
    solutionDetailModel: typeof solutionDetailModel;
  }
}
addModel({ solutionDetailModel });
