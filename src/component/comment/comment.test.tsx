/*
 * Drives the comment bar in a real browser, inside a page that hides whatever overflows its edge.
 * The page opens the bar by focusing it, text goes in through the keyboard, and the mock `send`
 * receives it. Positions measured before and after show whether the keyboard spacing lifted the
 * bar.
 */
import { eventually } from '@sandbox/testing/eventually';
import { mount, press } from '@sandbox/testing/mount';
import { Component, createRef } from 'react';
import { flushSync } from 'react-dom';
import { View } from 'react-native';
import { expect, test, vi } from 'vitest';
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
    <View testID="page" style={{ flex: 1, overflow: 'hidden' }}>
      <View style={{ position: 'absolute', left: 0, right: 0, bottom: -100 }}>
        {ModuleMediator.renderCommentInput(this, '添加评论', send)}
      </View>
    </View>
  );
}

const field = () => page.getByPlaceholder('添加评论').element() as HTMLTextAreaElement;

test('the bar comes into sight with the keyboard and sends what was typed, as it is', async () => {
  const view = createRef<Post>();
  mount(<Post ref={view} />);
  const post = view.current!;
  const bottom = () => field().getBoundingClientRect().bottom;
  expect(bottom()).toBeGreaterThan(window.innerHeight);
  // `flushSync` renders the state changes that the focus causes, so the next line measures the
  // lifted bar.
  flushSync(post.open);
  expect(bottom()).toBeLessThan(window.innerHeight);
  // A browser may scroll a clipped container to reveal a focused field. Zero shows that the
  // spacing alone moved the bar.
  expect(page.getByTestId('page').element().scrollTop).toBe(0);
  const height = () => field().getBoundingClientRect().height;
  await userEvent.keyboard(' 好{Enter}看 ');
  const twoLines = height();
  await userEvent.dblClick(page.getByRole('button', { name: '发送' }));
  // The double click has to count as one send, with outer blanks and the line break kept.
  expect(send.mock.calls).toEqual([[' 好\n看 ']]);
  expect(post.state.isFocus).toBe(true);
  flushSync(() => post.refs.input?.clear());
  expect(height()).toBeLessThan(twoLines);
  // Presses are repeated until one gets through after the double click. The empty text shows that
  // `clear` also resets the text held beside the field.
  await eventually(() => {
    press('发送');
    expect(send).toHaveBeenLastCalledWith('');
  });

  flushSync(() => field().blur());
  // `isFocus` is reset only by the bar's keyboard-hide callback, so this proves that losing focus
  // reaches the page.
  expect(post.state.isFocus).toBe(false);
  expect(bottom()).toBeGreaterThan(window.innerHeight);
});
