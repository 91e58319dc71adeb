/*
 * Fills the waterfall of popular works from a single response of 500 and scrolls it to the end,
 * where fewer than 30 cells may be mounted and no frame may have been slow.
 */
import { expect, repeat, scene } from '../scene';

scene('500 popular works scroll in the waterfall', async ({ phone, bench }) => {
  await bench.rewrite<{ list: object[] }>('/artGallery/queryHostScreenSimple', ({ list }) => ({
    list: repeat(list, 500, (index) => ({ browseCount: index })),
    totalCount: 500,
  }));
  await phone.start({ open: 'rn://screen/PopularLiteraturePage' });
  const cells = '[data-testid=waterfall-cell]';
  const mounted = phone.bundle('screen').locator(cells);
  const scroll = await bench.scrollToEnd(mounted, { cells });
  expect(await mounted.count()).toBeLessThan(30);
  expect(scroll.over50ms).toBe(0);
});
