import { Dimens } from 'dovra-design';
import { PreColors, PreDimens, PreStrings, PreStyles } from 'pre_box';
import { expect, test } from 'vitest';

test('sizes follow the 750 units wide design, here on 375 points', () => {
  const { p1, p30, p750, p2800, a26, aline, fill_width } = PreDimens;
  expect([p1, p30, p750, p2800, a26, aline, fill_width]).toEqual([0.5, 15, 375, 1400, 13, 0.25, 375]);
  expect(PreDimens.PIXEL).toBe(1 / devicePixelRatio);
  expect(Dimens.p1040).toBe(520);
});

test('styles take their sizes and colours from the tables', () => {
  expect(PreStyles.tvOrange36).toEqual({ fontSize: PreDimens.p32, color: PreColors.tvOrange6 });
  expect(PreStyles.space_between).not.toHaveProperty('alignItems');
  expect(PreStyles.tvMiddle.fontSize).toBe(13);
});

test('no video is playing at first', () => {
  expect(PreStrings).toMatchObject({ isPlay: false, articleId: '', currentTime: 0 });
});
