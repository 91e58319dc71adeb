import { setBundleName } from '@kelvra/platform';
import { startHost, type TestHost, type TestHostOptions } from '@sandbox/testing';
import { eventually } from '@sandbox/testing/eventually';
import { press } from '@sandbox/testing/mount';
import { openScreen } from '@sandbox/testing/openScreen';
import type { ScreenProps } from 'pre_box';
import { Provider } from 'react-redux';
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { CacheStorage } from '@/component/common/CacheStorage';
import { MineMenuConfig } from '@/component/common/MineMenuConfig';
import { ApiConfigs } from '@/services';
import { store } from '../store';
import MinePage from './MinePage';

const MENU = '/personalCenter/queryPersonalCenter';
const MARKS = '/personalCenter/queryPersonalCenterCornerMark';

let host: TestHost;
beforeAll(() => setBundleName('home'));
beforeEach(() => void vi.spyOn(console, 'warn').mockImplementation(() => {}));
afterEach(() => {
  host.close();
  vi.restoreAllMocks();
});

const Screen = (props: ScreenProps) => (
  <Provider store={store as never}>
    <MinePage {...props} />
  </Provider>
);
const shows = (text: string) => expect.element(page.getByText(text, { exact: true }).first()).toBeVisible();
const isShown = (text: string) => page.getByText(text, { exact: true }).elements().length > 0;

async function start(options: TestHostOptions = {}) {
  host = await startHost({ bundle: 'home', ...options });
  await ApiConfigs.changeHosts();
}

test.each(['android', 'ios'] as const)('on %s marks, points and number go when the user does', async (os) => {
  await start({ os });
  await openScreen(Screen);
  for (const text of ['沈知远', '138****8001', '1268分', '待签', '我的家庭']) await shows(text);

  await host.set({ user: 'none' });
  await expect.element(page.getByRole('button', { name: '登录/注册' })).toBeVisible();
  await eventually(() => expect(['1268分', '待签', '我的家庭'].filter(isShown)).toEqual([]));
});

test('who has no points and no name with the service sees neither', async () => {
  await start();
  await host.answers({ path: MARKS, answer: { code: 1, obj: { kelIntegral: 0 } }, times: 1 });
  await openScreen(Screen);
  await shows('查看编辑个人资料');
  expect(isShown('0分')).toBe(false);
  press('个人资料');
  await eventually(() => expect(host.log.at(-1)?.args).toEqual(['native://user/info']));
});

test('the last menu of the user stands in until the service sends one', async () => {
  await start();
  const group = (copyWriter: string) => ({
    ...MineMenuConfig,
    functions: { ...MineMenuConfig.functions, clientNodes: [{ ...MineMenuConfig.userCenter, copyWriter }] },
  });
  CacheStorage.save('13800138001', { data: group('上次的') });
  await host.answers({ path: MENU, answer: { code: 1, obj: group('新的') }, delay: 400, times: 1 });
  await openScreen(Screen);
  await shows('上次的');
  await shows('新的');
  expect(isShown('上次的')).toBe(false);

  await host.answers({ path: MENU, answer: { code: 0 }, times: 1 });
  await host.send('action_user_login');
  await shows('新的');
});
