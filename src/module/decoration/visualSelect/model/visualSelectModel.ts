import { createModel } from '@/shell';
import '../../decorate/models';
import { addModel, type Dispatch, type RootState, store, useStore } from '../../store';
import { editReducers } from './edits';
import { loadEffects } from './loadEffects';
import { pictureReducers } from './pictures';
import { queryEffects } from './queryEffects';
import { closedDialogs, freshPanel, initialState, type VisualState } from './visualState';

/** The rooms of one solution, and what the owner changes in them while looking at their pictures. */
export const visualSelectModel = createModel({
  state: initialState,
  reducers: {
    ...editReducers,
    ...pictureReducers,
    merge: (state: VisualState, fields: Partial<VisualState>): VisualState => ({ ...state, ...fields }),
    close: (state: VisualState, dialog: keyof typeof closedDialogs): VisualState => ({
      ...state,
      [dialog]: closedDialogs[dialog],
    }),
    spaceTabClick: (state: VisualState, tabIndex: number): VisualState => ({
      ...state,
      ...freshPanel,
      tabIndex,
      selectIndex: -1,
      openCategory: null,
      customGroundModalInfo: closedDialogs.customGroundModalInfo,
    }),
  },
  effects: (dispatch: Dispatch, getState: () => RootState) => ({
    ...loadEffects(dispatch, getState),
    ...queryEffects(dispatch, getState),
  }),
});

declare module '../../store' {
  interface Models {
    visualSelectModel: typeof visualSelectModel;
  }
}
addModel({ visualSelectModel });

export const visual = store.dispatch.visualSelectModel;

export const visualState = (): VisualState => store.getState().visualSelectModel;

export const useVisual = <Value>(read: (state: VisualState) => Value): Value =>
  useStore((root) => read(root.visualSelectModel));

export const useIsExperience = (): boolean => useStore((root) => root.solutionDetailModel.experienceVirtual);

/** Whether goods that are off the shelf or don't fit are marked. */
export const useShowsWarnings = (): boolean =>
  useStore((root) => !root.solutionDetailModel.experienceVirtual && !root.visualSelectModel.bossWhiteList);
