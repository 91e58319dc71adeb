/*
 * Builds furniture as SVG fragments around a local origin, with negative y pointing up from the
 * floor. Colours come from the room's palette, and widths can be changed where a piece takes one.
 * Within a piece the order of the array is the order of painting, so shadows and far parts come
 * first and whatever stands in front comes last. Shadows and lamp glows use url(#soft), so the
 * picture that holds them must define a filter with that id.
 */
import type { Palette } from './palettes';
import { at, box, line, oval, round, shape, tone } from './svg';

/** Each piece stands with its feet on y = 0 and is centred on x = 0, so that a room only says where. */
type Piece = (colors: Palette, width?: number) => string;

/**
 * Takes the full width but the vertical radius. Pieces usually pass a little more than their own
 * width so that the shadow shows at the sides.
 */
export const shadow = (width: number, depth = 14) =>
  oval(0, 2, width / 2, depth, '#000000', { opacity: 0.22, filter: 'url(#soft)' });

/**
 * Draws one leg and its mirror image through the sign of side. At width 480 and height 26 the
 * right leg starts at x = 216 and its outer edge reaches 222 on the floor, so the legs splay by 6
 * units.
 */
export const legs = (width: number, height: number, color: string) =>
  [-1, 1]
    .map((side) =>
      shape(
        `M${side * (width / 2 - 24)} ${-height}l${side * 6} ${height}h${-side * 8}l${-side * 6} ${-height}z`,
        color,
      ),
    )
    .join('');

export const sofa: Piece = ({ fabric, cushion, accent, wood }, width = 480) => {
  const half = width / 2;
  // The width without 42 units on either side, in three parts: 480 gives 132 for each seat, of
  // which 4 are the gap.
  const seat = (width - 84) / 3;
  // The arms are painted after the back cushions and before the seat cushions, so they overlap the
  // former and are overlapped by the latter. The two loose cushions come last.
  return [
    shadow(width + 40, 18),
    legs(width, 26, tone(wood, -0.2)),
    round(-half + 14, -196, width - 28, 120, 26, tone(fabric, -0.06)),
    ...[0, 1, 2].map((index) => round(-half + 42 + index * seat, -178, seat - 4, 96, 18, tone(fabric, 0.1))),
    round(-half, -148, 58, 128, 22, fabric),
    round(half - 58, -148, 58, 128, 22, fabric),
    round(-half + 34, -70, width - 68, 48, 12, tone(fabric, -0.12)),
    ...[0, 1, 2].map((index) => round(-half + 42 + index * seat, -98, seat - 4, 42, 14, tone(fabric, 0.2))),
    at(-half + 96, -124, tilted(-8, round(-36, -36, 72, 68, 14, accent))),
    at(
      half - 100,
      -124,
      tilted(
        7,
        round(-36, -36, 72, 68, 14, cushion),
        line('M-24 -18h48M-24 0h48M-24 18h48', tone(cushion, -0.12), 3),
      ),
    ),
  ].join('');
};

/**
 * Rotates about the local origin, so a part should be drawn around 0 0 and then moved with at, as
 * the sofa does; anything farther out swings along an arc. The sofa may use this constant above
 * its definition because it is read only when a sofa is drawn.
 */
export const tilted = (degrees: number, ...parts: string[]) =>
  `<g transform="rotate(${degrees})">${parts.join('')}</g>`;

/**
 * Takes no width: the chair is always 156 units across, and a width passed through the Piece type
 * has no effect.
 */
export const armchair: Piece = ({ accent, wood }) =>
  [
    shadow(170),
    legs(130, 34, wood),
    round(-66, -170, 132, 110, 34, tone(accent, -0.05)),
    round(-78, -110, 40, 78, 18, accent),
    round(38, -110, 40, 78, 18, accent),
    round(-52, -84, 104, 44, 14, tone(accent, 0.16)),
  ].join('');

/**
 * The two ovals, 6 units apart, give the top its thickness and hide the upper ends of the legs
 * painted before them. The books and the vase keep their place whatever the width.
 */
