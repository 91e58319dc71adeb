import { events, uncheckedRoute } from '@kelvra/platform';
import { idNumbers, testCards } from '@sandbox/service/bankCard/banks';
import { asked, host, startHost, told } from '@sandbox/testing';
import { eventually, hides, shows } from '@sandbox/testing/eventually';
import { press, pressUnguarded, wait } from '@sandbox/testing/mount';
import { openScreen } from '@sandbox/testing/openScreen';
import { pendingCalls } from '@sandbox/testing/pendingCalls';
import { Toast } from 'dovra-design';
import { askAgain } from 'dovra-design/core';
import { NavigatorStack } from 'pre_box';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { amount } from '@/component/common/money/amount';
import { PersistentUtils } from '@/component/common/storage/PersistentUtils';
import { PageScope, recoverPages, refreshPages, writeLimit } from '@/component/page';
import { ask, FunNativeUtils } from '@/services';
import { paymentRecordsCall, paymentResultCall } from '@/services/request/FetchData';
import { isAwaitingService } from '@/services/request/send';
import { BankCardAction } from '../bankCard/BankCardAction';
import { PromotionAction } from '../order/promotion/PromotionAction';
import { BOOKING_LIMIT, PAUSE } from './booking';
import AddBankPage from './card/AddBankPage';
import OptPayOrderPage from './cashier/OptPayOrderPage';
import { PayAction } from './PayAction';
import { holdPayment } from './paymentHold';
import PayDetailPage from './records/PayDetailPage';
import OptPayResultPage from './result/OptPayResultPage';
import { payOnline } from './runningPayment';

const PAY = '/pay/common';
const others = ['HomePage', 'OptPayResultPage', 'OptPayOrderPage', 'WholeProjectOrderPage', 'AddBankPage'];
const amountField = page.getByRole('textbox', { name: '支付金额' });

beforeEach(() => {
  vi.spyOn(Toast, 'info');
});
afterEach(() => {
  vi.restoreAllMocks();
  // Forgets the payments that a test has begun.
  events.emit('newPerson');
});

async function openCashier(params: object = { orderId: 10013633 }) {
  const routes = await openScreen(OptPayOrderPage, { params, others, isAbove: true });
  await shows('同意签订');
  await shows('尾号5678');
  return () => routes().map(({ routeName }) => routeName);
}

const chooseCard = () => page.getByRole('radio', { name: /尾号5678/ }).click();

const toasts = (text: string) =>
  eventually(() => expect(Toast.info).toHaveBeenCalledWith(text, expect.any(Number)));

test('a deposit needs the ticked contract, and ends on one result page', async () => {
  await startHost();
  const routes = await openCashier({ orderId: 10014210, localFrom: 'MyPlanRecordPage' });
  await expect.element(amountField).toHaveValue('10,000');
  await expect.element(page.getByRole('button', { name: '支付', exact: true })).toBeDisabled();
  press('同意签订', 'checkbox');
  press('支付');
  press('支付');
  await eventually(() => expect(routes()).toEqual(['HomePage', 'OptPayResultPage']));
  expect(told('payOnline')).toEqual([[1, '10014210', 10000, 9, '', '', '', 0, 'HomePage']]);
  expect(NavigatorStack.currentRoutes()?.[1].params).toMatchObject({
    isSuccess: true,
    localFrom: 'MyPlanRecordPage',
  });
});

test('a deposit needs the tick also when the contract templates can’t be loaded', async () => {
  await startHost();
  await host.answers({ path: '/programOrder/queryContractTemplateList', status: 500, text: '' });
  await openCashier({ orderId: 10014210 });
  await shows('《Tavora认购协议书》');
  await expect.element(page.getByRole('button', { name: '支付', exact: true })).toBeDisabled();
});

test('no second payment starts while the service may still book the first, of which the host says nothing', async () => {
  await startHost();
  const payOnline = vi.spyOn(FunNativeUtils, 'redirectNativePayForDnaOrder').mockImplementation(() => {});
  await openCashier();
  vi.useFakeTimers({ toFake: ['setTimeout', 'Date'] });
  press('支付');
  // The time on the host's pay page doesn't count.
  wait(120_000);
  press('支付');
  await toasts('支付结果确认中，请稍候');
  wait(59_000);
  press('支付');
  expect(payOnline).toHaveBeenCalledTimes(1);
  await eventually(() => {
    wait(PAUSE);
    expect(Toast.info).toHaveBeenCalledWith('暂未收到付款结果，如已扣款请勿重复支付', expect.any(Number));
  });
  vi.useRealTimers();
  await eventually(() => {
    press('支付');
    expect(payOnline).toHaveBeenCalledTimes(2);
  });
});

test('a cashier that was given no order takes only the result of its own payment', async () => {
  await startHost();
  vi.spyOn(FunNativeUtils, 'redirectNativePayForDnaOrder').mockImplementation(() => {});
  const routes = await openCashier({ houseId: 7001 });
  await host.send('payResult', { isSuccess: true, orderId: 20010001 });
  press('支付');
  await host.send('payResult', { isSuccess: true, orderId: 20010001 });
  expect(routes()).toEqual(['HomePage', 'Screen']);
  await host.send('payResult', { isSuccess: true, orderId: 10013633 });
  await eventually(() => expect(routes()).toEqual(['HomePage', 'OptPayResultPage']));
});

