import type { PageState } from 'dovra-design';
import { listOf, payloadOf } from '@/services';
import type { ArtCategory, FrontCategory } from '@/shared/mall/records';
import { createModel } from '@/shell';
import { mergeInto } from '../common/models';
import { afterLoading, loading, pageStateOf, whileLoading } from '../common/pageState';
import { MallService } from '../MallService';
import type { ProductRow } from '../records';
import { addModel, type Dispatch, type RootState } from '../store';

interface ZoneState {
  pageIndicator: PageState;
  customizedProductCateories: FrontCategory[];
  productPageIndicator: PageState;
  productList: ProductRow[];
}

const noProducts = { productPageIndicator: loading, productList: [] };
const state: ZoneState = { pageIndicator: loading, customizedProductCateories: [], ...noProducts };

export const customizedProduct = createModel({
  state,
  reducers: { setState: mergeInto<ZoneState>() },
  /** Both resolve with false when they failed. */
  effects: (dispatch: Dispatch, getState: () => RootState, requests) => ({
    async loadCustomizedProductCateories(): Promise<boolean> {
      const { setState } = dispatch.customizedProduct;
      const { pageIndicator } = getState().customizedProduct;
      setState({ pageIndicator: whileLoading(pageIndicator) });
      const envelope = await MallService.loadCustomizedProductCateories({ pageNo: 1, pageSize: 100 });
      setState({ pageIndicator: afterLoading(pageIndicator, pageStateOf(envelope)) });
      const found = payloadOf(envelope);
      if (found) setState({ customizedProductCateories: listOf(found.frontCategoryInfo) });
      return Boolean(found);
    },
    async loadCustomizedProductList(artCategoryInfo: ArtCategory[]): Promise<boolean> {
      const isNewest = requests.begin();
      const { setState } = dispatch.customizedProduct;
      const { productPageIndicator: shown } = getState().customizedProduct;
      setState({ productPageIndicator: whileLoading(shown) });
      const envelope = await MallService.loadCustomizedProductList({ artCategoryInfo });
      if (!isNewest()) return true;
      setState({ productPageIndicator: afterLoading(shown, pageStateOf(envelope, { emptyIsNoData: true })) });
      const productList = payloadOf(envelope);
      if (productList) setState({ productList: listOf(productList) });
      return Boolean(productList);
    },
  }),
});

declare module '../store' {
  interface Models {
    customizedProduct: typeof customizedProduct;
  }
}
addModel({ customizedProduct });
