/*
 * Tells the owner that the start of work is confirmed, with a price note when the order got a
 * discount. It loads and sends nothing: the route params go straight into the note, and the rest
 * of the text is fixed. The back press gets an empty handler, so the bottom button has to stay, or
 * the owner would be stuck here.
 */
import { PreColors, PreDimens, type ScreenProps } from 'pre_box';
import { StyleSheet, Text, View } from 'react-native';
import { amount } from '@/component/common/money/amount';
import { leavePage } from '@/component/leavePage';
import { paramsOf } from '@/component/page/paramsOf';
import { GeneralResultView as ResultBody } from '@/component/page/views/GeneralResultView';
import { useBackPressed } from '@/component/useBackPressed';
import type { Id } from '@/services';
import { Page } from '@/services/tracking';
import { BottomButton } from './parts';

export interface StartWorkSuccessParams {
  finalOrderPrice?: number | string;
  preferentialAmount?: number | string | null;
  /** The consent passes these three; they change nothing. */
  orderId?: Id;
  localFrom?: string;
  showStartWorkDialog?: boolean;
}

/**
 * Number() accepts the discount as text or as a number: '300' shows the note, while 0, '' and null
 * count as 0 and undefined becomes NaN, which all fail the test and render nothing. The final
 * price isn't tested, so it alone never brings the note up.
 */
const PriceNote = ({ finalOrderPrice, preferentialAmount }: StartWorkSuccessParams) =>
  Number(preferentialAmount) > 0 ? (
    <View style={styles.note}>
      <Text style={styles.line}>由于您的方案商品价格发生变动</Text>
      <Text style={styles.line}>您的最新订单价格为</Text>
      <Text style={[styles.line, styles.prices]}>
        <Text style={styles.price}>{amount(finalOrderPrice, { grouped: true })}元</Text> 共优惠{' '}
        <Text style={[styles.price, styles.discount]}>{amount(preferentialAmount, { grouped: true })}元</Text>
      </Text>
      <Text style={styles.line}>您可在收银台查看价格明细</Text>
      <Text style={styles.line}>我们将在您家交付完成后做统一结算退款</Text>
    </View>
  ) : null;

function StartWorkConfirmSuccessPage(props: ScreenProps<StartWorkSuccessParams>) {
  const { navigation } = props;
  // The button is the only way on.
  useBackPressed(navigation, () => {});
  // Goes to the top and not one step back, so the pages of the finished flow aren't shown again.
  const backHome = () => leavePage(navigation, { to: 'top', tabBar: 'after' });

  return (
    <ResultBody
      headerTitle="确认成功"
      title="恭喜您，已完成在线开工确认！"
      subTitle="我们将尽快为您进行排期施工"
      customDesc={() => <PriceNote {...paramsOf(props)} />}
      borderBottom={<BottomButton text="返回首页" time={300} onPress={backHome} />}
    />
  );
}

const styles = StyleSheet.create({
  note: { alignItems: 'center', gap: PreDimens.p12, marginTop: PreDimens.p80 },
  line: { fontSize: PreDimens.p26, textAlign: 'center', color: PreColors.warmGrey },
  prices: { marginVertical: PreDimens.p16 },
  price: { fontSize: PreDimens.p40, fontWeight: 'bold', color: PreColors.tvBlack4 },
  discount: { color: PreColors.orange_10 },
});

export default Page({ name: '开工确认成功页面' })(StartWorkConfirmSuccessPage);
