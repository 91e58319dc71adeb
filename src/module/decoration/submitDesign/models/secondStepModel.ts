import { ask, listOf } from '@/services';
import { createModel } from '@/shell';
import { addModel, type Dispatch, type RootState } from '../../store';
import { type DnaStyle, QuestionCode, type SortRule, type StyleAnswer } from '../api/Demand';
import { DemandStyleApi } from '../api/DemandApi';
import { changedDemand } from './changedDemand';
import { quietly } from './loadHouse';

const NO_STYLE = -1;

export interface StyleChoice {
  dnaStyleId: number;
  selectColorList: number[];
}

interface State extends StyleChoice {
  dnaStyleList: DnaStyle[];
  colorsStr: string;
  styleName: string;
  /** The style answer that goes into the demand. */
  global: StyleAnswer;
  sortRuleList: SortRule[];
  /** The filter layer has been confirmed, so a record's style no longer counts. */
  dnaStyleIdChange: boolean;
}

const initial: State = {
  dnaStyleList: [],
  dnaStyleId: NO_STYLE,
  selectColorList: [],
  colorsStr: '',
  styleName: '',
  global: {},
  sortRuleList: [],
  dnaStyleIdChange: false,
};

/** Colours come in the order of the style's list, not in that of the presses. */
function chosen({ dnaStyleList, dnaStyleId, selectColorList }: State) {
  const style = dnaStyleList.find((style) => style.dnaStyleId === dnaStyleId);
  const colors = listOf(style?.labelList).filter(({ labelId }) => selectColorList.includes(labelId));
  return { name: style?.dnaStyleName, colors };
}

export const secondStepModel = createModel({
  state: initial,
  reducers: {
    setState: (state, patch: Partial<State>) => ({ ...state, ...patch }),
    clearSecondStepData: () => initial,
    getColorStyleString(state) {
      const { name = '', colors } = chosen(state);
      return { ...state, styleName: name, colorsStr: colors.map(({ labelName }) => labelName).join('、') };
    },
    getGlobalData(state) {
      if (state.dnaStyleId === NO_STYLE) return state;
      const { name, colors } = chosen(state);
      const global: StyleAnswer = {
        question: '全屋风格色系',
        questionCode: QuestionCode.style,
        dnaStyleId: state.dnaStyleId,
        dnaStyleName: name,
        answerMaps: colors.map(({ labelId, labelName, imgUrl }) => ({ labelId, labelName, imgUrl })),
      };
      return { ...state, global };
    },
  },
  effects: (dispatch: Dispatch, getState: () => RootState) => ({
    async queryStyleColorLabel(): Promise<boolean> {
      const styles = await quietly(ask(DemandStyleApi.queryStyleColorLabel, null));
      if (!styles) return false;
      const recorded = changedDemand(getState())?.questions?.global;
      if (recorded && !getState().secondStepModel.dnaStyleIdChange) {
        dispatch.secondStepModel.setState({
          dnaStyleId: Number(recorded.dnaStyleId) || NO_STYLE,
          styleName: recorded.dnaStyleName ?? '',
          selectColorList: listOf(recorded.answerMaps).map(({ labelId }) => labelId),
        });
      }
      dispatch.secondStepModel.setState({ dnaStyleList: listOf(styles) });
      return true;
    },

    async getDnaListSortRule(): Promise<boolean> {
      const rules = await quietly(ask(DemandStyleApi.getDnaListSortRule, null));
      if (rules) dispatch.secondStepModel.setState({ sortRuleList: listOf(rules.sortRuleList) });
      return Boolean(rules);
    },

    /** Resolves with false when some are still missing. */
    async loadMissingOptions(): Promise<boolean> {
      const { secondStepModel: own } = dispatch;
      const held = () => getState().secondStepModel;
      const loaded = await Promise.all([
        held().dnaStyleList.length > 0 || own.queryStyleColorLabel(),
        held().sortRuleList.length > 0 || own.getDnaListSortRule(),
      ]);
      return !loaded.includes(false);
    },
  }),
});

declare module '../../store' {
  interface Models {
    secondStepModel: typeof secondStepModel;
  }
}
addModel({ secondStepModel });
