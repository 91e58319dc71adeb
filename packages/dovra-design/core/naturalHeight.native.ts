import type { TextInput } from 'react-native';

/** A native text input is laid out as high as its text. */
export const growsItself = true;

export const naturalHeight = (_field: TextInput | null): number | undefined => undefined;
