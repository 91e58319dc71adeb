/*
 * Checks whole orders from the outside, through requests and staff actions, with a test world made
 * anew by testWorld. The tests follow how paying, joining promotions, confirming and cancelling
 * change an order's state and money, and compare pages that show the same figures. Steps within a
 * test build on each other and must be awaited in order.
 */
import { expect, test } from 'vitest';
import { testWorld } from '../../world.testing';
import { sampleOrders } from './samples';

/**
 * orderOf fetches the record again on each call, so tests can compare the values before and after
 * a step.
 */
async function landlord() {
  const world = testWorld();
  const { ask } = await world.signIn('landlord');
  const orderOf = async (orderId: number) =>
    (await ask('/programOrder/queryAllProductOrderDetailById', { orderId })).obj;
  return { ...world, ask, orderOf };
}

test('both order pages get the same state and money for every sample', async () => {
  const { ask, orderOf } = await landlord();
  for (const { orderId } of sampleOrders()) {
    const { state, paidMoney } = await orderOf(orderId);
    const { orderInfo } = (await ask('/programOrder/queryFamilyOrderDetail', { orderId })).obj;
    // Relies on the numbering of the samples: 10015034, in the signing stage, must report state 4.
    // A new sample needs an id whose last digit is its state.
    expect(state).toBe(orderId % 10);
    expect(orderInfo).toMatchObject({ state, paidAmount: paidMoney });
  }
});

// FULL_PAY takes off 5000 and APP 800, hence 5800 together. A discount of 0 marks a request that
// must be refused as a whole: in the second row not even FULL_PAY is granted, and naming a code
// twice is refused too.
test.for<[string[], number]>([
  [['FULL_PAY', 'APP'], 5800],
  [['FULL_PAY', 'NEIGHBOUR'], 0],
  [['APP', 'APP'], 0],
  [['ANNIVERSARY'], 0],
])('joining %j takes %i off what is due', async ([actCodes, discount]) => {
  const { ask, orderOf } = await landlord();
  const orderId = 10015024;
  const before = await orderOf(orderId);
  const { code } = await ask('/promotion/joinPromotion', { orderId, actCodes });
  // Success is code 1. The unpaid amount is checked as well, so a refusal that still lowered the
  // price would fail.
  expect(code === 1).toBe(discount > 0);
  expect((await orderOf(orderId)).unpaidMoney).toBe(before.unpaidMoney - discount);
});

test('a promotion that covers the rest sends a signed order to delivery', async () => {
  const { ask, orderOf } = await landlord();
  const orderId = 10015024;
  // Leaves exactly 800 unpaid, the value of the APP promotion, so that joining it brings the rest
  // to 0 without a further payment.
  await ask('/payments', { orderId, amount: (await orderOf(orderId)).unpaidMoney - 800 });
  await ask('/promotion/joinPromotion', { orderId, actCodes: ['APP'] });
  expect(await orderOf(orderId)).toMatchObject({
    state: 5,
    unpaidMoney: 0,
    promotionInfo: { promotionCode: 6 },
  });
});

test('what lowers the price of a paid order gives the difference back, on every page', async () => {
  const { ask, orderOf, staff } = await landlord();
  const [prepaid, scheduled] = [10015014, 10015005];
  // Expects the refund as the first entry of the payment records, so it has to be called right
  // after the step that caused it. closeTo allows for rounding in the price differences. The
  // record and the cashier must then both show the order as fully paid at its new price.
  const expectRefund = async (orderId: number, title: string, amount: number) => {
    const [{ recordList }] = (await ask('/programOrder/queryPaymentRecordListByOrderId', { orderId })).obj;
    expect(recordList?.[0]).toMatchObject({
      transactionType: 2,
      paymentTypeStr: title,
      transactionAmount: expect.closeTo(amount),
    });
    const { totalPrice, paidMoney, unpaidMoney } = await orderOf(orderId);
    expect([paidMoney, unpaidMoney]).toEqual([totalPrice, 0]);
    const cashier = (await ask('/programOrder/v5/queryFamilyOrderPayInfo', { orderId })).obj;
    expect(cashier).toMatchObject({
      paidAmount: paidMoney,
      newRestAmount: 0,
      allMoney: 1,
      preferentialAmount: 0,
    });
  };

  // The order is already paid in full, so the 5000 cannot lower what is due and comes back as a
  // refund.
  await ask('/promotion/joinPromotion', { orderId: prepaid, actCodes: ['FULL_PAY'] });
  await expectRefund(prepaid, '活动优惠退款', 5000);
  expect((await orderOf(prepaid)).promotionInfo.promotionCode).toBe(6);

  // Read after the promotion and before the change of solution, so the difference below comes from
  // the solution alone.
  const { totalPrice } = await orderOf(prepaid);
  const cheaper = (
    await ask('/solutionVersion/querySolutionVersionDetail', { orderNum: prepaid, solutionId: 3041 })
  ).obj;
  // Sends the version id and price just queried, as a client would after showing them to the
  // customer.
  await ask('/solutionVersionOrder/createFamilyOrder', {
    orderNum: prepaid,
    solutionId: 3041,
    solutionVersionId: cheaper.solutionVersionId,
    solutionVersionPrice: cheaper.totalPrice,
  });
  await expectRefund(prepaid, '方案变更退款', totalPrice! - (await orderOf(prepaid)).totalPrice!);

  // The price protection is paid out when the delivery has ended.
  await ask('/programOrder/demandConfirmation', { orderId: scheduled });
  // The work must have been started by the consent above before staff can finish the construction
  // and deliver the furniture.
  const steps = { orderId: scheduled, user: 'landlord' };
  for (const step of ['Finish construction', 'Deliver the furniture']) await staff(step, steps);
  // Taken just before the final check, so that the last expectation isolates the 1260 of the price
  // protection, the priceDrop of this sample.
  const { paidMoney } = await orderOf(scheduled);
  await ask('/delivery/finalCheck', { orderId: scheduled, confirm: 1 });
  await expectRefund(scheduled, '保价优惠退款', 1260);
  expect((await orderOf(scheduled)).paidMoney).toBe(paidMoney! - 1260);
});

