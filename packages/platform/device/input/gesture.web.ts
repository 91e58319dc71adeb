import type { ViewStyle } from 'react-native';

/**
 * Horizontal drags go to the view, vertical ones to the browser's scrolling. Overflow is clipped, or the browser
 * would scroll it into view when something there gets the focus.
 */
export const sidewaysGesture = {
  touchAction: 'pan-y',
  userSelect: 'none',
  overflow: 'clip' as 'hidden',
} as ViewStyle;

/** Every movement and a second finger go to the view. */
export const freeGesture = { touchAction: 'none', userSelect: 'none' } as ViewStyle;
