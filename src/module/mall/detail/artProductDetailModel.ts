/*
 * Loads an artwork for one open detail page and keeps it under that page's key, together with the
 * SKU choice made on it. The effect adds the entry, awaits the service and writes record and
 * indicator in one update, which the shared reducers may still turn down.
 */
import { type Id, payloadOf } from '@/services';
import { createModel } from '@/shell';
import { pageStateOf } from '../common/pageState';
import { MallService } from '../MallService';
import type { ArtRecord } from '../records';
import { keepChoice, type SkuChoice } from '../spec/skuChoice';
import { addModel, type Dispatch, type RootState } from '../store';
import { pageRecords } from './pageRecords';

export const artProductDetail = createModel({
  ...pageRecords<ArtRecord & { choice: SkuChoice }>(),
  effects: (dispatch: Dispatch, getState: () => RootState) => ({
    /** Resolves with false when it failed. */
    async queryArtProductDetail({ worksId, key }: { worksId?: Id; key: string }): Promise<boolean> {
      dispatch.artProductDetail.addPage(key);
      const envelope = await MallService.queryArtProductDetail({ worksId });
      const art = payloadOf(envelope);
      // Read after the await, so the choice carried over includes a change made while the request
      // was running.
      const shown = getState().artProductDetail.productMap[key]?.record;
      const record = art && { ...art, choice: keepChoice(art, shown?.choice) };
      dispatch.artProductDetail.setState({ key, record, pageIndicator: pageStateOf(envelope) });
      return envelope.code === 1;
    },
  }),
});

declare module '../store' {
  interface Models {
    artProductDetail: typeof artProductDetail;
  }
}
addModel({ artProductDetail });
