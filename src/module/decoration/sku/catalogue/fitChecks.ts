import type { ImageSourcePropType } from 'react-native';
import { sameId } from '@/services';
import type { SoftSku } from '../../decorate/types';
import { DecorateImages } from '../../res/DecorateImages';

/** Second-level categories, and one last-level category of the cabinets. */
export const FitCategory = {
  sofa: 5001,
  bed: 5008,
  teaTable: 5013,
  styleOnly: 5021,
  cabinet: 5030,
  nightTable: 5032,
  mattress: 5058,
};

/** One way in which the chosen SKU differs from the designer's. */
export interface FitBlock {
  picture?: ImageSourcePropType;
  chosen?: [label: string, value: string];
  other?: [label: string, value: string];
  verdict: string;
}

type Pictures = [big: ImageSourcePropType, small: ImageSourcePropType];

function twoParts(size = ''): number[] | undefined {
  const parts = size.split('*').map((part) => Number.parseFloat(part));
  return parts.length === 2 ? parts : undefined;
}

function lengthOf({ itemSize = '' }: SoftSku): number {
  const parts = itemSize.split('*');
  return parts.length > 2 ? Number(parts[0].replace(/\D/g, '')) : 0;
}

const isEqual = (a: number[], b: number[]) => a[0] === b[0] && a[1] === b[1];

const sizeVerdict = (isSmaller: boolean, [big, small]: Pictures) =>
  isSmaller ? { picture: small, verdict: '可能有空间浪费' } : { picture: big, verdict: '可能会放置不下' };

function judgeStyle(
  { styleName: designed = '' }: SoftSku,
  { styleName: chosen = '' }: SoftSku,
): FitBlock | undefined {
  if (designed === chosen) return undefined;
  return {
    chosen: ['您选择的家具风格为', chosen],
    other: ['您默认的设计风格为', designed],
    verdict: '家具风格可能与整体设计风格不搭配',
  };
}

function judgeLong(
  designedSku: SoftSku,
  chosenSku: SoftSku,
  pictures: Pictures,
  isTolerant = false,
): FitBlock | undefined {
  const [designed, chosen] = [lengthOf(designedSku), lengthOf(chosenSku)];
  if (designed === chosen || (isTolerant && designed > 0.9 * chosen && designed < 1.1 * chosen))
    return undefined;
  return {
    chosen: ['您选择的家具长度', `${chosen}mm`],
    other: ['设计师推荐长度', `${designed}mm`],
    ...sizeVerdict(chosen < designed, pictures),
  };
}

/** The length decides; the width only breaks a tie. */
const judgeBed = (designed: number[], chosen: number[]) =>
  chosen[1] === designed[1] ? chosen[0] <= designed[0] : chosen[1] < designed[1];

function judgeBedSize(designedSku: SoftSku, chosenSku: SoftSku): FitBlock | undefined {
  const [designed, chosen] = [twoParts(designedSku.itemSize), twoParts(chosenSku.itemSize)];
  if (!designed || !chosen || isEqual(designed, chosen)) return undefined;
  return {
    chosen: ['您选择的家具尺寸', `${chosenSku.itemSize}mm`],
    other: ['设计师推荐尺寸', `${designedSku.itemSize}mm`],
    ...sizeVerdict(judgeBed(designed, chosen), [DecorateImages.chuang_big, DecorateImages.chuang_small]),
  };
}

function judgePair(block: Required<Omit<FitBlock, 'picture'>>, whenUnknown: string): FitBlock | undefined {
  const [chosen, other] = [twoParts(block.chosen[1]), twoParts(block.other[1])];
  if (!chosen || !other) return { verdict: whenUnknown };
  return isEqual(chosen, other) ? undefined : block;
}

const BED = '您选择的床的尺寸为';
const MATTRESS = '您选择的床垫尺寸为';
const REMINDER = '别忘记连同床垫一起替换哦';

const judgeBedMattress = (bed = '', mattress = '') =>
  judgePair({ chosen: [BED, bed], other: [MATTRESS, mattress], verdict: REMINDER }, REMINDER);

const judgeMattress = (mattress = '', bed = '') =>
  judgePair(
    { chosen: [MATTRESS, mattress], other: [BED, bed], verdict: '床垫的尺寸规格和床不匹配' },
    '您选择的床垫的尺寸规格可能和床不匹配',
  );

/** The size texts of the space's bed and mattress. */
export interface Bedding {
  bedSize?: string;
  mattress?: string;
}

export function fitBlocks(
  designed: SoftSku,
  chosen: SoftSku,
  { bedSize, mattress }: Bedding = {},
): FitBlock[] {
  const style = judgeStyle(designed, chosen);
  const cabinet: Pictures = sameId(designed.lastCategoryId, FitCategory.nightTable)
    ? [DecorateImages.chuangtougui_big, DecorateImages.chuangtougui_small]
    : [DecorateImages.dianshigui_big, DecorateImages.dianshigui_small];
  const checks = {
    [FitCategory.sofa]: [
      style,
      judgeLong(designed, chosen, [DecorateImages.shafa_big, DecorateImages.shafa_small], true),
    ],
    [FitCategory.teaTable]: [
      style,
      judgeLong(designed, chosen, [DecorateImages.chaji_big, DecorateImages.chaji_small]),
    ],
    [FitCategory.cabinet]: [style, judgeLong(designed, chosen, cabinet)],
    [FitCategory.styleOnly]: [style],
    [FitCategory.mattress]: [judgeMattress(chosen.categoryLevelFourName, bedSize)],
    [FitCategory.bed]: [style, judgeBedSize(designed, chosen), judgeBedMattress(chosen.itemSize, mattress)],
  };
  return (checks[Number(designed.categoryLevelTwoId)] ?? []).filter((block) => block !== undefined);
}
