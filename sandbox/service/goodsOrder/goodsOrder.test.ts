/*
 * Runs goods orders through the requests a client sends and the actions staff take, from checkout
 * to review, and through cancelling and deletion. Steps within a test build on each other, since
 * most depend on the stage that the one before left behind. A `code` of 0 is a refusal.
 */
import { expect, test } from 'vitest';
import { testWorld } from '../world.testing';

const DETAIL = '/artorder/298/orderDetail';

async function owner() {
  const world = testWorld();
  const { ask } = await world.signIn('owner');
  const detail = async (orderId: number) => (await ask(DETAIL, { orderId })).obj;
  return { world, ask, detail };
}

test('a checked-out order is paid once, shipped in parcels, delivered and reviewed once', async () => {
  const { world, ask, detail } = await owner();
  // Three products, because a parcel holds two: the first shipment has to leave one behind.
  const goods = [61010, 61020, 61030].map((skuId) => ({ skuId, goodsAmount: 1 }));
  const { orderId } = (await ask('/goodsOrder/place', { goods })).obj;
  expect(await detail(orderId)).toMatchObject({ state: 4, actualPayMent: 2920, paidMoney: 0 });

  await ask('/goodsOrder/pay', { orderId });
  // The order has left `unpaid`, so a second payment is refused, and `paidMoney` below stays at
  // 2920 instead of doubling.
  expect((await ask('/goodsOrder/pay', { orderId })).code).toBe(0);
  expect(await detail(orderId)).toMatchObject({ state: 13, paidMoney: 2920, lastPayTime: 0 });

  const staff = (verb: string) => world.staff(`${verb} goods order ${orderId}`, { user: 'owner' });
  await staff('Accept');
  await staff('Ship a parcel of');
  expect(await detail(orderId)).toMatchObject({ state: 10, subStatus: 2, logisticSkipType: 1 });
  expect((await ask('/artorder/getLogisticList', { orderId })).obj).toMatchObject({ unfilledCount: 1 });

  const review = { orderId, productId: 61020, userStar: 4, userComment: '很好', images: [] };
  // Too early: one product is still unshipped and nothing is delivered. The same review passes
  // once the order is finished.
  expect((await ask('/artComment/createArtComment', review)).code).toBe(0);
  await staff('Ship a parcel of');
  await staff('Deliver');
  const { logisticNum } = await detail(orderId);
  expect((await ask('/kuaidi100/viewKuadi100ByOrder', { orderId, logisticNum })).obj.stateDesc).toBe(
    '已签收',
  );
  expect((await ask('/artComment/createArtComment', review)).code).toBe(1);
  expect((await ask('/artComment/createArtComment', review)).code).toBe(0);
  expect(await detail(orderId)).toMatchObject({ state: 2, productCommentCount: 1 });
});

test('cancelling refunds what was paid, and only then can the order be deleted', async () => {
  const { ask, detail } = await owner();
  const orderId = 20010003;
  // Deletion needs the stage `cancelled`, which this order has not reached yet.
  expect((await ask('/art/deleteOrder', { orderId })).code).toBe(0);
  await ask('/artorder/orderCancel', { orderId });
  expect(await detail(orderId)).toMatchObject({ state: 3, paidMoney: 0 });
  await ask('/art/deleteOrder', { orderId });
  // A deleted order drops out of the lookup, so even its owner is refused.
  expect((await ask(DETAIL, { orderId })).code).toBe(0);
});

// These orders belong to somebody other than the resident. The ownership check comes before any
// check of the stage, so the message is the one for an order that does not exist.
test.each([
  [DETAIL, 20010001],
  ['/artorder/orderCancel', 20010001],
  ['/artorder/cancelSkuOrder', 20030001],
  ['/artorder/getLogisticList', 20010005],
  ['/goodsOrder/pay', 20010001],
])("%s refuses somebody else's order", async (path, orderId) => {
  const { ask } = await testWorld().signIn('resident');
  expect((await ask(path, { orderId })).ext.msg).toBe('订单不存在');
});
