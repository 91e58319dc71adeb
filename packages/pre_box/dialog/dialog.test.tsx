import { eventually } from '@sandbox/testing/eventually';
import { mount, press } from '@sandbox/testing/mount';
import { PreDimens } from 'pre_box';
import { createRef } from 'react';
import { flushSync } from 'react-dom';
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { PreActionSheet, PreModal, PrePopUpWindow } from './index';

const text = (content: string) => page.getByText(content, { exact: true });
const gone = (content: string) => eventually(() => expect(text(content).elements()).toEqual([]));

function drag(element: Element, distance: number) {
  const { x, y } = element.getBoundingClientRect();
  const move = (type: string, clientY: number) =>
    flushSync(() =>
      element.dispatchEvent(new MouseEvent(type, { bubbles: true, clientX: x + 5, clientY, buttons: 1 })),
    );
  move('mousedown', y + 5);
  for (const part of [0.3, 0.6, 1]) move('mousemove', y + 5 + distance * part);
  move('mouseup', y + 5 + distance);
}

test('a question runs the handler of the pressed button only, and as often as it is pressed', () => {
  const [leftClick, rightClick] = [vi.fn(), vi.fn()];
  const question = { showWindow: true, title: '确定吗？', rightClick };
  const { draw } = mount(
    <PrePopUpWindow {...question} leftText="取消" rightText="确定" leftClick={leftClick} />,
  );
  press('确定');
  press('确定');
  expect([leftClick.mock.calls.length, rightClick.mock.calls.length]).toEqual([0, 2]);
  draw(<PrePopUpWindow {...question} isButtonSingle singleButtonText="知道了" leftText="取消" />);
  expect(text('取消').elements()).toEqual([]);
  press('知道了');
  expect(rightClick).toHaveBeenCalledTimes(3);
  draw(<PrePopUpWindow {...question} type="other" />);
  expect(page.getByRole('button').elements()).toEqual([]);
});

test('a sheet tells of a swipe and of a call to close it in different ways', async () => {
  const sheet = createRef<PreActionSheet>();
  const told: string[] = [];
  const view = (swipeToClose: boolean) => (
    <PreActionSheet
      ref={sheet}
      swipeToClose={swipeToClose}
      renderContent={() => <Text>分享到</Text>}
      onClose={() => told.push('onClose')}
      onClosed={() => told.push('onClosed')}
    />
  );
  const { draw } = mount(view(false));
  const open = () => flushSync(() => sheet.current?.open());
  open();
  const content = text('分享到').element();
  expect(window.innerHeight - content.getBoundingClientRect().top).toBeCloseTo(PreDimens.p330, 0);
  drag(content, 100);
  expect(told).toEqual([]);

  draw(view(true));
  drag(content, 100);
  await gone('分享到');
  expect(told).toEqual(['onClosed']);

  open();
  flushSync(() => sheet.current?.close());
  await gone('分享到');
  expect(told).toEqual(['onClosed', 'onClose', 'onClosed']);
});

test('a popup asks to be closed by a tap outside, and stays until its caller hides it', async () => {
  const onClose = vi.fn();
  const popup = (visible: boolean, maskClosable: boolean) => (
    <PreModal popup visible={visible} maskClosable={maskClosable} onClose={onClose}>
      <Text>选择银行</Text>
    </PreModal>
  );
  const { draw } = mount(popup(true, false));
  const tapOutside = () => flushSync(() => (document.elementFromPoint(10, 10) as HTMLElement).click());
  tapOutside();
  expect(onClose).not.toHaveBeenCalled();
  draw(popup(true, true));
  tapOutside();
  expect(onClose).toHaveBeenCalledOnce();
  expect(text('选择银行').elements()).toHaveLength(1);
  draw(popup(false, true));
  await gone('选择银行');
});
