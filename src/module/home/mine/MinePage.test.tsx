import { host, told } from '@sandbox/testing';
import { eventually } from '@sandbox/testing/eventually';
import { press } from '@sandbox/testing/mount';
import { openScreen } from '@sandbox/testing/openScreen';
import { Toast } from 'dovra-design';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { MineMenuConfig } from '@/component/common/constants/MineMenuConfig';
import { CacheStorage } from '@/component/common/storage/CacheStorage';
import { CustomAction } from '../feed/model/CustomAction';
import { openPhone } from '../phone.testing';
import { store } from '../store';
import '../feed/model/homeModel';
import MinePage from './MinePage';

const MENU = '/personalCenter/queryPersonalCenter';
const MARKS = '/personalCenter/queryPersonalCenterCornerMark';

const shows = (text: string) => expect.element(page.getByText(text, { exact: true }).first()).toBeVisible();
const isShown = (text: string) => page.getByText(text, { exact: true }).elements().length > 0;

test.each(['android', 'ios'] as const)('on %s marks, points and number go when the user does', async (os) => {
  await openPhone({ os });
  await openScreen(MinePage, { store });
  for (const text of ['沈知远', '138****8001', '1268分', '待签', '我的家庭']) await shows(text);

  await host.set({ user: 'none' });
  await expect.element(page.getByRole('button', { name: '登录/注册' })).toBeVisible();
  await eventually(() => expect(['1268分', '待签', '我的家庭'].filter(isShown)).toEqual([]));
});

test.for([/合同/, /报修/, /福利/])(
  'the entry %s waits for the houses instead of asking for one',
  async (entry) => {
    await openPhone();
    await openScreen(MinePage, { store });
    await shows('沈知远');
    store.dispatch.homeModel.cleanAll();
    await host.answers({ path: '/productprogram/queryUserHouseList', delay: 500 });
    host.log.length = 0;
    await page.getByText(entry).first().click();
    await eventually(() =>
      expect(told('pushNative')).toEqual([[expect.stringContaining('orderId=10013633')]]),
    );
    expect(isShown('去完善')).toBe(false);
  },
);

test('while the houses can not be loaded, only what needs one stays closed, and says why', async () => {
  await openPhone();
  await openScreen(MinePage, { store });
  await shows('沈知远');
  store.dispatch.homeModel.cleanAll();
  CacheStorage.remove(CustomAction.HOME_HOUSE_INFO);
  await host.answers({ path: '/productprogram/queryUserHouseList', status: 500, times: 3 });
  for (const [entry, link] of [
    ['极速报修', 'rn://decoration/RepairPage'],
    ['我的福利', 'rn://decoration/MyWelfarePage'],
    ['购物车', 'native://user/shop'],
    ['我的订单', 'rn://decoration/OrderList'],
    ['艺术画廊', 'rn://screen/ArtGalleryPage'],
  ]) {
    host.log.length = 0;
    press(entry);
    await eventually(() => expect(told('pushNative')).toEqual([[expect.stringContaining(link)]]));
  }
  const toast = vi.spyOn(Toast, 'info').mockImplementation(() => {});
  host.log.length = 0;
  await page.getByText('合同', { exact: false }).first().click();
  await eventually(() => expect(toast).toHaveBeenCalledWith('系统异常，请稍后再试...'));
  expect(told('pushNative')).toEqual([]);
});

test('who has no points and no name with the service sees neither', async () => {
  await openPhone();
  await host.answers({ path: MARKS, answer: { code: 1, obj: { kelIntegral: 0 } }, times: 1 });
  await openScreen(MinePage, { store });
  await shows('查看编辑个人资料');
  expect(isShown('0分')).toBe(false);
  press('个人资料');
  await eventually(() => expect(host.log.at(-1)?.args).toEqual(['native://user/info']));
});

test('the last menu of the user stands in until the service sends one', async () => {
  await openPhone();
  const group = (copyWriter: string) => ({
    ...MineMenuConfig,
    functions: { ...MineMenuConfig.functions, clientNodes: [{ ...MineMenuConfig.userCenter, copyWriter }] },
  });
  CacheStorage.save('13800138001', { data: group('上次的') });
  await host.answers({ path: MENU, answer: { code: 1, obj: group('新的') }, delay: 2000, times: 1 });
  await openScreen(MinePage, { store });
  await shows('上次的');
  await shows('新的');
  expect(isShown('上次的')).toBe(false);

  await host.answers({ path: MENU, answer: { code: 0 }, times: 1 });
  await host.send('action_user_login');
  await shows('上次的');
  expect(isShown('新的')).toBe(false);
});
