import type { TextInput } from 'react-native';

export const reportsHeight = true;

/** A native text input reports its content height itself. */
export const naturalHeight = (_field: TextInput | null): number | undefined => undefined;
