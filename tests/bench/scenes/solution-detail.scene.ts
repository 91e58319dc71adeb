import { expect, scene } from '../scene';

scene('a solution of 12 rooms with 40 items each scrolls evenly', async ({ phone, bench }) => {
  await phone.start({ open: 'rn://decoration/SolutionDetailPage?programId=3401' });
  const app = phone.bundle('decoration');
  await app.tap('知道了');
  const cells = '[aria-label=空间效果图]';
  await phone.page.waitForLoadState('networkidle');
  const scroll = await bench.scrollToEnd(app.locator(cells), { cells });
  expect(scroll.over50ms).toBe(0);
});
