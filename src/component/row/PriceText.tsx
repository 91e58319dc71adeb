/*
 * Draws a label, a highlighted price and a unit as one run of text, or nothing at all without an
 * amount.
 */
import { PreColors, PreStyles } from 'pre_box';
import { StyleSheet, Text } from 'react-native';

interface PriceTextProps {
  label: string;
  /**
   * Zero counts as an amount and shows as ￥0; only null and undefined hide the text.
   */
  amount?: string | number | null;
  unit?: string;
}

/** "全屋价 ￥128000元", or nothing while there is no amount. */
export const PriceText = ({ label, amount, unit }: PriceTextProps) =>
  amount === undefined || amount === null ? null : (
    <Text style={PreStyles.tvGray24}>
      {label} <Text style={styles.amount}>￥{amount}</Text>
      {unit}
    </Text>
  );

const styles = StyleSheet.create({ amount: { ...PreStyles.tvH2, color: PreColors.tvOrange } });
