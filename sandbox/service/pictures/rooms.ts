import { type StyleKey, styles } from '../solution/styles';
import * as piece from './furniture';
import { type Palette, palettes } from './palettes';
import { at, box, chance, gradient, line, oval, picture, round, shape, tag, tone } from './svg';

export const WIDTH = 1200;
export const HEIGHT = 800;
/** Where the wall meets the floor. */
export const FLOOR = 590;

export interface Scene {
  colors: Palette;
  style: StyleKey;
  random: () => number;
}

const kinds = { living, bedroom, kitchen, dining, study, bath, kids, balcony, entrance };
export type RoomKind = keyof typeof kinds;
const kindNames = Object.keys(kinds) as RoomKind[];

/** A view that begins with a four-digit id mixes the style's colours anew, alike for all rooms of that id. */
function varied(colors: Palette, view: string): Palette {
  const id = /^\d{4}/.exec(view)?.[0];
  if (!id) return colors;
  const { feature, fabric, accent, wood, rug } = colors;
  const turn = Math.floor(Number(id) / styles.length);
  return {
    ...colors,
    feature: [feature, tone(accent, 0.55), tone(wood, 0.4), tone(fabric, -0.15), tone(rug, -0.08)][turn % 5],
    fabric: [fabric, tone(wood, -0.15), tone(accent, 0.25)][turn % 3],
  };
}

/** "nordic-living", with anything behind it for another view of such a room; any other name gives some room. */
export function room(name: string): string {
  const random = chance(name);
  const [first, second, view = ''] = name.split('-');
  const style =
    styles.find(({ key }) => key === first)?.key ?? styles[Math.floor(random() * styles.length)].key;
  const kind = kindNames.find((key) => key === second) ?? kindNames[Math.floor(random() * 5)];
  const scene = { colors: varied(palettes[style], view), style, random };
  const isMirrored = !name.startsWith(style) || name.split('-').length > 2 ? random() < 0.5 : false;
  const content = tag(
    'g',
    { transform: isMirrored ? `translate(${WIDTH} 0) scale(-1 1)` : undefined },
    kinds[kind](scene),
    light(),
  );
  return picture(WIDTH, HEIGHT, definitions(scene.colors), content);
}

export const definitions = ({ wall, floor, curtain }: Palette) => [
  gradient('wall', 'right', [0, tone(wall, 0.35)], [0.45, wall], [1, tone(wall, -0.13)]),
  gradient('floor', 'down', [0, tone(floor, -0.12)], [1, tone(floor, 0.12)]),
  gradient('sky', 'down', [0, '#9fd0ea'], [0.7, '#e4f2f3'], [1, '#fdf3dc']),
  gradient(
    'curtain',
    'right',
    [0, tone(curtain, -0.1)],
    [0.25, tone(curtain, 0.25)],
    [0.5, tone(curtain, -0.06)],
    [0.75, tone(curtain, 0.25)],
    [1, tone(curtain, -0.1)],
  ),
  gradient('beam', 'right', [0, '#fff5d8', 0.62], [1, '#fff5d8', 0]),
  gradient('dusk', 'right', [0, '#ffffff', 0.1], [0.5, '#ffffff', 0], [1, '#2a1c10', 0.16]),
  tag(
    'filter',
    { id: 'soft', x: '-50%', y: '-50%', width: '200%', height: '200%' },
    tag('feGaussianBlur', { stdDeviation: 12 }),
  ),
];

/** Daylight falls in from the left and fades across the room. */
export const light = () =>
  [
    shape('M60 800L330 590H640L560 800z', 'url(#beam)', { opacity: 0.7 }),
    box(0, 0, WIDTH, HEIGHT, 'url(#dusk)'),
  ].join('');

export function shell({ colors, style }: Scene): string {
  const isTiled = style === 'luxury';
  const boards = isTiled
    ? [640, 712].map((y) => line(`M0 ${y}H1200`, tone(colors.floor, -0.1), 2))
    : [612, 640, 676, 722, 776].map((y) => line(`M0 ${y}H1200`, tone(colors.floor, -0.14), 2.5));
  const joints = Array.from({ length: 13 }, (_, index) => {
    const top = index * 100;
    const bottom = 600 + (top - 600) * 1.9;
    return isTiled && index % 2 === 0 ? line(`M${top} 590L${bottom} 800`, tone(colors.floor, -0.1), 2) : '';
  });
  return [
    box(0, 0, WIDTH, FLOOR, 'url(#wall)'),
    box(0, 0, WIDTH, 34, tone(colors.wall, 0.6)),
    box(0, 34, WIDTH, 8, '#fff2cf', { opacity: 0.9 }),
    box(0, 42, WIDTH, 70, '#fff2cf', { opacity: 0.28, filter: 'url(#soft)' }),
    box(0, FLOOR, WIDTH, HEIGHT - FLOOR, 'url(#floor)'),
    ...boards,
    ...joints,
    box(0, FLOOR - 16, WIDTH, 16, tone(colors.wall, 0.55)),
    line(`M0 ${FLOOR}H1200`, tone(colors.floor, -0.3), 2),
  ].join('');
}

