import { asked, startHost, told } from '@sandbox/testing';
import { eventually, hides, shows } from '@sandbox/testing/eventually';
import { openScreen } from '@sandbox/testing/openScreen';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { PersistentUtils } from '@/component/common/storage/PersistentUtils';
import { refreshPages } from '@/component/page/PageScope';
import { FunNativeUtils } from '@/services';
import OrderDetail from '../mallOrder/OrderDetail';
import OrderList from './OrderList';
import { getHasButton, rowButtons } from './rowButtons';

const ORDERS = '/artorder/queryUserOrderList';
const tap = (name: string) => page.getByRole('button', { name, exact: true }).first().click();

test.each<[orderType: number, state: number, buttons: string, hasLine: boolean, subStatus?: number]>([
  [1, 4, 'pay', true],
  [1, 6, '', false],
  [2, 9, 'service', true],
  [3, 99, 'service', true],
  [17, 6, 'payRest', true],
  [6, 14, 'service delivery', false],
  [5, 3, 'delete service', true],
  [5, 5, 'service delivery', true],
  [5, 10, 'service delivery', true, 2],
  [5, 13, '', false],
  [99, 4, '', false],
])('kind %d in state %d has the buttons "%s"', (orderType, state, buttons, hasLine, subStatus) => {
  const row = { orderId: 1, orderType, state, subStatus };
  expect([rowButtons(row).join(' '), getHasButton(row)]).toEqual([buttons, hasLine]);
});

test('the goods tab comes with SKU orders and stays without them', async () => {
  const host = await startHost();
  await openScreen(OrderList);
  await tap('商品');
  await host.answers({ path: ORDERS, answer: { code: 1, obj: {} } });
  await tap('取消订单');
  await tap('确认');
  await shows('你还没有相关的订单哦');
  expect(await asked('/artorder/cancelSkuOrder')).toMatchObject([{ orderId: 20030001 }]);
  await expect.element(page.getByRole('button', { name: '商品', exact: true })).toBeVisible();
});

test('a valet order stores its flag and opens the ordinary order page', async () => {
  const host = await startHost();
  const row = { orderId: 7, orderType: 13, stateDesc: '签约阶段', allProductOrder: { orderSource: 6 } };
  await host.answers({ path: ORDERS, answer: { code: 1, obj: { masterOrderList: [row] } } });
  const routes = await openScreen(OrderList, { others: ['WholeProjectOrderPage'] });
  await page.getByText('签约阶段').click();
  await eventually(() =>
    expect(routes().at(-1)?.params).toMatchObject({ data: row, localFrom: 'OrderList' }),
  );
  expect(await new Promise((resolve) => PersistentUtils.isValetOrder(resolve))).toBe(true);
});

test('a cancelled order is deleted after a confirmation', async () => {
  await startHost();
  await openScreen(OrderList);
  await tap('艺术品');
  await tap('删除');
  await tap('确认删除');
  await hides('已取消');
});

test.for([
  ['去支付', 4, 0, 'its list'],
  ['继续支付', 6, 1, 'its list'],
  ['去支付', 4, 0, 'its page'],
  ['继续支付', 6, 1, 'its page'],
] as const)('"%s" for an order in state %d pays part %d, from %s', async ([name, state, part, place]) => {
  const host = await startHost();
  const order = { orderId: 7, orderType: 5, state };
  await host.answers(
    { path: ORDERS, answer: { code: 1, obj: { artOrderList: [order] } } },
    { path: '/artorder/298/orderDetail', answer: { code: 1, obj: order } },
  );
  if (place === 'its page') await openScreen(OrderDetail, { params: { orderId: 7 } });
  else {
    await openScreen(OrderList);
    await tap('艺术品');
  }
  await tap(name);
  await eventually(() => expect(told('pay')).toMatchObject([['7', 5, part]]));
});

test('a full page of art orders goes on with the paged list, which stays whole after a write', async () => {
  const host = await startHost();
  const rows = (from: number, count: number) =>
    Array.from({ length: count }, (_, index) => ({ orderId: from + index, orderType: 16, state: 4 }));
  const path = '/artorder/orderList295';
  const [first, second] = [rows(1, 2), rows(3, 1)].map((list) => ({
    path,
    answer: { code: 1, obj: { list, totalPages: 2 } },
  }));
  const pages = async () => (await asked(path)).map(({ pageNo }) => pageNo);
  await host.answers({ path: ORDERS, answer: { code: 1, obj: { artOrderList: rows(1, 20) } }, times: 2 });
  await host.answers(first!, second!, first!, { ...second!, delay: 1000 });
  await openScreen(OrderList);
  await tap('艺术品');
  const cards = page.getByText('需付 ￥ 0.00');
  await eventually(() => expect(cards.elements()).toHaveLength(3));
  void refreshPages();
  await eventually(async () => expect(await pages()).toEqual([1, 2, 1, 2]));
  expect(cards.elements()).toHaveLength(3);
});

test('somebody without a verified name is asked to verify it before reviewing', async () => {
  await startHost({ verified: false });
  await openScreen(OrderList);
  await tap('艺术品');
  await tap('评价晒单');
  await tap('认证');
  await eventually(() => expect(told('jumpAttestation')).toHaveLength(1));
});

test('the list shows the stage that a payment has moved an order to', async () => {
  await startHost();
  await openScreen(OrderList);
  await shows('接触阶段');
  FunNativeUtils.redirectNativePayForDnaOrder(1, '10014210', 10000, '', '', '', 1, 'HomePage');
  await hides('接触阶段');
});
