import { MathUtils } from '@/component/common/money/MathUtils';
import type { CaseEntry, Furniture } from '../types';

export const cutText = (text: string | undefined, length: number): string =>
  text && text.length > length ? `${text.slice(0, length)}...` : (text ?? '');

/** "现代风格" of the series "北欧" reads "现代 · 北欧套系". */
export const styleLine = ({ seriesName, programListModel }: CaseEntry): string =>
  [programListModel?.style?.replace(/风格$/, ''), seriesName && `${seriesName.replace(/套系$/, '')}套系`]
    .filter(Boolean)
    .join(' · ');

export const sizeText = ({ itemSize, color }: Furniture): string =>
  [itemSize, color].filter(Boolean).join('；');

export const specText = (furniture: Furniture): string =>
  `${sizeText(furniture)}  ${furniture.itemCount ?? ''}件`;

export const hasDiscount = (discount?: string): boolean =>
  Boolean(discount && discount !== '0%' && !discount.includes('-'));

/** A room's price difference; an equal price reads "-0元". */
export const differenceText = (difference: number): string =>
  `${difference > 0 ? '+' : '-'}${MathUtils.getFloatStr(difference)}元`;
