import type { ViewProps } from 'react-native';

/** On a phone a press doesn't blur the focused text input. */
export const keepsKeyboard: ViewProps = {};
