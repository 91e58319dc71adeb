/*
 * Draws floor plans from short texts that list each room's name, place and size in metres. The
 * texts are read into spaces, and everything else is worked out from how their edges touch: which
 * walls to leave out, where doors go and which sides get windows. `floorPlan` stacks the results
 * into one picture, and `frameOf` tells where each room lies on it, so both rest on the same scale
 * and margin.
 */
import type { PlanName } from '../house/plans';
import { at, box, line, oval, picture, round, tag, words } from './svg';

/**
 * Decides a room's floor colour, its furniture and whether it counts as open space.
 */
type Use = 'living' | 'dining' | 'hall' | 'bedroom' | 'study' | 'kitchen' | 'bath' | 'balcony';

/**
 * Place and size are in metres from the north-west corner, with y growing to the south.
 */
interface Space {
  name: string;
  use: Use;
  x: number;
  y: number;
  width: number;
  height: number;
}

const uses: Record<string, Use> = {
  客厅: 'living',
  餐厅: 'dining',
  玄关: 'hall',
  过道: 'hall',
  书房: 'study',
  厨房: 'kitchen',
  阳台: 'balcony',
};

/** Every room with its place and size in metres; balconies look south, which is down. */
const layouts: Record<PlanName, string> = {
  studio:
    '厨房 0 0 2.6 2.4, 玄关 2.6 0 2.8 2.4, 卫生间 5.4 0 2.6 2.4, 客厅 0 2.4 4.6 3.8, 卧室 4.6 2.4 3.4 5.1, 阳台 0 6.2 4.6 1.3',
  compact:
    '厨房 0 0 2.6 2.8, 餐厅 2.6 0 3 2.8, 次卧 5.6 0 3.4 2.8, 客厅 0 2.8 5.6 3.6, 卫生间 5.6 2.8 3.4 1.7, 主卧 5.6 4.5 3.4 3.2, 阳台 0 6.4 5.6 1.3',
  classic:
    '厨房 0 0 2.8 3, 餐厅 2.8 0 3.4 3, 次卧 6.2 0 3.6 3, 客厅 0 3 6.2 4, 卫生间 6.2 3 3.6 1.9, 主卧 6.2 4.9 3.6 3.5, 阳台 0 7 6.2 1.4',
  family:
    '厨房 0 0 2.8 3, 餐厅 2.8 0 3 3, 卫生间 5.8 0 2.2 3, 次卧 8 0 3.2 3, 客厅 0 3 5.2 4.1, 过道 5.2 3 6 1.1, 书房 5.2 4.1 2.7 4.4, 主卧 7.9 4.1 3.3 4.4, 阳台 0 7.1 5.2 1.4',
  suite:
    '厨房 0 0 3 3.2, 餐厅 3 0 3.4 3.2, 次卫 6.4 0 2.2 3.2, 次卧 8.6 0 3.4 3.2, 客厅 0 3.2 5.6 4.6, 过道 5.6 3.2 6.4 1.1, 书房 5.6 4.3 2.8 5, 主卧 8.4 4.3 3.6 3.2, 主卫 8.4 7.5 3.6 1.8, 阳台 0 7.8 5.6 1.5',
  wide: '厨房 0 0 3 3.2, 餐厅 3 0 3.2 3.2, 次卫 6.2 0 2 3.2, 次卧 8.2 0 2.5 3.2, 儿童房 10.7 0 2.5 3.2, 客厅 0 3.2 5.8 4.8, 过道 5.8 3.2 7.4 1.1, 书房 5.8 4.3 3 5.2, 主卧 8.8 4.3 4.4 3.4, 主卫 8.8 7.7 4.4 1.8, 阳台 0 8 5.8 1.5',
  villa:
    '厨房 0 0 3.2 3.6, 餐厅 3.2 0 3.8 3.6, 客卫 7 0 2 3.6, 次卧 9 0 2.8 3.6, 儿童房 11.8 0 2.8 3.6, 客厅 0 3.6 6.6 5.2, 过道 6.6 3.6 8 1.2, 书房 6.6 4.8 3 2.7, 次卫 6.6 7.5 3 3, 主卧 9.6 4.8 5 3.6, 主卫 9.6 8.4 2.6 2.1, 阳台 0 8.8 6.6 1.7, 阳台 12.2 8.4 2.4 2.1',
};

