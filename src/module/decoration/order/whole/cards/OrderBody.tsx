/*
 * Lays out a loaded order: a notice for a migrated order, the stage bar, the scrolling cards and
 * the action bar. It also owns the two explanation dialogs. The request to open one comes up from
 * the info card through the card list as a single boolean, which is turned into the dialog's name
 * here.
 */
import { type Navigation, PreColors, PreDimens } from 'pre_box';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { TipDialog } from '@/component/dialog/TipDialog';
import type { FamilyOrderDetail } from '../FamilyOrderDetail';
import { isMigrated } from '../stage/stageTexts';
import { cardText } from './Card';
import { OrderActionBar } from './OrderActionBar';
import { OrderCardList } from './OrderCardList';
import { OrderStageBar } from './OrderStageBar';

interface OrderBodyProps {
  orderData: FamilyOrderDetail;
  navigation: Pick<Navigation, 'navigate' | 'push'>;
  /**
   * Passed through to the action bar unchanged.
   */
  onPay(isDeposit: boolean): void;
}

export function OrderBody({ orderData, navigation, onPay }: OrderBodyProps) {
  // One value for both dialogs, so they cannot be open together; undefined means that neither is.
  const [dialog, setDialog] = useState<'refund' | 'migration'>();
  const close = () => setDialog(undefined);
  // The refund rules come from the order and are keyed by their own text, so the list relies on
  // distinct texts. The migration text is fixed.
  return (
    <>
      {isMigrated(orderData.orderInfo) ? (
        <Text style={styles.migrated}>当前订单已经迁移，请至小程序查看。</Text>
      ) : null}
      <OrderStageBar nodeState={orderData.orderInfo?.state} />
      <OrderCardList
        orderData={orderData}
        navigation={navigation}
        handleShowRefund={(isMigration) => setDialog(isMigration ? 'migration' : 'refund')}
      />
      <OrderActionBar orderData={orderData} onPay={onPay} />
      <TipDialog showWindow={dialog === 'refund'} title="退款说明" knowText="我知道了" close={close}>
        {orderData.orderRefundInfo?.refundDescList?.map((rule) => (
          <View key={rule} style={styles.rule}>
            <View style={styles.dot} />
            <Text style={[cardText.value, styles.ruleText]}>{rule}</Text>
          </View>
        ))}
      </TipDialog>
      <TipDialog
        showWindow={dialog === 'migration'}
        title="迁移说明"
        content="由于系统服务升级，您的已付金额已迁移至“Kelvra生活”小程序中，可使用当前账号登录小程序，在“我的-付款”中查看，您可正常享受后续服务。"
        knowText="我知道了"
        close={close}
        disappear
      />
    </>
  );
}

const { p10, p16 } = PreDimens;

/**
 * The dot's top margin of p16 plus half its height of p10 comes to 21, close to the middle of the
 * p40 text line, so it stays level with the first line of a wrapped rule.
 */
const styles = StyleSheet.create({
  migrated: {
    paddingHorizontal: PreDimens.p30,
    paddingVertical: p16,
    fontSize: PreDimens.p26,
    color: PreColors.Orange.orange_4,
    backgroundColor: PreColors.Orange.orange_12,
  },
  rule: { flexDirection: 'row', gap: p16, marginHorizontal: PreDimens.p40, marginVertical: PreDimens.p6 },
  ruleText: { lineHeight: PreDimens.p40 },
  dot: { width: p10, height: p10, marginTop: p16, borderRadius: p10, backgroundColor: PreColors.orange_10 },
});
