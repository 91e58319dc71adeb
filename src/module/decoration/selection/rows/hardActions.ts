/*
 * Carries out what the boxes, products and actions of hard rows do when pressed. The small
 * wrappers pass an edit to the page's editor model, the open functions show a detail page, and the
 * replace and choose functions open a page to choose on, handing it the current state and a
 * callback. A choice comes back through that callback and only then reaches the model. Nothing is
 * kept here between calls: the target says which space and item are meant, and the editor's state
 * is read at the moment it is needed.
 */
import { FunNativeUtils, sameId } from '@/services';
import type { CabinetSaveResult } from '../../custom/types';
import { isWholeHouse, spaceKey } from '../../decorate/draft/spaces';
import { cabinetQuery } from '../../decorate/kinds/cabinet';
import { chosenCraft, containedChildren, defaultCraft } from '../../decorate/kinds/crafts';
import type { Choice } from '../../decorate/kinds/KindRules';
import { defaultSku } from '../../decorate/kinds/material';
import { tilingSkus } from '../../decorate/kinds/tiling';
import type { Cabinet, Group, HardItem, HardSku, SwitchGroup } from '../../decorate/types';
import { type RowTarget, recordsOfItem } from './RowModel';
import { trackReplacement, trackSelection } from './tracking';

/** A hard SKU of this `furnitureType` is described like furniture. */
const MADE_TO_MEASURE = 3;
/** `replaceType` of a floor that is replaced as a whole design. */
const FLOOR_DESIGN = 1;
/**
 * The `skuType` that, when found in a floor's default list, lets replaceSku offer the halving
 * entrance.
 */
const WAVE_LINE = 1;

/**
 * Edits name the item by its space's design id and the designed item itself. Removing and
 * resetting leave `choice` undefined.
 */
const editOf = ({ space, item }: RowTarget, choice?: Choice) => ({
  spaceDesignId: space.spaceDesignId,
  item,
  choice,
});

export const replace = (target: RowTarget, choice: Choice) =>
  target.page.editor.model.replaceItem(editOf(target, choice));
/**
 * The hard rows leave `choice` out only for an item that has a `hardItemDefault`; for others they
 * open a page to choose on first.
 */
export const add = (target: RowTarget, choice?: Choice) =>
  target.page.editor.model.addItem(editOf(target, choice));
export const remove = (target: RowTarget) => target.page.editor.model.removeItem(editOf(target));
/**
 * Takes back an earlier edit: the rows call it to restore a removed item and also to untick an
 * added one.
 */
export const reset = (target: RowTarget) => target.page.editor.model.resetItem(editOf(target));

/**
 * Reported as the page opens, so it is sent even if nothing is chosen there. An item without a
 * default SKU is reported by its own id.
 */
const trackStart = ({ item }: RowTarget) =>
  trackSelection('替换', item, item.hardItemDefault?.hardSelectionId ?? item.hardItemId);

/** A saved version only has the list. */
export function chosenChild(sku?: HardSku | null): HardSku | undefined {
  // An explicit choice wins over the first child in the list; with neither, the result is
  // undefined.
  const craft = sku?.processSelected;
  return craft?.selectChildHardItem ?? craft?.selectChildHardItemList?.[0];
}

export function openHardSku({ page }: RowTarget, sku: HardSku, skuName = sku.hardSelectionName): void {
  page.navigation.navigate('HardSkuDetailPage', { skuId: sku.hardSelectionId ?? undefined, skuName });
}

/**
 * Without a floor, the SKU's `furnitureType` picks between the soft and the hard detail page. With
 * one, the design page opens only if the floor is replaced as a whole and its selected list
 * doesn't hold exactly one SKU. So `replaceType` 1 with two selected SKUs opens the design, but
 * with one it opens that SKU.
 */
export function openStandardSku(
  target: RowTarget,
  sku: HardSku,
  floor = target.item.floorPavePasteDto,
): void {
  const { page, space, item } = target;
  const skuId = sku.hardSelectionId ?? undefined;
  if (!floor) {
    if (sku.furnitureType !== MADE_TO_MEASURE) openHardSku(target, sku, item.hardItemName);
    else
      page.navigation.navigate('SoftSkuDetailPage', {
        skuId,
        furnitureType: MADE_TO_MEASURE,
        skuName: item.hardItemName,
      });
  } else if (item.replaceType !== FLOOR_DESIGN || floor.hardItemSelectedList?.length === 1) {
    page.navigation.navigate('HardSkuDetailPage', { skuId });
  } else {
    const { areaSkuListQueryList } = item;
    page.navigation.navigate('CustomGroundDesignPage', {
      data: { areaSkuListQueryList, spaceId: space.spaceDesignId, headImage: space.headImage },
    });
  }
}

