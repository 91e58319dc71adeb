/*
 * Paints six kinds of landscape as SVG text from a `Canvas`, which gives the size, a palette and
 * the varying numbers. Each exported function joins its layers from back to front, so the order in
 * the returned list decides what covers what. Positions are mostly fractions of the width and
 * height, which lets a scene fit different formats. Palette entries are taken by index up to 5, so
 * a canvas needs six colours.
 */
import { box, gradient, line, oval, shape, tag, tone } from '../svg';
import { below, type Canvas, points, times } from './Canvas';

const seal = (x: number, y: number) =>
  box(x, y, 30, 30, '#b8352b', { rx: 3 }) +
  line(`M${x + 7} ${y + 8}h16m-8 0v15m-8 -7h16m-16 7h16`, '#f6e9dc', 2);

/** Short brush strokes; one path for each colour keeps the picture small. */
function dabs(
  { w, between }: Canvas,
  colors: string[],
  count: number,
  y: (x: number) => number,
  tilt: number,
) {
  // Strokes may start up to 20 left of the picture, so that the edge isn't left bare. They lean
  // upwards more than down, by `tilt` against a third of it.
  const stroke = () => {
    const x = between(-20, w);
    return `M${points(x, y(x))}l${points(between(10, 34), between(-tilt, tilt / 3))}`;
  };
  return colors.map((color) => line(times(count, stroke), color, between(5, 9), { opacity: 0.5 })).join('');
}

export function peaks(canvas: Canvas): string {
  const { w, h, colors, between } = canvas;
  const range = (index: number) => {
    // Drawn once for each range: `rise` runs for every point of the outline and needs the same
    // phase and width throughout.
    const [phase, width] = [between(0, 9), between(60, 100)];
    const foot = h * (0.44 + index * 0.12);
    // The first two ranges span the picture. Range 2 is highest at the right edge and range 3 at
    // the left; each sinks to nothing about 0.68 of the width away, which leaves the middle open.
    const side = (x: number) => (index < 2 ? 1 : Math.max(0, 1.3 - (1.9 * (index % 2 ? x : w - x)) / w));
    // The sum stays between 0.06 and 1.14, so a ridge never dips below its foot.
    const rise = (x: number) =>
      0.6 + 0.34 * Math.sin(x / width + phase) + 0.16 * Math.sin(x / 31 + phase * 2) + 0.04 * Math.sin(x / 9);
    const color = colors[2 + index];
    return (
      gradient(`mist${index}`, 'down', [0, color], [0.32 + index * 0.12, colors[0], 0.9], [1, colors[0], 0]) +
      shape(
        below(canvas, (x) => foot - h * 0.27 * rise(x) * side(x)),
        `url(#mist${index})`,
      )
    );
  };
  const bird = () => `M${points(between(0.15, 0.45) * w, between(0.08, 0.18) * h)}q7 -6 12 2q5 -8 12 -4`;
  return [
    oval(w * 0.72, h * 0.16, 38, 38, colors[1], { opacity: 0.85 }),
    times(4, range),
    line(times(5, bird), colors[5], 2),
    shape(`M${points(w * 0.58, h * 0.87)}q46 22 96 -4l-30 3q-10 -20 -32 0z`, colors[5]),
    line(`M${points(w * 0.58 + 20, h * 0.87)}v-16m-8 -10l22 46`, colors[5], 3),
    line(
      times(5, (row) => `M${points(w * between(0.48, 0.66), h * 0.9 + row * 9)}h70`),
      colors[3],
      1.2,
    ),
    seal(30, h - 64),
  ].join('');
}

