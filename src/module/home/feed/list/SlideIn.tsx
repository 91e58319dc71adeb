import { nativeDriver } from '@kelvra/platform';
import { type ReactNode, useEffect, useRef } from 'react';
import { Animated, Easing } from 'react-native';

/** In points. */
const distance = 200;

/** Lets what has just arrived slide down into its place. */
export function SlideIn({ children }: { children: ReactNode }) {
  const progress = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    const slide = Animated.timing(progress, {
      toValue: 1,
      duration: 500,
      easing: Easing.out(Easing.quad),
      useNativeDriver: nativeDriver,
    });
    slide.start();
    return () => slide.stop();
  }, [progress]);
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [-distance, 0] });
  const opacity = progress.interpolate({ inputRange: [0, 0.8, 1], outputRange: [0, 1, 1] });
  return <Animated.View style={{ opacity, transform: [{ translateY }] }}>{children}</Animated.View>;
}
