/*
 * Follows the visual selection of a solution from the detail page. One scene counts what renders
 * when the progress message changes, the other opens and leaves the selection many times and
 * compares heap, timers and DOM listeners. Both start from the same user and order.
 */
import { expect, scene } from '../scene';

const start = { user: 'partner', open: 'rn://decoration/SolutionDetailPage?programId=3031&orderId=10013902' };

scene('a progress message renders the overlay alone', async ({ phone, bench }) => {
  await phone.start(start);
  // The home, which passes the renderer's messages on, starts after the page that a link opens.
  await expect(phone.bundle('home').locator('.root')).toContainText('锦里芳华');
  const app = phone.bundle('decoration');
  await app.tap('知道了');
  await app.tap('自助搭配');
  await app.tap('沙发');
  await app.getByRole('radio').nth(2).click();
  await app.tap('看看效果');
  // The first message has to be up before the count, so that only the change to the next one is
  // counted.
  await app.see(/正在布置场景/);
  const counts = await bench.countRenders(app.getByRole('alert').filter({ hasText: '%' }), () =>
    app.see(/正在计算光影/),
  );
  expect(counts.rendersInside).toBeGreaterThan(0);
  expect(counts.rendersOutside).toBe(0);
});

scene('the visual selection leaves nothing behind', async ({ phone, bench }) => {
  await phone.start(start);
  const app = phone.bundle('decoration');
  // Tapped once, outside the repeated steps, which begin and end on the detail page.
  await app.tap('知道了');
  const left = await bench.leftAfter(30, async () => {
    await app.tap('自助搭配');
    await app.see('看看效果');
    await phone.back();
    // The next round needs the detail page in front again.
    await app.seeNo('看看效果');
  });
  expect(left.heapRatio).toBeLessThanOrEqual(1.1);
  expect(left.timers).toBeLessThanOrEqual(0);
  expect(left.domListeners).toBeLessThanOrEqual(0);
});
