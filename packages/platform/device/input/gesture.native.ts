import type { ViewStyle } from 'react-native';

/** On a phone the responder system decides who gets a gesture, so no style is needed. */
export const sidewaysGesture: ViewStyle = {};
export const freeGesture: ViewStyle = {};
