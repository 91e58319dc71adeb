/*
 * Checks how long each pressable component ignores a second press, and when it takes none at all.
 * The components are mounted and pressed by their label, while faked timers let the waiting times
 * pass at once. The tables give the press handler to a `Draw` function, so one test body serves
 * components whose props differ.
 */
import { setBundleName } from '@kelvra/platform';
import { mount, press, wait } from '@sandbox/testing/mount';
import { Button, View } from 'dovra-design';
import type { ReactElement } from 'react';
import { Text } from 'react-native';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { HomeTouchView, PreButton, PreTouchLayout, PreTouchView } from './index';

beforeEach(() => {
  // Just these two are faked; other timing functions stay real.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
});
afterEach(() => {
  vi.useRealTimers();
  // The bundle name outlives a test, and `PreTouchView` takes its default time from it, so "home"
  // must not leak into the next one.
  setBundleName('decoration');
});

const label = <Text>提交</Text>;
type Draw = (onPress: () => void) => ReactElement;

// `lost` and `taken` are milliseconds since the first press, 10 on either side of the waiting
// time: 1490 and 1510 enclose the 1500 of `PreTouchLayout`, which `PreButton` inherits by passing
// no delay.
test.each<[string, Draw, lost: number, taken: number]>([
  ['Button', (onPress) => <Button onPress={onPress}>提交</Button>, 390, 410],
  ['PreTouchLayout', (onPress) => <PreTouchLayout onPress={onPress}>{label}</PreTouchLayout>, 1490, 1510],
  ['PreTouchView', (onPress) => <PreTouchView onPress={onPress}>{label}</PreTouchView>, 490, 510],
  ['HomeTouchView', (onPress) => <HomeTouchView onPress={onPress}>{label}</HomeTouchView>, 190, 210],
  ['PreButton', (onPress) => <PreButton onClick={onPress} text="提交" />, 1490, 1510],
])('%s drops a press that follows too closely', (_, draw, lost, taken) => {
  const onPress = vi.fn();
  mount(draw(onPress));
  press('提交');
  wait(lost);
  press('提交');
  expect(onPress).toHaveBeenCalledTimes(1);
  // Brings the total to `taken`. The dropped press must not have started the waiting time anew, or
  // this one would be lost too.
  wait(taken - lost);
  press('提交');
  expect(onPress).toHaveBeenCalledTimes(2);
});

// `disabled={false}` is not undefined, so `PreTouchView` passes no guard to `Press`.
test.each<[string, Draw]>([
  ['View', (onPress) => <View onPress={onPress}>{label}</View>],
  [
    'PreTouchView whose caller decides',
    (onPress) => (
      <PreTouchView onPress={onPress} disabled={false}>
        {label}
      </PreTouchView>
    ),
  ],
])('%s takes every press', (_, draw) => {
  const onPress = vi.fn();
  mount(draw(onPress));
  press('提交');
  press('提交');
  expect(onPress).toHaveBeenCalledTimes(2);
});

test('the home bundle waits a shorter time', () => {
  // Must come before the mount, because the default time is worked out while rendering.
  setBundleName('home');
  const onPress = vi.fn();
  mount(<PreTouchView onPress={onPress}>{label}</PreTouchView>);
  press('提交');
  // 250 ms lies between the 200 of the home bundle and the 500 of the others.
  wait(250);
  press('提交');
  expect(onPress).toHaveBeenCalledTimes(2);
});

test('a busy button takes presses though it is disabled, a plain one does not', () => {
  const onClick = vi.fn();
  const { draw } = mount(<PreButton type="big_loading" text="提交" disable onClick={onClick} />);
  press('提交');
  expect(onClick).toHaveBeenCalledTimes(1);
  draw(<PreButton type="big_normal" text="提交" disable onClick={onClick} />);
  // Without a spinner `disable` reaches `PreTouchLayout`, which then draws a plain view with no
  // press handler, so the helper throws.
  expect(() => press('提交')).toThrow();
});
