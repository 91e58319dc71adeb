import { eventually } from '@sandbox/testing/eventually';
import { mount, press } from '@sandbox/testing/mount';
import { createRef } from 'react';
import { flushSync } from 'react-dom';
import { View } from 'react-native';
import { expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { CommentInputBar } from './CommentInputBar';

const field = () => page.getByPlaceholder('添加评论').element() as HTMLTextAreaElement;

test('the bar comes into sight with the keyboard and sends what was typed, as it is', async () => {
  const bar = createRef<CommentInputBar>();
  const [send, onHide] = [vi.fn(), vi.fn()];
  mount(
    <View testID="page" style={{ flex: 1, overflow: 'hidden' }}>
      <View style={{ position: 'absolute', left: 0, right: 0, bottom: -100 }}>
        <CommentInputBar
          ref={bar}
          customPlaceholder="添加评论"
          onInputCallBack={send}
          onKeyboardDidHide={onHide}
        />
      </View>
    </View>,
  );
  const bottom = () => field().getBoundingClientRect().bottom;
  expect(bottom()).toBeGreaterThan(window.innerHeight);
  flushSync(() => bar.current?.focus());
  expect(bottom()).toBeLessThan(window.innerHeight);
  expect(page.getByTestId('page').element().scrollTop).toBe(0);
  const height = () => field().getBoundingClientRect().height;
  const lowest = height();
  await userEvent.keyboard(' 好{Enter}看 ');
  expect(height()).toBeGreaterThan(lowest);
  await userEvent.dblClick(page.getByRole('button', { name: '发送' }));
  expect(send.mock.calls).toEqual([[' 好\n看 ']]);
  expect(onHide).not.toHaveBeenCalled();
  flushSync(() => bar.current?.clear());
  expect(height()).toBe(lowest);
  await eventually(() => {
    press('发送');
    expect(send).toHaveBeenLastCalledWith('');
  });

  flushSync(() => field().blur());
  expect(onHide).toHaveBeenCalledOnce();
  expect(bottom()).toBeGreaterThan(window.innerHeight);
});
