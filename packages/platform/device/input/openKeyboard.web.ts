import { Keyboard, type KeyboardMetrics } from 'react-native';

/** Where the keyboard is; undefined while it is closed. */
export const openKeyboard = (): KeyboardMetrics | undefined => Keyboard.metrics();