/**
 * The table comes first, then any name with 卫 is a bathroom, and the rest are bedrooms. That
 * covers 主卧 and 儿童房, but a new sort of room needs an entry above or it is furnished with a bed.
 */
const useOf = (name: string): Use => uses[name] ?? (name.includes('卫') ? 'bath' : 'bedroom');

const read = (layout: string): Space[] =>
  layout.split(', ').map((entry) => {
    // "客厅 0 2.4 4.6 3.8" becomes a living room at x 0 and y 2.4, 4.6 wide and 3.8 deep. Single
    // spaces and the comma with one space are part of the format.
    const [name, ...numbers] = entry.split(' ');
    const [x, y, width, height] = numbers.map(Number);
    return { name, use: useOf(name), x, y, width, height };
  });

const floors: Record<Use, string> = {
  living: '#f3e3cb',
  dining: '#f3e3cb',
  hall: '#f3e3cb',
  bedroom: '#ecd3b0',
  study: '#ecd3b0',
  kitchen: '#dfe7e6',
  bath: '#d5e4ea',
  balcony: '#dfe8d6',
};

const WALL = '#4b4f54';
/**
 * Picture units to a metre: a room 2.5 wide is drawn 180 wide. Edges and spaces stay in metres
 * until they are drawn.
 */
const SCALE = 72;

/** A piece of wall between two points that run along one axis. */
interface Edge {
  isUpright: boolean;
  /** The shared coordinate: x of an upright edge, y of a level one. */
  place: number;
  /**
   * The range along the other axis, with `from` below `to`.
   */
  from: number;
  to: number;
}

const edges = ({ x, y, width, height }: Space): Edge[] => [
  { isUpright: false, place: y, from: x, to: x + width },
  { isUpright: false, place: y + height, from: x, to: x + width },
  { isUpright: true, place: x, from: y, to: y + height },
  { isUpright: true, place: x + width, from: y, to: y + height },
];

const length = ({ from, to }: Edge) => to - from;

/**
 * Finds the stretches of wall two rooms have in common, by cutting each pair of edges on the same
 * line down to their overlap. In `studio` the living room and the kitchen meet at y = 2.4 from x 0
 * to 2.6. The tolerance absorbs rounding in sums such as y + height. Overlaps up to 0.7 are
 * dropped, among them rooms that meet at a corner and the negative lengths of rooms apart. The
 * result keeps `place` from the first room, which lets callers compare it exactly with that room's
 * own edges.
 */
function sharedEdges(space: Space, other: Space): Edge[] {
  return edges(space).flatMap((edge) =>
    edges(other)
      .filter(({ isUpright, place }) => isUpright === edge.isUpright && Math.abs(place - edge.place) < 0.01)
      .map(({ from, to }) => ({ ...edge, from: Math.max(edge.from, from), to: Math.min(edge.to, to) }))
      .filter((part) => length(part) > 0.7),
  );
}

/**
 * These uses flow into each other: no wall is drawn between them and they get no door of their
 * own.
 */
const isOpen = ({ use }: Space) => use === 'living' || use === 'dining' || use === 'hall';

/** Where one enters: from the open part of the flat if it touches the room, else through its neighbour. */
function doorOf(space: Space, all: Space[]): Edge | undefined {
  const others = all.filter((other) => other !== space);
  const open = others.filter(isOpen).flatMap((other) => sharedEdges(space, other));
  // The way in when no open space touches the room. In `suite` the 主卫 borders just the study and
  // the 主卧, so its door leads to the bedroom.
  const inner = others.filter(({ use }) => use === 'bedroom').flatMap((other) => sharedEdges(space, other));
  // The longest stretch wins. With none at all this is undefined, and `door` draws nothing.
  return (open.length > 0 ? open : inner).sort((a, b) => length(b) - length(a))[0];
}

/**
 * Butt caps end a stroke exactly at its two points. Other caps would make door gaps and panes
 * longer than reckoned.
 */
const stroke = ({ isUpright, place, from, to }: Edge, color: string, width: number) =>
  line(
    isUpright
      ? `M${place * SCALE} ${from * SCALE}V${to * SCALE}`
      : `M${from * SCALE} ${place * SCALE}H${to * SCALE}`,
    color,
    width,
    { 'stroke-linecap': 'butt' },
  );

