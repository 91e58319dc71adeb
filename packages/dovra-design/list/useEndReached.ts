import { useRef } from 'react';
import type { FlatListProps, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

type ScrollHandler = (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
type ListHandlers = Pick<
  FlatListProps<unknown>,
  'onEndReached' | 'onScrollBeginDrag' | 'onScrollEndDrag' | 'onMomentumScrollEnd'
>;

/**
 * React Native's lists report their end once for each length of their content, and not at all if their last rows were
 * rendered after the scroll. So a page that failed to load would never be asked for again, and some next page never at
 * all: here each new drag at the end asks, and so does a scroll that comes to rest there unreported.
 */
export function useEndReached(props: ListHandlers): ListHandlers {
  /** Since the last drag began. */
  const isReported = useRef(false);
  const report = (info: { distanceFromEnd: number }) => {
    isReported.current = true;
    props.onEndReached?.(info);
  };
  const check: ScrollHandler = ({ nativeEvent: { contentSize, contentOffset, layoutMeasurement } }) => {
    const distanceFromEnd = contentSize.height - contentOffset.y - layoutMeasurement.height;
    if (!isReported.current && distanceFromEnd < layoutMeasurement.height / 2) report({ distanceFromEnd });
  };
  return {
    onEndReached: report,
    onScrollBeginDrag(event) {
      props.onScrollBeginDrag?.(event);
      isReported.current = false;
      check(event);
    },
    onScrollEndDrag(event) {
      props.onScrollEndDrag?.(event);
      check(event);
    },
    onMomentumScrollEnd(event) {
      props.onMomentumScrollEnd?.(event);
      check(event);
    },
  };
}
