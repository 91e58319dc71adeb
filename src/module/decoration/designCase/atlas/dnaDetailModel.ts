import { Toast } from 'dovra-design';
import { ask, failText } from '@/services';
import { createModel } from '@/shell';
import { addModel, type Dispatch, type RootState } from '../../store';
import { DesignDemandApi } from '../../submitDesign/api/DemandApi';
import type { DnaCaseItem, DnaDetail } from '../DnaCaseItem';
import { type AtlasPicture, nextEntry, type SpaceMark, tabsAndPictures } from './atlasRules';

/** What an opener writes before it opens an atlas page. */
export interface AtlasSetUp {
  dnaId: number;
  /** The tab that shows first; the video's and the tour's count too. */
  defaultIndex: number;
  /** The position in the list that "下一套" steps through; -1 when opened from the chosen case. */
  dnaIndex: number;
  roomUsageId: number;
  dnaRoomId?: number;
  /** The case that the room has already. */
  singleSpaceSelectDnaId: number;
  /** 1 when opened from the chosen case, which stepping then skips. */
  jumpStyle: number;
  /** Read-only. */
  hiddenBottom: boolean;
  isCollection: boolean;
}

interface State extends AtlasSetUp {
  title: string;
  dnaItem?: DnaCaseItem;
  data?: DnaDetail;
  /** The room that `data` shows. `dnaRoomId` moves on before the next detail has arrived. */
  loadedRoomId?: number;
  spaceMarkList?: SpaceMark[];
  images: AtlasPicture[];
  vrLinkUrl?: string;
  /** The page of the furniture list. */
  skipUrl?: string;
  dnaVideoUrl?: string;
  isHiddenNextButton: boolean;
}

const initial: State = {
  title: '预览效果',
  dnaId: 0,
  images: [],
  defaultIndex: 0,
  dnaIndex: 0,
  roomUsageId: 0,
  dnaRoomId: 0,
  singleSpaceSelectDnaId: 0,
  isHiddenNextButton: false,
  jumpStyle: 0,
  hiddenBottom: false,
  isCollection: false,
};

type DetailQuery = Pick<AtlasSetUp, 'dnaId' | 'dnaRoomId'> & { roomUsageId?: number };

/** The case that an atlas page shows. The lists that it steps through are the wizard's. */
export const dnaDetailModel = createModel({
  state: initial,
  reducers: {
    setState: (state, patch: Partial<State>) => ({ ...state, ...patch }),
    setItem: (state, dnaItem: DnaCaseItem) => ({ ...state, dnaItem, dnaId: dnaItem.productId }),
    reset: (): State => ({ ...initial, title: '' }),
  },
  effects: (dispatch: Dispatch, getState: () => RootState, requests) => {
    let isLoading = false;
    const held = () => getState().dnaDetailModel;
    const setState = (patch: Partial<State>) => dispatch.dnaDetailModel.setState(patch);
    const roomCases = () => getState().theThirdEasyStepModel.productList;
    const houseCases = () =>
      held().isCollection ? getState().theThirdEasyStepModel.collectionList : roomCases();

    function endLoading(): void {
      if (isLoading) Toast.stop();
      isLoading = false;
    }

    /** Resolves with false when it failed, and shows nothing of a case that has been left meanwhile. */
    async function load(
      query: DetailQuery,
      listed: () => readonly DnaCaseItem[],
      show: (detail: DnaDetail) => void,
    ): Promise<boolean> {
      const { hiddenBottom, dnaIndex } = held();
      if (!hiddenBottom && dnaIndex + 1 >= listed().length) setState({ isHiddenNextButton: true });
      const isNewest = requests.begin();
      if (!isLoading) Toast.loading();
      isLoading = true;
      try {
        const detail = await ask(DesignDemandApi.queryDnaDetail, query);
        if (isNewest()) show(detail);
      } catch (error) {
        if (!isNewest()) return true;
        endLoading();
        Toast.info(failText(error));
        return false;
      }
      if (isNewest()) endLoading();
      return true;
    }

    /** Goes on to the next case, or stays at the one on show when that can't be loaded. */
    async function stepTo(load: () => Promise<boolean>, before: State): Promise<void> {
      const { dnaIndex, dnaId, dnaRoomId, isHiddenNextButton } = before;
      if (!(await load())) setState({ dnaIndex, dnaId, dnaRoomId, isHiddenNextButton });
    }

    function step(list: readonly DnaCaseItem[], skipId: number): DnaCaseItem | undefined {
      const { dnaIndex, jumpStyle } = held();
      const { entry, index, isLast } = nextEntry(list, dnaIndex, jumpStyle === 1 ? skipId : undefined);
      if (isLast) setState({ isHiddenNextButton: true });
      if (entry) setState({ dnaIndex: index, dnaId: entry.productId });
      return entry;
    }

    return {
      queryDnaDetail: ({ dnaId }: { dnaId: number }): Promise<boolean> =>
        load({ dnaId }, houseCases, (data) => {
          const { name = '', vrLinkUrl, dnaVideoUrl, lightPoint } = data;
          const skipUrl = lightPoint?.pointList?.[0]?.skipUrl;
          setState({ ...tabsAndPictures(data), data, title: name, vrLinkUrl, dnaVideoUrl, skipUrl });
        }),

      querySpaceDnaDetail: (query: DetailQuery): Promise<boolean> =>
        load(query, roomCases, (data) =>
          setState({ data, title: data.name ?? '', loadedRoomId: query.dnaRoomId }),
        ),

      async nextDna(): Promise<void> {
        // The case on show is not yet the one from which the next step would lead on.
        if (isLoading) return;
        const before = held();
        const entry = step(houseCases(), before.dnaId);
        const next = { dnaId: entry?.productId ?? 0 };
        if (entry) await stepTo(() => dispatch.dnaDetailModel.queryDnaDetail(next), before);
      },

      async nextSpaceDna(): Promise<void> {
        if (isLoading) return;
        const before = held();
        const { singleSpaceSelectDnaId, roomUsageId } = before;
        const entry = step(roomCases(), singleSpaceSelectDnaId);
        if (!entry) return;
        const { productId, dnaRoomId } = entry;
        setState({ dnaRoomId });
        const next = { dnaId: productId, dnaRoomId, roomUsageId };
        await stepTo(() => dispatch.dnaDetailModel.querySpaceDnaDetail(next), before);
      },

      /** Also drops the response of a pending load. */
      clearDnaDetailData(): void {
        requests.begin();
        endLoading();
        dispatch.dnaDetailModel.reset();
      },
    };
  },
});

declare module '../../store' {
  interface Models {
    dnaDetailModel: typeof dnaDetailModel;
  }
}
addModel({ dnaDetailModel });
