import { PreDimens } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { amount } from '@/component/common/money/amount';
import { MainButton } from '@/component/form/buttons';
import { LabelRow } from '@/component/form/LabelRow';
import { texts } from '@/component/form/looks';
import * as LoanImages from '../LoanImages';
import type { LoanRecord } from '../LoanService';

const asked = { amount: '申请金额', term: '申请年限', rate: '预估年利率', time: '申请时间' };
const granted = { ...asked, amount: '放款金额', term: '贷款年限', rate: '年利率' };
const labels = {
  applied: asked,
  cancelled: asked,
  lending: granted,
  credited: { ...granted, amount: '入账金额', time: '入账时间' },
};

export const LenderRow = () => (
  <LabelRow label="贷款银行">
    <Image source={LoanImages.ICBC_logo} aria-label="中国工商银行" style={styles.logo} />
  </LabelRow>
);

interface Props {
  loan: LoanRecord;
  showStatus: keyof typeof labels;
  onReApply?(): void;
}

export function LoanAppliedInfoCard({ loan, showStatus, onReApply }: Props) {
  const label = labels[showStatus];
  const sum = (label !== asked && loan.accountedAmount) || loan.loanMoney;
  const highlight = showStatus !== 'applied' && [texts.bold, texts.accent];
  return (
    <View style={styles.card}>
      <LabelRow label="姓名" value={loan.applyer} />
      <LabelRow label="身份证号" value={loan.applyerIdNum} />
      <LenderRow />
      <LabelRow label="款项类型" value="Tavora合同款" />
      <LabelRow
        label={label.amount}
        value={amount(sum, { grouped: true, unit: ' 元' })}
        valueStyle={highlight || texts.bold}
      />
      <LabelRow label={label.term} value={`${loan.year ?? ''}年`} valueStyle={highlight} />
      <LabelRow label={label.rate} value={`${loan.interestRate ?? ''}%`} valueStyle={highlight} />
      <LabelRow label={label.time} value={showStatus === 'credited' ? loan.accountedTime : loan.applyTime} />
      {showStatus === 'applied' ? (
        <Text style={texts.note}>实际贷款金额与还款计划以最终银行审批结果为准</Text>
      ) : null}
      {showStatus === 'cancelled' ? <LabelRow label="取消时间" value={loan.cancelTime} /> : null}
      {showStatus === 'cancelled' && loan.reApply ? (
        <MainButton text="重新申请" onPress={onReApply} style={styles.button} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingTop: PreDimens.p16 },
  logo: { width: PreDimens.p220, height: PreDimens.p40 },
  button: { marginTop: PreDimens.p20 },
});