/** What stands on the wall behind the main piece tells the styles apart. */
export function featureWall({ colors, style }: Scene, x: number, width: number): string {
  const { feature, metal, wood } = colors;
  const top = 60;
  const height = FLOOR - 16 - top;
  const panel = (fill: string) => box(x, top, width, height, fill);
  const frames = (count: number) =>
    Array.from({ length: count }, (_, index) =>
      box(x + (width * index) / count + 18, top + 28, width / count - 36, height - 70, 'none', {
        stroke: tone(feature, 0.35),
        'stroke-width': 5,
      }),
    ).join('');
  const slats = (step: number) =>
    Array.from({ length: Math.floor(width / step) }, (_, index) =>
      box(x + index * step, top, step * 0.62, height, tone(feature, index % 2 ? 0.06 : 0.12)),
    ).join('');
  switch (style) {
    case 'cream':
      return shape(
        `M${x + 40} ${top + height}V${top + 190}a${width / 2 - 40} 170 0 0 1 ${width - 80} 0V${top + height}z`,
        feature,
      );
    case 'american':
      return panel(feature) + frames(3);
    case 'luxury':
      return [
        panel(tone(feature, 0.25)),
        line(
          `M${x + 30} ${top + 90}q120 60 200 20t260 90M${x + 60} ${top + 300}q160 -70 260 10t240 -20`,
          tone(feature, 0.5),
          5,
          { opacity: 0.7 },
        ),
        ...[0.33, 0.67].map((part) => box(x + width * part, top, 5, height, metal)),
      ].join('');
    case 'japanese':
      return panel(tone(feature, -0.1)) + slats(26);
    case 'chinese':
      return [
        panel(tone(feature, 0.72)),
        shape(
          `M${x + 30} ${top + 330}q90 -150 150 -60 60 -130 130 -20 50 -60 110 20t${width - 450} 60v60H${x + 30}z`,
          '#8a9a98',
          { opacity: 0.45 },
        ),
        shape(`M${x + 30} ${top + 370}q120 -90 220 -30t${width - 280} 0v50H${x + 30}z`, '#5f716f', {
          opacity: 0.4,
        }),
        oval(x + width - 120, top + 110, 34, 34, colors.accent, { opacity: 0.75 }),
        ...[0, width - 34].map((left) => box(x + left, top, 34, height, wood)),
      ].join('');
    case 'retro':
      return (
        panel(tone(feature, 0.1)) +
        box(x, top + height - 150, width, 150, wood) +
        slats(90).replaceAll(/fill="[^"]*"/g, 'fill="none"')
      );
    case 'nordic':
      return panel(feature);
    case 'modern':
      return (
        panel(tone(feature, 0.12)) +
        [1, 2, 3]
          .map((part) => line(`M${x + (width * part) / 4} ${top}v${height}`, tone(feature, -0.08), 3))
          .join('')
      );
  }
}

export function windowView({ colors, random }: Scene, x = 70, width = 270, bottom = 520): string {
  const top = 90;
  const height = bottom - top;
  const towers = Array.from({ length: 5 }, (_, index) => {
    const tall = 50 + random() * 110;
    return box(
      x + 14 + (index * (width - 28)) / 5,
      bottom - 34 - tall,
      (width - 40) / 5 - 6,
      tall,
      '#b7cdd6',
      { opacity: 0.8 },
    );
  });
  return [
    round(x - 10, top - 10, width + 20, height + 20, 4, tone(colors.wall, 0.7)),
    box(x, top, width, height, 'url(#sky)'),
    oval(x + width * 0.7, top + 80, 60, 14, '#ffffff', { opacity: 0.8 }),
    oval(x + width * 0.32, top + 130, 46, 11, '#ffffff', { opacity: 0.7 }),
    ...towers,
    shape(`M${x} ${bottom}v-40q${width * 0.25} -50 ${width * 0.5} -8t${width * 0.5} -14v62z`, '#86ab7c'),
    shape(`M${x} ${bottom}v-18q${width * 0.3} -34 ${width * 0.6} -2t${width * 0.4} -6v26z`, '#6b9468'),
    line(
      `M${x + width / 2} ${top}v${height}M${x} ${top + height * 0.36}h${width}`,
      tone(colors.wall, 0.75),
      8,
    ),
    shape(`M${x + 20} ${bottom}L${x + width * 0.5} ${top}h50L${x + 90} ${bottom}z`, '#ffffff', {
      opacity: 0.18,
    }),
  ].join('');
}

