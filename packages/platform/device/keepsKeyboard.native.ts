import type { ViewProps } from 'react-native';

/** On a phone a press takes no text field its focus. */
export const keepsKeyboard: ViewProps = {};
