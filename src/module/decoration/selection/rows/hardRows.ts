/*
 * Turns a designed hard item and its records into the row models to draw. hardRows is the way in:
 * a tiling gives a row for each part, and other items go to the one builder that kindOf picks by
 * the item's fields and the space. The builders show the recorded choice where there is one and
 * the design otherwise, sharing small helpers for box, price and action. They change nothing while
 * building; edits happen later, when a row's callback calls into hardActions with the same target.
 */
import { amount } from '@/component/common/money/amount';
import { sum } from '@/component/common/money/sum';
import { ItemStatus } from '../../decorate/DecorateConst';
import { isWholeHouse } from '../../decorate/draft/spaces';
import { childrenPriceDiff, chosenCraft, skuKey } from '../../decorate/kinds/crafts';
import { changePrice } from '../../decorate/kinds/itemKinds';
import { defaultSku } from '../../decorate/kinds/material';
import { floorEntries } from '../../decorate/kinds/pavedFloor';
import type { HardItem, HardSku } from '../../decorate/types';
import { DecorateImages } from '../../res/DecorateImages';
import * as actions from './hardActions';
import {
  CHOOSE_AGAIN,
  exactPrice,
  groupedPrice,
  isOffShelf,
  OFF_SHELF,
  type RowModel,
  type RowProduct,
  type RowState,
  type RowTarget,
  roundedPrice,
} from './RowModel';
import { trackSelection } from './tracking';

/**
 * Undefined means that the item has no row, for example when it was removed and the page is in
 * reading mode.
 */
type RowKind = (target: RowTarget, state: RowState) => RowModel | undefined;

const REMOVABLE = ' 标配包含，可以去除';
const NOT_INCLUDED = '标配不含，可以加购';
/** `bomFlag` of items that are counted in pieces. */
const PIECES = 104;
/**
 * The values of `orderSubStatus` for which countOf shows a count.
 */
const signingStates = [162, 163];

const describe = (sku?: HardSku | null) =>
  `${sku?.hardSelectionName ?? ''} ${sku?.processSelected?.processName ?? ''}`;

/**
 * The warning takes the place of the price, so a row has one or the other. A missing product or
 * status counts as still on sale.
 */
const priceOrWarning = (product: { compareStatus?: number } | undefined, price: string, warning: string) =>
  isOffShelf(product) ? { warning } : { price };

/**
 * A contained item is fixed and can't be toggled. A caller that passes no `toggle` gets a box that
 * only shows the state, as cabinetRow does.
 */
function standardBox(
  item: HardItem,
  { removed }: RowState,
  toggle?: () => void,
): Pick<RowModel, 'mark' | 'toggle'> {
  if (item.contain) return { mark: 'fixed' };
  return { mark: removed ? 'unchecked' : 'checked', toggle };
}

/**
 * Unlike standardBox, a contained item keeps its checked or unchecked mark here and only loses the
 * toggle.
 */
const optionalBox = (
  item: HardItem,
  { added }: RowState,
  toggle: () => void,
): Pick<RowModel, 'mark' | 'toggle'> => ({
  mark: added ? 'checked' : 'unchecked',
  toggle: item.contain ? undefined : toggle,
});

/**
 * An item that was removed must be put back before it can be replaced. A contained item is not
 * held back by this.
 */
const mayReplace = (item: HardItem, { removed }: RowState) =>
  !!item.hasReplaceItem && (!!item.contain || !removed);

/**
 * Takes any value as the condition, so callers can pass a flag, a record or a group as it is.
 */
const actionIf = (isOffered: unknown, label: string, press: () => void) =>
  isOffered ? { label, press } : undefined;

/**
 * The price is passed in because callers mean different things by it: standardRow a difference
 * from the design, addOnRow the price of the child's craft. A child without an id can't be opened.
 */
function childLine(target: RowTarget, child: HardSku, price?: number | null): RowProduct {
  return {
    picture: child.smallImage,
    placeholder: DecorateImages.icon_null,
    description: child.hardSelectionName,
    ...priceOrWarning(child, roundedPrice(price), OFF_SHELF),
    open: child.hardSelectionId == null ? undefined : () => actions.openHardSku(target, child),
  };
}

/**
 * With sub-status 162, `bomFlag` 104 and a count of 3 this gives "x 3"; with another status or
 * flag, or a count of 0, it gives nothing. A replacement without a count of its own takes that of
 * the default SKU.
 */
