/*
 * Checks for each look of `Button` whether it accepts a style, a press and the disabled state.
 */
import { mount, press } from '@sandbox/testing/mount';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { Button } from './Button';

/**
 * Searched anew at each call, and `undefined` when there is no button, which the test of `disable`
 * relies on.
 */
const box = () => page.getByRole('button').elements()[0];

test.each([
  [Button.NORMAL, false],
  [Button.SECONDARY, true],
  ['big_normal', true],
  ['middle_normal', false],
  ['middle_secondary', true],
  ['small_secondary', false],
  ['normal_loading', false],
  ['big_loading', true],
])('type "%s" takes its caller\'s style: %s', (type, takesStyle) => {
  const onClick = vi.fn();
  mount(<Button type={type} text="提交" onClick={onClick} style={{ marginLeft: 7 }} />);
  expect(getComputedStyle(box()).marginLeft === '7px').toBe(takesStyle);
  press('提交');
  expect(onClick.mock.calls).toEqual([[]]);
});

// Disabled, `big_normal` has no element with the role of a button, while `big_loading` keeps its
// own.
test('only a button without a spinner can be disabled', () => {
  const { draw } = mount(<Button type="big_normal" text="提交" disable onClick={() => {}} />);
  expect(box()).toBeUndefined();
  draw(<Button type="big_loading" text="提交" disable onClick={() => {}} />);
  expect(box()).toBeDefined();
});

// `toString` is inherited by every object, so this row fails if the table is searched without
// `Object.hasOwn`.
test.each([undefined, 'normal', 'toString'])('an unknown type %s renders nothing', (type) => {
  mount(<Button type={type} text="提交" />);
  expect(page.getByText('提交').elements()).toEqual([]);
});
