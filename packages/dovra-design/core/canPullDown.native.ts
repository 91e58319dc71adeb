import type { GestureResponderEvent } from 'react-native';

/** Native lists take over the gesture themselves when they scroll. */
export const canPullDown = (_event: GestureResponderEvent): boolean => true;
