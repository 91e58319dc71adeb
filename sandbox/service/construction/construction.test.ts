/*
 * Follows one order's construction from its third node to the end, alternating the owner's
 * verdicts with the staff's actions.
 */
import { expect, test } from 'vitest';
import { testWorld } from '../world.testing';

const orderId = 10012987;

test('a node takes one verdict, after the steward has passed it; the last one ends the construction', async () => {
  const { signIn, staff } = testWorld();
  const { ask } = await signIn('owner');
  const confirm = async () => (await ask('/delivery/confirmNode', { orderId, nodeId: 103, confirm: 1 })).code;
  expect(await confirm()).toBe(0);
  await staff('Complete the construction stage', { orderId });
  // The calls run one after the other: the first verdict is accepted, the second refused because
  // one exists.
  expect([await confirm(), await confirm()]).toEqual([1, 0]);

  await staff('Start the next construction stage', { orderId });
  await staff('Complete the construction stage', { orderId });
  // All four nodes have begun and passed by now, so this start moves the order on to furnishing.
  const { orders } = await staff('Start the next construction stage', { orderId });
  expect(orders).toContainEqual({ orderId, stage: 'furnishing' });
  const { obj } = await ask('/delivery/getHardDetail', { orderId });
  expect(obj.nodeStatusVos.map(({ status }) => status)).toEqual([2, 2, 2, 2]);
});
