/*
 * Makes a view invisible in its place; opacity alone would leave it touchable.
 */
import type { ViewStyle } from 'react-native';

export const hidden: ViewStyle = { opacity: 0, pointerEvents: 'none' };
