import { mount, wait } from '@sandbox/testing/mount';
import { Text } from 'react-native';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Countdown, splitTime } from '.';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test.for([
  [90_061.9, [1, 1, 1, 1]],
  [400 * 86_400 + 59, [400, 0, 0, 59]],
  [-5, [0, 0, 0, 0]],
  [Number.NaN, [0, 0, 0, 0]],
] as const)('%s seconds are %j', ([seconds, parts]) =>
  expect(Object.values(splitTime(seconds))).toEqual(parts),
);

function Owner({ onRender, ...props }: { endsAt: number; onEnd(): void; onRender(): void }) {
  onRender();
  return <Countdown {...props}>{(seconds) => <Text>{seconds}</Text>}</Countdown>;
}

function start(endsAt: number) {
  const [onEnd, rendered] = [vi.fn(), vi.fn()];
  mount(<Owner endsAt={endsAt} onEnd={onEnd} onRender={rendered} />);
  return { onEnd, rendered };
}

test('it follows the clock over a suspension, ends once, and leaves its owner alone', () => {
  const { onEnd, rendered } = start(Date.now() + 60_000);
  expect(document.body.textContent.trim()).toBe('60');
  wait(1000);
  expect(document.body.textContent.trim()).toBe('59');
  vi.setSystemTime(Date.now() + 57_000);
  wait(1000);
  expect([document.body.textContent.trim(), onEnd.mock.calls.length]).toEqual(['1', 0]);
  wait(5000);
  expect([document.body.textContent.trim(), onEnd.mock.calls.length]).toEqual(['0', 1]);
  expect(rendered).toHaveBeenCalledOnce();
});

test('an end in the past is reported a second later', () => {
  const { onEnd } = start(Date.now() - 300);
  wait(999);
  expect(onEnd).not.toHaveBeenCalled();
  wait(1);
  expect(onEnd).toHaveBeenCalledOnce();
});
