/*
 * Builds SVG markup for movable goods, from sofas to curtains, with several models in each
 * category. Where a shared piece of furniture serves as a model, the SKU's colour is slipped into
 * a copy of the style's palette; the other models are put together here from basic shapes. Helpers
 * for books, lamps and pots take the height of the surface they stand on or share one origin with
 * their owner, so they can be added to a drawing as strings. The sums run from back to front, and
 * their order decides what hides what.
 */
import * as piece from '../furniture';
import { chair, legs, shadow, tilted } from '../furniture';
import { at, box, chance, line, oval, round, shape, tone } from '../svg';
import { bothSides, type Drawing, type Look, type Models, times } from './Look';

/**
 * The shared pieces read their colours from a palette, so the SKU's colour takes the place of
 * `fabric`. Spreading makes a new object and leaves the style's palette as it was.
 */
const upholstered = ({ color, palette }: Look) => ({ ...palette, fabric: color });
const wooden = ({ color, palette }: Look) => ({ ...palette, wood: color });
/**
 * The tilt grows with the distance from the middle and changes sign with the side: 6.5 at x = 130,
 * -8 at x = -160. It is applied inside the shift, so the pillow turns in place.
 */
const pillow = (x: number, y: number, color: string) =>
  at(x, y, tilted(x / 20, round(-34, -34, 68, 64, 14, color)));

/**
 * In the third model `n % 3` lifts the two middle back cushions by 14, which gives the back a
 * curved outline. In the second, the long seat is painted over the left end of the shared sofa.
 * Arms come after the seats to cover their ends.
 */
const sofa: Models = [
  560,
  220,
  (look) => piece.sofa(upholstered(look), 490),
  (look) =>
    piece.sofa(upholstered(look), 520) +
    round(-262, -72, 196, 96, 18, tone(look.color, -0.12)) +
    round(-262, -100, 196, 84, 20, tone(look.color, 0.2)),
  ({ color, palette }) =>
    shadow(540, 18) +
    times(4, (n) =>
      oval(-168 + n * 112, -126 - (n % 3 ? 14 : 0), 76, 70, tone(color, n % 2 ? -0.04 : -0.09)),
    ) +
    round(-250, -96, 500, 94, 46, tone(color, -0.1)) +
    times(3, (n) => round(-198 + n * 132, -104, 132, 74, 36, tone(color, 0.16))) +
    bothSides((side) => oval(side * 226, -72, 42, 62, color)) +
    oval(-120, -128, 30, 30, palette.accent) +
    pillow(130, -130, palette.cushion),
  ({ color, palette }) =>
    shadow(520, 18) +
    times(15, (n) => line(`M${-224 + n * 32} -184v120`, palette.wood, 7)) +
    line('M-240 -2V-188H240V-2M-240 -46H240', tone(palette.wood, -0.1), 14) +
    times(
      3,
      (n) =>
        round(-212 + n * 142, -166, 138, 80, 14, color) +
        round(-214 + n * 143, -94, 141, 42, 12, tone(color, 0.18)),
    ) +
    bothSides((side) => line(`M${side * 250} -116h${-side * 34}`, palette.wood, 14)) +
    pillow(-160, -120, palette.accent),
];

/**
 * The first model passes the colour as `accent`, not `fabric`. In the second, the parity of `n`
 * gives a button's column and `n < 2` its row, so four buttons form a square grid. The shell of
 * the third is layered from the widest oval inward.
 */
const armchair: Models = [
  200,
  240,
  ({ color, palette }) => piece.armchair({ ...palette, accent: color }),
  ({ color, palette }) =>
    shadow(160) +
    legs(124, 44, palette.wood) +
    shape('M-70 -60L-58 -150L-72 -206Q0 -244 72 -206L58 -150L70 -60z', tone(color, -0.06)) +
    times(4, (n) => oval(n % 2 ? 20 : -20, n < 2 ? -184 : -144, 4, 4, tone(color, -0.3))) +
    round(-62, -92, 124, 48, 14, tone(color, 0.18)) +
    bothSides((side) => round(side * 64 - 14, -116, 28, 72, 14, color)),
  ({ color, palette }) =>
    shadow(150) +
    line('M0 -50V-8M-50 -2L0 -12L50 -2', palette.metal, 8) +
    oval(0, -118, 80, 78, color) +
    oval(0, -124, 62, 58, tone(color, -0.2)) +
    oval(0, -86, 62, 22, tone(color, 0.25)),
];

