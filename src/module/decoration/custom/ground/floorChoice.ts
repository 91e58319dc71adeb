import { sum } from '@/component/common/money/sum';
import { type Id, sameId } from '@/services';
import type { HardItem, PavedFloor } from '../../decorate/types';
import type { FloorSku } from '../types';

export const CustomGroundConst = {
  TAB_FLOOR_TILE: 'TAB_FLOOR_TILE',
  TAB_FLOOR: 'TAB_FLOOR',
  SKU: 'sku',
  RECOMMENDED: 'recommended',
  WAVE_LINE: 'wave_line',
} as const;

export type ListKind = typeof CustomGroundConst.SKU | typeof CustomGroundConst.WAVE_LINE;

export const SkuType = { waveLine: 1, withWaveLine: 2, withoutWaveLine: 3 };

/** The `replaceType` of a floor that the designer recommends as a whole. */
export const RECOMMENDATION_MODE = 1;

export interface CustomGroundPageParams {
  spaceId?: Id;
  headImage?: string;
  hardItemId?: Id;
  craftId?: Id;
  classifyId?: Id;
  selectedHardItemId?: Id | null;
  selectedCraftId?: Id;
  lastCategoryId?: Id;
  categoryIdList?: Id[];
  replaceType?: number;
  skuType?: number;
  showHalvingReplaceEntrance?: boolean;
  defaultHardItem?: FloorSku | null;
  hardItemSelected?: FloorSku | null;
  hardSelectionItem?: HardItem;
  floorPavePasteDto?: PavedFloor | null;
  /** A null list puts the floor back as designed. */
  hardSelectionChangeCallBack?(result: FloorSku, selectedList: FloorSku[] | null): void;
}

export type Recommendation = HardItem & { selectSelection: boolean };

const isWaveLine = ({ skuType }: FloorSku) => skuType === SkuType.waveLine;
/** SKUs without a craft have the same one. */
const craftIdOf = (sku?: FloorSku) => sku?.processSelected?.processId ?? '';

export const judgeOnPressSkuSelected = (sku: FloorSku, other: FloorSku) =>
  sameId(sku.hardSelectionId, other.hardSelectionId);

/** Only rows whose tick changes get a new record. */
export const withTick = (list: FloorSku[], pick?: FloorSku) =>
  list.map((sku) => {
    if (pick && judgeOnPressSkuSelected(sku, pick)) return { ...pick, selectSelection: true };
    return sku.selectSelection ? { ...sku, selectSelection: false } : sku;
  });

export const getOldSkuListForDefalut = (defaults?: FloorSku[] | null) =>
  (defaults ?? []).map((sku) => ({
    areaId: sku.areaId,
    craftId: sku.processSelected?.processId,
    skuId: sku.hardSelectionId,
    lastCategoryId: sku.lastCategoryId,
  }));

export function getWaveLineHardSelectionIdForSelectedOrDefalut(
  defaults?: FloorSku[] | null,
  selectedList?: FloorSku[] | null,
) {
  const [designed, selected] = [defaults?.findLast(isWaveLine), selectedList?.findLast(isWaveLine)];
  return {
    hardItemId: designed?.hardSelectionId ?? '',
    craftId: craftIdOf(designed),
    classifyId: designed?.lastCategoryId ?? '',
    selectedCraftId: craftIdOf(selected),
    selectedHardItemId: selected?.hardSelectionId ?? '',
    areaId: (designed ?? selected)?.areaId ?? '',
  };
}

export const judgeDesignerRecommendationIsSelected = (item?: HardItem): Recommendation => ({
  ...item,
  selectSelection: !item?.floorPavePasteDto?.hardItemSelectedList?.length,
});

const entriesOf = (floor?: PavedFloor | null) =>
  floor?.hardItemSelectedList ?? floor?.hardItemDefaultList ?? [];

const isSameChoice = (one?: FloorSku, other?: FloorSku) =>
  String(one?.hardSelectionId) === String(other?.hardSelectionId) && sameId(craftIdOf(one), craftIdOf(other));

/** Whether leaving now would lose the pick, or a wave line that was chosen since the floor was `opened`. */
export function isUnsaved(
  pick: FloorSku | null,
  floor?: PavedFloor | null,
  opened: PavedFloor | null | undefined = floor,
): boolean {
  if (pick && !entriesOf(floor).some((entry) => isSameChoice(entry, pick))) return true;
  return !isSameChoice(entriesOf(floor).findLast(isWaveLine), entriesOf(opened).findLast(isWaveLine));
}

/** The selected list with this wave line in it. */
export function withWaveLine(floor: PavedFloor | null | undefined, waveLine: FloorSku): FloorSku[] {
  const defaults = floor?.hardItemDefaultList ?? [];
  const selected = floor?.hardItemSelectedList;
  let list = selected ?? defaults;
  if (selected?.length === 1) {
    const added = selected[0].skuType === SkuType.withoutWaveLine ? defaults.find(isWaveLine) : waveLine;
    if (added) list = [...selected, added];
  }
  return list.map((entry) => (isWaveLine(entry) ? waveLine : entry));
}

function selectedListWith(
  pick: FloorSku | null,
  { floorPavePasteDto: floor, replaceType }: CustomGroundPageParams,
) {
  const defaults = floor?.hardItemDefaultList ?? [];
  const selected = floor?.hardItemSelectedList ?? [];
  const current = selected.length ? selected : defaults;
  if (replaceType === RECOMMENDATION_MODE) return pick ? [pick] : current;
  if (!pick) return selected;
  if (pick.skuType === SkuType.withoutWaveLine) return [pick];
  // The designed wave line comes back with the first floor that takes one.
  const hasNoWaveLine = current.every(({ skuType }) => skuType === SkuType.withoutWaveLine);
  return (hasNoWaveLine ? defaults : current).map((entry) => (isWaveLine(entry) ? entry : pick));
}

/** What a save reports. The result carries the sum of the differences; in the list each entry keeps its own. */
export function savedFloor(
  pick: FloorSku | null,
  params: CustomGroundPageParams,
): [FloorSku, FloorSku[] | null] {
  const designed = params.defaultHardItem ?? {};
  if (params.replaceType === RECOMMENDATION_MODE && pick?.defaultSelection) return [designed, null];
  const list = selectedListWith(pick, params);
  const defaults = params.floorPavePasteDto?.hardItemDefaultList ?? [];
  const changed = list
    .filter(
      (entry) =>
        !defaults.some((each) => judgeOnPressSkuSelected(each, entry)) ||
        !defaults.some((each) => sameId(craftIdOf(each), craftIdOf(entry))),
    )
    .map((entry) => ({ ...entry, processName: entry.processSelected?.processName }));
  // An empty list would stand for a floor without any tiles.
  if (!changed.length) return [designed, list.length ? list : null];

  const result = changed.findLast((entry) => !isWaveLine(entry)) ?? changed[0];
  const waveLine = changed.slice(1).findLast(isWaveLine);
  const priceDiff = sum(changed.map((entry) => entry.processSelected?.priceDiff));
  const processSelected = { ...result.processSelected, priceDiff };
  return [{ ...result, ...(waveLine && { waveLine }), priceDiff, message: priceDiff, processSelected }, list];
}

/** The recommendation card has exactly three slots. */
export function recommendationSlots(entries?: FloorSku[] | null): (FloorSku | undefined)[] {
  const [first, second, ...others] = entries ?? [];
  return [first, second, others.at(-1)];
}