test('a card payment that was broken off is retried for the order that it created', async () => {
  await startHost({ paymentSucceeds: false });
  const loadOrder = PayAction.queryFamilyOrderPayInfo;
  vi.spyOn(PayAction, 'queryFamilyOrderPayInfo').mockImplementation(async (order) => ({
    ...(await loadOrder(order)),
    orderNum: undefined,
  }));
  await openCashier({ houseId: 7001 });
  await chooseCard();
  pressUnguarded('支付');
  await toasts('支付已取消');
  press('支付');
  await eventually(() => expect(told('securePay')).toHaveLength(2));
  expect((await asked(PAY)).map(({ orderId }) => orderId)).toEqual(['', 10013633]);
  expect(told('payResult')).toEqual([]);
});

const countPayments = async () =>
  (await ask(paymentRecordsCall, { orderId: 10013633 })).flatMap(({ recordList }) => recordList ?? []).length;

test('a card whose bank stays silent is charged once, and once more for the next payment of the same sum', async () => {
  await startHost();
  await openCashier();
  const before = await countPayments();
  await host.answers({ path: '/gateway', afterWork: true, delay: 60_000 });
  for (const payments of [1, 2]) {
    if (payments > 1) await openCashier();
    await amountField.fill('6000');
    await chooseCard();
    pressUnguarded('支付');
    await eventually(async () => expect(await countPayments()).toBe(before + payments));
    if (payments === 1) press('支付');
    await eventually(() => expect(NavigatorStack.currentRoutes()?.[1].routeName).toBe('OptPayResultPage'));
    const [, { params }] = NavigatorStack.currentRoutes()!;
    await openScreen(OptPayResultPage, { params, others });
    await shows('本笔支付成功');
    await shows(`￥${10_000 + payments * 6000}`);
  }
  expect(told('securePay')).toHaveLength(2);
});

/** Somebody else pays for the order. */
async function payElsewhere(amount: number) {
  const card = { acctName: '沈知远', idNo: idNumbers.owner, cardNo: testCards.passes };
  const { orderInfo } = await PayAction.payCommon({ ...card, orderId: 10013633, actualPayMent: amount });
  await fetch(JSON.parse(orderInfo!).gatewayUrl, { method: 'POST' });
}

test.for([
  ['declined', 2000, { paymentSucceeds: false }, '支付失败'],
  ['declined', 6000, { paymentSucceeds: false }, '支付失败'],
  ['declined', 9000, { paymentSucceeds: false }, '支付失败'],
  ['charged, though its answer is lost', 9000, { paymentSucceeds: true }, '本笔支付成功'],
] as const)(
  'a payment is %s while %i yuan come from elsewhere',
  async ([, other, { paymentSucceeds }, title]) => {
    await startHost({ paymentSucceeds });
    await openCashier();
    const before = await countPayments();
    await amountField.fill('6000');
    await payElsewhere(other);
    if (paymentSucceeds) {
      await host.answers({ path: '/gateway', afterWork: true, noAnswer: true });
      await chooseCard();
    }
    press('支付');
    await eventually(() => expect(NavigatorStack.currentRoutes()).toHaveLength(2));
    await eventually(() => expect(NavigatorStack.currentRoutes()?.[1].routeName).toBe('OptPayResultPage'));
    const [, { params }] = NavigatorStack.currentRoutes()!;
    expect(await countPayments()).toBe(before + (paymentSucceeds ? 2 : 1));
    await openScreen(OptPayResultPage, { params, others });
    await shows(title);
  },
);

test('while the order for a card payment is slow, no other payment begins', async () => {
  await startHost();
  const { payCommon } = PayAction;
  const orders = pendingCalls<Awaited<ReturnType<typeof payCommon>>>();
  vi.spyOn(PayAction, 'payCommon').mockImplementation(orders.request);
  await openCashier();
  const before = await countPayments();
  await amountField.fill('6000');
  await chooseCard();
  pressUnguarded('支付');
  await page.getByRole('radio', { name: '支付宝支付' }).click();
  press('支付');
  await toasts('支付结果确认中，请稍候');
  await orders.resolve(0, await payCommon(orders.args()[0][0] as Parameters<typeof payCommon>[0]));
  await eventually(() => expect(NavigatorStack.currentRoutes()?.[1].routeName).toBe('OptPayResultPage'));
  expect([await countPayments(), told('payOnline')]).toEqual([before + 1, []]);
});

