/*
 * Opens the pages on which soft items are replaced and brings the choices back into the draft. A
 * press collects the space's present choices, hands them to a page together with a callback, and
 * ends there; the rest happens when the page calls back. Single items go through `replace`, while
 * the room view returns many records that are merged and stored in one update. Pictures are
 * redrawn only after the draft has changed, because the redraw reads the choices from the editor's
 * state.
 */
import { MathUtils } from '@/component/common/money/MathUtils';
import { sum } from '@/component/common/money/sum';
import { deepCopy } from '@/component/common/utils/deepCopy';
import { sameId } from '@/services';
import { redrawSpace } from '../../decorate/actions/redrawSpace';
import { ItemKind, LAMP_CATEGORY_IDS } from '../../decorate/DecorateConst';
import { replaceItem } from '../../decorate/draft/edits';
import { softItemsOf, spaceKey } from '../../decorate/draft/spaces';
import { defaultFurniture } from '../../decorate/kinds/furniture';
import type { Group, SelectionMaps, SoftItem, SoftSku, Space } from '../../decorate/types';
import { replace } from './hardActions';
import type { RowPage, RowTarget } from './RowModel';
import { trackReplacement, trackSelection } from './tracking';

/**
 * Works for an item as well as for a sku, since both carry `lastCategoryId`.
 */
const isLamp = ({ lastCategoryId }: SoftItem | SoftSku) =>
  LAMP_CATEGORY_IDS.some((id) => sameId(id, lastCategoryId));

/**
 * Either map is undefined as long as the editor holds none for this space.
 */
const replaceMapsOf = ({ editor: { state } }: RowPage, space: Space) => ({
  soft: state.softSelectionReplaceMap.get(spaceKey(space)),
  hard: state.hardSelectionReplaceMap.get(spaceKey(space)),
});

/**
 * Call it after the choice is stored; the maps are looked up here and would otherwise still hold
 * the old one.
 */
function loadVisualImage(page: RowPage, space: Space): void {
  const { soft, hard } = replaceMapsOf(page, space);
  redrawSpace(page.editor.model, space, soft, hard);
}

/** The space's bed and mattress as they are chosen now. The lamp page gets the space's first lamp as `mattress`. */
function getMattress(page: RowPage, space: Space, probe: SoftSku): { mattress?: SoftSku; bed?: SoftSku } {
  const found: { mattress?: SoftSku; bed?: SoftSku } = {};
  for (const item of softItemsOf(space)) {
    // A recorded choice wins over the designed furniture. The map is keyed by strings, hence the
    // `String` around `superKey`.
    const sku =
      replaceMapsOf(page, space).soft?.get(String(item.superKey))?.furnitureSelected ??
      defaultFurniture(item);
    if (item.itemType === ItemKind.mattress) found.mattress = sku;
    else if (item.itemType === ItemKind.bed) found.bed = sku;
    else if (isLamp(probe) && isLamp(item)) return { ...found, mattress: sku };
  }
  return found;
}

/**
 * `current` is what the row shows and `designed` what the version came with; without a replacement
 * both are the same sku. The two parameter sets differ mainly in the names of their fields and in
 * the callback that the target page calls.
 */
