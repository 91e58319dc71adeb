import { asked, host, startHost } from '@sandbox/testing';
import { eventually, shows } from '@sandbox/testing/eventually';
import { mount } from '@sandbox/testing/mount';
import { openScreen } from '@sandbox/testing/openScreen';
import { View } from 'react-native';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { PageScope } from '@/component/page';
import { ActivityAction } from './ActivityAction';
import { AutoHeightImage } from './AutoHeightImage';
import MarketingActivityPage from './MarketingActivityPage';

test('without a location the list says so and asks nothing', async () => {
  await startHost({ location: null });
  await openScreen(MarketingActivityPage);
  await shows('获取定位信息失败，请检查位置设置');
  expect(await asked('/promotion/queryEffectiveActivityByAccessTokenAndLocation')).toEqual([]);
});

test('a joined activity is the only row of the joined list, and opens its detail', async () => {
  await startHost();
  const joining = { scope: new PageScope(), updateLoadingStatus: vi.fn(), successFun: vi.fn() };
  await ActivityAction.participateActivityByOrderId(joining, 10013633, 314);
  expect(joining.successFun).not.toHaveBeenCalled();
  await ActivityAction.participateActivityByOrderId(joining, 10013633, 313);
  expect(joining.successFun).toHaveBeenCalledOnce();

  const params = { action: 'inActivity', orderId: 10013633 } as const;
  const routes = await openScreen(MarketingActivityPage, { params, others: ['MarketingActivityDetailPage'] });
  await shows('App下单专享');
  expect(document.body.textContent).not.toContain('全款立减');
  await page.getByRole('button', { name: 'App下单专享' }).click();
  await eventually(() =>
    expect(routes()[1]?.params).toMatchObject({ item: { activityId: 313 }, isIn: true }),
  );
});

test('the most advanced order of a detail comes first and is selected', async () => {
  await startHost();
  const orders = [2, 5, 5, 1].map((state, orderId) => ({ state, orderId }));
  await host.answers({
    path: '/promotion/queryEffectiveActivityById',
    answer: { code: 1, obj: { activity: { orders } } },
  });
  const activity = await ActivityAction.queryEffectiveActivityById(311);
  expect(activity.orders?.map(({ orderId, isSelect }) => [orderId, isSelect])).toEqual([
    [1, true],
    [2, false],
    [0, false],
    [3, false],
  ]);
});

const uri = `data:image/svg+xml;base64,${btoa('<svg xmlns="http://www.w3.org/2000/svg" width="750" height="300"/>')}`;

test.each([
  [{ uri, width: 375 }, 149],
  [{ source: { uri }, style: [{ width: 100 }, { width: 200 }] }, 80],
])('a picture takes its height from its proportions (%#)', async (props, height) => {
  mount(
    <View>
      <AutoHeightImage {...props} testID="picture" />
    </View>,
  );
  await eventually(() => expect(page.getByTestId('picture').element().clientHeight).toBe(height));
});
