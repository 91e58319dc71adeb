/*
 * Builds choices for tests out of the sandbox service's catalogue, in the shape the editor's own
 * rules expect. `choiceFor` looks up the designed item, branches on its kind, and uses three
 * numbers to select SKUs, crafts and variants. The numbers are wrapped or read as bits, so any
 * non-negative integers select something as long as the lists are not empty.
 */
import { dropsBorder, skusFor } from '@sandbox/service/solution/changes';
import { type Item as Designed, isPaved, Kind } from '@sandbox/service/solution/designs/items';
import { askedItem } from '@sandbox/service/solution/designs/solutions';
import {
  childrenOnOffer,
  groupView,
  hardSkuView,
  softSkuView,
  switchGroupView,
} from '@sandbox/service/solution/views/skus';
import { sum } from '@/component/common/money/sum';
import type { Choice } from './kinds/KindRules';
import type { HardSku, Item } from './types';

/**
 * The index wraps round: 5 in a list of 3 gives the entry at 2. An empty list gives undefined,
 * because the remainder by 0 is NaN.
 */
export const pick = <Value>(values: readonly Value[], at: number) => values[at % values.length];

/**
 * The craft is picked from the category of the chosen SKU, so the two belong together.
 */
export function hardSkuFor(part: Designed, at: number, craftAt: number): HardSku {
  const sku = pick(skusFor(part), at);
  return hardSkuView(part, sku, { craftId: pick(sku.category.crafts, craftAt).craftId });
}

/** A choice from the service's own catalogue. Its seeded part needs no world: mock `worldPart` in the test. */
export function choiceFor(item: Item, [first, second, third]: number[]): Choice {
  const designed = askedItem(item.itemId).item;
  const skuOf = (part: Designed, at: number) => pick(skusFor(part), at);
  const hardSku = (part: Designed, at: number) => hardSkuFor(part, at, second);
  switch (designed.kind) {
    case Kind.furniture:
    case Kind.customFurniture:
      return { furniture: softSkuView(designed, skuOf(designed, first)) };
    case Kind.curtain:
    case Kind.hardGroup:
      return { group: groupView(designed, skuOf(designed, first)) };
    case Kind.switches:
      return { switchGroup: switchGroupView(designed, skuOf(designed, first)) };
    // Bit `at` of `third` leaves that part without a choice. With `third` 5, binary 101, parts 0
    // and 2 are null and part 1 takes SKU `first + 1`.
    case Kind.tiling:
      return {
        tilingSkus: designed.parts.map((part, at) => ((third >> at) & 1 ? null : hardSku(part, first + at))),
      };
    case Kind.hardCabinet:
    case Kind.softCabinet: {
      // Fields already on the item's entry at the same position are kept, and only
      // `bomGroupSelect` is replaced. The same bit rule as for tiling decides which parts stay
      // null.
      const replaceBomList = designed.parts.map((part, at) => ({
        ...item.cabinetBomGroup?.replaceBomList?.[at],
        bomGroupSelect: (third >> at) & 1 ? null : groupView(part, skuOf(part, first + at)),
      }));
      return {
        cabinet: {
          replaceBomList,
          priceDiff: sum(replaceBomList.map((part) => part.bomGroupSelect?.priceDiff)),
        },
      };
    }
    default: {
      const sku = hardSku(designed, first);
      if (isPaved(designed)) {
        // The main SKU always opens `floorList`; borders follow it unless this SKU drops them.
        const borders = dropsBorder(designed, skuOf(designed, first)) ? [] : designed.parts;
        return { sku, floorList: [sku, ...borders.map((part) => hardSku(part, third))] };
      }
      const children = childrenOnOffer(designed);
      // One entry is added to the real children, standing for giving the child up: it has a null
      // id and `delChildren`. With two children, a `third` of 2 picks it.
      const selectChildHardItem = children.length
        ? pick([...children, { ...children[0], hardSelectionId: null, delChildren: true }], third)
        : undefined;
      return { sku: { ...sku, processSelected: { ...sku.processSelected, selectChildHardItem } } };
    }
  }
}
