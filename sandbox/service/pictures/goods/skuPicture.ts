/*
 * Turns a name into the picture of a SKU: the name is parsed, the SKU looked up, and its drawing
 * scaled and centred on a ground that suits its colour. Goods with models are drawn as pieces,
 * while floor and wall materials fill a swatch with a repeating pattern. The helpers for looks and
 * placing also serve to stand a SKU inside a larger scene.
 */
import type { CategoryKey } from '../../solution/catalogue/categories';
import { noBorder, type Sku, seededSkus } from '../../solution/catalogue/skus';
import { palettes } from '../palettes';
import { product } from '../products';
import { box, gradient, lightness, line, oval, picture, tag } from '../svg';
import { ceilingsFromBelow, fittings, switchPieces } from './fittings';
import { furnishings } from './furnishings';
import type { Look, Models } from './Look';
import { surface } from './surfaces';

const SIZE = 600;
const modelsOf: Partial<Record<CategoryKey, Models>> = { ...furnishings, ...fittings };

/** Reads "2101021-21012": a SKU, then its craft if it has one. */
export function readSku(name: string) {
  // "2101021-21012" gives 2101021 and 21012, and without a dash `craftId` is undefined. Text that
  // is no number becomes NaN, which finds no SKU, so the caller gets undefined.
  const [skuId, craftId] = name.split('-').map(Number);
  const sku = seededSkus.get(skuId);
  return sku && { sku, craftId };
}

/** One of a category's models, counted round; nothing for floor and wall materials. */
export function drawModel(key: CategoryKey, model: number, look: Look): string {
  // The first two entries are width and height, the rest are drawings. With three drawings, model
  // 4 gives 4 % 3 = 1, the second. A category without models leaves an empty list, where the
  // remainder is NaN and the result an empty string.
  const [, , ...drawings] = modelsOf[key] ?? [0, 0];
  return drawings[model % drawings.length]?.(look) ?? '';
}

export const standing = (drawn: string, x: number, y: number, scale = 1) =>
  tag('g', { transform: `translate(${x} ${y}) scale(${scale})` }, drawn);

const lookOf = ({ color, style }: Sku): Look => ({ color: color.hex, palette: palettes[style.key] });

/** A SKU with its feet at a point. */
export const placed = (sku: Sku, x: number, y: number, scale?: number) =>
  standing(drawModel(sku.category.key, sku.model, lookOf(sku)), x, y, scale);

function swatch(sku: Sku) {
  // Compared by identity, so it has to be the very object exported by the catalogue.
  if (sku === noBorder) {
    return (
      oval(300, 300, 130, 130, 'none', { stroke: '#b9b4ad', 'stroke-width': 16 }) +
      line('M210 390L390 210', '#b9b4ad', 16)
    );
  }
  // A border shows as a band 120 high in the middle, 240 from top and bottom.
  const [top, height] = sku.category.key === 'border' ? [240, 120] : [0, SIZE];
  return box(0, top, SIZE, height, 'url(#material)');
}

/** The drawings among which a SKU's picture is, and its place among them. */
function portraitOf({ category, model }: Sku, piece?: number): [models: Models | undefined, model: number] {
  // For switches the second number of the name picks a piece, counted from 1.
  if (category.key === 'switches' && piece) return [switchPieces, piece - 1];
  return [category.key === 'ceiling' ? ceilingsFromBelow : modelsOf[category.key], model];
}

/** Pale goods stand before a deeper ground, so that they show. */
const groundOf = ({ color }: Sku): [top: string, bottom: string] =>
  lightness(color.hex) > 0.75 ? ['#cdc4b6', '#b5aa9a'] : ['#f6f3ed', '#e6e0d5'];

export function skuPicture(name: string): string {
  const named = readSku(name);
  if (!named) return product(name);
  const { sku, craftId } = named;
  const [models, model] = portraitOf(sku, craftId);
  const [width, height, ...drawings] = models ?? [SIZE, SIZE];
  // The tighter side decides. A piece 480 by 240 gets the smaller of 516 / 480 = 1.075 and 468 /
  // 240 = 1.95. It is then 258 high, and its feet stand at (600 + 258) / 2 = 429, which centres
  // it.
  const scale = Math.min((SIZE * 0.86) / width, (SIZE * 0.78) / height);
  const [top, bottom] = groundOf(sku);
  return picture(
    SIZE,
    SIZE,
    [
      gradient('ground', 'down', [0, top], [1, bottom]),
      tag(
        'filter',
        { id: 'soft', x: '-50%', y: '-50%', width: '200%', height: '200%' },
        tag('feGaussianBlur', { stdDeviation: 10 }),
      ),
      models ? '' : surface('material', sku, craftId),
    ],
    box(0, 0, SIZE, SIZE, 'url(#ground)'),
    models
      ? standing(drawings[model](lookOf(sku)), SIZE / 2, (SIZE + height * scale) / 2, scale)
      : swatch(sku),
  );
}
