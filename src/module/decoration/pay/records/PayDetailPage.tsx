import { Toast } from 'dovra-design';
import { PreColors, PreDimens, PreListView, PreStyles, type ScreenProps } from 'pre_box';
import { useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Code } from '@/component/common/constants/Code';
import { Link } from '@/component/form/buttons';
import { texts } from '@/component/form/looks';
import { leavePage } from '@/component/leavePage';
import { type Load, LoadView, useLoad } from '@/component/load';
import { PageLoading } from '@/component/page';
import { paramsOf } from '@/component/page/paramsOf';
import { EmptyContent } from '@/component/page/views/EmptyContent';
import { DropDownTitle } from '@/component/title/DropDownTitle';
import { useBackPressed } from '@/component/useBackPressed';
import { FunNativeUtils, failText, type Id, ServiceError } from '@/services';
import type { PaymentRecord, RecordFilter } from '@/services/payment/Payment';
import { paymentRecordsCall } from '@/services/request/FetchData';
import { Page } from '@/services/tracking';
import { PayAction } from '../PayAction';
import { FilterMenu } from './FilterMenu';
import { RecordDay } from './RecordDay';

export interface PayDetailParams {
  orderId?: Id | null;
  orderNum?: Id | null;
  localFrom?: string;
}

const emptyTexts = { '': '您还没有支付过款项哦', 1: '暂无交款记录', 2: '暂无退款记录', 3: '暂无返款记录' };

/** `filter` is absent until the user has chosen one. */
async function loadDays(orderId: Id, filter?: RecordFilter) {
  const envelope = await paymentRecordsCall.send({ orderId, orderNum: orderId, type: filter ?? '' });
  const { code, obj } = envelope;
  // Who looks up here whether a payment has arrived must not read that there is none.
  if (code === Code.RSP_NET_BAD) throw new ServiceError(envelope, failText(envelope));
  const counts = Array.isArray(obj) && (code === Code.RSP_OK || filter === undefined);
  return { days: counts ? obj : [], filter };
}

function PayDetailPage(props: ScreenProps<PayDetailParams>) {
  const { navigation } = props;
  const params = paramsOf<PayDetailParams>(props);
  const orderId = params.orderId ?? '';
  const chosen = useRef<RecordFilter>(undefined);
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  const records: Load<Awaited<ReturnType<typeof loadDays>>> = useLoad(
    () => loadDays(orderId, chosen.current),
    [orderId],
    {
      onError(error) {
        if (!records.data) return;
        // The list still shows the kind chosen before.
        chosen.current = records.data.filter;
        Toast.info(failText(error));
      },
    },
  );
  const loan = useLoad(() => PayAction.getLoanList(orderId), [orderId]);

  function back() {
    if (params.localFrom === 'HomePage') FunNativeUtils.hideTabBar(false);
    leavePage(navigation, { to: params.localFrom === 'UserHomePage' ? 'host' : 'pop' });
    FunNativeUtils.popTracker();
  }
  useBackPressed(navigation, back);

  function choose(filter: RecordFilter) {
    chosen.current = filter;
    setIsMenuOpen(false);
    records.refresh();
  }
  const reload = () => choose(chosen.current ?? '');
  function retry() {
    records.retry();
    loan.retry();
  }
  const openRecord = ({ id }: PaymentRecord): void => navigation.push('PayIndexDetailPage', { orderId: id });
  function openLoan(): void {
    const onBack = () => {
      loan.refresh();
      records.refresh();
    };
    navigation.push('LoanDetailPage', { loanId: loan.data?.loanId, orderId: orderId || 0, onBack });
  }

  return (
    <View style={PreStyles.container}>
      <DropDownTitle
        title="支付明细"
        open={isMenuOpen}
        titleClick={() => setIsMenuOpen(!isMenuOpen)}
        onLeftClick={back}
      />
      <View style={PreStyles.container}>
        <LoadView {...records} retry={retry}>
          {({ days, filter }) => {
            if (!days.length && records.isRefreshing) return <PageLoading refreshListener={reload} />;
            if (!days.length) {
              const delay = filter === undefined ? 0 : 500;
              return (
                <EmptyContent
                  code={Code.ERROR_NO_PAY}
                  text={emptyTexts[filter ?? '']}
                  delay={delay}
                  onRetry={reload}
                />
              );
            }
            return (
              <>
                {loan.data ? (
                  <View style={styles.banner}>
                    <Text style={[texts.note, styles.bannerText]}>您有一笔Solvi贷正在办理中</Text>
                    <Link text="查看进度" onPress={openLoan} />
                  </View>
                ) : null}
                <PreListView
                  data={days}
                  keyProps="payTimeGroup"
                  renderRow={(day) => <RecordDay day={day} onOpen={openRecord} />}
                />
              </>
            );
          }}
        </LoadView>
        {isMenuOpen ? (
          <FilterMenu value={chosen.current ?? ''} onChoose={choose} onClose={() => setIsMenuOpen(false)} />
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    ...PreStyles.rowCenter,
    height: PreDimens.p76,
    paddingHorizontal: PreDimens.p30,
    backgroundColor: '#FFF6D6',
  },
  bannerText: { flex: 1, color: PreColors.tvBlack4 },
});

export default Page({
  name: '支付明细',
  value: (props) => ({ orderId: paramsOf<PayDetailParams>(props).orderId ?? '' }),
})(PayDetailPage);
