/*
 * Draws a wide text button on `DebouncedTouchable`, which gets both the handler and the `disabled`
 * flag.
 */
import { PreColors, PreDimens, PreStyles } from 'pre_box';
import { type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { DebouncedTouchable } from '@/component/press';

interface OrangeButtonProps {
  text: string;
  onPress(): void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * The caller's `style` stands last and wins over the rest, the fading included: an `opacity` given
 * there replaces the 0.4 of a disabled button.
 */
export const OrangeButton = ({ text, onPress, disabled, style }: OrangeButtonProps) => (
  <DebouncedTouchable
    onPress={onPress}
    disabled={disabled}
    style={[styles.button, disabled && styles.disabled, style]}
  >
    <Text style={styles.text}>{text}</Text>
  </DebouncedTouchable>
);

const styles = StyleSheet.create({
  button: {
    ...PreStyles.center,
    height: PreDimens.p100,
    borderRadius: PreDimens.p8,
    backgroundColor: PreColors.Orange.orange_4,
  },
  disabled: { opacity: 0.4 },
  text: { fontSize: PreDimens.p32, color: PreColors.white },
});
