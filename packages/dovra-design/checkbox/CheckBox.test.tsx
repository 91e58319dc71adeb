import { mount, press } from '@sandbox/testing/mount';
import { CheckBox } from 'dovra-design';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';

const isOn = () => page.getByRole('checkbox').element().getAttribute('aria-checked');

test.each([
  ['keeps its own state', undefined, [true, false], ['true', 'false']],
  ['leaves the state to a caller who gives one', true, [false, false], ['true', 'true']],
])('a check box %s', (_, checked, reported, shown) => {
  const onChange = vi.fn();
  mount(
    <CheckBox checked={checked} onChange={onChange}>
      同意
    </CheckBox>,
  );
  const seen = reported.map(() => {
    press('同意', 'checkbox');
    return isOn();
  });
  expect(seen).toEqual(shown);
  expect(onChange.mock.calls.flat()).toEqual(reported);
});

test('only the picture takes taps, and an unknown type renders nothing', () => {
  const onChange = vi.fn();
  const { draw } = mount(<CheckBox onChange={onChange}>同意</CheckBox>);
  (page.getByText('同意').element() as HTMLElement).click();
  expect(onChange).not.toHaveBeenCalled();
  draw(<CheckBox type="second">同意</CheckBox>);
  expect(page.getByText('同意').elements()).toEqual([]);
});
