/*
 * Drives one mounted `PreToast` through its ref on faked timers and reads the text back from the
 * element with the role "status".
 */
import { mount, wait } from '@sandbox/testing/mount';
import { createRef } from 'react';
import { flushSync } from 'react-dom';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { PreToast } from './index';

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
});
afterEach(() => {
  vi.useRealTimers();
});

test('a toast stays its time, and a new text starts over', () => {
  const toast = createRef<PreToast>();
  mount(<PreToast ref={toast} />);
  const shown = () => page.getByRole('status').elements()[0]?.textContent;
  // `flushSync` makes React commit the change before the next line reads the page.
  const show = (text: string, duration?: number) => flushSync(() => toast.current?.show(text, duration));
  flushSync(() => toast.current?.close());
  expect(shown()).toBe(undefined);

  show('一', 2000);
  wait(1990);
  expect(shown()).toBe('一');
  show('二');
  // At 2980 ms the first toast's 2000 ms are long over, so its timer must not close the second.
  wait(990);
  expect(shown()).toBe('二');
  flushSync(() => toast.current?.close());
  // `close` lets the text stand for another 1000 ms.
  wait(990);
  expect(shown()).toBe('二');
  wait(10);
  expect(shown()).toBe(undefined);
});