test('a card payment whose order never comes keeps nobody from paying in another way', async () => {
  await startHost();
  const orders = pendingCalls<Awaited<ReturnType<typeof PayAction.payCommon>>>();
  vi.spyOn(PayAction, 'payCommon').mockImplementation(orders.request);
  await openCashier();
  await chooseCard();
  vi.useFakeTimers({ toFake: ['setTimeout', 'Date'] });
  press('支付');
  await eventually(() => expect(orders.args()).toHaveLength(1));
  wait(writeLimit);
  vi.useRealTimers();
  await page.getByRole('radio', { name: '支付宝支付' }).click();
  await payOnceLoaded();
  await eventually(() => expect(told('payOnline')).toHaveLength(1));
  await orders.resolve(0, { orderNum: 10013633, orderInfo: '{"gatewayUrl":"https://bank.example/pay"}' });
  expect(told('securePay')).toEqual([]);
});

const payButton = page.getByRole('button', { name: '支付', exact: true });
const payOnceLoaded = () => payButton.click();

/** Presses until the client no longer waits for the payment's outcome. */
async function payInVain() {
  vi.useFakeTimers({ toFake: ['setTimeout', 'Date'] });
  press('支付');
  await eventually(() => {
    wait(BOOKING_LIMIT);
    expect(Toast.info).toHaveBeenCalledWith('暂未收到付款结果，如已扣款请勿重复支付', expect.any(Number));
  });
  vi.useRealTimers();
}

/** The bank may still charge the card, for which the client no longer waits. Resolves with the number of payments. */
async function payBySilentCard(): Promise<number> {
  await startHost();
  await openCashier();
  const before = await countPayments();
  await amountField.fill('6000');
  await chooseCard();
  await host.answers({ path: '/gateway', noAnswer: true });
  pressUnguarded('支付');
  await toasts('网络异常，请在支付明细中确认是否已扣款');
  await payInVain();
  // The cashier reads the order's record anew: whoever pays by one that shows the late payment means another one.
  await eventually(() => {
    expect(isAwaitingService()).toBe(false);
    expect(payButton.query()).toBeTruthy();
  });
  return before;
}

test('a card whose silent payment the cashier shows by now pays the same sum once more', async () => {
  const before = await payBySilentCard();
  await fetch(String(told('securePay')[0][0]), { method: 'POST' });
  await refreshPages();
  await shows('已支付：16,000元');
  await amountField.fill('6000');
  await payOnceLoaded();
  await eventually(() => expect(NavigatorStack.currentRoutes()?.[1].routeName).toBe('OptPayResultPage'));
  expect(await countPayments()).toBe(before + 2);
});

test.for([
  ['has paid after all is not charged again', true, false],
  ['has paid after all is not charged again, though the next attempt was broken off', true, true],
  ['has not paid is charged, though the same sum was paid in another way', false, false],
] as const)('a card whose bank was silent for a minute and that %s', async ([, isCharged, isBrokenOff]) => {
  const before = await payBySilentCard();
  if (isBrokenOff) {
    await host.set({ paymentSucceeds: false });
    await expect.element(payButton).toBeEnabled();
    pressUnguarded('支付');
    await toasts('支付已取消');
    await host.set({ paymentSucceeds: true });
  }
  if (isCharged) {
    await fetch(String(told('securePay')[0][0]), { method: 'POST' });
  } else {
    payOnline(1, { orderId: 10013633, amount: '6000', paidAmount: 10_000 });
    await eventually(() => expect(NavigatorStack.currentRoutes()?.[1].routeName).toBe('OptPayResultPage'));
    await openCashier();
    await amountField.fill('6000');
    await chooseCard();
  }
  await payOnceLoaded();
  await eventually(() => expect(NavigatorStack.currentRoutes()?.[1].routeName).toBe('OptPayResultPage'));
  expect(await countPayments()).toBe(before + (isCharged ? 1 : 2));
  expect(await asked(PAY)).toHaveLength(1);
});

test('a card whose bank was silent pays by the same order, also from another cashier and after another card', async () => {
  await payBySilentCard();
  await page.getByRole('radio', { name: /尾号0002/ }).click();
  pressUnguarded('支付');
  await toasts('银行卡余额不足，请更换银行卡');
  NavigatorStack.currentNavigator()?.goBack(null);
  await hides('尾号5678');
  await openCashier({ orderId: '10013633', customerHouseId: '7001' });
  await amountField.fill('6000');
  await chooseCard();
  await payOnceLoaded();
  await eventually(() => expect(NavigatorStack.currentRoutes()?.[1].routeName).toBe('OptPayResultPage'));
  const [silent, , last] = told('securePay');
  expect(last).toEqual(silent);
});

test('a payment that is reported after a later one is told, and its booking awaited', async () => {
  await startHost();
  vi.spyOn(FunNativeUtils, 'redirectNativePayForDnaOrder').mockImplementation(() => {});
  await openCashier();
  await amountField.fill('6000');
  pressUnguarded('支付');
  await payInVain();
  await payOnceLoaded();
  const report = { isSuccess: true, payResultMessage: '支付成功', orderId: 10013633 };
  await payElsewhere(6000);
  await host.send('payResult', report);
  await eventually(() => expect(NavigatorStack.currentRoutes()?.[1].routeName).toBe('OptPayResultPage'));
  expect(Toast.info).not.toHaveBeenCalledWith('支付成功');
  await host.send('payResult', report);
  expect(Toast.info).toHaveBeenCalledWith('支付成功');
  await openScreen(OptPayOrderPage, { params: { orderId: 10013633 }, others });
  await shows('支付结果确认中，请稍候');
  await payElsewhere(6000);
  await shows('已支付：22,000元');
});

