import { expect, test } from 'vitest';
import { testWorld } from '../world.testing';

const purposes = { order: { orderId: 10014210 }, goods: { goods: [{ goodsName: '装饰画' }] } };

test.each([
  ['goods', 500, true],
  ['goods', -500, false],
  ['goods', 0, true],
  ['goods', 'much', false],
  ['order', 500, true],
  ['order', -500, false],
  ['order', 'much', false],
] as const)('a payment for %s of %s is booked: %s', async (purpose, amount, isBooked) => {
  const world = testWorld();
  const { accessToken } = await world.signIn('owner');
  const response = await world.post('/payments', { accessToken, amount, ...purposes[purpose] });
  expect(response.ok).toBe(isBooked);
});
