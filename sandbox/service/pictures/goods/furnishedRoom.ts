import type { CategoryKey } from '../../solution/catalogue/categories';
import { noBorder } from '../../solution/catalogue/skus';
import { type StyleKey, styles } from '../../solution/styles';
import { palettes } from '../palettes';
import {
  definitions,
  FLOOR,
  featureWall,
  HEIGHT,
  light,
  room,
  type Scene,
  WIDTH,
  windowView,
} from '../rooms';
import { box, chance, gradient, line, oval, picture, tag, tone } from '../svg';
import { placed, readSku } from './skuPicture';
import { surface } from './surfaces';

type Place = [key: CategoryKey, x: number, y: number, scale?: number];

interface Layout {
  /** What belongs to the building. */
  backdrop(scene: Scene): string;
  /** From back to front. */
  places: Place[];
}

const windowAndWall = (x: number, width: number) => (scene: Scene) =>
  featureWall(scene, x, width) + windowView(scene);
const curtain: Place = ['curtain', 205, 580];
const door: Place = ['door', 1100, FLOOR];

// biome-ignore format: a table
const layouts: Record<string, Layout> = {
  living: {
    backdrop: windowAndWall(430, 540),
    places: [curtain, ['art', 700, 390], ['bookshelf', 1088, 596], ['rug', 690, 770], ['floorLamp', 410, 630], ['sofa', 700, 640], ['armchair', 1030, 730], ['coffeeTable', 700, 742], ['ornament', 1088, 168, 0.6], ['plant', 110, 720], ['pendant', 700, 200, 0.8]],
  },
  dining: {
    backdrop: windowAndWall(430, 480),
    places: [curtain, ['art', 1055, 350, 0.8], ['sideboard', 1055, 612, 0.95], ['ornament', 1080, 452, 0.8], ['rug', 660, 770], ['diningTable', 660, 716], ['pendant', 570, 300], ['pendant', 760, 300], ['plant', 130, 720]],
  },
  bedroom: {
    backdrop: windowAndWall(410, 400),
    places: [curtain, ['door', 1118, FLOOR, 0.92], ['wardrobe', 928, 594], ['topCabinet', 928, 194], ['rug', 610, 780], ['nightstand', 330, 660, 0.9], ['nightstand', 890, 660, 0.9], ['bed', 610, 710, 0.95], ['armchair', 130, 750], ['ornament', 1060, 740], ['pendant', 610, 240]],
  },
  kids: {
    backdrop: (scene) => windowView(scene),
    places: [curtain, door, ['art', 610, 340], ['bookshelf', 900, 596, 0.9], ['rug', 600, 780], ['nightstand', 340, 670, 0.9], ['bed', 600, 700, 0.84], ['ornament', 900, 740], ['pendant', 610, 170, 0.7]],
  },
  study: {
    backdrop: windowAndWall(420, 350),
    places: [curtain, door, ['art', 595, 340], ['bookshelf', 890, 596], ['rug', 600, 780], ['floorLamp', 300, 660], ['desk', 610, 710], ['ornament', 460, 578, 0.6], ['armchair', 150, 740]],
  },
  kitchen: {
    backdrop: (scene) => windowView(scene, 70, 220, 400),
    places: [['wallCabinet', 630, 260], ['baseCabinet', 760, 630], ['hood', 1010, 436], ['rug', 740, 770, 0.7], ['ornament', 830, 434, 0.7], ['plant', 170, 700]],
  },
  bath: {
    backdrop: (scene) => windowView(scene, 90, 190, 330),
    places: [['shower', 1060, 600], ['vanity', 560, 612], ['toilet', 830, 630], ['bathtub', 210, 720], ['rug', 600, 750, 0.45], ['ornament', 670, 440, 0.5]],
  },
  balcony: {
    backdrop: (scene) => windowView(scene, 60, 1080, 560) + line('M330 90v470M870 90v470', tone(scene.colors.wall, 0.7), 10),
    places: [['rug', 600, 780], ['plant', 140, 700, 1.2], ['plant', 1060, 700], ['armchair', 450, 720, 1.15], ['coffeeTable', 720, 730, 0.9], ['ornament', 900, 730]],
  },
};

/** The second angle is from the other side, and closer. */
const angles: Record<string, string> = { 2: `translate(${WIDTH * 1.1} -140) scale(-1.2 1.2)` };

/** A room ("nordic-living") from an angle, with the SKUs that `spaceAddress` names in it. */
export function furnishedRoom(name: string, viewId = '1', skuNames = ''): string {
  const [styleKey, kind] = name.split('-');
  const style = styles.find(({ key }) => key === styleKey)?.key;
  if (!style || !Object.hasOwn(layouts, kind)) return room(name);
  const goods = skuNames.split('_').flatMap((skuName) => readSku(skuName) ?? []);
  const find = (...keys: CategoryKey[]) =>
    goods.find(({ sku }) => keys.includes(sku.category.key) && sku !== noBorder);
  const put = ([key, ...place]: Place) => {
    const found = find(key);
    return found ? placed(found.sku, ...place) : '';
  };
  const colors = palettes[style];
  const [wall, floor, border] = [
    find('paint', 'wallpaper', 'wallTile'),
    find('tile', 'woodFloor'),
    find('border'),
  ];
  const content = [
    box(0, 0, WIDTH, FLOOR, wall ? 'url(#walls)' : colors.wall),
    box(0, FLOOR, WIDTH, HEIGHT - FLOOR, floor ? 'url(#flooring)' : colors.floor),
    border && floor?.sku.category.key === 'tile' ? box(0, FLOOR + 10, WIDTH, 24, 'url(#border)') : '',
    box(0, FLOOR - 16, WIDTH, 16, '#f7f4ee'),
    box(0, 0, WIDTH, 22, '#faf8f4'),
    layouts[kind].backdrop({ colors, style, random: chance(name) }),
    put(['ceiling', WIDTH / 2, 62]),
    ...layouts[kind].places.map(put),
    light(),
  ];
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
