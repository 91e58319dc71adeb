import { PreColors, PreDimens } from 'pre_box';
import { StyleSheet, Text } from 'react-native';
import { useCountdown } from '@/component/time';
import { payTimeText } from './mallOrderRules';

interface PayCountdownProps {
  /** Milliseconds that were left at `loadedAt`. */
  lastPayTime: number;
  loadedAt: number;
  onEnd(): void;
}

export function PayCountdown({ lastPayTime, loadedAt, onEnd }: PayCountdownProps) {
  // Zero shows for a second of its own, so the service's deadline has passed when the order reloads.
  const endsAt = loadedAt + (Math.floor(lastPayTime / 1000) + 1) * 1000;
  const secondsLeft = useCountdown(endsAt, onEnd) - 1;
  return (
    <Text role="timer" style={styles.bar}>
      {payTimeText(secondsLeft)}
    </Text>
  );
}

const styles = StyleSheet.create({
  bar: {
    lineHeight: 30,
    textAlign: 'center',
    fontSize: PreDimens.p26,
    color: PreColors.white,
    backgroundColor: PreColors.Orange.orange_4,
  },
});
