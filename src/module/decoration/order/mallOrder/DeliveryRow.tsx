import { Press } from 'dovra-design/core';
import { type Navigation, PreDimens } from 'pre_box';
import { useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { OrderService } from '@/component/common/constants/OrderService';
import { useLoad } from '@/component/load';
import { ResImages } from '@/component/res';
import { ask, listOf } from '@/services';
import { looks } from '@/shared/goodsOrder/looks';
import { LogisticsService, type TraceEntry } from '../logistics/LogisticsService';
import { TraceText } from '../logistics/TraceText';
import type { MallOrder } from './MallOrderService';
import { deliveryRowOf, isShippedArt } from './mallOrderRules';

const texts = {
  loading: '正在为您查询物流信息...',
  failed: '物流单查询异常，请稍等一段时间再进入订单查看物流信息',
};

async function newestEvent(order: MallOrder): Promise<TraceEntry | undefined> {
  const { orderId, logisticCompanyCode, logisticNum } = order;
  if (!isShippedArt(order) || !logisticCompanyCode || !logisticNum) return undefined;
  const parcel = { logisticCompanyCode, logisticNum, orderId };
  const news = await ask(LogisticsService.logistics, parcel, { mayBeEmpty: true });
  const [newest] = news?.result === false ? [] : listOf(news?.data);
  return newest ?? { context: '物流单查询暂无结果，请等待物流公司更新公司更新物流信息' };
}

/** The newest delivery news of an art order, looked up again with every load of the order. */
export function DeliveryRow({
  order,
  navigation,
}: {
  order: MallOrder;
  navigation: Pick<Navigation, 'push'>;
}) {
  const [time, setTime] = useState<string>();
  const { data: event, status } = useLoad(() => newestEvent(order), [order], {
    onSuccess: (newest) => newest?.time && setTime(newest.time),
  });
  const row = deliveryRowOf(order);
  if (!row) return null;

  const { orderId, logisticCompanyCode, logisticCompanyName, logisticNum } = order;
  const open = () =>
    row === 'single'
      ? navigation.push('DeliveryDetailPage', {
          logisticCompanyCode,
          logisticCompanyName,
          logisticNum,
          orderId,
        })
      : navigation.push('MultiDeliverysPage', { orderId });
  const summary =
    order.state === OrderService.orderState.yiwancheng
      ? '商品已签收，点击查看详情'
      : '商品正在快递中，点击查看详情';
  return (
    <Press guard={500} onPress={open} style={[looks.block, looks.spread, styles.row]}>
      <Image source={ResImages.icon_trunk} resizeMode="contain" style={styles.truck} />
      <View style={looks.fill}>
        <TraceText
          isNewest
          text={
            row === 'multi'
              ? summary
              : (event?.context ?? texts[status.endsWith('_error') ? 'failed' : 'loading'])
          }
        />
        {time ? <Text style={looks.note}>{time}</Text> : null}
      </View>
      <Image source={ResImages.icon_arrow} resizeMode="contain" style={looks.arrow} />
    </Press>
  );
}

const styles = StyleSheet.create({
  row: { marginBottom: PreDimens.p20, paddingVertical: PreDimens.p24 },
  truck: { width: PreDimens.p48, height: PreDimens.p48 },
});
