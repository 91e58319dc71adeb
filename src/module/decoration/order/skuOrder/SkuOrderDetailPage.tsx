import { NavigationBar } from 'dovra-design';
import { PreColors, PreDimens, type ScreenProps } from 'pre_box';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { GradientView } from '@/component/basic/GradientView';
import { leavePage } from '@/component/leavePage';
import { LoadView, useLoad } from '@/component/load';
import { refreshPages } from '@/component/page';
import { DebouncedTouchable } from '@/component/press';
import { ask, FunNativeUtils, type Id, listOf } from '@/services';
import { ChatEntry } from '@/services/chat';
import { AmountLine } from '@/shared/goodsOrder/AmountLine';
import { BottomBar } from '@/shared/goodsOrder/BottomBar';
import { colors, looks } from '@/shared/goodsOrder/looks';
import { OrderButton } from '../goods/OrderButton';
import addressMark from './images/sku_order_address.png';
import parcel from './images/sku_order_kind.png';
import { openSkuGood } from './openSkuGood';
import { SkuGoodRow, skuAmount } from './SkuGoodRow';
import { SKU_PAY_KIND, SKU_UNPAID, SkuOrderApi, type SkuOrderInfo } from './SkuOrderApi';
import { useSkuCancel } from './useSkuCancel';

export interface SkuOrderDetailParams {
  orderId: Id;
}

export default function SkuOrderDetailPage({ navigation }: ScreenProps<SkuOrderDetailParams>) {
  const orderId = navigation.state.params?.orderId ?? '';
  const order = useLoad(
    () => ask(SkuOrderApi.querySkuOrderDetail, { orderId }, { mayBeEmpty: true }),
    [orderId],
  );
  const cancelling = useSkuCancel();
  const pay = () => FunNativeUtils.redirectNativePay(orderId, SKU_PAY_KIND, 0, () => void refreshPages());

  return (
    <View style={looks.page}>
      <NavigationBar title="订单详情" onLeftClick={() => leavePage(navigation, { to: 'pop' })} />
      <LoadView {...order}>
        {(info) => (
          <View style={looks.page}>
            <ScrollView contentContainerStyle={looks.listEnd}>
              <Header {...info} />
              <View style={[looks.card, styles.goods]}>
                {listOf(info.commodityList).map((good, index) => (
                  <DebouncedTouchable key={good.skuId ?? index} onPress={() => openSkuGood(navigation, good)}>
                    <SkuGoodRow good={good} />
                  </DebouncedTouchable>
                ))}
              </View>
              <View style={looks.card}>
                <AmountLine label="订单号" figure={String(orderId)} />
                <AmountLine label="下单时间" figure={info.orderTime} />
                <AmountLine label="总价" figure={skuAmount(info.totalPrice)} />
                <AmountLine label="实付" figure={skuAmount(info.receivedAmount)} />
              </View>
            </ScrollView>
            <BottomBar>
              <OrderButton label="联系客服" onPress={() => ChatEntry.push('订单详情')} />
              {info.appOrderStatus === SKU_UNPAID && (
                <>
                  <OrderButton label="取消订单" onPress={() => cancelling.open(orderId)} />
                  <OrderButton label="去支付" look="filled" onPress={pay} />
                </>
              )}
            </BottomBar>
          </View>
        )}
      </LoadView>
      {cancelling.dialog}
    </View>
  );
}

const Header = ({ appOrderStatusName, receiverName, receiverTel, receiverAddress }: SkuOrderInfo) => (
  <>
    <GradientView color={[colors.amber, PreColors.Orange.orange_15]} style={styles.band}>
      <Image source={parcel} style={styles.kind} />
      <Text style={styles.status}>{appOrderStatusName}</Text>
    </GradientView>
    <View style={[looks.card, looks.row, styles.address]}>
      <Image source={addressMark} style={styles.addressMark} />
      <View style={looks.fill}>
        <Text style={looks.title}>
          {receiverName} <Text style={looks.note}>{receiverTel}</Text>
        </Text>
        <Text style={looks.text}>{receiverAddress}</Text>
      </View>
    </View>
  </>
);

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: PreDimens.p16,
    height: PreDimens.p220,
    paddingHorizontal: PreDimens.p48,
    paddingBottom: PreDimens.p60,
  },
  kind: { width: PreDimens.p44, height: PreDimens.p44 },
  status: { fontSize: PreDimens.p36, fontWeight: 'bold', color: PreColors.white },
  address: { marginTop: -PreDimens.p60, paddingVertical: PreDimens.p30, gap: PreDimens.p20 },
  addressMark: { width: PreDimens.p60, height: PreDimens.p60 },
  goods: { paddingVertical: PreDimens.p8 },
});
