/*
 * Draws a portrait from a name, layering flat shapes from the background to the mouth. Names in
 * the known table bring their hairstyle and clothes; the rest comes from a random sequence seeded
 * with the name. Each pick uses up one number of that sequence, so the order of the picks, and the
 * order and length of the lists, decide what a name looks like.
 */
import { readFileSync } from 'node:fs';
import { at, box, chance, gradient, oval, picture, round, shape, tone } from './svg';

type Hair = 'short' | 'parted' | 'bob' | 'long' | 'bun';

/**
 * Where the third value is left out, the hair colour is picked by name.
 */
const known: Record<string, [hair: Hair, clothes: string, hairColor?: string]> = {
  owner: ['parted', '#5b7f95'],
  new: ['bun', '#e3a18c'],
  partner: ['bob', '#7d9a78'],
  family: ['long', '#d98f63'],
  resident: ['long', '#8f7fa6'],
  landlord: ['short', '#6d7b6a'],
  adviser: ['bob', '#3f5670'],
  grandfather: ['short', '#54616e', '#b9b9bd'],
  grandmother: ['bun', '#a8645a', '#c4c2c6'],
  boy: ['short', '#e9b659'],
  girl: ['bun', '#ee9aa6'],
};

const men: Hair[] = ['short', 'parted'];
const women: Hair[] = ['bob', 'long', 'bun'];
const clothes = ['#5b7f95', '#e08a45', '#7d9a78', '#a8645a', '#54616e', '#c9a25e'];
const grounds = ['#f7dfc2', '#d7e7e4', '#f3d3cb', '#dde2ee', '#e9ead2'];
const skins = ['#f7d3b5', '#f2c6a4', '#eebd98'];
const hairColors = ['#3a2b24', '#2c2a2d', '#5a3d2b', '#4a3326'];

/** The assistant looks as in the client's chat. */
const assistant = () =>
  readFileSync(
    new URL('../../../src/module/im/chat/images/icon_im_xiaoKel_head.svg', import.meta.url),
    'utf8',
  );

/** A person's portrait; the same name always gives the same face. A name may begin with "man-" or "woman-". */
export function face(name: string): string {
  // Leaves before any drawing; the image is read from disk on each such call, and a missing file
  // throws.
  if (name === 'kel') return assistant();
  const random = chance(name);
  // Needs random to stay below 1: with five items, 0.5 gives index 2, but 1 would give index 5 and
  // so undefined.
  const pick = <Item>(items: Item[]) => items[Math.floor(random() * items.length)];
  // The right side runs only when the table has no entry, so a listed name uses none of its
  // sequence here. A name without the "man-" prefix gets one of the women's styles, whether or not
  // it starts with "woman-".
  const [hair, cloth, hairColor] = known[name] ?? [
    pick(name.startsWith('man-') ? men : women),
    pick(clothes),
  ];
  const ground = pick(grounds);
  const skin = pick(skins);
  const color = hairColor ?? pick(hairColors);
  // Affects the colour of the mouth only.
  const isLong = hair === 'long' || hair === 'bob' || hair === 'bun';

  // Hair that falls behind the neck and shoulders, so it is painted before them; the two short
  // styles have none.
  const behind: Record<Hair, string> = {
    short: '',
    parted: '',
    bob: shape('M112 196q-6 -116 88 -116t88 116l4 66q-92 20 -184 0z', color),
    long: shape('M108 200q-6 -122 92 -122t92 122l14 140q-106 26 -212 0z', color),
    bun: oval(200, 72, 36, 34, color) + shape('M116 200q-6 -112 84 -112t84 112v24q-84 10 -168 0z', color),
  };
  // Painted after the head and the ears, so the fringe lies over the forehead. Both records need
  // an entry for each Hair value.
  const front: Record<Hair, string> = {
    short: shape('M122 190q-14 -104 78 -104t80 102q-8 -36 -26 -46 -52 16 -100 -4 -26 12 -32 52z', color),
    parted: shape(
      'M120 194q-18 -112 82 -110 92 2 78 112 -6 -42 -24 -58 -50 10 -92 -22 -26 24 -44 78z',
      color,
    ),
    bob: shape('M118 200q-8 -108 82 -108t82 108q-10 -46 -36 -62 -30 22 -92 18 -24 10 -36 44z', color),
    long: shape('M118 206q-10 -114 82 -114t82 114q-6 -50 -52 -86 -22 40 -78 42 -26 8 -34 44z', color),
    bun: shape('M120 198q-8 -104 80 -104t80 104q-14 -60 -80 -64 -66 4 -80 64z', color),
  };

  return picture(
    400,
    400,
    [gradient('ground', 'down', [0, tone(ground, 0.35)], [1, ground])],
    box(0, 0, 400, 400, 'url(#ground)'),
    behind[hair],
    shape('M60 400q4 -98 100 -112h80q96 14 100 112z', cloth),
    shape('M166 288h68l-34 44z', tone(cloth, 0.55)),
    round(174, 240, 52, 62, 24, tone(skin, -0.1)),
    oval(200, 196, 72, 80, skin),
    ...[-72, 72].map((x) => oval(200 + x, 202, 11, 17, tone(skin, -0.05))),
    front[hair],
    ...[-27, 27].map((x) =>
      at(
        200 + x,
        200,
        oval(0, 0, 6, 7.5, '#3a2b24'),
        oval(2, -2, 2, 2, '#ffffff'),
        shape('M-13 -17q13 -8 26 0', 'none', { stroke: color, 'stroke-width': 5, 'stroke-linecap': 'round' }),
      ),
    ),
    ...[-42, 42].map((x) => oval(200 + x, 226, 13, 8, '#ee9c86', { opacity: 0.45 })),
    shape('M198 204q-6 16 4 17', 'none', {
      stroke: tone(skin, -0.2),
      'stroke-width': 4,
      'stroke-linecap': 'round',
    }),
    shape('M180 238q20 20 40 0z', isLong ? '#c9574b' : '#b5695a'),
  );
}
