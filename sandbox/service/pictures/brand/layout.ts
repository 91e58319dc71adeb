import { scene } from '../scene';
import { box, gradient, line, oval, picture, round, shape, tag, words } from '../svg';

/** The brand's colours. */
export const INK = '#4a3a2a';
export const SOFT = '#7a6650';
export const ORANGE = '#f3a040';
export const DEEP = '#e07b1f';
export const CREAM = '#fff8ec';
export const PALE = '#fdebd0';

export const WIDTH = 750;

type Anchor = 'start' | 'middle' | 'end';

/** Lines of text under each other; "#" begins a new one. */
export const lines = (
  text: string,
  x: number,
  y: number,
  size: number,
  fill: string,
  {
    anchor = 'start',
    weight = 400,
    leading = 1.6,
  }: { anchor?: Anchor; weight?: number; leading?: number } = {},
) =>
  text
    .split('#')
    .map((part, index) =>
      words(part, x, y + index * size * leading, size, fill, {
        'text-anchor': anchor,
        'font-weight': weight,
      }),
    )
    .join('');

/** A page's title: a short rule, large words, and a line that goes on. */
export const heading = (title: string, text: string, y: number, fill = INK, soft = SOFT) =>
  [
    round(60, y - 74, 56, 8, 4, ORANGE),
    words(title, 58, y, 54, fill, { 'font-weight': 700 }),
    lines(text, 60, y + 50, 27, soft),
  ].join('');

/** The same in the middle of the page. */
export const middleHeading = (title: string, text: string, y: number, fill = INK, soft = SOFT) =>
  [
    words(title, WIDTH / 2, y, 46, fill, { 'text-anchor': 'middle', 'font-weight': 700 }),
    lines(text, WIDTH / 2, y + 46, 25, soft, { anchor: 'middle' }),
    round(WIDTH / 2 - 28, y + 70 + text.split('#').length * 10, 56, 6, 3, ORANGE),
  ].join('');

export const card = (x: number, y: number, width: number, height: number, fill = '#ffffff') =>
  round(x + 3, y + 8, width - 6, height, 22, '#f0dfc4') + round(x, y, width, height, 22, fill);

/** A small picture with its name and a line under it. */
export const tile = (name: string, title: string, text: string, x: number, y: number, width: number) => {
  const height = width * 0.66;
  return [
    card(x, y, width, height + (text ? 118 : 76)),
    scene(name, { x, y, width, height, radius: 22 }),
    box(x, y + height - 22, width, 22, '#ffffff', { opacity: 0 }),
    words(title, x + 22, y + height + 48, 29, INK, { 'font-weight': 700 }),
    text ? words(text, x + 22, y + height + 88, 22, SOFT) : '',
  ].join('');
};

/** A large number with what it counts. */
export const figure = (number: string, unit: string, label: string, x: number, y: number, fill = DEEP) =>
  tag(
    'text',
    {
      x,
      y,
      fill,
      'text-anchor': 'middle',
      'font-family': 'Noto Sans CJK SC, sans-serif',
      'font-weight': 700,
    },
    tag('tspan', { 'font-size': 66 }, number),
    tag('tspan', { 'font-size': 26, dx: 6 }, unit),
  ) + words(label, x, y + 44, 24, SOFT, { 'text-anchor': 'middle' });

export const pill = (text: string, x: number, y: number, fill = ORANGE, ink = '#ffffff', size = 24) => {
  const width = text.length * size + size * 1.6;
  return (
    round(x, y, width, size * 1.9, size, fill) +
    words(text, x + width / 2, y + size * 1.3, size, ink, { 'text-anchor': 'middle', 'font-weight': 600 })
  );
};

export const tick = (x: number, y: number, size = 16, fill = ORANGE) =>
  oval(x, y, size, size, fill) +
  line(
    `M${x - size * 0.45} ${y}l${size * 0.32} ${size * 0.34} ${size * 0.56} ${-size * 0.62}`,
    '#ffffff',
    size * 0.2,
  );

export const playMark = (x: number, y: number, size = 44) =>
  oval(x, y, size, size, '#231f1c', { opacity: 0.45 }) +
  oval(x, y, size, size, 'none', { stroke: '#ffffff', 'stroke-width': 4 }) +
  shape(`M${x - size * 0.28} ${y - size * 0.42}v${size * 0.84}l${size * 0.74} ${-size * 0.42}z`, '#ffffff');

/** The invitation under a long page. */
export const backToTop = (y: number, fill = SOFT) =>
  line(`M${WIDTH / 2 - 16} ${y - 34}l16 -14 16 14`, fill, 5) +
  words('轻触回到顶部', WIDTH / 2, y, 24, fill, { 'text-anchor': 'middle' });

/** A page of the brand on its own background. `fades` are gradients that its parts use. */
export const page = (height: number, fades: string[], ...parts: string[]) =>
  picture(
    WIDTH,
    height,
    [gradient('page', 'down', [0, CREAM], [1, '#ffffff']), ...fades],
    box(0, 0, WIDTH, height, 'url(#page)'),
    ...parts,
  );

export const middle = { 'text-anchor': 'middle' };

/** A picture on the brand's light background; its parts may use the gradients named here. */
export const sheet = (width: number, height: number, ...parts: string[]) =>
  picture(
    width,
    height,
    [
      gradient('sheet', 'down', [0, '#ffffff'], [0.5, CREAM], [1, '#ffffff']),
      gradient('warm', 'right', [0, '#f7b04a'], [1, '#ee7f2d']),
      gradient('shade', 'down', [0, '#2a1c10', 0], [0.5, '#2a1c10', 0], [1, '#2a1c10', 0.6]),
    ],
    box(0, 0, width, height, 'url(#sheet)'),
    ...parts,
  );
