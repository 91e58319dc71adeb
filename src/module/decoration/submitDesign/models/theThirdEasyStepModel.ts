import { type PagedState, pagedList } from '@/component/list/pagedList';
import type { LoadStatus } from '@/component/load';
import { ask, listOf } from '@/services';
import { createModel } from '@/shell';
import type { DnaCaseItem } from '../../designCase/DnaCaseItem';
import { addModel, type Dispatch, type RootState } from '../../store';
import { DemandLabelApi } from '../api/DemandApi';
import { boardQuery, fetchBoardPage, fetchCollectionPage } from './caseLists';
import { changedDemand } from './changedDemand';
import { quietly } from './loadHouse';

export type CaseListName = 'productList' | 'collectionList';

interface ChosenCase {
  dnaId?: number;
  dnaName?: string;
  imageList?: string[];
}

interface State extends Record<CaseListName, readonly DnaCaseItem[]> {
  /** Of `productList`: "success" once a page has arrived. A failure leaves it as it is. */
  indicator: LoadStatus;
  /** The last page of `productList` that has arrived. */
  pageNo: number;
  hasMore: boolean;
  /** A next page is being fetched. */
  shouldLoadMore: boolean;
  /** The chosen whole-house case; 0 is none. */
  dnaId: number;
  selectDnaItem: ChosenCase;
  /** The position of the sort rule. */
  itemIndex: number;
  /** One video plays for both lists together. */
  videoIsPlay: boolean;
  videoIsPlayIndex: number;
  videoList: CaseListName;
  /** A room's use has changed, so the recorded case of a changed demand is not restored. */
  isChangeUsageId: boolean;
  isCollectionLoading: boolean;
  /** Nothing is known of a list whose first page has failed. */
  hasBoardFailed: boolean;
  hasCollectionFailed: boolean;
  /** Collected cases that are no longer offered. */
  soldOutNum: number;
}

const noVideo = { videoIsPlay: false, videoIsPlayIndex: 0 };
const noChoice = { dnaId: 0, selectDnaItem: {}, itemIndex: 0, isChangeUsageId: false };

const state: State = {
  ...noVideo,
  ...noChoice,
  indicator: { status: 'loading' },
  productList: [],
  pageNo: 1,
  hasMore: false,
  shouldLoadMore: false,
  videoList: 'productList',
  collectionList: [],
  isCollectionLoading: false,
  hasBoardFailed: false,
  hasCollectionFailed: false,
  soldOutNum: 0,
};

/** The wizard's lists of cases, the chosen case and the playing video. */
export const theThirdEasyStepModel = createModel({
  state,
  reducers: {
    setState: (state, patch: Partial<State>) => ({ ...state, ...patch }),
    chooseCase: (state, selectDnaItem: ChosenCase) => ({
      ...state,
      dnaId: selectDnaItem.dnaId ?? 0,
      selectDnaItem,
    }),
    videoDidPlay: (state, { list, index }: { list: CaseListName; index: number }) =>
      state[list][index] ? { ...state, videoIsPlay: true, videoIsPlayIndex: index, videoList: list } : state,
    videoDidEndPlay: (state) => (state.videoIsPlay ? { ...state, ...noVideo } : state),
  },
  effects: (dispatch: Dispatch, getState: () => RootState) => {
    const own = () => dispatch.theThirdEasyStepModel;

    /** New rows stop the video of the old ones; on Wi-Fi the first of them starts by itself. */
    function restartVideo(list: CaseListName, before: readonly DnaCaseItem[]): void {
      const { theThirdEasyStepModel: state, submitDesignDemandModel: root } = getState();
      if (state[list] === before) return;
      if (state.videoList === list) own().videoDidEndPlay();
      if (root.isWifi && state[list][0]?.dnaVideo) own().videoDidPlay({ list, index: 0 });
    }

    const board = pagedList(fetchBoardPage, {
      endsBy: 'hasNextPage',
      onChange: ({ data, status, pagesLoaded, hasMore, isLoadingMore }: PagedState<DnaCaseItem>) =>
        own().setState({
          productList: data,
          hasBoardFailed: status.endsWith('_error'),
          ...(!status.endsWith('_error') && {
            indicator: { status: status === 'loading' ? 'loading' : 'success' },
          }),
          pageNo: pagesLoaded || 1,
          hasMore,
          shouldLoadMore: isLoadingMore,
        }),
    });
    const collection = pagedList(fetchCollectionPage, {
      endsBy: 'hasNextPage',
      keyOf: ({ productId }) => productId,
      onChange: ({ data, status, isRefreshing }: PagedState<DnaCaseItem>) =>
        own().setState({
          collectionList: data,
          isCollectionLoading: isRefreshing,
          hasCollectionFailed: status.endsWith('_error'),
        }),
    });

    return {
      /** The first page for the present style, sort rule or room. Pending pages of an earlier one are dropped. */
      async getProductBoard(): Promise<void> {
        const before = board.state.data;
        await board.replace(boardQuery(getState()));
        restartVideo('productList', before);
      },
      /** The page after the last that has arrived; nothing at the end of the list or while a page is pending. */
      getNextProductPage: (): Promise<void> => board.loadMore(),
      /** Of the newest first page. */
      boardFailure: () => board.failure(),
      clearProductList(): void {
        own().videoDidEndPlay();
        board.reset();
      },

      async queryUserDnaCollectList(): Promise<void> {
        const before = collection.state.data;
        await collection.replace();
        restartVideo('collectionList', before);
      },
      getNextCollectionPage: (): Promise<void> => collection.loadMore(),
      async queryUserDnaCollectStatusList(): Promise<void> {
        const status = await quietly(ask(DemandLabelApi.queryUserDnaCollectStatusList, null));
        if (status) own().setState({ soldOutNum: status.soldOutNum ?? 0 });
      },

      /** Starts from the recorded case, unless the customer has chosen anew. */
      theThirdEasyBackData(): void {
        const record = changedDemand(getState());
        const { isChangeUsageId, dnaId } = getState().theThirdEasyStepModel;
        if (record?.submitType !== 0 || !record.dnaId || isChangeUsageId || dnaId) return;
        own().chooseCase({
          dnaId: record.dnaId,
          dnaName: record.dnaName,
          imageList: listOf(record.dnaHeadImageList),
        });
      },

      clearThirdStepModel(): void {
        own().clearProductList();
        collection.reset();
        own().setState(noChoice);
      },
    };
  },
});

declare module '../../store' {
  interface Models {
    theThirdEasyStepModel: typeof theThirdEasyStepModel;
  }
}
addModel({ theThirdEasyStepModel });
