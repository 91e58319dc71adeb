export { Countdown, type CountdownProps } from './Countdown';
export { parseTime } from './parseTime';
export { splitTime, type TimeParts, twoDigits } from './splitTime';
export { useCountdown } from './useCountdown';
