import type { ScrollViewProps } from 'react-native';

type Handlers = Required<
  Pick<ScrollViewProps, 'onTouchStart' | 'onTouchMove' | 'onScrollBeginDrag' | 'onScroll'>
>;

/** Reports which way the user scrolls: at the second scroll event of a touch, and from its third move on. */
export function scrollDirection(
  report: (isTowardTop: boolean) => void,
  { countsScrollEvents = true } = {},
): Handlers {
  let moves: number[] | undefined;
  let offsets: number[] | undefined;
  return {
    onTouchStart() {
      moves = [];
      offsets = [];
    },
    // A mouse or a wheel scrolls without a touch.
    onScrollBeginDrag() {
      offsets = [];
    },
    onTouchMove({ nativeEvent }) {
      const y = nativeEvent.pageY ?? nativeEvent.touches?.[0]?.pageY;
      if (moves && moves.push(y) >= 3) report(y > moves[moves.length - 2]);
    },
    onScroll({ nativeEvent: { contentOffset } }) {
      if (countsScrollEvents && offsets?.push(contentOffset.y) === 2) report(contentOffset.y <= offsets[0]);
    },
  };
}
