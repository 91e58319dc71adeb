/*
 * Fetches the pages, filter options and store details of the case library, and writes a change of
 * collection with its toast.
 */
import { Toast } from 'dovra-design';
import type { ListPage } from '@/component/list/pagedList';
import type { PageScope } from '@/component/page';
import { ask, type Id, listOf, orNone } from '@/services';
import type { BoardQuery } from '../../submitDesign/api/DemandApi';
import { setCollection } from '../collectCase';
import type { DnaCaseItem } from '../DnaCaseItem';
import { DnaCaseLibraryService as calls } from './DnaCaseLibraryService';
import type { FilterInfo } from './filters';

const TOAST_TIME = 500;

export const DnaCaseLibraryAction = {
  async getProductBoard(pageNo: number, query: BoardQuery): Promise<ListPage<DnaCaseItem>> {
    // An empty answer is accepted and becomes a page without rows and a total of 1, so the list
    // ends there. The query is spread last.
    const page = await ask(calls.getProductBoard, { pageNo, pageSize: 10, ...query }, { mayBeEmpty: true });
    return { rows: listOf(page?.productList), totalPage: page?.totalPage ?? 1 };
  },

  /** Without options the list is unfiltered. */
  getProductFilterInfo: (): Promise<FilterInfo> => orNone(ask(calls.getProductFilterInfo, null), {}),

  getStoreDetail: (storeId?: Id) => ask(calls.queryStoreDetail, { storeId }),

  // userCollect is the item's state before the press, and a missing value counts as not collected.
  // Writes are keyed by the case id.
  setCollectionState: (scope: PageScope, { productId: dnaId, userCollect = false }: DnaCaseItem) =>
    scope.write(() => setCollection({ dnaId, userCollect }, userCollect), {
      once: false,
      key: dnaId,
      // The success toast is for adding: an item that was already collected gives none.
      onSuccess() {
        if (!userCollect) Toast.info('收藏成功', TOAST_TIME);
      },
      onError: () => Toast.info('收藏失败', TOAST_TIME),
    }),
};
