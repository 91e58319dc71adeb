/*
 * Draws products that carry a painting, and the scenes that show them, as SVG text. Each entry of
 * `blanks` describes one product as a print area, an optional outline and the parts behind and in
 * front; `printed` stacks them around the painting. The product, category and room pictures place
 * that result on their own ground, while the banner uses the painting directly. Unknown paintings
 * fall back to the first one and unknown products to the frame, so a bad name still gives a
 * picture.
 */
import { at, box, gradient, line, oval, picture, round, shape, tag, tone, words } from '../svg';
import { paintingIn } from './painting';
import { type Painting, paintingOf, paintings } from './paintings';

interface Blank {
  /** The area that carries the painting, and its outline where that is no rectangle. */
  print: [x: number, y: number, width: number, height: number];
  outline?: string;
  behind?: string;
  front?: string;
}

/**
 * The arc stops 0.1 short of its start and `z` closes it, because an arc that ends where it begins
 * draws nothing.
 */
const disc = (radius: number) => `M${300 - radius} 300a${radius} ${radius} 0 1 0 0 -.1z`;
const shadow = (y: number, width: number) => oval(300, y, width, 12, '#000000', { opacity: 0.1 });

function hung({ width, height }: Painting, margin: number, color: string): Blank {
  // The longer side plus both margins always comes to 460, so frame and canvas have the same outer
  // size. With margin 46, a work of 800 by 1000 is scaled by 0.368 to about 294 by 368.
  const scale = (460 - margin * 2) / Math.max(width, height);
  const [w, h] = [width * scale, height * scale];
  const [x, y] = [300 - w / 2, 296 - h / 2];
  const around = (by: number, fill: string) => box(x - by, y - by, w + by * 2, h + by * 2, fill);
  return {
    print: [x, y, w, h],
    behind:
      at(7, 10, around(margin, '#00000022')) +
      around(margin, color) +
      (margin > 20 ? around(margin - 14, '#fdfcf8') : ''),
  };
}

/** Each product in a square of 600, with its trim in the given colour. */
const blanks = {
  // The wide margin leaves a 14 point frame and a pale mount inside it. The canvas margin of 7 is
  // below the limit of 20 and gets no mount, whose size would be negative.
  frame: (color, work) => hung(work, 46, color),
  canvas: (color, work) => hung(work, 7, color),
  cushion: (color) => {
    const outline = 'M92 100q208 44 416 0q-44 200 0 400q-208 -40 -416 0q44 -200 0 -400z';
    // The gradient `bulge` is defined in `printed`, so these parts work only inside its output.
    const front = shape(outline, 'url(#bulge)') + line(outline, color, 7, { 'stroke-linejoin': 'round' });
    return { print: [90, 96, 420, 410], outline, behind: shadow(512, 210), front };
  },
  tapestry: (color) => ({
    print: [140, 130, 320, 370],
    behind:
      line('M140 124L300 50L460 124', '#9a8468', 3) +
      line('M142 518h318', '#e0d2b8', 40, { 'stroke-dasharray': '4 6', 'stroke-linecap': 'butt' }),
    front: round(112, 118, 376, 16, 8, color),
  }),
  // The handle starts inside the body's outline, where the painting covers its ends. The rim is in
  // front and hides the top of the painting.
  mug: (color) => {
    const outline = 'M130 160h280v260q0 44 -60 48h-160q-60 -4 -60 -48z';
    return {
      print: [130, 160, 280, 310],
      outline,
      behind: shadow(470, 180) + line('M404 222c120 -24 120 184 0 168', color, 28),
      front:
        shape(outline, 'url(#bulge)') + oval(270, 160, 140, 22, '#fdfcf8') + oval(270, 161, 129, 15, color),
    };
  },
  // The painting's disc of 178 inside the plate's 226 leaves a blank rim of 48.
  plate: (color) => ({
    print: [120, 120, 360, 360],
    outline: disc(178),
    behind:
      at(6, 12, shape(disc(226), '#00000018')) +
      shape(disc(226), '#fdfcf8', { stroke: color, 'stroke-width': 7 }),
  }),
  tote: (color) => ({
    print: [186, 262, 228, 236],
    behind:
      shadow(540, 180) +
      shape('M150 220h300l16 316h-332z', '#f6efdd', { stroke: '#ddd2b8', 'stroke-width': 3 }),
    front: line('M226 240c-10 -240 158 -240 148 0', color, 15),
  }),
  phone: (color) => ({
    print: [192, 78, 216, 444],
    outline: 'M224 78h152q32 0 32 32v380q0 32 -32 32h-152q-32 0 -32 -32v-380q0 -32 32 -32z',
    behind: round(190, 80, 234, 460, 40, '#00000018') + round(183, 69, 234, 462, 40, color),
    front:
      round(206, 92, 88, 88, 22, color) +
      oval(232, 118, 16, 16, '#16181c') +
      oval(268, 154, 16, 16, '#16181c'),
  }),
  notebook: (color) => ({
    print: [176, 90, 272, 410],
    behind: round(152, 100, 308, 412, 10, '#ded6c4') + round(144, 90, 60, 410, 8, color),
    front: box(410, 88, 12, 414, color),
  }),
  // A circle of radius 180 is about 1131 long and one dash with its gap 94.2, which gives the
  // twelve hour marks.
  clock: (color) => ({
    print: [100, 100, 400, 400],
    outline: disc(200),
    behind: at(6, 12, shape(disc(218), '#00000018')) + shape(disc(218), color),
    front:
      line(disc(180), '#ffffff', 18, { 'stroke-dasharray': '5 89.2', 'stroke-linecap': 'butt' }) +
      line('M224 250l76 50l112 -84', '#22242a', 10) +
      oval(300, 300, 13, 13, color),
  }),
  lamp: (color) => {
    const outline = 'M206 56h188l46 210q-140 22 -280 0z';
    const behind =
      shadow(556, 110) +
      shape('M170 266h260l70 200h-400z', '#ffe9b040') +
      box(294, 260, 12, 286, color) +
      oval(300, 546, 76, 12, color);
    return { print: [160, 56, 280, 224], outline, behind, front: shape(outline, 'url(#bulge)') };
  },
  pot: (color) => {
    const outline = 'M166 300h268l-30 236h-208z';
    // The blades turn around a point below the pot's rim, so the painted pot hides their lower
    // ends. The upright blade is last in the list and lies on top.
    const blade = (angle: number, index: number) =>
      shape('M300 320q-58 -130 0 -262q58 132 0 262', tone('#4f7d55', (index % 3) * 0.14), {
        transform: `rotate(${angle} 300 330)`,
      });
    const behind = shadow(538, 150) + [-48, 46, -24, 22, 0].map(blade).join('');
    return {
      print: [166, 300, 268, 236],
      outline,
      behind,
      front: shape(outline, 'url(#bulge)') + round(156, 288, 288, 22, 8, color),
    };
  },
} satisfies Record<string, (color: string, work: Painting) => Blank>;

