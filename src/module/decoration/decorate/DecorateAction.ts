/*
 * Gathers the operations of the design choice in one object, most of them passed on from the
 * action and draft modules. The spread modules come first, so a member written out below them wins
 * over a spread one of the same name. What is worked out here is small: positional maps are turned
 * into a named record, soft items are checked against their default or the bag, and arguments are
 * arranged for the native viewer and the date formatter.
 */
import { DateUtils } from 'pre_box';
import { FunNativeUtils, sameId } from '@/services';
import { initParams } from './actions/DesignChoicePage';
import * as choice from './actions/designChoice';
import * as queries from './actions/itemQueries';
import * as drafts from './actions/storedDrafts';
import * as selection from './actions/storedSelection';
import {
  getDefaultHardSelectionItem,
  getSelectedHardAddBagSelectionItem,
  getSelectedHardSelectionItem,
} from './draft/edits';
import { getTotalSelectionItemCount } from './draft/fold';
import {
  getHardVisualImageGroupSkuIds,
  getSingleHardVisualImageGroupSkuIds,
  getVisualImageGroupSkuIds,
} from './draft/pictures';
import { selectionChangePrice } from './draft/prices';
import {
  getSolutionSpaceDesignReplaceCount,
  hasSpaceDesignReplaced,
  isSpaceDesignSelected,
} from './draft/roomChoices';
import { countRecords, type OptionalMap, pickMaps } from './draft/selectionMaps';
import { spaceKey } from './draft/spaces';
import { getDefaultHardPackageSelection, resolveSpaces } from './draft/storedDraft';
import { defaultFurniture } from './kinds/furniture';
import type { SelectionMaps, SoftItem, Space } from './types';

/**
 * Position alone tells the maps apart, as all six have the same type: two swapped arguments would
 * still compile. Trailing maps can be left out, and undefined skips one in the middle.
 */
type MapList = [
  hardReplace?: OptionalMap,
  softReplace?: OptionalMap,
  hardAdd?: OptionalMap,
  softAdd?: OptionalMap,
  hardPackage?: OptionalMap,
  hardDelete?: OptionalMap,
];

/**
 * The names here must keep the order of MapList. Positions that were not passed arrive at
 * `pickMaps` as undefined.
 */
function mapsOf(maps: MapList): SelectionMaps {
  const [
    hardSelectionReplaceMap,
    softSelectionReplaceMap,
    hardAddBagMap,
    softAddBagMap,
    hardPackageReplaceMap,
    hardDeleteMap,
  ] = maps;
  return pickMaps({
    hardSelectionReplaceMap,
    softSelectionReplaceMap,
    hardAddBagMap,
    softAddBagMap,
    hardPackageReplaceMap,
    hardDeleteMap,
  });
}

/** The operations of the design choice and of the item pages. Those that load or save take the calling page. */
export const DecorateAction = {
  ...choice,
  ...drafts,
  ...selection,
  ...queries,
  initParams,

  getSolutionSpaceDesignTotalPrice: choice.solutionTotalOf,
  getSolutionSpaceDesignReplaceCount,
  hasSpaceDesignReplaced,
  isSpaceDesignSelected,

  // The rest parameter collects the maps into one list: a call with `(list, a, undefined, c)`
  // passes `a` on as `hardSelectionReplaceMap` and `c` as `hardAddBagMap`.
  updateSpaceSelectionInfo: (list: Space[], ...maps: MapList) => resolveSpaces(list, mapsOf(maps)),
  getSelectionChangePrice: (list: Space[], ...maps: MapList) => selectionChangePrice(list, mapsOf(maps)),
  getTotalSelectionItemCount,
  getSelectionAddBagItemCount: countRecords,
  getSoftSelectionRepalceCount: countRecords,
  getHardSelectionRepalceCount: countRecords,

  getVisualImageGroupSkuIds,
  getHardVisualImageGroupSkuIds,
  getSingleHardVisualImageGroupSkuIds,

  getDefaultHardSelectionItem,
  getDefaultHardPackageSelection,
  getDefaultSoftSelectionItem: defaultFurniture,
  getSelectedHardSelectionItem,
  getSelectedHardAddBagSelectionItem,
  // True when some piece has more choices or is not the default one. With default 5, the pieces 5
  // and 7 give true because of 7, while 5 alone without `hasMore` gives false, as does a missing
  // or empty list.
  isReplaceEnableSelection: (item: SoftItem): boolean =>
    !!item.furnitureList?.some(
      ({ skuId, hasMore }) => hasMore || !sameId(skuId, defaultFurniture(item)?.skuId),
    ),
  // The lookup goes by space first and by item second. `String` matters because `has` doesn't
  // convert: the number 12 would not find the key '12'. A space without an entry gives false.
  isSoftAddSelectionSelected: (
    { softAddBagMap }: Pick<SelectionMaps, 'softAddBagMap'>,
    space: Space,
    item: SoftItem,
  ): boolean => !!softAddBagMap.get(spaceKey(space))?.has(String(item.superKey)),

  // The native side takes a single JSON string, so each url is wrapped in a record with
  // `onlyTitle` set and its texts left blank.
  showLargeImage(urls: string[]): void {
    FunNativeUtils.redirectLookBigImg(
      JSON.stringify({
        imgListBeen: urls.map((url) => ({
          roomName: '',
          imgUrl: url,
          roomPraise: '',
          brandPraise: '',
          onlyTitle: true,
        })),
        index: 0,
      }),
    );
  },
  // Takes the pattern first and the date second, the reverse of `DateUtils.format`.
  dateFormate: (pattern: string, date: Date): string => DateUtils.format(date, pattern),
};
