import type { ViewStyle } from 'react-native';

/** A phone asks the views themselves who takes a movement. */
export const sidewaysGesture: ViewStyle = {};
export const freeGesture: ViewStyle = {};