/** What the floor page and the hard item page both ask the service with. */
function listParams({ space, item }: RowTarget, current?: HardSku) {
  // `craftId` comes from the design and `selectedCraftId` from the current SKU. The selected ids
  // are undefined while an optional item has nothing chosen yet.
  return {
    spaceId: space.spaceDesignId,
    hardItemId: item.hardItemId,
    craftId: defaultCraft(item.hardItemDefault)?.processId,
    classifyId: item.hardItemClassId,
    lastCategoryId: item.lastCategoryId,
    selectedHardItemId: current?.hardSelectionId ?? undefined,
    selectedCraftId: chosenCraft(current)?.processId,
  };
}

/**
 * What a choice means is left to `onChoice`: a recorded replacement, an addition, or one part of a
 * tiling. The target's item may therefore be a tiling part and not an item of the space.
 */
function openItemPage(
  target: RowTarget,
  current: HardSku | undefined,
  onChoice: (sku: HardSku) => void,
): void {
  const { page, space, item } = target;
  const { hardSelectionReplaceMap, softSelectionReplaceMap } = page.editor.state;
  // The page is given a single child, the chosen one or else the first contained. It goes into a
  // copy of the SKU, so the designed or recorded object stays unchanged.
  const selectChildHardItem = chosenChild(current) ?? containedChildren(current)[0];
  trackStart(target);
  page.navigation.navigate('DecorateHardSelectionItemPage', {
    ...listParams(target, current),
    hardItemName: item.hardItemName,
    hardItemSelected: current && {
      ...current,
      processSelected: { ...chosenCraft(current), selectChildHardItem },
    },
    hardItemSelectionList: item.hardItemSelectionList ?? [],
    hardSelectionItem: item,
    superKey: item.superKey,
    supportFiltrate: !isWholeHouse(space),
    hardSelectionItemContain: item.contain,
    isFromWhole: isWholeHouse(space),
    isFromUncontain: item.isStandardItem === 0,
    isStandardItem: item.isStandardItem,
    supportDrawCategory: item.supportDrawCategory,
    spaceSelectionInfo: space,
    spaceHardReplaceMap: hardSelectionReplaceMap.get(spaceKey(space)),
    spaceSoftReplaceMap: softSelectionReplaceMap.get(spaceKey(space)),
    hardSelectionChangeCallBack: onChoice,
  });
}

/**
 * `floorList` is passed for paved floors only; other SKUs are recorded without it.
 */
function recordSku({ page, space, item }: RowTarget, sku: HardSku, floorList?: HardSku[]): void {
  page.editor.model.setHardSelectionReplace({
    spaceDesignId: space.spaceDesignId,
    hardSelectionItem: item,
    hardItemSelected: sku,
    floorList,
  });
}

/**
 * `floor` may be one that was already replaced. It is laid over the item's own in the copy sent to
 * the floor page, so that the page starts from the present state.
 */
export function replaceSku(target: RowTarget, current: HardSku, floor = target.item.floorPavePasteDto): void {
  if (!floor) {
    openItemPage(target, current, (sku) => recordSku(target, sku));
    return;
  }
  const { page, space, item } = target;
  // Judged by the default list, so selecting other SKUs doesn't take the entrance away.
  const hasWaveLine = !!floor.hardItemDefaultList?.some(({ skuType }) => skuType === WAVE_LINE);
  trackStart(target);
  page.navigation.navigate('CustomGroundPage', {
    ...listParams(target, current),
    headImage: space.headImage,
    replaceType: item.replaceType,
    skuType: current.skuType,
    showHalvingReplaceEntrance: item.replaceType !== FLOOR_DESIGN && hasWaveLine,
    defaultHardItem: defaultSku(item),
    hardItemSelected: current,
    hardSelectionItem: { ...item, floorPavePasteDto: floor },
    floorPavePasteDto: floor,
    // Without a floor list the record is dropped, whatever `sku` holds. An empty list still counts
    // as a list and is recorded.
    hardSelectionChangeCallBack(sku: HardSku, floorList?: HardSku[] | null) {
      if (floorList) recordSku(target, sku, floorList);
      else reset(target);
    },
  });
}

/**
 * The first choice and a later change both go through `add`, since an optional item has no
 * designed SKU in place to replace.
 */
export const chooseOptionalSku = (target: RowTarget, current?: HardSku) =>
  openItemPage(target, current, (sku) => add(target, { sku }));

export function replaceTilingPart(target: RowTarget, part: HardItem, current: HardSku): void {
  // The page works on one part, but the record belongs to the whole tiling, so the callback uses
  // `target` and not the part. It reads that record when the choice arrives, not when the page
  // opens.
  openItemPage({ ...target, item: part }, current, (sku) => {
    const { replaced } = recordsOfItem(target.page.editor.state, target.space, target.item, 'hard');
    // The page chooses a craft, whereas a tiling SKU is priced and saved by its own fields.
    const chosen = {
      ...sku,
      defaultItemId: part.defaultItemId,
      priceDiff: chosenCraft(sku)?.priceDiff,
      putieReplaceList: null,
    };
    // The SKUs already recorded are passed along with the new one, which comes last; passing the
    // new one alone would leave out the other parts.
    replace(target, { tilingSkus: [...tilingSkus(replaced ?? {}), chosen] });
    trackReplacement(part.hardItemName, part.hardItemDefault?.hardSelectionId, sku.hardSelectionId);
  });
}