test('confirming may be repeated, but the work starts once and only for a paid order', async () => {
  const { ask, orderOf } = await landlord();
  const confirm = (orderId: number) => ask('/programOrder/v5/preConfirmSolution', { orderId });
  const consent = async (orderId: number) =>
    (await ask('/programOrder/demandConfirmation', { orderId })).obj.demandResult;
  const [unpaid, paid] = [10015004, 10015014];
  // Array elements are awaited from left to right, so the state is read after both requests.
  // Confirming an unpaid solution succeeds with code 1, but the work may not start and the state
  // stays 4.
  expect([(await confirm(unpaid)).code, await consent(unpaid), (await orderOf(unpaid)).state]).toEqual([
    1,
    false,
    4,
  ]);
  expect([(await confirm(paid)).code, (await confirm(paid)).code]).toEqual([1, 1]);
  // The first consent starts the work. The second finds no possible move and returns false.
  expect([await consent(paid), await consent(paid)]).toEqual([true, false]);
  expect((await orderOf(paid)).hardConstructInfo.hardOrderStatus).toBe(4);
});

test('cancelling gives back what was paid', async () => {
  const { ask, staff } = await landlord();
  const orderId = 10015003;
  // The 4000 is the deposit of this sample. The refund is booked as a negative amount, which is
  // why paidAmount falls to 0 while refundAmount shows 4000.
  await staff('Cancel the order and refund it', { orderId, user: 'landlord' });
  expect((await ask('/programOrder/queryFamilyOrderDetail', { orderId })).obj).toMatchObject({
    orderInfo: { state: 7, paidAmount: 0 },
    orderRefundInfo: { refundStatus: 2, refundAmount: 4000 },
  });
});

test.for([
  '/programOrder/queryValetOrderDetailById',
  '/programOrder/querySoftAndHardListById',
  '/programOrder/v5/preConfirmSolution',
  '/programOrder/demandConfirmation',
  '/promotion/joinPromotion',
])('%s refuses somebody else’s order', async (path) => {
  // The order belongs to the landlord, so this user must get the same message as for an order that
  // does not exist.
  const { ask } = await testWorld().signIn('owner');
  expect((await ask(path, { orderId: 10015014 })).ext.msg).toBe('订单不存在');
});

test.for([
  ['pay', 'confirm'],
  ['confirm', 'pay'],
] as const)('delivery waits for both steps of the customer: %s, then %s', async ([first, second]) => {
  // Each sequence gets its own world, since both change the same order.
  const world = testWorld();
  const { ask, accessToken } = await world.signIn('owner');
  const orderId = 10013633;
  const steps = {
    pay: () => world.post('/payments', { accessToken, orderId }),
    confirm: () => ask('/programOrder/v5/preConfirmSolution', { orderId, feedBack: '' }),
  };
  const state = async () =>
    (await ask('/programOrder/queryFamilyOrderDetail', { orderId })).obj.orderInfo.state;
  // Either step alone must leave the state at 4; only the second, whichever it is, moves the order
  // to 5.
  await steps[first]();
  expect(await state()).toBe(4);
  await steps[second]();
  expect(await state()).toBe(5);
});

test('every page counts the same furniture of an order', async () => {
  const { ask } = await testWorld().signIn('resident');
  const orderId = 10009871;
  // Three figures from separate requests are compared: the sum on the delivery page, the count in
  // the first entry of the product list's status tabs, and the total of the ordered solution.
  const site = (await ask('/delivery/getHardDetail', { orderId })).obj.solfSimpleInfo;
  const products = (await ask('/programOrder/queryProductListByOrderId', { orderNum: orderId })).obj;
  const [all] = products.orderSoftDetailResultDto.frontDeliverStatusList;
  const { furnitureTotalNum } = (await ask('/programOrder/querySolutionOrderInfo', { orderId })).obj;
  expect([site.sum, furnitureTotalNum]).toEqual([all.count, all.count]);
});
