import { Keyboard, type TextInput } from 'react-native';
import { stayInField } from './leaveFieldsWithKeyboard.native';

/** Focuses a field that may lie out of sight, and brings back the keyboard of one that still has the focus. */
export function focusInPlace(field: TextInput | null): void {
  stayInField();
  if (!Keyboard.isVisible()) field?.blur();
  field?.focus();
}
