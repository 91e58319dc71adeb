/*
 * Draws the shell of a room as SVG fragments on a 1200 by 800 canvas: wall, floor, a feature wall
 * that depends on the style, a window and daylight. The fragments refer to gradients and a blur
 * filter by id, such as url(#wall) or url(#soft), so the picture around them must also carry what
 * definitions returns. Later shapes cover earlier ones, and shell paints the whole canvas, so it
 * has to come before the window, the feature wall and the light.
 */
import type { StyleKey } from '../solution/styles';
import type { Palette } from './palettes';
import { box, gradient, line, oval, round, shape, tag, tone } from './svg';

export const WIDTH = 1200;
export const HEIGHT = 800;
/** Where the wall meets the floor. */
export const FLOOR = 590;

export interface Scene {
  colors: Palette;
  style: StyleKey;
  /**
   * Taken to give numbers from 0 up to but not including 1. It is shared by what the scene draws,
   * so an extra call shifts the values that later pieces get.
   */
  random: () => number;
  /** What lies before the windows; towers unless it is given. */
  outlook?: Outlook;
}

/**
 * The Outlook type is derived from this list and horizons needs a drawing for each entry, so a new
 * name goes in both places.
 */
export const outlooks = ['towers', 'hills', 'lake'] as const;
type Outlook = (typeof outlooks)[number];

/**
 * The filter area reaches half a shape's size beyond it on each side, because SVG's default margin
 * of a tenth would cut the blur off sooner.
 */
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
  // The gaps between the lines widen towards the viewer, for the boards 28, 36, 46 and 54 units,
  // which makes the floor seem to recede.
  const boards = isTiled
    ? [640, 712].map((y) => line(`M0 ${y}H1200`, tone(colors.floor, -0.1), 2))
    : [612, 640, 676, 722, 776].map((y) => line(`M0 ${y}H1200`, tone(colors.floor, -0.14), 2.5));
  // Tile joints fan out from x = 600: the one at 400 on the wall line ends at 600 + (400 - 600) *
  // 1.9 = 220 on the lower edge, while the middle one stays upright. Odd indexes and untiled
  // styles give an empty string, which vanishes in the join.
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
  // Ends on the upper edge of the skirting: 590 - 16 - 60 = 514 units, from y = 60 to y = 574.
  const height = FLOOR - 16 - top;
  const panel = (fill: string) => box(x, top, width, height, fill);
  // Each cell keeps 18 units free on both sides, so three frames on a panel 600 wide are 164 wide
  // and 36 apart.
  const frames = (count: number) =>
    Array.from({ length: count }, (_, index) =>
      box(x + (width * index) / count + 18, top + 28, width / count - 36, height - 70, 'none', {
        stroke: tone(feature, 0.35),
        'stroke-width': 5,
      }),
    ).join('');
  // A slat takes 62% of its step: with a step of 26 it is about 16 wide and leaves a gap of 10. A
  // remainder smaller than one step stays bare on the right.
  const slats = (step: number) =>
    Array.from({ length: Math.floor(width / step) }, (_, index) =>
      box(x + index * step, top, step * 0.62, height, tone(feature, index % 2 ? 0.06 : 0.12)),
    ).join('');
  // There is no default, so a new style needs its own case; without one the function would end
  // with no string.
  switch (style) {
    case 'cream':
      // The arc spans width - 80 with half of that as its radius, so it is a half ellipse that
      // rises 170 units to y = 80.
      return shape(
        `M${x + 40} ${top + height}V${top + 190}a${width / 2 - 40} 170 0 0 1 ${width - 80} 0V${top + height}z`,
        feature,
      );
    case 'american':
      return panel(feature) + frames(3);
    case 'luxury':
      // The veins have fixed lengths and the longer one reaches x + 560, so only a panel at least
      // that wide holds them.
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
      // The last curve of each ridge takes up the remaining width: 30 + 390 + (width - 450) stops
      // 30 units before the right edge. The posts are 34 wide and drawn last, so they cover both
      // ends.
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

/** The horizon between the sky and the trees, from the window's lower edge upwards. */
const horizons: Record<Outlook, (random: () => number, x: number, width: number, bottom: number) => string> =
  {
    // Calls random five times, while the other outlooks never do, so changing the outlook also
    // changes later random details of the same scene.
    towers: (random, x, width, bottom) =>
      Array.from({ length: 5 }, (_, index) => {
        const tall = 50 + random() * 110;
        const part = (width - 28) / 5;
        return box(x + 14 + index * part, bottom - 34 - tall, part - 9, tall, '#b7cdd6', { opacity: 0.8 });
      }).join(''),
    // The shares of the width add up to 1 and the vertical steps cancel out (-110 - 70 + 50 - 90 +
    // 100 + 120 = 0), which brings each outline back to the lower edge.
    hills: (_, x, width, bottom) =>
      shape(
        `M${x} ${bottom}v-110l${width * 0.22} -70 ${width * 0.2} 50 ${width * 0.26} -90 ${width * 0.32} 100v120z`,
        '#a9c3c4',
      ) +
      shape(`M${x} ${bottom}v-70q${width * 0.3} -70 ${width * 0.55} -20t${width * 0.45} -30v120z`, '#9dbba6'),
    // The water starts at bottom - 98 and is painted over the far shore, whose straight underside
    // lies at bottom - 94 and is hidden that way.
    lake: (_, x, width, bottom) =>
      shape(
        `M${x} ${bottom - 96}q${width * 0.3} -34 ${width * 0.6} -8t${width * 0.4} -10v20h${-width}z`,
        '#9dbba6',
      ) +
      box(x, bottom - 98, width, 98, '#a5cbd8') +
      line(
        `M${x + width * 0.2} ${bottom - 76}h${width * 0.3}M${x + width * 0.55} ${bottom - 60}h${width * 0.25}`,
        '#ffffff',
        3,
        {
          opacity: 0.6,
        },
      ),
  };

export function windowView(
  { colors, random, outlook = 'towers' }: Scene,
  x = 70,
  width = 270,
  bottom = 520,
): string {
  // The upper edge is fixed, so bottom alone sets the height and must be greater than 90; the
  // default of 520 gives 430.
  const top = 90;
  const height = bottom - top;
  // Painted from far to near: sky, clouds, horizon, two rows of trees, then the glazing bars and
  // the glare on the pane.
  return [
    round(x - 10, top - 10, width + 20, height + 20, 4, tone(colors.wall, 0.7)),
    box(x, top, width, height, 'url(#sky)'),
    oval(x + width * 0.7, top + 80, 60, 14, '#ffffff', { opacity: 0.8 }),
    oval(x + width * 0.32, top + 130, 46, 11, '#ffffff', { opacity: 0.7 }),
    horizons[outlook](random, x, width, bottom),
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
