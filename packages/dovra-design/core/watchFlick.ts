import type { PanResponderGestureState } from 'react-native';

/** Points a ms. */
const quick = 0.3;

/** Tells whether a drag was still on its way when the finger let go; its velocity alone doesn't say so. */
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
