import { useEffect, useMemo, useState } from 'react';
import type { Animated } from 'react-native';

export interface ScrollFadeProps {
  /** The bar floats over the page and fades in while the page scrolls. */
  gradient?: boolean;
  yOffset?: Animated.Value;
}

const fade = (yOffset: Animated.Value, outputRange: string[] | number[]) =>
  yOffset.interpolate({ inputRange: [0, 50], outputRange, extrapolate: 'clamp' });

/** `isHidden` while the page is at its top, where a fading bar can't be seen and must not be pressed. */
export function useScrollFade({ gradient = false, yOffset }: ScrollFadeProps) {
  const [isHidden, setIsHidden] = useState(gradient);
  useEffect(() => {
    const id = yOffset?.addListener(({ value }) => setIsHidden(value <= 0));
    return () => {
      if (id) yOffset?.removeListener(id);
    };
  }, [yOffset]);

  const fadeStyle = useMemo(
    () =>
      gradient && yOffset
        ? {
            opacity: fade(yOffset, [0, 1]),
            backgroundColor: fade(yOffset, ['rgba(249, 249, 249, 0)', 'rgba(249, 249, 249, 1)']),
          }
        : undefined,
    [gradient, yOffset],
  );
  return { isHidden, fadeStyle };
}
