import { BottomSheet, Press } from 'dovra-design/core';
import { PreColors, PreDimens, PreStyles } from 'pre_box';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { MathUtils } from '@/component/common/money/MathUtils';
import { hairline, texts } from '@/component/form/looks';
import { formAmount, updateSeletedTerm, useLoanForm } from '../LoanFormData';
import * as LoanImages from '../LoanImages';

const regionalYears = [6, 7, 8];

interface Props {
  visible: boolean;
  onSelectedLoadTerm(hasChanged: boolean): void;
}

export function LoanRateInfoComponent({ visible, onSelectedLoadTerm }: Props) {
  const form = useLoanForm();
  function choose(year: number) {
    updateSeletedTerm(year, form);
    onSelectedLoadTerm(true);
  }
  return (
    <BottomSheet
      visible={visible}
      swipeToClose={false}
      onClose={() => onSelectedLoadTerm(false)}
      style={styles.sheet}
    >
      <Text style={[texts.heading, styles.header]}>请选择您期望贷款的年限</Text>
      <ScrollView>
        {form.rateInfoList.map(({ year, interestRate, payMoney, isSelected }) => (
          <Press
            key={`${year}-${interestRate}`}
            role="radio"
            aria-checked={isSelected}
            onPress={() => choose(year)}
            style={styles.row}
          >
            <Image
              source={isSelected ? LoanImages.rate_selected : LoanImages.rate_unselected}
              style={styles.mark}
            />
            <Text style={texts.heading}>{year}年</Text>
            <View style={styles.divider} />
            <View>
              <Text style={texts.body}>
                预估年利率 {interestRate}%{regionalYears.includes(year) ? '（仅限部分地区）' : ''}
              </Text>
              {formAmount(form) ? (
                <Text style={texts.note}>
                  预估月还款 {payMoney} 元 x {MathUtils.multi(year, 12)}期
                </Text>
              ) : null}
            </View>
          </Press>
        ))}
      </ScrollView>
    </BottomSheet>
  );
}

const { PIXEL, p24, p30, p40, p64, p800 } = PreDimens;

const styles = StyleSheet.create({
  sheet: { maxHeight: p800, backgroundColor: PreColors.white },
  header: { ...hairline, padding: p30, textAlign: 'center' },
  row: { ...PreStyles.rowCenter, ...hairline, gap: p30, marginHorizontal: p40, paddingVertical: p24 },
  mark: { width: p40, height: p40 },
  divider: { width: PIXEL, height: p64, backgroundColor: PreColors.gray_four },
});
