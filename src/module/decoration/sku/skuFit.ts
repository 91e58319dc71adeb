import { sameId } from '@/services';
import type { SoftSku } from '../decorate/types';

/** The figures of a size such as "2400*900*850"; none when it has fewer than two. */
export function sizeParts(sku?: SoftSku | null): string[] {
  const parts = (sku?.itemSize ?? '').split('*');
  return parts.length > 1 ? parts : [];
}

/** A size that can't be read counts as fitting. */
export const sizeIsAccord = (figure: string, designed?: SoftSku | null): boolean =>
  !(Number.parseFloat(figure) > Number.parseFloat(sizeParts(designed)[0]));

export interface Misfit {
  isOtherStyle: boolean;
  isTooLarge: boolean;
}

export const misfitOf = (sku: SoftSku, designed?: SoftSku | null): Misfit => ({
  isOtherStyle: !sameId(sku.styleId ?? '', designed?.styleId ?? ''),
  isTooLarge: !sizeIsAccord(sizeParts(sku)[0] ?? '0', designed),
});

const thickness = ({ suggestMattressMaxHeight: height }: SoftSku, words: string) =>
  height ? `，${words}${height / 10}厘米` : '';

export const bedReminder = (bed?: SoftSku | null) =>
  `您选择的床建议搭配的床垫尺寸为${bed?.itemSize ?? ''}${thickness(bed ?? {}, '厚度不超过')}，别忘记在稍后的操作中替换床垫。`;

export const mattressWarning = (bed: SoftSku) =>
  `由于床的搭配要求，建议您选择${bed.itemSize ?? ''}的床垫${thickness(bed, '厚度不要超过')}`;