function countOf(item: HardItem, sku: HardSku, { orderSubStatus }: RowState): string | undefined {
  const count = sku.productCount ?? item.hardItemDefault?.productCount;
  return signingStates.includes(orderSubStatus) && item.bomFlag === PIECES && count
    ? `x ${count}`
    : undefined;
}

const standardRow: RowKind = (target, state) => {
  const { item, space } = target;
  const { replaced, removed, readingMode } = state;
  const designed = defaultSku(item);
  // Without a designed SKU there is nothing to show or compare with.
  if (!designed || (readingMode && removed)) return;

  const entries = floorEntries(replaced ?? {});
  // A replaced floor can hold several SKUs, and the first whose `skuType` isn't 1 stands for the
  // row. If there is none, the recorded SKU is used, then the designed one.
  const sku = entries.find(({ skuType }) => skuType !== 1) ?? replaced?.hardItemSelected ?? designed;
  const floor = item.floorPavePasteDto && (replaced?.floorPavePasteDto ?? item.floorPavePasteDto);
  // Any recorded floor entry counts as a replacement. Otherwise the keys decide, so a record that
  // holds the designed SKU again doesn't.
  const isReplaced = entries.length > 0 || skuKey(sku) !== skuKey(designed);
  // A SKU of `skuType` 1 isn't pictured: the design's picture and text stay, while price, warning
  // and action still follow `sku`.
  const shown = isReplaced && sku.skuType !== 1 ? sku : designed;
  // A designed SKU that went off the shelf doesn't grey the row; only a replacement does.
  const isGone = isReplaced && isOffShelf(sku);

  // The child has a line of its own, and the two amounts add up to what the total has changed by.
  const child = isWholeHouse(space) ? actions.chosenChild(sku) : undefined;
  const change = replaced ? changePrice(replaced, ItemStatus.replaced) : 0;
  const childPrice = child ? childrenPriceDiff(sku, designed) : 0;

  // In a whole-house space the toggle works the same but isn't tracked.
  const toggle = () => {
    if (!isWholeHouse(space)) trackSelection(removed ? '添加' : '删除', item, sku.hardSelectionId);
    if (removed) actions.reset(target);
    else actions.remove(target);
  };
  const lastLine = () => {
    if (isReplaced) return priceOrWarning(sku, roundedPrice(sum([change, -childPrice])), CHOOSE_AGAIN);
    // The hint is for editing only, and just for items that can in fact be removed.
    return readingMode || item.contain ? {} : { hint: REMOVABLE };
  };
  return {
    ...standardBox(item, state, toggle),
    name: item.hardItemName,
    isNameBold: true,
    isOffShelf: isGone,
    product: {
      picture: shown.smallImage,
      description: describe(shown),
      count: countOf(item, sku, state),
      ...lastLine(),
      open: () => actions.openStandardSku(target, sku, floor),
    },
    child: child && childLine(target, child, childPrice),
    action: actionIf(mayReplace(item, state), ' 替换', () => actions.replaceSku(target, sku, floor)),
  };
};

const optionalRow: RowKind = (target, state) => {
  const { item } = target;
  const { added, readingMode } = state;
  if (readingMode && !added) return;
  const sku = added?.hardItemSelected ?? undefined;

  const toggle = () => {
    // With no default SKU there is nothing to add at once, so ticking opens the page, and the box
    // is ticked only after a choice comes back.
    if (!added && !item.hardItemDefault) return actions.chooseOptionalSku(target);
    trackSelection(added ? '删除' : '添加', item, (sku ?? item.hardItemDefault)?.hardSelectionId);
    if (added) actions.reset(target);
    else actions.add(target);
  };
  return {
    ...optionalBox(item, state, toggle),
    name: item.hardItemName,
    isOffShelf: isOffShelf(sku),
    product:
      added && sku
        ? {
            picture: sku.smallImage,
            description: describe(sku),
            ...priceOrWarning(sku, roundedPrice(changePrice(added, ItemStatus.added)), CHOOSE_AGAIN),
            open: () => actions.openHardSku(target, sku, item.hardItemName),
          }
        : { hint: NOT_INCLUDED },
    action: actionIf(added && mayReplace(item, state), ' 替换', () => actions.chooseOptionalSku(target, sku)),
  };
};

