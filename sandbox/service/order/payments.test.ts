/*
 * Checks that `/payments` accepts a positive amount for an order still awaiting its deposit, and
 * refuses a negative or non-numeric one.
 */
import { expect, test } from 'vitest';
import { testWorld } from '../world.testing';

test.each([
  [500, true],
  [-500, false],
  ['much', false],
] as const)('a payment of %s is booked: %s', async (amount, isBooked) => {
  const world = testWorld();
  const { accessToken } = await world.signIn('owner');
  const response = await world.post('/payments', { accessToken, amount, orderId: 10014210 });
  expect(response.ok).toBe(isBooked);
});
