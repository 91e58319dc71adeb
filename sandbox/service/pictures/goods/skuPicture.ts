import type { CategoryKey } from '../../solution/catalogue/categories';
import { noBorder, type Sku, seededSkus } from '../../solution/catalogue/skus';
import { palettes } from '../palettes';
import { product } from '../products';
import { box, gradient, line, oval, picture, tag } from '../svg';
import { fittings } from './fittings';
import { furnishings } from './furnishings';
import type { Models } from './Look';
import { surface } from './surfaces';

const SIZE = 600;
const modelsOf: Partial<Record<CategoryKey, Models>> = { ...furnishings, ...fittings };

/** Reads "2101021-21012": a SKU, then its craft if it has one. */
export function readSku(name: string) {
  const [skuId, craftId] = name.split('-').map(Number);
  const sku = seededSkus.get(skuId);
  return sku && { sku, craftId };
}

/** A SKU with its feet at a point; nothing for floor and wall materials. */
export function placed(sku: Sku, x: number, y: number, scale = 1): string {
  const [, , ...drawings] = modelsOf[sku.category.key] ?? [0, 0];
  const drawn = drawings[sku.model]?.({ color: sku.color.hex, palette: palettes[sku.style.key] });
  return drawn ? tag('g', { transform: `translate(${x} ${y}) scale(${scale})` }, drawn) : '';
}

function swatch(sku: Sku) {
  if (sku === noBorder) {
    return (
      oval(300, 300, 130, 130, 'none', { stroke: '#b9b4ad', 'stroke-width': 16 }) +
      line('M210 390L390 210', '#b9b4ad', 16)
    );
  }
  const [top, height] = sku.category.key === 'border' ? [240, 120] : [0, SIZE];
  return box(0, top, SIZE, height, 'url(#material)');
}

export function skuPicture(name: string): string {
  const named = readSku(name);
  if (!named) return product(name);
  const { sku, craftId } = named;
  const models = modelsOf[sku.category.key];
  const [width, height] = models ?? [SIZE, SIZE];
  const scale = Math.min((SIZE * 0.86) / width, (SIZE * 0.78) / height);
  return picture(
    SIZE,
    SIZE,
    [
      gradient('ground', 'down', [0, '#f6f3ed'], [1, '#e6e0d5']),
      tag(
        'filter',
        { id: 'soft', x: '-50%', y: '-50%', width: '200%', height: '200%' },
        tag('feGaussianBlur', { stdDeviation: 10 }),
      ),
      models ? '' : surface('material', sku, craftId),
    ],
    box(0, 0, SIZE, SIZE, 'url(#ground)'),
    models ? placed(sku, SIZE / 2, (SIZE + height * scale) / 2, scale) : swatch(sku),
  );
}