export function onSoftSelectionItemClick(target: RowTarget, current: SoftSku, designed: SoftSku): void {
  const { page, space, item } = target;
  const { soft, hard } = replaceMapsOf(page, space);
  const common = {
    ...getMattress(page, space, current),
    softItemDefault: designed,
    softItemSelected: current,
    selectedSkuId: current.skuId,
    itemType: item.itemType,
    supportDrawCategory: item.supportDrawCategory,
    spaceHardReplaceMap: hard,
  };
  const itemPage = {
    ...common,
    spaceReplaceMap: soft,
    softItemName: item.lastCategoryName,
    softSelectionInfo: space,
    softItemSelectionList: item.furnitureList ?? [],
    softSelectionChangeCallBack(furniture: SoftSku) {
      replace(target, { furniture });
      trackReplacement(designed.furnitureName, designed.skuId, furniture.skuId);
    },
  };
  const catalogue = {
    ...common,
    freeAble: item.freeAble ?? 0,
    skuIds: [],
    spaceId: space.spaceDesignId,
    skuId: designed.skuId,
    furnitureType: designed.furnitureType,
    directTo: true,
    spaceSelectionInfo: space,
    selectCallBack(sku?: SoftSku | null) {
      // The page may call back without a choice, and the draft then stays as it is.
      if (!sku) return;
      // Marks a copy, so the object that the page handed over is not changed.
      const furniture = { ...sku, isCustomSku: true };
      replace(target, { furniture });
      if (item.supportDrawCategory) loadVisualImage(page, space);
    },
  };

  // Reports the intent, so it is sent even if the user comes back without choosing. The finished
  // replacement is reported separately in the callback.
  trackSelection('替换', item, designed.skuId);
  const { navigation } = page;
  // The order decides: a customizable lamp or mattress goes to the customizing page and not to the
  // catalogue.
  if (designed.appCustomizable)
    navigation.navigate('SoftCustomSelectPage', { ...itemPage, skuId: current.skuId, title: item.category });
  else if (isLamp(item)) navigation.navigate('LampMoreSoftSelectPage', catalogue);
  else if (item.itemType === ItemKind.mattress) navigation.navigate('MoreSoftSelectPage', catalogue);
  else navigation.navigate('DecorateSoftSelectionItemPage', itemPage);
}

/**
 * Curtains are replaced as whole groups, so the page gets group ids and the choice is stored under
 * `group` instead of `furniture`.
 */
export function onCurtainSelectionItemClick(target: RowTarget, current: Group, designed: Group): void {
  const { page, space, item } = target;
  trackSelection('替换', item, designed.groupId);
  page.navigation.navigate('CurtainMaterialsPage', {
    softItemDefault: designed,
    defaultGroupId: designed.groupId,
    replaceGroupId: current.groupId,
    roomId: space.spaceDesignId,
    freeAble: item.freeAble,
    curtainSelectionChangeCallBack(group: Group) {
      replace(target, { group });
      trackReplacement(designed.categoryName, designed.groupId, group.groupId);
    },
  });
}

/** The room view returns thin records, which may lack their amount or hold the default again. */
function withVisualChoices(maps: SelectionMaps, space: Space, records: Map<string, SoftItem>): SelectionMaps {
  // Starts from the existing maps and touches only visible items that have default furniture.
  // Anything else, such as a replaced curtain, keeps its record.
  return softItemsOf(space)
    .filter((item) => item.visibleFlag === 1 && defaultFurniture(item))
    .reduce((next, item) => {
      const sku = records.get(String(item.superKey))?.furnitureSelected;
      const { price = 0, itemCount = 1 } = defaultFurniture(item) ?? {};
      // A difference sent with the record is used even if it is 0. Otherwise, with a default price
      // of 100, a count of 2 and a new price of 130.1, it is (130.1 - 100) * 2 = 60.2. A record
      // without a price gives 0.
      const priceDiff =
        sku?.priceDiff ?? MathUtils.roundNumber(sum([sku?.price ?? price, -price]) * itemCount);
      return replaceItem(next, space.spaceDesignId, item, { furniture: sku && { ...sku, priceDiff } });
    }, maps);
}

export function onVisualSelectionAction(page: RowPage, space: Space): void {
  const optionalSoftResponseList = space.optionalSoftResponseList?.filter(
    ({ visibleFlag }) => visibleFlag === 1,
  );
  // The room view starts from the picture that shows the choices made so far.
  const headImage = page.editor.state.spaceImageMap.get(spaceKey(space))?.pictureList?.[0] ?? space.headImage;
  // The page gets a deep copy of the space and a new Map, so adding or deleting entries there does
  // not alter the editor's map. The Map is empty if nothing was replaced yet.
  page.navigation.navigate('SpaceSoftVisualSelectionPage', {
    spaceDesignInfo: deepCopy({ ...space, headImage, optionalSoftResponseList }),
    spaceItemReplaceMap: new Map(replaceMapsOf(page, space).soft),
    onSpaceSelectionReplaceCallback(records?: Map<string, SoftItem> | null) {
      if (!records) return;
      // Read when the page returns and not when it opens, so the records are merged into the draft
      // as it is at that moment.
      const { state, model } = page.editor;
      model.softSelectionAddReplaceUpdate(withVisualChoices(state, space, records));
      loadVisualImage(page, space);
    },
  });
}
