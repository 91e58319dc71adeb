import { listsBounce } from '@kelvra/platform';
import { useState } from 'react';
import {
  Animated,
  Easing,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
  type ScrollViewProps,
} from 'react-native';

/** What a scroll event changes in the house header. `barFade` runs from 0, bar shown, to 1, bar hidden. */
export function scrollControllTop(
  isHouseInfoOpen: boolean,
  y: number,
  lastY: number,
  isExpanded = false,
): { barFade?: number; isHouseInfoOpen?: boolean } {
  if (isHouseInfoOpen) {
    if (y <= 0 || y <= lastY) return {};
    return y > 10 ? { barFade: 0, isHouseInfoOpen: false } : { barFade: y / 10 };
  }
  // The open header scrolls away with the list, and comes back with it.
  if (isExpanded && y <= 0) return { barFade: 1, isHouseInfoOpen: true };
  if (y < 0 && y < lastY) return { barFade: -y / 50, ...(y < -50 && { isHouseInfoOpen: true }) };
  return y > lastY ? { barFade: 0 } : {};
}

type Scroll = NativeSyntheticEvent<NativeScrollEvent>;

const restOf = ({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }: Scroll) =>
  Math.trunc(contentSize.height) - Math.trunc(contentOffset.y + layoutMeasurement.height);

/** Opens the house header when the list is pulled down, and the footer's buttons at its end. */
export function useListScroll() {
  const [isRevealed, setIsRevealed] = useState(false);
  const [effects] = useState(() => {
    const [barFade, headerOpen, footerOpen] = [0, 0, 0].map((value) => new Animated.Value(value));
    const ref: { current: ScrollView | null } = { current: null };
    const list = {
      isHouseInfoOpen: false,
      isExpanded: false,
      lastY: 0,
      hasRestedAtEnd: false,
      isRevealed: false,
      height: 0,
      contentHeight: 0,
    };

    function animTop(isOpen: boolean) {
      list.isExpanded = isOpen;
      Animated.timing(headerOpen, {
        toValue: Number(isOpen),
        duration: 500,
        easing: Easing.cubic,
        useNativeDriver: false,
      }).start();
    }

    function reveal() {
      if (list.isRevealed) return;
      list.isRevealed = true;
      setIsRevealed(true);
      Animated.timing(footerOpen, {
        toValue: 1,
        duration: 100,
        easing: Easing.linear,
        useNativeDriver: false,
      }).start();
    }

    /** A list that is too short to scroll has no end to reach. */
    function measure(size: Partial<typeof list>) {
      Object.assign(list, size);
      if (list.contentHeight > 0 && list.contentHeight <= list.height) reveal();
    }

    const scrollProps: ScrollViewProps = {
      scrollEventThrottle: 16,
      onLayout: ({ nativeEvent }) => measure({ height: nativeEvent.layout.height }),
      onContentSizeChange: (_, contentHeight) => measure({ contentHeight }),
      onMomentumScrollEnd(event) {
        list.hasRestedAtEnd ||= restOf(event) <= 0;
      },
      onScroll(event) {
        const { y } = event.nativeEvent.contentOffset;
        const top = scrollControllTop(list.isHouseInfoOpen, y, list.lastY, list.isExpanded);
        if (top.barFade !== undefined) barFade.setValue(top.barFade);
        if (top.isHouseInfoOpen) animTop(true);
        list.isHouseInfoOpen = top.isHouseInfoOpen ?? list.isHouseInfoOpen;

        if (list.hasRestedAtEnd && !list.isRevealed && y <= list.lastY) {
          reveal();
          if (restOf(event) <= 0) ref.current?.scrollTo({ y: y + 150 });
        } else if (!listsBounce && restOf(event) <= 10) reveal();
        list.lastY = y;
      },
    };

    function toggleHeader() {
      list.isHouseInfoOpen = !list.isHouseInfoOpen;
      barFade.setValue(Number(list.isHouseInfoOpen));
      animTop(list.isHouseInfoOpen);
      // The header opens at the top of the list, wherever the bar was pressed.
      if (list.isHouseInfoOpen) ref.current?.scrollTo({ y: 0 });
    }
    return { ref, scrollProps, barFade, headerOpen, footerOpen, toggleHeader };
  });
  return { ...effects, isRevealed };
}
