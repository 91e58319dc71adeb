import type { ViewStyle } from 'react-native';

/** Makes a view invisible and unreachable while it keeps its size and state. */
export const hidden = { visibility: 'hidden' } as ViewStyle;
