import { initialList, type PagedState } from '@/component/list/pagedList';
import type { Artwork } from '@/shared/mall/records';
import { createModel } from '@/shell';
import { addModel, type Dispatch } from '../store';
import { artworkPager } from './artworkPager';

type Results = PagedState<Artwork>;

export const artworkSearchModel = createModel({
  state: initialList as Results,
  reducers: { updateList: (_, results: Results) => results },
  effects(dispatch: Dispatch) {
    const pager = artworkPager((results) => dispatch.artworkSearchModel.updateList(results), {
      clearsOnRefresh: true,
    });
    let searched = '';
    /** An empty text leaves the last results, and asks for no more of them. */
    const whileSearching = async (load: () => Promise<void>) => (searched ? load() : undefined);
    return {
      async onSearchChange(text: string): Promise<void> {
        searched = text;
        if (!text) return;
        pager.reset();
        await pager.replace({ likeWorksName: text });
      },
      refresh: (): Promise<void> => whileSearching(pager.refresh),
      loadMore: (): Promise<void> => whileSearching(pager.loadMore),
    };
  },
});

declare module '../store' {
  interface Models {
    artworkSearchModel: typeof artworkSearchModel;
  }
}
addModel({ artworkSearchModel });
