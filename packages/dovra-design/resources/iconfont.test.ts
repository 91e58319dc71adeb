/*
 * Draws each code of the glyph table on a canvas and compares its pixels with those of 0xe60d, the
 * stand-by for a code that the font lacks.
 */
import { expect, test } from 'vitest';
import { ICON_GLYPHS } from './iconGlyphs';
import './loadIconFont';

test('the font draws every glyph of the table', async () => {
  // A canvas doesn't wait for a font; it would draw with a fallback.
  await document.fonts.load('40px iconfont', '\ue631');
  const canvas = new OffscreenCanvas(40, 40).getContext('2d', { willReadFrequently: true })!;
  canvas.font = '40px iconfont';
  canvas.textBaseline = 'top';
  const draw = (code: number) => {
    canvas.clearRect(0, 0, 40, 40);
    canvas.fillText(String.fromCodePoint(code), 0, 0);
    return canvas.getImageData(0, 0, 40, 40).data.join();
  };
  const unknown = draw(0xe60d);
  const missing = Object.entries(ICON_GLYPHS).filter(([, code]) => draw(code) === unknown);
  expect(missing).toEqual([]);
});
