import type { ReactNode } from 'react';
import { useCountdown } from './useCountdown';

interface CountdownProps {
  endsAt: number | undefined;
  onEnd?(): void;
  children(secondsLeft: number): ReactNode;
}

/** Re-renders its children every second, and nothing of its owner. */
export const Countdown = ({ endsAt, onEnd, children }: CountdownProps) =>
  children(useCountdown(endsAt, onEnd));
