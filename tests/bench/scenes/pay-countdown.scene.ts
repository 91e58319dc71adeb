/*
 * Waits for the payment countdown to change and checks that nothing around it renders.
 */
import { expect, scene } from '../scene';

scene("the payment countdown's tick re-renders the countdown alone", async ({ phone, bench }) => {
  await phone.start({ open: 'rn://decoration/OrderDetail?orderId=20010001' });
  const countdown = phone.bundle('decoration').getByRole('timer');
  // Reads the present text first, then waits until the countdown shows another one.
  const tick = async () => expect(countdown).not.toHaveText(await countdown.innerText());
  // Two ticks pass before the count, which leaves out renders from the start.
  await tick();
  await tick();
  const counts = await bench.countRenders(countdown, tick);
  expect(counts.mutationsInside).toBeGreaterThan(0);
  expect(counts.rendersOutside).toBe(0);
});
