/*
 * Loads a product for one open detail page and stores it under that page's key. The effect adds
 * the entry before the request, because the later update is dropped when it finds no entry.
 */
import { type Id, payloadOf } from '@/services';
import { createModel } from '@/shell';
import { pageStateOf } from '../common/pageState';
import { MallService } from '../MallService';
import type { ProductRecord } from '../records';
import { addModel, type Dispatch } from '../store';
import { pageRecords } from './pageRecords';

export const productDetailModel = createModel({
  ...pageRecords<ProductRecord>(),
  effects: (dispatch: Dispatch) => ({
    /** Resolves with false when it failed. */
    async queryProductDetail({ productId, key }: { productId?: Id; key: string }): Promise<boolean> {
      dispatch.productDetailModel.addPage(key);
      const envelope = await MallService.queryProductDetail({ productId });
      // A failed load still passes `record`, as undefined; the reducer looks for that key to keep
      // goods already on show.
      dispatch.productDetailModel.setState({
        key,
        record: payloadOf(envelope),
        pageIndicator: pageStateOf(envelope),
      });
      return envelope.code === 1;
    },
  }),
});

declare module '../store' {
  interface Models {
    productDetailModel: typeof productDetailModel;
  }
}
addModel({ productDetailModel });
