/*
 * Paints still lifes, foliage and abstract patterns. Each painter takes a Canvas with the size,
 * colours and random helpers, and returns SVG markup as one string. Later pieces cover earlier
 * ones, so the order of the parts is their depth. The random helpers draw in sequence, so adding
 * or moving a call to between or pick can alter what follows it in the same painting.
 */
import { box, line, oval, shape, tag, tone } from '../svg';
import { below, type Canvas, points, times } from './Canvas';

/**
 * Two mirrored curves run from stalk to tip and back along the x axis, then turn about the stalk,
 * so x and y are where the leaf is attached. Angle 0 points right and -90 straight up.
 */
const leaf = (x: number, y: number, angle: number, size: number, color: string) =>
  shape(`M0 0q${points(size / 2, -size / 3, size, 0)}q${points(-size / 2, size / 3, -size, 0)}`, color, {
    transform: `translate(${points(x, y)}) rotate(${Math.round(angle)})`,
  });

/**
 * The two halves are drawn apart so that the right one can have its own tone. Each starts at the
 * middle of the base, swells and narrows to neck, which is half the width of the opening. Ending
 * at x - 1 makes the right half lap over the left at the rim.
 */
function vase(x: number, base: number, width: number, height: number, neck: number, color: string): string {
  const side = (sign: number) =>
    `M${points(x, base)}h${points(sign * width * 0.6)}C${points(x + sign * width * 1.3, base - height * 0.5, x + sign * neck, base - height * 0.6, x + sign * neck, base - height * 0.82)}V${points(base - height)}H${points(x - 1)}z`;
  return (
    oval(x + width * 0.6, base, width * 1.2, 10, '#000000', { opacity: 0.13 }) +
    shape(side(-1), color) +
    shape(side(1), tone(color, -0.08)) +
    oval(x, base - height, neck, 4, tone(color, -0.3))
  );
}

export function bouquet({ w, h, colors, between, pick }: Canvas): string {
  const heads = Array.from({ length: 17 }, (_, n) => {
    // The square root spreads the heads evenly instead of crowding the middle: n = 0 sits in the
    // centre, n = 4 at 0.49 of the way out and n = 16 at 0.97.
    const reach = Math.sqrt(n / 17);
    return [w / 2 + Math.cos(n * 2.4) * reach * w * 0.33, h * 0.35 + Math.sin(n * 2.4) * reach * h * 0.22];
  });
  const bloom = ([x, y]: number[]) => {
    const [size, color] = [between(17, 27), pick(colors.slice(1, 4))];
    const petal = (n: number) =>
      oval(
        x + Math.cos(n * 0.8) * size,
        y + Math.sin(n * 0.8) * size,
        size * between(0.7, 1),
        size * 0.85,
        color,
        { opacity: 0.6 },
      );
    return times(8, petal) + oval(x, y, size / 2.6, size / 2.6, tone(color, -0.45), { opacity: 0.8 });
  };
  const stem = ([x, y]: number[]) =>
    line(`M${points(w / 2, h * 0.7)}Q${points(w / 2, h * 0.5, x, y)}`, colors[5], 3);
  const foliage = ([x, y]: number[]) =>
    leaf(x, y, between(0, 360), between(80, 120), tone(colors[5], between(0, 0.45)));
  // The stems start at 0.7 of the height and the vase's rim is at 0.63, so drawing the vase after
  // them hides their lower ends. The blooms come last, over stems, leaves and rim.
  return [
    times(7, () =>
      oval(between(0, w), between(0, h * 0.7), 190, 150, pick(colors.slice(1, 5)), { opacity: 0.08 }),
    ),
    box(0, h * 0.84, w, h, colors[4], { opacity: 0.25 }),
    ...heads.map(stem),
    ...heads.map(foliage),
    vase(w / 2, h * 0.92, 105, h * 0.29, 42, colors[4]),
    ...heads.map(bloom),
  ].join('');
}

export function vessels({ w, h, colors, between }: Canvas): string {
  const fruit = (x: number, y: number) =>
    oval(x + 16, y + 26, 40, 7, '#000000', { opacity: 0.13 }) +
    oval(x, y, 34, 29, colors[2]) +
    leaf(x, y - 27, -30, 34, '#5f7a55');
  return [
    shape(
      `M${points(w * 0.1, 0)}h${points(w * 0.4)}l${points(w * 0.3, h * 0.7)}h${points(-w * 0.4)}z`,
      '#ffffff',
      { opacity: 0.16 },
    ),
    box(0, h * 0.7, w, h, colors[1]),
    line(`M${points(w * 0.48, h * 0.3)}q10 -80 70 -120`, '#5f6a4f', 3),
    times(6, (n) => leaf(w * 0.48 + n * n * 2.2, h * 0.3 - 20 - n * 19, n % 2 ? 10 : -130, 44, '#7a8c68')),
    vase(w * 0.48, h * 0.78, w * 0.1, h * 0.5, 16, colors[4]),
    vase(w * 0.26, h * 0.82, w * 0.13, h * between(0.28, 0.36), 40, colors[3]),
    vase(w * 0.7, h * 0.81, w * 0.11, h * between(0.22, 0.4), 24, colors[5]),
    fruit(w * 0.5, h * 0.85),
    fruit(w * 0.63, h * 0.89),
  ].join('');
}

