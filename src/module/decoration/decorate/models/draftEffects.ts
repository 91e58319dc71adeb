import type { Dispatch, RootState } from '../../store';
import { SolutionType } from '../DecorateConst';
import { draftErrorCode } from '../draft/draftErrors';
import { draftOfSolution, withDraftPictures, withItemCounts } from '../draft/draftOfSolution';
import { setAfterReplaceSkuToDraftAction } from '../draft/gifts';
import { mapSpaceDesignListToSoftHardArr } from '../draft/productList';
import type { DraftContent, GiftReplacement, Solution } from '../types';

/** The effects of `solutionDetailModel` that build and keep the draft. */
export function draftEffects(dispatch: Dispatch, getState: () => RootState) {
  const model = () => dispatch.solutionDetailModel;
  const state = () => getState().solutionDetailModel;

  function hold(draftContent: DraftContent): void {
    model().setDraftData({ ...state().draftData, draftContent });
    model().calculateHardSoftNum();
  }

  return {
    constructDraftFromSolutionAndSpaceDesignList(): void {
      const draft = draftOfSolution(state().solutionData, state().spaceDesignList);
      hold(draft);
      model().merge({ draftErrorCode: draftErrorCode(draft), isLoadingSpaceDesignList: false });
    },

    setDraftFromSelectionPage(draft: DraftContent): void {
      hold(draft);
      model().merge({
        productData: mapSpaceDesignListToSoftHardArr(draft.spaceDesignSelected),
        draftErrorCode: draftErrorCode(draft),
      });
    },

    calculateHardSoftNum(): void {
      const { dataType, draftData, solutionData } = state();
      if (dataType === SolutionType.order || !draftData || !solutionData) return;
      model().setSolutionData(withItemCounts(solutionData, draftData.draftContent));
    },

    compareDraftImagesWithSolution(solution?: Solution | null): void {
      const { draftData } = state();
      if (draftData && solution) model().setSolutionData(withDraftPictures(solution, draftData.draftContent));
    },

    setAfterReplaceSkuToDraft({ spaceDesignSelected = [], totalPriceDiff = 0 }: GiftReplacement): void {
      const { draftData } = state();
      if (!draftData) return;
      model().merge({
        draftData: setAfterReplaceSkuToDraftAction(draftData, spaceDesignSelected, totalPriceDiff),
        draftChange: true,
      });
    },

    virtualChooseSolution(draft: DraftContent): void {
      hold({ ...draft, hasAjustment: false });
      model().requestSolutionData({ programId: draft.solutionSelected?.solutionId });
      model().setProductData(mapSpaceDesignListToSoftHardArr(draft.spaceDesignSelected));
    },
  };
}
