import { asked, startHost, told } from '@sandbox/testing';
import { eventually, hides, shows } from '@sandbox/testing/eventually';
import { openScreen } from '@sandbox/testing/openScreen';
import { Toast } from 'dovra-design';
import { afterEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { StoredFlags } from '@/component/common/storage/StoredFlags';
import { PageScope } from '@/component/page';
import WholeConfirmPage from '../checklist/WholeConfirmPage';
import ActivityListPage from '../promotion/ActivityListPage';
import type { WholeOrderParams } from './orderParams';
import { ProgramOrderAction } from './ProgramOrderAction';
import ValetWholeProjectOrderPage from './valet/ValetWholeProjectOrderPage';
import WholeProjectOrderPage from './WholeProjectOrderPage';

const DETAIL = '/programOrder/queryFamilyOrderDetail';
const CONSENT = '/programOrder/demandConfirmation';
const CONFIRM = '/programOrder/v5/preConfirmSolution';

afterEach(() => {
  vi.restoreAllMocks();
});

const start = () => startHost({ user: 'landlord' });
const tap = (name: string) => page.getByRole('button', { name, exact: true }).click();

test('a foreign order is an error, and a foreign group purchase an alert that leaves the page', async () => {
  const host = await startHost();
  const routes = await openScreen(WholeProjectOrderPage, { params: { orderId: 10015005 }, isAbove: true });
  await shows('订单不存在');
  await host.answers({ path: DETAIL, answer: { code: 103007 } });
  await page.getByText('订单不存在').click();
  await tap('知道了');
  await eventually(() => expect(routes()).toHaveLength(1));
});

test.each(['payResult', 'refreshHomeRn'] as const)(
  'the message "%s" reloads the order, and a state that the client does not know still shows it',
  async (message) => {
    const host = await start();
    await openScreen(WholeProjectOrderPage, { params: { orderId: 10015001 } });
    await shows('交定金');
    await host.answers({
      path: DETAIL,
      answer: { code: 1, obj: { orderInfo: { orderId: 'A42', state: 42 } } },
    });
    await host.send(message, {});
    await shows('A42');
    await hides('交定金');
  },
);

test.each([
  ['查看方案', 'WholeDetailedListPage'],
  ['订单权益', 'MyOrderRightsPage'],
])('%s opens above the order, also when another %s is open below it', async (press, name) => {
  await start();
  const options = { params: { orderId: 10015005 }, others: [name], isAbove: true };
  const routes = await openScreen(WholeProjectOrderPage, options);
  await tap(press);
  expect(routes().map(({ routeName }) => routeName)).toEqual([name, 'Screen', name]);
});

test.for([
  [10015000, 'created', 'rgb(128, 128, 128)'],
  [10015007, 'cancelled', 'rgb(153, 153, 153)'],
] as const)('the stage bar marks valet order %i as %s', async ([orderId, , color]) => {
  await start();
  await openScreen(ValetWholeProjectOrderPage, { params: { orderId } });
  await shows('接触');
  expect(getComputedStyle(page.getByText('接触', { exact: true }).element()).color).toBe(color);
});

test('an incomplete address is asked for before the cashier opens', async () => {
  const houseCheck = vi.spyOn(ProgramOrderAction, 'queryHouseInfoByIdIsPerfect');
  await start();
  const others = ['Other', 'EditApartmentPage', 'OptPayOrderPage'];
  const routes = await openScreen(ValetWholeProjectOrderPage, { params: { orderId: 10015004 }, others });
  await eventually(() => expect(houseCheck).toHaveResolved());
  await shows('您有优惠活动可参加');
  await tap('支付订单');
  await tap('去完善');
  expect(routes().at(-1)).toMatchObject({
    routeName: 'EditApartmentPage',
    params: { customerHouseId: 7104, finishAction: 1 },
  });
});

test('the homes learn that a design was given up', async () => {
  await start();
  await openScreen(ValetWholeProjectOrderPage, { params: { orderId: 10015004 } });
  await tap('重选方案');
  await tap('确认');
  await eventually(() => expect(told('refreshHome')).toHaveLength(1));
});

test('a consent that the service declines is not taken for a success', async () => {
  const toast = vi.spyOn(Toast, 'info');
  const host = await start();
  await openScreen(ValetWholeProjectOrderPage, { params: { orderId: 10015005 } });
  await host.answers({
    path: CONSENT,
    answer: { code: 1, obj: { demandResult: false }, ext: { msg: '操作成功' } },
  });
  await tap('确认开工');
  await tap('同意开工');
  await eventually(() => expect(toast).toHaveBeenCalledWith('确认失败,请稍后再试', 1000));
  await tap('确认开工');
  await tap('同意开工');
  await shows('硬装施工中');
  await hides('确认开工');
});

test.for<[WholeOrderParams, boolean, string[]]>([
  [{ localFrom: 'OrderList' }, false, ['Other']],
  [{ newFromName: 'Origin' }, false, ['Other']],
  [{ isFromComment: true, newFromName: 'Origin' }, false, ['Other', 'Origin']],
  [{ isFromPayResult: true }, false, ['Other', 'OrderList']],
  [{ isFromPayResult: true }, true, ['Other']],
])(
  'back from the valet order opened with %j (pay flag %s) leaves %j',
  async ([origin, hasPayFlag, names]) => {
    await start();
    await (hasPayFlag ? StoredFlags.savePayFlag() : StoredFlags.clearPayFlag());
    const routes = await openScreen(ValetWholeProjectOrderPage, {
      params: { orderId: 10015003, ...origin },
      others: ['Other', 'Origin', 'OrderList'],
      isAbove: true,
    });
    await shows('定金阶段');
    await tap('返回');
    await eventually(() => expect(routes().map(({ routeName }) => routeName)).toEqual(names));
  },
);

test.for<WholeOrderParams>([{ localFrom: 'OrderList' }, { isFromPayResult: true }])(
  'back from the valet order opened with %j leaves to the host when no page lies below',
  async (origin) => {
    const { log } = await start();
    await StoredFlags.savePayFlag();
    await openScreen(ValetWholeProjectOrderPage, { params: { orderId: 10015003, ...origin } });
    await shows('定金阶段');
    await tap('返回');
    await eventually(() => expect(log.map(({ operation }) => operation)).toContain('finish'));
  },
);

test('a link asks before it confirms the solution, and declining sends nothing', async () => {
  await start();
  const routes = await openScreen(WholeConfirmPage, {
    params: { orderId: 10015014, fromNative: true },
    isAbove: true,
  });
  await tap('取消');
  await eventually(() => expect(routes()).toHaveLength(1));
  expect(await asked(CONFIRM)).toEqual([]);
});

test.for([
  ['refused', { answer: { code: 0, ext: { msg: '方案已变更' } } }, '方案已变更'],
  ['confirmed, but the response is lost', { afterWork: true, noAnswer: true }, '网络不好'],
] as const)('a scheme that is %s counts as confirmed once the service says so', async (row) => {
  const [, answer, failure] = row;
  const host = await startHost();
  await host.answers({ path: CONFIRM, ...answer });
  await openScreen(WholeConfirmPage, { params: { orderId: 10013633 } });
  await shows(failure);
  expect(document.body.textContent).not.toContain('确认成功');
  await page.getByText(failure).click();
  await shows('您的订单已进入交付阶段');
  await shows('确认成功');
});

test('nobody goes back from a scheme while its confirmation is sent', async () => {
  const host = await startHost();
  await host.answers({ path: CONFIRM, delay: 1000 });
  const others = ['WholeProjectOrderPage'];
  const routes = await openScreen(WholeConfirmPage, { params: { orderId: 10013633 }, others });
  const back = () => page.getByRole('button', { name: '返回' }).click();
  await back();
  expect(routes()).toMatchObject([{ routeName: 'Screen' }]);
  await shows('确认成功');
  await back();
  await eventually(() => expect(routes()).toMatchObject([{ routeName: 'WholeProjectOrderPage' }]));
});

test('a chosen coupon locks those that it excludes, and paying more than is left asks first', async () => {
  const host = await start();
  await host.answers({ path: '/promotion/joinPromotion', answer: { code: 1 } });
  const promotionList = [
    { actCode: 'A', actName: '甲', status: 2, isSelect: 1, mutexPromotions: ['B'] },
    { actCode: 'B', actName: '乙', status: 2 },
    { actCode: 'C', actName: '丙', status: 3 },
  ];
  const obj = { paidMoney: 100, actualPayMent: 100 };
  const routes = await openScreen(ActivityListPage, {
    params: { orderId: 1, promotionList, promotionCode: 8, obj },
    isAbove: true,
  });
  const coupon = (name: string) => page.getByRole('checkbox', { name });
  await expect.element(coupon('乙')).toBeDisabled();
  await expect.element(coupon('丙')).toBeDisabled();
  await coupon('甲').click();
  await coupon('乙').click();
  await tap('确定');
  await shows('点击确认会自动将订单支付完成');
  await tap('确认');
  await eventually(async () =>
    expect(await asked('/promotion/joinPromotion')).toMatchObject([{ actCodes: ['B'] }]),
  );
  await eventually(() => expect(told('refreshHome')).toHaveLength(1));
  expect(routes()).toHaveLength(1);
});

test('a choice of coupons stays on its page while the one before it is still under way', async () => {
  await start();
  vi.spyOn(Date, 'now').mockReturnValueOnce(0);
  void new PageScope().write(() => new Promise(() => {}), { once: 'join promotions 1' });
  const toast = vi.spyOn(Toast, 'info');
  const promotionList = [{ actCode: 'A', actName: '甲', status: 2 }];
  const params = { orderId: 1, promotionList, obj: { paidMoney: 0, actualPayMent: 100 } };
  const routes = await openScreen(ActivityListPage, { params, isAbove: true });
  const coupon = page.getByRole('checkbox', { name: '甲' });
  await coupon.click();
  await tap('确定');
  await eventually(() => expect(toast).toHaveBeenCalledWith('正在处理，请稍候'));
  await expect.element(coupon).toBeChecked();
  expect(routes()).toHaveLength(2);
});

test('a choice of coupons that the service refuses stays on its page', async () => {
  const host = await start();
  const toast = vi.spyOn(Toast, 'info');
  await host.answers({ path: '/promotion/joinPromotion', answer: { code: 102697, ext: { msg: '请登录' } } });
  const promotionList = [{ actCode: 'A', actName: '甲', status: 2 }];
  const params = { orderId: 10013633, promotionList, obj: { paidMoney: 0, actualPayMent: 100 } };
  const routes = await openScreen(ActivityListPage, { params, isAbove: true });
  const coupon = page.getByRole('checkbox', { name: '甲' });
  await coupon.click();
  await tap('确定');
  await eventually(() => expect(toast).toHaveBeenCalledWith('请登录'));
  await expect.element(coupon).toBeChecked();
  expect(routes()).toHaveLength(2);
});
