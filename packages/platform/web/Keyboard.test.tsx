/*
 * Checks that focus alone drives the keyboard events, and that removed listeners stay silent.
 */
import { mount } from '@sandbox/testing/mount';
import { Keyboard, TextInput, View } from 'react-native';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';

test('the keyboard is there while a text field has the focus', () => {
  const events: string[] = [];
  const names = ['keyboardDidShow', 'keyboardDidHide'] as const;
  const subscriptions = names.map((name) => Keyboard.addListener(name, () => events.push(name)));
  mount(
    <View>
      <TextInput aria-label="姓名" />
      <TextInput aria-label="电话" />
    </View>,
  );
  // Moving from one field to the next keeps the keyboard open, so two focus calls and a dismissal
  // give just two events.
  const focus = (name: string) => (page.getByLabelText(name).element() as HTMLElement).focus();
  focus('姓名');
  focus('电话');
  expect(Keyboard.isVisible()).toBe(true);
  Keyboard.dismiss();
  expect(events).toEqual(['keyboardDidShow', 'keyboardDidHide']);

  // The last focus opens the keyboard again, yet the count stays at two.
  for (const subscription of subscriptions) subscription.remove();
  focus('姓名');
  expect(events).toHaveLength(2);
});
