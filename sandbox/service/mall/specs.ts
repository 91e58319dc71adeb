/*
 * Defines what a variant is and which colours exist, and turns variants into the structure from
 * which the client chooses a SKU. combinations crosses sizes with colours, and specOf groups the
 * result by property and indexes the SKUs by the chosen values.
 */
import type { Spec } from '@/module/mall/spec/skuChoice';

export interface Variant {
  size: string;
  /** A colour's name, and its six hex digits. */
  trim: [name: string, hex: string];
  skuId: number;
  price: number;
  picUrl: string;
}

/**
 * The order of colours matters twice: the first one colours a product's own pictures, and the
 * position enters the last digit of custom SKU ids.
 */
export const trims = {
  wood: [
    ['原木色', 'c9a574'],
    ['黑色', '2b2b2e'],
    ['胡桃色', '6b4a32'],
  ],
  cloth: [
    ['米白', 'e9dfc9'],
    ['墨绿', '35564a'],
    ['砖红', 'b5573f'],
  ],
  metal: [
    ['黄铜', 'c39a4a'],
    ['黑色', '2b2b2e'],
  ],
} satisfies Record<string, Variant['trim'][]>;

/** Every size in every trim. */
export const combinations = (sizes: string[], colors: Variant['trim'][]) =>
  sizes.flatMap((size, sizeIndex) => colors.map((trim, trimIndex) => ({ size, sizeIndex, trim, trimIndex })));

/**
 * The Set drops repeats and keeps the first order: two sizes in three colours name each size three
 * times, but it is listed once.
 */
const group = (propertyName: string, propertySeq: number, values: string[], propertyType: number) => ({
  propertyName,
  propertyList: [...new Set(values)].map((propertyValue) => ({ propertySeq, propertyValue, propertyType })),
});

/** A variant that is not made still has its size and colour offered. */
export function specOf(
  variants: Variant[],
  idField: 'specificationId' | 'skuId',
  made = variants,
): Required<Spec> {
  // Keys of skuList look like '1:350ml;2:米白;'. Their 1 and 2 must equal the sequence numbers given
  // to group, and a variant outside made simply has no key.
  return {
    propertyGroupList: [
      group(
        '规格',
        1,
        variants.map(({ size }) => size),
        0,
      ),
      group(
        '颜色',
        2,
        variants.map(({ trim }) => trim[0]),
        1,
      ),
    ],
    skuList: Object.fromEntries(
      made.map(({ size, trim, skuId, price, picUrl }) => [
        `1:${size};2:${trim[0]};`,
        { [idField]: skuId, price, picUrl },
      ]),
    ),
  };
}
