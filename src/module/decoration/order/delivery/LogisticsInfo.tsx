import { PageContainer } from 'dovra-design';
import { PreColors, PreDimens, type ScreenProps } from 'pre_box';
import { Fragment, useEffect } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import type { HomeHouseInfo } from '@/component/common/house/HomeHouseInfo';
import { CacheStorage } from '@/component/common/storage/CacheStorage';
import { useLoad } from '@/component/load';
import { ask, type Id, listOf } from '@/services';
import { TrackingApi } from '@/services/tracking';
import { colors, looks } from '@/shared/goodsOrder/looks';
import { DecorationHomeImages } from '../../res/DecorationHomeImages';
import { TimelineRow } from '../logistics/TimelineRow';
import { DeliveryBar } from './DeliveryBar';
import { DeliveryProduct, type ShownProduct } from './DeliveryProduct';
import {
  queryProductLogistics,
  restructuringLogisticsInfo,
  type TrackLine,
  type TrackNode,
} from './DeliveryProgressApi';
import { deliveryAddress } from './deliveryAddress';

export interface LogisticsInfoParams extends ShownProduct {
  orderId?: Id;
  skuId?: Id;
  superKey?: string;
  productStatusStr?: string;
}

export default function LogisticsInfo({ navigation }: ScreenProps<LogisticsInfoParams>) {
  const { orderId, skuId, superKey, productStatusStr, ...product } = navigation.state.params ?? {};
  const {
    status,
    data: track,
    retry,
  } = useLoad(
    () => ask(queryProductLogistics, { orderNum: orderId, superKey, skuId }, { mayBeEmpty: true }),
    [],
    { failure: () => ({ status: 'business_error' }) },
  );
  const { data: stored } = useLoad(() => CacheStorage.get<HomeHouseInfo>('homeHouseInfo'));
  useEffect(() => void TrackingApi.trackViewScreen('商品物流信息详情页面', {}), []);

  return (
    <View style={looks.page}>
      <DeliveryBar navigation={navigation} title="物流信息" />
      <PageContainer indicator={status} onIndicatorPress={retry}>
        <ScrollView style={looks.page}>
          <DeliveryProduct {...product}>
            <Text style={[looks.text, styles.status]}>{productStatusStr}</Text>
          </DeliveryProduct>
          <Track address={deliveryAddress(stored, orderId)} nodes={listOf(track?.logistics)} />
        </ScrollView>
      </PageContainer>
    </View>
  );
}

const DateColumn = ({ date, isCurrent }: { date?: string; isCurrent?: boolean }) => (
  <Text style={[looks.note, styles.date, isCurrent && styles.current]}>{date?.replaceAll(' ', '\n')}</Text>
);

function Track({ address, nodes }: { address: string; nodes: TrackNode[] }) {
  const rail = <View style={styles.rail} />;

  function nodeRows(node: TrackNode, index: number) {
    const isCurrent = index === 0;
    const line = index < nodes.length - 1 && rail;
    const lineRow = ({ logPersonTime, logDesc }: TrackLine, key: number) => (
      <TimelineRow
        key={key}
        lead={<DateColumn date={logPersonTime} />}
        icon={DecorationHomeImages.point}
        iconSize={PreDimens.p14}
        line={line}
      >
        <Text style={looks.note}>{logDesc}</Text>
      </TimelineRow>
    );
    return (
      <Fragment key={index}>
        <TimelineRow
          lead={<DateColumn date={node.statusDate} isCurrent={isCurrent} />}
          icon={isCurrent ? DecorationHomeImages.success_active : DecorationHomeImages.success}
          iconSize={PreDimens.p40}
          line={line}
        >
          <Text style={[looks.title, !isCurrent && looks.grey]}>{node.statusName}</Text>
          <Text style={[looks.note, isCurrent && styles.current]}>{node.describe}</Text>
        </TimelineRow>
        {restructuringLogisticsInfo(node.trackLogGoodsVoList).map(lineRow)}
      </Fragment>
    );
  }

  return (
    <View style={[looks.block, styles.track]}>
      {address ? (
        <TimelineRow
          lead={<DateColumn />}
          icon={DecorationHomeImages.address}
          iconSize={PreDimens.p40}
          line={rail}
        >
          <Text style={looks.text}>{address}</Text>
        </TimelineRow>
      ) : null}
      {nodes.map(nodeRows)}
    </View>
  );
}

const styles = StyleSheet.create({
  status: { color: colors.link },
  track: { marginVertical: PreDimens.p20, paddingTop: PreDimens.p40 },
  date: { width: PreDimens.p130, paddingBottom: PreDimens.p20, textAlign: 'right', fontSize: PreDimens.p22 },
  current: { color: PreColors.tvBlack },
  rail: { flex: 1, width: 1, backgroundColor: '#FFE7BA' },
});
