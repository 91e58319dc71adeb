/*
 * Sets out furnished rooms as data: for each kind of room there are one or more layouts, and each
 * pairs a function that draws the backdrop with a list of pieces to stand before it. The helpers
 * ahead of the table build backdrops by joining SVG strings, so what comes later in a string
 * covers what came before. The lists depend on order in the same way, such as a living room's rug
 * ahead of its coffee table. Positions are fixed numbers in the picture, so a window or feature
 * wall and the pieces lined up with it have to be moved together.
 */
import type { CategoryKey } from '../../solution/catalogue/categories';
import { FLOOR, featureWall, type Scene, windowView } from '../building';
import * as piece from '../furniture';
import type { Palette } from '../palettes';
import { at, box, line, oval, round, shape, tone } from '../svg';

/** What a room holds besides goods of the catalogue. Each stands on y = 0 and is centred on x = 0. */
export const props = {
  toys: piece.toys,
  bear: piece.bear,
  lounger: piece.lounger,
  // Up is negative here, since the piece stands on y = 0. The body spans -118 to -2, and the
  // worktop, drawn later, covers its upper edge and juts out 22 on either side (232 against 210).
  // The three fruits come after the bowl so that they lie over it, and each takes its colour by
  // index, so a fourth x would need a fourth colour.
  island: ({ wood, feature }: Palette) =>
    [
      piece.shadow(480, 18),
      box(-210, -118, 420, 116, tone(feature, -0.08)),
      ...[-140, 0, 140].map((x) => line(`M${x} -108v98`, tone(feature, -0.18), 3)),
      round(-232, -136, 464, 22, 6, '#fbfaf7'),
      oval(-60, -142, 58, 12, tone(wood, 0.15)),
      ...[-92, -64, -34].map((x, index) => oval(x, -154, 15, 14, ['#e0a13a', '#cf5a3a', '#9bb45c'][index])),
    ].join(''),
  // The lighter slanted band is a reflection on the dark screen and has to follow it. No colour
  // comes from the palette, so a set looks the same in each style.
  television: () =>
    round(-190, -220, 380, 216, 8, '#2c3034') + shape('M-170 -20L-40 -204H60L-90 -20z', '#3a4046'),
  // The centre lies at -104 with a radius of 104, which puts the lowest point of the rim exactly
  // on y = 0. The glass has a radius of 97 and leaves a metal rim 7 wide.
  mirror: ({ metal }: Palette) => oval(0, -104, 104, 104, metal) + oval(0, -104, 97, 97, '#d9e6ea'),
};

/**
 * A name may come from the catalogue or from `props`, and the type keeps no trace of which. A new
 * prop therefore needs a key that no category uses.
 */
export type Place = [piece: CategoryKey | keyof typeof props, x: number, y: number, scale?: number];

export interface Layout {
  /** What belongs to the building. */
  backdrop(scene: Scene): string;
  /** From back to front. */
  places: Place[];
}

/**
 * Takes the measures first and the scene later, so that the table can hold a ready `backdrop`. The
 * first two numbers go to the feature wall and the rest to the window: `wall(640, 520, 50, 520,
 * 560)` puts the feature wall at 640 and the window at 50, while `wall(430, 540)` leaves the
 * window to the defaults of `windowView`.
 */
const wall =
  (x: number, width: number, ...view: [x?: number, width?: number, bottom?: number]) =>
  (scene: Scene) =>
    featureWall(scene, x, width) + windowView(scene, ...view);
/**
 * Hangs at the default window: the layouts that use it call `windowView` without a position. The
 * type is written out because a bare array would widen to strings and numbers and no longer fit
 * `places`.
 */
const curtain: Place = ['curtain', 205, 580];
const door: Place = ['door', 1100, FLOOR];

/**
 * A painted sky in the place of a feature wall, from x = 400 to 980. The clouds sit at heights
 * 130, 190 and 130. The hills' curves add up to the same 580 of width and close at y = 574, a
 * fixed number, whereas the sky's foot follows `FLOOR`.
 */
const sky = ({ colors }: Scene) =>
  [
    box(400, 60, 580, FLOOR - 76, tone(colors.feature, 0.45)),
    ...[460, 640, 840].map((x, index) =>
      at(
        x,
        130 + (index % 2) * 60,
        oval(0, 0, 52, 20, '#ffffff'),
        oval(-18, -14, 24, 20, '#ffffff'),
        oval(16, -18, 28, 24, '#ffffff'),
      ),
    ),
    shape('M400 574v-70q90 -90 190 -20 110 -100 210 0 80 -50 180 10v80z', tone(colors.fabric, 0.3)),
  ].join('');

/**
 * The glass runs from 60 to 1140, and the two bars at 330 and 870 part it into panes 270, 540 and
 * 270 wide. They end at 560, the bottom handed to `windowView`.
 */
