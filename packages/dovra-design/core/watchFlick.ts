import type { PanResponderGestureState } from 'react-native';

/** Points per ms. */
const quick = 0.3;

/** Detects whether a drag was still moving on release, which its velocity alone doesn't show. */
export function watchFlick() {
  let movedAt = 0;
  return {
    move() {
      movedAt = Date.now();
    },
    isFlick: ({ dx, vx }: PanResponderGestureState): boolean =>
      Math.abs(vx) > quick && vx * dx > 0 && Date.now() - movedAt < 50,
  };
}
