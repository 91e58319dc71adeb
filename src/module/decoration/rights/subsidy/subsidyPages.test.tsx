import { uncheckedRoute } from '@kelvra/platform';
import { asked, host, startHost } from '@sandbox/testing';
import { eventually, hides, shows } from '@sandbox/testing/eventually';
import { openScreen } from '@sandbox/testing/openScreen';
import { NavigatorStack } from 'pre_box';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { store } from '../../store';
import MyOrderRightsPage from './MyOrderRightsPage';
import RightsPublicityPage from './RightsPublicityPage';

const params = { orderId: 10013633 };

test.for([
  ['去支付', MyOrderRightsPage, '/right/queryMineRights'],
  ['申请补贴', RightsPublicityPage, '/right/queryPublicityInfo'],
] as const)('"%s" is gone on the return from paying in full', async ([button, Screen, path]) => {
  await startHost();
  const routes = await openScreen(Screen, { params, store, others: ['OptPayOrderPage'] });
  await shows(button);
  await page.getByRole('button', { name: button }).first().click();
  await eventually(() => expect(routes()).toHaveLength(2));
  await expect.element(page.getByRole('button', { name: button }).first()).not.toBeInTheDocument();

  await host.answers({
    path,
    answer: {
      code: 1,
      obj: { allMoney: 1, jiBenQuanYi: { classifyDetailList: [{ itemId: 1, itemName: '付清之后' }] } },
    },
  });
  NavigatorStack.currentNavigator()?.goBack(routes()[1]?.key);
  await shows('付清之后');
  await hides(button);
});

test('a page that is opened again for another order is about that', async () => {
  await startHost();
  const routes = await openScreen(MyOrderRightsPage, { params, store });
  await shows('去支付');
  const go = (name: string, to?: object) =>
    NavigatorStack.currentNavigator()?.navigate(uncheckedRoute(name), to);
  go('Other');
  await eventually(() => expect(routes()).toHaveLength(2));
  go('Screen', { orderId: 10014210 });
  await shows('10014210');
  const orders = (await asked('/right/queryMineRights')).map(({ orderNum }) => orderNum);
  expect(orders.slice(1)).not.toContain(params.orderId);
});

test('the share button stands in the title bar', async () => {
  await startHost();
  await openScreen(RightsPublicityPage, { params, store });
  await page.getByRole('button', { name: '分享', exact: true }).click();
  await shows('分享到');
});

test('two quick taps on the mask hide the amounts and show them again', async () => {
  await startHost();
  await openScreen(MyOrderRightsPage, { params, store });
  await page.getByRole('button', { name: '隐藏金额' }).dblClick();
  await eventually(async () => expect(await asked('/right/updateMoneyHideStatus')).toHaveLength(2));
  await hides('********');
  await expect.element(page.getByRole('button', { name: '隐藏金额' })).toBeInTheDocument();

  await host.answers({ path: '/right/updateMoneyHideStatus', afterWork: true, noAnswer: true });
  await page.getByRole('button', { name: '隐藏金额' }).click();
  await shows('********');
});