export function tiles({ w, h, colors, between, pick }: Canvas): string {
  const columns = w > h ? 6 : 4;
  // A 900 by 600 picture gets 6 columns of 150 and 4 rows. One of 600 by 800 gets 4 columns and
  // ceil(5.33) = 6 rows, the last running past the lower edge.
  const size = w / columns;
  const forms = [
    'M-1 -1h2a2 2 0 0 1 -2 2z',
    'M-1 1a1 1 0 0 1 2 0zm0 -1a1 1 0 0 1 2 0z',
    'M-1 -1l2 2h-2z',
    'M-.7 0a.7 .7 0 1 0 0 -.01z',
    'M-1 1q0 -2 2 -2q0 2 -2 2z',
  ];
  return times(columns * Math.ceil(h / size), (n) => {
    const ground = pick(colors);
    const centre = points(((n % columns) + 0.5) * size, (Math.floor(n / columns) + 0.5) * size);
    // The extra 0.5 makes a tile of 150 come out 151 wide, so neighbours overlap and no hairline
    // shows between them.
    const transform = `translate(${centre}) scale(${size / 2 + 0.5}) rotate(${Math.floor(between(0, 4)) * 90})`;
    return tag(
      'g',
      { transform },
      box(-1, -1, 2, 2, ground),
      shape(pick(forms), pick(colors.filter((color) => color !== ground))),
    );
  });
}

export function bands({ w, h, colors, between }: Canvas): string {
  // Fourteen faint boxes, each slightly shifted, build up to about 91% cover where they all
  // overlap (1 - 0.84^14) and thin out at the rims, which gives the soft edge. top and height are
  // fractions of h.
  const band = (top: number, height: number, color: string) =>
    times(14, () =>
      box(w * 0.07 + between(-12, 12), h * top + between(-10, 10), w * 0.86, h * height, color, {
        rx: 16,
        opacity: 0.16,
      }),
    ) +
    line(
      times(
        40,
        () => `M${points(between(0.08, 0.7) * w, h * (top + between(0, height)))}h${points(w * 0.22)}`,
      ),
      tone(color, 0.3),
      4,
      { opacity: 0.1 },
    );
  return band(0.06, 0.42, colors[1]) + band(0.52, 0.07, colors[3]) + band(0.63, 0.31, colors[4]);
}

export function leaves({ w, h, colors, between }: Canvas): string {
  const frond = (index: number) => {
    const [length, color] = [h * between(0.6, 0.85), colors[3 + (index % 3)]];
    // n runs from 0 to 8, from 0.28 of the stem's length up to its tip, while the leaves shrink
    // from 112 to 56. The two angles lie 55 degrees to either side of straight up.
    const pair = (n: number) =>
      [-145, -35].map((angle) => leaf(0, -length * (0.28 + n * 0.09), angle, 112 - n * 7, color)).join('');
    const transform = `translate(${points(w * (0.36 + index * 0.07), h + 20)}) rotate(${index * 17 - 34})`;
    return tag(
      'g',
      { transform },
      line(`M0 0v${points(-length)}`, color, 4),
      times(9, pair),
      leaf(0, -length, -90, 60, color),
    );
  };
  return (
    oval(w * 0.66, h * 0.27, w * 0.22, w * 0.22, colors[1]) +
    oval(w * 0.22, h * 0.72, w * 0.36, w * 0.42, colors[2]) +
    times(5, frond)
  );
}

export function arches(canvas: Canvas): string {
  const { w, h, colors } = canvas;
  const opening = (inset: number) => {
    // The arch springs at y = w / 2, so its top lies at w / 2 - radius, which equals the inset.
    const radius = w / 2 - inset;
    return `M${points(inset, h - inset * 0.8)}V${points(w / 2)}a${points(radius, radius)} 0 0 1 ${points(radius * 2, 0)}V${points(h - inset * 0.8)}z`;
  };
  // Both outlines run clockwise, so the default fill rule would paint the opening too; evenodd
  // leaves it clear.
  const wall = (inset: number, color: string) =>
    shape(`M0 0h${w}v${h}H0z${opening(inset * w)}`, color, { 'fill-rule': 'evenodd' });
  // The walls go from the smallest opening to the largest, so each later one leaves a rim of the
  // one before in view.
  return [
    box(0, 0, w, h, tone(colors[1], 0.45)),
    oval(w * 0.54, h * 0.42, 62, 62, colors[2]),
    times(3, (n) =>
      shape(
        below(canvas, (x) => h * (0.54 + n * 0.1) + Math.sin(x / 90 + n * 2.4) * 26),
        colors[3 + n],
      ),
    ),
    wall(0.19, colors[2]),
    wall(0.14, colors[1]),
    wall(0.08, colors[0]),
  ].join('');
}