test('a late success is that of the silent payment, not of one that was refused since', async () => {
  await startHost();
  vi.spyOn(FunNativeUtils, 'redirectNativePayForDnaOrder').mockImplementation(() => {});
  await openCashier();
  await amountField.fill('6000');
  pressUnguarded('支付');
  await payInVain();
  await amountField.fill('5000');
  await payOnceLoaded();
  await host.send('payResult', { isSuccess: false, payResultMessage: '支付未完成', orderId: 10013633 });
  await eventually(() => expect(NavigatorStack.currentRoutes()?.[1].routeName).toBe('OptPayResultPage'));
  await payElsewhere(6000);
  await host.send('payResult', { isSuccess: true, payResultMessage: '支付成功', orderId: 10013633 });
  expect(Toast.info).toHaveBeenCalledWith('支付成功');
  await openScreen(OptPayOrderPage, { params: { orderId: 10013633 }, others });
  await shows('已支付：16,000元');
});

test('a refusal that is reported twice is told once', async () => {
  await startHost();
  vi.spyOn(FunNativeUtils, 'redirectNativePayForDnaOrder').mockImplementation(() => {});
  await openCashier();
  pressUnguarded('支付');
  const report = { isSuccess: false, payResultMessage: '支付未完成', orderId: 10013633 };
  await host.send('payResult', report);
  await eventually(() => expect(NavigatorStack.currentRoutes()?.[1].routeName).toBe('OptPayResultPage'));
  await host.send('payResult', report);
  // What the client asks first, the service answers first.
  await countPayments();
  expect(Toast.info).not.toHaveBeenCalledWith('支付未完成');
});

test('a card that the bank has charged is not charged again, however late the payment is booked', async () => {
  await startHost();
  await openCashier();
  const unbooked = await PayAction.queryFamilyOrderPayInfo({ orderId: 10013633 });
  const askService = vi.spyOn(PayAction, 'queryFamilyOrderPayInfo').mockResolvedValue(unbooked);
  const tellHost = vi.spyOn(FunNativeUtils, 'payResult').mockImplementation(() => {});
  await chooseCard();
  pressUnguarded('支付');
  await eventually(() => expect(tellHost).toHaveBeenCalled());
  vi.useFakeTimers({ toFake: ['setTimeout', 'Date'] });
  press('支付');
  await toasts('支付结果确认中，请稍候');
  wait(BOOKING_LIMIT);
  const asked = askService.mock.calls.length;
  await eventually(() => {
    wait(PAUSE);
    expect(askService.mock.calls.length).toBeGreaterThan(asked);
  });
  vi.mocked(Toast.info).mockClear();
  press('支付');
  await toasts('支付结果确认中，请稍候');
  vi.useRealTimers();
});

test.for([
  ['closed', () => NavigatorStack.currentNavigator()?.goBack(null), 0],
  [
    'covered by another one',
    () => NavigatorStack.currentNavigator()?.navigate('OptPayOrderPage', { orderId: 10014210 }),
    1,
  ],
] as const)('a cashier that is %s when its pay order comes opens no bank', async ([, leave, notes]) => {
  await startHost();
  const orders = pendingCalls<Awaited<ReturnType<typeof PayAction.payCommon>>>();
  vi.spyOn(PayAction, 'payCommon').mockImplementation(orders.request);
  await openCashier();
  await chooseCard();
  press('支付');
  leave();
  await orders.resolve(0, { orderNum: 10013633, orderInfo: '{"gatewayUrl":"https://bank.example/pay"}' });
  const isNote = ([text]: unknown[]) => String(text).includes('本次未扣款');
  await eventually(() => expect(vi.mocked(Toast.info).mock.calls.filter(isNote)).toHaveLength(notes));
  expect(told('securePay')).toEqual([]);
});

test('a cashier that is open while the contract is made goes on with the stage’s payment', async () => {
  await startHost();
  await openCashier();
  await shows('支付定金');
  await host.staff(undefined, 10013633);
  await refreshPages();
  await hides('支付定金');
  await hides('同意签订');
});

test.for([
  [{ answer: { code: 1, obj: { orderNum: 1, orderInfo: '{' } } }, '支付参数异常'],
  [{ answer: { code: 0, ext: { msg: '风控拒绝' } } }, '风控拒绝'],
  [{ noAnswer: true }, '系统出现异常，请稍后再试'],
] as const)('a card payment answered with %j says %s', async ([response, text]) => {
  await startHost();
  await host.answers({ path: PAY, times: 3, ...response });
  await openCashier();
  await chooseCard();
  press('支付');
  await toasts(text);
  expect(told('securePay')).toEqual([]);
});

const INFO = '/programOrder/v5/queryFamilyOrderPayInfo';
const CARDS = '/lianlian/getBankListByUserId';

