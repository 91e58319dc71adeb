/*
 * Checks that the design sizes scale with the window: at 375 points wide, one of the 750 design
 * units is half a point.
 */
import { Dimens } from 'dovra-design';
import { PreDimens } from 'pre_box';
import { expect, test } from 'vitest';

test('sizes follow the 750 units wide design, here on 375 points', () => {
  const { p1, p30, p750, p2800, a26, aline, fill_width } = PreDimens;
  expect([p1, p30, p750, p2800, a26, aline, fill_width]).toEqual([0.5, 15, 375, 1400, 13, 0.25, 375]);
  expect(PreDimens.PIXEL).toBe(1 / devicePixelRatio);
  expect(Dimens.p1040).toBe(520);
});
