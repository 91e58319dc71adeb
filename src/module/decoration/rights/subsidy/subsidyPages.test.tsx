import { host, startHost } from '@sandbox/testing';
import { eventually, hides, shows } from '@sandbox/testing/eventually';
import { openScreen } from '@sandbox/testing/openScreen';
import { NavigatorStack } from 'pre_box';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import MyOrderRightsPage from './MyOrderRightsPage';
import RightsPublicityPage from './RightsPublicityPage';

test.for([
  ['去支付', MyOrderRightsPage, '/right/queryMineRights'],
  ['申请补贴', RightsPublicityPage, '/right/queryPublicityInfo'],
] as const)('"%s" is gone on the return from paying in full', async ([button, Screen, path]) => {
  await startHost();
  const routes = await openScreen(Screen, { params: { orderId: 10013633 }, others: ['OptPayOrderPage'] });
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
