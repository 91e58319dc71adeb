/*
 * Splits the order into the parts each card needs and stacks the cards in one scroll view. The
 * order id is read once and shared, and refund requests from the last card go up to the parent.
 */
import { type Navigation, PreDimens } from 'pre_box';
import { ScrollView, StyleSheet } from 'react-native';
import { ActivityComponent } from '../../promotion/ActivityComponent';
import type { FamilyOrderDetail } from '../FamilyOrderDetail';
import { OrderDeliveryCard } from './OrderDeliveryCard';
import { OrderDesignCard } from './OrderDesignCard';
import { OrderInfoCard } from './OrderInfoCard';
import { OrderUserCard } from './OrderUserCard';

interface OrderCardListProps {
  orderData: FamilyOrderDetail;
  navigation: Pick<Navigation, 'navigate' | 'push'>;
  handleShowRefund(isMigration: boolean): void;
}

export function OrderCardList({ orderData, navigation, handleShowRefund }: OrderCardListProps) {
  const { orderInfo, houseInfoResponseVo: house, solutionInfo, deliveryNode } = orderData;
  // An empty string stands in for a missing id, so the cards below need not handle undefined.
  const orderId = orderInfo?.orderId ?? '';
  // The delivery card needs a node list and an offlineMode that is not above 0; a missing mode
  // counts as 0. An empty list still shows the card, with its title and no nodes.
  return (
    <ScrollView contentContainerStyle={styles.column}>
      <OrderUserCard
        userInfo={orderData.userInfo}
        houseInfoResponseVo={house}
        orderId={orderId}
        navigation={navigation}
      />
      <ActivityComponent
        data={orderData.promotionInfo}
        orderId={orderId}
        obj={{ paidMoney: orderInfo?.paidAmount, actualPayMent: solutionInfo?.finalOrderPrice }}
        navigation={navigation}
      />
      <OrderDesignCard
        solutionInfo={solutionInfo}
        orderInfo={orderInfo}
        houseInfo={house}
        navigation={navigation}
      />
      {deliveryNode && !((orderInfo?.offlineMode ?? 0) > 0) ? (
        <OrderDeliveryCard deliveryNode={deliveryNode} />
      ) : null}
      <OrderInfoCard
        orderInfo={orderInfo}
        orderRefundInfo={orderData.orderRefundInfo}
        handleShowRefund={handleShowRefund}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ column: { paddingBottom: PreDimens.p30 } });
