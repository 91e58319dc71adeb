export { Countdown } from './Countdown';
export { parseTime } from './parseTime';
export { splitTime, twoDigits } from './splitTime';
export { useCountdown } from './useCountdown';
