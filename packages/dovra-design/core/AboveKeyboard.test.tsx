import { eventually } from '@sandbox/testing/eventually';
import { mount } from '@sandbox/testing/mount';
import { Text, TextInput, View } from 'react-native';
import { expect, onTestFinished, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { AboveKeyboard } from './AboveKeyboard';
import { Press } from './Press';

test('a button rises with the keyboard, and takes the press that closes it', async () => {
  const keyboardTop = window.innerHeight - 300;
  const height = vi.spyOn(VisualViewport.prototype, 'height', 'get').mockReturnValue(keyboardTop);
  onTestFinished(() => height.mockRestore());
  const onPress = vi.fn();
  mount(
    <AboveKeyboard isNeeded style={{ flex: 1 }}>
      <View style={{ flex: 1 }}>
        <TextInput aria-label="姓名" />
      </View>
      <Press onPress={onPress}>
        <Text>保存</Text>
      </Press>
    </AboveKeyboard>,
  );
  const button = page.getByRole('button', { name: '保存' });
  const endsAt = (bottom: number) =>
    eventually(() => expect(button.element().getBoundingClientRect().bottom).toBe(bottom));
  await endsAt(window.innerHeight);
  await page.getByLabelText('姓名').click();
  await endsAt(keyboardTop);
  await button.click();
  expect(onPress).toHaveBeenCalledOnce();
  await endsAt(window.innerHeight);
});
