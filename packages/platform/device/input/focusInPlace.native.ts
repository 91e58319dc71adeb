import type { TextInput } from 'react-native';

/** Focuses a field that may lie out of sight. */
export const focusInPlace = (field: TextInput | null): void => field?.focus();
