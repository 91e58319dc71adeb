import { PreDimens } from 'pre_box';
import { useCallback, useEffect, useRef } from 'react';
import type { LayoutChangeEvent, LayoutRectangle, ScrollView } from 'react-native';

/**
 * Keeps the current tab of a horizontal `ScrollView` in its middle. Give the bar `ref={barRef}` and each tab
 * `onLayout={onTabLayout(index)}`.
 */
export function useCenteredTab(current: number, barWidth: number = PreDimens.fill_width) {
  const barRef = useRef<ScrollView>(null);
  const places = useRef<LayoutRectangle[]>([]);

  const center = useCallback(
    (animated: boolean) => {
      const place = places.current[current];
      if (place)
        barRef.current?.scrollTo({ x: Math.max(0, place.x + (place.width - barWidth) / 2), animated });
    },
    [current, barWidth],
  );
  useEffect(() => center(true), [center]);

  const onTabLayout = (index: number) => (event: LayoutChangeEvent) => {
    places.current[index] = event.nativeEvent.layout;
    if (index === current) center(false);
  };
  return { barRef, onTabLayout };
}
