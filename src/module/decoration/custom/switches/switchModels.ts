/*
 * Keeps the switch list and the switch detail in the store. `pageModel` gives both models the same
 * reducers and a page status beside their data. Each effect begins a request, awaits the answer,
 * drops it when a newer one has begun meanwhile, and otherwise stores the data first and the
 * status second.
 */
import type { PageState } from 'dovra-design';
import { newestOnly } from '@/component/load/newestOnly';
import { type Envelope, failText, type Id } from '@/services';
import { createModel } from '@/shell';
import { addModel, type Dispatch } from '../../store';
import type { SwitchCombination, SwitchCombinationDetail } from '../types';
import { querySwitchDetail, querySwitchList } from './switchApi';

/**
 * Code 1 alone is not enough for success: without an `obj` it ends as a business error. An empty
 * array is truthy, so an empty list still counts as success.
 */
function indicatorOf(envelope: Envelope): PageState {
  if (envelope.code === -1) return { status: 'network_error' };
  if (envelope.code === 1 && envelope.obj) return { status: 'success' };
  return { status: 'business_error', message: failText(envelope) };
}

function pageModel<Data extends object>(data: Data) {
  const state = { ...data, pageIndicator: { status: 'loading' } as PageState };
  type State = typeof state;
  return {
    state,
    reducers: {
      setState: (old: State, fields: Partial<Data>): State => ({ ...old, ...fields }),
      upatePageIndictor: (old: State, envelope: Envelope): State => ({
        ...old,
        pageIndicator: indicatorOf(envelope),
      }),
      // Returns the initial object itself, which works because the other reducers copy and never
      // change it in place. Its status is `loading`, so a cleaned page is back to waiting.
      cleanData: (): State => state,
    },
  };
}

/** A page that goes away begins a request of its kind, so that the pending one is dropped. */
export const requests = { list: newestOnly(), detail: newestOnly() };

export const combinationSwitchListModel = createModel({
  ...pageModel({ dataList: [] as SwitchCombination[] }),
  effects: (dispatch: Dispatch) => ({
    async querySkuList(params: { skuGroupId?: Id; spaceId?: Id }): Promise<void> {
      const isNewest = requests.list.begin();
      const response = await querySwitchList(params);
      if (!isNewest()) return;
      // The list is set before the status, so that success is never announced over old rows. With
      // another code the earlier list stays and only the status changes.
      if (response.code === 1) dispatch.combinationSwitchListModel.setState({ dataList: response.obj ?? [] });
      dispatch.combinationSwitchListModel.upatePageIndictor(response);
    },
  }),
});

export const combinationSwitchDetailModel = createModel({
  ...pageModel({ hardSwitchDetail: {} as SwitchCombinationDetail }),
  effects: (dispatch: Dispatch) => ({
    async queryHardSwitchDetail(skuGroupId: Id): Promise<void> {
      const isNewest = requests.detail.begin();
      const response = await querySwitchDetail({ skuGroupIdList: [skuGroupId] });
      if (!isNewest()) return;
      const detail = response.code === 1 ? response.obj?.[0] : undefined;
      if (detail) dispatch.combinationSwitchDetailModel.setState({ hardSwitchDetail: detail });
      // `obj` is swapped for the first entry so that the status judges the entry and not the list:
      // an empty array would pass as success, while undefined gives a business error.
      dispatch.combinationSwitchDetailModel.upatePageIndictor({ ...response, obj: detail });
    },
  }),
});

declare module '../../store' {
  interface Models {
    combinationSwitchListModel: typeof combinationSwitchListModel;
    combinationSwitchDetailModel: typeof combinationSwitchDetailModel;
  }
}
addModel({ combinationSwitchListModel });
addModel({ combinationSwitchDetailModel });