function curtains({ colors }: Scene, x = 70, width = 270): string {
  return [
    line(`M${x - 62} 74h${width + 124}`, colors.metal, 7),
    ...[x - 58, x + width - 22].map((left) => box(left, 78, 80, FLOOR - 90, 'url(#curtain)')),
  ].join('');
}

function art({ colors, random }: Scene, x: number, y: number, width = 130, height = 170): string {
  const sun = random();
  return [
    box(x + 5, y + 7, width, height, '#000000', { opacity: 0.15 }),
    box(x, y, width, height, colors.metal),
    box(x + 6, y + 6, width - 12, height - 12, '#fbf8f1'),
    oval(x + width * (0.35 + sun * 0.3), y + height * 0.36, width * 0.2, width * 0.2, colors.accent),
    shape(
      `M${x + 18} ${y + height - 18}q${width * 0.25} ${-height * 0.5} ${width * 0.45} ${-height * 0.18}t${width - 36 - width * 0.45} ${-height * 0.1}v${height * 0.28}z`,
      tone(colors.fabric, -0.1),
    ),
  ].join('');
}

function living(scene: Scene): string {
  const { colors } = scene;
  return [
    shell(scene),
    featureWall(scene, 420, 560),
    windowView(scene),
    curtains(scene),
    scene.style === 'chinese' || scene.style === 'luxury' ? '' : art(scene, 560, 150) + art(scene, 712, 150),
    at(1090, FLOOR + 4, piece.bookshelf(colors, scene.random, 170)),
    at(700, 660, piece.rug(colors, 700)),
    at(700, 622, piece.sofa(colors, 500)),
    at(412, 626, piece.floorLamp(colors)),
    at(960, 690, piece.armchair(colors)),
    at(660, 726, piece.coffeeTable(colors)),
    at(120, 700, piece.plant(colors, 250)),
  ].join('');
}

function bedroom(scene: Scene): string {
  const { colors } = scene;
  return [
    shell(scene),
    featureWall(scene, 400, 580),
    windowView(scene),
    curtains(scene),
    at(1090, FLOOR + 6, piece.wardrobe(colors, 210)),
    at(680, 712, piece.rug(colors, 760)),
    at(390, 640, piece.nightstand(colors)),
    at(968, 640, piece.nightstand(colors)),
    at(680, 690, piece.bed(colors)),
    at(150, 716, piece.armchair(colors)),
  ].join('');
}

function kitchen(scene: Scene): string {
  const { colors } = scene;
  return [
    shell(scene),
    windowView(scene, 60, 200, 400),
    at(745, FLOOR + 18, piece.kitchen(colors)),
    at(110, 700, piece.plant(colors, 210)),
    at(520, 0, piece.pendant(colors, 190)),
    at(680, 0, piece.pendant(colors, 190)),
    at(600, 752, island(colors)),
  ].join('');
}

const island = ({ wood, feature }: Palette) =>
  [
    oval(0, 4, 250, 20, '#000000', { opacity: 0.25, filter: 'url(#soft)' }),
    box(-210, -118, 420, 116, tone(feature, -0.08)),
    ...[-0.5, 0, 0.5].map((part) => line(`M${part * 280} -108v98`, tone(feature, -0.18), 3)),
    round(-232, -136, 464, 22, 6, '#fbfaf7'),
    oval(-60, -142, 58, 12, tone(wood, 0.15)),
    ...[-92, -64, -34].map((x, index) => oval(x, -154, 15, 14, ['#e0a13a', '#cf5a3a', '#9bb45c'][index])),
    round(100, -176, 34, 38, 8, '#ffffff'),
    line('M117 -176c-6 -24 -20 -28 -24 -44M117 -176v-50M117 -176c6 -22 18 -24 26 -42', '#6f9a66', 5),
  ].join('');

