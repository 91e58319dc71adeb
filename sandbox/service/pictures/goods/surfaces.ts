/*
 * Builds SVG patterns that show floor and wall materials as they are laid. A category's function
 * turns a SKU's colour, its model and the chosen craft into one repeatable tile, and `surface`
 * wraps that tile in a pattern which other shapes refer to by id.
 */
import type { Sku } from '../../solution/catalogue/skus';
import { box, line, oval, tag, tone } from '../svg';
import { times } from './Look';

/**
 * One repeat of the pattern. What is drawn past its width or height is cut off, so lines have to
 * meet again at opposite edges.
 */
interface Tile {
  width: number;
  height: number;
  content: string;
  turn?: number;
}

const joints = (path: string, color: string) => line(path, tone(color, -0.2), 2.5);

/**
 * Two rows make one repeat, with the lower row's joint moved by half a plank. A step of 44 gives
 * planks 308 long and a tile 88 high.
 */
const planks = (color: string, width: number, height: number): Tile => ({
  width,
  height: height * 2,
  content:
    box(0, height, width / 2, height, tone(color, 0.08)) +
    joints(`M0 0H${width}M0 ${height}H${width}M0 0v${height}M${width / 2} ${height}v${height}`, color),
});

function woodFloor({ color: { hex }, model }: Sku, craft: number): Tile {
  const step = [44, 34, 56][model];
  if (craft === 0) return planks(hex, step * 7, step);
  // The planks slant down in the left half and up in the right. Craft 1 offsets the two halves by
  // half a step, and later crafts let them meet at an upright seam.
  const half = step * 2;
  const shift = craft === 1 ? step / 2 : 0;
  const slants = times(4, (n) =>
    joints(`M0 ${(n - 2) * step}l${half} ${half}m0 ${shift}l${half} ${-half}`, hex),
  );
  return {
    width: half * 2,
    height: step,
    content:
      box(half, 0, half, step, tone(hex, 0.1)) +
      slants +
      (shift ? '' : joints(`M0 0v${step}M${half} 0v${step}`, hex)),
  };
}

function tile({ color: { hex }, model }: Sku, craft: number): Tile {
  const size = [170, 220, 130][model];
  // The specks are scattered by remainders instead of chance, so the same tile comes out each
  // time.
  const grain = [
    '',
    line(`M10 ${size * 0.8}q60 -70 110 -50t90 -80M40 ${size * 1.8}q50 -20 80 -70`, tone(hex, -0.12), 3),
    times(22, (n) =>
      oval((n * 47) % size, (n * 83) % (size * 2), 3 + (n % 4), 3, tone(hex, n % 2 ? -0.3 : 0.5)),
    ),
  ][model];
  const grid = joints(
    `M0 0H${size}M0 ${size}H${size}M0 0v${size}M${craft === 1 ? size / 2 : 0} ${size}v${size}`,
    hex,
  );
  return { width: size, height: size * 2, content: grain + grid, turn: craft === 2 ? 45 : 0 };
}

function wallTile({ color: { hex }, model }: Sku, craft: number): Tile {
  const [width, height] = [
    [180, 90],
    [56, 56],
    [34, 130],
  ][model];
  // Half a tile of offset for the second row: 180 wide gives 90. At 0 the joints of both rows line
  // up.
  const shift = craft === 1 ? width / 2 : 0;
  const path = `M0 0H${width}M0 ${height}H${width}M0 0v${height}M${shift} ${height}v${height}`;
  return { width, height: height * 2, content: line(path, tone(hex, 0.6), 4) };
}

const motif = (size: number, content: string): Tile => ({ width: size, height: size, content });

const tiles: Record<string, (sku: Sku, craft: number) => Tile> = {
  woodFloor,
  tile,
  wallTile,
  paint: ({ color: { hex }, model }) =>
    motif(90, model === 2 ? line('M8 30q20 -14 40 -2M44 72q18 -12 36 -2', tone(hex, -0.035), 9) : ''),
  wallpaper: ({ color: { hex }, model }) => {
    const ink = tone(hex, -0.09);
    return motif(
      44,
      [box(0, 0, 14, 44, ink), oval(22, 22, 5, 5, ink), line('M22 0L44 22L22 44L0 22z', ink, 2)][model],
    );
  },
  border: ({ color: { hex }, model }) =>
    motif(
      60,
      ['', line('M0 16H60M0 44H60', tone(hex, 0.5), 5), line('M0 48H48V12H14V34H32', tone(hex, 0.5), 5)][
        model
      ],
    ),
};

/** The pattern of a floor or wall material as it is laid. `squeeze` below 1 lays it flat. */
export function surface(id: string, sku: Sku, craftId: number | undefined, squeeze = 1): string {
  // An absent or foreign craft gives -1, which is raised to 0, so the category's first craft is
  // laid.
  const craft = Math.max(
    0,
    sku.category.crafts.findIndex((entry) => entry.craftId === craftId),
  );
  const { width, height, content, turn = 0 } = tiles[sku.category.key](sku, craft);
  // The base colour reaches 1 past the tile on each side, so that no hairlines show between
  // repeats. The transform turns the tile first and flattens it afterwards, as a floor seen at an
  // angle needs.
  return tag(
    'pattern',
    {
      id,
      width,
      height,
      patternUnits: 'userSpaceOnUse',
      patternTransform: `scale(1 ${squeeze}) rotate(${turn})`,
    },
    box(-1, -1, width + 2, height + 2, sku.color.hex),
    content,
  );
}
