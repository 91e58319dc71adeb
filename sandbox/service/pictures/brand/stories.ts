import { scene } from '../scene';
import { box, chance, gradient, picture, round, words } from '../svg';
import { DEEP } from './layout';
import { person } from './people';

/** Owners in their home: "nordic-living-2" has two of them. */
export function storyCover(name: string): string {
  const [style, kind, count = '1'] = name.split('-');
  const random = chance(name);
  return picture(
    652,
    680,
    [gradient('shade', 'down', [0, '#2a1c10', 0], [0.6, '#2a1c10', 0], [1, '#2a1c10', 0.3])],
    scene(`${style}-${kind}`, { width: 652, height: 680 }),
    ...Array.from({ length: Number(count) }, (_, index) =>
      // They leave the middle to the play mark; the third of a family is a child.
      person(`${name}${index}`, 470 + index * 78, 650, index > 1 ? 190 : 320 + random() * 24),
    ),
    box(0, 0, 652, 680, 'url(#shade)'),
  );
}

/** The badge under a story. */
export const storyLabel = (text: string) =>
  picture(
    360,
    80,
    [],
    round(2, 2, 356, 76, 16, '#ffe9cc'),
    words(text, 180, 53, 38, DEEP, { 'text-anchor': 'middle', 'font-weight': 600 }),
  );
