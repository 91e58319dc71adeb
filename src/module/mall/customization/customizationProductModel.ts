import { type PageState, Toast } from 'dovra-design';
import { newestOnly } from '@/component/load/newestOnly';
import { failText, type Id, listOf, payloadOf } from '@/services';
import { createModel } from '@/shell';
import { mergeInto } from '../common/models';
import { afterLoading, loading, pageStateOf, whileLoading } from '../common/pageState';
import { MallService } from '../MallService';
import type { Candidate, CustomizedRecord, Pairing, StyleType } from '../records';
import { defaultChoice, type SkuChoice } from '../spec/skuChoice';
import { addModel, type Dispatch, type RootState } from '../store';

/** The product or the artwork that the page was opened for. */
export interface Subject {
  productId?: Id;
  worksId?: Id;
}

interface CustomizationState {
  pageIndicator: PageState;
  /** All candidates, and those of the styles chosen in the picture chooser. */
  imgList: Candidate[];
  changeImgList: Candidate[];
  styleTypeDtos: StyleType[];
  chosenStyles: StyleType[];
  isShowModel: boolean;
  showModalType: 'spec' | 'chooser';
  /** What the spec sheet sells. */
  held?: { pairing: Pairing; candidate: Candidate; spec: CustomizedRecord; choice: SkuChoice };
}

const state: CustomizationState = {
  pageIndicator: loading,
  imgList: [],
  changeImgList: [],
  styleTypeDtos: [],
  chosenStyles: [],
  isShowModel: false,
  showModalType: 'spec',
};

const pairingOf = ({ worksId, productId }: Subject): Pairing => ({
  worksId: worksId || null,
  productId: productId || null,
});

const fetchCandidates = (subject: Subject, styles: StyleType[] = []) =>
  MallService.queryImageList({
    ...pairingOf(subject),
    pageNo: 1,
    pageSize: 500,
    styleIdList: styles.map(({ styleId }) => styleId),
  });

export const customizationProduct = createModel({
  state,
  reducers: { setState: mergeInto<CustomizationState>() },
  effects: (dispatch: Dispatch, getState: () => RootState, requests) => {
    const pairingRequests = newestOnly();
    return {
      /** Resolves with false when it failed. */
      async queryImageList(subject: Subject): Promise<boolean> {
        const isNewest = requests.begin();
        const { setState } = dispatch.customizationProduct;
        const { pageIndicator } = getState().customizationProduct;
        setState({ pageIndicator: whileLoading(pageIndicator) });
        const envelope = await fetchCandidates(subject);
        if (!isNewest()) return true;
        setState({ pageIndicator: afterLoading(pageIndicator, pageStateOf(envelope)) });
        const found = payloadOf(envelope);
        if (!found) return false;
        const imgList = listOf(found.list);
        setState({ imgList, styleTypeDtos: listOf(found.styleTypeDtos) });
        // The chooser's pictures stay with the styles that are chosen there.
        if (!getState().customizationProduct.chosenStyles.length) setState({ changeImgList: imgList });
        return true;
      },
      /** The tags change together with the list, so a failure leaves both as they were. */
      async chooseStyles({
        subject,
        chosenStyles,
      }: {
        subject: Subject;
        chosenStyles: StyleType[];
      }): Promise<void> {
        const isNewest = requests.begin();
        const envelope = await fetchCandidates(subject, chosenStyles);
        if (!isNewest()) return;
        const found = payloadOf(envelope);
        if (found)
          dispatch.customizationProduct.setState({ chosenStyles, changeImgList: listOf(found.list) });
        else Toast.info(failText(envelope));
      },
      /** Opens the spec sheet. The pairing that is already held keeps its choices. */
      async queryCustomizationProduct({
        subject,
        candidate,
      }: {
        subject: Subject;
        candidate: Candidate;
      }): Promise<void> {
        const isNewest = pairingRequests.begin();
        const pairing = pairingOf(
          subject.productId
            ? { ...subject, worksId: candidate.worksId }
            : { ...subject, productId: candidate.productId },
        );
        let { held } = getState().customizationProduct;
        if (JSON.stringify(held?.pairing) !== JSON.stringify(pairing)) {
          const envelope = await MallService.queryCustomizationProduct(pairing);
          if (!isNewest()) return;
          const spec = payloadOf(envelope);
          if (!spec) return void Toast.info(failText(envelope));
          held = { pairing, candidate, spec, choice: defaultChoice(spec) };
        }
        dispatch.customizationProduct.setState({ held, showModalType: 'spec', isShowModel: true });
      },
      showChooser(): void {
        pairingRequests.begin();
        dispatch.customizationProduct.setState({ showModalType: 'chooser', isShowModel: true });
      },
      closeModal(): void {
        pairingRequests.begin();
        dispatch.customizationProduct.setState({ isShowModel: false });
      },
    };
  },
});

declare module '../store' {
  interface Models {
    customizationProduct: typeof customizationProduct;
  }
}
addModel({ customizationProduct });