test.for(['支付', '绑定其他银行卡支付'])(
  'without the order’s record "%s" pays nothing, and then what was typed stays',
  async (way) => {
    await startHost();
    await host.answers({ path: INFO, status: 500, text: '' });
    const routes = await openScreen(OptPayOrderPage, { params: { orderId: 10013633 }, others });
    await shows('尾号5678');
    await amountField.fill('6000');
    press(way);
    await toasts('订单信息获取失败，请重试');
    await shows('云栖澜庭');
    await expect.element(amountField).toHaveValue('6,000');
    expect([told('payOnline'), routes()]).toMatchObject([[], [{ routeName: 'Screen' }]]);
  },
);

test.for([
  ['its bank cards', { path: CARDS, noAnswer: true }],
  ['its order, which came without a payload,', { path: INFO, answer: { code: 1 } }],
] as const)('a cashier gets %s by a tap', async ([, answer]) => {
  await startHost();
  await host.answers(answer);
  await openScreen(OptPayOrderPage, { params: { orderId: 10013633 }, others });
  await page.getByText('部分信息加载失败，点击重试').click();
  await shows('尾号5678');
  await shows('云栖澜庭');
  await hides('部分信息加载失败');
});

test('a typed card waits for the tick and for the payment that is under way', async () => {
  await startHost();
  vi.spyOn(FunNativeUtils, 'redirectNativePayForDnaOrder').mockImplementation(() => {});
  const routes = await openCashier({ orderId: 10014210 });
  pressUnguarded('绑定其他银行卡支付');
  await toasts('请先同意签订协议');
  press('同意签订', 'checkbox');
  press('支付');
  press('绑定其他银行卡支付');
  await toasts('支付结果确认中，请稍候');
  expect(routes()).toEqual(['HomePage', 'Screen']);
});

test('a contract that could not be loaded is no dead link', async () => {
  await startHost();
  await openCashier();
  await host.answers({ path: '/orderContract/preview/depositAdd', noAnswer: true });
  press('《Tavora追加定金协议书》');
  await eventually(() => expect(Toast.info).toHaveBeenCalledWith(expect.stringContaining('异常')));
});

test('after a payment of its own the cashier forgets the amount and the tick, but after no other reload', async () => {
  await startHost();
  const routes = await openCashier({ orderId: 10014210 });
  await amountField.fill('10001');
  press('同意签订', 'checkbox');
  const agreement = page.getByRole('checkbox', { name: '同意签订' });
  const loadOrder = PayAction.queryFamilyOrderPayInfo;
  vi.spyOn(PayAction, 'queryFamilyOrderPayInfo').mockImplementationOnce(async (order) => ({
    ...(await loadOrder(order)),
    minDeposit: 4000,
  }));
  await refreshPages();
  await shows('4,000');
  await expect.element(amountField).toHaveValue('10,001');
  await expect.element(agreement).toBeChecked();

  press('绑定其他银行卡支付');
  await eventually(() => expect(routes()).toHaveLength(3));
  payOnline(1, { orderId: 10014210, amount: '20000', paidAmount: 0 });
  await eventually(() => expect(Toast.info).toHaveBeenCalledWith('支付成功'));
  NavigatorStack.currentNavigator()?.goBack(null);
  await expect.element(amountField).toHaveValue('');
  await expect.element(agreement).not.toBeChecked();
});

test('after a payment from another page the cashier takes no further one by its old record', async () => {
  await startHost();
  const routes = await openCashier();
  await amountField.fill('6000');
  press('绑定其他银行卡支付');
  await eventually(() => expect(routes()).toHaveLength(3));
  await host.answers({ path: INFO, status: 500, text: '', times: 9 });
  payOnline(1, { orderId: 10013633, amount: '6000', paidAmount: 10_000 });
  await eventually(() => expect(Toast.info).toHaveBeenCalledWith('支付成功'));
  NavigatorStack.currentNavigator()?.goBack(null);
  await shows('部分信息加载失败');
  press('支付');
  await toasts('订单信息获取失败，请重试');
  expect(told('payOnline')).toHaveLength(1);
});

test.for([
  ['is joined', {}, 5000],
  ['is refused', { answer: { code: 0, ext: { msg: '活动已结束' } } }, 0],
  ['is joined, but the answer is lost', { afterWork: true, noAnswer: true }, 5000],
] as const)(
  'an open cashier waits for a discount, which %s, and asks for what is due then',
  async ([, answer, discount]) => {
    await startHost();
    await openCashier();
    const due = async () => (await PayAction.queryFamilyOrderPayInfo({ orderId: 10013633 })).newRestAmount!;
    const before = await due();
    await host.answers({ path: '/promotion/joinPromotion', ...answer });
    let joinNow = () => {};
    const chosen = new Promise<void>((resolve) => {
      joinNow = resolve;
    });
    const join = () => chosen.then(() => PromotionAction.joinPromotion(10013633, ['FULL_PAY']));
    void holdPayment(10013633, new PageScope().write(join, { once: 'join promotions 10013633' }));
    await shows('订单价格更新中');
    joinNow();
    await expect.element(amountField).toHaveValue(amount(before - discount, { grouped: true }));
    expect(await due()).toBe(before - discount);
  },
);

