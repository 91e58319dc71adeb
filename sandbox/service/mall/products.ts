/*
 * Holds the catalogue of products and the rules for putting an artwork on them. Short rows are
 * expanded into full products, and one product that carries no painting is added by hand. canCarry
 * decides whether a pairing is allowed, and customVariants then lists its sizes and colours with
 * prices and SKU ids. It does not check the pairing itself, so callers ask canCarry first.
 */
import type { BlankName } from '../pictures/art/artGoods';
import { type ArtworkOffer, artworks } from './artworks';
import { combinations, trims, type Variant } from './specs';

/** With the product and the painting on its tile. */
export const categories = (
  [
    ['装饰画', 'frame', 6106],
    ['布艺', 'cushion', 6108],
    ['杯盘', 'mug', 6107],
    ['包袋', 'tote', 6110],
    ['灯具', 'lamp', 6109],
    ['花器', 'pot', 6130],
    ['文创', 'phone', 6112],
    ['挂钟', 'clock', 6116],
    ['旅居', 'tapestry', 6123],
    ['瓷板', 'plate', 6121],
  ] satisfies [string, BlankName, number][]
).map(([name, blank, worksId], index) => ({ id: 71 + index, name, sample: `${blank}/${worksId}` }));

export interface Product {
  /**
   * Four digits, because goodsOf takes SKU ids apart by fixed widths.
   */
  id: number;
  name: string;
  category: string;
  /** Absent for what carries no painting. */
  blank?: BlankName;
  price: number;
  /**
   * From smallest to largest, since priceAt charges by position in this list. Empty for a product
   * that has no variants to choose from.
   */
  sizes: string[];
  /**
   * Names the set of colours in trims that the product comes in.
   */
  trim: keyof typeof trims;
  description: string;
  pictures: string[];
  /** What can be made to order besides the painting. */
  special?: string;
  isOffSale?: boolean;
}

/**
 * sizes is one text with spaces between the sizes, so a size itself must not contain a space. Rare
 * fields go into more.
 */
type Row = [
  id: number,
  name: string,
  category: string,
  blank: BlankName,
  price: number,
  sizes: string,
  trim: Product['trim'],
  description: string,
  more?: Partial<Product>,
];

/**
 * The order counts: a row's index picks the artworks in its pictures, so a row inserted in the
 * middle changes the pictures of those after it.
 */
const rows: Row[] = [
  [
    6301,
    '实木框艺术微喷画',
    '装饰画',
    'frame',
    268,
    '小幅 中幅 大幅',
    'wood',
    '无酸棉纸配实木画框，色彩经久不褪。',
  ],
  [6302, '细边布面装饰画', '装饰画', 'canvas', 198, '小幅 中幅 大幅', 'wood', '纯棉画布满幅呈现，轻巧易挂。'],
  [
    6303,
    '棉麻艺术抱枕',
    '布艺',
    'cushion',
    128,
    '45×45cm 55×55cm',
    'cloth',
    '双面印花，隐形拉链，枕套可机洗。',
  ],
  [
    6304,
    '流苏艺术挂毯',
    '布艺',
    'tapestry',
    239,
    '60×70cm 90×105cm',
    'wood',
    '厚织棉布配实木挂杆，手工打结流苏。',
  ],
  [
    6305,
    '骨瓷马克杯',
    '杯盘',
    'mug',
    79,
    '350ml 450ml',
    'cloth',
    '高温釉中彩，可用于洗碗机。',
    { special: '杯底可印8个字以内的赠言，下单后请联系客服' },
  ],
  [
    6306,
    '手工描金骨瓷装饰盘（附实木盘架）',
    '杯盘',
    'plate',
    139,
    '8英寸 10英寸',
    'metal',
    '手工描边，附实木盘架。',
  ],
  [6307, '艺术帆布包', '包袋', 'tote', 89, '标准 加大', 'cloth', '16安加厚帆布，内置拉链口袋。'],
  [
    6104,
    '手作黄铜落地灯',
    '灯具',
    'lamp',
    899,
    '高1650mm',
    'metal',
    '亚麻灯罩透出暖光，点亮后画面更显温润。',
    { special: '灯座可刻字，下单后请联系客服' },
  ],
  [6105, '手绘陶盆绿植', '花器', 'pot', 168, '高600mm 高900mm', 'cloth', '透气陶盆配耐阴绿植，连盆送到家。'],
  [6308, '艺术手机壳', '文创', 'phone', 59, '6.1英寸 6.7英寸', 'cloth', '磨砂背板，四角防摔。'],
  [6309, '布面手账本', '文创', 'notebook', 49, 'A5', 'cloth', '锁线装订，可完全摊平。', { isOffSale: true }],
  [
    6311,
    '釉上彩艺术瓷板',
    '瓷板',
    'plate',
    329,
    '直径26cm 直径36cm',
    'metal',
    '高温烧制，釉面温润，可挂可摆。',
  ],
  [6310, '静音艺术挂钟', '挂钟', 'clock', 189, '直径30cm 直径40cm', 'wood', '静音扫秒机芯，实木钟框。'],
];

/**
 * Each product shows three artworks, chosen by its index: the first row takes positions 3, 16 and
 * 29 of artworks, the second 4, 17 and 30, wrapping round at the end of the list. All three use
 * the first colour of the product's trim. As sizes and pictures are set after the spread, more
 * cannot replace them.
 */
export const products: Product[] = [
  ...rows.map(([id, name, category, blank, price, sizes, trim, description, more], index) => ({
    ...{ id, name, category, blank, price, trim, description, ...more },
    sizes: sizes.split(' '),
    pictures: [3, 16, 29].map(
      (offset) =>
        `picture://art-product/${blank}/${artworks[(index + offset) % artworks.length].id}/${trims[trim][0][1]}`,
    ),
  })),
  {
    id: 6201,
    name: '莫干山设计民宿两晚',
    category: '旅居',
    price: 1688,
    sizes: [],
    trim: 'wood',
    description: '住进挂满原作的山景大床房。本季房源已订完。',
    pictures: ['picture://room/cream-bedroom'],
    isOffSale: true,
  },
];

/**
 * Both ids are compared as text, so 6305 and '6305' find the same product. An unknown or absent id
 * gives undefined.
 */
export const productOf = (id: unknown) => products.find((product) => String(product.id) === String(id));

/**
 * Either side can rule the pairing out: a product without a blank or off sale, or a work that is
 * off sale or exclusive.
 */
export const canCarry = (product: Product, work: ArtworkOffer) =>
  Boolean(product.blank) && !product.isOffSale && !work.isOffSale && !work.isExclusive;

/** Each larger size costs half of the base price more. */
export const priceAt = ({ price }: Product, sizeIndex: number) => price + Math.round(price / 2) * sizeIndex;

/**
 * For product 6305 and artwork 6107, two sizes in three colours give SKUs 630561070 to 630561075.
 * The fourth, with index 3, is 450ml in the first colour and costs 79 + 40 = 119. goodsOf reads
 * the index as a single digit, so a product can have at most ten variants; three sizes in three
 * colours end at 8. Reordering sizes or colours changes what an existing SKU id means.
 */
export const customVariants = (product: Product, work: ArtworkOffer): Variant[] =>
  combinations(product.sizes, trims[product.trim]).map(({ size, sizeIndex, trim }, index) => ({
    size,
    trim,
    skuId: Number(`${product.id}${work.id}${index}`),
    price: priceAt(product, sizeIndex),
    picUrl: `picture://art-product/${product.blank}/${work.id}/${trim[1]}`,
  }));