const glassFront = (scene: Scene) =>
  windowView(scene, 60, 1080, 560) + line('M330 90v470M870 90v470', tone(scene.colors.wall, 0.7), 10);

/**
 * The handrail is as wide as the glass front. It is 8 thick around y = 400, so the bars begin at
 * its lower edge, 404. The 27 bars stand 40 apart, from 80 to 80 + 26 * 40 = 1120, which leaves 20
 * free at either end of the rail.
 */
const railing = ({ colors }: Scene) =>
  line('M60 400h1080', colors.metal, 8) +
  Array.from({ length: 27 }, (_, index) => line(`M${80 + index * 40} 404v152`, colors.metal, 3)).join('');

/** The first layout of each kind is that of the solutions' rooms. */
// biome-ignore format: a table
export const layouts = {
  living: [
    {
      backdrop: wall(430, 540),
      places: [curtain, ['art', 700, 390], ['bookshelf', 1088, 596], ['rug', 690, 770], ['floorLamp', 410, 630], ['sofa', 700, 640], ['armchair', 1030, 730], ['coffeeTable', 700, 742], ['ornament', 1088, 168, 0.6], ['plant', 110, 720], ['pendant', 700, 200, 0.8]],
    },
    {
      backdrop: wall(640, 520, 50, 520, 560),
      places: [['art', 900, 370], ['sideboard', 900, 606, 1.1], ['ornament', 960, 430, 0.6], ['floorLamp', 1080, 640], ['rug', 420, 782], ['plant', 640, 640], ['sofa', 320, 660], ['armchair', 760, 752], ['coffeeTable', 440, 768], ['pendant', 330, 190, 0.8]],
    },
    {
      backdrop: wall(250, 600, 920, 220, 540),
      places: [['bookshelf', 130, 596], ['television', 550, 400], ['sideboard', 550, 606, 1.3], ['plant', 800, 640], ['rug', 590, 788], ['floorLamp', 1060, 650, 0.95], ['armchair', 250, 758, 1.1], ['armchair', 930, 758, 1.1], ['coffeeTable', 600, 776, 1.1]],
    },
  ],
  dining: [
    {
      backdrop: wall(430, 480),
      places: [curtain, ['art', 1055, 350, 0.8], ['sideboard', 1055, 612, 0.95], ['ornament', 1080, 452, 0.8], ['rug', 660, 770], ['diningTable', 660, 716], ['pendant', 570, 300], ['pendant', 760, 300], ['plant', 130, 720]],
    },
    {
      backdrop: wall(700, 480, 60, 580, 560),
      places: [['art', 940, 360], ['sideboard', 940, 608, 1.2], ['ornament', 880, 410, 0.8], ['plant', 90, 660], ['rug', 430, 786], ['diningTable', 430, 734, 1.1], ['pendant', 430, 290, 1.2]],
    },
  ],
  bedroom: [
    {
      backdrop: wall(410, 400),
      places: [curtain, ['door', 1118, FLOOR, 0.92], ['wardrobe', 928, 594], ['topCabinet', 928, 194], ['rug', 610, 780], ['nightstand', 330, 660, 0.9], ['nightstand', 890, 660, 0.9], ['bed', 610, 710, 0.95], ['armchair', 130, 750], ['ornament', 1060, 740], ['pendant', 610, 240]],
    },
    {
      backdrop: wall(80, 560, 760, 380, 560),
      places: [['art', 360, 330], ['rug', 400, 788], ['nightstand', 700, 668], ['bed', 360, 716], ['floorLamp', 1060, 650], ['armchair', 930, 742], ['plant', 810, 640, 0.8], ['pendant', 700, 250, 0.7]],
    },
    {
      backdrop: wall(300, 600, 40, 190, 480),
      places: [['wardrobe', 1060, 600, 1.1], ['art', 600, 330], ['rug', 600, 790, 1.1], ['nightstand', 256, 672], ['nightstand', 944, 672], ['bed', 600, 724, 1.05], ['pendant', 256, 330, 0.7], ['pendant', 944, 330, 0.7]],
    },
  ],
  kids: [
    {
      backdrop: (scene: Scene) => windowView(scene),
      places: [curtain, door, ['art', 610, 340], ['bookshelf', 900, 596, 0.9], ['rug', 600, 780], ['nightstand', 340, 670, 0.9], ['bed', 600, 700, 0.84], ['ornament', 900, 740], ['pendant', 610, 170, 0.7]],
    },
    {
      // The window is joined on after the sky, so it stays whole wherever the two overlap.
      backdrop: (scene: Scene) => sky(scene) + windowView(scene),
      places: [curtain, ['bookshelf', 1090, 598, 0.9], ['rug', 660, 780], ['bed', 690, 680, 0.84], ['toys', 380, 742], ['bear', 1000, 734]],
    },
  ],
  study: [
    {
      backdrop: wall(420, 350),
      places: [curtain, door, ['art', 595, 340], ['bookshelf', 890, 596], ['rug', 600, 780], ['floorLamp', 300, 660], ['desk', 610, 710], ['ornament', 460, 578, 0.6], ['armchair', 150, 740]],
    },
    {
      // The window spans 250 to 810, so its middle is 530, where the desk and the pendant stand
      // too.
      backdrop: (scene: Scene) => windowView(scene, 250, 560, 470),
      places: [['bookshelf', 940, 598], ['bookshelf', 1110, 598, 0.95], ['plant', 130, 650], ['rug', 540, 786], ['desk', 530, 716, 1.1], ['armchair', 960, 752], ['pendant', 530, 230, 0.8]],
    },
  ],
  kitchen: [
    {
      // The window ends at x = 290, clear of the cabinets, and the plant stands below it.
      backdrop: (scene: Scene) => windowView(scene, 70, 220, 400),
      places: [['wallCabinet', 630, 260], ['baseCabinet', 760, 630], ['hood', 1010, 436], ['rug', 740, 770, 0.7], ['ornament', 830, 434, 0.7], ['plant', 170, 700]],
    },
    {
      // The window spans 400 to 730, between the scaled-down wall cabinet on the left and the hood
      // on the right.
      backdrop: (scene: Scene) => windowView(scene, 400, 330, 400),
      places: [['wallCabinet', 200, 270, 0.66], ['baseCabinet', 590, 626, 1.3], ['hood', 950, 376, 0.9], ['island', 480, 768], ['pendant', 400, 230, 0.8], ['pendant', 570, 230, 0.8], ['plant', 1130, 730]],
    },
  ],
  bath: [
    {
      backdrop: (scene: Scene) => windowView(scene, 90, 190, 330),
      places: [['shower', 1060, 600], ['vanity', 560, 612], ['toilet', 830, 630], ['bathtub', 210, 720], ['rug', 600, 750, 0.45], ['ornament', 670, 440, 0.5]],
    },
    {
      // A window from 60 to 540 has its middle at 300, close to the bathtub at 290.
      backdrop: (scene: Scene) => windowView(scene, 60, 480, 430),
      places: [['vanity', 800, 616], ['toilet', 1070, 640], ['plant', 570, 650, 0.8], ['rug', 660, 772, 0.5], ['bathtub', 290, 710, 1.2]],
    },
  ],
  balcony: [
    {
      backdrop: glassFront,
      places: [['rug', 600, 780], ['plant', 140, 700, 1.2], ['plant', 1060, 700], ['armchair', 450, 720, 1.15], ['coffeeTable', 720, 730, 0.9], ['ornament', 900, 730]],
    },
    {
      // The railing has to follow the glass front, or the panes would be painted over its bars.
      backdrop: (scene: Scene) => glassFront(scene) + railing(scene),
      places: [['rug', 600, 780], ['lounger', 460, 714], ['coffeeTable', 680, 744, 0.7], ['armchair', 860, 716], ['plant', 130, 690, 1.2], ['plant', 1070, 700]],
    },
  ],
  entrance: [
    {
      // The feature wall runs from 480 to 980, and the mirror and sideboard share its middle, 730.
      backdrop: (scene: Scene) => featureWall(scene, 480, 500),
      places: [['door', 250, FLOOR], ['mirror', 730, 390], ['sideboard', 730, 620, 1.4], ['ornament', 850, 368, 0.8], ['rug', 270, 730, 0.6], ['plant', 1080, 690], ['pendant', 960, 220, 0.8]],
    },
    {
      // Here the middle is 60 + 250 = 310, which the picture and the armchair share.
      backdrop: (scene: Scene) => featureWall(scene, 60, 500),
      places: [['wardrobe', 740, 598], ['door', 1020, FLOOR], ['art', 310, 340], ['rug', 560, 772], ['armchair', 310, 690], ['plant', 120, 680], ['pendant', 560, 210, 0.7]],
    },
  ],
  dressing: [
    {
      // An empty string adds neither window nor feature wall. Each wardrobe shares its x with a
      // top cabinet, so the two have to move as a pair.
      backdrop: () => '',
      places: [['wardrobe', 180, 600], ['wardrobe', 390, 600], ['topCabinet', 180, 200], ['topCabinet', 390, 200], ['mirror', 700, 420, 1.2], ['sideboard', 700, 616, 1.1], ['wardrobe', 1030, 600], ['topCabinet', 1030, 200], ['rug', 640, 780], ['armchair', 560, 752], ['pendant', 700, 170, 0.7]],
    },
  ],
} satisfies Record<string, Layout[]>;

/**
 * Works because the table is checked with `satisfies`, which keeps its keys. A plain type
 * annotation would turn this into any string. A new kind of room needs just a new key in the
 * table.
 */
export type RoomKind = keyof typeof layouts;