export function replaceSwitches(target: RowTarget, record?: HardItem): void {
  const { page, space, item } = target;
  trackStart(target);
  page.navigation.navigate('CombinationSwitchList', {
    superKey: item.superKey,
    hardPackageReplaceMap: record,
    spaceId: space.spaceDesignId,
    hardSelectionItem: item,
    hardPackageReplaceMapCallBack: (switchGroup: SwitchGroup) => replace(target, { switchGroup }),
  });
}

export const openGroup = ({ page }: RowTarget, { groupId }: Group) =>
  page.navigation.navigate('CurtainSkuDetailPage', { groupId, type: 1 });

/**
 * With no current group, the designed one still counts as selected by id.
 */
function openGroupPage(
  target: RowTarget,
  current: Group | undefined,
  onChoice: (group: Group) => void,
): void {
  const { page, space, item } = target;
  const designed = item.bomGroup ?? {};
  trackStart(target);
  page.navigation.navigate('CustomCeilingPage', {
    defaultGroupId: designed.groupId,
    selectedGroupId: (current ?? designed).groupId,
    furnitureType: designed.furnitureType,
    spaceId: space.spaceDesignId,
    defaultHardItem: designed,
    // The page only reports another group than this one, and an optional item may want its default.
    hardItemSelected: current,
    hardSelectionChangeCallBack: onChoice,
  });
}

export const replaceGroup = (target: RowTarget, current: Group) =>
  openGroupPage(target, current, (group) => {
    replace(target, { group });
    // Compared with the designed group, not the one shown until now: if A is designed and B is
    // changed to C, A and C are reported.
    trackReplacement(target.item.hardItemName, target.item.bomGroup?.groupId, group.groupId);
  });

export const chooseOptionalGroup = (target: RowTarget, current?: Group) =>
  openGroupPage(target, current, (group) => {
    add(target, { group });
    FunNativeUtils.sendEventTracker('按钮点击', `${target.item.hardItemName}新增`, String(group.groupId));
  });

export function openCabinet(
  { page }: RowTarget,
  cabinet: Cabinet,
  title?: string,
  headerImage?: string,
): void {
  page.navigation.navigate('CustomAmbryDetailPage', {
    queryList: cabinetQuery(cabinet.replaceBomList),
    title,
    headerImage,
  });
}

/** A part that the result doesn't name is as designed. */
function savedCabinet({ cabinetBomGroup }: HardItem, result: CabinetSaveResult): Cabinet {
  // Built from the designed parts, so their number and order stay, and an entry of the result that
  // matches none of them is ignored.
  const replaceBomList = cabinetBomGroup?.replaceBomList?.map(({ bomGroupDefault }) => {
    // Type and default group must both match. If several entries do, the last one counts.
    const saved = result.appGroupSimpleInfoList?.findLast(
      ({ cabinetType, defaultGroupId }) =>
        sameId(cabinetType, bomGroupDefault?.cabinetType) && sameId(defaultGroupId, bomGroupDefault?.groupId),
    );
    const { groupId, groupImage, groupName, priceDifferences: priceDiff } = saved ?? {};
    // Without a match, nothing is spread over the default and the selection equals it. With one,
    // all four fields are overwritten, even by undefined.
    return {
      bomGroupDefault,
      bomGroupSelect: { ...bomGroupDefault, ...(saved && { groupId, groupImage, groupName, priceDiff }) },
    };
  });
  // The total is taken from the result and not added up from the parts; a missing total counts as
  // 0.
  return { replaceBomList, priceDiff: result.totalPriceDifferences ?? 0 };
}

/** For hard and soft cabinets alike. */
export function customizeCabinet(target: RowTarget, cabinet: Cabinet): void {
  const { page, space, item } = target;
  trackStart(target);
  page.navigation.navigate('CustomAmbryPage', {
    queryList: cabinetQuery(cabinet.replaceBomList),
    secondCategoryId: item.cabinetBomGroup?.secondCategoryId,
    headerImage: space.headImage,
    title: `定制${cabinet.secondCategoryName ?? ''}`,
    // The result is laid over the item's design, not over the cabinet the page was opened with, so
    // a part customized earlier returns to its default unless the result names it again.
    hardSelectionChangeCallBack: (result: CabinetSaveResult) =>
      replace(target, { cabinet: savedCabinet(item, result) }),
  });
}
