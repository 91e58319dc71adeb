import { type Ref, useEffect, useImperativeHandle } from 'react';
import { Animated } from 'react-native';
import { type Turning, useTurning } from '../useTurning';
import loading from './images/loading.png';

/** The spinner image; the caller supplies the rotation. */
export const BusyPicture = ({ size, turning }: { size: number; turning: Turning }) => (
  <Animated.Image source={loading} style={[{ width: size, height: size }, turning.style]} />
);

export interface Spinner {
  stopAnimation(): void;
}

/** Starts spinning on mount. */
export function Spinner({ size, ref }: { size: number; ref?: Ref<Spinner> }) {
  const turning = useTurning(50);
  useEffect(() => turning.start(), [turning]);
  useImperativeHandle(ref, () => ({ stopAnimation: turning.stop }), [turning]);
  return <BusyPicture size={size} turning={turning} />;
}
