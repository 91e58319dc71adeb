/*
 * Drives OverlayToast on a fake clock and reads the result from the page by role: texts as status
 * elements, the loading overlay as a progress bar. A host is mounted before each test, and the
 * clock runs on after it so that no overlay reaches the next one.
 */
import { mount, wait } from '@sandbox/testing/mount';
import { OverlayHost } from 'dovra-design/core';
import { createRef } from 'react';
import { flushSync } from 'react-dom';
import { View } from 'react-native';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { OverlayToast } from './OverlayToast';
import { ToastView } from './ToastView';

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  mount(<OverlayHost />);
});
afterEach(() => {
  // Twice the ten seconds of a loading overlay, so leftovers expire. This must come before the
  // real timers return, as the pending ones exist on the fake clock only.
  wait(20_000);
  vi.useRealTimers();
});

/**
 * Without the flush the assertions right after a call could read the page before React has drawn
 * it.
 */
const call = (step: () => void) => flushSync(step);
const messages = () =>
  page
    .getByRole('status')
    .elements()
    .map((message) => message.textContent);
const isWaiting = () => page.getByRole('progressbar').elements().length > 0;

test('a timer removes the newest overlay, whoever added it', () => {
  call(() => OverlayToast.info('一'));
  wait(1000);
  call(() => OverlayToast.info('二'));
  wait(1000);
  // The first timer ends at 2000 ms and takes away the second text, which is only 1000 ms old; the
  // second timer then removes the first text at 3000 ms.
  expect(messages()).toEqual(['一']);
  wait(1000);
  expect(messages()).toEqual([]);
});

test('a stopped loading overlay leaves its timer running', () => {
  call(() => OverlayToast.loading('装修报价生成中...'));
  expect([messages(), isWaiting()]).toEqual([[], true]);
  wait(1000);
  call(OverlayToast.stop);
  call(OverlayToast.stop);
  expect(isWaiting()).toBe(false);
  wait(8000);
  call(() => OverlayToast.error('提交失败', '请稍后重试'));
  expect(messages()).toEqual(['提交失败请稍后重试']);
  // 1000 + 8000 + 1000 ms is the loading overlay's full ten seconds, so its old timer removes the
  // error after just one second.
  wait(1000);
  expect(messages()).toEqual([]);
});

test('a loading overlay that nobody stops goes by itself', () => {
  call(() => OverlayToast.loading());
  wait(9990);
  expect(isWaiting()).toBe(true);
  wait(10);
  expect(isWaiting()).toBe(false);
});

test('a loading overlay covers no page that opens above', () => {
  call(() => OverlayToast.loading());
  mount(
    <View aria-label="above">
      <OverlayHost />
    </View>,
  );
  expect(isWaiting()).toBe(true);
  expect(page.getByLabelText('above').getByRole('progressbar').elements()).toEqual([]);
});

test('a response whose message is no text does not break the page', () => {
  call(() => OverlayToast.success({ code: 1 } as unknown as string));
  expect(messages()).toEqual(['']);
});

test('a long text takes the whole line', () => {
  const toast = createRef<ToastView>();
  mount(<ToastView ref={toast} />);
  call(() => toast.current?.show('最多可以添加9张图片哦！'.repeat(4)));
  expect(page.getByRole('status').element().getBoundingClientRect().width).toBe(window.innerWidth);
});