function door(space: Space, all: Space[]): string {
  const edge = doorOf(space, all);
  if (!edge) return '';
  const isGlass = space.use === 'balcony';
  // A balcony's glass door is up to 2.4 wide and leaves 0.3 of wall on either side. The smaller
  // balcony of `villa` shares 2.4 with the bedroom, so its door is 1.8 wide.
  const width = isGlass ? Math.min(2.4, length(edge) - 0.6) : 0.8;
  const middle = (edge.from + edge.to) / 2;
  const gap = { ...edge, from: middle - width / 2, to: middle + width / 2 };
  // The gap is the floor's colour painted over the wall. At 14 it is wider than the wall's 10 and
  // so hides it fully, which works only if the walls are drawn earlier.
  const opening = stroke(gap, floors[space.use], 14);
  if (isGlass) return opening + stroke(gap, '#8fb6c6', 5);
  const start = gap.from * SCALE;
  const size = width * SCALE;
  // True if the room lies to the right of the wall or below it. The leaf then swings towards
  // positive coordinates, otherwise the other way, so it opens into the room.
  const isBelow = edge.isUpright ? space.x >= edge.place : space.y >= edge.place;
  const inward = isBelow ? size : -size;
  const fixed = edge.place * SCALE;
  // The path draws the open leaf at a right angle to the wall, then a quarter circle back to the
  // far end of the gap. The sweep flag changes with the side and the axis, so that the arc bulges
  // away from the hinge.
  const swing = edge.isUpright
    ? `M${fixed} ${start}h${inward}A${size} ${size} 0 0 ${isBelow ? 1 : 0} ${fixed} ${start + size}`
    : `M${start} ${fixed}v${inward}A${size} ${size} 0 0 ${isBelow ? 0 : 1} ${start + size} ${fixed}`;
  return opening + line(swing, '#9a8f80', 2);
}

function windows(space: Space, all: Space[]): string {
  // Dining rooms and halls get no window; the entrance is marked on the north side of one of them.
  if (isOpen(space) && space.use !== 'living') return '';
  const others = all.filter((other) => other !== space);
  return edges(space)
    .filter((edge) => {
      // A single shared stretch is enough to make the whole edge an inner one, even if part of it
      // faces outside.
      const isInner = others.some((other) =>
        sharedEdges(space, other).some(
          (part) => part.isUpright === edge.isUpright && part.place === edge.place,
        ),
      );
      // Upright edges are left out, so windows look north or south.
      return !isInner && !edge.isUpright;
    })
    .map((edge) => {
      // A fifth is kept free at each end: an edge 4.6 long gets a pane from 0.92 to 3.68, measured
      // from its start.
      const inset = length(edge) * 0.2;
      const pane = { ...edge, from: edge.from + inset, to: edge.to - inset };
      return stroke(pane, '#ffffff', 12) + stroke(pane, '#7fb0c8', 4);
    })
    .join('');
}

const WOOD = '#c69a6b';
const CLOTH = '#f8f5ef';

/**
 * Each function draws in picture units with the room's corner at 0, 0, and `floorPlan` moves the
 * result into place. Most pieces have fixed sizes and hang on the walls through `width` and
 * `height`. `isNorth` says that the room touches the top of the plan.
 */
