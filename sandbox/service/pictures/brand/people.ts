/*
 * Draws one standing figure from simple shapes and moves it to the wanted point. The name seeds
 * the random choices of cloth, hair colour and hair length, and the look can replace the cloth,
 * add a helmet or turn the figure around.
 */
import { at, chance, oval, round, shape, tone } from '../svg';

const cloths = ['#e08a45', '#5b7f95', '#7d9a78', '#a8645a', '#e3b454', '#8f7fa6', '#f2f0ea', '#3f5670'];
const hairs = ['#3a2b24', '#2c2a2d', '#5a3d2b'];

interface Look {
  cloth?: string;
  isFromBehind?: boolean;
  /** A builder's helmet. */
  helmet?: string;
}

/**
 * Only the beginning of the name is tested, so a name with an ending, such as "man-2", keeps short
 * hair as well.
 */
const shortHaired = /^(man|boy|owner|landlord|grandfather)/;

/** A standing person, feet on the point; the same name gives the same one. */
export function person(name: string, x: number, y: number, height: number, look: Look = {}): string {
  const random = chance(name);
  // Each pick uses up one random number. A given cloth skips its pick, so hair and length then
  // take earlier numbers, and the same name can get other hair.
  const pick = (list: string[]) => list[Math.floor(random() * list.length)];
  const cloth = look.cloth ?? pick(cloths);
  const hair = pick(hairs);
  const isLong = random() < 0.5 && !shortHaired.test(name);
  const skin = '#f2c6a4';
  // The body is drawn 300 high with its feet at 0 and its head at -300, so a height of 360 gives a
  // scale of 1.2.
  const scale = height / 300;
  // It falls behind the shoulders, so from behind it lies over them.
  const longHair = isLong ? shape('M-34 -208q-6 -82 34 -82t34 82z', hair) : '';
  // The list is the painting order, from back to front.
  const body = [
    oval(0, 0, 58, 9, '#000000', { opacity: 0.14 }),
    look.isFromBehind ? '' : longHair,
    round(-32, -116, 28, 114, 10, '#4b5258'),
    round(4, -116, 28, 114, 10, '#555d64'),
    shape('M-46 -206q4 -30 46 -30t46 30l8 106h-108z', cloth),
    shape('M-46 -204q-20 40 -14 96h18l10 -80z', tone(cloth, -0.08)),
    shape('M46 -204q20 40 14 96h-18l-10 -80z', tone(cloth, -0.08)),
    oval(-52, -102, 10, 11, skin),
    oval(52, -102, 10, 11, skin),
    round(-11, -246, 22, 24, 8, tone(skin, -0.08)),
    look.isFromBehind ? longHair : '',
    oval(0, -264, 28, 31, skin),
    look.isFromBehind
      ? oval(0, -266, 31, 33, hair)
      : shape('M-30 -262q-2 -38 30 -38t30 38q-10 -20 -30 -20t-30 20z', hair) +
        oval(-10, -260, 2.6, 3, '#3a2b24') +
        oval(10, -260, 2.6, 3, '#3a2b24') +
        shape('M-8 -248q8 8 16 0z', '#b5695a'),
    look.helmet
      ? shape('M-34 -272a34 34 0 0 1 68 0z', look.helmet) +
        round(-40, -276, 80, 9, 4, tone(look.helmet, -0.12))
      : '',
  ].join('');
  return at(x, y, `<g transform="scale(${scale.toFixed(3)})">${body}</g>`);
}
