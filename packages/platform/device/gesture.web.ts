import type { ViewStyle } from 'react-native';

/** Sideways movement goes to the view, up and down stays with the browser's own scrolling. */
export const sidewaysGesture = { touchAction: 'pan-y', userSelect: 'none' } as ViewStyle;

/** Every movement and a second finger go to the view. */
export const freeGesture = { touchAction: 'none', userSelect: 'none' } as ViewStyle;
