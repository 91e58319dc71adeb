import type { ViewStyle } from 'react-native';

/** Leaves a view its size and its state, and takes it from sight and from reach. */
export const hidden = { visibility: 'hidden' } as ViewStyle;
