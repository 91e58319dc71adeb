import { Dimens } from 'dovra-design';
import { PreColors, PreDimens, PreStrings, PreStyles } from 'pre_box';
import { expect, test } from 'vitest';

test('sizes follow the 750 units wide design, here on 375 points', () => {
  expect(PreDimens).toMatchObject({
    p1: 0.5,
    p30: 15,
    p750: 375,
    p2800: 1400,
    a26: 13,
    aline: 0.25,
    fill_width: 375,
  });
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
