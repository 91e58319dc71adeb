/*
 * Checks on fake timers that DebouncedTouchable ignores a second press until its time has passed.
 */
import { mount, press, wait } from '@sandbox/testing/mount';
import { Text } from 'react-native';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { DebouncedTouchable } from './index';

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
});
afterEach(() => {
  vi.useRealTimers();
});

test.each([
  [undefined, 500],
  [2000, 2000],
])('with time %s a second press counts after %i ms', (time, ms) => {
  const onPress = vi.fn();
  mount(
    <DebouncedTouchable time={time} onPress={onPress}>
      <Text>确认</Text>
    </DebouncedTouchable>,
  );
  // With 2000 ms the press at 0 counts, the one at 1990 is ignored and the one at 2000 counts, so
  // an ignored press does not prolong the pause.
  press('确认');
  wait(ms - 10);
  press('确认');
  expect(onPress.mock.calls).toEqual([[]]);
  wait(10);
  press('确认');
  expect(onPress).toHaveBeenCalledTimes(2);
});
