/*
 * Turns the changes made to a design into the records that describe them item by item.
 * changeRecords walks the items, gathers each one's own changes and sums their amounts, then lets
 * operationOf pick the operation and fieldsOf add what depends on the item's kind. Hard and
 * heating items go on to hardFields, cabinets to cabinetView, and the rest to the SKU views.
 */
import type { Change as ChangeRecord } from '@/module/decoration/decorate/types';
import type { World } from '../../World';
import { askedSku } from '../catalogue/catalogue';
import { type Change, changeOf, dropsBorder } from '../changes';
import { type Item, isPaved, Kind } from '../designs/items';
import type { Design } from '../designs/solutions';
import { sumOf } from '../money';
import { amountOf } from '../prices';
import { cabinetView, changesOfItem, defaultSkuOf } from './items';
import { chosenHardSkuView, groupView, softSkuView, switchGroupView } from './skus';

export const Operation = { add: 1, remove: 2, replace: 3, replaceWithoutChild: 4 };

/**
 * A change without a choice is a removal. It is tested first, so removing an optional item gives 2
 * and not 1. Other items give 3, or 4 when they contain a child by default and the change names
 * none.
 */
function operationOf(item: Item, change?: Change) {
  if (change && !change.choice) return Operation.remove;
  if (item.role === 'optional') return Operation.add;
  return item.childSkuId && !change?.child ? Operation.replaceWithoutChild : Operation.replace;
}

function hardFields(world: World, item: Item, changes: readonly Change[], priceDiff: number): ChangeRecord {
  const change = changeOf(changes, item);
  const chosen = chosenHardSkuView(world, item, change);
  const skuId = change?.choice?.skuId;
  // A chosen SKU that drops the border leaves the item itself as the only area; otherwise its
  // parts are listed too, each with its own change or default.
  const areas = skuId && dropsBorder(item, askedSku(world, skuId)) ? [item] : [item, ...item.parts];
  const roomHardItem = {
    hardItemId: item.skuId,
    hardItemName: item.skuId ? defaultSkuOf(item).name : undefined,
    hardItemClassName: item.name,
    priceDiff,
  };
  return {
    oldItemList: item.role === 'optional' ? [] : [{ itemId: item.itemId, roomHardItem }],
    newItemFrontDto: {
      hardItemSelected: { ...chosen, priceDiff },
      ...(isPaved(item) && {
        floorPavePasteDto: {
          hardItemSelectedList: areas.flatMap(
            (area) => chosenHardSkuView(world, area, changeOf(changes, area)) ?? [],
          ),
        },
      }),
    },
  };
}

/** The whole records that the client shows and puts back on its items. A removal names the default. */
function fieldsOf(world: World, item: Item, changes: readonly Change[], priceDiff: number): ChangeRecord {
  const { itemId } = item;
  // Kept as a function so that the lookup runs only for the kinds that show a single SKU.
  const sku = () => askedSku(world, changeOf(changes, item)?.choice?.skuId ?? item.skuId);
  switch (item.kind) {
    case Kind.furniture:
    case Kind.customFurniture:
      return { newItemFrontDto: { furnitureSelected: softSkuView(item, sku()) } };
    case Kind.curtain:
      return { newItemFrontDto: { softBomGroup: groupView(item, sku()) } };
    case Kind.hardGroup:
      return { newItemFrontDto: { itemId, hardBomGroup: { ...groupView(item, sku()), priceDiff } } };
    case Kind.switches:
      return { newItemFrontDto: { skuGroupVoSelected: switchGroupView(item, sku()) } };
    case Kind.hardCabinet:
    case Kind.softCabinet: {
      const { replaceBomList, ...group } = cabinetView(world, item, changes);
      const field = item.kind === Kind.hardCabinet ? 'roomHardBomGroup' : 'roomBomGroup';
      return { oldItemList: [{ itemId, [field]: group }], guiSelectedItemDto: { replaceBomList } };
    }
    case Kind.tiling: {
      const hardItemSelectedList = item.parts.flatMap((part) => {
        const change = changeOf(changes, part);
        return change
          ? { defaultItemId: part.itemId, hardItemSelected: chosenHardSkuView(world, part, change) }
          : [];
      });
      // Reads the first entry, so at least one part must have a change here.
      return { defaultItemId: hardItemSelectedList[0].defaultItemId, hardItemSelectedList };
    }
    case Kind.hard:
    case Kind.heating:
      return hardFields(world, item, changes, priceDiff);
  }
}

/** `solutionVersionRecordList` of a room: one record for each changed item, whatever number of parts changed. */
export const changeRecords = (world: World, design: Design, changes: readonly Change[]): ChangeRecord[] =>
  design.items.flatMap((item) => {
    const own = changesOfItem(changes, item);
    if (own.length === 0) return [];
    const priceDiff = sumOf(own.map((change) => amountOf(world, change)));
    // fieldsOf is spread last, so what it returns replaces the plain values above it. An optional
    // hard item thus ends with an empty `oldItemList`, and tiling with the id of its first changed
    // part as `defaultItemId`.
    return {
      itemType: item.kind,
      operationType: operationOf(item, changeOf(own, item)),
      defaultItemId: item.itemId,
      priceDiff,
      oldItemList: [{ itemId: item.itemId }],
      newItemFrontDto: {},
      ...fieldsOf(world, item, own, priceDiff),
    };
  });
