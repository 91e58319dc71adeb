import { PageContainer } from 'dovra-design';
import { PreDimens, PreListView, type ScreenProps } from 'pre_box';
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useLoad } from '@/component/load';
import { DebouncedTouchable } from '@/component/press';
import { ask, type Id } from '@/services';
import { TrackingApi } from '@/services/tracking';
import { looks } from '@/shared/goodsOrder/looks';
import { DeliveryBar } from './DeliveryBar';
import {
  type DeliveryGroup,
  queryProductListByOrderId,
  restructuringProductListByStatus,
} from './DeliveryProgressApi';
import { DeliveryRoomSection } from './DeliveryRoomSection';
import { DeliveryTabBar } from './DeliveryTabBar';

export interface SoftProgressParams {
  orderId?: Id;
  /** Passed by some openers, but unused. */
  localFrom?: string;
  softTotal?: number;
  softFinishNum?: number;
}

async function loadGroups(orderNum: Id) {
  const params = { orderNum, softProductStatus: null, hardProductStatus: null };
  const products = await ask(queryProductListByOrderId, params, { mayBeEmpty: true });
  return products && restructuringProductListByStatus(products);
}

export default function SoftProgressPage({ navigation, screenProps }: ScreenProps<SoftProgressParams>) {
  const orderId = navigation.state.params?.orderId ?? (screenProps?.orderId as Id);
  const {
    status,
    data: groups = [],
    retry,
  } = useLoad(() => loadGroups(orderId), [orderId], {
    isEmpty: (loaded) => !loaded.length,
    failure: () => ({ status: 'business_error' }),
  });
  const [chosen, setChosen] = useState({ group: 0, tab: 0 });
  useEffect(() => void TrackingApi.trackViewScreen('商品物流信息列表页面', {}), []);
  const tabs = groups[chosen.group]?.tabs ?? [];

  const groupLabel = ({ label }: DeliveryGroup, group: number) => (
    <DebouncedTouchable key={label} disabled={groups.length < 2} onPress={() => setChosen({ group, tab: 0 })}>
      <Text style={[styles.group, group === chosen.group ? styles.chosen : looks.grey]}>{label}</Text>
    </DebouncedTouchable>
  );

  return (
    <View style={looks.page}>
      <DeliveryBar
        navigation={navigation}
        titleView={<View style={styles.groups}>{groups.map(groupLabel)}</View>}
      />
      <PageContainer indicator={status} onIndicatorPress={retry}>
        <DeliveryTabBar
          tabs={tabs}
          activeTab={chosen.tab}
          goToPage={(tab) => setChosen({ ...chosen, tab })}
        />
        <View style={looks.page}>
          <PreListView
            key={`${chosen.group} ${chosen.tab}`}
            data={tabs[chosen.tab]?.data}
            renderRow={(room) => (
              <DeliveryRoomSection room={room} orderId={orderId} navigation={navigation} />
            )}
          />
        </View>
      </PageContainer>
    </View>
  );
}

const styles = StyleSheet.create({
  groups: { flexDirection: 'row', justifyContent: 'center' },
  group: { paddingHorizontal: PreDimens.p36, paddingVertical: PreDimens.p16, fontSize: PreDimens.p34 },
  chosen: { fontWeight: 'bold', color: looks.title.color },
});