test('the bank’s answer reaches the host also after the cashier has closed', async () => {
  await startHost();
  await host.answers({ path: '/gateway', afterWork: true, delay: 2000 });
  const routes = await openCashier();
  await chooseCard();
  press('支付');
  await eventually(() => expect(told('securePay')).toHaveLength(1));
  NavigatorStack.currentNavigator()?.goBack(null);
  await eventually(() => expect(told('payResult')).toHaveLength(1));
  await eventually(() => expect(Toast.info).toHaveBeenCalledWith('支付成功'));
  expect(routes()).toEqual(['HomePage']);
});

test('a cashier shows no result while it is covered, nor that of another order or of none', async () => {
  await startHost();
  const routes = await openCashier();
  for (const orderId of [20010001, undefined]) await host.send('payResult', { isSuccess: true, orderId });
  press('绑定其他银行卡支付');
  await host.send('payResult', { isSuccess: true, orderId: 10013633 });
  expect(routes()).toEqual(['HomePage', 'Screen', 'AddBankPage']);
});

test('a typed card pays once, however long its request takes', async () => {
  await startHost();
  const orders = pendingCalls<Awaited<ReturnType<typeof PayAction.payCommon>>>();
  const lookUp = vi.spyOn(PayAction, 'getCardInfo');
  vi.spyOn(PayAction, 'payCommon').mockImplementation(orders.request);
  await openScreen(AddBankPage, { params: { orderId: 10014210, inputMoney: '10000', type: 1 }, others });
  await expect.element(page.getByRole('textbox', { name: '身份证号' })).toHaveValue('3301**********1234');
  await page.getByRole('textbox', { name: '银行卡号' }).fill(testCards.passes);
  await expect.element(page.getByRole('button', { name: '下一步' })).toBeEnabled();
  pressUnguarded('下一步');
  await eventually(() => expect(orders.args()).toHaveLength(1));
  expect(orders.args()[0][0]).toMatchObject({
    cardNo: testCards.passes,
    idNo: idNumbers.owner,
    actualPayMent: 10000,
  });

  lookUp.mockClear();
  press('下一步');
  expect(lookUp).not.toHaveBeenCalled();
});

test('a payment that stops because the card could not be looked up says so', async () => {
  await startHost();
  await host.answers({ path: '/lianlian/getCardInfo', status: 500, text: '', times: 2 });
  await openScreen(AddBankPage, { params: { orderId: 10014210, inputMoney: '10000', type: 1 }, others });
  await page.getByRole('textbox', { name: '银行卡号' }).fill(testCards.passes);
  await page.getByRole('button', { name: '下一步' }).click();
  await shows('系统出现异常，请稍后再试');
});

test('a reported success without money is neither a success nor a failure, and leads to the order', async () => {
  await startHost();
  const routes = await openScreen(OptPayResultPage, {
    params: { orderId: 10014210, isSuccess: 'true', payResultMessage: '支付成功' },
    others,
  });
  await shows('支付结果待确认');
  expect(document.body.textContent).not.toMatch(/支付成功|支付失败/);
  press('查看订单');
  await eventually(() =>
    expect(routes()).toMatchObject([{ routeName: 'WholeProjectOrderPage', params: { orderId: 10014210 } }]),
  );
});

test('a payment that is booked late is awaited, and its sum is not asked for again', async () => {
  const order = { orderId: 10013633 };
  await startHost();
  await host.staff(undefined, order.orderId);
  await openScreen(OptPayOrderPage, { params: order, others, isAbove: true });
  await shows('155,812.85');
  const [unbooked, record] = await Promise.all([
    ask(paymentResultCall, order),
    PayAction.queryFamilyOrderPayInfo(order),
  ]);
  await amountField.fill('155312.85');
  press('支付');
  await eventually(() => expect(NavigatorStack.currentRoutes()?.[1].routeName).toBe('OptPayResultPage'));
  await host.answers({
    path: '/programOrder/queryPaymentResultByOrderId',
    answer: { code: 1, obj: unbooked },
  });
  const [, { params }] = NavigatorStack.currentRoutes()!;
  await openScreen(OptPayResultPage, { params, others });
  await shows('支付结果待确认');
  expect(document.body.textContent).not.toMatch(/155812|剩余应付|重新支付/);
  await shows('剩余应付金额：￥500');
  await expect.element(page.getByRole('button', { name: '完成支付' })).toBeVisible();

  await host.answers({ path: INFO, answer: { code: 1, obj: record } });
  await openScreen(OptPayOrderPage, { params: order, others });
  await expect.element(amountField).toHaveValue('500');
});

