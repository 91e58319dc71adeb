/*
 * Lays out a label, an optional icon, a right-aligned value and optional children in one row.
 */
import { PreDimens } from 'pre_box';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { texts } from './looks';

interface Props {
  label: string;
  /**
   * A null or missing value leaves an empty text that still takes the free width, so the children
   * stay at the right edge; 0 is shown as 0.
   */
  value?: string | number | null;
  /**
   * Applied last, so it can override the body style and the right alignment.
   */
  valueStyle?: StyleProp<TextStyle>;
  /** Stands after the label. */
  icon?: ReactNode;
  /** Stands after the value, or in its place. */
  children?: ReactNode;
}

export const LabelRow = ({ label, value, valueStyle, icon, children }: Props) => (
  <View style={styles.row}>
    <Text style={texts.label}>{label}</Text>
    {icon}
    <Text style={[texts.body, styles.value, valueStyle]}>{value}</Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: PreDimens.p12, paddingVertical: PreDimens.p12 },
  value: { flex: 1, textAlign: 'right' },
});