export const coffeeTable: Piece = ({ wood, metal }, width = 250) =>
  [
    shadow(width + 30),
    line(`M${-width / 2 + 36} -52l-14 50M${width / 2 - 36} -52l14 50M-8 -52v48M8 -52v48`, metal, 6),
    oval(0, -56, width / 2, 22, tone(wood, -0.18)),
    oval(0, -62, width / 2, 22, tone(wood, 0.1)),
    round(-58, -80, 74, 10, 3, '#f4efe6'),
    round(-52, -88, 62, 9, 3, '#b8c4c0'),
    round(38, -98, 26, 32, 8, '#ffffff'),
    line('M51 -98c-4 -22 -16 -30 -20 -38M51 -98c2 -24 12 -30 20 -40M51 -98v-40', '#6f8c62', 4),
  ].join('');

/**
 * Lies around y = 0 instead of standing on it, 54 units to either side, so it must be painted
 * before the furniture on it. The inner ring has the radius width / 2 - 40, so the width has to be
 * more than 80.
 */
export const rug = ({ rug: color }: Palette, width = 620) =>
  [
    oval(0, 0, width / 2, 54, tone(color, -0.1)),
    oval(0, -3, width / 2 - 6, 50, color),
    oval(0, -3, width / 2 - 40, 38, 'none', { stroke: tone(color, -0.12), 'stroke-width': 4 }),
  ].join('');

export const floorLamp: Piece = ({ metal, curtain }) =>
  [
    oval(0, -290, 130, 120, '#fff3d2', { opacity: 0.35, filter: 'url(#soft)' }),
    oval(0, -2, 34, 8, tone(metal, -0.1)),
    line('M0 -4V-300', metal, 6),
    shape('M-44 -268L-28 -338H28L44 -268z', tone(curtain, 0.35)),
    shape('M-44 -268L-28 -338H-6L-10 -268z', '#ffffff', { opacity: 0.4 }),
  ].join('');

/**
 * The foot is at y = 0 like that of a floor piece, so to stand on the cabinet, whose top is 104
 * units high, it has to be placed 104 units above the cabinet's own position.
 */
export const tableLamp: Piece = ({ metal, curtain }) =>
  [
    oval(0, -130, 90, 74, '#fff0c9', { opacity: 0.5, filter: 'url(#soft)' }),
    oval(0, -4, 34, 8, tone(metal, -0.1)),
    line('M0 -6v-80', metal, 7),
    shape('M-46 -84L-28 -158H28L46 -84z', tone(curtain, 0.1)),
    shape('M-46 -84L-28 -158H-8L-14 -84z', '#ffffff', { opacity: 0.4 }),
  ].join('');

/**
 * Hangs down from y = 0, and the second argument is the length of the cord, not a width. With 150
 * the shade begins at y = 146, so it covers the end of the cord.
 */
export const pendant: Piece = ({ metal, accent }, drop = 150) =>
  [
    line(`M0 0V${drop}`, tone(metal, 0.2), 3),
    oval(0, drop + 46, 110, 70, '#fff3d2', { opacity: 0.45, filter: 'url(#soft)' }),
    shape(`M-52 ${drop + 44}a52 48 0 0 1 104 0z`, tone(accent, 0.1)),
    oval(0, drop + 45, 52, 9, '#fff7e2'),
  ].join('');

/**
 * The second argument is the height. Leaves that lean farther end lower: at 230 the one leaning 4
 * reaches 225.6 and the one leaning -62 only 161.8. Near a height of 140 the outermost tips come
 * down to 70, where all leaves start.
 */
export const plant: Piece = ({ rug: pot }, height = 230) => {
  const leaves = [-62, -40, -20, 4, 24, 46, 64].map((lean, index) => {
    const top = -height + Math.abs(lean) * 1.1;
    const color = index % 2 ? '#5f8a5c' : '#7aa36f';
    return shape(
      `M0 -70C${lean * 0.2} ${top * 0.7} ${lean - 22} ${top + 30} ${lean} ${top}C${lean + 26} ${top + 36} ${lean * 0.6 + 16} ${top * 0.6} 0 -70z`,
      color,
    );
  });
  // The pot is painted after the leaves and hides the point at y = -70 where they meet.
  return [
    shadow(110),
    ...leaves,
    shape('M-40 -78H40L30 -2H-30z', tone(pot, -0.06)),
    box(-43, -84, 86, 12, tone(pot, 0.2), { rx: 5 }),
  ].join('');
};

