import type { GestureResponderEvent } from 'react-native';

/** The phone's own lists take the finger away from the sheet when they scroll. */
export const canPullDown = (_event: GestureResponderEvent): boolean => true;
