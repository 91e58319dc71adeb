/*
 * Turns a design and the changes made to it into the rows of a checklist. linesOf decides which
 * items get a row of their own and gathers for each its goods, whether it was removed and what its
 * changes cost; the helpers below it then derive names and cabinet queries from a finished Line.
 */
import { type Change, changeOf, type Goods, goodsOf } from '../solution/changes';
import { type Item, Kind } from '../solution/designs/items';
import type { Design } from '../solution/designs/solutions';
import { sumOf } from '../solution/money';
import { amountOf } from '../solution/prices';
import { changesOfItem } from '../solution/views/items';
import type { World } from '../World';

const BomFlag = { group: 1, cabinet: 102, switches: 103, counted: 104 };

/** One row of a list: a cabinet as a whole, else an item or one of its parts. */
export interface Line {
  item: Item;
  /** A cabinet's parts, or a SKU and its child. Empty when the item was removed or never added. */
  goods: Goods[];
  /**
   * Tells the two cases of empty goods apart: true if a change took the item out, false if it was
   * never added.
   */
  isRemoved: boolean;
  priceDiff: number;
}

export const isCabinet = ({ kind }: Item) => kind === Kind.hardCabinet || kind === Kind.softCabinet;

export function bomFlagOf(item: Item): number {
  if (isCabinet(item)) return BomFlag.cabinet;
  if (item.kind === Kind.switches) return BomFlag.switches;
  if (item.kind === Kind.curtain || item.kind === Kind.hardGroup) return BomFlag.group;
  // Hard items get a flag only at a quantity of exactly 1; whatever is left over gets 0.
  return item.kind === Kind.hard && item.quantity === 1 ? BomFlag.counted : 0;
}

export function linesOf(world: World, design: Design, changes: readonly Change[]): Line[] {
  const goods = goodsOf(world, design, changes);
  // A cabinet stays one row, a tiling gives way to its parts, and any other item stands next to
  // its parts.
  const rows = (item: Item) =>
    isCabinet(item) ? [item] : item.kind === Kind.tiling ? item.parts : [item, ...item.parts];
  return design.items.flatMap(rows).map((item) => {
    const change = changeOf(changes, item);
    // As a cabinet's parts have no rows, their goods and price differences are collected in the
    // cabinet's row. Other rows count just themselves, so no part is counted twice.
    const members = isCabinet(item) ? item.parts : [item];
    const own = isCabinet(item) ? changesOfItem(changes, item) : change ? [change] : [];
    return {
      item,
      goods: goods.filter((line) => members.includes(line.item)),
      isRemoved: change !== undefined && !change.choice,
      priceDiff: sumOf(own.map((each) => amountOf(world, each))),
    };
  });
}

export const nameOf = ({ goods }: Line) => goods.map(({ sku }) => sku.name).join('+');

/**
 * The group is the SKU in place now and the default group is the item's own, so the two differ
 * once a part has been exchanged.
 */
export const cabinetQueryOf = ({ goods }: Line) =>
  goods.map(({ item, sku }) => ({
    groupId: sku.skuId,
    defaultGroupId: item.skuId,
    defaultGroupNum: item.quantity,
    cabinetType: item.category.id,
    cabinetTypeName: item.name,
  }));
