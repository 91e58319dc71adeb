import { nativeDriver } from '@kelvra/platform';
import { useEffect, useMemo, useRef } from 'react';
import { Animated, Easing } from 'react-native';

/** Rotates a spinner once in `roundTime` ms; `stop` freezes it `stopDelay` ms later. */
export function useTurning(stopDelay: number, roundTime = 500) {
  const turn = useRef(new Animated.Value(0)).current;
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(
    () => () => {
      clearTimeout(timer.current);
      turn.stopAnimation();
    },
    [turn],
  );
  return useMemo(() => {
    let rotate: Animated.AnimatedInterpolation<string> | undefined;
    return {
      /** Made when the spinner first shows: most pages hold one that never does. */
      get style() {
        rotate ??= turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
        return { transform: [{ rotate }] };
      },
      start() {
        clearTimeout(timer.current);
        turn.stopAnimation();
        // A loop counts from 0, so the angle to go on from becomes the offset.
        turn.extractOffset();
        Animated.loop(
          Animated.timing(turn, {
            toValue: 1,
            duration: roundTime,
            easing: Easing.linear,
            useNativeDriver: nativeDriver,
          }),
        ).start();
      },
      stop() {
        clearTimeout(timer.current);
        timer.current = setTimeout(() => turn.stopAnimation(), stopDelay);
      },
    };
  }, [turn, stopDelay, roundTime]);
}

export type Turning = ReturnType<typeof useTurning>;
