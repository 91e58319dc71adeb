import { focusInPlace } from '@kelvra/platform';
import { Press } from 'dovra-design/core';
import { PreDimens, PreStyles } from 'pre_box';
import { useRef, useState } from 'react';
import { Image, StyleSheet, Text, TextInput, View } from 'react-native';
import { amount } from '@/component/common/money/amount';
import { MainButton } from '@/component/form/buttons';
import { FormRow } from '@/component/form/FormRow';
import { LabelRow } from '@/component/form/LabelRow';
import { texts } from '@/component/form/looks';
import { constructLoanRateInfo, formAmount, getSelectedLoanRateInfo, useLoanForm } from '../LoanFormData';
import * as LoanImages from '../LoanImages';
import { LenderRow } from './LoanAppliedInfoCard';
import type { Applicant } from './useLoanDetail';

interface Props {
  /** A new value shows again what the application holds. */
  update: number;
  onSelectLoanTerm(): void;
  onSubmitLoan(values: Applicant): void;
}

export function OnlineApplicationComponent({ update, onSelectLoanTerm, onSubmitLoan }: Props) {
  const form = useLoanForm();
  const [nameValue, setName] = useState('');
  const [idNumberValue, setIdNumber] = useState('');
  const [typed, setTyped] = useState<{ text: string; update: number }>();
  const input = useRef<TextInput>(null);
  // The field always shows the amount that a submission sends.
  const asked = typed?.update === update ? typed.text : String(formAmount(form) || '');
  const term = getSelectedLoanRateInfo(form);

  function updateLoanInfo(typedText: string) {
    const text = typedText.replace(/[$,]/g, '');
    form.loanAmount = text || 0;
    constructLoanRateInfo(form.rateInfoList, false, form);
    setTyped({ text, update });
  }
  function submit() {
    form.loanAmount = asked;
    onSubmitLoan({ nameValue, idNumberValue });
  }

  return (
    <View>
      <FormRow label="姓名" placeholder="请输入贷款人姓名" onChangeText={setName} style={styles.right} />
      <FormRow
        label="身份证号"
        placeholder="请输入贷款人身份证号"
        onChangeText={setIdNumber}
        style={styles.right}
      />
      <View style={styles.terms}>
        <LenderRow />
        <LabelRow label="申请金额">
          <TextInput
            ref={input}
            aria-label="申请金额"
            keyboardType="numeric"
            // Android would cut a longer preset, too.
            maxLength={Math.max(6, asked.length)}
            value={asked}
            onChangeText={updateLoanInfo}
            style={[texts.accent, styles.amount]}
          />
          <Press
            aria-label="修改金额"
            hitSlop={12}
            onPress={() => focusInPlace(input.current)}
            style={styles.trailing}
          >
            <Text style={texts.body}>元</Text>
            <Image source={LoanImages.loan_input} style={styles.icon} />
          </Press>
        </LabelRow>
        {form.unPayAmount > 0 ? (
          <Text style={[texts.note, styles.right]}>
            订单剩余应付金额{amount(form.unPayAmount, { grouped: true })}元
          </Text>
        ) : null}
        <Press onPress={onSelectLoanTerm}>
          <LabelRow label="申请年限" value={term && `${term.year}年`}>
            <Image source={LoanImages.ic_loan_arrow_small_down} style={styles.icon} />
          </LabelRow>
        </Press>
        <LabelRow label="预估年利率" value={term && `${term.interestRate}%`} />
        <LabelRow label="预估月还款" value={term && formAmount(form) ? `${term.payMoney} 元` : undefined} />
        <Text style={texts.note}>实际贷款金额与还款计划以银行最终审批结果为准</Text>
      </View>
      <MainButton text="提交申请" onPress={submit} />
    </View>
  );
}

const { p12, p20, p28, p36, p240 } = PreDimens;

const styles = StyleSheet.create({
  right: { textAlign: 'right' },
  terms: { paddingVertical: p20 },
  amount: { width: p240, padding: 0, textAlign: 'right', fontSize: p36, fontWeight: 'bold' },
  trailing: { ...PreStyles.rowCenter, gap: p12 },
  icon: { width: p28, height: p28 },
});
