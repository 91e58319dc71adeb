/*
 * Checks the splitting of seconds, the reading and writing of service times, and the countdown.
 * Timers are faked around each test, so time moves only when a test moves it. The countdown tests
 * share a small owner component that counts its own renders.
 */
import { mount, wait } from '@sandbox/testing/mount';
import { Text } from 'react-native';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Countdown, parseTime, serviceTimeText, splitTime } from '.';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

// 90061.9 is floored to 90061 = 86400 + 3600 + 60 + 1, one of each unit, and days don't wrap at a
// year. Object.values relies on splitTime building its result from days down to seconds.
test.for([
  [90_061.9, [1, 1, 1, 1]],
  [400 * 86_400 + 59, [400, 0, 0, 59]],
  [-5, [0, 0, 0, 0]],
  [Number.NaN, [0, 0, 0, 0]],
] as const)('%s seconds are %j', ([seconds, parts]) =>
  expect(Object.values(splitTime(seconds))).toEqual(parts),
);

// Text without a zone is read as UTC+8, so a bare date begins at 16:00 UTC the day before. The one
// ending in Z misses the pattern and goes to Date.parse, which honours its zone.
test.for([
  ['2026-11-11 23:59:30', '2026-11-11T15:59:30Z'],
  ['2026/1/1 7:05', '2025-12-31T23:05:00Z'],
  ['2026-11-11', '2026-11-10T16:00:00Z'],
  ['2026-11-11T23:59:30Z', '2026-11-11T23:59:30Z'],
])('the service means by %s the moment %s', ([text, moment]) =>
  expect(parseTime(text)).toBe(Date.parse(moment)),
);

test('a time that the client writes is read back unchanged', () => {
  // Month 11 is December, and 20:04:05 UTC plus 8 hours crosses into the next year.
  const time = Date.UTC(2026, 11, 31, 20, 4, 5);
  expect(serviceTimeText(time)).toBe('2027-01-01 04:04:05');
  expect(parseTime(serviceTimeText(time))).toBe(time);
  expect(parseTime(undefined)).toBeNaN();
});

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
  // Moves the clock without firing timers, as a suspension would: 59 seconds left become 2, and
  // the timer still pending brings that to 1.
  vi.setSystemTime(Date.now() + 57_000);
  wait(1000);
  expect([document.body.textContent.trim(), onEnd.mock.calls.length]).toEqual(['1', 0]);
  // Runs well past the end: no further timer is set, so onEnd stays at one call.
  wait(5000);
  expect([document.body.textContent.trim(), onEnd.mock.calls.length]).toEqual(['0', 1]);
  expect(rendered).toHaveBeenCalledOnce();
});

test('an end in the past is reported a second later', () => {
  const { onEnd } = start(Date.now() - 300);
  // The time left is negative, so the timer falls back to 1000 ms: nothing at 999, the call at
  // 1000.
  wait(999);
  expect(onEnd).not.toHaveBeenCalled();
  wait(1);
  expect(onEnd).toHaveBeenCalledOnce();
});
