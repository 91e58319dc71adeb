import { nativeDriver } from '@kelvra/platform';
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

/** A value for a transform that springs to each new target. */
export function useSpring(toValue: number): Animated.Value {
  const [value] = useState(() => new Animated.Value(toValue));
  useEffect(() => {
    const spring = Animated.spring(value, { toValue, bounciness: 4, useNativeDriver: nativeDriver });
    spring.start();
    return () => spring.stop();
  }, [value, toValue]);
  return value;
}
