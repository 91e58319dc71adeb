import type { RefObject } from 'react';
import type { View } from 'react-native';

/**
 * `onTurn` hears how far the wheel turned, away from the user being positive, and over which point, seen from
 * the view's middle. Without it the wheel scrolls the page as always.
 */
export type UseWheel = (
  view: RefObject<View | null>,
  onTurn?: (distance: number, point: { x: number; y: number }) => void,
) => void;
