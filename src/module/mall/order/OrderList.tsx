/*
 * Lists the sample orders as cards, each with its status, goods, amount paid and buttons. The
 * goods part picks its layout by the number of products: order 1001 with three gets a strip, 1002
 * with one gets a full row.
 */
import { PreDimens } from 'pre_box';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { FocusPageContainer } from '@/component/page/FocusPageContainer';
import { looks } from '@/shared/goodsOrder/looks';
import { OrderButtons, OrderProducts } from './parts';
import { OrderStatus, type SampleProduct, sampleOrders } from './sampleOrders';

/**
 * Typed with undefined because an order carries its status as a plain number; a status without an
 * entry here leaves the text blank.
 */
const statusTexts: Record<number, string | undefined> = {
  [OrderStatus.canceld]: '已取消',
  [OrderStatus.completed]: '已完成',
};

const MallOrderItem = ({
  status,
  products,
  total,
}: {
  status: number;
  products: SampleProduct[];
  total: number;
}) => (
  <View style={[looks.card, styles.card]}>
    <View style={looks.spread}>
      <Text style={looks.title}>艺术品</Text>
      <Text style={[looks.text, looks.amber]}>{statusTexts[status]}</Text>
    </View>
    <OrderProducts products={products} />
    <Text style={[looks.text, styles.total]}>实付款: ¥{total}</Text>
    <View style={styles.buttons}>
      <OrderButtons />
    </View>
  </View>
);

/**
 * Order ids serve as React keys and have to be unique. The spread also passes fields the card
 * doesn't read, such as the category.
 */
export default function OrderList() {
  return (
    <FocusPageContainer title="我的订单" style={looks.page}>
      <ScrollView contentContainerStyle={looks.listEnd}>
        {sampleOrders.map((order) => (
          <MallOrderItem key={order.id} {...order} />
        ))}
      </ScrollView>
    </FocusPageContainer>
  );
}

const styles = StyleSheet.create({
  card: { paddingVertical: PreDimens.p24 },
  total: { textAlign: 'right' },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: PreDimens.p20, marginTop: PreDimens.p20 },
});
