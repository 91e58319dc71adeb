import { PreColors } from 'pre_box';
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { parseTime, splitTime, twoDigits, useCountdown } from '@/component/time';

/** A unit shows when it or the next larger one is above zero. */
export function countDownParts(secondsLeft: number): [figure: string, unit: string][] {
  const { days, hours, minutes, seconds } = splitTime(secondsLeft);
  const values = [days, hours, minutes, seconds];
  return ['天', '小时', '分', '秒'].flatMap<[string, string]>((unit, index) =>
    values[index] > 0 || values[index - 1] > 0 ? [[twoDigits(values[index]), unit]] : [],
  );
}

interface SimpleCountDownProps {
  /** Without a valid time nothing shows. */
  date?: number | string;
  onEnd?(): void;
  daysStyle?: StyleProp<TextStyle>;
}

export function SimpleCountDown({ date, onEnd, daysStyle }: SimpleCountDownProps) {
  const secondsLeft = useCountdown(parseTime(date), onEnd);
  return (
    <Text role="timer" style={daysStyle}>
      {countDownParts(secondsLeft).map(([figure, unit]) => (
        <Text key={unit}>
          <Text style={styles.figure}>{figure}</Text>
          {unit}
        </Text>
      ))}
    </Text>
  );
}

const styles = StyleSheet.create({ figure: { color: PreColors.tvOrange6 } });
