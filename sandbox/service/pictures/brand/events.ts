/*
 * Draws company events as SVG scenes: a gallery, a ceremony, a feast or a family portrait. The
 * part of the name before the hyphen picks the painter, and the whole name feeds the source of
 * random numbers handed to it. Painters take those numbers one after another, so an extra draw in
 * the middle shifts the values that follow. Each returns one string in which later parts cover
 * earlier ones, framed with a shared set of gradients.
 */
import { plant } from '../furniture';
import { palettes } from '../palettes';
import { at, box, chance, gradient, line, oval, picture, round, shape, tag, tone, words } from '../svg';
import { person } from './people';

/**
 * Many coordinates below are written out for 1200 by 800, so changing these constants alone
 * doesn't rescale the scenes.
 */
const WIDTH = 1200;
const HEIGHT = 800;

/**
 * Every event picture carries the whole set, whichever of the ids its painter uses.
 */
const definitions = [
  gradient('wall', 'down', [0, '#f7f3ec'], [1, '#e9e1d4']),
  gradient('ground', 'down', [0, '#cfae86'], [1, '#b98f63']),
  gradient('sky', 'down', [0, '#9fd0ea'], [1, '#f6f1df']),
  gradient('light', 'down', [0, '#fff3d2', 0.9], [1, '#fff3d2', 0]),
  tag(
    'filter',
    { id: 'soft', x: '-50%', y: '-50%', width: '200%', height: '200%' },
    tag('feGaussianBlur', { stdDeviation: 10 }),
  ),
];

const tints = ['#d08d70', '#5f7d95', '#e3b454', '#7d9a78', '#a8402f', '#8f7fa6', '#3f5670'];

/** A framed painting: hills under a sun, a vase, or shapes. */
function painting(random: () => number, x: number, y: number, width: number, height: number): string {
  // Three separate draws, so two or all of the colours can be the same. The third is used only by
  // the abstract motif.
  const [first, second, third] = [0, 0, 0].map(() => tints[Math.floor(random() * tints.length)]);
  const kind = Math.floor(random() * 3);
  // The canvas inside a frame 14 wide on each side; a painting 250 wide leaves 222.
  const [left, top, wide, high] = [x + 14, y + 14, width - 28, height - 28];
  // All three motifs are built and one is kept. None of them draws random numbers, so the choice
  // doesn't disturb later values. Measures are shares of the canvas: the first hill starts at 0.72
  // of the height, rises by 0.08 and 0.10 to 0.54, and then drops 0.46 to end exactly at the
  // bottom edge.
  const motifs = [
    oval(left + wide * 0.68, top + high * 0.3, wide * 0.13, wide * 0.13, second) +
      shape(
        `M${left} ${top + high * 0.72}q${wide * 0.25} ${-high * 0.3} ${wide * 0.5} ${-high * 0.08}t${wide * 0.5} ${-high * 0.1}v${high * 0.46}h${-wide}z`,
        first,
      ) +
      shape(
        `M${left} ${top + high * 0.88}q${wide * 0.3} ${-high * 0.2} ${wide * 0.6} ${-high * 0.04}t${wide * 0.4} ${-high * 0.06}v${high * 0.22}h${-wide}z`,
        tone(first, -0.25),
      ),
    shape(
      `M${left + wide * 0.36} ${top + high * 0.56}h${wide * 0.28}l${wide * 0.06} ${high * 0.3}h${-wide * 0.4}z`,
      first,
    ) +
      [-0.2, 0, 0.2]
        .map(
          (lean) =>
            line(
              `M${left + wide / 2} ${top + high * 0.58}q${wide * lean * 0.4} ${-high * 0.14} ${wide * lean} ${-high * 0.3}`,
              '#6f8c62',
              5,
            ) + oval(left + wide * (0.5 + lean), top + high * 0.26, wide * 0.09, wide * 0.09, second),
        )
        .join(''),
    box(left + wide * 0.12, top + high * 0.14, wide * 0.4, high * 0.46, first) +
      oval(left + wide * 0.62, top + high * 0.56, wide * 0.24, wide * 0.24, second, { opacity: 0.85 }) +
      line(`M${left + wide * 0.16} ${top + high * 0.86}L${left + wide * 0.84} ${top + high * 0.2}`, third, 8),
  ];
  return [
    box(x + 6, y + 10, width, height, '#000000', { opacity: 0.16 }),
    box(x, y, width, height, '#6b5138'),
    box(left, top, wide, high, '#fbf6ec'),
    motifs[kind],
  ].join('');
}

