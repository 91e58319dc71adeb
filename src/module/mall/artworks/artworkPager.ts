import { type PagedState, type PagingOptions, pagedList } from '@/component/list/pagedList';
import { ask, listOf } from '@/services';
import type { Artwork } from '@/shared/mall/records';
import { MallService } from '../MallService';
import type { ArtworkFilter } from '../records';

const PAGE_SIZE = 10;

async function fetchPage(pageNo: number, filter: ArtworkFilter) {
  const { list, totalCount } = await ask(MallService.loadArtworksByFilter, {
    ...filter,
    pageNo,
    pageSize: PAGE_SIZE,
  });
  return { rows: listOf(list), totalCount };
}

/** A new filter makes the pending request stale, so the pages of two filters never meet in one list. */
export const artworkPager = (
  onChange: (list: PagedState<Artwork>) => void,
  options?: Partial<PagingOptions<Artwork>>,
) => pagedList(fetchPage, { endsBy: 'totalCount', ...options, onChange });
