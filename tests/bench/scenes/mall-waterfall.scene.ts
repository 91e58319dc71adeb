/*
 * Puts 1,000 artworks into one response and scrolls the waterfall down to its end, where few cells
 * may be mounted and no frame may have been slow.
 */
import { expect, repeat, scene } from '../scene';

scene('1,000 artworks scroll in the waterfall', async ({ phone, bench }) => {
  await bench.rewrite<{ list: object[] }>('/DovraMall/queryArtList', ({ list }) => ({
    list: repeat(list, 1000, (index) => ({ worksId: index + 1 })),
    totalCount: 1000,
  }));
  await phone.start({ open: 'rn://mall/ArtworkList' });
  const cells = '[data-testid=waterfall-cell]';
  const mounted = phone.bundle('mall').locator(cells);
  const scroll = await bench.scrollToEnd(mounted, { cells });
  // Counted after the scroll, when a list that kept its cells would hold far more than 30.
  expect(await mounted.count()).toBeLessThan(30);
  expect(scroll.over50ms).toBe(0);
});
