/*
 * Draws the input for the sum to pay. It keeps nothing but its focus: the typed text lives in the
 * cashier, which receives each change through typeAmount and gives it back as inputMoney for
 * display. A deposit gets a numeric keyboard and a hint of the minimum, other payments a decimal
 * keyboard and a link that fills in the whole unpaid sum.
 */
import { PreColors, PreDimens, PreStyles } from 'pre_box';
import { useState } from 'react';
import { StyleSheet, Text, TextInput, View } from 'react-native';
import { amount } from '@/component/common/money/amount';
import { AppUtils } from '@/component/common/utils/AppUtils';
import { Link } from '@/component/form/buttons';
import { accent } from '@/component/form/looks';
import type { Cashier } from './useCashier';

export function AmountField({ cashier }: { cashier: Cashier }) {
  const { isDeposit, inputMoney, typeAmount } = cashier;
  const { unpaid, paid, total, minDeposit } = cashier.dues;
  const [hasFocus, setHasFocus] = useState(false);
  // Empty once something has been paid while no total is known. With a minimum of 2000, the hint
  // appears for paid 0, or for paid 500 with a total of 90000, but not for paid 500 with total 0.
  const depositHint = minDeposit > 0 && (paid <= 0 || total > 0) ? amount(minDeposit, { grouped: true }) : '';
  return (
    <View style={[styles.frame, hasFocus && styles.focused]}>
      <Text style={styles.currency}>￥</Text>
      <TextInput
        aria-label="支付金额"
        value={AppUtils.formatCurrencyOrigin(inputMoney)}
        onChangeText={typeAmount}
        maxLength={20}
        keyboardType={isDeposit ? 'numeric' : 'decimal-pad'}
        placeholder={isDeposit ? depositHint : '请输入本笔支付金额'}
        placeholderTextColor={PreColors.Grey.grey_21}
        onFocus={() => setHasFocus(true)}
        onBlur={() => setHasFocus(false)}
        style={[styles.input, !inputMoney && styles.empty]}
      />
      {!isDeposit && unpaid > 0 ? (
        <Link text="全部支付" onPress={() => typeAmount(String(unpaid))} textStyle={PreStyles.tvH3} />
      ) : null}
    </View>
  );
}

const { p10, p16, p24, p32, p44, p56, p120 } = PreDimens;

/**
 * The style for an empty input comes last in the array, so it replaces the large bold font while
 * the placeholder shows.
 */
const styles = StyleSheet.create({
  frame: {
    ...PreStyles.rowCenter,
    gap: p10,
    marginBottom: p16,
    paddingHorizontal: p24,
    borderWidth: 1,
    borderRadius: p10,
    borderColor: PreColors.line,
  },
  focused: { borderColor: accent },
  currency: { fontSize: p44, color: PreColors.tvBlack },
  input: {
    flex: 1,
    minWidth: 0,
    height: p120,
    padding: 0,
    fontSize: p56,
    fontWeight: 'bold',
    color: PreColors.tvBlack,
  },
  empty: { fontSize: p32, fontWeight: 'normal' },
});
