/*
 * Builds SVG markup, as plain strings, for the parts of a home that are fixed in place, in the
 * colour of one SKU. Small factories take the dimensions or the detail that sets a model apart and
 * return a function that waits for the look, so nothing coloured by the SKU is made until a
 * drawing is called. Heights are negative because y grows downward from the floor at 0. Strings
 * are joined in painting order, so whatever comes later covers what came before, and reordering a
 * sum changes the picture.
 */
import * as piece from '../furniture';
import { shadow } from '../furniture';
import { at, box, line, oval, round, shape, tag, tone } from '../svg';
import { bothSides, type Drawing, type Models, times } from './Look';

const GLASS = '#cfe0e5';
const CERAMIC = '#ffffff';
/**
 * Outline for white parts. Where a part also needs rounded corners, the object is spread next to
 * `rx`, which leaves this shared one unchanged.
 */
const edged = { stroke: '#d9dcdc', 'stroke-width': 3 };

/**
 * Each name is a key of `details` in `fronts`, so a new kind of front needs an entry there too.
 */
type Front = 'plain' | 'framed' | 'glass' | 'drawers';

/**
 * Paints one body over the full size and then `count` equal fronts on it. The body stays visible
 * in the gaps between them.
 */
const fronts =
  (width: number, height: number, count: number, front: Front): Drawing =>
  ({ color, palette }) =>
    box(-width / 2, -height, width, height, tone(color, -0.18)) +
    times(count, (n) => {
      // The width is not rounded: 760 over 6 fronts gives about 126.7 each, so the row ends
      // exactly at the body's edge.
      const w = width / count;
      // Keeps 12 free at the sides and 14 above and below, so a front must be wider than 24 and
      // higher than 28. A wardrobe front of 70 × 400 gets a panel of 46 × 372.
      const inset = (fill: string) =>
        box(12, 14, w - 24, height - 28, fill, { stroke: tone(color, -0.16), 'stroke-width': 3 });
      // Coordinates count from the front's top left corner. The two drawer lines lie at thirds of
      // the height, about 59 and 119 for 178, which makes three drawers. The streak on glass rises
      // from 60% of the height to 30%.
      const details = {
        plain: '',
        framed: inset(tone(color, 0.1)),
        glass:
          inset(GLASS) +
          line(`M20 ${height * 0.6}l${w - 44} ${-height * 0.3}`, '#ffffff', 4, { opacity: 0.6 }),
        drawers: times(2, (row) => line(`M3 ${(height * (row + 1)) / 3}h${w - 6}`, tone(color, -0.22), 3)),
      };
      // Even fronts have the handle on the right and odd ones on the left, so fronts 0 and 1 open
      // as a pair. Its length is a fifth of the height but at most 50: 20 on a front 100 high, 50
      // rather than 80 on one 400 high.
      const handle = line(
        `M${n % 2 ? 8 : w - 8} ${height * 0.4}v${Math.min(50, height * 0.2)}`,
        palette.metal,
        4,
      );
      // Shifts the origin to this front's corner, which `details` and the handle rely on. The
      // front is 4 smaller than its share, so neighbours are 4 apart.
      return at(-width / 2 + n * w, -height, box(2, 2, w - 4, height - 4, color), details[front], handle);
    });

/**
 * Gives three models that differ only in their fronts, with `third` as the last. A `top` is
 * painted over the cabinet and raises the reserved height by 90 instead of 10, to make room for
 * what stands on it.
 */
const cabinets = (width: number, height: number, count: number, third: Front, top = ''): Models => [
  width + 30,
  height + (top ? 90 : 10),
  ...(['plain', 'framed', third] as const).map(
    (front): Drawing =>
      (look) =>
        fronts(width, height, count, front)(look) + top,
  ),
];

/**
 * Fits only the base cabinet of 760 × 178: the slab's lower edge is at -178 and it juts out 6 on
 * both sides. If that cabinet changes size, these numbers must follow.
 */
const worktop =
  box(-386, -196, 772, 18, '#f8f6f2') +
  line('M-230 -198v-52a20 20 0 0 1 40 0v12', '#9ba1a6', 8) +
  times(3, (n) => oval(-60 + n * 26, -210, 15, 14, ['#e7a03c', '#d9602f', '#8fae55'][n]));

/**
 * The frame shows 12 at the sides and above, but not at the floor. The handle at y = -200 passes
 * between the two panels of the second door, which span -386 to -230 and -186 to -30.
 */
const doorWith =
  (detail: (color: string) => string): Drawing =>
  ({ color, palette }) =>
    box(-88, -430, 176, 430, tone(color, -0.16)) +
    box(-76, -418, 152, 418, color) +
    detail(color) +
    line('M-62 -200h26', palette.metal, 7);

