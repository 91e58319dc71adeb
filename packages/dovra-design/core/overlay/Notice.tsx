import type { ReactNode } from 'react';
import { Animated, type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { textOf } from '../textOf';

interface NoticeProps {
  text?: string;
  /** A smaller line under the text. */
  subText?: string;
  /** Accessibility label for a box without text. */
  label?: string;
  style?: StyleProp<ViewStyle> | Animated.WithAnimatedValue<StyleProp<ViewStyle>>;
  children?: ReactNode;
}

/** The dark box with white text that all toasts share. */
export function Notice({ text, subText, label, style, children }: NoticeProps) {
  const [message, remark] = [textOf(text), textOf(subText)];
  return (
    <Animated.View
      role="status"
      aria-live="polite"
      aria-label={message ? undefined : label}
      style={[styles.box, style as ViewStyle]}
    >
      {children}
      {message ? <Text style={styles.text}>{message}</Text> : null}
      {remark ? <Text style={[styles.text, styles.remark]}>{remark}</Text> : null}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  box: { backgroundColor: 'black', borderRadius: 5, padding: 10 },
  text: { color: 'white', textAlign: 'center' },
  remark: { marginTop: 7, fontSize: 12 },
});
