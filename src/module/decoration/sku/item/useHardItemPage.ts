import { Toast } from 'dovra-design';
import { useCallback, useEffect, useRef, useState } from 'react';
import { type PageLoading, useChangingPage } from '@/component/page';
import { failText, listOf } from '@/services';
import { queryHardSelectionList, queryRelationCategory } from '../../decorate/actions/itemQueries';
import { showText } from '../../decorate/actions/showFailure';
import { type HardChoiceState, HardSelectionItemAction } from './HardSelectionItemAction';
import { type HardSelectionItemParams, openedChoice } from './hardChoice';

/** The state of the hard item page, loaded on mount. */
export function useHardItemPage(params: HardSelectionItemParams) {
  const loading = useRef<PageLoading>(null);
  const own = useChangingPage<HardChoiceState>({
    ...params,
    hardItemSelected: openedChoice(params.hardItemSelected),
    hardItemSelectionList: listOf(params.hardItemSelectionList),
    relationCategoryList: [],
    relationCategoryListSelectList: [],
    showLoading: true,
  });
  const [page] = useState(() => {
    /** The categories of the list that is shown. */
    let listed = own.state.relationCategoryListSelectList;
    const page = Object.assign(own, {
      initHardSeletionItem() {
        listed = own.state.relationCategoryListSelectList;
        HardSelectionItemAction.initHardSeletionItem(own);
      },
      loadData(): void {
        const { showLoading } = own.state;
        if (!showLoading) Toast.loading();
        queryHardSelectionList(page, (envelope) => {
          own.setState({ showLoading });
          if (showLoading) return void loading.current?.stop();
          own.setState({ relationCategoryListSelectList: listed });
          showText(failText(envelope));
        });
      },
    });
    return page;
  });
  /** First the related categories, then the SKUs. */
  const load = useCallback(() => {
    const { lastCategoryId } = page.state;
    const relationCategoryListSelectList = lastCategoryId == null ? [] : [lastCategoryId];
    queryRelationCategory(
      page,
      () => page.setState({ relationCategoryListSelectList }, page.loadData),
      () => loading.current?.stop(),
    );
  }, [page]);
  useEffect(load, [load]);
  return { page, loading, load };
}
