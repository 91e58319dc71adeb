/*
 * Draws one piece of furniture in the colours of a style, scaled to fit a square ground. The name
 * picks the piece and the style, and a part that matches nothing is replaced by a pick with
 * chance(name). The size listed with the piece decides its scale and where it stands.
 */
import { styles } from '../solution/styles';
import * as furniture from './furniture';
import { palettes } from './palettes';
import { box, chance, gradient, picture, tag } from './svg';

/** Each piece with the width and height that it takes. */
const pieces = {
  sofa: [furniture.sofa, 500, 200],
  armchair: [furniture.armchair, 190, 180],
  table: [furniture.coffeeTable, 270, 150],
  lamp: [furniture.floorLamp, 260, 400],
  tableLamp: [furniture.tableLamp, 190, 200],
  plant: [furniture.plant, 170, 240],
  cabinet: [furniture.cabinet, 380, 110],
  bed: [furniture.bed, 560, 280],
  nightstand: [furniture.nightstand, 190, 240],
  wardrobe: [furniture.wardrobe, 260, 450],
  dining: [furniture.diningTable, 520, 250],
  desk: [furniture.desk, 440, 240],
  kitchen: [furniture.kitchen, 840, 530],
  vanity: [furniture.vanity, 350, 480],
  bathtub: [furniture.bathtub, 430, 200],
  lounger: [furniture.lounger, 250, 190],
} as const;

const SIZE = 600;

/** One piece of furniture on its own: "sofa-nordic", with anything behind it for another one like it. */
export function product(name: string): string {
  const random = chance(name);
  const names = Object.keys(pieces) as (keyof typeof pieces)[];
  const [first, second] = name.split('-');
  // A random number is taken just when the first part matches no piece, so with a known piece an
  // unknown style gets the first number.
  const piece = names.find((key) => key === first) ?? names[Math.floor(random() * names.length)];
  const style = styles.find(({ key }) => key === second) ?? styles[Math.floor(random() * styles.length)];
  const [draw, width, height] = pieces[piece];
  // The tighter side decides: the sofa, 500 by 200, gets min(1.008, 2.34) = 1.008, and the
  // wardrobe, 260 by 450, gets min(1.94, 1.04) = 1.04.
  const scale = Math.min((SIZE * 0.84) / width, (SIZE * 0.78) / height);
  // The y for the piece's origin: half the scaled height below the middle, and 10 more. For the
  // wardrobe that is (600 + 468) / 2 + 10 = 544.
  const base = (SIZE + height * scale) / 2 + 10;
  return picture(
    SIZE,
    SIZE,
    [
      gradient('ground', 'down', [0, '#fbf9f5'], [1, '#efeae1']),
      tag(
        'filter',
        { id: 'soft', x: '-50%', y: '-50%', width: '200%', height: '200%' },
        tag('feGaussianBlur', { stdDeviation: 10 }),
      ),
    ],
    box(0, 0, SIZE, SIZE, 'url(#ground)'),
    tag('g', { transform: `translate(${SIZE / 2} ${base}) scale(${scale})` }, draw(palettes[style.key])),
  );
}