export function field(canvas: Canvas): string {
  const { w, h, colors, between } = canvas;
  const [haze, sky, sun, near, grass, dark] = colors;
  // A pure function of index and x, so slopes, brush strokes and trees that use the same index
  // follow the same crest.
  const hill = (index: number) => (x: number) =>
    h * (0.52 + index * 0.12) + Math.sin(x / 170 + index * 2.2 + w) * 24;
  const tree = (index: number) => {
    const x = w * 0.1 + index * between(38, 52);
    const size = between(40, 84);
    // The crown's oval reaches `size` below its centre, so it ends 14 under the crest and the tree
    // doesn't float.
    const y = hill(1)(x) - size + 14;
    const leaf = () =>
      oval(x + between(-12, 12), y + between(-0.7, 0.7) * size, 4, 11, grass, { opacity: 0.55 });
    return oval(x, y, size / 3.4, size, dark) + times(12, leaf);
  };
  // Higher indexes lie lower in the picture and are painted later, so near slopes cover far ones.
  // The strokes start at least 8 below the crest.
  const slope = (color: string, index: number) =>
    shape(below(canvas, hill(index)), color) +
    dabs(
      canvas,
      [tone(color, 0.3), tone(color, -0.16), near],
      90,
      (x) => hill(index)(x) + between(8, h * 0.25),
      4 + index * 8,
    );
  return [
    gradient('sky', 'down', [0, sky], [0.9, haze]),
    box(0, 0, w, h * 0.6, 'url(#sky)'),
    dabs(canvas, [tone(sky, 0.4), haze, tone(sky, 0.15)], 110, () => between(0, h * 0.5), 6),
    times(4, (ring) =>
      oval(w * 0.68, h * 0.3, 44 + ring * 22, 44 + ring * 22, sun, { opacity: ring ? 0.2 : 1 }),
    ),
    [tone(grass, 0.35), near, grass, tone(grass, -0.2)].map(slope).join(''),
    times(4, tree),
    times(70, () => oval(between(0, w), between(0.8, 1) * h, between(3, 7), 4, canvas.pick([sun, haze]))),
  ].join('');
}

export function pond(canvas: Canvas): string {
  const { w, h, colors, between } = canvas;
  const [light, petal, glow, water, leaf, dark] = colors;
  // From index 0 to 26 the pads move down from 0.14 to 0.92 of the height and grow from 26 to
  // about 73, so nearer ones are larger and overlap those behind. Every third pad carries a
  // flower.
  const lily = (index: number) => {
    const y = h * (0.14 + index * 0.03);
    const x = between(0.05, 0.95) * w;
    const size = 26 + index * 1.8;
    // Seven petals fan out from -72 to 72 degrees in steps of 24, turned around the centre of the
    // pad.
    const petals = times(7, (n) =>
      oval(x, y - size * 0.26, size * 0.1, size * 0.28, tone(petal, n % 2 ? 0.4 : -0.05), {
        transform: `rotate(${points(n * 24 - 72, x, y)})`,
      }),
    );
    return (
      oval(x + 4, y + 7, size, size * 0.32, dark, { opacity: 0.45 }) +
      oval(x, y, size, size * 0.32, tone(leaf, between(-0.1, 0.35))) +
      (index % 3 ? '' : petals + oval(x, y - 3, 6, 4, '#f4cf5a'))
    );
  };
  return [
    gradient('water', 'down', [0, light], [0.55, water], [1, dark]),
    box(0, 0, w, h, 'url(#water)'),
    dabs(canvas, [light, glow, water, tone(water, -0.2), glow], 170, () => between(0, h), 3),
    times(27, lily),
  ].join('');
}

export function waves({ w, h, colors }: Canvas): string {
  const crest = (x: number, y: number, color: string) =>
    times(4, (ring) =>
      oval(x, y, 66 - ring * 15, 66 - ring * 15, color, { stroke: '#f7f0e0', 'stroke-width': 2.5 }),
    );
  // May be a fraction; `times` rounds the count up. The index stays below `rows` even so, which
  // keeps the colour index at 5 or less. At a height of 720 there are 12 rows, three for each of
  // the colours 2 to 5.
  const rows = (h * 0.5) / 36 + 2;
  // Odd rows shift by half of the 124 spacing, and each row covers the lower part of the one
  // above, which leaves the scale pattern.
  const row = (index: number) =>
    times(w / 124 + 1, (column) =>
      crest(
        column * 124 + (index % 2) * 62,
        h * 0.58 + index * 36,
        colors[2 + Math.floor((index / rows) * 4)],
      ),
    );
  const cloud = (x: number, y: number) =>
    line(`M${points(x * w, y * h)}h150m-100 20h160`, colors[2], 14, { opacity: 0.7 });
  return (
    oval(w * 0.5, h * 0.34, h * 0.19, h * 0.19, colors[1]) +
    cloud(0.1, 0.2) +
    cloud(0.58, 0.33) +
    times(rows, row)
  );
}

