import { Toast } from 'dovra-design';
import { useEffect, useState } from 'react';
import { initialList, type PagedState, pagedList } from '@/component/list/pagedList';
import { usePageScope } from '@/component/page';
import { ask, failText, listOf } from '@/services';
import { type Artwork, PointsApi } from './PointsApi';

const PRICE_ASCENDING = 1;

async function fetchPage(pageNo: number, priceRangeList: number[]) {
  const filter = { priceRangeList, pageNo, pageSize: 10, priceSort: PRICE_ASCENDING };
  const { list, totalCount } = await ask(PointsApi.loadArtworksByFilter, filter);
  return { rows: listOf(list), totalCount };
}

/** The artworks to exchange, of all prices at first. They stay until those of a chosen section have arrived. */
export function useArtworks() {
  const scope = usePageScope();
  const [{ data }, setState] = useState<PagedState<Artwork>>(initialList);
  const [{ pager, toast }] = useState(() => {
    let isToastShown = false;
    // Stops only its own toast, not the one of a sign-in award.
    function toast(shouldShow: boolean) {
      if (shouldShow) Toast.loading();
      else if (isToastShown) Toast.stop();
      isToastShown = shouldShow;
    }
    const pager = pagedList(fetchPage, {
      endsBy: 'totalCount',
      scope,
      onChange(next) {
        if (!next.isRefreshing) toast(false);
        setState(next);
      },
      onError(error) {
        const text = failText(error, '');
        if (text && !pager.state.didLoadMoreFail) Toast.info(text);
      },
    });
    return { pager, toast };
  });
  useEffect(() => {
    void pager.load([]);
    const release = scope.keepFresh(pager.renew, pager.failure);
    return () => {
      release();
      toast(false);
    };
  }, [pager, toast, scope]);

  function showSection(id: number) {
    toast(true);
    void pager.replace([id]);
  }
  return { data, refresh: pager.refresh, loadMore: pager.loadMore, showSection };
}
