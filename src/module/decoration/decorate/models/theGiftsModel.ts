/*
 * Asks the service for a unified replacement of gifts and can write it into the draft. Both
 * effects make the same call: one only stores the price difference and the items in this model,
 * the other changes the draft through `solutionDetailModel`.
 */
import { Toast } from 'dovra-design';
import { failText } from '@/services';
import { createModel } from '@/shell';
import { addModel, type Dispatch, type RootState } from '../../store';
import { solutionCalls } from '../api/solutionCalls';
import type { GiftList, GiftSpace } from '../types';

interface GiftsState {
  /** The price difference and the items of the last comparison. */
  afterReplacePlanTotalPriceText: number;
  afterReplacePlanSkuList: GiftSpace[];
  giftsReplaceSuccessVisible: boolean;
  afterReplacePlanTotalPrice?: number;
}

const initialState: GiftsState = {
  afterReplacePlanTotalPriceText: 0,
  afterReplacePlanSkuList: [],
  giftsReplaceSuccessVisible: false,
};

/** Swaps all gifts of a draft in one step. */
export const theGiftsModel = createModel({
  state: initialState,
  reducers: {
    updateGiftsTipsContent: (state, fields: Partial<GiftsState>) => ({ ...state, ...fields }),
    setAfterReplacePlanTotalPrice: (state, afterReplacePlanTotalPrice: number) => ({
      ...state,
      afterReplacePlanTotalPrice,
    }),
    // `initialState` has no `afterReplacePlanTotalPrice`, so clearing removes that field too.
    clearGiftsCache: () => initialState,
  },
  effects: (dispatch: Dispatch, getState: () => RootState) => {
    // Shared by the calls of this model, so a second press returns at once while a replacement is
    // running.
    let isReplacing = false;
    return {
      async queryGiftsDifference(gifts: GiftList): Promise<void> {
        const envelope = await solutionCalls.queryUnifiedReplacement(gifts);
        if (envelope.code !== 1) {
          Toast.info(failText(envelope));
          return;
        }
        // An answer without `obj` is stored as a difference of 0 and no items.
        dispatch.theGiftsModel.updateGiftsTipsContent({
          afterReplacePlanTotalPriceText: envelope.obj?.totalPriceDiff ?? 0,
          afterReplacePlanSkuList: envelope.obj?.spaceDesignSelected ?? [],
        });
      },

      async queryUnifiedReplacement(): Promise<void> {
        if (isReplacing) return;
        const { draftData } = getState().solutionDetailModel;
        isReplacing = true;
        Toast.loading();
        const envelope = await solutionCalls.queryUnifiedReplacement(getState().decorateModel.replaceAbleDto);
        isReplacing = false;
        Toast.stop();
        // The answer belongs to the draft that was there at the start; if another has taken its
        // place meanwhile, it is dropped without a message.
        if (getState().solutionDetailModel.draftData !== draftData) return;
        if (envelope.code !== 1) {
          Toast.info(failText(envelope));
          return;
        }
        const solution = dispatch.solutionDetailModel;
        solution.setIsOnceReplace(true);
        // A difference of 0 counts as a failure, as does an empty list; -120.1 with one room goes
        // through.
        if (!envelope.obj?.totalPriceDiff || !envelope.obj.spaceDesignSelected?.length) {
          Toast.info('一键替换失败，请手动替换');
          return;
        }
        solution.setOnceReplaceOrNot(false);
        solution.setAfterReplaceSkuToDraft(envelope.obj);
        dispatch.theGiftsModel.updateGiftsTipsContent({ giftsReplaceSuccessVisible: true });
      },
    };
  },
});

declare module '../../store' {
  interface Models {
    theGiftsModel: typeof theGiftsModel;
  }
}
addModel({ theGiftsModel });
