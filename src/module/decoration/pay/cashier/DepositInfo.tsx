/*
 * Explains the deposit of the house below the amount: the minimum, what has been paid and is still
 * due, the clauses and the way to the payment records. The figures come from the cashier's dues,
 * and the contract preview and the records are opened through the cashier. The clauses are loaded
 * here, and a sheet shows them on demand.
 */
import { PreDimens, PreStyles } from 'pre_box';
import { useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { amount } from '@/component/common/money/amount';
import { Link } from '@/component/form/buttons';
import { LabelRow } from '@/component/form/LabelRow';
import { texts } from '@/component/form/looks';
import { useLoad } from '@/component/load';
import { ActionSheet } from '@/component/sheet/ActionSheet';
import { PayAction } from '../PayAction';
import type { Cashier } from './useCashier';

const Sum = ({ yuan }: { yuan: number }) => (
  <Text style={texts.accent}>{amount(yuan, { grouped: true })}</Text>
);

export function DepositInfo({ cashier }: { cashier: Cashier }) {
  // The sums decide which parts appear. With a minimum of 2000 and 500 paid, the preview link and
  // the remaining sum show. With 3000 paid the link gives way to plain text, and the paid deposit
  // is capped at 2000, while the row below still states 3000.
  const { orderState, paid, minDeposit, depositLeft } = cashier.dues;
  // Loaded again when the order state changes, since the state selects the text. The link to the
  // clauses is left out while the list is missing or empty.
  const { data: clauseList } = useLoad(() => PayAction.getTextDescByKey(orderState), [orderState]);
  // The sheet is opened through this ref, so it stays mounted whether or not the link is drawn.
  const sheet = useRef<ActionSheet>(null);
  return (
    <View>
      <Text style={texts.note}>
        该房源定金
        {minDeposit > 0 ? (
          <>
            <Sum yuan={minDeposit} />
            元起，
          </>
        ) : null}
        {paid > 0 && paid < minDeposit ? (
          <Text role="button" onPress={cashier.previewContract} style={texts.accent}>
            {cashier.contractName}预览
          </Text>
        ) : (
          '具体金额以楼盘政策而定'
        )}
      </Text>
      {minDeposit > 0 && paid > 0 ? (
        <Text style={texts.note}>
          您已缴纳Tavora定金
          <Sum yuan={Math.min(paid, minDeposit)} />
          元，还需缴纳
          <Sum yuan={depositLeft} />元
        </Text>
      ) : null}
      {clauseList?.length ? (
        <Link text="定金条款" onPress={() => sheet.current?.open()} style={styles.clauses} />
      ) : null}
      {paid > 0 ? (
        <>
          <View style={styles.rule} />
          <LabelRow label="已支付：" value={`${amount(paid, { grouped: true })}元`}>
            <Link text="支付明细" onPress={cashier.openRecords} />
          </LabelRow>
        </>
      ) : null}
      <ActionSheet ref={sheet} type="type_clause" dataSource={clauseList} />
    </View>
  );
}

const styles = StyleSheet.create({
  clauses: { alignSelf: 'flex-start' },
  rule: { ...PreStyles.line, marginVertical: PreDimens.p12 },
});
