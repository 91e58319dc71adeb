import type { TextInput } from 'react-native';

/** A phone's text field tells the height of its text by itself. */
export const naturalHeight = (_field: TextInput | null): number | undefined => undefined;
