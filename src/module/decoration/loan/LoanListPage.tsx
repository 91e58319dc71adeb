import { Press } from 'dovra-design/core';
import { PreColors, PreDimens, PreListView, PreStyles, type ScreenProps } from 'pre_box';
import { useRef, useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { amount } from '@/component/common/money/amount';
import { callParam } from '@/component/common/utils/callParam';
import { Link, MainButton } from '@/component/form/buttons';
import { hairline, texts } from '@/component/form/looks';
import { leavePage } from '@/component/leavePage';
import { LoadView, useLoad } from '@/component/load';
import { paramsOf } from '@/component/page/paramsOf';
import { useBackPressed } from '@/component/useBackPressed';
import type { Id } from '@/services';
import { Page } from '@/services/tracking';
import { LoanAction } from './LoanAction';
import { LoanHeader } from './LoanHeader';
import type { LoanParams } from './LoanParams';
import type { LoanRecord } from './LoanService';
import { getShowLoanStatus, listedLoans } from './loanStatuses';

function LoanRow({ loan, onPress }: { loan: LoanRecord; onPress(): void }) {
  const { badge, group, name, timeLabel, timeField } = getShowLoanStatus(loan);
  return (
    <Press guard={1500} onPress={onPress} style={styles.row}>
      <View style={PreStyles.rowCenter}>
        <Text style={[styles.amount, group === 'cancelled' && styles.cancelled]}>
          ¥{amount(loan.loanMoney, { grouped: true })}
        </Text>
        <Image source={badge} aria-label={name} style={styles.badge} />
      </View>
      <Text style={texts.note}>
        {timeLabel} {loan[timeField]}
      </Text>
    </Press>
  );
}

function LoanListPage(props: ScreenProps<LoanParams>) {
  const { navigation } = props;
  const params = paramsOf<LoanParams>(props);
  const { orderId, loanAmount, adviserMobileNum } = params;
  const given = useRef(Array.isArray(params.loanList) ? params.loanList : undefined);
  const loans = useLoad(async () => {
    const first = given.current;
    given.current = undefined;
    return first ?? LoanAction.getLoanList(orderId);
  });
  const [hasCheckCancle, setHasCheckCancle] = useState(false);
  const { rows, areAllCancelled, hasHidden } = listedLoans(loans.data ?? [], hasCheckCancle);

  function back() {
    if (params.localFrom === 'HomePage') return leavePage(navigation, { to: 'top', tabBar: 'after' });
    callParam(params.onBack);
    leavePage(navigation, { to: 'pop' });
  }
  useBackPressed(navigation, back);

  const open = (loanId: Id): void =>
    navigation.push('LoanDetailPage', {
      orderId,
      loanAmount,
      adviserMobileNum,
      loanId,
      onBack: loans.refresh,
    });

  return (
    <View style={PreStyles.container}>
      <LoanHeader words={['我的', 'Solvi贷']} onBack={back} />
      <LoadView {...loans}>
        {() => (
          <PreListView
            data={rows}
            keyProps="loanId"
            renderRow={(loan) => <LoanRow loan={loan} onPress={() => open(loan.loanId)} />}
            ListFooterComponent={
              <View style={styles.footer}>
                {hasHidden ? (
                  <Link text="点击查看已取消的Solvi贷申请" onPress={() => setHasCheckCancle(true)} />
                ) : null}
              </View>
            }
          />
        )}
      </LoadView>
      {areAllCancelled ? <MainButton isBar text="立即申请" onPress={() => open('')} /> : null}
    </View>
  );
}

const { p8, p32, p40, p44, p120, p160 } = PreDimens;

const styles = StyleSheet.create({
  row: { ...hairline, gap: p8, marginHorizontal: p40, paddingVertical: p32 },
  amount: { flex: 1, fontSize: p44, fontWeight: 'bold', color: PreColors.tvBlack },
  cancelled: { color: PreColors.Grey.grey_23 },
  badge: { width: p120, height: p44 },
  footer: { ...PreStyles.center, height: p160 },
});

export default Page({ name: 'Solvi贷-列表' })(LoanListPage);
