/*
 * Picks the rules that fit an item and prices its change with them. The item's kind number is
 * looked up first; if no rules are registered for it, the fields that the item carries decide.
 * Material with floor entries then switches to the paved floor rules. `changePrice` builds on that
 * choice and on the item's status, and reads the item without changing it.
 */
import { sum } from '@/component/common/money/sum';
import { ItemKind, ItemStatus } from '../DecorateConst';
import type { Item } from '../types';
import { hardCabinet, softCabinet } from './cabinet';
import { childrenPrice, chosenCraft } from './crafts';
import { furniture } from './furniture';
import { hardGroup, removalPrice, softGroup, switchGroup } from './groups';
import type { KindRules } from './KindRules';
import { material } from './material';
import { floorEntries, pavedFloor } from './pavedFloor';
import { tiling } from './tiling';

export const itemKinds: Record<number, KindRules | undefined> = {
  [ItemKind.furniture]: furniture,
  [ItemKind.bed]: furniture,
  [ItemKind.mattress]: furniture,
  [ItemKind.customFurniture]: furniture,
  [ItemKind.softGroup]: softGroup,
  [ItemKind.softCabinet]: softCabinet,
  [ItemKind.material]: material,
  [ItemKind.system]: material,
  [ItemKind.switchGroup]: switchGroup,
  [ItemKind.tiling]: tiling,
  [ItemKind.hardCabinet]: hardCabinet,
  [ItemKind.hardGroup]: hardGroup,
};

/**
 * `productItemType` wins over `itemType` when both are set.
 */
export const kindOf = (item: Item): number | undefined => item.productItemType ?? item.itemType;

/** For a kind that this client doesn't know, and for stored drafts, whose items may name none. */
function rulesByShape(item: Item): KindRules {
  if (item.skuGroupVoDefault) return switchGroup;
  if (item.putieHardItemList?.length) return tiling;
  if (item.bomGroup) return hardGroup;
  // Cabinets of both sides share this field, so the presence of `hardItemId` tells them apart.
  if (item.cabinetBomGroup) return item.hardItemId == null ? softCabinet : hardCabinet;
  if (item.bomGroupList?.length || item.bomGroupDefault) return softGroup;
  return item.furnitureDefault || item.furnitureSelected ? furniture : material;
}

export function rulesOf(item: Item): KindRules {
  const rules = itemKinds[kindOf(item) ?? -1] ?? rulesByShape(item);
  // Applies to rules found by shape as well, since those end in `material` when nothing else fits.
  return rules === material && floorEntries(item).length ? pavedFloor : rules;
}

/**
 * An addition costs the full price, not a difference from the default. A cabinet priced 5000 with
 * a `priceDiff` of 300 adds 5300; a SKU adds its craft and its chosen children.
 */
function additionPrice({ hardBomGroupSelect, cabinetBomGroup, hardItemSelected: sku }: Item): number {
  if (hardBomGroupSelect) return hardBomGroupSelect.price ?? 0;
  if (cabinetBomGroup) return sum([cabinetBomGroup.price, cabinetBomGroup.priceDiff]);
  return sum([chosenCraft(sku)?.price, childrenPrice(sku)]);
}

/** What the item's change adds to the price of its solution. Every total is a sum of these. */
export function changePrice(item: Item, status = item.status): number {
  // A replacement is priced before the side is checked, so soft items cost something only when
  // replaced; adding or removing them counts 0. Passing `status` prices a state other than the
  // item's current one.
  const rules = rulesOf(item);
  if (status === ItemStatus.replaced) return rules.replacementPrice(item);
  if (rules.side === 'soft') return 0;
  if (status === ItemStatus.added) return additionPrice(item);
  return status === ItemStatus.removed ? removalPrice(item) : 0;
}