/**
 * `y` is the surface that the books lie on and `x` their left edge; the pile rises 19 from there.
 */
const books = (x: number, y: number) =>
  round(x, y - 10, 70, 10, 3, '#f4efe6') + round(x + 6, y - 19, 58, 9, 3, '#b8c4c0');

/** A chest of `columns` × `rows` fronts, on legs. */
const chest =
  (width: number, height: number, columns: number, rows: number, front = 0.08): Drawing =>
  ({ color, palette }) =>
    shadow(width + 20) +
    legs(width, 24, tone(color, -0.3)) +
    round(-width / 2, -height, width, height - 22, 6, tone(color, -0.1)) +
    times(columns * rows, (n) => {
      // The 12 is a margin of 6 on both sides. The 36 is 8 above the fronts, 6 below them and 22
      // for the legs. A chest of 260 × 180 with 2 × 3 fronts gets fronts of 124 × 48.
      const [w, h] = [(width - 12) / columns, (height - 36) / rows];
      // Fills row by row. In that same chest, n = 3 is the second column of the second row, at x =
      // 0 and y = -124.
      const [x, y] = [-width / 2 + 6 + (n % columns) * w, -height + 8 + Math.floor(n / columns) * h];
      return (
        round(x + 2, y + 2, w - 4, h - 4, 4, tone(color, front)) +
        oval(x + w / 2, y + h / 2, 5, 4, palette.metal)
      );
    });

/**
 * The top is an ellipse a fifth as high as it is wide, as if seen slightly from above, and a
 * second one 6 lower forms its edge. The foot widens from 0.6 to 1 radius at the floor and comes
 * first, so that the top covers its upper end.
 */
const roundTable = (x: number, radius: number, height: number, color: string) =>
  shape(
    `M${x - radius * 0.3} ${-height}L${x - radius * 0.5} 0q${radius * 0.5} 14 ${radius} 0L${x + radius * 0.3} ${-height}z`,
    tone(color, -0.18),
  ) +
  oval(x, -height + 6, radius, radius * 0.2, tone(color, -0.12)) +
  oval(x, -height, radius, radius * 0.2, tone(color, 0.12));

/**
 * In the last model the higher, smaller table is painted first, so the low one stands in front
 * where they overlap, from x = 4 to 52.
 */
const coffeeTable: Models = [
  290,
  150,
  (look) => piece.coffeeTable(wooden(look)),
  (look) => chest(260, 78, 2, 1)(look) + books(-90, -78),
  ({ color }) =>
    shadow(270) + roundTable(66, 62, 84, tone(color, 0.3)) + roundTable(-40, 92, 56, color) + books(-80, -52),
];

/**
 * Chairs on the far side come before the table and those on the near side after it. The far ones
 * are also shifted up, and in the second model the middle one goes up by 40 instead of 20 to
 * follow the round top.
 */
const diningTable: Models = [
  540,
  250,
  (look) => piece.diningTable(wooden(look), 500),
  (look) =>
    shadow(480, 20) +
    times(3, (n) => at(-150 + n * 150, n === 1 ? -40 : -20, chair(wooden(look)))) +
    roundTable(0, 190, 124, look.color) +
    oval(0, -130, 60, 12, '#ffffff') +
    bothSides((side) => at(side * 210, 8, chair(wooden(look), true))),
  (look) =>
    shadow(540, 20) +
    bothSides(
      (side) => at(side * 90, -26, chair(wooden(look))) + box(side * 170 - 26, -110, 52, 110, look.color),
    ) +
    round(-255, -128, 510, 18, 4, '#f3f1ee') +
    line('M-200 -122l90 6 80 -7M60 -116l120 -7', '#b9b4ad', 2) +
    oval(0, -136, 48, 10, look.palette.accent) +
    bothSides((side) => at(side * 70, 8, chair(wooden(look), true))),
];