/**
 * Three equal doors: at width 360 the dividing lines are at x = -60 and 60, and the handles, 24
 * wide, are centred on -120, 0 and 120.
 */
export const cabinet: Piece = ({ wood, metal }, width = 360) =>
  [
    shadow(width + 20),
    legs(width, 24, tone(wood, -0.3)),
    round(-width / 2, -104, width, 82, 6, wood),
    box(-width / 2, -104, width, 10, tone(wood, 0.2)),
    ...[1, 2].map((part) => line(`M${-width / 2 + (width * part) / 3} -92v66`, tone(wood, -0.18), 3)),
    ...[0, 1, 2].map((part) => line(`M${-width / 2 + (width * (part + 0.5)) / 3 - 12} -60h24`, metal, 4)),
  ].join('');

/**
 * The white pillows grow with the width and mirror each other, from 26 to 216 on the right at
 * width 520. Of the coloured ones in front, the left one grows too, while the right one stays 118
 * wide. The left one is width / 2 - 110 wide, so the bed must be wider than 220.
 */
export const bed: Piece = ({ fabric, cushion, accent, wood }, width = 520) => {
  const half = width / 2;
  // Painted from the headboard forwards; the blanket and the throw come last, over the lower part
  // of the mattress.
  return [
    shadow(width + 50, 20),
    round(-half - 10, -268, width + 20, 240, 26, tone(fabric, -0.08)),
    ...[0, 1, 2, 3].map((part) =>
      line(`M${-half + (width * (part + 0.5)) / 4} -250v110`, tone(fabric, -0.18), 3),
    ),
    box(-half + 6, -40, width - 12, 34, tone(wood, -0.1), { rx: 6 }),
    round(-half + 4, -138, width - 8, 112, 24, '#fbfaf7'),
    round(-half + 44, -182, width / 2 - 70, 68, 24, '#ffffff'),
    round(26, -182, width / 2 - 70, 68, 24, '#ffffff'),
    round(-half + 78, -168, width / 2 - 110, 56, 18, cushion),
    round(half - 186, -168, 118, 56, 18, tone(accent, 0.1)),
    shape(
      `M${-half + 4} -86Q0 -112 ${half - 4} -86V-44Q${half - 4} -24 ${half - 26} -24H${-half + 26}Q${-half + 4} -24 ${-half + 4} -44z`,
      tone(cushion, 0.12),
    ),
    shape(`M${-half + 4} -62Q0 -86 ${half - 4} -62V-36H${-half + 4}z`, accent, { opacity: 0.75 }),
  ].join('');
};

/**
 * Brings its own lamp, so it needs no separate tableLamp on top.
 */
export const nightstand: Piece = ({ wood, metal, curtain }) =>
  [
    shadow(110),
    round(-48, -92, 96, 90, 8, wood),
    line('M-40 -48h80', tone(wood, -0.2), 3),
    line('M-10 -68h20M-10 -26h20', metal, 4),
    oval(0, -170, 90, 74, '#fff0c9', { opacity: 0.5, filter: 'url(#soft)' }),
    line('M0 -94v-40', metal, 5),
    shape('M-34 -130L-20 -178H20L34 -130z', tone(curtain, 0.3)),
  ].join('');

/**
 * Each door is 6 units narrower than a third of the width, so the darker or lighter body shows as
 * a gap. The handles sit 12 units to the right of the two inner edges.
 */
export const wardrobe: Piece = ({ feature, metal }, width = 250) =>
  [
    shadow(width),
    box(-width / 2, -440, width, 438, tone(feature, 0.18)),
    ...[0, 1, 2].map((door) =>
      box(-width / 2 + (width * door) / 3 + 3, -434, width / 3 - 6, 426, tone(feature, 0.28)),
    ),
    ...[1, 2].map((edge) => line(`M${-width / 2 + (width * edge) / 3 + 12} -250v70`, metal, 4)),
  ].join('');

/**
 * Seen from behind, the back is 88 high instead of 66 and reaches down over the top of the seat;
 * from the front it ends 10 units above it. The second argument is this switch and not a width, so
 * the chair is not a Piece.
 */
