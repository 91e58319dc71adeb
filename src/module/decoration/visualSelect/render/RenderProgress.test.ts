import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { RenderProgress } from './RenderProgress';
import { progressLines } from './VisualRenderProgress';

const [goBack, listenAgain] = [vi.fn(), vi.fn()];
let overlay: RenderProgress;

function after(ms: number): string | undefined {
  vi.advanceTimersByTime(ms);
  return overlay.state.show ? progressLines(overlay.state, false).join() : undefined;
}

beforeEach(() => {
  vi.useFakeTimers();
  vi.clearAllMocks();
  overlay = new RenderProgress(goBack, listenAgain);
});
afterEach(() => void vi.useRealTimers());

test('a silent renderer: listens again after 5 s and gives up after 10 s', () => {
  overlay.runWaitingQueue();
  expect(after(5000)).toBe('正在为你努力排队中');
  expect(listenAgain).toHaveBeenCalledOnce();
  expect(after(5000)).toBe('前面排队的人有点多，过会再来吧');
});

test('stages share a report, a stall fails after 20 s, and a late report carries on', () => {
  overlay.runProgress(6, 0.3, ['a', 'b', 'c']);
  expect([after(2000), after(4200)]).toEqual(['渲染中 (10%)', '渲染中 (30%)']);
  expect(after(13_800)).toBe('渲染中失败，请你重试 (30%)');
  overlay.runProgress(0.1, 0.9, '输出');
  expect([after(200), overlay.state.fail]).toEqual(['输出 (100%)', false]);
});

test('a failure closes itself after 3 s, and no pending stage opens it again', () => {
  overlay.runProgress(10, 0.5, ['a', 'b']);
  overlay.runQueueFail();
  expect([after(2900), after(100), after(30_000)]).toEqual(['出图失败，请你稍后重试', undefined, undefined]);
  expect([goBack.mock.calls.length, vi.getTimerCount()]).toEqual([1, 0]);
});

test('a tap on the full bar still delivers the picture, once', () => {
  const deliver = vi.fn();
  overlay.closeComp(deliver);
  expect(after(1200)).toBe('渲染中 (100%)');
  overlay.dismissProgress();
  after(5000);
  expect(deliver).toHaveBeenCalledTimes(1);
});
