/*
 * Composes a whole room picture from a name, an angle and a list of SKU names. The style in the
 * name selects the colours, its kind selects the layout, and the goods are painted into that
 * layout's places or spread as surfaces over wall and floor. A place for which no SKU was named
 * stays empty.
 */
import type { CategoryKey } from '../../solution/catalogue/categories';
import { noBorder } from '../../solution/catalogue/skus';
import { type StyleKey, styles } from '../../solution/styles';
import { definitions, FLOOR, HEIGHT, light, WIDTH } from '../building';
import { palettes } from '../palettes';
import { room } from '../rooms';
import { box, chance, gradient, oval, picture, tag, tone } from '../svg';
import { layouts, type Place, type RoomKind } from './layouts';
import { placed, readSku } from './skuPicture';
import { surface } from './surfaces';

/** The second angle is from the other side, and closer. */
const angles: Record<string, string> = { 2: `translate(${WIDTH * 1.1} -140) scale(-1.2 1.2)` };

/** A room ("nordic-living") from an angle, with the SKUs that `spaceAddress` names in it. */
export function furnishedRoom(name: string, viewId = '1', skuNames = ''): string {
  const [styleKey, kind] = name.split('-');
  const style = styles.find(({ key }) => key === styleKey)?.key;
  // A name without a dash leaves `kind` undefined, which is no layout either. `Object.hasOwn`
  // keeps inherited names such as "constructor" from passing as a kind.
  if (!style || !Object.hasOwn(layouts, kind)) return room(name);
  // Names that `readSku` gives nothing for drop out here.
  const goods = skuNames.split('_').flatMap((skuName) => readSku(skuName) ?? []);
  // The order of the goods decides, not that of the keys: if both paint and wallpaper are named,
  // the earlier one covers the wall.
  const find = (...keys: CategoryKey[]) =>
    goods.find(({ sku }) => keys.includes(sku.category.key) && sku !== noBorder);
  const [{ backdrop, places }] = layouts[kind as RoomKind];
  const put = ([key, ...place]: Place) => {
    const found = find(key as CategoryKey);
    return found ? placed(found.sku, ...place) : '';
  };
  const colors = palettes[style];
  const [wall, floor, border] = [
    find('paint', 'wallpaper', 'wallTile'),
    find('tile', 'woodFloor'),
    find('border'),
  ];
  // This is the painting order: the skirting hides the seam between wall and floor, and the goods
  // stand in front of the backdrop.
  const content = [
    box(0, 0, WIDTH, FLOOR, wall ? 'url(#walls)' : colors.wall),
    box(0, FLOOR, WIDTH, HEIGHT - FLOOR, floor ? 'url(#flooring)' : colors.floor),
    border && floor?.sku.category.key === 'tile' ? box(0, FLOOR + 10, WIDTH, 24, 'url(#border)') : '',
    box(0, FLOOR - 16, WIDTH, 16, '#f7f4ee'),
    box(0, 0, WIDTH, 22, '#faf8f4'),
    backdrop({ colors, style, random: chance(name) }),
    put(['ceiling', WIDTH / 2, 62]),
    ...places.map(put),
    light(),
  ];
  // The surface ids must match the `url(#...)` fills above.
  return picture(
    WIDTH,
    HEIGHT,
    [
      ...definitions(colors),
      wall ? surface('walls', wall.sku, wall.craftId) : '',
      floor ? surface('flooring', floor.sku, floor.craftId, 0.4) : '',
      border ? surface('border', border.sku, border.craftId, 0.4) : '',
    ],
    tag('g', { transform: Object.hasOwn(angles, viewId) ? angles[viewId] : undefined }, ...content),
  );
}

/** A light, upright background in a style's colours, for text to stand on. */
export function backdrop(style: string): string {
  const { wall, accent, fabric } = palettes[Object.hasOwn(palettes, style) ? (style as StyleKey) : 'modern'];
  return picture(
    750,
    1624,
    [gradient('paper', 'down', [0, tone(wall, -0.62)], [1, tone(fabric, -0.72)])],
    box(0, 0, 750, 1624, 'url(#paper)'),
    oval(700, 140, 260, 260, accent, { opacity: 0.12 }),
    oval(30, 1500, 340, 340, fabric, { opacity: 0.18 }),
  );
}
