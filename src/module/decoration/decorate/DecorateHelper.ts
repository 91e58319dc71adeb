/*
 * Gathers the requests and draft queries of the selection pages in one object and passes them on
 * from the api and draft modules. Its `getSolutionSpaceDesignTotalPrice` comes from `roomChoices`,
 * whereas DecorateAction has `choice.solutionTotalOf` under that name, so a caller can't switch
 * between the two objects by name alone.
 */
import type { Id } from '@/services';
import { HttpDecorateApi } from './api/HttpDecorateApi';
import { solutionCalls } from './api/solutionCalls';
import { getSelectedHardSelectionItem } from './draft/edits';
import { getHasAjustment } from './draft/fold';
import {
  bomRreplaceAbleDtoHeavySoftSelectionReplaceMap,
  concatDraftAndOriginalGiftsSku,
  deleteNoGiftsSkuSpace,
  hasGiftsSkuSpaceNames,
} from './draft/gifts';
import { getDraftNewImageList, getSpaceImageMap } from './draft/pictures';
import { getSolutionSpaceDesignTotalPrice } from './draft/roomChoices';
import { getReplaceSkuWhenSaveDraft } from './draft/selectionDetail';
import { getFloorPavePasteDto, isWholeHouseSpaceSelectionChanged } from './draft/selectionMaps';
import { getDraftSpaceIds, isSpaceSupportVisual } from './draft/spaces';

/**
 * Taken off their object, these run without `solutionCalls` as `this`, so they must not rely on
 * it.
 */
const { addSolutionVersion, queryUnifiedReplacement, spaceImg } = solutionCalls;

/** The requests and queries of the selection pages. @public */
export const DecorateHelper = {
  addSolutionVersion,
  querySpaceDesignList: HttpDecorateApi.querySpaceDesignList.send,
  queryUnifiedReplacement,
  spaceImg,
  // Packs two positional ids into the object that the call takes. With only an order id,
  // `programId` has to be passed as undefined.
  queryProgramGuideDetail: (programId?: Id, orderId?: Id) =>
    solutionCalls.queryProgramGuideDetail({ programId, orderId }),

  bomRreplaceAbleDtoHeavySoftSelectionReplaceMap,
  concatDraftAndOriginalGiftsSku,
  deleteNoGiftsSkuSpace,
  hasGiftsSkuSpaceNames,

  getDraftNewImageList,
  getDraftSpaceIds,
  getFloorPavePasteDto,
  getHasAjustment,
  getReplaceSkuWhenSaveDraft,
  getSelectedHardSelectionItem,
  getSolutionSpaceDesignTotalPrice,
  getSpaceImageMap,
  isSpaceSupportVisual,
  isWholeHouseSpaceSelectionChanged,
};
