import { sum } from '@/component/common/money/sum';
import type { Craft, HardSku } from '../types';

/** A record in a selection map keeps its default craft in `processSelected`. */
export const defaultCraft = (sku?: HardSku | null): Craft | undefined =>
  sku?.hardProcessList?.[0] ?? sku?.processSelected ?? undefined;

/** `processSelected` may be an empty record. */
export const chosenCraft = (sku?: HardSku | null): Craft | undefined =>
  sku?.processSelected?.processId != null ? sku.processSelected : defaultCraft(sku);

/** Without the entries that stand for "no child". */
export const chosenChildren = (sku?: HardSku | null): HardSku[] =>
  (chosenCraft(sku)?.selectChildHardItemList ?? []).filter(
    (child) => child.hardSelectionId != null && !child.delChildren,
  );

/** The children whose price is part of the design. */
export const containedChildren = (sku?: HardSku | null): HardSku[] =>
  (defaultCraft(sku)?.hardItemSelection ?? []).filter((child) => child.defaultSelection);

export const childrenPrice = (sku?: HardSku | null): number =>
  sum(chosenChildren(sku).map((child) => chosenCraft(child)?.price));

/** What a default SKU adds to the price of its space. */
export const containedPrice = (sku?: HardSku | null): number =>
  sum([sku, ...containedChildren(sku)].map((each) => defaultCraft(each)?.price));

export const skuKey = (sku?: HardSku | null, craft = chosenCraft(sku)): string =>
  `${sku?.hardSelectionId}/${craft?.processId}`;

/** The same SKUs in any order have the same keys. */
export const skuKeys = (skus: HardSku[]): string[] => skus.map((sku) => skuKey(sku)).sort();

/** What the chosen children cost more than those that the design contains. */
export const childrenPriceDiff = (chosen: HardSku, designed: HardSku): number =>
  sum([
    childrenPrice(chosen),
    ...containedChildren(designed).map((child) => -(defaultCraft(child)?.price ?? 0)),
  ]);
