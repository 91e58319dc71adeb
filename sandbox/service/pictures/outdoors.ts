/*
 * Paints a housing estate from its name. The name feeds a generator that settles the time of day,
 * the facade colour and the row of towers, while clouds, trees, bushes and the sign stand at fixed
 * places. The parts are stacked from the sky forward, so each layer hides the foot of the one
 * behind.
 */
import { box, chance, gradient, line, oval, picture, round, shape, tag, tone } from './svg';

const facades = ['#e7d3b8', '#d9c2a5', '#cfd4d2', '#e4ddd0', '#d3b59a'];

function tower(x: number, width: number, height: number, color: string, base: number): string {
  // A tower 160 wide and 350 high gets 3 columns, floor(300 / 34) = 8 rows and a step of 136 / 3,
  // about 45. Narrow towers keep at least two columns.
  const columns = Math.max(2, Math.round(width / 46));
  const rows = Math.floor((height - 50) / 34);
  const step = (width - 24) / columns;
  // Panes are numbered row by row from the top. Every seventh is lit, starting with index 3.
  const panes = Array.from({ length: rows * columns }, (_, index) => {
    const left = x + 14 + (index % columns) * step;
    const top = base - height + 28 + Math.floor(index / columns) * 34;
    return (
      box(left, top, step - 8, 20, index % 7 === 3 ? '#fbe6ae' : '#9dc0d0') +
      box(left - 2, top + 20, step - 4, 4, tone(color, 0.4))
    );
  });
  return [
    box(x, base - height, width, height, color),
    box(x + width - 18, base - height, 18, height, tone(color, -0.14)),
    box(x - 5, base - height - 12, width + 10, 14, tone(color, -0.25)),
    ...panes,
  ].join('');
}

/**
 * The point is the foot of the trunk, and the rest grows with `size`, apart from the shadow's
 * height.
 */
const tree = (x: number, y: number, size: number, color: string) =>
  [
    oval(x, y + 2, size * 0.6, 8, '#000000', { opacity: 0.15 }),
    line(`M${x} ${y}v${-size}`, '#8a6548', size * 0.12),
    oval(x, y - size * 1.25, size * 0.62, size * 0.66, color),
    oval(x - size * 0.2, y - size * 1.42, size * 0.34, size * 0.34, tone(color, 0.2)),
  ].join('');

/** A residential community: towers among trees, each name with its own skyline. */
export function community(name: string): string {
  // The draws are taken in a fixed order. One more or one fewer shifts the values of all that
  // follow and changes the skyline for the same name.
  const random = chance(name);
  const evening = random() < 0.3;
  const color = facades[Math.floor(random() * facades.length)];
  const towers: string[] = [];
  // Each round moves on by at least 130 + 26, so the loop ends. The last tower may start just
  // before 1130 and run past the right edge at 1200, where the picture cuts it.
  for (let x = 30; x < 1130; ) {
    const width = 130 + random() * 70;
    // The towers stand on 610 while the lawn, painted later, begins at 600 and hides their feet.
    towers.push(tower(x, width, 250 + random() * 260, tone(color, random() * 0.25 - 0.08), 610));
    x += width + 26 + random() * 40;
  }
  return picture(
    1200,
    800,
    [
      evening
        ? gradient('sky', 'down', [0, '#7f9fc6'], [0.6, '#f2c8a8'], [1, '#fbe3bd'])
        : gradient('sky', 'down', [0, '#8cc6ea'], [1, '#eaf5f3']),
      gradient('lawn', 'down', [0, '#93bd7d'], [1, '#74a566']),
      tag('filter', { id: 'soft' }, tag('feGaussianBlur', { stdDeviation: 8 })),
    ],
    box(0, 0, 1200, 800, 'url(#sky)'),
    oval(960, 150, 56, 56, '#fff4cf'),
    ...[0, 1, 2].map((index) =>
      oval(180 + index * 340, 110 + index * 34, 120, 22, '#ffffff', { opacity: 0.7, filter: 'url(#soft)' }),
    ),
    shape('M0 600q160 -90 330 -30t360 -20 510 10v60H0z', '#a9c9b4'),
    ...towers,
    box(0, 600, 1200, 200, 'url(#lawn)'),
    shape('M470 800q70 -120 130 -200h60q30 90 170 200z', '#eadfc9'),
    ...[70, 200, 330, 430, 780, 900, 1030, 1140].map((x, index) =>
      tree(x, 650 + (index % 3) * 34, 62 + (index % 4) * 12, index % 2 ? '#5f9459' : '#78a968'),
    ),
    ...[130, 270, 860, 980].map(
      (x) => oval(x, 748, 54, 26, '#5f9459') + oval(x + 34, 752, 36, 20, '#82b073'),
    ),
    round(560, 560, 130, 46, 6, '#8a6a4c'),
    round(572, 572, 106, 34, 4, '#cfe2e8'),
  );
}
