import { Toast } from 'dovra-design';
import type { LoadStatus } from '@/component/load';
import { PageScope } from '@/component/page';
import { failText, type Id, listOf, sameId } from '@/services';
import { createModel } from '@/shell';
import { type CollectBody, setCollection } from '../designCase/collectCase';
import { addModel, type Dispatch, type RootState } from '../store';
import {
  ARTICLE_SUBJECT,
  type SpecialSubject,
  SpecialSubjectApi,
  type SubjectArticle,
  type SubjectCase,
} from './SpecialSubjectApi';

export type SubjectRow = SubjectArticle | SubjectCase;

interface State {
  pageIndicator: LoadStatus;
  data?: SpecialSubject;
  type: number;
  tagItems: string[];
  dataList: SubjectRow[];
  videoIsPlayed: boolean;
  videoPlayedIndex: number;
  isHiddenShare: boolean;
}

const TAKEN_DOWN = 102666;
const noVideo = { videoIsPlayed: false, videoPlayedIndex: -1 };

const initial: State = {
  ...noVideo,
  pageIndicator: { status: 'loading' },
  type: 0,
  tagItems: [],
  dataList: [],
  isHiddenShare: true,
};

export const isNeedCloseVideo = (
  videoIsPlayed: boolean,
  changed: readonly { index: number | null; isViewable: boolean }[],
  playedIndex: number,
) => videoIsPlayed && changed.some(({ index, isViewable }) => index === playedIndex && !isViewable);

function withHeart(row: SubjectRow, { dnaId, userCollect }: Required<CollectBody>): SubjectRow {
  if (!('productId' in row) || !sameId(row.productId, dnaId) || Boolean(row.userCollect) === userCollect)
    return row;
  return { ...row, userCollect, collectNum: Math.max(0, (row.collectNum ?? 0) + (userCollect ? 1 : -1)) };
}

export const specialSubjectModel = createModel({
  state: initial,
  reducers: {
    setState: (state, patch: Partial<State>) => ({ ...state, ...patch }),
    reset: () => initial,
    setHeart: (state, heart: Required<CollectBody>) => ({
      ...state,
      dataList: state.dataList.map((row) => withHeart(row, heart)),
    }),
    videoDidPlay: (state, { index }: { index: number }) => ({
      ...state,
      videoIsPlayed: true,
      videoPlayedIndex: index,
    }),
    videoDidEndPlay: (state) => ({ ...state, ...noVideo }),
  },
  effects: (dispatch: Dispatch, getState: () => RootState, requests) => {
    const writes = new PageScope();
    const changeHeart = (dnaId: Id, isCollected: boolean, [success, failure]: string[]) =>
      writes.write(() => setCollection({ dnaId }, isCollected), {
        once: false,
        key: dnaId,
        onSuccess: () => Toast.info(success),
        onError: () => Toast.info(failure),
      });

    return {
      /** Behind the topic that is shown, if any. Resolves with false when it failed. */
      async queryDissertationDetail(query: { id?: Id }): Promise<boolean> {
        const { setState } = dispatch.specialSubjectModel;
        const isNewest = requests.begin();
        const isShown = sameId(getState().specialSubjectModel.data?.id, query.id);
        if (!isShown) setState({ ...initial, data: undefined });
        const response = await SpecialSubjectApi.queryDissertationDetail(query);
        if (!isNewest()) return true;
        const { code, obj: data } = response;
        if (code !== 1 || !data) {
          const status = code === TAKEN_DOWN ? 'no_data' : 'business_error';
          const message = failText(response, '网络异常，请稍后再试');
          if (!isShown) setState({ pageIndicator: { status, message } });
          return false;
        }
        setState({
          data,
          type: data.type ?? 0,
          tagItems: data.label ? data.label.split(',') : [],
          dataList: listOf<SubjectRow>(data.type === ARTICLE_SUBJECT ? data.articleList : data.dnaList),
          pageIndicator: { status: 'success' },
          isHiddenShare: false,
        });
        return true;
      },

      collect: ({ dnaId }: { dnaId: Id }): Promise<void> =>
        changeHeart(dnaId, false, ['收藏成功', '收藏失败']),
      cancelCollect: ({ dnaId }: { dnaId: Id }): Promise<void> =>
        changeHeart(dnaId, true, ['取消收藏成功', '取消收藏失败']),

      /** Also drops the response of a pending load. */
      clearData(): void {
        requests.begin();
        dispatch.specialSubjectModel.reset();
      },
    };
  },
});

declare module '../store' {
  interface Models {
    specialSubjectModel: typeof specialSubjectModel;
  }
}
addModel({ specialSubjectModel });
