/*
 * Draws the stages of a renovation order as pictures of one size. Each entry in scenes returns its
 * shapes as one string, painted in the order of its array, so later shapes cover earlier ones.
 * Small helpers draw sheets, ticks, helmets and shadows around an origin, and at moves them into
 * place. site picks the scene and adds the background, and also the "soft" filter that the shadows
 * refer to.
 */
import { plant, sofa, toys } from './furniture';
import { palettes } from './palettes';
import { at, box, gradient, line, oval, picture, round, shape, tag, tone, words } from './svg';

const WIDTH = 1180;
const HEIGHT = 680;
const ORANGE = '#f3a040';

/**
 * The turn is about the origin, so the parts are drawn around 0 0 and the result is moved with at;
 * a turn after the move would swing them away.
 */
const tilted = (degrees: number, ...parts: string[]) =>
  tag('g', { transform: `rotate(${degrees})` }, ...parts);
/**
 * Needs the "soft" filter that site defines in the same picture.
 */
const shadow = (x: number, y: number, rx: number) =>
  oval(x, y, rx, 20, '#5a4630', { opacity: 0.25, filter: 'url(#soft)' });

/**
 * Content counts from the sheet's upper left corner. The box behind it, 8 to the right and 10
 * down, comes first so that the paper covers all but its edge.
 */
const sheet = (width: number, height: number, ...content: string[]) =>
  [
    box(8, 10, width, height, '#5a4630', { opacity: 0.18 }),
    round(0, 0, width, height, 8, '#fffdf8'),
    ...content,
  ].join('');

/**
 * The origin is the middle of the dome's lower edge; the brim reaches 112 to each side and 12
 * below.
 */
const helmet = (color: string) =>
  shape('M-90 0a90 84 0 0 1 180 0z', color) +
  shape('M-26 -82q26 -14 52 0v82h-52z', tone(color, 0.3)) +
  round(-112, -8, 224, 20, 10, tone(color, -0.12));

/**
 * The mark's points and thickness are all shares of the size, so it keeps its form from 18 in a
 * checklist to 74 on the payment sheet.
 */
const tick = (x: number, y: number, size: number) =>
  oval(x, y, size, size, '#6dac7a') +
  line(
    `M${x - size * 0.45} ${y}l${size * 0.32} ${size * 0.34} ${size * 0.56} ${-size * 0.62}`,
    '#ffffff',
    size * 0.2,
  );

/**
 * Every third bar is cut to 60%, like the end of a paragraph: with width 340 the third is 204.
 * Bars start 40 in, so a width of the sheet's less 80 leaves equal margins. They lie 38 apart from
 * 110 down, so seven end at 350.
 */
const textLines = (count: number, width: number) =>
  Array.from({ length: count }, (_, index) =>
    round(40, 110 + index * 38, index % 3 === 2 ? width * 0.6 : width, 12, 6, '#dcd2c2'),
  ).join('');

/**
 * Functions, so that only the scene asked for is drawn.
 */
