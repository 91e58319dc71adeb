import { Press, StateFace } from 'dovra-design/core';
import { PreColors, PreDimens, type ScreenProps } from 'pre_box';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useLoad } from '@/component/load';
import { PageLoading } from '@/component/page';
import { ResImages } from '@/component/res';
import { Title } from '@/component/title/Title';
import { useBack } from '@/component/useBack';
import { ask, type Id, listOf } from '@/services';
import { Page } from '@/services/tracking';
import { looks } from '@/shared/goodsOrder/looks';
import { ProductStrip } from '@/shared/goodsOrder/ProductStrip';
import { LogisticsService, type Shipment, type Shipments } from './LogisticsService';
import { TraceText } from './TraceText';
import { WaybillLines } from './WaybillLines';

export interface MultiDeliverysParams {
  orderId: Id;
  /** What the products that are not shipped yet wait for. */
  logisState?: string;
}

function tipOf(shipments: Shipments | undefined, logisState?: string): string {
  if (shipments?.unfilledCount) return `还有${shipments.unfilledCount}件商品${logisState || '待发货'}`;
  const count = shipments?.productCount;
  return typeof count === 'number'
    ? `${count}件商品已全部发货，感谢购买！`
    : '所有商品已全部发货，感谢购买！';
}

function MultiDeliverysPage({ navigation }: ScreenProps<MultiDeliverysParams>) {
  const { orderId = '', logisState } = navigation.state.params ?? {};
  const { status, data, refresh } = useLoad(
    () => ask(LogisticsService.getLogisticList, { orderId }, { mayBeEmpty: true }),
    [orderId],
    { failure: 'keepLoading' },
  );
  const back = useBack({ navigation });
  const shipments = listOf(data?.logisticList);

  function card(shipment: Shipment, index: number) {
    const { logisticCompanyCode, logisticCompanyName, logisticNum } = shipment;
    const products = listOf(shipment.orderDetailRespList);
    const [newest] = listOf(shipment.data);
    const redirectProductList = () => {
      if (products.length) navigation.navigate('OrderProductList', { data: products });
    };
    const openTrace = () =>
      navigation.navigate('DeliveryDetailPage', {
        logisticCompanyCode,
        logisticCompanyName,
        logisticNum,
        orderId,
      });
    return (
      <View key={index} style={[looks.block, styles.card]}>
        <Press aria-label="商品清单" onPress={redirectProductList}>
          <ProductStrip products={products} count={shipment.goodsCount} pictureSize={80} />
        </Press>
        <Press onPress={openTrace} style={[looks.spread, styles.waybill]}>
          <WaybillLines
            state={shipment.stateDesc}
            lines={[`物流单号：${logisticNum ?? ''}`, `物流公司：${logisticCompanyName ?? ''}`]}
          />
          <Image source={ResImages.icon_arrow} resizeMode="contain" style={looks.arrow} />
        </Press>
        <View style={styles.newest}>
          <Image source={ResImages.icon_truck_light} resizeMode="contain" style={styles.truck} />
          <View style={looks.fill}>
            <TraceText text={newest?.context || '暂无物流信息  请等待物流公司更新'} />
            {newest?.time ? <Text style={looks.note}>{newest.time}</Text> : null}
          </View>
        </View>
      </View>
    );
  }

  return (
    <View style={looks.page}>
      <Title title="所有物流" onLeftClick={back} />
      {status !== 'success' && status !== 'no_data' ? (
        <PageLoading showLoading refreshListener={refresh} />
      ) : (
        <>
          <Text style={[looks.text, styles.tip]}>{tipOf(data, logisState)}</Text>
          {shipments.length ? (
            <ScrollView>{shipments.map(card)}</ScrollView>
          ) : (
            <StateFace picture={ResImages.waiting} hint="还没有下订单哦，我们等你~" />
          )}
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  tip: {
    paddingHorizontal: PreDimens.p30,
    paddingVertical: PreDimens.p16,
    color: PreColors.Orange.orange_4,
    backgroundColor: PreColors.Orange.orange_12,
  },
  card: { marginBottom: PreDimens.p20, paddingTop: PreDimens.p8 },
  waybill: {
    borderTopWidth: PreDimens.PIXEL,
    borderBottomWidth: PreDimens.PIXEL,
    borderColor: PreColors.line,
  },
  newest: { flexDirection: 'row', gap: PreDimens.p20, paddingVertical: PreDimens.p24 },
  truck: { width: PreDimens.p40, height: PreDimens.p40 },
});

export default Page({ name: '所有物流' })(MultiDeliverysPage);
