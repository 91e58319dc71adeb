import { Keyboard, TextInput } from 'react-native';
import { phoneOS } from '../../host/host';

/** Milliseconds after which a keyboard that went from one field to another is back. */
const patience = 500;
let leaving: ReturnType<typeof setTimeout> | undefined;

/** Called when somebody turns to a field, whose keyboard may take longer than that. */
export const stayInField = (): void => clearTimeout(leaving);

/**
 * Android's back key hides the keyboard and leaves the field its focus, and React Native ignores each further
 * `focus()` of that field. So a field loses the focus with its keyboard. One call serves the whole bundle.
 */
export function leaveFieldsWithKeyboard(): void {
  if (phoneOS() !== 'android') return;
  Keyboard.addListener('keyboardDidHide', () => {
    stayInField();
    leaving = setTimeout(() => {
      if (!Keyboard.isVisible()) TextInput.State.currentlyFocusedInput()?.blur();
    }, patience);
  });
}