export const chair = ({ wood, fabric }: Palette, isFromBehind = false) =>
  [
    line('M-28 -58l-6 56M28 -58l6 56', wood, 7),
    round(-36, -74, 72, 18, 8, fabric),
    round(
      -34,
      isFromBehind ? -156 : -150,
      68,
      isFromBehind ? 88 : 66,
      18,
      tone(fabric, isFromBehind ? -0.1 : 0.06),
    ),
  ].join('');

export const diningTable: Piece = (colors, width = 480) => {
  const { wood } = colors;
  // Three chairs stand 26 units behind the table and are painted first, so the table covers them
  // in part. The two near ones stand 8 units in front, show their backs and come last. At width
  // 480 the far ones are at x = -134.4, 0 and 134.4, the near ones at -76.8 and 76.8.
  return [
    shadow(width + 60, 20),
    ...[-0.28, 0, 0.28].map((place) => at(width * place, -26, chair(colors))),
    line(`M${-width / 2 + 50} -112l-12 108M${width / 2 - 50} -112l12 108`, tone(wood, -0.15), 14),
    round(-width / 2, -126, width, 20, 8, tone(wood, 0.12)),
    box(-width / 2 + 6, -108, width - 12, 6, tone(wood, -0.2)),
    ...[-0.3, 0.3].map((place) => oval(width * place, -130, 32, 7, '#ffffff')),
    round(-13, -172, 26, 44, 9, '#f1ede5'),
    line('M0 -172c-8 -30 -22 -34 -26 -52M0 -172v-56M0 -172c8 -26 20 -30 28 -46', '#8a9f70', 4),
    oval(-26, -226, 12, 12, colors.accent),
    oval(0, -232, 13, 13, tone(colors.accent, 0.3)),
    oval(28, -220, 11, 11, colors.accent),
    ...[-0.16, 0.16].map((place) => at(width * place, 8, chair(colors, true))),
  ].join('');
};

/**
 * The legs, the drawers and the lamp follow the width, while the screen stays at x = -64 to 86
 * with its foot at the middle, 11. The chair comes last because it stands in front, 10 units below
 * the desk's floor line.
 */
export const desk: Piece = (colors, width = 420) =>
  [
    shadow(width + 20, 16),
    line(`M${-width / 2 + 24} -118v116M${width / 2 - 24} -118v116`, colors.metal, 8),
    round(-width / 2, -132, width, 18, 5, tone(colors.wood, 0.08)),
    box(width / 2 - 130, -114, 106, 60, colors.wood, { rx: 4 }),
    line(`M${width / 2 - 90} -84h26`, colors.metal, 4),
    round(-64, -226, 150, 88, 6, '#33383d'),
    round(-58, -220, 138, 76, 4, '#9fc0cf'),
    shape('M-58 -158l40 -34 30 22 26 -18 42 30v14h-138z', '#6f97a3'),
    line('M11 -138v8', '#33383d', 12),
    line(`M${-width / 2 + 54} -134v-54l38 -26`, colors.metal, 5),
    shape(`M${-width / 2 + 80} -226l34 14 -10 22 -34 -14z`, colors.accent),
    at(-6, 10, chair(colors, true)),
  ].join('');

/**
 * Takes the scene's random function to fill the shelves. The number of calls depends on how many
 * books fit, so another width also changes what is drawn later from the same sequence.
 */
export const bookshelf = ({ wood, accent, cushion, feature }: Palette, random: () => number, width = 260) => {
  const spines = [accent, cushion, tone(feature, -0.2), '#e8dfd0', '#7d8f9b', '#c9a37d'];
  const shelves = [0, 1, 2, 3].map((row) => {
    // The shelves lie at -26, -128, -230 and -332. With a board 9 thick, 93 units stay free
    // between two of them, enough for books of 50 to 80.
    const base = -26 - row * 102;
    const books: string[] = [];
    // Each book is at least 10 thick, so x always grows and the loop ends. At width 260 no book
    // starts at x = 70 or beyond, which leaves the right end to the ornament. About one book in
    // eight is followed by a gap of 22.
    for (let x = -width / 2 + 16; x < width / 2 - 60; ) {
      const thick = 10 + random() * 12;
      const height = 50 + random() * 30;
      books.push(
        box(x, base - height, thick - 2, height, spines[Math.floor(random() * spines.length)], { rx: 2 }),
      );
      x += thick + (random() < 0.12 ? 22 : 0);
    }
    // Odd rows get a bowl and even rows a vase, painted after the books and so in front of them.
    const bowl =
      row % 2
        ? oval(width / 2 - 34, base - 14, 18, 14, tone(cushion, 0.2))
        : round(width / 2 - 48, base - 40, 26, 40, 8, tone(accent, 0.2));
    return books.join('') + bowl + box(-width / 2, base, width, 9, tone(wood, 0.1));
  });
  // The frame is drawn last, over the ends of the shelves.
  return [
    shadow(width),
    box(-width / 2, -428, width, 426, tone(wood, -0.3)),
    ...shelves,
    line(`M${-width / 2} -2V-428H${width / 2}V-2`, wood, 12),
  ].join('');
};