test('a payment whose outcome nobody knows is no failure, and its sum is not offered again before it is booked', async () => {
  await startHost();
  await openCashier();
  const before = await countPayments();
  await amountField.fill('6000');
  await host.answers({ path: '/payments', noAnswer: true });
  press('支付');
  await eventually(() => expect(NavigatorStack.currentRoutes()?.[1].routeName).toBe('OptPayResultPage'));
  const [, { params }] = NavigatorStack.currentRoutes()!;
  await openScreen(OptPayResultPage, { params, others });
  await shows('支付结果待确认');
  expect(document.body.textContent).not.toMatch(/支付失败|重新支付/);

  const inquiries = (await asked(INFO)).length;
  await openScreen(OptPayOrderPage, { params: { orderId: 10013633 }, others });
  await shows('支付结果确认中，请稍候');
  await payElsewhere(2000);
  await eventually(async () => expect((await asked(INFO)).length).toBeGreaterThan(inquiries + 1));
  await hides('已支付：');
  await payElsewhere(6000);
  await shows('已支付：18,000元');
  expect([await countPayments(), told('payOnline')]).toMatchObject([before + 2, { length: 1 }]);
  await openScreen(OptPayResultPage, { params, others });
  await shows('本笔支付成功');
});

test('a payment that was reported as refused succeeds once the service has booked it', async () => {
  await startHost();
  vi.spyOn(FunNativeUtils, 'redirectNativePayForDnaOrder').mockImplementation(() => {});
  await openCashier();
  await amountField.fill('6000');
  press('支付');
  await host.send('payResult', { isSuccess: false });
  await eventually(() => expect(NavigatorStack.currentRoutes()?.[1].routeName).toBe('OptPayResultPage'));
  const [, { params }] = NavigatorStack.currentRoutes()!;
  await openScreen(OptPayResultPage, { params, others });
  await shows('支付失败');
  await payElsewhere(6000);
  await host.send('payResult', { isSuccess: true, orderId: 10013633 });
  await shows('本笔支付成功');
});

test('an awaited payment does not lead an ended session to the log-in again and again', async () => {
  await startHost();
  vi.spyOn(FunNativeUtils, 'redirectNativePayForDnaOrder').mockImplementation(() => {});
  await openCashier();
  pressUnguarded('支付');
  await host.answers({ path: INFO, answer: { code: 102697 }, times: 2 });
  const askService = vi.spyOn(PayAction, 'queryFamilyOrderPayInfo');
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  press('支付');
  await expect(askService.mock.results[0].value).rejects.toThrow();
  await new Promise(requestAnimationFrame);
  wait(PAUSE);
  await new Promise(requestAnimationFrame);
  vi.useRealTimers();
  expect(askService).toHaveBeenCalledTimes(1);
  press('支付');
  expect(askService).toHaveBeenCalledTimes(2);
});

test('a payment’s result whose answer was lost is asked for again', async () => {
  await startHost();
  await host.answers({ path: '/programOrder/queryPaymentResultByOrderId', noAnswer: true });
  await openScreen(OptPayResultPage, { params: { orderId: 10013633, isSuccess: true }, others });
  await shows('支付结果确认中，请稍候');
  await shows('本笔支付成功');
});

test('a tap does not ask for a payment’s result before it can be booked, nor does an ended session go on asking', async () => {
  await startHost();
  await host.answers({ path: '/programOrder/queryPaymentResultByOrderId', answer: { code: 102697 } });
  const send = vi.spyOn(paymentResultCall, 'send');
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  await openScreen(OptPayResultPage, { params: { orderId: 10013633, isSuccess: true }, others });
  await shows('支付结果确认中，请稍候');
  recoverPages();
  wait(0);
  expect(send).not.toHaveBeenCalled();
  wait(2000);
  await send.mock.results[0].value;
  await new Promise(requestAnimationFrame);
  wait(10_000);
  vi.useRealTimers();
  expect(send).toHaveBeenCalledTimes(1);
  askAgain();
  await shows('本笔支付成功');
});

test('an order that the list has opened shows again after the payment, not a second time', async () => {
  await startHost();
  const params = { orderId: 10012987, isSuccess: true };
  const routes = await openScreen(OptPayResultPage, {
    params,
    others: ['CaseOrderDetailPage', 'WholeProjectOrderPage'],
    isAbove: true,
  });
  await page.getByRole('button', { name: '查看订单' }).click();
  await eventually(() => expect(routes().map(({ routeName }) => routeName)).toEqual(['CaseOrderDetailPage']));
});

test('the order takes the place of the cashier and the result; the upgrade is announced first', async () => {
  await startHost();
  const params = { orderId: 10012987, isSuccess: true, gradeId: 2 };
  const routes = await openScreen(OptPayResultPage, {
    params,
    others: ['OptPayOrderPage', 'WholeProjectOrderPage'],
    isAbove: true,
  });
  await page.getByRole('button', { name: '关闭' }).click();
  await page.getByRole('button', { name: '查看订单' }).click();
  await eventually(() =>
    expect(routes().map(({ routeName }) => routeName)).toEqual(['WholeProjectOrderPage']),
  );
});

test('"完成" returns to the home and shows its tab bar', async () => {
  await startHost();
  const routes = await openScreen(OptPayResultPage, { params: { orderId: 10012987 }, others, isAbove: true });
  await page.getByText('完成').click();
  expect(routes()).toHaveLength(1);
  expect(told('hideTabBar')).toEqual([[false]]);
});