/**
 * Passes the SKU's colour as the `metal` of a copied palette, because the shared shower takes a
 * palette and no colour of its own. The lines on the glass go over it.
 */
const stall =
  (glass: (color: string) => string): Drawing =>
  ({ color, palette }) =>
    piece.shower({ ...palette, metal: color }) + glass(color);

const hob = box(-70, -8, 140, 8, '#2f3336') + bothSides((side) => oval(side * 36, -11, 22, 5, '#55595d'));
/**
 * Lies on a cabinet whose top is at y = -156. The vanity with fronts 156 high reaches that from
 * the floor, and the one with fronts 96 high is lifted by 60 to reach it.
 */
const basin = round(-150, -172, 300, 16, 5, '#faf8f5') + line('M0 -174v-36h22', '#9ba1a6', 7);
/**
 * A radius of half the width rounds the ends fully, as with 140 and 70. The streak has a fixed
 * place, from x = -40 to 30, so a narrow mirror would not hold it.
 */
const mirror = (width: number, radius: number) =>
  round(-width / 2, -440, width, 190, radius, '#d8e6ea') +
  line('M-40 -290l70 -110', '#ffffff', 12, { opacity: 0.5 });

/**
 * `face` is finished markup centred on its own origin, and only the stripe near the bottom takes
 * the SKU's colour. The face sits 14 above the middle to clear that stripe: at y = -79 on a body
 * 130 high.
 */
const appliance =
  (width: number, height: number, face: string): Drawing =>
  ({ color }) =>
    shadow(width + 20) +
    box(-width / 2, -height, width, height, '#f7f8f8', { rx: 14, ...edged }) +
    round(-width / 2 + 14, -34, width - 28, 18, 6, color) +
    at(0, -height / 2 - 14, face);

/**
 * Slats are 12 apart and start half the count above the origin, so four of them lie at -24, -12, 0
 * and 12.
 */
const vents = (width: number, count: number) =>
  times(count, (n) => line(`M${-width / 2} ${(n - count / 2) * 12}h${width}`, '#aab0b4', 5));
const dial = (radius: number) =>
  oval(0, 0, radius, radius, '#3b4348') +
  oval(0, 0, radius * 0.6, radius * 0.6, 'none', { stroke: '#7fd0e0', 'stroke-width': 4 });

/**
 * One loop goes up 220, over a half circle, down 200, under another and up 20, so it ends at the
 * height where it began and the next can follow. Its width is 300 / `loops`: four loops of 75 run
 * from x = -160 to 140.
 */
const pipes =
  (loops: number): Drawing =>
  ({ color }) =>
    round(-190, -280, 380, 280, 12, '#dcdfe0') +
    line(
      `M-160 -20${times(loops, () => `v-220a${75 / loops} ${75 / loops} 0 0 1 ${150 / loops} 0v200a${75 / loops} ${75 / loops} 0 0 0 ${150 / loops} 0v20`)}`,
      color,
      9,
    );

/**
 * Two plates of 152 with a gap of 16 between them. The left one carries `face`, centred on its own
 * origin, and the right one has the same socket in each model.
 */
const plates =
  (face: (color: string) => string): Drawing =>
  ({ color }) =>
    bothSides((side) =>
      box(side * 84 - 76, -152, 152, 152, color, { rx: 14, stroke: tone(color, -0.15), 'stroke-width': 3 }),
    ) +
    at(-84, -76, face(color)) +
    line('M72 -112v18M96 -112v18M84 -72v16M66 -44l-6 12M102 -44l6 12', tone(color, -0.55), 6);

/**
 * Judges by the green channel alone, the two digits after the red ones, so it needs the form
 * `#rrggbb`. `#3b4348` has 67 there and counts as dark, `#b8923f` has 146 and does not.
 */
const isDark = (color: string) => Number.parseInt(color.slice(3, 5), 16) < 110;
/**
 * The turn is in degrees and is applied inside the shift, so a pin rotates about its own middle
 * and not about the centre of the face.
 */
const pins = (color: string, ...places: [x: number, y: number, turn?: number][]) =>
  places
    .map(([x, y, turn = 0]) =>
      at(x, y, tag('g', { transform: `rotate(${turn})` }, line('M0 -9V9', color, 7))),
    )
    .join('');
/**
 * Ignores the ink that `faces` are also given, since rockers and their lamps have colours of their
 * own.
 */
const rockers = (count: number) => (color: string) =>
  times(count, (n) => {
    // Rockers share a width of 124 and are drawn 4 narrower than their share. With two, each share
    // is 62, the first rocker spans -60 to -2 and its lamp is at -31.
    const width = 124 / count;
    return (
      round(-62 + n * width + 2, -62, width - 4, 124, 8, tone(color, 0.15)) +
      oval(-62 + (n + 0.5) * width, 44, 4, 4, '#f0b040')
    );
  });