/**
 * An order's row has no box, price or action. It appears even without an added record, then with
 * the placeholder picture and no way to open it.
 */
const orderRow: RowKind = (target, { added }) => {
  const { hardItemName } = target.item;
  const sku = added?.hardItemSelected;
  return {
    name: hardItemName,
    isNameBold: true,
    product: {
      picture: sku?.smallImage,
      description: sku?.hardSelectionName ?? '',
      open: sku ? () => actions.openHardSku(target, sku, hardItemName) : undefined,
    },
  };
};

const addOnRow: RowKind = (target, state) => {
  const { item } = target;
  const { added, isOrder, readingMode } = state;
  // Must come before the check for reading mode, which would otherwise hide the rows of an order.
  if (isOrder) return orderRow(target, state);
  if (readingMode) return;
  const sku = added?.hardItemSelected ?? undefined;
  const child = actions.chosenChild(sku);
  const choose = () => actions.chooseOptionalSku(target, sku);
  // Ticking opens the page to choose on even if the item has a default SKU, unlike in optionalRow.
  // The fixed mark has to be spread after optionalBox to override the mark set there.
  return {
    ...optionalBox(item, state, added ? () => actions.reset(target) : choose),
    ...(item.contain && { mark: 'fixed' }),
    name: item.hardItemName,
    product:
      sku && item.hasReplaceItem
        ? {
            picture: sku.smallImage,
            description: sku.hardSelectionName,
            ...priceOrWarning(sku, roundedPrice(chosenCraft(sku)?.price), OFF_SHELF),
            open: () => actions.openHardSku(target, sku),
          }
        : { hint: NOT_INCLUDED },
    child:
      child?.hardSelectionId && !child.delChildren
        ? childLine(target, child, chosenCraft(child)?.price)
        : undefined,
    action: actionIf(item.hasReplaceItem, sku ? '替换' : '去挑选', choose),
  };
};

const switchRow: RowKind = (target, { replaced, added, readingMode }) => {
  const { item, page } = target;
  const chosen = replaced?.skuGroupVoSelected;
  // The chosen group stands in for the default as a whole: a field it lacks isn't filled in from
  // the default.
  const { skuGroupId, headImage, groupName, priceDiff } = chosen ?? item.skuGroupVoDefault ?? {};
  // Only shown, since the row has no toggle, and only for an item that isn't contained.
  const box = added ? 'checked' : 'unchecked';
  return {
    mark: item.contain ? 'fixed' : box,
    name: item.hardItemName,
    isNameBold: readingMode,
    product: {
      picture: headImage,
      description: groupName,
      ...(chosen?.skuCompareStatus === 1
        ? { warning: OFF_SHELF }
        : { price: amount(priceDiff, { sign: 'nonZero', unit: '元', zero: '' }) }),
      open: () => page.navigation.navigate('CombinationSwitchDetail', { skuGroupId }),
    },
    action: actionIf(item.hasReplaceItem, '替换', () => actions.replaceSwitches(target, replaced)),
  };
};

const standardGroupRow: RowKind = (target, state) => {
  const { item } = target;
  const { replaced, removed, readingMode } = state;
  if (readingMode && removed) return;
  // A recorded group alone makes the row count as replaced; it isn't compared with the designed
  // one as SKUs are in standardRow.
  const chosen = replaced?.hardBomGroupSelect;
  const group = chosen ?? item.bomGroup ?? {};
  return {
    ...standardBox(item, state, () => (removed ? actions.reset(target) : actions.remove(target))),
    name: item.hardItemName,
    isNameBold: true,
    isOffShelf: isOffShelf(chosen),
    product: {
      picture: group.groupImage,
      description: group.groupName,
      ...(chosen
        ? priceOrWarning(chosen, exactPrice(changePrice(replaced, ItemStatus.replaced)), CHOOSE_AGAIN)
        : { hint: item.contain ? undefined : REMOVABLE }),
      open: () => actions.openGroup(target, group),
    },
    action: actionIf(mayReplace(item, state), ' 替换', () => actions.replaceGroup(target, group)),
  };
};

