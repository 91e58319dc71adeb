import type { TextInput } from 'react-native';

/** A native text input reports its content height itself. */
export const naturalHeight = (_field: TextInput | null): number | undefined => undefined;