/**
 * The headboard goes first, so the mattress hides its lower part from y = -138 down and a
 * headboard needs no neat lower edge there. Pillows come next, then the blanket, which covers
 * their lower edges, and the throw on top of it.
 */
const bedWith =
  (headboard: (color: string) => string): Drawing =>
  ({ color, palette }) =>
    shadow(540, 20) +
    headboard(color) +
    round(-250, -46, 500, 42, 10, tone(color, -0.14)) +
    round(-244, -138, 488, 108, 24, '#fbfaf7') +
    bothSides((side) => round(side * 112 - 88, -180, 176, 64, 24, '#ffffff')) +
    round(-60, -166, 120, 54, 18, palette.accent) +
    shape('M-244 -92Q0 -116 244 -92V-44q0 16 -22 16H-222q-22 0 -22 -16z', tone(color, 0.4)) +
    shape('M-244 -64Q0 -86 244 -64V-40H-244z', palette.cushion);

/**
 * The five pads of the last headboard form an arch: `Math.abs(n - 2)` puts their tops at -242,
 * -266, -290, -266 and -242. They are 108 wide but 104 apart, so no gap shows between them.
 */
const bed: Models = [
  560,
  310,
  (look) => piece.bed(upholstered(look), 500),
  bedWith(
    (color) =>
      shape('M-256 -30V-190Q0 -400 256 -190V-30z', color) +
      line('M-230 -60V-180Q0 -364 230 -180V-60', tone(color, 0.25), 5),
  ),
  bedWith(
    (color) =>
      times(13, (n) => line(`M${-216 + n * 36} -256v200`, tone(color, -0.1), 9)) +
      line('M-250 -4V-262H250V-4', tone(color, -0.22), 16),
  ),
  bedWith((color) =>
    times(5, (n) =>
      round(-262 + n * 104, -290 + Math.abs(n - 2) * 24, 108, 240, 54, tone(color, n % 2 ? -0.06 : 0.04)),
    ),
  ),
];

/**
 * The seams divide the side evenly: three layers on a height of 110 lie at -27.5, -55 and -82.5,
 * and zero layers draw none. The tufts form three rows of five, whose spacing grows from 62 to 74
 * and 86 towards the front, because the top widens in that direction.
 */
const mattressOf =
  (height: number, layers: number): Drawing =>
  ({ color }) =>
    shadow(500, 18) +
    round(-240, -height, 480, height, 18, color) +
    times(layers, (n) => line(`M-236 ${(-height * (n + 1)) / (layers + 1)}h472`, tone(color, 0.45), 5)) +
    shape(`M-238 ${-height + 10}L-170 ${-height - 110}H170L238 ${-height + 10}z`, '#fbfaf7', {
      stroke: '#e2ddd3',
      'stroke-width': 3,
    }) +
    times(15, (n) =>
      oval(
        ((n % 5) - 2) * (62 + Math.floor(n / 5) * 12),
        -height - 84 + Math.floor(n / 5) * 34,
        6,
        3,
        '#d9d3c7',
      ),
    );

/**
 * `y` is the top of the furniture below. The stem ends 30 above it and the globe reaches down to
 * 25, so the globe hides the stem's end.
 */
const tableLamp = (y: number, { palette }: Look) =>
  oval(0, y - 70, 80, 66, '#fff0c9', { opacity: 0.5, filter: 'url(#soft)' }) +
  line(`M0 ${y}v-30`, palette.metal, 5) +
  oval(0, y - 52, 27, 27, '#fffaf0', { stroke: '#eadfc8', 'stroke-width': 2 });

const laptop = (y: number) =>
  round(-56, y - 72, 112, 68, 5, '#33383d') +
  box(-50, y - 66, 100, 56, '#9fc0cf') +
  round(-68, y - 6, 136, 6, 3, '#b9bec2');
/**
 * The board spans y = -132 to -114 and is painted over the supports. They should reach about -116,
 * as the chests and the trestles here do, or a gap opens under it. The chair comes last because it
 * stands in front.
 */
