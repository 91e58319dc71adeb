/*
 * Taps the same point of a dialog while it is open and again while it fades out, and expects a
 * single press.
 */
import { eventually } from '@sandbox/testing/eventually';
import { mount } from '@sandbox/testing/mount';
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { Press } from '../Press';
import { DialogWindow } from './DialogWindow';

test('a dialog that is fading out takes no press', async () => {
  const onPress = vi.fn();
  const dialog = (visible: boolean) => (
    <DialogWindow visible={visible} animation="fade">
      <Press onPress={onPress}>
        <Text>我知道了</Text>
      </Press>
    </DialogWindow>
  );
  const { draw } = mount(dialog(true));
  const button = await eventually(() => page.getByText('我知道了').element());
  const { x, y } = button.getBoundingClientRect();
  // Clicks whatever lies on top at that point; `button.click()` would reach the button even
  // through a shield.
  const tap = () => (document.elementFromPoint(x + 2, y + 2) as HTMLElement).click();
  tap();
  draw(dialog(false));
  // Were the button already unmounted, the second tap would prove nothing.
  expect(button.isConnected).toBe(true);
  tap();
  expect(onPress).toHaveBeenCalledOnce();
});