const optionalGroupRow: RowKind = (target, state) => {
  const { item } = target;
  const { added, readingMode } = state;
  const group = added?.hardBomGroupSelect ?? undefined;
  // Goes by the group and not by the record, so an added record without a group is hidden as well.
  if (readingMode && !group) return;
  // Ticking adds the default at once if there is one and opens the group page if not; unticking
  // drops the record.
  const toggle = () => {
    if (added) actions.reset(target);
    else if (item.hardItemDefault) actions.add(target);
    else actions.chooseOptionalGroup(target);
  };
  return {
    ...optionalBox(item, state, toggle),
    name: item.hardItemName,
    isOffShelf: isOffShelf(group),
    product: group
      ? {
          picture: group.groupImage,
          description: group.groupName,
          ...priceOrWarning(group, roundedPrice(group.price), CHOOSE_AGAIN),
          open: () => actions.openGroup(target, group),
        }
      : { hint: NOT_INCLUDED },
    action: actionIf(group, ' 替换', () => actions.chooseOptionalGroup(target, group)),
  };
};

/**
 * The box can't be toggled, even if the item isn't contained. A price or warning appears only once
 * the cabinet has been customized.
 */
const cabinetRow: RowKind = (target, state) => {
  const { item } = target;
  const { replaced } = state;
  const chosen = replaced?.cabinetBomGroup;
  const cabinet = chosen ?? item.cabinetBomGroup ?? {};
  return {
    ...standardBox(item, state),
    name: item.hardItemName,
    isNameBold: true,
    isOffShelf: isOffShelf(chosen),
    product: {
      picture: cabinet.groupImage,
      title: cabinet.secondCategoryName,
      labels: ['customProduct'],
      ...(chosen &&
        priceOrWarning(chosen, groupedPrice(changePrice(replaced, ItemStatus.replaced)), CHOOSE_AGAIN)),
      open: () => actions.openCabinet(target, cabinet, cabinet.secondCategoryName, cabinet.groupImage),
    },
    action: actionIf(mayReplace(item, state), ' 定制', () => actions.customizeCabinet(target, cabinet)),
  };
};

/** One row for each part, since each is chosen on its own. */
function tilingRows(target: RowTarget, { replaced }: RowState): RowModel[] {
  return (target.item.putieHardItemList ?? []).flatMap((part, index) => {
    const designed = defaultSku(part);
    // Skips the part but not its index, so the parts after it still find their own records.
    if (!designed) return [];
    // Recorded parts are matched by position, so the record must keep the order and length of the
    // designed list.
    const sku = replaced?.putieHardItemList?.[index]?.hardItemSelected ?? designed;
    // A part shows a price only if its SKU differs from the designed one. That price is the
    // `priceDiff` which replaceTilingPart copies from the chosen craft.
    const isReplaced = skuKey(sku) !== skuKey(designed);
    return {
      mark: 'fixed',
      name: part.hardItemName,
      isNameBold: true,
      isOffShelf: isReplaced && isOffShelf(sku),
      product: {
        picture: sku.smallImage,
        description: describe(sku),
        ...(isReplaced && priceOrWarning(sku, roundedPrice(sku.priceDiff), CHOOSE_AGAIN)),
        open: () => actions.openHardSku(target, sku, part.hardItemName),
      },
      action: actionIf(part.hasReplaceItem, ' 替换', () => actions.replaceTilingPart(target, part, sku)),
    };
  });
}

/**
 * The order of the checks matters: the first group field found decides, and an item that has one
 * never reaches the SKU rows.
 */
function kindOf({ item, space }: RowTarget): RowKind {
  if (item.skuGroupVoDefault) return switchRow;
  if (item.bomGroup) return item.bomGroup.isStandardItem === 0 ? optionalGroupRow : standardGroupRow;
  if (item.cabinetBomGroup) return cabinetRow;
  // With `isStandardItem` undefined, an item that isn't contained is an add-on here but a standard
  // row in any other space, where only 0 makes it optional.
  if (isWholeHouse(space)) return item.contain || item.isStandardItem === 1 ? standardRow : addOnRow;
  return item.isStandardItem === 0 ? optionalRow : standardRow;
}

export function hardRows(target: RowTarget, state: RowState): RowModel[] {
  // Parts take precedence over the item's other fields. An empty list is treated like none, and
  // the item gets an ordinary row.
  if (target.item.putieHardItemList?.length) return tilingRows(target, state);
  const row = kindOf(target)(target, state);
  return row ? [row] : [];
}
