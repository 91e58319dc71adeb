/*
 * Checks with a faked `setTimeout` and a stubbed idle callback that `afterStartUp` resolves only
 * once no held work runs and the thread has a long idle period.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { afterStartUp, holdStartUp } from './afterStartUp';

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test('libraries wait for the first page’s requests, and then for a pause in scrolling', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  let idleMs = 50;
  vi.stubGlobal('requestIdleCallback', (callback: IdleRequestCallback) =>
    callback({ didTimeout: false, timeRemaining: () => idleMs }),
  );
  let fail = (_error: Error) => {};
  holdStartUp(new Promise((_resolve, reject) => (fail = reject)));
  const load = vi.fn();
  void afterStartUp().then(load);

  // Six rounds of 500 ms pass, well below the limit of 20 that would end the wait anyway.
  await vi.advanceTimersByTimeAsync(3000);
  expect(load).not.toHaveBeenCalled();

  idleMs = 10;
  // A failed request counts as finished too; now only the short idle time of 10 ms delays loading.
  fail(new Error('offline'));
  await vi.advanceTimersByTimeAsync(3000);
  expect(load).not.toHaveBeenCalled();

  idleMs = 50;
  await vi.advanceTimersByTimeAsync(500);
  expect(load).toHaveBeenCalledOnce();
});