const furniture: Record<Use, (width: number, height: number, isNorth: boolean) => string> = {
  living: (width, height) =>
    [
      round(width / 2 - 100, height - 92, 200, 62, 14, '#a9b9b8'),
      round(width / 2 - 88, height - 88, 176, 36, 10, '#c3d0ce'),
      oval(width / 2, height - 138, 52, 24, WOOD),
      box(width / 2 - 90, 22, 180, 20, WOOD, { rx: 3 }),
    ].join(''),
  // The chairs come first, so that the table covers their inner edges.
  dining: (width, height) =>
    [
      ...[-34, 34].flatMap((x) =>
        [-46, 46].map((y) => round(width / 2 + x - 13, height / 2 + y - 13, 26, 26, 8, '#b7c4c2')),
      ),
      round(width / 2 - 62, height / 2 - 32, 124, 64, 10, WOOD),
    ].join(''),
  hall: () => '',
  // The bed is drawn with its pillows towards the bottom. For a room at the north side it is
  // mirrored, and in both cases the head ends 12 from the wall.
  bedroom: (width, height, isNorth) => {
    // A room 2.5 wide is 180 here, so the bed shrinks to 110 and keeps 35 free on each side.
    const bed = Math.min(130, width - 70);
    // The head of the bed stands at the outer wall, away from the door.
    return tag(
      'g',
      {
        transform: `translate(${width / 2 - bed / 2} ${isNorth ? 158 : height - 158}) scale(1 ${isNorth ? -1 : 1})`,
      },
      round(0, 0, bed, 146, 8, WOOD),
      round(5, 4, bed - 10, 116, 8, CLOTH),
      round(5, 4, bed - 10, 66, 8, '#d9b9a0'),
      round(12, 84, bed / 2 - 18, 30, 8, '#ffffff'),
      round(bed / 2 + 6, 84, bed / 2 - 18, 30, 8, '#ffffff'),
    );
  },
  study: (width, height) =>
    [
      box(14, height - 40, width - 28, 28, WOOD, { rx: 3 }),
      round(width / 2 - 60, height / 2 - 4, 120, 46, 5, WOOD),
      oval(width / 2, height / 2 + 62, 20, 18, '#a9b9b8'),
    ].join(''),
  // The counters form an L along the top and left walls, with the hob measured from the right end
  // and the sink from the left.
  kitchen: (width, height) =>
    [
      box(10, 10, width - 20, 40, '#f9f8f5', { stroke: '#b9c4c4', 'stroke-width': 2 }),
      box(10, 10, 40, height - 60, '#f9f8f5', { stroke: '#b9c4c4', 'stroke-width': 2 }),
      ...[0, 26].map((x) => oval(width - 64 + x, 30, 9, 9, '#6d7376')),
      round(64, 18, 42, 24, 6, '#cfdadc'),
    ].join(''),
  // The basin ends at 70 and the shower begins at width - 66. In a bathroom 2 wide, that is 144,
  // there remain 8 between them.
  bath: (width, height) =>
    [
      round(14, 14, 56, 34, 8, '#ffffff'),
      oval(42, 31, 16, 10, '#cfdde1'),
      at(width - 34, height - 38, round(-16, -18, 32, 14, 4, '#ffffff'), oval(0, 8, 15, 19, '#ffffff')),
      box(width - 66, 12, 54, 46, '#c4dbe3', { stroke: '#8fb0bb', 'stroke-width': 2 }),
    ].join(''),
  balcony: (width, height) =>
    [26, 62, width - 30]
      .map((x) => oval(x, height - 28, 14, 14, '#8fb27f') + oval(x - 4, height - 32, 7, 7, '#a9c798'))
      .join(''),
};

/** Names stay readable on top of the furniture. */
const outlined = { 'text-anchor': 'middle', 'paint-order': 'stroke', stroke: '#ffffff', 'stroke-width': 5 };

function label({ name, width, height }: Space): string {
  const x = (width * SCALE) / 2;
  const y = (height * SCALE) / 2;
  // A shallow room has no height for a second line, so its name stands alone. A balcony 1.3 deep
  // shows just its name, while a bathroom of 3.4 by 1.7 adds 5.8㎡.
  if (height < 1.6) return words(name, x, y + 7, 22, '#4b4f54', { ...outlined, 'font-weight': 600 });
  const size = `${(width * height).toFixed(1)}㎡`;
  return (
    words(name, x, y, 22, '#4b4f54', { ...outlined, 'font-weight': 600 }) +
    words(size, x, y + 21, 15, '#7b7268', outlined)
  );
}

/**
 * Reads the text anew on each call, so callers get their own objects.
 */
export const spacesOf = (name: PlanName) => read(layouts[name]);

/**
 * In picture units, on all four sides. It holds the entrance's caption and the north arrow, and
 * `frameOf` has to count it just as `floorPlan` does.
 */
const margin = 70;

/**
 * Takes the furthest right and bottom edges, as rooms are measured from 0. `studio` reaches 8 by
 * 7.5 metres, which gives 576 by 540.
 */
