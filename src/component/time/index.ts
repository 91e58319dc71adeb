export { Countdown } from './Countdown';
export { parseTime, serviceTimeText } from './parseTime';
export { splitTime, twoDigits } from './splitTime';
export { useCountdown } from './useCountdown';
