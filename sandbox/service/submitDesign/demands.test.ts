/*
 * Runs demands through the service's own requests as a signed-in partner. The first test follows
 * one order from two commits to a finished design, with staff actions in between; the second sends
 * bodies that must be refused.
 */
import { expect, test } from 'vitest';
import { testWorld } from '../world.testing';

const COMMIT = '/personalneed/commitDesignDemandV3';
const orderId = 10013902;
const demand = { orderId, dnaId: 8001, submitType: 0 };

test('a demand replaces the one before, is fixed while the designer works, and ends in a design', async () => {
  const world = testWorld();
  const { ask } = await world.signIn('partner');
  const status = async (taskId: number) =>
    (await ask('/designDemand/queryDesignDemandInfoV3', { orderId, taskId })).obj.taskStatus;

  const older = (await ask(COMMIT, demand)).obj.taskId;
  const newer = (await ask(COMMIT, demand)).obj.taskId;
  // Both are read after the second commit: the older demand has gone to -1, and the newer one
  // waits at 1.
  expect([await status(older), await status(newer)]).toEqual([-1, 1]);

  await world.staff('Designer starts', { user: 'partner' });
  expect((await ask(COMMIT, demand)).ext.msg).toContain('设计师正在');
  const { orders } = await world.staff('Design finished', { user: 'partner' });
  expect(await status(newer)).toBe(3);
  expect(orders).toEqual([{ orderId, stage: 'designed' }]);
});

// Each row overrides fields of the valid demand, so only that difference can cause the refusal.
// The last row keeps `dnaId` 8001 and is still refused, because a detailed demand looks only at
// the cases of its rooms.
test.for<[string, object]>([
  ['订单不存在', { orderId: 10013633 }],
  ['订单不存在', { orderId: 0 }],
  ['该案例已下架，请重新选择', { dnaId: 7901 }],
  ['房间与户型不符，请重新选择', { dnaRoomList: [{ roomId: 20501, roomUsageId: 3 }] }],
  ['请至少为一个房间选择效果图', { submitType: 1 }],
])('refused with %s: %j', async ([msg, change]) => {
  const { ask } = await testWorld().signIn('partner');
  expect(await ask(COMMIT, { ...demand, ...change })).toMatchObject({ code: 0, ext: { msg } });
});
