import { mount } from '@sandbox/testing/mount';
import { Pressable, View } from 'react-native';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';

test('a press counts as far around a small button as its hitSlop says', () => {
  const onPress = vi.fn();
  mount(
    <View style={{ padding: 50 }}>
      <Pressable
        aria-label="分享"
        onPress={onPress}
        hitSlop={{ top: 10, bottom: 10, left: 20 }}
        style={{ width: 20, height: 20 }}
      />
    </View>,
  );
  const { left, right, top } = page.getByLabelText('分享').element().getBoundingClientRect();
  const pressAt = (x: number, y: number) => (document.elementFromPoint(x, y) as HTMLElement).click();
  pressAt(left - 18, top + 5);
  pressAt(left + 5, top - 8);
  expect(onPress).toHaveBeenCalledTimes(2);
  pressAt(right + 2, top + 5);
  pressAt(left - 22, top + 5);
  expect(onPress).toHaveBeenCalledTimes(2);
});
