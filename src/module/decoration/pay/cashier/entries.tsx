import { AlertModal, Toast } from 'dovra-design';
import { DURATION, type Navigation, PreDimens } from 'pre_box';
import { useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { Link } from '@/component/form/buttons';
import { accent } from '@/component/form/looks';
import { useLoad } from '@/component/load';
import { usePageScope } from '@/component/page';
import { useEvent } from '@/services/bus/useEvent';
import { LoanAction } from '../../loan/LoanAction';
import { setLoanableAmount } from '../../loan/LoanFormData';
import { ChannelRow } from '../components/ChannelRow';
import loanIcon from '../images/dk.png';
import offlinePay from '../images/offline_pay.png';
import { type OrderRef, PayAction } from '../PayAction';
import { track } from './cashierClicks';
import type { Cashier } from './useCashier';

function EntryButton({ text = ' 申请 ', onPress }: { text?: string; onPress(): void }) {
  const press = () => {
    Keyboard.dismiss();
    onPress();
  };
  return <Link text={text} onPress={press} style={styles.button} />;
}

interface LoanEntryProps {
  cashier: Cashier;
  navigation: Pick<Navigation, 'navigate'>;
  localFrom?: string;
}

export function LoanEntry({ cashier, navigation, localFrom }: LoanEntryProps) {
  const { orderId } = cashier.orderRef;
  const { unpaid } = cashier.dues;
  const loans = useLoad(async () => (orderId ? LoanAction.getLoanList(orderId) : []), [orderId]);
  const loanList = loans.data ?? [];
  // A loan that was credited meanwhile has changed what is due.
  const reload = (): void => {
    loans.refresh();
    cashier.reload();
  };
  useEvent('refreshLoanInfo', reload);

  function open(): void {
    track.viewLoan();
    setLoanableAmount(unpaid);
    const route = (['LoanGuidePage', 'LoanDetailPage'] as const)[loanList.length] ?? 'LoanListPage';
    navigation.navigate(route, {
      orderId,
      loanId: loanList.length === 1 ? loanList[0].loanId : '',
      loanAmount: unpaid,
      loanList,
      state: cashier.info?.orderStatus,
      adviserMobileNum: cashier.info?.adviserMobile ?? '',
      fromHome: localFrom === 'HomePage',
      localFrom: 'OptPayOrderPage',
      onBack: reload,
    });
  }

  if (unpaid <= 0 && !loanList.length) return null;
  return (
    <ChannelRow
      picture={loanIcon}
      title="申请Solvi贷"
      note="装修贷款年利率最低3.5%"
      after={loans.data && <EntryButton text={loanList.length ? '查看进度' : undefined} onPress={open} />}
    />
  );
}

export function OfflineEntry({ order }: { order: OrderRef }) {
  const scope = usePageScope();
  const [isAsking, setIsAsking] = useState(false);
  const [isApplying, setIsApplying] = useState(false);
  const [canApply, setCanApply] = useState(true);
  const tell = (text: string) => Toast.info(text, DURATION.LENGTH_SHORT);
  const hide = () => setIsAsking(false);

  function open() {
    if (isApplying) tell('正在申请中，请耐心等待');
    else if (canApply) setIsAsking(true);
    else tell('您已申请过了哦');
  }
  function apply() {
    hide();
    scope.write(() => PayAction.appointOfflinePay(order), {
      once: `pay offline ${order.orderId}`,
      onBusy: setIsApplying,
      done: '申请成功',
      onSuccess: (appointment) => setCanApply(!appointment),
    });
  }

  return (
    <>
      <ChannelRow
        picture={offlinePay}
        title="申请线下交款"
        note="专人接待，支持pos机付款"
        after={<EntryButton onPress={open} />}
      />
      <AlertModal
        visible={isAsking}
        title="温馨提示"
        contain="我们收到您的线下现金交款申请后，将有专人与您电话联系，还请注意接听。"
        bottom={[
          { title: '确认提交', onPress: apply },
          { title: '我再想想', onPress: hide },
        ]}
        close={hide}
      />
    </>
  );
}

const { p8, p30, p136 } = PreDimens;

const styles = StyleSheet.create({
  button: {
    width: p136,
    alignItems: 'center',
    paddingVertical: p8,
    borderWidth: 1,
    borderRadius: p30,
    borderColor: accent,
  },
});
