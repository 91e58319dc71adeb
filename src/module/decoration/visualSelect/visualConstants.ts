/*
 * Fixed values shared across the selection page: sort keys, colours, room linkage and page size.
 */
import { PreColors } from 'pre_box';

/**
 * `as const` keeps the literal types, so these values fit the `data` of a `SortChoice`.
 */
export const visualConstants = {
  basisFilterParams: { default: 'DEFAULT', price: 'PRICE', sales: 'SALES' },
} as const;

export const visualColors = {
  accent: PreColors.Orange.orange_2,
  accentLight: PreColors.Orange.orange_12,
  changed: PreColors.Green.green_1,
  disabled: '#BFBFBF',
  dimmed: '#919191',
  lightText: PreColors.Grey.grey_6,
  panel: PreColors.modal_transparent,
  mask: 'rgba(0,0,0,0.6)',
  bubble: 'rgba(30,30,30,0.92)',
};

/** `linkageSpaceType` of two rooms that open into each other. */
export const Linkage = { main: 1, sub: 2 } as const;

export const PAGE_SIZE = 20;