/** The face of each switch and socket, in the order in which a combination lists them. */
const faces: ((color: string, ink: string) => string)[] = [
  rockers(1),
  rockers(2),
  rockers(3),
  (_, ink) => pins(ink, [-14, -34], [14, -34], [0, 14], [-22, 42, 30], [22, 42, -30]),
  (_, ink) => pins(ink, [0, -28], [-26, 24, 30], [26, 24, -30]),
  (_, ink) => box(-30, -34, 60, 20, ink, { rx: 4 }) + box(-30, 14, 60, 20, ink, { rx: 4 }),
  (_, ink) => shape('M-34 -28h68v40h-16v12h-36v-12h-16z', ink) + oval(0, 46, 8, 8, ink),
];

/** Each switch and socket on its own. */
export const switchPieces: Models = [
  200,
  190,
  ...faces.map(
    (face): Drawing =>
      ({ color }) =>
        box(-84, -168, 168, 168, color, { rx: 15, stroke: tone(color, -0.15), 'stroke-width': 3 }) +
        at(0, -84, face(color, tone(color, isDark(color) ? 0.6 : -0.55))),
  ),
];

/** A ceiling as one sees it from below, which shows more of it than its edge does. */
export const ceilingsFromBelow: Models = [
  516,
  468,
  ...[
    (color: string) =>
      shape('M96 60H504L428 196H172z', 'none', { stroke: tone(color, -0.16), 'stroke-width': 5 }) +
      shape('M120 78H480L412 186H188z', 'none', { stroke: tone(color, -0.24), 'stroke-width': 5 }),
    (color: string) =>
      shape('M110 66H490L416 192H184z', tone(color, -0.06), { stroke: '#ffd98a', 'stroke-width': 12 }) +
      times(6, (n) =>
        oval(200 + (n % 3) * 100, n < 3 ? 100 : 160, 13 - (n < 3 ? 0 : 3), 5, '#fffdf4', {
          stroke: tone(color, -0.3),
          'stroke-width': 2,
        }),
      ),
    () => times(13, (n) => shape(`M${n * 46} 0h24L${145 + n * 24} 230h-13z`, n % 2 ? '#c2955f' : '#b5884f')),
  ].map(
    (detail): Drawing =>
      ({ color }) =>
        at(
          -300,
          -534,
          box(0, 0, 600, 600, '#e9e4da'),
          shape('M0 0L130 230V600H0zM600 0L470 230V600H600z', '#dcd5c8'),
          shape('M0 0H600L470 230H130z', tone(color, 0.25)),
          detail(color),
        ),
  ),
];

/** Spans a room, with its lower edge on y = 0. */
const ceilingWith =
  (detail: (color: string) => string): Drawing =>
  ({ color }) =>
    box(-600, -20, 1200, 44, '#fff2cf', { opacity: 0.6, filter: 'url(#soft)' }) +
    box(-600, -62, 1200, 62, tone(color, 0.3)) +
    detail(color);

/**
 * One size serves all models of a category, so it must suit the largest: the water filters reserve
 * 260 × 340 for bodies of 150 × 320 and 230 × 300. It is not always the extent of the drawing, as
 * the ceilings reserve 260 but are 1200 wide. `satisfies` checks the tuples and still keeps the
 * exact keys in the type.
 */
