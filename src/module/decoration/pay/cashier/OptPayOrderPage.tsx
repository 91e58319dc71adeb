/*
 * Puts the cashier's screen together: house, amount, deposit or stage details, ways to pay and the
 * pay area. One useCashier call holds the state and the actions, and the sections receive that
 * object, so an amount typed in one is seen by the others. The exported page reads the params and
 * wraps the screen in a key made of the order's ids. The screen itself keeps just the open hint
 * bubble.
 */
import { PageContainer } from 'dovra-design';
import { PreColors, PreDimens, PreStyles, type ScreenProps } from 'pre_box';
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Link } from '@/component/form/buttons';
import { texts } from '@/component/form/looks';
import { Notes } from '@/component/form/Notes';
import { refreshPages } from '@/component/page';
import { paramsOf } from '@/component/page/paramsOf';
import { Title } from '@/component/title/Title';
import { useBackPressed } from '@/component/useBackPressed';
import { ChatEntry } from '@/services/chat';
import { AmountField } from './AmountField';
import { track } from './cashierClicks';
import { DepositInfo } from './DepositInfo';
import { LoanEntry, OfflineEntry } from './entries';
import { PayArea } from './PayArea';
import { PayWays } from './PayWays';
import { type Hint, StageInfo } from './StageInfo';
import { type CashierParams, useCashier } from './useCashier';

function Cashier({ navigation, params }: ScreenProps<CashierParams> & { params: CashierParams }) {
  const cashier = useCashier(navigation, params);
  // The order's info may be missing at first. The amount field is drawn regardless, while the
  // deposit and stage details wait for it.
  const { info, isDeposit } = cashier;
  // Kept here and not in StageInfo, because a touch or a scroll anywhere on the page has to close
  // the bubble.
  const [hint, setHint] = useState<Hint>();
  // The back press gets the same close action as the arrow in the title, so both ways out behave
  // alike.
  useBackPressed(navigation, cashier.close);

  // Runs for touches and for scrolling. Setting undefined again changes no state, so calls without
  // an open hint cost little.
  const hideHint = () => {
    setHint(undefined);
    // As the answer to onStartShouldSetResponderCapture, false leaves the touch to the button or
    // field under it. Returning true would make the container swallow every press.
    return false;
  };
  const openLimits = (): void => {
    track.viewLimits();
    navigation.navigate('LimitInfoPage');
  };

  // The deposit flag switches the title and chooses between DepositInfo and StageInfo. PayArea
  // stands outside the ScrollView and so stays in place while the rest scrolls. The offline entry
  // disappears once the order is fully paid.
  return (
    <View style={PreStyles.container} onStartShouldSetResponderCapture={hideHint}>
      <Title
        title={isDeposit ? '支付定金' : '支付'}
        onLeftClick={cashier.close}
        isRightShow
        rightShowType="customerService"
        onRightClick={() => ChatEntry.push('收银台')}
      />
      <PageContainer indicator={cashier.indicator}>
        <ScrollView
          keyboardShouldPersistTaps="handled"
          onScroll={hideHint}
          scrollEventThrottle={100}
          style={styles.column}
        >
          <View style={[styles.block, styles.order]}>
            <View style={styles.house}>
              <Text style={texts.label}>我的房产</Text>
              <Text numberOfLines={2} style={[texts.body, styles.address]}>
                {info?.houseInfo}
              </Text>
            </View>
            <AmountField cashier={cashier} />
            {info && isDeposit ? <DepositInfo cashier={cashier} /> : null}
            {info && !isDeposit ? (
              <StageInfo cashier={cashier} info={info} hint={hint} onHint={setHint} />
            ) : null}
          </View>
          <Text style={[texts.note, styles.label]}>选择支付方式</Text>
          <View style={styles.block}>
            {cashier.isIncomplete ? (
              <Link
                text="部分信息加载失败，点击重试"
                onPress={() => void refreshPages()}
                style={styles.retry}
              />
            ) : null}
            <LoanEntry cashier={cashier} navigation={navigation} localFrom={params.localFrom} />
            <PayWays ways={cashier.ways} onLimits={openLimits} onAddCard={cashier.addCard} />
            <Notes lines={['付款之前您需要确认本次支付的金额是否超过银行限额。若超限，您可以分笔支付。']} />
            {cashier.dues.isFullyPaid ? null : <OfflineEntry order={cashier.orderRef} />}
          </View>
        </ScrollView>
        <PayArea cashier={cashier} />
      </PageContainer>
    </View>
  );
}

/** Navigating to a cashier that is already open only changes its params; another order must start afresh. */
export default function OptPayOrderPage(props: ScreenProps<CashierParams>) {
  // The ids joined below form the key: orderId 7 without houses gives '7,,'. A null id and an
  // undefined one both join as empty text, so they don't restart the cashier. A changed id makes
  // React mount a new one, which drops the typed amount and the hint.
  const params = paramsOf<CashierParams>(props);
  return (
    <Cashier
      key={[params.orderId, params.customerHouseId, params.houseId].join()}
      {...props}
      params={params}
    />
  );
}

const { p20, p24, p30 } = PreDimens;

const styles = StyleSheet.create({
  column: { flex: 1, backgroundColor: PreColors.gray_five },
  block: { paddingHorizontal: p30, backgroundColor: PreColors.white },
  // The hint bubbles reach over the block below.
  order: { zIndex: 1, paddingBottom: p20 },
  house: { flexDirection: 'row', gap: p30, paddingVertical: p24 },
  address: { flex: 1, textAlign: 'right' },
  label: { paddingHorizontal: p30, paddingVertical: p20 },
  retry: { alignItems: 'center', paddingVertical: p20 },
});
