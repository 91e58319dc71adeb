/*
 * Checks the dialogs and toasts in a real browser page: button colours, stacking, the back key,
 * taps, toast times and what happens when another page comes to the front. Timeouts are faked for
 * each test, so toast times pass through `wait` without real waiting. State changes made outside
 * React's own events are wrapped in `flushSync`, so that the DOM is up to date when the next line
 * reads it.
 */
import { eventually } from '@sandbox/testing/eventually';
import { mount, press, wait } from '@sandbox/testing/mount';
import { AlertModal, Button, Modal, Toast } from 'dovra-design';
import { OverlayHost, PageInFront } from 'dovra-design/core';
import { createRef } from 'react';
import { flushSync } from 'react-dom';
import { Alert, BackHandler, Text } from 'react-native';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';

beforeEach(() => {
  // Only timeouts are faked; other clocks, such as animation frames and `Date`, keep running for
  // real.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
});
afterEach(() => {
  vi.useRealTimers();
});

const shows = (text: string) => page.getByText(text, { exact: true }).elements().length > 0;
/**
 * Computed backgrounds in document order, so the position in the array is the button's index.
 */
const buttonColours = () =>
  page
    .getByRole('button')
    .elements()
    .map((button) => getComputedStyle(button).backgroundColor);

/**
 * The browser reports computed colours as rgb: #FFA940 is FF = 255, A9 = 169, 40 = 64.
 */
const amber = 'rgb(255, 169, 64)';

test('the first button of an alert is the main one, of an alert modal the last ones are', () => {
  const bottom = ['一', '二', '三'].map((title) => ({ title }));
  const { draw } = mount(<Modal.Alert visible contain="正文" bottom={bottom} />);
  expect(buttonColours()).toEqual(['rgb(237, 113, 0)', 'rgb(236, 233, 230)', 'rgb(236, 233, 230)']);
  draw(<AlertModal visible contain="正文" bottom={bottom} />);
  // The first of several buttons has no amber ground, so it is left out of the comparison; with a
  // single button, as below, that one is amber.
  expect(buttonColours().slice(1)).toEqual([amber, amber]);
  draw(<AlertModal visible contain="正文" bottom={bottom.slice(0, 1)} />);
  expect(buttonColours()).toEqual([amber]);
});

test('the back key closes the dialog on top first, whichever was mounted first', () => {
  const closed: string[] = [];
  const leave = vi.fn(() => true);
  const listener = BackHandler.addEventListener('hardwareBackPress', leave);
  const dialogs = (question: boolean, list: boolean) => (
    <>
      <Modal.Alert visible={question} contain="确定吗" close={() => closed.push('question')} />
      <AlertModal visible={list} contain="清单" close={() => closed.push('list')} />
    </>
  );
  // The list opens first although it stands second in the tree. The question opens later, so order
  // of opening and order in the tree disagree, and only the former may count.
  const { draw } = mount(dialogs(false, true));
  draw(dialogs(true, true));
  // Asks the browser which element is painted just inside the corner of the question's text, to
  // prove that the question covers the list.
  const body = page.getByText('确定吗').element().getBoundingClientRect();
  expect(document.elementFromPoint(body.x + 5, body.y + 5)?.textContent).toBe('确定吗');

  const back = () => flushSync(() => window.kelvraHost?.pressBack?.());
  back();
  draw(dialogs(false, true));
  back();
  draw(dialogs(false, false));
  expect(closed).toEqual(['question', 'list']);
  // The listener was added before the dialogs were mounted. It must stay silent while one of them
  // handles the key, and gets the third press, when both are closed.
  expect(leave).not.toHaveBeenCalled();
  back();
  expect(leave).toHaveBeenCalledOnce();
  listener.remove();
});

test('a tap on the text of an alert modal closes it, a tap on a button only presses that', () => {
  const [close, onPress] = [vi.fn(), vi.fn()];
  mount(<AlertModal visible contain="正文" bottom={[{ title: '好', onPress }]} close={close} />);
  press('好');
  expect(close).not.toHaveBeenCalled();
  (page.getByText('正文').element() as HTMLElement).click();
  expect(close).toHaveBeenCalledOnce();
  expect(onPress).toHaveBeenCalledOnce();
});

test('the time of a first inline toast also ends a second one', () => {
  const alert = createRef<{ showToast(text: string): void }>();
  mount(<Modal.Alert ref={alert} visible contain="正文" />);
  flushSync(() => alert.current?.showToast('一'));
  // 1000 ms here and 500 ms below add up to the 1500 ms of the first toast; the second has then
  // been shown for only 500 ms.
  wait(1000);
  flushSync(() => alert.current?.showToast('二'));
  expect([shows('一'), shows('二')]).toEqual([false, true]);
  wait(500);
  expect(shows('二')).toBe(false);
});

test('toasts: one passing text, and a loading indicator that leaves the page to the fingers', () => {
  mount(
    <>
      <Button style={{ width: '100%', height: '100%' }}>页面</Button>
      <OverlayHost />
    </>,
  );
  // Renders after each step, so that each call meets the screen the one before it left behind.
  const call = (...steps: (() => void)[]) => {
    for (const step of steps) flushSync(step);
  };
  // Looks up what a finger would hit at a point of the page, which the button fills; an overlay
  // that took touches would be found instead.
  const reachesPage = () => document.elementFromPoint(187, 406)?.closest('[role=button]') !== null;
  call(() => Toast.loading('保存中..'));
  // A minute passes to show that the loading indicator has no time limit of its own and goes only
  // through `Toast.stop`.
  wait(60_000);
  expect([shows('保存中..'), reachesPage()]).toEqual([true, true]);
  call(
    Toast.stop,
    () => Toast.info('保存失败'),
    () => Toast.failure('网络异常', 500),
  );
  // The failure replaced the info text at once, so a single text is left. It was given 500 ms,
  // which the next wait uses up.
  expect([shows('保存中..'), shows('保存失败'), shows('网络异常')]).toEqual([false, false, true]);
  wait(500);
  expect(shows('网络异常')).toBe(false);
  // Without a text no toast may appear, not even an empty box with the status role.
  call(Toast.stop, () => Toast.info(undefined));
  expect(page.getByRole('status').elements()).toEqual([]);
});

test('a dialog left open does not cover the next page', async () => {
  const pageIn = (isInFront: boolean) => (
    <PageInFront value={isInFront}>
      <AlertModal visible title="提示" />
    </PageInFront>
  );
  const dialogs = (count: number) =>
    eventually(() => expect(page.getByRole('dialog', { name: '提示' }).elements()).toHaveLength(count));
  const { draw } = mount(pageIn(true));
  await dialogs(1);
  // The dialog's `visible` stays set throughout; only the context value changes, and the dialog
  // must go and come back with it.
  draw(pageIn(false));
  await dialogs(0);
  draw(pageIn(true));
  await dialogs(1);
});

test('the system alert runs the pressed button and goes', async () => {
  const onPress = vi.fn();
  mount(<Text>页面</Text>);
  // This `Alert` is the one from React Native, not `Modal.Alert`; a press must both run the
  // handler and remove the dialog.
  flushSync(() => Alert.alert('发现新版本', undefined, [{ text: '取消' }, { text: '去升级', onPress }]));
  press('去升级');
  expect(onPress).toHaveBeenCalledOnce();
  expect(shows('发现新版本')).toBe(false);
});
