/*
 * Draws the detail page of one order, from the banner down to the costs, with the order buttons
 * fixed below the scrolling part. Everything comes from the sample order imported at the top, so
 * the page takes no props, loads nothing and has no loading or failure state. The goods and the
 * buttons are the same parts that the order list uses.
 */
import { Picture } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { FocusPageContainer } from '@/component/page/FocusPageContainer';
import { AmountLine } from '@/shared/goodsOrder/AmountLine';
import { BottomBar } from '@/shared/goodsOrder/BottomBar';
import { looks } from '@/shared/goodsOrder/looks';
import { OrderButtons, OrderProducts } from './parts';
import { sampleOrder as order } from './sampleOrders';

/**
 * Built once when the module loads, as the order is a constant. The rows appear in this order and
 * use their label as React key, so two rows must not share a label. The points are stored as a
 * positive number and get their minus sign here: 1615 + 0 - 20 gives the 1595 payable.
 */
const costs = [
  ['商品总价', `¥${order.total}`],
  ['物流费', `¥${order.logisticsCosts}`],
  ['Kel积分抵扣', `-¥${order.pointDeduction}`],
  ['应付金额', `¥${order.amountsPayable}`],
  ['已付金额', `¥${order.paid}`],
  ['下单时间', order.createTime],
  ['订单备注', order.remark],
];

export default function OrderDetail() {
  const block = [looks.block, styles.block];
  return (
    <FocusPageContainer title="我的订单" style={looks.page}>
      <ScrollView>
        <Picture source={{ uri: order.banner }} resizeMode="cover" style={styles.banner} />
        <View style={block}>
          <Text style={looks.text}>订单号: {order.id}</Text>
          <Text style={looks.text}>订单类型: {order.orderType}</Text>
        </View>
        <View style={block}>
          <View style={looks.spread}>
            <Text style={looks.text}>收货人: {order.receiver}</Text>
            <Text style={looks.text}>{order.phone}</Text>
          </View>
          <Text style={looks.text}>收货地址: {order.address}</Text>
        </View>
        <View style={block}>
          <OrderProducts products={order.products}>
            <Text style={looks.text}>¥{order.products[0].price}</Text>
            {order.customer ? (
              <>
                <Text style={[looks.note, looks.amber]}>需要特色定制</Text>
                <Text style={looks.note}>定制内容:{order.customer}</Text>
              </>
            ) : null}
          </OrderProducts>
        </View>
        <View style={block}>
          {costs.map(([label, figure]) => (
            <AmountLine key={label} label={label} figure={figure} />
          ))}
        </View>
      </ScrollView>
      <BottomBar>
        <OrderButtons />
      </BottomBar>
    </FocusPageContainer>
  );
}

/**
 * The local block style comes second in the style array, so its margin and padding win over those
 * of the shared one.
 */
const styles = StyleSheet.create({
  banner: { height: PreDimens.p240 },
  block: { marginBottom: PreDimens.p20, paddingVertical: PreDimens.p20 },
});