/**
 * Divides the width into seven units, about 117 each at 820, and places everything in these units.
 * The fifth one, index 4, is the cooker: the dark front, the missing handle, the oven door, the
 * hood, the hob and the pot all count on that index, so they have to be moved together.
 */
export const kitchen: Piece = ({ feature, wood, metal, accent }, width = 820) => {
  const half = width / 2;
  const doors = Array.from({ length: 7 }, (_, index) => index);
  const part = width / 7;
  // The tiles are painted before the worktop and the things on it. The hood comes after the upper
  // cupboards and overlaps them: it is 20 units wider than a unit at its lower edge and 20
  // narrower at the top.
  return [
    shadow(width),
    ...doors.map((door) => round(-half + door * part + 2, -520, part - 4, 128, 4, tone(feature, 0.22))),
    box(-half, -392, width, 6, '#fff4d6'),
    box(-half, -386, width, 190, '#f3f0ea'),
    ...Array.from({ length: 5 }, (_, row) => line(`M${-half} ${-386 + row * 38}h${width}`, '#e2ddd3', 2)),
    ...Array.from({ length: 13 }, (_, column) =>
      line(`M${-half + (column + 0.5) * (width / 13)} -386v190`, '#e2ddd3', 2),
    ),
    box(-half - 4, -198, width + 8, 18, '#f8f6f2'),
    ...doors.map((door) =>
      round(-half + door * part + 2, -178, part - 4, 158, 4, door === 4 ? '#3f4347' : feature),
    ),
    ...doors
      .filter((door) => door !== 4)
      .map((door) => line(`M${-half + (door + 0.5) * part - 16} -160h32`, metal, 5)),
    box(-half, -20, width, 18, tone(wood, -0.4)),
    round(-half + 4.1 * part, -154, part * 0.8, 104, 6, '#5b6165'),
    shape(`M${-half + 4 * part - 10} -392h${part + 20}l-20 -60h${-part + 20}z`, '#d9dadb'),
    ...[0.3, 0.7].map((place) => oval(-half + (4 + place) * part, -202, 22, 5, '#2f3336')),
    round(-half + 4.1 * part, -242, 52, 38, 8, accent),
    line(`M${-half + 1.5 * part} -200v-56a20 20 0 0 1 40 0v12`, '#b9bec2', 8),
    round(-half + 2.5 * part, -240, 18, 42, 4, wood),
    round(-half + 2.75 * part, -230, 18, 32, 4, tone(accent, 0.3)),
    ...[0, 1, 2].map((index) =>
      oval(-half + 5.4 * part + index * 26, -212, 15, 14, ['#e7a03c', '#d9602f', '#8fae55'][index]),
    ),
  ].join('');
};

/**
 * The cupboard ends 50 units above the floor, so it hangs on the wall and has no shadow. y = 0 is
 * still the floor, and the mirror is centred 360 above it at any width.
 */