const deskOn =
  (supports: Drawing): Drawing =>
  (look) =>
    shadow(440, 16) +
    supports(look) +
    round(-210, -132, 420, 18, 5, tone(look.color, 0.08)) +
    laptop(-132) +
    books(110, -132) +
    at(0, 10, chair(wooden(look), true));

/**
 * `y` is the shelf. Height and top edge change together, so the books stand level on it while
 * their heights cycle through 46, 54 and 62. Colours repeat after four books, so the whole pattern
 * repeats after twelve.
 */
const shelfBooks = (x: number, y: number, { palette }: Look, count: number) =>
  times(count, (n) =>
    box(
      x + n * 13,
      y - 46 - (n % 3) * 8,
      11,
      46 + (n % 3) * 8,
      [palette.accent, '#e8dfd0', '#7d8f9b', palette.cushion][n % 4],
    ),
  );

/**
 * The third model is a ladder: each higher board is 20 narrower, from 188 down to 128, and carries
 * one book fewer, from eight down to five. Widening a board alone would push it past the slanted
 * rails.
 */
const bookshelf: Models = [
  230,
  440,
  (look) => piece.bookshelf(wooden(look), chance(look.color), 190),
  (look) =>
    shadow(210) +
    box(-100, -410, 200, 408, look.color) +
    times(8, (n) => {
      // Two columns and four rows, filled row by row: n = 5 is on the right in the third row, at x
      // = 4 and y = -204. Cells 0, 3 and 6 are closed fronts, and the others are open with five
      // books on their lower edge.
      const [x, y] = [n % 2 ? 4 : -92, -402 + Math.floor(n / 2) * 99];
      return n % 3
        ? box(x, y, 88, 91, tone(look.color, -0.3)) + shelfBooks(x + 6, y + 91, look, 5)
        : box(x, y, 88, 91, tone(look.color, 0.25));
    }),
  (look) =>
    shadow(210) +
    line('M-96 -2L-52 -400M96 -2L52 -400', look.color, 11) +
    times(
      4,
      (n) =>
        shelfBooks(-70 + n * 11, -50 - n * 96, look, 8 - n) +
        box(-94 + n * 10, -50 - n * 96, 188 - n * 20, 10, tone(look.color, 0.12)),
    ),
];

/**
 * Needs a filter with the id `soft` in the SVG document around it.
 */
const glow = (x: number, y: number) => oval(x, y, 110, 90, '#fff3d2', { opacity: 0.4, filter: 'url(#soft)' });
/**
 * Includes the light, so it must come before the shade or the bulbs, which would otherwise lie
 * under the glow. It ends at y = -70, where the arms of the second model meet and where the shades
 * of the others hide it.
 */
const cord = (look: Look) => line('M0 -240V-70', look.palette.metal, 3) + glow(0, -30);

/**
 * The rug widens from 540 at the back to 680 at the front. Nothing clips the pattern, so it has to
 * stay inside that shape by itself: the stripes grow from 276 to 324 on either side as they come
 * forward.
 */
const rugOf =
  (pattern: (color: string) => string): Drawing =>
  ({ color }) =>
    shape('M-270 -104H270L340 0H-340z', tone(color, 0.4)) + pattern(tone(color, 0.05));

/**
 * `content` is placed from the middle of the frame's lower edge, with y negative upward. It is
 * painted last and is not clipped, so it must fit within the border of 5.
 */
const frame = (x: number, width: number, height: number, { palette }: Look, content: string) =>
  at(
    x,
    0,
    box(-width / 2, -height, width, height, palette.metal),
    box(-width / 2 + 5, -height + 5, width - 10, height - 10, '#fbf8f1'),
    content,
  );

/**
 * Comes after the leaves in a sum, because its rim has to cover the foot of the stem at y = -70.
 */
const pot = (color: string) =>
  shadow(100) + shape('M-38 -72H38L29 -2H-29z', color) + round(-41, -78, 82, 12, 5, tone(color, 0.2));
/**
 * `greens` must hold two colours, as the leaves alternate between them.
 */
