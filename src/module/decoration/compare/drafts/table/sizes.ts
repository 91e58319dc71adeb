/*
 * Holds the measures that the parts of the comparison table must agree on.
 */
import { PreDimens } from 'pre_box';

export const sizes = {
  firstColumn: PreDimens.p160,
  column: PreDimens.p300,
  header: PreDimens.p290,
  bar: PreDimens.p80,
};

/**
 * Three drafts need 160 + 3 × 300 = 1060.
 */
export const tableWidth = (draftCount: number) => sizes.firstColumn + draftCount * sizes.column;
