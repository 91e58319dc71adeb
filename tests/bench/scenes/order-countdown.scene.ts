/*
 * Opens an order page, taps through to a state with two countdowns and counts renders while
 * nothing is touched.
 */
import { expect, scene } from '../scene';

scene('a tick re-renders the countdowns alone', async ({ phone, bench }) => {
  await phone.start({ user: 'landlord', open: 'rn://decoration/WholeProjectOrderPage?orderId=10015024' });
  const app = phone.bundle('decoration');
  await app.tap(/立即参与/);
  await app.tap('全款立减', 'checkbox');
  await app.tap('确定');
  const countdowns = app.getByRole('timer');
  await expect(countdowns).toHaveCount(2);
  // The page's transition and its pictures finish first.
  await phone.page.waitForTimeout(3000);

  // No input falls into these three seconds, so what renders comes from the page itself.
  const counts = await bench.countRenders(countdowns, () => phone.page.waitForTimeout(3000));
  // Shows that a tick fell within the count.
  expect(counts.rendersInside).toBeGreaterThan(0);
  expect(counts.rendersOutside).toBe(0);
});