const leaves = (count: number, size: number, greens: string[]) => {
  // One source serves all leaves, and each leaf draws from it in a fixed order: across, height,
  // tilt. An extra call in between would shift the values of all that follow. For values from 0 to
  // 1, leaves lie within 55 of the stem's line and tilt by up to 60 either way.
  const random = chance(greens[0]);
  return (
    line('M0 -70q-10 -80 4 -170', '#7a6248', 6) +
    times(count, (n) =>
      at(
        (random() - 0.5) * 110,
        -140 - random() * 130,
        tilted(random() * 120 - 60, oval(0, 0, size * 0.62, size, greens[n % 2])),
      ),
    )
  );
};

/**
 * Without a `hem`, the lowest 150 repeats the curtain's colour and no band shows.
 */
const drapes = (color: string, hem = color) =>
  line('M-196 -504H196', '#6a6258', 7) +
  bothSides((side) =>
    times(5, (n) => {
      // Five folds on each side, 17 apart: the left half starts at x = -192 and the right one at
      // 108.
      const x = side * 150 - 42 + n * 17;
      const shade = n % 2 ? 0.16 : -0.06;
      // Folds are half a unit wider than their spacing, so no line of background shows between
      // them. The hem uses the same shade as its fold, which lets the folds run on through the
      // band.
      return box(x, -500, 17.5, 500, tone(color, shade)) + box(x, -150, 17.5, 150, tone(hem, shade));
    }),
  );

/**
 * The size at the head of each list is shared by its models, so a larger model means raising it.
 * Some first models lend the SKU's colour to an unexpected slot of the palette: `metal` for the
 * floor lamp, `rug` for the plant. Parity sets small variations: of the three candles, the middle
 * one is 24 taller. In the third curtain the style's accent becomes the hem. In the second, the
 * sheer panel is painted before the drapes, which cover its sides.
 */
