/*
 * Runs `place` on a table of heights in a 200 wide, two-column layout, with spots flattened to
 * `left,top` text.
 */
import { expect, test } from 'vitest';
import { place } from './place';

// Gap 20 leaves columns (200 - 3 * 20) / 2 = 70 wide, so the second starts at 70 + 2 * 20 = 110.
test.each([
  ['under the shortest column', [100, 50, 80], 0, '0,0 100,0 100,50', 130],
  ['left to right among equals', [40, 40, 40], 0, '0,0 100,0 0,40', 80],
  ['with gaps at the edges but none below', [100, 50, 80], 20, '20,20 110,20 110,90', 170],
  ['only up to an unmeasured item', [100, undefined, 80], 0, '0,0', 100],
  ['nothing', [], 20, '', 0],
])('places %s', (_, heights, gap, spots, height) => {
  const placed = place(heights, { width: 200, columns: 2, gap });
  expect(placed.spots.map(({ left, top }) => `${left},${top}`).join(' ')).toBe(spots);
  expect(placed.height).toBe(height);
});
