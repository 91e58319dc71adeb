import { nativeDriver } from '@kelvra/platform';
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

/** The style of a tip that fades in and overshoots its size when it mounts. */
export function usePopIn() {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const animation = Animated.timing(progress, { toValue: 1, duration: 300, useNativeDriver: nativeDriver });
    animation.start();
    return () => animation.stop();
  }, [progress]);
  const scale = progress.interpolate({ inputRange: [0, 0.5, 1], outputRange: [0, 1.2, 1] });
  return { opacity: progress, transform: [{ scale }] };
}
