/*
 * Checks in a browser how two choice controls keep or give up their state: the tick, whose
 * reaction to a redraw depends on the bundle, and the grid of amounts, which writes the choice
 * into the caller's own objects. The bundle name and the timers are global to the tests, so they
 * are put back after each one.
 */
import { type BundleName, setBundleName } from '@kelvra/platform';
import { mount, wait } from '@sandbox/testing/mount';
import { flushSync } from 'react-dom';
import { afterEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { ResImages } from '../res';
import { GridCheckComponent } from './GridCheckComponent';
import { RadioButton } from './RadioButton';

afterEach(() => {
  setBundleName('decoration');
  vi.useRealTimers();
});

const tick = () => page.getByRole('checkbox').element() as HTMLElement;
/**
 * Tells the state from the picture on screen; despite its name, icon_pay_select is the ticked one.
 */
const isTicked = () => tick().querySelector('img')!.src.endsWith(String(ResImages.icon_pay_select));

test.each<[BundleName, boolean]>([
  ['decoration', false],
  ['home', true],
])('a tick in the bundle %s that its owner does not take over stays: %s', (bundle, isKept) => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  setBundleName(bundle);
  const onRadioClick = vi.fn();
  const button = () => <RadioButton defaultStatus={false} onRadioClick={onRadioClick} />;
  const { draw } = mount(button());
  // Three presses from off end at on, which differs from the defaultStatus of false, so the redraw
  // below can tell keeping from resetting.
  for (const isOn of [true, false, true]) {
    flushSync(() => tick().click());
    wait(1);
    expect(isTicked()).toBe(isOn);
  }
  expect(onRadioClick.mock.calls).toEqual([[true], [false], [true]]);
  // A new element brings a new props object although the values are equal; that alone resets the
  // tick in the one bundle and leaves it in the other.
  draw(button());
  expect(isTicked()).toBe(isKept);
});

test('the chosen amount is marked in the list of the caller', () => {
  const amounts = [{ name: '5000' }, { name: '10000', selected: true }, { name: '20000' }];
  const onItemSelect = vi.fn();
  mount(<GridCheckComponent dataList={amounts} onItemSelect={onItemSelect} />);
  const boxes = page.getByRole('radio').elements() as HTMLElement[];
  flushSync(() => boxes[2].click());
  expect(amounts.map(({ selected }) => selected)).toEqual([false, false, true]);
  expect(boxes.map((box) => box.ariaChecked)).toEqual(['false', 'false', 'true']);
  expect(onItemSelect.mock.calls).toEqual([[2, '20000']]);
});