export const vanity: Piece = ({ wood, metal, feature }, width = 330) =>
  [
    oval(0, -360, 130, 130, '#fff6df', { opacity: 0.7, filter: 'url(#soft)' }),
    oval(0, -360, 102, 102, metal),
    oval(0, -360, 96, 96, '#d8e6ea'),
    shape('M-60 -300L10 -430L40 -424L-30 -282z', '#ffffff', { opacity: 0.45 }),
    round(-width / 2, -170, width, 16, 5, '#faf8f5'),
    round(-width / 2 + 6, -154, width - 12, 104, 6, wood),
    line(`M0 -150v96M${-width / 4 - 16} -100h32M${width / 4 - 16} -100h32`, tone(wood, -0.25), 3),
    shape('M-64 -200h128q-6 32 -40 32h-48q-34 0 -40 -32z', '#ffffff'),
    line('M0 -202v-34h22', metal, 7),
    round(width / 2 - 54, -206, 20, 36, 5, tone(feature, -0.1)),
    line(
      `M${width / 2 - 44} -206c-6 -20 2 -28 -8 -42M${width / 2 - 44} -206c6 -20 10 -20 14 -38`,
      '#7aa36f',
      4,
    ),
  ].join('');

/**
 * The outline closes because its lower edge is width - 140 long and each curved end takes 70: a
 * tub of 400 rests on 260. The width must therefore be more than 140. The grey shape repeats the
 * right end as shading.
 */
export const bathtub: Piece = ({ metal, accent }, width = 400) =>
  [
    shadow(width + 20, 16),
    shape(`M${-width / 2} -112h${width}q-4 104 -70 106h${-width + 140}q-66 -2 -70 -106z`, '#ffffff'),
    shape(`M${width / 2 - 110} -112h110q-4 104 -70 106h-60q24 -30 20 -106z`, '#e9ecec'),
    round(-width / 2 - 10, -122, width + 20, 16, 8, '#f4f6f6'),
    line(`M${-width / 2 + 30} -122v-64h44`, metal, 8),
    shape(`M${width / 2 - 120} -124h76v66q-38 12 -76 0z`, accent),
  ].join('');

/**
 * The pane is translucent, so what was painted before it shows through; the shower should
 * therefore follow the wall in the drawing order.
 */
export const shower = ({ metal }: Palette) =>
  [
    box(-110, -520, 220, 518, '#cfe3e8', { opacity: 0.35 }),
    line('M-110 -2V-520H110V-2', metal, 7),
    shape('M-80 -480L-20 -480L-90 -200V-300z', '#ffffff', { opacity: 0.5 }),
    line('M70 -120V-460h-56', metal, 7),
    oval(14, -452, 34, 7, metal),
    line('M-2 -440v60M14 -440v80M30 -440v60', '#ffffff', 3, { opacity: 0.8 }),
  ].join('');

/**
 * The cushion is turned about the lounger's origin and not about its own middle: its centre moves
 * from 87 -140 to about 122 -111, onto the raised back.
 */
export const lounger: Piece = ({ wood, fabric, accent }) =>
  [
    shadow(210),
    line('M-90 -70L-70 -2M90 -70L70 -2M-98 -72H98', wood, 9),
    shape('M-96 -84h150q26 0 34 -24l26 -86q6 -18 24 -10l6 4 -38 116q-10 30 -44 30h-158z', fabric),
    tilted(16, round(62, -170, 50, 60, 14, accent)),
  ].join('');

/**
 * The third block ends at y = -46, exactly where the two lower ones begin, and spans the gap
 * between them.
 */
export const toys = ({ accent, cushion }: Palette) =>
  [
    shadow(150),
    round(-70, -46, 44, 44, 6, accent),
    round(-24, -46, 44, 44, 6, '#8fb3c4'),
    round(-48, -90, 44, 44, 6, '#e9c15f'),
    oval(54, -26, 26, 26, cushion),
    line('M34 -26q20 14 40 0', '#ffffff', 5),
  ].join('');

/**
 * Uses fixed colours and no palette. The ears are painted before the head, which covers their
 * lower parts, and the feet come last, in front of the body.
 */
export const bear = () =>
  [
    shadow(110),
    ...[-28, 28].map((x) => oval(x, -138, 15, 15, '#a97f58')),
    oval(0, -40, 46, 42, '#b98d63'),
    oval(0, -106, 42, 38, '#b98d63'),
    oval(0, -96, 18, 14, '#ecd9bf'),
    ...[-14, 14].map((x) => oval(x, -114, 4, 5, '#3a2c20')),
    oval(0, -101, 6, 4, '#3a2c20'),
    ...[-36, 36].map((x) => oval(x, -10, 18, 12, '#a97f58')),
  ].join('');
