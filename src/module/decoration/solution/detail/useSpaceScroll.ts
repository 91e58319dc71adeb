import { PreDimens } from 'pre_box';
import { useCallback, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';
import { usePageScope } from '@/component/page';
import { BarMetrics } from '@/component/title/BarMetrics';

/** Milliseconds without a scroll event after which a jump has ended; a browser reports no end of its own. */
const restTime = 300;

/**
 * The offsets at which the sections stand right under the tabs. They are summed from heights, because a browser
 * doesn't report a view that has only moved.
 */
export function sectionOffsets(infoHeight: number, heights: (number | undefined)[], count: number): number[] {
  const offsets: number[] = [];
  for (let index = 0, y = infoHeight; index < count; y += heights[index++] ?? 0) offsets.push(y);
  return offsets;
}

/** At the end the last section is shown, though it may be too short to reach the tabs. */
export const isAtEnd = ({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent): boolean =>
  contentOffset.y > 0 && contentOffset.y + layoutMeasurement.height > contentSize.height - 1;

/** Ties the space tabs and the tip button to the scroll position. Scrolling renders only when one of them changes. */
export function useSpaceScroll(count: number) {
  const scope = usePageScope();
  const scrollRef = useRef<ScrollView>(null);
  const sizes = useRef({ info: 0, sections: [] as (number | undefined)[] }).current;
  const cancelRelease = useRef<() => void>(undefined);
  /** The section of a pressed tab, until it has rendered. */
  const wanted = useRef<number>(undefined);
  const [tabIndex, setTabIndex] = useState(0);
  const [tipSpace, setTipSpace] = useState(true);

  const offsets = () => sectionOffsets(sizes.info, sizes.sections, count);
  const releaseTab = () => {
    cancelRelease.current?.();
    cancelRelease.current = undefined;
  };
  const holdTab = () => {
    releaseTab();
    cancelRelease.current = scope.after(restTime, releaseTab);
  };
  const goToWanted = () => {
    const index = wanted.current;
    if (index === undefined || !sizes.sections[index]) return;
    wanted.current = undefined;
    holdTab();
    scrollRef.current?.scrollTo({ y: offsets()[index], animated: true });
  };
  const newestGoToWanted = useRef(goToWanted);
  newestGoToWanted.current = goToWanted;

  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>): void {
    const { y } = nativeEvent.contentOffset;
    if (y < 100) setTipSpace(true);
    else if (y > sizes.info - 200) setTipSpace(false);
    if (cancelRelease.current) holdTab();
    else if (isAtEnd(nativeEvent) && sizes.sections[count - 1]) setTabIndex(count - 1);
    else
      setTabIndex(
        Math.max(
          0,
          offsets().findLastIndex((offset) => Math.round(y) + 1 >= offset),
        ),
      );
  }

  function changeTab(index: number): void {
    setTabIndex(index);
    holdTab();
    if (tipSpace)
      scrollRef.current?.scrollTo({
        y: sizes.info - BarMetrics.titleBarHeight + PreDimens.p124,
        animated: false,
      });
    wanted.current = index;
    goToWanted();
  }

  return {
    scrollRef,
    tabIndex,
    tipSpace,
    onScroll,
    changeTab,
    onDrag() {
      releaseTab();
      wanted.current = undefined;
    },
    releaseTab,
    tipClick: () => scrollRef.current?.scrollTo({ y: tipSpace ? sizes.info : 0, animated: true }),
    setInfoHeight: useCallback(
      (height: number) => {
        sizes.info = height;
      },
      [sizes],
    ),
    setSpaceSkuListViewHeight: useCallback(
      (height: number, index: number) => {
        sizes.sections[index] = height;
        newestGoToWanted.current();
      },
      [sizes],
    ),
  };
}
