import { Keyboard, type KeyboardMetrics, TextInput } from 'react-native';

/** Where the keyboard is. One that no field has any more is about to close, and counts as closed. */
export const openKeyboard = (): KeyboardMetrics | undefined =>
  TextInput.State.currentlyFocusedInput() ? Keyboard.metrics() : undefined;
