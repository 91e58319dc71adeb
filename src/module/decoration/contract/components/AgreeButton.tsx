/*
 * Renders the button that agrees to a contract. It is locked while seconds are left or the
 * contract is not on show, and its label counts the seconds down.
 */
import { bottomInset } from '@kelvra/platform';
import { PreColors, PreDimens } from 'pre_box';
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { GuardedButton } from '@/component/press';
import { useCountdown } from '@/component/time';

const READING_SECONDS = 5;

interface AgreeButtonProps {
  countsDown: boolean;
  /** The contract is on show. */
  isReadable: boolean;
  onPress(): void;
}

/** Unlocks once there has been time to read, and something to read. Without `countsDown` it stays locked. */
export function AgreeButton({ countsDown, isReadable, onPress }: AgreeButtonProps) {
  // The lazy initial state fixes the end once, on mount; computing it on each render would push it
  // back forever.
  const [unlocksAt] = useState(() => Date.now() + READING_SECONDS * 1000);
  const secondsLeft = useCountdown(countsDown ? unlocksAt : undefined);
  // Without a countdown this stays at 5, which keeps both the lock and the waiting label.
  const bottomSecond = countsDown ? secondsLeft : READING_SECONDS;
  const isLocked = bottomSecond > 0 || !isReadable;
  return (
    <GuardedButton
      time={2000}
      isDisabled={isLocked}
      onPress={onPress}
      style={[styles.button, isLocked && styles.locked]}
    >
      <Text style={styles.label}>{bottomSecond > 0 ? `${bottomSecond}s后可同意` : '同意'}</Text>
    </GuardedButton>
  );
}

/**
 * The inset is added to height and padding alike, so the label keeps an area of 100 above it.
 */
const styles = StyleSheet.create({
  button: {
    height: PreDimens.p100 + bottomInset(),
    paddingBottom: bottomInset(),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: PreColors.bgOrange,
  },
  locked: { backgroundColor: PreColors.Orange.orange_19 },
  label: { fontSize: PreDimens.p32, color: PreColors.white },
});
