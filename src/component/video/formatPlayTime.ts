import { twoDigits } from '../time/splitTime';

/** "03:07". Minutes take as many digits as they need. */
export function formatPlayTime(seconds: number): string {
  const whole = Math.max(0, Math.floor(seconds) || 0);
  return [Math.floor(whole / 60), whole % 60].map(twoDigits).join(':');
}
