import { RefreshScrollView } from 'dovra-design';
import { type Navigation, PreDimens } from 'pre_box';
import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { AppUtils } from '@/component/common/utils/AppUtils';
import { LoadView, useLoad } from '@/component/load';
import { DebouncedTouchable } from '@/component/press';
import { DecorationModuleImages } from '@/component/res';
import { listOf, ServiceError } from '@/services';
import { looks } from '@/shared/goodsOrder/looks';
import { NoOrders } from '../goods/NoOrders';
import type { MemberOrder } from '../MemberOrder';
import { WholeOrderActionService } from '../WholeOrderActionService';

/** A response without orders counts as failed, so that the list on show stays. */
async function loadOrders(): Promise<MemberOrder[]> {
  const response = await WholeOrderActionService.queryMemberList();
  const orders = listOf(response.data?.wzOrderDetailVos);
  // The service's answer names no code.
  if (!orders.length)
    throw new ServiceError(response.data ? { ...response, code: response.code ?? 1 } : response, '');
  return orders;
}

export function MemberOrderTab({ navigation }: { navigation: Pick<Navigation, 'navigate'> }) {
  const load = useLoad(loadOrders);
  const card = (order: MemberOrder, index: number) => (
    <DebouncedTouchable
      key={index}
      onPress={() => AppUtils.redirectPage(navigation, 'PlusListPage', { data: order })}
      style={[looks.card, styles.card]}
    >
      <View style={looks.spread}>
        <Text style={[looks.title, looks.fill]}>{order.orderName}</Text>
        <Text style={[looks.title, looks.amber]}>¥{order.realAmount}</Text>
      </View>
      <View style={looks.row}>
        <Image source={DecorationModuleImages.icon_orderList_time} style={styles.clock} />
        <Text style={looks.note}>订单时间 I {order.createTime}</Text>
      </View>
    </DebouncedTouchable>
  );
  const inScroll = (content: ReactNode) => (
    <RefreshScrollView
      refreshing={load.isRefreshing}
      onRefresh={load.refresh}
      contentContainerStyle={looks.listEnd}
    >
      {content}
    </RefreshScrollView>
  );
  return (
    <LoadView {...load} empty={inScroll(<NoOrders />)}>
      {(orders) => inScroll(orders.map(card))}
    </LoadView>
  );
}

const styles = StyleSheet.create({
  card: { paddingVertical: PreDimens.p30, gap: PreDimens.p20 },
  clock: { width: PreDimens.p26, height: PreDimens.p26, marginRight: PreDimens.p10 },
});