test.for([
  ['完成', [], ['HomePage']],
  ['查看订单', [], ['HomePage', 'WholeProjectOrderPage']],
  ['查看订单', ['OptPayOrderPage'], ['HomePage', 'WholeProjectOrderPage']],
])('"%s" above %j leaves the house form behind that led to the deposit', async ([exit, between, left]) => {
  await startHost();
  const params = { orderId: 10014210, isSuccess: true };
  const routes = await openScreen(OptPayResultPage, {
    params,
    others: ['HomePage', 'PerfectApartmentPage', 'OptPayOrderPage', 'WholeProjectOrderPage'],
    isAbove: true,
  });
  const { dispatch } = NavigatorStack.currentNavigator()!;
  dispatch({ type: 'REPLACE', routeName: 'PerfectApartmentPage' });
  for (const routeName of [...between, 'Screen'])
    dispatch({ type: 'PUSH', routeName: uncheckedRoute(routeName), params });
  await eventually(() => expect(routes()).toHaveLength(3 + between.length));
  await page.getByText(String(exit)).last().click();
  await eventually(() => expect(routes().map(({ routeName }) => routeName)).toEqual(left));
  expect(told('hideTabBar')).toEqual(exit === '完成' ? [[false]] : []);
});

test('查看订单 opens the page for orders of this kind, though another order’s page is open', async () => {
  await startHost();
  PersistentUtils.saveIsValetOrder(true);
  const params = { orderId: 10012987, isSuccess: true };
  const routes = await openScreen(OptPayResultPage, {
    params,
    others: ['WholeProjectOrderPage', 'ValetWholeProjectOrderPage'],
    isAbove: true,
  });
  NavigatorStack.currentNavigator()?.dispatch({
    type: 'JUMP_BACK_TO',
    routeName: 'WholeProjectOrderPage',
    params: { orderId: 10013633 },
  });
  NavigatorStack.currentNavigator()?.navigate(uncheckedRoute('Screen'), params);
  await page.getByRole('button', { name: '查看订单' }).click();
  await eventually(() =>
    expect(routes()).toMatchObject([
      { routeName: 'WholeProjectOrderPage', params: { orderId: 10013633 } },
      { routeName: 'WholeProjectOrderPage', params: { orderId: 10012987 } },
    ]),
  );
});

test('the records can be narrowed to one kind', async () => {
  await startHost();
  await openScreen(PayDetailPage, { params: { orderId: 10012987 } });
  await shows('-100000已入账');
  await page.getByRole('heading').click();
  press('退款记录');
  await hides('已入账');
  await shows('+2000退款成功');
});

test('a kind of records that could not be loaded is not chosen, and the person learns of it', async () => {
  await startHost();
  await openScreen(PayDetailPage, { params: { orderId: 10012987 } });
  await shows('-100000已入账');
  await host.answers({ path: '/programOrder/queryPaymentRecordListByOrderId', noAnswer: true });
  await page.getByRole('heading').click();
  press('退款记录');
  await eventually(() => expect(Toast.info).toHaveBeenCalledWith(expect.stringContaining('异常')));
  recoverPages();
  await eventually(async () =>
    expect(await asked('/programOrder/queryPaymentRecordListByOrderId')).toMatchObject([
      { type: '' },
      { type: 2 },
      { type: '' },
    ]),
  );
});

test('records that could not be loaded are no empty list, and the loan in progress comes with them', async () => {
  await startHost({ user: 'landlord' });
  await host.answers(
    { path: '/programOrder/queryPaymentRecordListByOrderId', noAnswer: true },
    { path: '/loan/queryLoanList', noAnswer: true },
  );
  await openScreen(PayDetailPage, { params: { orderId: 10015004 } });
  await page.getByText('网络不好').click();
  await eventually(() => {
    recoverPages();
    expect(document.body.textContent).toContain('您有一笔Solvi贷正在办理中');
  });
});

test('a bank looks a card up by its digits alone', async () => {
  await startHost();
  await PayAction.getCardInfo('6214 8300 1234 5678');
  expect(await asked('/lianlian/getCardInfo')).toMatchObject([{ cardNo: '6214830012345678' }]);
});

test('no card number, ID number or SMS code is logged', async () => {
  await startHost();
  const lines: unknown[] = [];
  for (const level of ['log', 'info', 'warn'] as const) {
    vi.spyOn(console, level).mockImplementation((line) => lines.push(line));
  }
  const holder = {
    mobile: '13800138001',
    name: '沈知远',
    cardNo: idNumbers.owner,
    cardNumber: testCards.passes,
  };
  await BankCardAction.checkUserSendSmsCode(holder);
  const code = await host.smsCode();
  await BankCardAction.checkPhoneCode(holder, String(code));
  await PayAction.getBankListByUserId();
  await PayAction.getIdCardByUserId();
  const log = lines.join('\n');
  expect(log).toContain('/bankCard/checkPhoneCode');
  expect(log).toContain('招商银行');
  for (const secret of [`"${code}"`, holder.cardNo, holder.cardNumber, holder.mobile])
    expect(log).not.toContain(secret);
});
