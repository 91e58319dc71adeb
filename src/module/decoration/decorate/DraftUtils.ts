/*
 * Gathers the operations on drafts into one object, so that callers need a single import. Many
 * members are passed on as they are from the modules under `draft`. The ones written here bind a
 * shared helper to one map name or to one side, 'hard' or 'soft', so that both sides run through
 * the same code. The writers return a missing draft as it came, while the home page method reads
 * the cached draft and answers through a callback.
 */
import { DecorateService } from './DecorateService';
import { bedToMattressCompare, checkBedFit, checkBedFitWithDraftSync, getDefaultBed } from './draft/bedFit';
import {
  draftErrorCode,
  draftErrorSkuDownSpaces,
  solutionDown,
  spaceDownNameArr,
  spaceSkuDown,
} from './draft/draftErrors';
import { isDraftChangedSoftHardItem, withHeadImages, writeMap, writeSide } from './draft/fold';
import { addImageDataToDraft, isDraftImageChanged } from './draft/pictures';
import {
  calculateHardSoftDiffPrice,
  calculateSelectedItemDiffPrice,
  solutionChangePriceNum,
} from './draft/prices';
import {
  draftToSpaceDesignReplaceMap,
  getSpaceInfoFromSpaceMarkList,
  isDraftEqual,
  spaceDesignReplaceMapToDraft,
} from './draft/roomChoices';
import {
  filterDraftToSelectionDetail,
  filterSelectionDetailFromSolutionData,
  getInfoFromSolutionItemData,
} from './draft/selectionDetail';
import {
  draftToMap,
  type MapName,
  type OptionalMap,
  objToStrMap,
  pickMaps,
  strMapToObj,
} from './draft/selectionMaps';
import { getDraftSpaceInfo, spacesOf } from './draft/spaces';
import type { DraftContent, Space } from './types';

type OptionalDraft = DraftContent | null | undefined;

export interface HomePageDraftInfo {
  totalPrice?: number | null;
  /**
   * `homePageInfo` gives the same text for every draft, whatever the draft holds.
   */
  decorateType: string;
  decorateStyle?: string;
  headImage?: string;
}

/**
 * Fixes the map name first and leaves the draft open, so each reader below is a plain function of
 * a draft. Two of them read the same map, `hardPackageReplaceMap`, under different names.
 */
const readMap = (name: MapName) => (draft: OptionalDraft) => draftToMap(draft, name);

/**
 * The head image is the first one that is not empty: the solution's, then that of the first space,
 * then that of the second. Because `||` is used, an empty text falls through to the next just as a
 * missing one does. Later spaces are not looked at.
 */
function homePageInfo(draft: DraftContent): HomePageDraftInfo {
  const [first, second] = spacesOf(draft);
  return {
    totalPrice: draft.totalPrice,
    decorateType: '软装+硬装',
    decorateStyle: draft.solutionSelected?.solutionStyle,
    headImage: draft.solutionSelected?.headImage || first?.selected?.headImage || second?.selected?.headImage,
  };
}

/** The operations on drafts. None changes its arguments: use what it returns. */
export const DraftUtils = {
  strMapToObj,
  objToStrMap,
  draftToSpaceDesignReplaceMap,
  draftToSoftSelectionReplaceMap: readMap('softSelectionReplaceMap'),
  draftToSoftSelectionAddMap: readMap('softAddBagMap'),
  draftToHardSelectionReplaceMap: readMap('hardSelectionReplaceMap'),
  draftToHardAddMap: readMap('hardAddBagMap'),
  draftToHardDelMap: readMap('hardDeleteMap'),
  draftToHardSwitchMap: readMap('hardPackageReplaceMap'),
  draftToHardSelectionReplaceMapForSkuGroupVo: readMap('hardPackageReplaceMap'),

  spaceDesignReplaceMapToDraft,
  /** An item that no map holds keeps the status it has in the list; `foldSelection` clears it. */
  hardSelectionInfoToDraft(
    draft: OptionalDraft,
    hardSelectionReplaceMap: OptionalMap,
    hardAddBagMap: OptionalMap,
    hardDeleteMap: OptionalMap,
    list: Space[],
    hardPackageReplaceMap?: OptionalMap,
  ) {
    // The shorthand keys double as the names of the draft's maps, so renaming a parameter would
    // change which map is meant.
    const maps = pickMaps({ hardSelectionReplaceMap, hardAddBagMap, hardDeleteMap, hardPackageReplaceMap });
    return draft && writeSide(draft, maps, list, 'hard');
  },
  softSelectionInfoToDraft(
    draft: OptionalDraft,
    softSelectionReplaceMap: OptionalMap,
    softAddBagMap: OptionalMap,
    headImages: Map<string, string> | null | undefined,
    list: Space[],
  ) {
    const maps = pickMaps({ softSelectionReplaceMap, softAddBagMap });
    // The images are laid over the draft that `writeSide` returns, so the inner call has to come
    // first. Taking `draft` again here would lose the item changes.
    return draft && withHeadImages(writeSide(draft, maps, list, 'soft'), headImages);
  },
  // Takes one map and a status from the caller, where `hardSelectionInfoToDraft` takes a set of
  // named maps and the list of spaces.
  hardMapToDraft: (draft: OptionalDraft, map: OptionalMap, status: number) =>
    draft && writeMap(draft, map, status, 'hard'),
  softMapToDraft: (draft: OptionalDraft, map: OptionalMap, status: number) =>
    draft && writeMap(draft, map, status, 'soft'),
  addImageDataToDraft,
  getDraftSpaceInfo,
  getSpaceInfoFromSpaceMarkList,

  isDraftChangedSoftHardItem,
  isDraftEqual,
  isDraftImageChanged,

  calculateHardSoftDiffPrice,
  calculateSelectedItemDiffPrice,
  solutionChangePriceNum,

  bedToMattressCompare,
  checkBedFit,
  checkBedFitWithDraftSync,
  getDefaultBed,

  draftErrorCode,
  draftErrorSkuDownSpaces,
  solutionDown,
  spaceDownNameArr,
  spaceSkuDown,

  filterDraftToSelectionDetail,
  filterSelectionDetailFromSolutionData,
  getInfoFromSolutionItemData,

  draftInfoForHomePage(callback: (info: HomePageDraftInfo | null) => void): void {
    // Without a cached draft the callback still runs and gets the missing value itself, so callers
    // must handle null.
    DecorateService.getVirtualSolutionDraftCache((draft) => callback(draft && homePageInfo(draft)));
  },
};
