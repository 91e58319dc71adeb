import { nativeDriver } from '@kelvra/platform';
import { Animated, Dimensions } from 'react-native';

export type Way = 'in' | 'out';

/** How far right of its place a page lies, in points, before it comes in and when it has gone out. */
export const outside = (): number => Dimensions.get('window').width;

/** Animates a page from its current position; `then` is not called when another animation takes over. */
export function slidePage(offset: Animated.Value, way: Way, then: () => void): void {
  const toValue = way === 'in' ? 0 : outside();
  Animated.timing(offset, { toValue, duration: 100, useNativeDriver: nativeDriver }).start(
    ({ finished }) => finished && then(),
  );
}
