import { PreDimens } from 'pre_box';

export const width = PreDimens.fill_width;
export const gold = '#D1B88E';
export const radius = 8;

/** The guide sets its captions in braces. */
export const braced = (text?: string | null): string => (text ? `{${text}}` : '');
