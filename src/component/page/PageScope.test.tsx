import { mount } from '@sandbox/testing/mount';
import { pendingCalls } from '@sandbox/testing/pendingCalls';
import { Toast } from 'dovra-design';
import { type NavigatorContainer, NavigatorStack, type ScreenProps } from 'pre_box';
import { Text } from 'react-native';
import { expect, onTestFinished, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { ServiceError } from '@/services/request/ServiceError';
import { BasePage } from './BasePage';
import { type ChangingPage, useChangingPage } from './ChangingPage';
import { PageScope } from './PageScope';

/** A scope whose page lies on top of one other. */
function open() {
  const own = { key: 'editor-2', routeName: 'Editor' };
  const routes = [{ key: 'list-1', routeName: 'List' }, own];
  const stack = { nav: { routes } } as NavigatorContainer;
  NavigatorStack.push('decoration', stack);
  onTestFinished(() => NavigatorStack.pop(stack));
  const listeners = new Set<() => void>();
  const scope = new PageScope();
  const unmount = scope.attach({
    state: own,
    isClosed: () => !routes.includes(own),
    addListener(_, listener) {
      listeners.add(listener);
      return { remove: () => listeners.delete(listener) };
    },
  });
  return {
    scope,
    calls: pendingCalls<string>(),
    unmount,
    pop: () => routes.pop(),
    leave: () => scope.leave(() => {}),
    cover: () => routes.push({ key: 'help-3', routeName: 'Help' }),
    uncover() {
      routes.pop();
      for (const listener of [...listeners]) listener();
    },
  };
}

function fakeClock() {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
}

test('one write is in flight per key, and a failed one is reported and can be repeated', async () => {
  const { scope, calls } = open();
  const toast = vi.spyOn(Toast, 'info').mockImplementation(() => {});
  onTestFinished(() => toast.mockRestore());
  const onSuccess = vi.fn();
  const save = (name: string, key?: number) => scope.write(() => calls.request(name), { onSuccess, key });
  save('first');
  save('double');
  save('row', 7);
  await calls.reject(0, new ServiceError({ code: 2 }, '库存不足'));
  save('again');
  await calls.resolve(2, 'saved');
  expect(calls.args().flat()).toEqual(['first', 'row', 'again']);
  expect([toast.mock.calls, onSuccess.mock.calls]).toEqual([[['库存不足']], [['saved']]]);
});

test.for(['unmount', 'pop', 'leave'] as const)('after %s a chain stops and reports nothing', async (end) => {
  const editor = open();
  const { scope, calls } = editor;
  const handlers = { onSuccess: vi.fn(), onError: vi.fn(), onBusy: vi.fn() };
  scope.write(async (step) => {
    for (const picture of [1, 2, 3]) await step(calls.request(picture));
  }, handlers);
  scope.write(() => calls.request('like'), { ...handlers, onBusy: undefined, key: 'like' });
  await calls.resolve(0, 'url');
  editor[end]();
  await calls.resolve(1, 'liked');
  await calls.resolve(2, 'url');
  scope.write(() => calls.request('late'));
  expect(calls.args().flat()).toEqual([1, 'like', 2]);
  expect(handlers.onBusy.mock.calls.flat()).toEqual([true, false]);
  expect(handlers.onSuccess).not.toHaveBeenCalled();
  expect(handlers.onError).not.toHaveBeenCalled();
});

test('the busy cover goes with the page, not with the response', () => {
  const { scope, calls, unmount } = open();
  const onBusy = vi.fn();
  scope.write(calls.request, { onBusy });
  unmount();
  expect(onBusy.mock.calls.flat()).toEqual([true, false]);
});

test.for(['unmount', 'pop'] as const)('timers and a delayed exit end with %s', (end) => {
  fakeClock();
  const editor = open();
  const late = vi.fn();
  editor.scope.after(500, late);
  editor.scope.leave(late, 500);
  editor[end]();
  vi.runAllTimers();
  expect(late).not.toHaveBeenCalled();
});

test.for([
  [[1000, 500], [0]],
  [[1000, 0], [1]],
  [[0, 0, 500], [0]],
])('of exits with the delays %j only %j runs, and no write meanwhile', ([delays, expected]) => {
  fakeClock();
  const { scope, calls } = open();
  const exits: number[] = [];
  for (const [index, delay] of delays.entries()) scope.leave(() => exits.push(index), delay);
  scope.write(calls.request);
  vi.runAllTimers();
  expect([exits, calls.args()]).toEqual([expected, []]);
});

test('a covered page leaves only when it is on top again', () => {
  const { scope, cover, uncover } = open();
  const exit = vi.fn();
  cover();
  scope.leave(exit);
  expect(exit).not.toHaveBeenCalled();
  uncover();
  scope.leave(exit);
  expect(exit).toHaveBeenCalledOnce();
});

test('a page that opened the next one works again when the user returns', () => {
  const { scope, calls, cover, uncover } = open();
  scope.leave(cover);
  scope.write(calls.request);
  uncover();
  scope.write(calls.request);
  expect(calls.args()).toHaveLength(1);
});

test('a page that is still on top after its exit works again', () => {
  fakeClock();
  const { scope, calls, leave } = open();
  leave();
  scope.write(() => calls.request('double'));
  vi.runAllTimers();
  scope.write(() => calls.request('later'));
  expect(calls.args()).toEqual([['later']]);
});

let caller: ChangingPage<{ likes: number }>;

class ClassScreen extends BasePage<object, { likes: number; title: string }> {
  state = { likes: 0, title: '' };
  componentWillUnmount() {}
  render() {
    caller = this;
    return <Text>{`${this.state.likes}赞`}</Text>;
  }
}

function FunctionScreen() {
  const own = useChangingPage({ likes: 0, title: '' });
  caller = own;
  return <Text>{`${own.state.likes}赞`}</Text>;
}

test.for([ClassScreen, FunctionScreen])(
  'a screen is a calling page until it unmounts: %#',
  async (Screen) => {
    const { draw } = mount(<Screen {...({} as ScreenProps<object>)} />);
    const rendered = vi.fn(() => document.body.textContent);
    caller.setState({ likes: 1 });
    caller.setState(({ likes }) => ({ likes: likes + 1 }), rendered);
    await expect.element(page.getByText('2赞')).toBeVisible();
    await expect.poll(() => rendered.mock.results[0]?.value).toContain('2赞');
    expect(caller.scope.isOpen).toBe(true);
    draw(null);
    expect(caller.scope.isOpen).toBe(false);
  },
);
