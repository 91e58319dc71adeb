import { eventually } from '@sandbox/testing/eventually';
import { mount } from '@sandbox/testing/mount';
import { PreDimens, PreTextInput, preDismissKeyboard } from 'pre_box';
import { afterEach, expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';

afterEach(() => {
  window.kelvraHost!.os = 'android';
});

test('the field tells its text and the Enter key, and takes no more than it may', async () => {
  const [onChangeText, onKeyPress] = [vi.fn(), vi.fn()];
  mount(<PreTextInput placeholder="" maxLength={3} onChangeText={onChangeText} onKeyPress={onKeyPress} />);
  const field = page.getByPlaceholder('请输入');
  await userEvent.type(field, 'ab{Enter}cd');
  expect(onChangeText).toHaveBeenLastCalledWith('ab\n');
  expect(onKeyPress.mock.calls).toEqual([[]]);
  expect(document.activeElement).toBe(field.element());
  preDismissKeyboard();
  expect(document.activeElement).toBe(document.body);
});

test('on an iPhone it grows with its text, from the height it is given', async () => {
  window.kelvraHost!.os = 'ios';
  mount(<PreTextInput minHeight={50} style={{ fontSize: 20, lineHeight: 30, alignSelf: 'flex-start' }} />);
  const field = page.getByPlaceholder('请输入');
  const height = () => field.element().getBoundingClientRect().height;
  expect(height()).toBeGreaterThanOrEqual(PreDimens.p48);
  await userEvent.fill(field, '一\n二\n三');
  await eventually(() => expect(height()).toBe(90));
  await userEvent.fill(field, '一');
  await eventually(() => expect(height()).toBe(50));
});