const scenes: Record<string, () => string> = {
  key: () =>
    [
      shadow(590, 560, 280),
      at(
        420,
        190,
        shape('M-40 170L170 0L380 170z', '#d9825a'),
        box(10, 160, 320, 200, '#fbf3e4'),
        box(130, 230, 84, 130, '#9a6a47'),
        box(40, 200, 64, 64, '#9fc6d6'),
        box(244, 200, 64, 64, '#9fc6d6'),
      ),
      at(
        830,
        400,
        tilted(
          20,
          oval(0, 0, 56, 56, 'none', { stroke: ORANGE, 'stroke-width': 24 }),
          line('M56 0h150M160 0v40M196 0v52', ORANGE, 22),
        ),
      ),
    ].join(''),
  // The coins are painted from the bottom up, at 540, 516, 492 and 468. Each is 40 high and 24
  // above the last, so it overlaps the one below and the stack looks solid.
  paid: () =>
    [
      shadow(590, 570, 260),
      at(
        380,
        150,
        sheet(
          420,
          400,
          words('付款凭证', 210, 74, 36, '#5b4a38', { 'text-anchor': 'middle', 'font-weight': 600 }),
          textLines(5, 340),
        ),
      ),
      tick(800, 500, 74),
      ...[0, 1, 2, 3].map((index) => oval(300, 540 - index * 24, 62, 20, index % 2 ? '#f0b758' : '#f6cc7e')),
    ].join(''),
  design: () =>
    [
      box(0, 470, WIDTH, 210, '#c99a6a'),
      at(250, 130, tilted(-4, sheet(560, 380, ...floorLines()))),
      at(900, 230, tilted(24, round(-14, 0, 28, 260, 8, ORANGE), shape('M-14 260L0 306L14 260z', '#f0d6b0'))),
      at(
        930,
        560,
        round(-70, -96, 140, 96, 14, '#ffffff'),
        line('M70 -70q46 6 0 46', '#ffffff', 14),
        oval(0, -96, 62, 14, '#7a4c2e'),
      ),
      at(160, 600, plant(palettes.nordic, 220)),
    ].join(''),
  contract: () =>
    [
      box(0, 500, WIDTH, 180, '#b98a60'),
      at(
        350,
        90,
        sheet(
          440,
          480,
          words('家装服务合同', 220, 74, 36, '#5b4a38', { 'text-anchor': 'middle', 'font-weight': 600 }),
          textLines(7, 360),
        ),
      ),
      at(
        700,
        470,
        oval(0, 0, 66, 66, 'none', { stroke: '#d0473c', 'stroke-width': 7, opacity: 0.8 }),
        words('已核对', 0, 12, 32, '#d0473c', { 'text-anchor': 'middle', opacity: 0.8 }),
      ),
      at(
        870,
        300,
        tilted(30, round(-13, 0, 26, 230, 12, '#34495c'), shape('M-13 230L0 278L13 230z', '#c9a25e')),
      ),
    ].join(''),
  schedule: () =>
    [
      shadow(560, 580, 330),
      at(
        320,
        110,
        sheet(
          440,
          430,
          round(0, 0, 440, 92, 8, ORANGE),
          words('开工日历', 220, 60, 38, '#ffffff', { 'text-anchor': 'middle', 'font-weight': 600 }),
          ...days(),
        ),
      ),
      at(890, 560, helmet('#f2c043')),
    ].join(''),
  // Bricks are 68 wide in steps of 74, and odd rows shift 36 left, about half a brick, for the
  // bond. The ladder's rungs follow its slanting rails: each is 66 higher, starts 12 further in
  // and is 24 shorter, from 156 down to 60. The stacked bags narrow in the same way, 10 in and 20
  // shorter per row, and so stay centred.
  building: () =>
    [
      box(0, 0, WIDTH, 500, '#e3ddd2'),
      box(0, 500, WIDTH, 180, '#bcb2a2'),
      ...Array.from({ length: 7 }, (_, row) =>
        Array.from({ length: 7 }, (_, column) =>
          round(
            690 + column * 74 - (row % 2) * 36,
            90 + row * 58,
            68,
            50,
            4,
            (row + column) % 3 ? '#c9785a' : '#d58d6e',
          ),
        ).join(''),
      ),
      box(70, 100, 290, 300, '#a9d3e8'),
      line('M215 100v300M70 250h290', '#f8f5ee', 12),
      line('M420 470V180h190M450 470V240h160', '#d35f4a', 9),
      line('M480 470V300h130', '#4f8fb5', 9),
      at(
        560,
        620,
        line('M-90 0L-24 -370M90 0L24 -370M-24 -370h48', '#e0a13a', 16),
        ...[0, 1, 2, 3, 4].map((step) =>
          line(`M${-78 + step * 12} ${-66 - step * 66}h${156 - step * 24}`, '#e0a13a', 12),
        ),
      ),
      at(820, 640, round(-80, -96, 160, 96, 10, '#7d8a92'), oval(0, -96, 80, 18, '#eef0ee')),
      at(230, 640, helmet('#f2c043')),
      at(
        1010,
        640,
        ...[0, 1, 2].map((row) =>
          box(-90 + row * 10, -34 - row * 34, 180 - row * 20, 30, row % 2 ? '#d9cdb9' : '#cabba3', { rx: 5 }),
        ),
      ),
    ].join(''),
  // The box and the cab both end at y 530 (210 + 320 and 290 + 240), so move them together. The
  // wheels, centred at 540, come after them to cover that lower edge.
  furniture: () =>
    [
      box(0, 540, WIDTH, 140, '#b9b3a8'),
      line('M0 610H1180', '#f8f4ea', 8, { 'stroke-dasharray': '70 50' }),
      shadow(560, 580, 420),
      at(
        180,
        210,
        round(0, 0, 560, 320, 14, '#fdfaf3'),
        round(0, 236, 560, 84, 0, ORANGE),
        words('Kelvra 送装一体', 280, 150, 52, '#8a5a2c', { 'text-anchor': 'middle', 'font-weight': 600 }),
      ),
      at(
        750,
        290,
        shape('M0 0h130q24 0 38 24l60 100v116H0z', '#f3a040'),
        shape('M30 30h92q14 0 22 14l44 76H30z', '#bfe0ec'),
      ),
      ...[320, 620, 880].map((x) => oval(x, 540, 56, 56, '#3b3e43') + oval(x, 540, 24, 24, '#c8ccce')),
      at(1060, 600, toys({ ...palettes.modern, accent: '#d0a06a', cushion: '#c18e58' })),
    ].join(''),
  // Ticks and bars share a row step of 62, and the bar starts 8 above the tick's middle to lie
  // level with it. The fifth tick ends at 392, within the sheet's 430.
  check: () =>
    [
      box(0, 520, WIDTH, 160, '#dcc3a0'),
      at(330, 560, sofa(palettes.cream, 440)),
      at(80, 600, plant(palettes.cream, 260)),
      at(
        700,
        110,
        sheet(
          340,
          430,
          words('验收清单', 170, 66, 34, '#5b4a38', { 'text-anchor': 'middle', 'font-weight': 600 }),
          ...[0, 1, 2, 3, 4].map(
            (row) => tick(54, 126 + row * 62, 18) + round(92, 118 + row * 62, 200, 14, 7, '#dcd2c2'),
          ),
        ),
      ),
    ].join(''),
};