export type BlankName = keyof typeof blanks;

const workOf = (id?: string) => paintingOf(id) ?? paintings[0];

/**
 * The colour must be six lowercase hex digits without "#"; anything else, "C9A574" included, gives
 * the default trim.
 */
function printed(name: string, id?: string, hex = ''): string {
  const work = workOf(id);
  // `hasOwn` keeps inherited names such as "toString" from being taken for a product.
  const blank = blanks[Object.hasOwn(blanks, name) ? (name as BlankName) : 'frame'];
  const {
    print,
    outline,
    behind = '',
    front = '',
  }: Blank = blank(/^[\da-f]{6}$/.test(hex) ? `#${hex}` : '#c9a574', work);
  // The ids `bulge` and `print` are fixed, so a picture can hold only one printed product; a
  // second would repeat them.
  return [
    gradient(
      'bulge',
      'right',
      [0, '#000000', 0.16],
      [0.3, '#ffffff', 0.14],
      [0.6, '#ffffff', 0],
      [1, '#000000', 0.22],
    ),
    outline ? tag('clipPath', { id: 'print' }, shape(outline, 'white')) : '',
    behind,
    tag('g', { 'clip-path': outline && 'url(#print)' }, paintingIn(work, ...print)),
    front,
  ].join('');
}

const scaled = (x: number, y: number, scale: number, content: string) =>
  tag('g', { transform: `translate(${x} ${y}) scale(${scale})` }, content);

/** "mug/6101/c9a574": a product that carries a painting. */
export const artProduct = (name: string, id?: string, hex?: string) =>
  picture(
    600,
    600,
    [gradient('wall', 'down', [0, '#f5f1ea'], [1, '#e7e0d4'])],
    box(0, 0, 600, 600, 'url(#wall)'),
    printed(name, id, hex),
  );

/** The same at the right of a white card, beside the category's name. */
export const artCategory = (name: string, id?: string) =>
  picture(600, 460, [], box(0, 0, 600, 460, '#ffffff'), scaled(255, 50, 0.6, printed(name, id)));

/** A painting on the wall above a sofa. */
export function artInRoom(id: string): string {
  // Sofa and cushion take their colours from the painting's own palette, so the room matches
  // whatever work hangs in it.
  const cloth = tone(workOf(id).colors[4], 0.45);
  return picture(
    600,
    600,
    [],
    box(0, 0, 600, 600, '#efe9df'),
    box(0, 530, 600, 70, '#cdb391'),
    scaled(114, 14, 0.62, printed('frame', id)),
    line('M130 530v26M470 530v26', '#6b5138', 10),
    round(110, 392, 380, 110, 28, cloth),
    round(100, 470, 400, 62, 16, tone(cloth, 0.25)),
    ...[76, 480].map((x) => round(x, 436, 44, 98, 20, tone(cloth, -0.08))),
    round(142, 412, 76, 64, 14, workOf(id).colors[1]),
  );
}

/** A painting with a title and a line to the left of it. */
export function artBanner(id: string, title = '', text = ''): string {
  const work = workOf(id);
  // The veil is opaque up to x = 495 and fully clear from 990. The painting starts at 500, so its
  // left edge never shows, and the words stand on the plain dark part.
  const dark = tone(work.colors[5], -0.15);
  return picture(
    1500,
    640,
    [gradient('veil', 'right', [0.33, dark], [0.66, dark, 0])],
    paintingIn(work, 500, 0, 1000, 640),
    box(0, 0, 1500, 640, 'url(#veil)'),
    round(90, 180, 90, 8, 4, '#f0c987'),
    words(title, 90, 320, 100, '#ffffff', { 'font-weight': 700 }),
    words(text, 90, 420, 48, '#f3ead9'),
  );
}
