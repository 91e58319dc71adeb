import type { TextInput } from 'react-native';

/** Focuses a field that may lie out of sight; a browser would scroll every view around to show it. */
export function focusInPlace(field: TextInput | null): void {
  (field as HTMLElement | null)?.focus({ preventScroll: true });
}