export const fittings = {
  baseCabinet: cabinets(760, 178, 6, 'drawers', worktop),
  wallCabinet: cabinets(500, 150, 4, 'glass'),
  wardrobe: cabinets(210, 400, 3, 'glass'),
  topCabinet: cabinets(210, 100, 3, 'glass'),
  door: [
    200,
    440,
    doorWith((color) => line('M40 -418V0', tone(color, -0.12), 3)),
    doorWith((color) =>
      times(2, (n) =>
        box(-46, -386 + n * 200, 96, 156, 'none', { stroke: tone(color, -0.2), 'stroke-width': 5 }),
      ),
    ),
    doorWith(
      () => box(-30, -386, 80, 300, GLASS) + times(7, (n) => line(`M${-20 + n * 10} -384v296`, '#ffffff', 2)),
    ),
  ],
  ceiling: [
    260,
    150,
    ceilingWith(
      (color) => box(-600, -34, 1200, 5, tone(color, -0.14)) + box(-600, -4, 1200, 5, tone(color, -0.2)),
    ),
    ceilingWith(
      (color) =>
        box(-600, -8, 1200, 9, '#ffe7a8') +
        times(8, (n) =>
          oval(-525 + n * 150, -34, 16, 6, '#fffdf4', { stroke: tone(color, -0.25), 'stroke-width': 2 }),
        ),
    ),
    ceilingWith(() => times(40, (n) => box(-596 + n * 30, -62, 17, 62, n % 2 ? '#c2955f' : '#b5884f'))),
  ],
  vanity: [
    350,
    480,
    ({ color, palette }) => piece.vanity({ ...palette, wood: color }, 300),
    (look) =>
      box(-140, -450, 280, 210, look.color) +
      mirror(200, 2) +
      at(0, -60, fronts(288, 96, 2, 'plain')(look)) +
      basin,
    (look) => shadow(310) + mirror(140, 70) + fronts(288, 156, 3, 'framed')(look) + basin,
  ],
  toilet: [
    170,
    210,
    ({ palette }) =>
      shadow(130) +
      box(-48, -196, 96, 110, CERAMIC, { rx: 12, ...edged }) +
      oval(0, -196, 12, 4, palette.metal) +
      shape('M-58 -88H58q-4 50 -26 58v30h-64v-30q-22 -8 -26 -58z', CERAMIC, edged) +
      oval(0, -90, 60, 14, '#f4f6f6', edged),
    ({ palette }) =>
      shadow(130) +
      shape('M-58 -100H58L44 0H-44z', CERAMIC, edged) +
      box(-60, -128, 120, 34, '#f4f6f6', { rx: 16, ...edged }) +
      round(-34, -120, 68, 10, 5, palette.metal),
    ({ palette }) =>
      round(-30, -206, 60, 38, 6, palette.metal) +
      shape('M-58 -100H58q-4 66 -58 66t-58 -66z', CERAMIC, edged) +
      oval(0, -102, 60, 14, '#f4f6f6', edged),
  ],
  shower: [
    250,
    530,
    stall(() => ''),
    stall(
      (color) =>
        times(3, (n) => line(`M-110 ${-130 - n * 130}h220`, color, 4)) + line('M0 -520V-2', color, 4),
    ),
    stall(() => times(17, (n) => line(`M${-96 + n * 12} -512v504`, '#ffffff', 4, { opacity: 0.55 }))),
  ],
  bathtub: [
    400,
    200,
    ({ color, palette }) =>
      piece.bathtub(palette, 360) + shape('M-180 -106H180q-4 98 -70 100H-110q-66 -2 -70 -100z', color),
    ({ color, palette }) =>
      shadow(360) +
      bothSides((side) => line(`M${side * 100} -30l${side * 14} 28`, palette.metal, 12)) +
      shape('M-180 -160Q-60 -100 180 -116Q170 -22 100 -22H-90Q-160 -30 -180 -160z', color) +
      line('M-180 -160Q-60 -100 180 -116', CERAMIC, 14),
    ({ color, palette }) =>
      shadow(370) +
      round(-175, -112, 350, 110, 8, tone(color, 0.3)) +
      round(-182, -124, 364, 18, 6, CERAMIC) +
      line('M-140 -124v-56h40', palette.metal, 8),
  ],
  hood: [
    220,
    340,
    ({ color }) =>
      hob + box(-34, -326, 68, 100, color) + shape('M-34 -230H34L92 -186v14H-92v-14z', tone(color, -0.1)),
    ({ color }) =>
      hob +
      box(-40, -326, 80, 100, color) +
      shape('M-88 -240H88L74 -130H-74z', '#2f3336') +
      line('M-60 -222H60', tone(color, 0.3), 5),
  ],
  switches: [
    350,
    170,
    plates(
      (color) => round(-58, -58, 116, 116, 8, tone(color, 0.15)) + line('M0 -58V58', tone(color, -0.25), 3),
    ),
    plates(() =>
      bothSides(
        (side) => oval(side * 30, 0, 15, 15, '#b8923f') + line(`M${side * 30} 0v${side * 28}`, '#e0c27a', 8),
      ),
    ),
    plates(() => dial(44)),
  ],
  airConditioner: [440, 170, appliance(380, 130, vents(320, 4)), appliance(420, 150, vents(360, 6))],
  freshAir: [
    320,
    240,
    appliance(
      280,
      200,
      bothSides((side) => at(side * 64, 0, dial(40))),
    ),
    appliance(260, 220, vents(190, 9)),
  ],
  waterFilter: [
    260,
    340,
    appliance(150, 320, dial(26)),
    appliance(
      230,
      300,
      bothSides((side) => round(side * 48 - 30, -90, 60, 180, 26, '#bfe0ee')),
    ),
  ],
  boiler: [
    260,
    340,
    appliance(200, 310, dial(30)),
    appliance(210, 320, round(-60, 40, 120, 56, 8, '#3b4348') + at(0, -60, vents(130, 4))),
  ],
  heating: [400, 290, pipes(4), pipes(6)],
} satisfies Record<string, Models>;
