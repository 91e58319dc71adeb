import { initialList, type PagedState } from '@/component/list/pagedList';
import { listOf, payloadOf } from '@/services';
import type { Artwork } from '@/shared/mall/records';
import { createModel } from '@/shell';
import { mergeInto } from '../common/models';
import { fetchToken } from '../common/token';
import { MallService } from '../MallService';
import { type ArtworkFilter, type PriceSection, PriceSortType, type StyleType } from '../records';
import { addModel, type Dispatch, type RootState } from '../store';
import { artworkPager } from './artworkPager';

interface ArtworkState {
  artworkList: PagedState<Artwork>;
  freeEx: number;
  priceSort: PriceSortType;
  styleTypeList: StyleType[];
  priceSectionList: PriceSection[];
  /** The chosen records of the two lists above. */
  styleList: StyleType[];
  priceRangeList: PriceSection[];
}

const noChoices = { styleList: [], priceRangeList: [] };
const builtInSections = [
  '1000元以内',
  '1000-2000元',
  '2000-5000元',
  '5000-1万元',
  '1万元-2万元',
  '2万元以上',
];

const state: ArtworkState = {
  ...noChoices,
  artworkList: initialList,
  freeEx: 0,
  priceSort: PriceSortType.NONE,
  styleTypeList: [],
  priceSectionList: builtInSections.map((description, index) => ({ id: index + 1, description })),
};

const filterOf = ({ priceRangeList, styleList, freeEx, priceSort }: ArtworkState): ArtworkFilter => ({
  priceRangeList: priceRangeList.map(({ id }) => id),
  styleList: styleList.map(({ styleId }) => styleId),
  freeEx,
  ...(priceSort === PriceSortType.NONE ? {} : { priceSort }),
});

export const artwork = createModel({
  state,
  reducers: {
    setState: mergeInto<ArtworkState>(),
    clearFilter: (old): ArtworkState => ({ ...old, ...noChoices }),
  },
  effects(dispatch: Dispatch, getState: () => RootState) {
    const pager = artworkPager((artworkList) => dispatch.artwork.setState({ artworkList }));
    let listedFilter = '';
    /** Resolves with false when it failed. */
    async function refresh(): Promise<boolean> {
      const filter = filterOf(getState().artwork);
      listedFilter = JSON.stringify(filter);
      await pager.replace(filter);
      return !pager.failure();
    }
    return {
      refresh,
      /** Of the newest first page. */
      failure: () => pager.failure(),
      /** Tags can be chosen without confirming them; the list then starts over with them. */
      loadMore: (): Promise<unknown> =>
        JSON.stringify(filterOf(getState().artwork)) === listedFilter ? pager.loadMore() : refresh(),
      clearList: (): void => pager.reset(),
      loadArtWorksByPriceSort(priceSort: PriceSortType): Promise<boolean> {
        dispatch.artwork.setState({ priceSort });
        return refresh();
      },
      /** Resolves with whether the filter has changed. */
      async setQueryFreeChangeIfHasToken(): Promise<boolean> {
        if (!(await fetchToken())) return false;
        dispatch.artwork.setState({ freeEx: 1 - getState().artwork.freeEx });
        return true;
      },
      /** Resolves with false when it failed. */
      async loadArtFilterTypes(): Promise<boolean> {
        const types = payloadOf(await MallService.loadArtFilterTypes());
        if (types)
          dispatch.artwork.setState({
            styleTypeList: listOf(types.styleTypeList),
            priceSectionList: listOf(types.priceSectionList),
          });
        return Boolean(types);
      },
    };
  },
});

declare module '../store' {
  interface Models {
    artwork: typeof artwork;
  }
}
addModel({ artwork });
