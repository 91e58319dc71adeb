/*
 * Checks staff actions by running them in a fresh world for each test: one by its label, and the
 * whole chain by asking for the next step without a label.
 */
import { expect, test } from 'vitest';
import type { StaffOffer } from './staffActions';
import { testWorld } from './world.testing';

const orderId = 10012987;
const stageOf = ({ orders }: StaffOffer) => orders.find((order) => order.orderId === orderId)?.stage;

test('an action runs only while it is offered, and only on an order of the person', async () => {
  const { staff } = testWorld();
  await expect(staff('Finish construction', { orderId, user: 'partner' })).rejects.toThrow('not offered');
  expect(stageOf(await staff('Finish construction', { orderId }))).toBe('furnishing');
  // The first run moved the order on, so the same label is no longer offered.
  await expect(staff('Finish construction', { orderId })).rejects.toThrow('not offered');
});

test('the next steps lead an order on until it is the customer’s turn', async () => {
  const { staff } = testWorld();
  let offer = await staff(undefined, { orderId });
  // Each pass runs one step and keeps the offer that follows it.
  while (offer.actions.some(({ isNext }) => isNext)) offer = await staff(undefined, { orderId });
  expect(stageOf(offer)).toBe('checking');
  await expect(staff(undefined, { orderId })).rejects.toThrow('no next step');
});
