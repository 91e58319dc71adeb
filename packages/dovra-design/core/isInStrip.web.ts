import type { GestureResponderEvent } from 'react-native';

/** A browser ends all other gestures once a list scrolls. */
export const isInStrip = (_event: GestureResponderEvent): boolean => false;
