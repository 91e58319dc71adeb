import { FootBar } from 'dovra-design/core';
import { PreColors, PreDimens, PreStyles, PreTouchLayout } from 'pre_box';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';

interface ButtonProps {
  text: string;
  onPress(): void;
  style?: StyleProp<ViewStyle>;
}

export const MainButton = ({ text, onPress, style }: ButtonProps) => (
  <PreTouchLayout
    onPress={onPress}
    underlayColor={PreColors.bgLighOrangePress}
    style={[styles.button, style]}
  >
    <Text style={styles.label}>{text}</Text>
  </PreTouchLayout>
);

export const Highlight = ({ children }: { children?: ReactNode }) => (
  <Text style={styles.highlight}>{children}</Text>
);

/** A text at the left and the page's main button at the right. */
export const BottomBar = ({ children, ...button }: Omit<ButtonProps, 'style'> & { children?: ReactNode }) => (
  <FootBar style={styles.bar}>
    <Text numberOfLines={2} style={styles.text}>
      {children}
    </Text>
    <MainButton {...button} style={styles.barButton} />
  </FootBar>
);

const styles = StyleSheet.create({
  button: { ...PreStyles.center, minHeight: PreDimens.p100, backgroundColor: PreColors.bgLighOrange },
  label: { fontSize: PreDimens.p32, color: PreColors.white },
  bar: {
    ...PreStyles.rowCenter,
    borderTopWidth: PreDimens.PIXEL,
    borderTopColor: PreColors.line,
  },
  text: { ...PreStyles.tvBlack28, flex: 1, paddingHorizontal: PreDimens.p30 },
  barButton: { width: PreDimens.p240 },
  highlight: { fontWeight: 'bold', color: PreColors.tvOrange },
});
