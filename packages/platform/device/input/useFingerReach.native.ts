import { useCallback, useState } from 'react';
import type { Insets, LayoutChangeEvent } from 'react-native';
import { fingerReach } from './fingerReach';

const missing = (size: number) =>
  Math.round(Math.min(Math.max((fingerReach.size - size) / 2, 0), fingerReach.furthest));

/** Props that make a small `Pressable` take the presses around it. */
export function useFingerReach(): object {
  const [beside, setBeside] = useState(0);
  const [above, setAbove] = useState(0);
  const onLayout = useCallback(({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    setBeside(missing(layout.width));
    setAbove(missing(layout.height));
  }, []);
  const hitSlop: Insets = { left: beside, right: beside, top: above, bottom: above };
  return { hitSlop, onLayout };
}
