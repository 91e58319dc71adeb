/*
 * Draws a score as a row of lit and unlit stars, and lets the user change it when a handler is
 * given. The value belongs to the parent: a tap only reports the new score, and the stars change
 * once the parent passes it back.
 */
import { Press } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import litStar from '../res/images/icon_star.png';
import unlitStar from '../res/images/icon_star_outline.png';

interface StarsProps {
  /** How many are lit. */
  value: number;
  count?: number;
  /** Without it the stars are read-only. A tap on the current score reports nothing. */
  onChange?(value: number): void;
  lit?: ImageSourcePropType;
  unlit?: ImageSourcePropType;
  size?: number;
  /** Where a star is not square. */
  height?: number;
  gap?: number;
  style?: StyleProp<ViewStyle>;
}

export function Stars({
  value,
  count = 5,
  onChange,
  lit = litStar,
  unlit = unlitStar,
  size = PreDimens.p38,
  height = size,
  gap = PreDimens.p10,
  style,
}: StarsProps) {
  // Scores start at 1, so a count of 5 gives 1 to 5.
  const scores = Array.from({ length: count }, (_, index) => index + 1);
  // A star is lit up to and including the value: 3 lights three stars, and so does 3.5, since 4
  // exceeds it.
  const star = (score: number) => (
    <Image key={score} source={score <= value ? lit : unlit} style={{ width: size, height }} />
  );
  if (!onChange) {
    return (
      <View role="img" aria-label={`${value}星`} style={[styles.row, { gap }, style]}>
        {scores.map(star)}
      </View>
    );
  }
  // Half the gap on either side makes the touch areas of neighbouring stars meet without
  // overlapping.
  return (
    <View role="radiogroup" style={[styles.row, { gap }, style]}>
      {scores.map((score) => (
        <Press
          key={score}
          role="radio"
          aria-label={`${score}星`}
          aria-checked={score === value}
          hitSlop={{ top: 10, bottom: 10, left: gap / 2, right: gap / 2 }}
          onPress={() => score !== value && onChange(score)}
        >
          {star(score)}
        </Press>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });
