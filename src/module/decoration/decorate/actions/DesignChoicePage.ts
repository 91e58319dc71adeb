import type { Navigation } from 'pre_box';
import type { ChangingPage } from '@/component/page/ChangingPage';
import type { PagePart } from '@/component/page/pagePart';
import type { Id } from '@/services';
import { openedWith } from '../draft/openedWith';
import type {
  DecorateParams,
  DraftContent,
  DraftSolution,
  RoomChoices,
  SolutionOffers,
  Space,
  SpaceMark,
} from '../types';

interface RoomDesigns {
  designs: Space[];
  defaultSpace?: Space;
  /** How many of the first designs belong to the chosen solution. */
  count: number;
}

export interface DesignChoiceState extends Omit<DecorateParams, 'draftData'> {
  params: DecorateParams;
  showLoading: boolean;
  /** Without the solution that was chosen at first, which the page shows on its own. */
  data: SolutionOffers | null;
  originalData: SolutionOffers | null;
  hasTask?: boolean;
  initSolutionSelected: DraftSolution | null;
  solutionSelected: DraftSolution | null;
  spaceDesignReplaceMap: RoomChoices | null;
  draftCache: DraftContent | null;
  spaceMarkList: SpaceMark[];
  spaceSelected?: SpaceMark;
  /** The page's cache, by room id. */
  spaceDesignInfoMap: Map<Id, RoomDesigns>;
  showSolutionChangeTipsPopUpWindow: boolean;
  viewScrollArray: number[];
  solutionDown: boolean;
  solutionChanged: boolean;
}

/** What the actions need of the page on which a whole-house design is chosen. */
export interface DesignChoicePage extends ChangingPage<DesignChoiceState> {
  /** The rooms of the chosen solution. */
  readonly rooms: Pick<PagePart, 'load'>;
  props: { navigation: Navigation<DecorateParams> };
  updateLoadingStatus(isLoading: boolean): void;
  setCustomizedSolutionCount(): void;
  /** Slides the floor plan out of view. */
  hideAnimFun(): void;
}

/** The page's first state for its route params. */
export const initParams = (params: DecorateParams): DesignChoiceState => ({
  ...openedWith(params),
  showLoading: true,
  data: null,
  originalData: null,
  initSolutionSelected: null,
  solutionSelected: null,
  spaceDesignReplaceMap: null,
  spaceMarkList: [],
  spaceDesignInfoMap: new Map(),
  showSolutionChangeTipsPopUpWindow: false,
  viewScrollArray: [],
  solutionDown: false,
  solutionChanged: false,
});
