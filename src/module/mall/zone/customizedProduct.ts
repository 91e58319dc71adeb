import type { PageState } from 'dovra-design';
import { listOf, payloadOf } from '@/services';
import type { ArtCategory, FrontCategory } from '@/shared/mall/records';
import { createModel } from '@/shell';
import { mergeInto } from '../common/models';
import { loading, pageStateOf } from '../common/pageState';
import { MallService } from '../MallService';
import type { ProductRow } from '../records';
import { addModel, type Dispatch } from '../store';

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
  effects: (dispatch: Dispatch, _, requests) => ({
    async loadCustomizedProductCateories(): Promise<void> {
      const envelope = await MallService.loadCustomizedProductCateories({ pageNo: 1, pageSize: 100 });
      const customizedProductCateories = listOf(payloadOf(envelope)?.frontCategoryInfo);
      dispatch.customizedProduct.setState({
        customizedProductCateories,
        pageIndicator: pageStateOf(envelope),
      });
    },
    async loadCustomizedProductList(artCategoryInfo: ArtCategory[]): Promise<void> {
      const isNewest = requests.begin();
      const envelope = await MallService.loadCustomizedProductList({ artCategoryInfo });
      if (!isNewest()) return;
      const productPageIndicator = pageStateOf(envelope, { emptyIsNoData: true });
      dispatch.customizedProduct.setState({ productList: listOf(payloadOf(envelope)), productPageIndicator });
    },
  }),
});

declare module '../store' {
  interface Models {
    customizedProduct: typeof customizedProduct;
  }
}
addModel({ customizedProduct });
