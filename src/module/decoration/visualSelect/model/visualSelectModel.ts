/*
 * Assembles the visual page's model from reducers and effects of neighbouring modules, registers
 * it in the shared store and offers typed access to it. Actions go through `visual`; `visualState`
 * reads the present state once, while `useVisual` is for components. The model has to be added
 * before `visual` is taken from the store's dispatch, so the order at the end matters.
 */
import { createModel } from '@/shell';
import '../../decorate/models';
import { addModel, type Dispatch, type RootState, store, useStore } from '../../store';
import { editReducers } from './edits';
import { loadEffects } from './loadEffects';
import { pictureReducers } from './pictures';
import { queryEffects } from './queryEffects';
import { closedDialogs, freshPanel, initialState, type noFilter, type VisualState } from './visualState';

type Windows = Pick<VisualState, keyof typeof closedDialogs | 'showChoosePop' | 'showPricePop'>;

/** What the owner ticked in the filter. */
export type FilterTicks = Partial<Pick<VisualState, keyof typeof noFilter>>;

/** The rooms of one solution, and what the owner changes in them while looking at their pictures. */
export const visualSelectModel = createModel({
  state: initialState,
  reducers: {
    ...editReducers,
    ...pictureReducers,
    /** For the model's own effects; a view has a reducer for each thing it changes. */
    merge: (state: VisualState, fields: Partial<VisualState>): VisualState => ({ ...state, ...fields }),
    choosePackages: (state: VisualState, schemeIds: VisualState['schemeIds']): VisualState => ({
      ...state,
      schemeIds,
    }),
    offerPackages: (state: VisualState, isUpdatePackage: boolean): VisualState => ({
      ...state,
      isUpdatePackage,
    }),
    selectCategory: (state: VisualState, selectIndex: number): VisualState => ({ ...state, selectIndex }),
    setNeed: (state: VisualState, switchData: 0 | 1): VisualState => ({ ...state, switchData }),
    toggleFilter: (state: VisualState): VisualState => ({
      ...state,
      screeningVisible: !state.screeningVisible,
    }),
    tickFilter: (state: VisualState, ticked: FilterTicks): VisualState => ({
      ...state,
      ...ticked,
      isClickFilterTab: true,
    }),
    noteOrigin: (state: VisualState, origin: VisualState['origin']): VisualState => ({ ...state, origin }),
    noteRender: (state: VisualState): VisualState => ({ ...state, hasRendered: true }),
    show: (state: VisualState, opened: Partial<Windows>): VisualState => ({
      ...state,
      ...opened,
    }),
    // Puts back the whole closed values, so the texts, actions and data of the dialogs go with
    // them, not just their flags.
    closeAll: (state: VisualState): VisualState => ({
      ...state,
      ...closedDialogs,
      showChoosePop: false,
      showPricePop: false,
    }),
    close: (state: VisualState, dialog: keyof typeof closedDialogs): VisualState => ({
      ...state,
      [dialog]: closedDialogs[dialog],
    }),
    // Clears the list, filter and sort of the room that is left. The tiling dialog closes too,
    // because its `primaryKey` is looked up in the current room. The choices in the maps stay.
    spaceTabClick: (state: VisualState, tabIndex: number): VisualState => ({
      ...state,
      ...freshPanel,
      tabIndex,
      selectIndex: -1,
      openCategory: null,
      customGroundModalInfo: closedDialogs.customGroundModalInfo,
    }),
  },
  // The later spread wins, so an effect in `queryEffects` would replace one of the same name from
  // `loadEffects`.
  effects: (dispatch: Dispatch, getState: () => RootState) => ({
    ...loadEffects(dispatch, getState),
    ...queryEffects(dispatch, getState),
  }),
});

/**
 * Tells the store's types about the model; the key must be the name given to `addModel`.
 */
declare module '../../store' {
  interface Models {
    visualSelectModel: typeof visualSelectModel;
  }
}
addModel({ visualSelectModel });

export const visual = store.dispatch.visualSelectModel;

/**
 * Call it again after each dispatch, because reducers return a new state and leave the earlier one
 * unchanged.
 */
export const visualState = (): VisualState => store.getState().visualSelectModel;

export const useVisual = <Value>(read: (state: VisualState) => Value): Value =>
  useStore((root) => read(root.visualSelectModel));

export const useIsExperience = (): boolean => useStore((root) => root.solutionDetailModel.experienceVirtual);

/** Whether goods that are off the shelf or don't fit are marked. */
export const useShowsWarnings = (): boolean =>
  useStore((root) => !root.solutionDetailModel.experienceVirtual && !root.visualSelectModel.bossWhiteList);
