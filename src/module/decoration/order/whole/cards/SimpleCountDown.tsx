/*
 * Turns an end time into a text that counts down, with separators the caller can choose.
 */
import { type StyleProp, Text, type TextStyle } from 'react-native';
import { parseTime, splitTime, twoDigits, useCountdown } from '@/component/time';

/**
 * In seconds: 365.25 days of 86,400 make 31,557,600.
 */
const YEAR = 365.25 * 86_400;

interface CountDownTexts {
  tip?: string;
  /** The texts after the days, hours, minutes and seconds. */
  days?: { singular: string; plural: string };
  hours?: string;
  mins?: string;
  segs?: string;
}

/** Whole years are dropped, and zero hours are left out even beside days. */
export function countDownText(secondsLeft: number, texts: CountDownTexts): string {
  // Defaults apply only to undefined, so an empty string removes a separator. Minutes and seconds
  // are shown even at zero, while zero days or hours vanish together with their unit.
  const { tip = '', days = { singular: '天', plural: '天' }, hours = ':', mins = ':', segs = ':' } = texts;
  const left = splitTime(secondsLeft % YEAR);
  return [
    tip,
    left.days > 0 ? twoDigits(left.days) + (left.days === 1 ? days.singular : days.plural) : '',
    left.hours > 0 ? twoDigits(left.hours) + hours : '',
    twoDigits(left.minutes) + mins,
    twoDigits(left.seconds) + segs,
  ].join('');
}

interface SimpleCountDownProps extends CountDownTexts {
  date: string;
  onEnd?(): void;
  style?: StyleProp<TextStyle>;
}

/**
 * The props that remain after date, onEnd and style are the texts, passed on as they are.
 */
export function SimpleCountDown({ date, onEnd, style, ...texts }: SimpleCountDownProps) {
  const secondsLeft = useCountdown(parseTime(date), onEnd);
  return (
    <Text role="timer" style={style}>
      {countDownText(secondsLeft, texts)}
    </Text>
  );
}
