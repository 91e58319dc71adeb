import { type Id, payloadOf } from '@/services';
import { createModel } from '@/shell';
import { pageStateOf } from '../common/pageState';
import { MallService } from '../MallService';
import type { ArtRecord } from '../records';
import { defaultChoice, type SkuChoice } from '../spec/skuChoice';
import { addModel, type Dispatch } from '../store';
import { pageRecords } from './pageRecords';

export const artProductDetail = createModel({
  ...pageRecords<ArtRecord & { choice: SkuChoice }>(),
  effects: (dispatch: Dispatch) => ({
    /** Resolves with false when it failed. */
    async queryArtProductDetail({ worksId, key }: { worksId?: Id; key: string }): Promise<boolean> {
      dispatch.artProductDetail.addPage(key);
      const envelope = await MallService.queryArtProductDetail({ worksId });
      const art = payloadOf(envelope);
      const record = art && { ...art, choice: defaultChoice(art) };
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