export function town({ w, h, colors, between, pick }: Canvas): string {
  const [, light, roof, pale, wall, dark] = colors;
  // The wall is as tall as the whole picture, so it has no visible foot; the rows in front or the
  // bottom edge cut it off. Both roof shapes are 102 wide and overhang the wall by 6 on each side.
  const house = (x: number, y: number) => {
    const pane = (n: number) =>
      box(x + 15 + (n % 3) * 24, y + 18 + Math.floor(n / 3) * 34, 12, 19, pick([light, light, dark]));
    return (
      box(x, y, 90, h, tone(pick([pale, wall]), between(-0.12, 0.1))) +
      box(x + 62, y - 38, 10, 30, dark) +
      shape(
        `M${points(x - 6, y + 2)}l${pick(['51 -44 51 44', '20 -34h62l20 34'])}z`,
        tone(roof, between(-0.15, 0.1)),
      ) +
      times(6, pane)
    );
  };
  // Houses stand 94 apart, and `n * 9` lifts each above the one to its left, so the street climbs.
  // Odd rows start 46 further left, and the extra column keeps the right edge filled.
  const street = (row: number) =>
    times(w / 94 + 1, (n) => house(n * 94 - (row % 2) * 46, h * 0.44 + row * 112 + between(-24, 24) - n * 9));
  return [
    times(40, () => oval(between(0, w), between(0, h * 0.4), 1.8, 1.8, light)),
    oval(w * 0.22, h * 0.16, 46, 46, light),
    times((h * 0.56) / 112 + 0.5, street),
  ].join('');
}

export function blossom({ w, h, colors, between, pick }: Canvas): string {
  // Filled while the branches grow and joined only afterwards, so `tree` must be built before this
  // is read. It also puts the flowers above all the wood.
  const flowers: string[] = [];
  const flower = (x: number, y: number) => {
    const [size, color] = [between(5, 10), pick(colors.slice(1, 3))];
    // 1.26 is about a fifth of a full turn in radians, which spreads five petals evenly.
    const petal = (n: number) =>
      oval(x + Math.cos(n * 1.26) * size, y + Math.sin(n * 1.26) * size, size * 0.8, size * 0.8, color);
    return tag('g', { opacity: 0.9 }, times(5, petal), oval(x, y, 3, 3, '#e9b949'));
  };
  // Each branch continues one level down and forks two levels down, never below 0, where it ends.
  // Starting from depth 5 this makes 25 branches. Depths 5 and 4 stay bare, depth 3 has a flower
  // at its tip, and thinner ones have another halfway.
  function branch(x: number, y: number, angle: number, depth: number): string {
    const length = (w + h) * 0.021 * (depth + 2) * between(0.8, 1.15);
    const [endX, endY] = [x + Math.cos(angle) * length, y + Math.sin(angle) * length];
    if (depth < 4) flowers.push(flower(endX + between(-12, 12), endY + between(-12, 12)));
    if (depth < 3) flowers.push(flower((x + endX) / 2, (y + endY) / 2));
    const bend = points((x + endX) / 2 + between(-16, 16), (y + endY) / 2 + between(-16, 16));
    const wood = line(
      `M${points(x, y)}Q${bend} ${points(endX, endY)}`,
      colors[depth > 1 ? 5 : 4],
      2 + depth ** 1.9,
    );
    if (!depth) return wood;
    const fork = branch(endX, endY, angle + (depth % 2 ? 1 : -1) * between(0.6, 0.9), Math.max(0, depth - 2));
    return wood + branch(endX, endY, angle + between(-0.3, 0.3), depth - 1) + fork;
  }
  // The trunk enters from outside the left edge. The angle is negative because y grows downwards,
  // and it's slightly flatter than the picture's diagonal.
  const tree = branch(-10, h * 0.92, -Math.atan2(h, w) * 0.9, 5);
  return (
    oval(w * 0.6, h * 0.36, 170, 170, colors[3], { opacity: 0.7 }) +
    tree +
    flowers.join('') +
    seal(w - 64, h - 64)
  );
}
