import { nativeDriver } from '@kelvra/platform';
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

/** A value that moves to `toValue` whenever that changes. `easing` must be stable. */
export function useSlide(
  toValue: number,
  duration: number,
  easing: (time: number) => number,
): Animated.Value {
  const [value] = useState(() => new Animated.Value(toValue));
  useEffect(() => {
    const slide = Animated.timing(value, { toValue, duration, easing, useNativeDriver: nativeDriver });
    slide.start();
    return slide.stop;
  }, [value, toValue, duration, easing]);
  return value;
}