const extentOf = (spaces: Space[]) => ({
  width: Math.max(...spaces.map((space) => space.x + space.width)) * SCALE,
  height: Math.max(...spaces.map((space) => space.y + space.height)) * SCALE,
});

/** The shape of a plan's picture, and where a room lies on it, in shares of its width and height. */
export function frameOf(name: PlanName) {
  const extent = extentOf(spacesOf(name));
  // For `studio` this is 716 by 680.
  const [width, height] = [extent.width + 2 * margin, extent.height + 2 * margin];
  // Shares fit an overlay at whatever size the picture is shown. The living room of `studio`
  // starts at 70 / 716 from the left, about 0.098, and at (70 + 172.8) / 680 from the top, about
  // 0.357.
  const place = (space: Space) => ({
    left: (margin + space.x * SCALE) / width,
    top: (margin + space.y * SCALE) / height,
    width: (space.width * SCALE) / width,
    height: (space.height * SCALE) / height,
  });
  return { ratio: width / height, place };
}

/** The floor plan of a house type, furnished, with walls, doors and windows. */
export function floorPlan(name: PlanName, { hasLabels = true } = {}): string {
  const spaces = spacesOf(name);
  const { width, height } = extentOf(spaces);
  const place = (space: Space, ...parts: string[]) => at(space.x * SCALE, space.y * SCALE, ...parts);
  // True for an edge where two open spaces meet, which is then left undrawn along its whole
  // length. A closed room on the same line still draws its own wall: in `studio` the living room's
  // top edge is dropped, yet the kitchen's bottom edge shuts the kitchen off.
  const isJoint = (edge: Edge, space: Space) =>
    isOpen(space) &&
    spaces.some(
      (other) =>
        other !== space &&
        isOpen(other) &&
        sharedEdges(space, other).some(
          (part) => part.isUpright === edge.isUpright && part.place === edge.place,
        ),
    );

  // The order matters. Floors lie lowest, and walls follow in a second pass, so that no
  // neighbour's floor covers them. Doors and windows come later because they paint over the walls,
  // and names go on top of everything.
  const plan = [
    ...spaces.map((space) =>
      place(space, box(0, 0, space.width * SCALE, space.height * SCALE, floors[space.use])),
    ),
    ...spaces.flatMap((space) =>
      edges(space).map((edge) => (isJoint(edge, space) ? '' : stroke(edge, WALL, 10))),
    ),
    ...spaces.map((space) =>
      place(space, furniture[space.use](space.width * SCALE, space.height * SCALE, space.y === 0)),
    ),
    ...spaces.filter((space) => !isOpen(space)).map((space) => door(space, spaces)),
    ...spaces.map((space) => windows(space, spaces)),
    ...(hasLabels ? spaces.map((space) => place(space, label(space))) : []),
  ];
  // The marker replaces one metre of the north wall, y = 0, and at 12 it is slightly wider than
  // the wall it covers.
  const entry = stroke(
    { isUpright: false, place: 0, from: entryOf(spaces), to: entryOf(spaces) + 1 },
    '#e8943a',
    12,
  );
  return picture(
    width + 2 * margin,
    height + 2 * margin,
    [],
    box(0, 0, width + 2 * margin, height + 2 * margin, '#ffffff'),
    at(
      margin,
      margin,
      ...plan,
      entry,
      words('入户', (entryOf(spaces) + 0.5) * SCALE, -16, 16, '#e8943a', { 'text-anchor': 'middle' }),
    ),
    tag(
      'g',
      { transform: `translate(${width + margin + 34} 44)` },
      line('M0 14V-14M-7 -5L0 -15L7 -5', '#8a8075', 3),
      words('北', 0, 34, 15, '#8a8075', { 'text-anchor': 'middle' }),
    ),
  );
}

function entryOf(spaces: Space[]) {
  // The first open space at the north side, in the order of the text. Without one the first room
  // stands in, so there is a place for the marker in any case.
  const hall = spaces.find((space) => isOpen(space) && space.y === 0) ?? spaces[0];
  // Half a metre left of the room's middle, because the entrance is one metre wide. The dining
  // room of `compact` starts at 2.6 and is 3 wide, so the entrance runs from 3.6 to 4.6.
  return hall.x + hall.width / 2 - 0.5;
}
