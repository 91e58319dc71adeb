/*
 * Draws each seeded SKU's picture in a real browser and checks that the product stands out from
 * its background. Each picture is rendered twice at a small size, once without its ground and once
 * with nothing else, and the two are compared pixel by pixel.
 */
import { expect, test } from 'vitest';
import { seededSkus } from '../../solution/catalogue/skus';
import { skuPicture } from './skuPicture';

const SIZE = 60;
const ground = /<rect[^>]*url\(#ground\)[^>]*\/>/;

async function pixelsOf(svg: string) {
  const image = new Image();
  image.src = `data:image/svg+xml;charset=utf-8,${encodeURIComponent(svg)}`;
  await image.decode();
  const context = new OffscreenCanvas(SIZE, SIZE).getContext('2d', { willReadFrequently: true })!;
  context.drawImage(image, 0, 0, SIZE, SIZE);
  return context.getImageData(0, 0, SIZE, SIZE).data;
}

/** How much of what is drawn differs clearly from the ground behind it. */
async function visiblePart(svg: string) {
  const [behind] = ground.exec(svg) ?? [];
  const drawn = await pixelsOf(svg.replace(ground, ''));
  // The definitions stay in, since the ground is filled from a gradient among them.
  const empty = await pixelsOf(svg.replace(/<\/defs>.*/, `</defs>${behind}</svg>`));
  let [covered, visible] = [0, 0];
  for (let pixel = 0; pixel < drawn.length; pixel += 4) {
    // Faint pixels, such as soft shadows, count neither as covered nor as visible.
    if (drawn[pixel + 3] < 200) continue;
    covered += 1;
    if ([0, 1, 2].some((part) => Math.abs(drawn[pixel + part] - empty[pixel + part]) > 24)) visible += 1;
  }
  return visible / covered;
}

test('no product vanishes on the ground of its picture', async () => {
  const parts = await Promise.all(
    [...seededSkus.values()].map(async ({ skuId, name, color }) => {
      const part = await visiblePart(skuPicture(String(skuId)));
      return { name: `${name} ${color.name}`, part };
    }),
  );
  // Comparing with an empty list makes a failure name the products and their shares.
  expect(parts.filter(({ part }) => part < 0.1)).toEqual([]);
});
