import { createModel } from '@/shell';
import type { HouseInfo } from '../house/HouseInfo';
import { addModel } from '../store';
import { emptyFrame } from './HomeFrameConst';
import type { MainFrame } from './MainFrame';

interface State {
  /** Null without a house. */
  selectedHouseInfo: HouseInfo | null;
  mainFrameModel: MainFrame | null;
}

const state: State = { selectedHouseInfo: null, mainFrameModel: emptyFrame() };

/** What the decoration home shows, for the pages that are opened from it. Only the home writes it. */
export const homeFrameModel = createModel({
  state,
  reducers: { setState: (state, patch: Partial<State>) => ({ ...state, ...patch }) },
});

declare module '../store' {
  interface Models {
    homeFrameModel: typeof homeFrameModel;
  }
}
addModel({ homeFrameModel });