export const furnishings = {
  sofa,
  armchair,
  coffeeTable,
  diningTable,
  bed,
  bookshelf,
  sideboard: [300, 190, chest(270, 150, 3, 1), chest(240, 160, 2, 1, 0.45), chest(260, 180, 2, 3)],
  mattress: [520, 230, mattressOf(70, 1), mattressOf(56, 0), mattressOf(110, 3), mattressOf(80, 2)],
  nightstand: [
    170,
    220,
    (look) => piece.nightstand(wooden(look)),
    (look) =>
      shadow(100) +
      round(-44, -88, 88, 88, 20, look.color) +
      times(7, (n) => line(`M${-33 + n * 11} -76v66`, tone(look.color, -0.15), 2)) +
      tableLamp(-88, look),
    (look) =>
      shadow(100) +
      legs(104, 64, tone(look.color, -0.2)) +
      round(-46, -104, 92, 44, 6, look.color) +
      oval(0, -82, 5, 5, look.palette.metal) +
      tableLamp(-104, look),
  ],
  desk: [
    450,
    240,
    (look) => piece.desk(wooden(look)),
    deskOn((look) => bothSides((side) => at(side * 148, 0, chest(112, 116, 1, 3)(look)))),
    deskOn(({ color }) =>
      bothSides((side) => line(`M${side * 160 - 34} -2l34 -114 34 114`, tone(color, -0.15), 11)),
    ),
  ],
  floorLamp: [
    260,
    390,
    ({ color, palette }) => piece.floorLamp({ ...palette, metal: color }),
    ({ color }) =>
      glow(84, -270) +
      round(-46, -16, 72, 16, 4, tone(color, -0.15)) +
      line('M-10 -10V-250q4 -120 94 -92v20', color, 6) +
      shape('M44 -286a40 40 0 0 1 80 0z', color) +
      oval(84, -286, 40, 6, '#fff7e2'),
    ({ color }) =>
      glow(0, -270) +
      line('M-48 -2L0 -240L48 -2M0 -240V6', color, 6) +
      round(-54, -312, 108, 76, 8, '#f6e8c8'),
  ],
  pendant: [
    240,
    250,
    (look) => cord(look) + shape('M-62 -16a62 58 0 0 1 124 0z', look.color) + oval(0, -15, 62, 10, '#fff7e2'),
    (look) =>
      cord(look) +
      line('M-90 -50L0 -70L90 -44M-44 -14L0 -70L50 -104', look.color, 5) +
      [
        [-90, -50],
        [90, -44],
        [-44, -14],
        [50, -104],
      ]
        .map(([x, y]) => oval(x, y, 19, 19, '#fffaf0', { stroke: look.color, 'stroke-width': 2 }))
        .join(''),
    (look) =>
      cord(look) +
      oval(0, -52, 58, 50, tone(look.color, 0.55)) +
      times(3, (n) => oval(0, -52, 14 + n * 20, 50, 'none', { stroke: look.color, 'stroke-width': 2.5 })),
  ],
  rug: [
    700,
    120,
    ({ color, palette }) => at(0, -54, piece.rug({ ...palette, rug: tone(color, 0.45) }, 690)),
    rugOf((color) => times(4, (n) => line(`M${-276 - n * 16} ${-88 + n * 24}H${276 + n * 16}`, color, 7))),
    rugOf((color) => times(6, (n) => line(`M${-240 + n * 96} -92l46 40 -46 42 -46 -42z`, color, 4))),
  ],
  art: [
    300,
    180,
    (look) =>
      bothSides((side) =>
        frame(
          side * 72,
          130,
          170,
          look,
          oval(side * 18, -116, 22, 22, look.color) +
            shape('M-52 -14q30 -90 56 -36t48 -20v56z', tone(look.color, side * 0.35)),
        ),
      ),
    (look) =>
      frame(
        0,
        290,
        140,
        look,
        shape('M-120 -20v-50a50 50 0 0 1 100 0v50z', look.color) +
          oval(30, -82, 36, 36, tone(look.color, 0.5)) +
          line('M-10 -30q60 -50 130 -60', '#4a4d52', 4),
      ),
    (look) =>
      times(3, (n) =>
        frame(
          -100 + n * 100,
          88,
          130,
          look,
          line('M0 -20v-80', look.color, 3) +
            times(5 + n, (leaf) => oval(leaf % 2 ? 13 : -13, -40 - leaf * 10, 12, 5, tone(look.color, 0.2))),
        ),
      ),
  ],
  plant: [
    190,
    300,
    ({ color, palette }) => piece.plant({ ...palette, rug: color }, 240),
    ({ color }) => leaves(13, 32, ['#4f7d52', '#6c9a63']) + pot(color),
    ({ color }) => leaves(70, 11, ['#8a9f78', '#6f8a68']) + pot(color),
  ],
  ornament: [
    130,
    130,
    ({ color }) =>
      line('M0 -70l-16 -50M0 -70l14 -44', '#8a9f70', 3) +
      shape('M-7 -80h14v26q30 20 16 54h-46q-14 -34 16 -54z', color),
    ({ color }) =>
      round(-54, -70, 52, 70, 22, color) +
      box(-40, -80, 24, 14, color) +
      oval(26, -24, 30, 24, tone(color, 0.4)),
    ({ color }) =>
      round(-40, -90, 80, 90, 30, color) +
      oval(0, -52, 28, 28, '#fbf8f1') +
      line('M0 -72v20l14 8', '#4a4d52', 3),
    ({ color }) =>
      times(3, (n) =>
        at(
          -36 + n * 36,
          0,
          line(`M-10 -2h20M0 -2v${-30 - (n % 2) * 24}`, color, 5),
          box(-5, -66 - (n % 2) * 24, 10, 36, '#f4e8d0'),
          oval(0, -74 - (n % 2) * 24, 4, 7, '#f0b040'),
        ),
      ),
  ],
  curtain: [
    420,
    520,
    ({ color }) => drapes(color),
    ({ color }) =>
      box(-150, -500, 300, 496, '#ffffff', { opacity: 0.5 }) +
      times(10, (n) => line(`M${-100 + n * 22} -498v490`, '#ffffff', 5, { opacity: 0.6 })) +
      drapes(color),
    ({ color, palette }) => drapes(color, palette.accent),
  ],
} satisfies Record<string, Models>;
