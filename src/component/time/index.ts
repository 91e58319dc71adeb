export { Countdown, type CountdownProps } from './Countdown';
export { splitTime, type TimeParts, twoDigits } from './splitTime';
export { useCountdown } from './useCountdown';
