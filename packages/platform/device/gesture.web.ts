import type { ViewStyle } from 'react-native';

/**
 * Sideways movement goes to the view, up and down stays with the browser's own scrolling. What lies beside
 * the view's window is cut off: else the browser would bring it in when something there takes the focus.
 */
export const sidewaysGesture = {
  touchAction: 'pan-y',
  userSelect: 'none',
  overflow: 'clip' as 'hidden',
} as ViewStyle;

/** Every movement and a second finger go to the view. */
export const freeGesture = { touchAction: 'none', userSelect: 'none' } as ViewStyle;
