import { toCents } from '../money';
import { type Style, styles } from '../styles';
import { allCategories, type Category, categories } from './categories';
import { type Color, finishes } from './colors';

/** Anything with a price: furniture, building material, and groups (curtain, ceiling, cabinet part, switches). */
export interface Sku {
  /** Also a group's `groupId` or `skuGroupId`. */
  skuId: number;
  category: Category;
  name: string;
  brand: string;
  series: string;
  material: string;
  color: Color;
  style: Style;
  /** Millimetres joined by "*", or "其他". */
  size: string;
  /** Position in the category's `models`. */
  model: number;
  /** Yuan a unit, without a craft's fee. */
  price: number;
  sales: number;
  /** A mattress's height, or the highest mattress that a bed takes. */
  mattressHeight?: number;
  isGift?: boolean;
  isOffShelf?: boolean;
  /** Of a custom product: the seeded SKU that it was made from, and whose picture it has. */
  baseSkuId?: number;
  /** Of a switch or socket: its position in its combination, from 1. */
  piece?: number;
}

const series = ['云际', '晨光', '拾趣', '和风', '山隐', '米兰', '橡溪', '旧梦'];
const priceSteps = [1, 0.86, 1.32, 1.14];
const mattressHeights: Partial<Record<Category['key'], number[]>> = {
  bed: [300, 250, 240, 250],
  mattress: [220, 200, 280, 230],
};

/** `rank` 0 is what the style's designer picks; the others differ from it in model, colour and price. */
export const skuIdOf = (category: Category, styleId: number, rank = 0) =>
  category.id * 1000 + styleId * 10 + (rank % category.models.length);

const shopPrice = (yuan: number) =>
  yuan < 300 ? toCents(Math.round(yuan) - 0.1) : Math.round(yuan / 10) * 10 - 1;

function seededSku(category: Category, style: Style, rank: number): Sku {
  const { models, sizes, materials, section, finish } = category;
  const position = style.id - 1;
  const model = (position + rank) % models.length;
  const color = finishes[finish][(position + rank * 4) % finishes[finish].length];
  const skuId = skuIdOf(category, style.id, rank);
  const mattressHeight = mattressHeights[category.key]?.[rank];
  return {
    skuId,
    category,
    name: `${series[position]}${models[model]}`,
    brand: section.brands[(position + rank * 2 + category.id) % section.brands.length],
    series: `${series[position]}系列`,
    material: materials[model % materials.length],
    color,
    style,
    // Beds and mattresses of one rank fit each other in every style.
    size: sizes[(mattressHeight ? rank : model) % sizes.length],
    model,
    price: shopPrice(category.price * style.priceLevel * priceSteps[rank]),
    sales: 40 + ((skuId * 7919) % 1931),
    mattressHeight,
  };
}

function special(category: Category, number: number, fields: (like: Sku) => Partial<Sku>): Sku {
  const like = seededSku(category, styles[2], 2);
  return { ...like, skuId: category.id * 1000 + number, ...fields(like) };
}

export const gifts = (['floorLamp', 'pendant', 'plant', 'curtain'] as const).map((key) =>
  special(categories[key], 901, ({ name }) => ({ name: `臻选${name.slice(2)}`, price: 0, isGift: true })),
);

export const offShelfSofa = special(categories.sofa, 902, () => ({
  name: '典藏丝绒沙发',
  color: finishes.accent[9],
  isOffShelf: true,
}));

/** Chosen in place of a wave line to have none. Its crafts cost nothing either. */
export const noBorder = special(categories.border, 903, () => ({ name: '不需要波打线', price: 0 }));

export const seededSkus = new Map(
  [
    ...allCategories.flatMap((category) =>
      styles.flatMap((style) => category.models.map((_, rank) => seededSku(category, style, rank))),
    ),
    ...gifts,
    offShelfSofa,
    noBorder,
  ].map((sku) => [sku.skuId, sku]),
);

/** The name with the colour, if it is sold by colour. */
export const fullNameOf = ({ name, color }: Sku) => [name, color.name].filter(Boolean).join(' ');

export function seededSkuOf(skuId: number): Sku {
  const sku = seededSkus.get(skuId);
  if (!sku) throw new Error(`No seeded SKU ${skuId}`);
  return sku;
}
