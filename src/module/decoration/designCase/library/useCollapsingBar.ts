import { phoneOS } from '@kelvra/platform';
import { useState } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { type Drag, showsBar } from './filters';

function collapsingBar() {
  const filterHeight = new Animated.Value(0);
  let isShowHeight = true;
  let drag: Drag = { moveNum: 0 };

  function handleFilterHeight(shows = isShowHeight) {
    if (shows === isShowHeight) return;
    isShowHeight = shows;
    // The native driver can't animate a height.
    Animated.timing(filterHeight, { toValue: shows ? 0 : 1, duration: 200, useNativeDriver: false }).start();
  }

  const scrollProps = {
    onScrollBeginDrag() {
      drag = { moveNum: 0 };
    },
    onScroll({
      nativeEvent: {
        contentOffset: { y },
      },
    }: NativeSyntheticEvent<NativeScrollEvent>) {
      handleFilterHeight(showsBar(drag, y, phoneOS() === 'ios'));
      drag = { startY: drag.startY ?? y, moveNum: drag.moveNum + 1 };
    },
  };
  return { filterHeight, handleFilterHeight, scrollProps };
}

/** Collapses the filter bar while the list scrolls on, and shows it again on the way back. */
export const useCollapsingBar = () => useState(collapsingBar)[0];
