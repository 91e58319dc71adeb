import type { RefObject } from 'react';
import type { View } from 'react-native';

/**
 * `onTurn` gets the wheel delta (positive away from the user) and the pointer's position relative to the view's
 * centre. Without it the wheel scrolls the page as usual.
 */
export type UseWheel = (
  view: RefObject<View | null>,
  onTurn?: (distance: number, point: { x: number; y: number }) => void,
) => void;