function dining(scene: Scene): string {
  const { colors } = scene;
  return [
    shell(scene),
    featureWall(scene, 430, 520),
    windowView(scene),
    curtains(scene),
    scene.style === 'chinese' || scene.style === 'luxury' ? '' : art(scene, 610, 160, 170, 130),
    at(1075, FLOOR + 8, piece.cabinet(colors, 220)),
    art(scene, 1010, 220, 120, 150),
    at(690, 716, piece.rug(colors, 760)),
    at(690, 704, piece.diningTable(colors, 540)),
    at(620, 0, piece.pendant(colors, 230)),
    at(770, 0, piece.pendant(colors, 230)),
    at(150, 690, piece.plant(colors, 280)),
  ].join('');
}

function study(scene: Scene): string {
  const { colors, random } = scene;
  return [
    shell(scene),
    featureWall(scene, 420, 400),
    windowView(scene),
    curtains(scene),
    at(980, FLOOR + 8, piece.bookshelf(colors, random, 340)),
    art(scene, 470, 170, 110, 140),
    art(scene, 600, 200, 90, 90),
    at(600, 724, piece.rug(colors, 640)),
    at(610, 700, piece.desk(colors, 440)),
    at(150, 706, piece.armchair(colors)),
    at(300, 640, piece.plant(colors, 170)),
  ].join('');
}

function bath(scene: Scene): string {
  const { colors } = scene;
  const tile = tone(colors.wall, -0.1);
  return [
    shell(scene),
    ...Array.from({ length: 7 }, (_, row) => line(`M0 ${112 + row * 68}H1200`, tile, 2)),
    ...Array.from({ length: 12 }, (_, column) => line(`M${column * 100 + 50} 44V574`, tile, 2)),
    windowView(scene, 90, 190, 330),
    at(1050, FLOOR + 6, piece.shower(colors)),
    at(640, FLOOR + 30, piece.vanity(colors, 360)),
    at(270, 712, piece.bathtub(colors, 420)),
    at(640, 752, piece.rug(colors, 330)),
    at(870, 690, piece.plant(colors, 200)),
  ].join('');
}

function kids(scene: Scene): string {
  const { colors, random } = scene;
  const clouds = [460, 640, 840].map((x, index) =>
    at(
      x,
      130 + (index % 2) * 60,
      oval(0, 0, 52, 20, '#ffffff'),
      oval(-18, -14, 24, 20, '#ffffff'),
      oval(16, -18, 28, 24, '#ffffff'),
    ),
  );
  return [
    shell(scene),
    box(400, 60, 580, FLOOR - 76, tone(colors.cushion, 0.45)),
    ...clouds,
    shape('M400 574v-70q90 -90 190 -20 110 -100 210 0 80 -50 180 10v80z', tone(colors.fabric, 0.3)),
    windowView(scene),
    curtains(scene),
    at(1090, FLOOR + 8, piece.bookshelf(colors, random, 180)),
    at(660, 730, piece.rug(colors, 700)),
    at(690, 660, piece.bed({ ...colors, fabric: colors.wood }, 420)),
    at(380, 742, piece.toys(colors)),
    at(980, 730, piece.bear()),
  ].join('');
}

function balcony(scene: Scene): string {
  const { colors } = scene;
  return [
    shell(scene),
    windowView(scene, 60, 1080, 560),
    ...[0, 1, 2, 3, 4].map((part) => line(`M${60 + part * 270} 90v470`, tone(colors.wall, 0.7), 10)),
    line('M60 400h1080', colors.metal, 8),
    ...Array.from({ length: 27 }, (_, index) => line(`M${80 + index * 40} 404v152`, colors.metal, 3)),
    at(600, 726, piece.rug(colors, 660)),
    at(470, 714, piece.lounger(colors)),
    at(800, 714, piece.armchair(colors)),
    at(640, 740, piece.coffeeTable(colors, 150)),
    at(130, 690, piece.plant(colors, 320)),
    at(1060, 690, piece.plant(colors, 280)),
    at(960, 640, piece.plant(colors, 180)),
  ].join('');
}

function entrance(scene: Scene): string {
  const { colors } = scene;
  return [
    shell(scene),
    featureWall(scene, 480, 460),
    box(120, 110, 240, 480, tone(colors.wood, -0.1)),
    box(140, 130, 200, 444, colors.wood),
    round(312, 340, 12, 56, 6, colors.metal),
    at(710, 626, piece.cabinet(colors, 420)),
    oval(710, 290, 104, 104, colors.metal),
    oval(710, 290, 97, 97, '#d9e6ea'),
    at(1060, 690, piece.plant(colors, 300)),
    at(240, 720, piece.rug(colors, 360)),
    at(960, 0, piece.pendant(colors, 160)),
  ].join('');
}
