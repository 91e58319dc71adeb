/*
 * Two text buttons built on `Press`: a filled main button and a plain text link. Both hand the
 * press props they don't use themselves on to `Press`.
 */
import { useBottomInset } from '@kelvra/platform';
import { Press, type PressProps } from 'dovra-design/core';
import { PreColors, PreDimens, PreStyles } from 'pre_box';
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { accent, texts } from './looks';

interface ButtonProps extends Pick<PressProps, 'onPress' | 'guard' | 'disabled' | 'style'> {
  text: string;
}

interface MainButtonProps extends ButtonProps {
  /** Looks disabled and still takes presses. */
  isPale?: boolean;
  isOutlined?: boolean;
  /** Fills the bottom edge of the screen. */
  isBar?: boolean;
}

/**
 * Later styles win, in the order bar, outlined, pale, caller's `style`. A button that is both
 * outlined and pale therefore keeps its border and accent text but takes the pale background.
 */
export function MainButton({
  text,
  isPale,
  isOutlined,
  isBar,
  style,
  guard = 1500,
  ...press
}: MainButtonProps) {
  // Hooks can't be called conditionally, so it is read for every button, though only a bar uses
  // it. Height and bottom padding grow by the same amount: with an inset of 34 the bar is p100 +
  // 34 high and the label stays centred in the upper p100.
  const inset = useBottomInset();
  return (
    <Press
      {...press}
      guard={guard}
      pressedStyle={styles.pressed}
      style={[
        styles.button,
        isBar && { height: PreDimens.p100 + inset, paddingBottom: inset, borderRadius: 0 },
        isOutlined && styles.outlined,
        (isPale || press.disabled) && styles.pale,
        style,
      ]}
    >
      <Text style={[styles.label, isOutlined && texts.accent]}>{text}</Text>
    </Press>
  );
}

/**
 * `style` goes to the pressable area and `textStyle` to the text. The area reaches 12 beyond its
 * edges, because a line of small text alone is a small target.
 */
export const Link = ({ text, textStyle, ...press }: ButtonProps & { textStyle?: StyleProp<TextStyle> }) => (
  <Press {...press} hitSlop={12}>
    <Text style={[texts.link, textStyle]}>{text}</Text>
  </Press>
);

const styles = StyleSheet.create({
  button: {
    ...PreStyles.center,
    height: PreDimens.p90,
    borderRadius: PreDimens.p10,
    backgroundColor: accent,
  },
  outlined: { borderWidth: 1, borderColor: accent, backgroundColor: PreColors.white },
  pale: { backgroundColor: PreColors.Orange.orange_19 },
  pressed: { opacity: 0.85 },
  label: { fontSize: PreDimens.p32, color: PreColors.white },
});
