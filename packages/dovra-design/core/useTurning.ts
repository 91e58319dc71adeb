import { useEffect, useMemo, useRef } from 'react';
import { Animated, Easing } from 'react-native';

const duration = 10_000_000;
const degrees = 7_200_000;

/** Turns a waiting picture, two rounds a second; `stop` leaves it at its angle `stopDelay` ms later. */
export function useTurning(stopDelay: number) {
  const turn = useRef(new Animated.Value(0)).current;
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(
    () => () => {
      clearTimeout(timer.current);
      turn.stopAnimation();
    },
    [turn],
  );
  return useMemo(
    () => ({
      style: {
        transform: [
          { rotate: turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', `${degrees}deg`] }) },
        ],
      },
      start() {
        clearTimeout(timer.current);
        Animated.timing(turn, {
          toValue: 1,
          duration,
          easing: Easing.linear,
          useNativeDriver: false,
        }).start();
      },
      stop() {
        clearTimeout(timer.current);
        timer.current = setTimeout(() => turn.stopAnimation(), stopDelay);
      },
    }),
    [turn, stopDelay],
  );
}

export type Turning = ReturnType<typeof useTurning>;