/**
 * The gaps of 50 in the inner walls are doorways, and the thin arcs of radius 50 are the doors'
 * swings: the wall at x 230 stops at 170 and goes on at 220. Moving a wall means moving its arc.
 * The plan keeps a margin of 50 on a sheet of 560 by 380.
 */
function floorLines() {
  const wall = '#4f7f9b';
  return [
    line('M50 50h460v280H50zM230 50v120M230 220v110M50 190h180M370 50v150h140M370 250v80', wall, 8),
    line('M230 170a50 50 0 0 0 50 50M370 200a50 50 0 0 1 -50 50', wall, 3),
    round(90, 230, 100, 60, 8, '#d7e6ec'),
    round(400, 80, 80, 80, 8, '#f6e2c4'),
    round(80, 80, 110, 70, 8, '#f6e2c4'),
  ];
}

/**
 * Six cells to a row, 21 in all. Cell 13 is in column 1 of row 2, at x 98 and y 268, and gets a
 * tick centred in its 48 by 48 square; the cells after it have a warmer colour than those before.
 * The last row ends at 390, inside the sheet's 430.
 */
function days() {
  return Array.from({ length: 21 }, (_, index) => {
    const x = 34 + (index % 6) * 64;
    const y = 120 + Math.floor(index / 6) * 74;
    return index === 13
      ? tick(x + 24, y + 24, 26)
      : round(x, y, 48, 48, 8, index > 13 ? '#fbe3bf' : '#efe8db');
  });
}

/** What happens around an order: the key is handed over, the design drawn, the flat built. */
export function site(name: string): string {
  // An unknown name gives the building site.
  const scene = Object.hasOwn(scenes, name) ? scenes[name] : scenes.building;
  // The filter's area is widened because a blur of 10 spreads beyond the default margin of a
  // tenth: a shadow 40 high would have 4 above and below and be cut off hard, while half its
  // height leaves 20.
  return picture(
    WIDTH,
    HEIGHT,
    [
      gradient('back', 'down', [0, '#fdf1de'], [1, '#f8dfbc']),
      tag(
        'filter',
        { id: 'soft', x: '-50%', y: '-50%', width: '200%', height: '200%' },
        tag('feGaussianBlur', { stdDeviation: 10 }),
      ),
    ],
    box(0, 0, WIDTH, HEIGHT, 'url(#back)'),
    oval(950, 120, 190, 190, '#ffffff', { opacity: 0.35 }),
    oval(180, 560, 230, 230, '#ffffff', { opacity: 0.25 }),
    scene(),
  );
}
