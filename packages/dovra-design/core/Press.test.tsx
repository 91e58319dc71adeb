import { mount } from '@sandbox/testing/mount';
import { Text, View } from 'react-native';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { Press } from './Press';

test('a small button takes the presses around it, and leaves its neighbour its own', () => {
  const pressed = vi.fn();
  const chip = (name: string) => (
    <Press onPress={() => pressed(name)} style={{ paddingHorizontal: 30, paddingVertical: 5 }}>
      <Text style={{ lineHeight: 18 }}>{name}</Text>
    </Press>
  );
  mount(
    <View style={{ padding: 50, gap: 10, alignItems: 'flex-start' }}>
      {chip('新婚小家')}
      {chip('三代同堂')}
    </View>,
  );
  const [first, second] = page
    .getByRole('button')
    .elements()
    .map((element) => element.getBoundingClientRect());
  const pressAt = (y: number) => (document.elementFromPoint(first!.left + 20, y) as HTMLElement).click();
  pressAt(first!.top - 5);
  pressAt(first!.bottom - 1);
  pressAt(second!.top + 1);
  pressAt(second!.bottom + 5);
  pressAt(second!.bottom + 8);
  expect(pressed.mock.calls.flat()).toEqual(['新婚小家', '新婚小家', '三代同堂', '三代同堂']);
});
