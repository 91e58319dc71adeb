import { host, startHost } from '@sandbox/testing';
import { hides, shows } from '@sandbox/testing/eventually';
import { openScreen } from '@sandbox/testing/openScreen';
import { test } from 'vitest';
import { page } from 'vitest/browser';
import { recoverPages } from '@/component/page';
import DeviceManagePage from '../devices/DeviceManagePage';
import MyScreenPage from './MyScreenPage';

test('screens that could not be loaded are not taken for none', async () => {
  await startHost({ bundle: 'screen', user: 'family' });
  await host.answers({ path: '/userScreen/queryScreenList', status: 500, times: 2 });
  await openScreen(MyScreenPage);
  await shows('画屏加载失败');
  await openScreen(DeviceManagePage);
  await shows('网络不好');
  await hides('添加画屏');
});

test.each([
  ['a press on the button', () => page.getByRole('button', { name: '重新加载' }).click()],
  ['any other tap', async () => recoverPages()],
])('they are there after %s', async (_, tryAgain) => {
  await startHost({ bundle: 'screen', user: 'family' });
  await host.answers({ path: '/userScreen/queryScreenList', status: 500 });
  await openScreen(MyScreenPage);
  await shows('画屏加载失败');
  await tryAgain();
  await shows('当前画屏播放中画作');
});
