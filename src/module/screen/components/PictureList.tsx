import { phoneOS } from '@kelvra/platform';
import { PreDimens } from 'pre_box';
import { type ReactNode, useState } from 'react';
import type { ListPage } from '@/component/list/pagedList';
import { type PagedRows, usePagedList } from '@/component/list/usePagedList';
import { WaterfallList, type WaterfallListProps } from '@/component/list/Waterfall';
import { LoadView } from '@/component/load';

/** On iOS a page's first request waits for its transition. */
export function useTransitionEnd(): Promise<unknown> | undefined {
  return useState(() => (phoneOS() === 'ios' ? new Promise((end) => setTimeout(end, 300)) : undefined))[0];
}

/** A page without `totalCount` is the only one. */
export function usePictures<Row>(fetchPage: (pageNo: number) => Promise<ListPage<Row>>): PagedRows<Row> {
  const transitionEnd = useTransitionEnd();
  const fetchInTime = async (pageNo: number) => {
    await transitionEnd;
    return fetchPage(pageNo);
  };
  return usePagedList(fetchInTime, [], { endsBy: 'totalCount' });
}

interface PictureListProps<Row>
  extends Pick<WaterfallListProps<Row>, 'renderItem' | 'renderHeader' | 'animated' | 'onRefresh'> {
  list: PagedRows<Row>;
  /** Without it an empty list stays a list, with its header and pull to refresh. */
  empty?: ReactNode;
}

export function PictureList<Row>({ list, empty, ...props }: PictureListProps<Row>) {
  return (
    <LoadView {...list} status={list.status === 'no_data' && !empty ? 'success' : list.status} empty={empty}>
      {(rows) => (
        <WaterfallList
          data={rows}
          gap={PreDimens.p22}
          spacer={PreDimens.p40}
          expansionOfScope={100}
          onEndReachedThreshold={1000}
          onEndReached={list.loadMore}
          onRefresh={list.refresh}
          refreshing={list.isRefreshing}
          {...props}
        />
      )}
    </LoadView>
  );
}
