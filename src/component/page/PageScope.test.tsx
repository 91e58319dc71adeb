import { events } from '@kelvra/platform';
import { mount } from '@sandbox/testing/mount';
import { pendingCalls } from '@sandbox/testing/pendingCalls';
import { Toast } from 'dovra-design';
import { type NavigatorContainer, NavigatorStack, type ScreenProps } from 'pre_box';
import { Text } from 'react-native';
import { expect, onTestFinished, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { ServiceError } from '@/services/request/ServiceError';
import { noteRefusal } from '@/services/session/baseRequest';
import { BasePage } from './BasePage';
import { type ChangingPage, useChangingPage } from './ChangingPage';
import { coverTime, PageScope, recoverPages, writeLimit } from './PageScope';

/** A scope whose page lies on top of one other. */
function open(key = 'editor-2') {
  const own = { key, routeName: 'Editor' };
  const routes = [{ key: 'list-1', routeName: 'List' }, own];
  const stack = { nav: { routes } } as NavigatorContainer;
  NavigatorStack.push('decoration', stack);
  onTestFinished(() => {
    NavigatorStack.pop(stack);
    // Forgets the writes that the test has left open.
    events.emit('newPerson');
  });
  const listeners = new Set<() => void>();
  const announceMove = () => {
    for (const listener of [...listeners]) listener();
  };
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
    close: () => NavigatorStack.pop(stack),
    cover() {
      routes.push({ key: 'help-3', routeName: 'Help' });
      announceMove();
    },
    uncover() {
      routes.pop();
      announceMove();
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
  const save = (name: string, key?: number) => scope.run(() => calls.request(name), { onSuccess, key });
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
  scope.run(async (step) => {
    for (const picture of [1, 2, 3]) await step(calls.request(picture));
  }, handlers);
  scope.run(() => calls.request('like'), { ...handlers, onBusy: undefined, key: 'like' });
  await calls.resolve(0, 'url');
  editor[end]();
  await calls.resolve(1, 'liked');
  await calls.resolve(2, 'url');
  scope.run(() => calls.request('late'));
  expect(calls.args().flat()).toEqual([1, 'like', 2]);
  expect(handlers.onBusy.mock.calls.flat()).toEqual([true, false]);
  expect(handlers.onSuccess).not.toHaveBeenCalled();
  expect(handlers.onError).not.toHaveBeenCalled();
});

test('the busy cover goes with the page, not with the response', () => {
  const { scope, calls, unmount } = open();
  const onBusy = vi.fn();
  scope.run(calls.request, { onBusy });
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
  scope.run(calls.request);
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

test('a page leaves only when no newer root lies above it, as the host closes the newest', () => {
  const { scope, calls } = open();
  const exit = vi.fn();
  const newer = open('notice-1');
  scope.leave(exit);
  scope.write(calls.request, { once: 'save post 7' });
  expect([exit.mock.calls.length, calls.args().length]).toEqual([0, 0]);
  newer.unmount();
  newer.close();
  expect(exit).toHaveBeenCalledOnce();
});

test('a page that opened the next one works again when the user returns', () => {
  const { scope, calls, cover, uncover } = open();
  scope.leave(cover);
  scope.run(calls.request);
  uncover();
  scope.run(calls.request);
  expect(calls.args()).toHaveLength(1);
});

test('a page that is still on top after its exit works again', () => {
  fakeClock();
  const { scope, calls, leave } = open();
  leave();
  scope.run(() => calls.request('double'));
  vi.runAllTimers();
  scope.run(() => calls.request('later'));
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

const lost = new ServiceError({ code: -1 }, '');

function hearToasts() {
  const toast = vi.spyOn(Toast, 'info').mockImplementation(() => {});
  onTestFinished(() => toast.mockRestore());
  return () => toast.mock.calls.map(([text]) => text);
}

test.for([
  ['pop', undefined, ['提交成功']],
  ['pop', new ServiceError({ code: 2 }, '库存不足'), ['库存不足']],
  ['pop', lost, ['网络异常，可能已提交成功，请先确认']],
] as const)('after %s the person is still told what a write has done: %#', async ([end, error, texts]) => {
  const told = hearToasts();
  const editor = open();
  const { scope, calls } = editor;
  const onSuccess = vi.fn();
  const onDone = vi.fn();
  scope.write(calls.request, { once: 'save post 7', done: '提交成功', onDone, onSuccess });
  editor[end]();
  await (error ? calls.reject(0, error) : calls.resolve(0, 'order 7'));
  await vi.waitFor(() => expect(told()).toEqual(texts));
  expect(onDone.mock.calls).toEqual(error ? [] : [['order 7']]);
  expect(onSuccess).not.toHaveBeenCalled();
});

test('a write reloads the page in front at once, and a covered one when it is in front again', async () => {
  const { scope, calls, cover, uncover } = open();
  const reload = vi.fn(async () => true);
  onTestFinished(scope.keepFresh(reload));
  scope.write(calls.request, { once: false });
  await calls.resolve(0, '');
  expect(reload).toHaveBeenCalledTimes(1);
  const other = new PageScope();
  cover();
  other.write(calls.request, { once: false });
  await calls.resolve(1, '');
  expect(reload).toHaveBeenCalledTimes(1);
  uncover();
  expect(reload).toHaveBeenCalledTimes(2);
});

test.for([
  ['service', 1, new ServiceError({ code: 2 }, '已由家人确认')],
  ['network', 0, lost],
] as const)('after a refusal by the %s an open page loads %i times', async ([, reloads, error]) => {
  const told = hearToasts();
  const { scope, calls } = open();
  const reload = vi.fn(async () => true);
  onTestFinished(scope.keepFresh(reload));
  scope.write(calls.request, { once: false });
  await calls.reject(0, error);
  await vi.waitFor(() => expect(told()).toHaveLength(1));
  expect(reload).toHaveBeenCalledTimes(reloads);
});

test('without a response the button stays taken until the page has loaded again', async () => {
  fakeClock();
  const told = hearToasts();
  const { scope, calls } = open();
  const reload = vi.fn(async () => true).mockResolvedValueOnce(false);
  onTestFinished(scope.keepFresh(reload));
  const onBusy = vi.fn();
  const save = () => scope.write(calls.request, { once: 'save post 7', onBusy });
  save();
  void calls.reject(0, lost);
  await vi.advanceTimersByTimeAsync(1000);
  expect(onBusy.mock.calls.flat()).toEqual([true, false]);
  save();
  expect(told()).toHaveLength(2);
  await vi.advanceTimersByTimeAsync(5000);
  save();
  expect([reload.mock.calls.length, calls.args().length]).toEqual([3, 2]);
});

test.for([undefined, lost])('no page begins what a closed one has under way: %#', async (error) => {
  fakeClock();
  const told = hearToasts();
  const former = open();
  const { calls } = former;
  const vote = ({ scope }: typeof former, design: number) =>
    scope.write(() => calls.request(design), { once: `vote design ${design}`, key: design });
  vote(former, 7);
  former.unmount();
  former.close();
  const next = open('editor-3');
  const reload = vi.fn(async () => true).mockResolvedValueOnce(false);
  onTestFinished(next.scope.keepFresh(reload));
  vi.advanceTimersByTime(1000);
  vote(next, 7);
  expect([told(), calls.args()]).toEqual([['正在处理，请稍候'], [[7]]]);
  vote(next, 8);
  expect(calls.args()).toEqual([[7], [8]]);

  void (error ? calls.reject(0, error) : calls.resolve(0, ''));
  await vi.advanceTimersByTimeAsync(1000);
  vote(next, 7);
  expect(calls.args()).toHaveLength(error ? 2 : 3);
  await vi.advanceTimersByTimeAsync(5000);
  vote(next, 7);
  expect(calls.args()).toHaveLength(3);
});

test('what is never answered holds nobody back for longer than a minute', () => {
  fakeClock();
  hearToasts();
  const { scope, calls, unmount, close } = open();
  scope.write(calls.request, { once: 'save post 7' });
  unmount();
  close();
  vi.advanceTimersByTime(writeLimit);
  open('editor-3').scope.write(calls.request, { once: 'save post 7' });
  expect(calls.args()).toHaveLength(2);
});

test('a task that goes on and on frees its page after a while, but not its button', () => {
  fakeClock();
  const { scope, calls } = open();
  const onBusy = vi.fn();
  const save = () => scope.write(calls.request, { once: 'save post 7', onBusy });
  save();
  expect(scope.isHeld).toBe(true);
  vi.advanceTimersByTime(coverTime);
  expect([scope.isHeld, onBusy.mock.calls.flat()]).toEqual([false, [true, false]]);
  save();
  expect(calls.args()).toHaveLength(1);
});

test('what a page could not load comes with the next return or tap, unless something else loads it first', async () => {
  const { scope, calls, cover, uncover } = open();
  const isRecovered = () => new Promise((resolve) => setTimeout(resolve, 2));
  onTestFinished(scope.load(() => calls.request('rights')));
  await calls.reject(0, new Error('offline'));
  cover();
  recoverPages();
  await isRecovered();
  expect(calls.args()).toHaveLength(1);
  uncover();
  await vi.waitFor(() => expect(calls.args()).toHaveLength(2));

  await calls.reject(1, new Error('offline'));
  recoverPages(1);
  const refresh = scope.refresh();
  await isRecovered();
  expect(calls.args()).toHaveLength(3);

  await calls.resolve(2, 'gold');
  await refresh;
  recoverPages();
  await isRecovered();
  expect(calls.args()).toHaveLength(3);
});

test('after a log-in was due, what has only lacked the network still comes with it', async () => {
  const { scope, calls } = open();
  onTestFinished(scope.load(() => calls.request('rights')));
  await calls.reject(0, lost);
  noteRefusal();
  events.emit('logInDue');
  recoverPages();
  await vi.waitFor(() => expect(calls.args()).toHaveLength(2));
});
