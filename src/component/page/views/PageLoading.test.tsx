import { type BundleName, setBundleName } from '@kelvra/platform';
import { startHost } from '@sandbox/testing';
import { eventually } from '@sandbox/testing/eventually';
import { mount, press, wait } from '@sandbox/testing/mount';
import { openScreen } from '@sandbox/testing/openScreen';
import { askAgain } from 'dovra-design/core';
import { flushSync } from 'react-dom';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { PageLoading, type PageLoadingProps, recoverPages } from '..';

const noNet = '网络不好，小Kel迷路啦！请检查您的网络设置后再试一下吧';
const refresh = vi.fn();
let view: PageLoading;

const Loading = (props: Partial<PageLoadingProps>) => (
  <PageLoading
    refreshListener={refresh}
    ref={(loading) => {
      if (loading) view = loading;
    }}
    {...props}
  />
);
const shown = () => document.body.lastElementChild!.textContent;
const isLoading = () => shown() === '';
const tell = (what: () => void) => flushSync(what);

beforeEach(() => {
  vi.useFakeTimers();
  refresh.mockClear();
});
afterEach(() => {
  vi.useRealTimers();
  setBundleName('decoration');
});

test.each<[string, () => void, string]>([
  ['a good answer', () => view.processWrongCode(1), ''],
  ['the end of the animation', () => view.stopAnimation(), ''],
  ['a failed answer', () => view.processWrongCode(-1), noNet],
  ['an answer without code', () => view.processWrongCode(), noNet],
  ['no code', () => view.processContent(), noNet],
  ['a code of the service', () => view.processContentCode(1048581), noNet],
  ['no content', () => view.processContentCode(10), '什么都没有，内容正在酝酿中'],
  ['no order', () => view.processContentCode(11), '暂无最新订单'],
  ['no house', () => view.processContentCode(12), '服务器出错，非常抱歉！请联系小Kel反馈您遇到的问题'],
  ['a text of the page', () => view.processContent(22, '您还没有支付过款项哦'), '您还没有支付过款项哦'],
])('what a page shows after %s', (_, what, text) => {
  mount(<Loading />);
  tell(what);
  expect(shown()).toBe(text);
});

test('a tap loads again, and the next failure shows the same view', () => {
  mount(<Loading />);
  tell(() => view.processContentCode(11));
  press('暂无最新订单');
  expect(refresh).toHaveBeenCalledOnce();
  expect(isLoading()).toBe(true);
  tell(() => view.processWrongCode(5));
  expect(shown()).toBe('暂无最新订单');
});

test.each([
  ['a failure', () => view.processWrongCode(-1), 1],
  ['a page that is empty', () => view.processContentCode(10), 0],
])('the app comes back to %s', (_, what, times) => {
  mount(<Loading />);
  tell(what);
  tell(askAgain);
  expect(refresh).toHaveBeenCalledTimes(times);
});

test('a tap that fails at once is not followed by another request', () => {
  mount(<Loading />);
  tell(() => view.processWrongCode());
  recoverPages(300);
  press(noNet.replace('！', '！ '));
  tell(() => view.processWrongCode());
  wait(300);
  expect(refresh).toHaveBeenCalledOnce();
});

test('without network the page says so at once, and a tap looks for the network again', async () => {
  const host = await startHost({ online: false });
  mount(<Loading />);
  await eventually(() => expect(shown()).toBe(noNet));
  await host.set({ online: true });
  press(noNet.replace('！', '！ '));
  await vi.advanceTimersByTimeAsync(10);
  tell(() => view.processContentCode(10));
  expect(refresh).toHaveBeenCalledOnce();
  expect(shown()).toContain('什么都没有');
});

test.each<[BundleName, number, boolean]>([
  ['decoration', 120_000, true],
  ['life', 100_000, true],
  ['screen', 1_000_000, false],
])('in the bundle %s the first limit of %i ms also ends the loading of a retry', (bundle, limit, ends) => {
  setBundleName(bundle);
  mount(<Loading />);
  wait(30_000);
  tell(() => view.processWrongCode(0));
  press(noNet.replace('！', '！ '));
  wait(limit - 30_001);
  expect(isLoading()).toBe(true);
  wait(1);
  expect(isLoading()).toBe(!ends);
});

test.each<[BundleName, boolean]>([
  ['decoration', false],
  ['home', true],
])('in the bundle %s a page can begin without the loading picture', (bundle, loads) => {
  setBundleName(bundle);
  mount(<Loading showLoading={false} />);
  expect(isLoading()).toBe(loads);
});

test('the button for chosen solutions opens the orders in the place of the page', async () => {
  vi.useRealTimers();
  const openRoutes = await openScreen(Loading, { others: ['OrderList'] });
  await eventually(() => expect(page.getByRole('progressbar').elements()).toHaveLength(1));
  tell(() => view.processContentCode(1048580));
  press('查看订单');
  expect(openRoutes().map(({ routeName }) => routeName)).toEqual(['OrderList']);
  expect(refresh).not.toHaveBeenCalled();
});