/** Visitors before the paintings of a gallery. */
function gallery(random: () => number, name: string): string {
  // Shuffling changes the order but not the sum of 810, so with two gaps of 80 the row always
  // spans 110 to 1080.
  const widths = [250, 330, 230].sort(() => random() - 0.5);
  let x = 110;
  const works = widths.map((width) => {
    const height = 220 + random() * 90;
    // Keeps this painting's left edge, because x moves on to the next one before the shapes are
    // built.
    const left = x;
    x += width + 80;
    return (
      shape(`M${left + width / 2 - 30} 60h60l90 460h-240z`, 'url(#light)', { opacity: 0.5 }) +
      painting(random, left, 330 - height / 2, width, height) +
      box(left + width + 14, 400, 34, 24, '#ffffff')
    );
  });
  // The index is part of each visitor's name, so no two in a picture share one. Only the third
  // faces the viewer.
  const visitors = [0, 1, 2, 3].map((index) =>
    person(
      `${name}${index}`,
      190 + index * 250 + random() * 70,
      736 + (index % 2) * 30,
      330 + random() * 40,
      {
        isFromBehind: index !== 2,
      },
    ),
  );
  // The white skirting follows the floor to cover the seam at y 600.
  return [
    box(0, 0, WIDTH, 600, 'url(#wall)'),
    box(0, 40, WIDTH, 10, '#4d4a46'),
    ...works,
    box(0, 600, WIDTH, 200, 'url(#ground)'),
    box(0, 588, WIDTH, 14, '#ffffff'),
    at(60, 700, plant(palettes.modern, 260)),
    ...visitors,
  ].join('');
}

/**
 * The point is the middle of the balloon; the string starts 40 lower, at its bottom edge.
 */
const balloon = (x: number, y: number, color: string) =>
  line(`M${x} ${y + 40}q8 40 -4 90`, '#cbb89d', 2) +
  oval(x, y, 32, 40, color) +
  oval(x - 10, y - 14, 8, 11, '#ffffff', { opacity: 0.5 });

/**
 * The longest has eight characters, about 688 wide at size 86, within a frame of 788.
 */
const slogans = ['开工大吉', '好邻居 一起开工', '新家 新生活', '精工细作 高效交付'];

/** Builders and owners before the stage on the day when work begins. */
function ceremony(random: () => number, name: string): string {
  const slogan = slogans[Math.floor(random() * slogans.length)];
  const color = ['#d9523b', '#e98a2b', '#c8402f'][Math.floor(random() * 3)];
  // Six or seven people, spread evenly from x 150 to 1050. The spacing divides by count - 1, so
  // there must be at least two.
  const count = 6 + Math.floor(random() * 2);
  const row = Array.from({ length: count }, (_, index) =>
    person(
      `${name}${index}`,
      150 + (index * 900) / (count - 1),
      700 + (index % 2) * 26,
      270 + random() * 30,
      {
        ...(index % 3 === 1 ? { helmet: '#f2c043', cloth: '#f08a2e' } : {}),
      },
    ),
  );
  return [
    box(0, 0, WIDTH, 560, 'url(#sky)'),
    ...[60, 230, 800, 980].map((x, index) => {
      // Gives heights of 240, 310, 380 and 290. The ground starts at 510 and hides the foot of
      // each house, which ends at 520.
      const high = 240 + ((index * 70) % 160);
      return (
        box(x, 520 - high, 150, high, '#d9cbb6') +
        Array.from({ length: 12 }, (_, pane) =>
          box(x + 16 + (pane % 3) * 42, 540 - high + Math.floor(pane / 3) * 52, 28, 32, '#a9c6d2'),
        ).join('')
      );
    }),
    box(0, 510, WIDTH, 290, '#d8c4a6'),
    round(190, 90, 820, 300, 10, color),
    box(206, 106, 788, 268, 'none', { rx: 6, stroke: '#ffe2ae', 'stroke-width': 4 }),
    words(slogan, 600, 244, 86, '#fff3d6', { 'text-anchor': 'middle', 'font-weight': 700 }),
    words('Kelvra · Tavora整装', 600, 326, 36, '#ffe2ae', { 'text-anchor': 'middle' }),
    shape('M130 560H1070L1130 620H70z', '#b8483a'),
    box(70, 620, 1060, 26, '#96382d'),
    ...[100, 150, 1050, 1102].map((x, index) =>
      balloon(x, 200 + (index % 2) * 70, ['#f3a040', '#e9655a', '#7fb2c9', '#f2c043'][index]),
    ),
    line('M230 600q370 60 740 0', '#d9382c', 16),
    ...row,
  ].join('');
}

