import { mount, press, wait } from '@sandbox/testing/mount';
import { Component, createRef } from 'react';
import { flushSync } from 'react-dom';
import { View } from 'react-native';
import { afterEach, expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { type CommentedPage, ModuleMediator } from './ModuleMediator';

const send = vi.fn();

class Post extends Component<object, { isFocus: boolean }> implements CommentedPage {
  refs: CommentedPage['refs'] = {};
  state = { isFocus: false };
  open = () => {
    this.setState({ isFocus: true });
    this.refs.input?.focus();
  };
  render = () => (
    <View style={{ position: 'absolute', left: 0, right: 0, bottom: -100 }}>
      {ModuleMediator.renderCommentInput(this, '添加评论', send)}
    </View>
  );
}

const field = () => page.getByPlaceholder('添加评论').element() as HTMLTextAreaElement;
afterEach(() => {
  vi.useRealTimers();
});

test('the bar comes into sight with the keyboard and sends what was typed, as it is', async () => {
  const view = createRef<Post>();
  mount(<Post ref={view} />);
  const post = view.current!;
  const bottom = () => field().getBoundingClientRect().bottom;
  expect(bottom()).toBeGreaterThan(window.innerHeight);
  flushSync(post.open);
  expect(bottom()).toBeLessThan(window.innerHeight);
  await userEvent.fill(field(), ' 好看 ');

  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  press('发送');
  press('发送');
  wait(1500);
  post.refs.input?.clear();
  press('发送');
  expect(send.mock.calls).toEqual([[' 好看 '], ['']]);

  flushSync(() => field().blur());
  expect(post.state.isFocus).toBe(false);
  expect(bottom()).toBeGreaterThan(window.innerHeight);
});
