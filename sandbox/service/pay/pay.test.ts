import { expect, test } from 'vitest';
import { idNumbers, testCards } from '../bankCard/banks';
import { testWorld } from '../world.testing';

const INFO = '/programOrder/v5/queryFamilyOrderPayInfo';
const card = { cardNo: testCards.passes, acctName: '沈知远', idNo: idNumbers.owner };

async function signIn(user = 'owner') {
  const world = testWorld();
  const { ask } = await world.signIn(user);
  const infoOf = async (orderId: number) => (await ask(INFO, { orderId })).obj;
  return { world, ask, infoOf };
}

test('the whole deposit moves the order on, and more of it raises the grade up to a limit', async () => {
  const { ask, infoOf } = await signIn();
  const orderId = 10014210;
  const after = async (amount: number) => {
    const { code } = await ask('/payments', { orderId, amount });
    const { orderStatus, gradeId } = await infoOf(orderId);
    return [code, orderStatus, gradeId];
  };
  expect(await after(9999.99)).toEqual([1, 1, 0]);
  expect(await after(0.001)).toEqual([0, 1, 0]);
  expect(await after(0.01)).toEqual([1, 3, 1]);
  expect(await after(10_000)).toEqual([1, 3, 2]);
  expect(await after(30_000.01)).toEqual([0, 3, 2]);
});

test('of two pay orders for the whole rest only the first to reach the bank is booked', async () => {
  const { ask, infoOf } = await signIn();
  const orderId = 10013633;
  const before = await infoOf(orderId);
  const open = async () => {
    const { obj } = await ask('/pay/common', { ...card, orderId, actualPayMent: before.newRestAmount });
    return JSON.parse(obj.orderInfo).gatewayUrl as string;
  };
  const [first, second] = [await open(), await open()];
  expect((await infoOf(orderId)).paidAmount).toBe(before.paidAmount);
  const tampered = first.replace(/amount=.*/, 'amount=1');
  expect((await fetch(tampered, { method: 'POST' })).ok).toBe(true);
  expect((await fetch(second, { method: 'POST' })).ok).toBe(false);
  expect(await infoOf(orderId)).toMatchObject({ paidAmount: before.finalOrderPrice.value, allMoney: 1 });
});

test.each([
  ['/pay/common', { ...card, orderId: 10013633, actualPayMent: 1 }],
  [INFO, { customerHouseId: 7001 }],
  ['/loan/queryLoanDetail', { loanId: 5103 }],
])('%s refuses another customer’s order', async (path, body) => {
  const { ask } = await signIn('resident');
  expect((await ask(path, body)).ext.msg).toMatch(/不存在/);
});

test('a loan passes each status, and credits no more than is still due', async () => {
  const { world, ask, infoOf } = await signIn();
  const orderId = 10013633;
  const { canLoanAmount, newRestAmount } = await infoOf(orderId);
  const terms = {
    orderNum: orderId,
    bankId: 1,
    loanYears: 3,
    applyer: '沈知远',
    applyerIdNum: idNumbers.owner,
  };
  const apply = (amount: number) => ask('/loan/createLoan', { ...terms, amount });
  expect((await apply(canLoanAmount + 1)).code).toBe(0);
  const { loanId } = (await apply(100_000)).obj;
  expect((await apply(1000)).ext.msg).toContain('正在办理中');
  await ask('/payments', { orderId, amount: (newRestAmount - 60_000).toFixed(2) });

  const statuses = [];
  for (const step of ['hand the papers to the bank', 'approve', 'credit the money']) {
    await world.staff(`Loan: ${step}`, { user: 'owner', orderId });
    statuses.push((await ask('/loan/queryLoanDetail', { loanId })).obj.loanStatus);
  }
  expect(statuses).toEqual([2, 5, 3]);
  expect((await ask('/loan/cancelLoan', { loanId })).code).toBe(0);
  const [today] = (await ask('/programOrder/queryPaymentRecordListByOrderId', { orderId })).obj;
  expect(today.recordList[0]).toMatchObject({ payType: 146, transactionAmount: 60_000 });
  expect((await infoOf(orderId)).newRestAmount).toBe(0);
});

test('an SMS code binds only the card that it was sent for', async () => {
  const { world, ask } = await signIn();
  const holder = {
    mobile: '13800138001',
    name: '沈知远',
    cardNo: idNumbers.owner,
    cardNumber: testCards.passes,
  };
  expect((await ask('/bankCard/checkUserSendSmsCode', { ...holder, name: '别人' })).code).toBe(0);
  await ask('/bankCard/checkUserSendSmsCode', holder);
  const [{ code }] = await (await fetch(`${world.url}/sms`)).json();
  expect(
    (await ask('/bankCard/checkPhoneCode', { ...holder, code, cardNumber: testCards.lowLimit })).code,
  ).toBe(0);
  expect((await ask('/bankCard/checkPhoneCode', { ...holder, code })).code).toBe(1);
  expect((await ask('/bankCard/getBankCardDetail')).obj.cardNumber).toBe(testCards.passes);
});