/** Neighbours around a long table in the garden of their community. */
function feast(random: () => number, name: string): string {
  // The row's y is part of each name, so guests of different rows would not share one. The table
  // is painted after them and hides their lower part.
  const guests = (y: number, count: number, height: number) =>
    Array.from({ length: count }, (_, index) =>
      person(`${name}${y}${index}`, 190 + (index * 820) / (count - 1), y, height + random() * 24),
    );
  return [
    box(0, 0, WIDTH, 470, 'url(#sky)'),
    shape('M0 470q160 -150 330 -60t360 -40 510 20v120H0z', '#9fc08f'),
    box(0, 450, WIDTH, 350, '#b9cf9d'),
    line('M0 140H1200', '#8a6a4c', 4),
    ...Array.from({ length: 9 }, (_, index) => {
      const x = 60 + index * 135;
      return (
        oval(x, 172 + (index % 2) * 14, 24, 30, index % 2 ? '#f3a040' : '#e9655a') +
        oval(x, 166, 8, 12, '#fff3d2')
      );
    }),
    ...guests(600, 6, 290),
    shape('M110 540H1090L1140 650H60z', '#fdf8ee'),
    box(60, 650, 1080, 60, '#eadfca'),
    ...Array.from({ length: 8 }, (_, index) => {
      // Eight plates from x 150 to 1046 stay within the table top.
      const x = 150 + index * 128;
      const dish = ['#d9523b', '#e3b454', '#7d9a78', '#c98f5a'][Math.floor(random() * 4)];
      return oval(x, 598, 46, 17, '#ffffff') + oval(x, 592, 32, 13, dish);
    }),
  ].join('');
}

/** A family before the photographer's screen, in their new home. */
const portrait = (_: () => number, name: string) =>
  [
    box(0, 0, WIDTH, 620, 'url(#wall)'),
    box(0, 600, WIDTH, 200, 'url(#ground)'),
    shape('M250 60H950V600Q960 700 1010 760H190Q240 700 250 600z', '#d9c3a3'),
    box(236, 44, 728, 22, '#8a6a4c', { rx: 8 }),
    at(110, 720, plant(palettes.cream, 300)),
    ...[520, 500, 330, 380].map((height, index) =>
      person(
        `${['man', 'woman', 'girl', 'boy'][index]}-${name}`,
        [470, 680, 580, 800][index],
        index < 2 ? 700 : 740,
        height,
      ),
    ),
  ].join('');

/**
 * The portrait takes no random numbers, so its numbered versions can differ only through the names
 * passed to person.
 */
const kinds: Record<string, (random: () => number, name: string) => string> = {
  gallery,
  ceremony,
  feast,
  portrait,
};

/** "gallery-2", "ceremony-5", "feast-1" or "portrait-1": each number shows the event from another side. */
export function event(name: string): string {
  // An unknown kind is drawn as a ceremony.
  const draw = kinds[name.split('-')[0]] ?? ceremony;
  // The number is never parsed; it matters only as part of the name given to chance and to the
  // people.
  return picture(WIDTH, HEIGHT, definitions, draw(chance(name), name));
}
