/*
 * Draws a red packet and leaves at once, again and again, then compares heap and timers.
 */
import { expect, scene } from '../scene';

scene('a red packet that is left while its coin spins leaves nothing behind', async ({ phone, bench }) => {
  await phone.start({ open: 'rn://decoration/MyInviteRewardPage?initialPage=1' });
  const result = { money: 1000, times: 2, moneyTotal: 1000 };
  // Forced before the first draw, so that the rounds get the same result.
  await phone.force({ path: '/toc/doOldUserLuckyDraw', answer: { code: 1, obj: result }, times: 20 });
  const app = phone.bundle('decoration');
  const left = await bench.leftAfter(10, async () => {
    await app.tap('抽红包');
    await app.tap('拆红包');
    // Nothing waits for the result here, so the page is left in the middle of the draw.
    await phone.back();
    await app.tap('去意已决');
    await app.seeNo('次拆红包机会');
  });
  expect(left.heapRatio).toBeLessThanOrEqual(1.2);
  expect(left.timers).toBeLessThanOrEqual(0);
});
