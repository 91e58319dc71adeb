import { phoneOS, swallowClick } from '@kelvra/platform';
import { watchFlick } from 'dovra-design/core';
import { useEffect, useMemo, useRef } from 'react';
import { type Animated, type GestureResponderHandlers, PanResponder } from 'react-native';
import { outside, slidePage } from './slidePage';

interface SwipeBack {
  isAllowed(): boolean;
  /** Called when the page below becomes visible, and when it is hidden again. */
  onHold(isHeld: boolean): void;
  /** Returns whether the page has left. */
  goBack(): boolean;
}

/** Points from the left edge in which the movement must start. */
const edge = 20;
const slop = 8;

/** On an iPhone a finger drags the page out to the right. */
export function useSwipeBack(offset: Animated.Value, props: SwipeBack): GestureResponderHandlers {
  const latest = useRef(props);
  useEffect(() => {
    latest.current = props;
  });
  return useMemo(() => {
    const letGo = () => latest.current.onHold(false);
    const stay = () => slidePage(offset, 'in', letGo);
    const { move, isFlick } = watchFlick();
    let from = 0;
    return PanResponder.create({
      onStartShouldSetPanResponderCapture: ({ nativeEvent }) => {
        from = nativeEvent.pageX;
        return false;
      },
      // Before the lists and pagers of the page, which take sideways movements too.
      onMoveShouldSetPanResponderCapture: (_, { dx, dy }) =>
        phoneOS() === 'ios' &&
        from < edge &&
        dx > slop &&
        dx > 1.5 * Math.abs(dy) &&
        latest.current.isAllowed(),
      onPanResponderGrant: () => latest.current.onHold(true),
      onPanResponderMove: (_, { dx }) => {
        move();
        offset.setValue(Math.max(0, dx));
      },
      onPanResponderRelease: (_, gesture) => {
        swallowClick();
        if (gesture.dx < outside() / 2 && !(gesture.dx > 0 && isFlick(gesture))) return stay();
        if (latest.current.goBack()) letGo();
        else stay();
      },
      onPanResponderTerminate: stay,
      onPanResponderTerminationRequest: () => false,
    }).panHandlers;
  }, [offset]);
}
