import { NavigationBar, PageContainer } from 'dovra-design';
import { List, Picture } from 'dovra-design/core';
import { PreColors, PreDimens, PreStyles, type ScreenProps } from 'pre_box';
import { useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { usePagedList } from '@/component/list/usePagedList';
import { paramsOf } from '@/component/page/paramsOf';
import { useBack } from '@/component/useBack';
import type { Id } from '@/services';
import { Page } from '@/services/tracking';
import { staticPicture } from '../../info/staticPicture';
import { DeliveryAction } from '../DeliveryAction';
import type { Broadcasts } from '../DeliveryService';
import { BroadcastDayRow } from './BroadcastDayRow';
import { type BroadcastRow, buildRows, type DayRow } from './BroadcastRow';

export interface UserBroadcastParams {
  orderId?: Id;
}

function useBroadcasts(orderId?: Id) {
  const [header, setHeader] = useState<Broadcasts>({});
  /** By page: a stage goes on from one page to the next. */
  const lastRows = useRef<(BroadcastRow | undefined)[]>([]).current;
  const fetchPage = async (pageNo: number) => {
    const payload = await DeliveryAction.queryOrderRoadworkBroadcastList(orderId, pageNo);
    const rows = buildRows(payload.roadworkBroadcastStage ?? [], lastRows[pageNo - 1]);
    lastRows[pageNo] = rows.at(-1);
    setHeader(payload);
    return { rows, totalCount: payload.totalCount };
  };
  // A day that a newer one has moved to the next page comes once.
  const options = { endsBy: 'totalCount', keyOf: (row: BroadcastRow) => JSON.stringify(row) } as const;
  return { header, ...usePagedList(fetchPage, [orderId], options) };
}

function UserBroadcastPage(props: ScreenProps<UserBroadcastParams>) {
  const { navigation } = props;
  const { orderId } = paramsOf<UserBroadcastParams>(props);
  const list = useBroadcasts(orderId);
  const back = useBack({ navigation }, { to: 'pop' });

  const openDay = (day: DayRow) => {
    const detailArr = list.data.filter((row) => row.type === 1);
    navigation.navigate('UserBroadcastDetailPage', { detailArr, detailArrIndex: detailArr.indexOf(day) });
  };
  const isComplete = list.pagesLoaded > 0 && !list.hasMore;
  const footer = list.isLoadingMore ? '正在加载更多数据...' : isComplete && '没有更多数据了';

  return (
    <View style={PreStyles.container}>
      <NavigationBar title="施工播报" onLeftClick={back} />
      <PageContainer indicator={list.pagesLoaded ? null : list} onIndicatorPress={list.retry}>
        <List
          data={list.data}
          keyExtractor={(_, index) => String(index)}
          renderRow={(item, index) =>
            item.type === 0 ? (
              <StageBand name={item.statusName} isFirst={index === 0} />
            ) : (
              <BroadcastDayRow day={item} onPress={() => openDay(item)} />
            )
          }
          ListHeaderComponent={<Header {...list.header} />}
          ListEmptyComponent={NoBroadcasts}
          ListFooterComponent={
            list.didLoadMoreFail ? (
              <Text role="button" onPress={() => list.loadMore()} style={styles.footer}>
                加载失败，点击重试
              </Text>
            ) : (
              <Text style={styles.footer}>{footer}</Text>
            )
          }
          onEndReached={() => list.loadMore()}
          onEndReachedThreshold={0.1}
          windowSize={300}
          removeClippedSubviews={false}
        />
      </PageContainer>
    </View>
  );
}

const Header = ({ projectManagerName, statusName, workDays }: Broadcasts) => (
  <View style={styles.header}>
    <View style={styles.facts}>
      <Text style={styles.label}>
        项目监理: <Text style={styles.value}>{projectManagerName}</Text>
      </Text>
      <Text style={styles.label}>
        当前处于: <Text style={styles.value}>{statusName}</Text>
      </Text>
    </View>
    <View style={PreStyles.line} />
    <Text style={styles.total}>
      已施工<Text style={styles.days}> {workDays || 0} </Text>天
    </Text>
  </View>
);

const StageBand = ({ name, isFirst }: { name?: string | null; isFirst?: boolean }) => (
  <Text style={[styles.band, !isFirst && styles.laterBand]}>{name}</Text>
);

const NoBroadcasts = () => (
  <View>
    <StageBand name="开工交底" isFirst />
    <Picture
      fallback={null}
      source={{ uri: staticPicture('broadcast_empty.png') }}
      style={styles.emptyPicture}
    />
    <Text numberOfLines={2} style={styles.emptyText}>
      在这里你可以看见前一天工地的施工情况，明天记得来
    </Text>
  </View>
);

const styles = StyleSheet.create({
  header: {
    paddingHorizontal: PreDimens.p30,
    borderBottomWidth: PreDimens.p20,
    borderColor: PreColors.grey_10,
  },
  facts: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: PreDimens.p20,
    minHeight: PreDimens.p92,
  },
  label: { flexShrink: 1, fontSize: PreDimens.p26, color: PreColors.warmGrey },
  value: { color: PreColors.tvBlack4 },
  total: {
    paddingVertical: PreDimens.p24,
    textAlign: 'center',
    fontWeight: 'bold',
    fontSize: PreDimens.p30,
    color: PreColors.tvBlack4,
  },
  days: { fontSize: PreDimens.p48, color: PreColors.Orange.orange_4 },
  band: {
    paddingHorizontal: PreDimens.p30,
    paddingVertical: PreDimens.p18,
    marginBottom: PreDimens.p24,
    fontWeight: 'bold',
    fontSize: PreDimens.p28,
    color: PreColors.tvBlack4,
    backgroundColor: PreColors.Orange.orange_12,
  },
  laterBand: { marginTop: PreDimens.p20 },
  emptyPicture: { width: 150, height: 150, marginTop: PreDimens.p80, alignSelf: 'center' },
  emptyText: {
    marginTop: PreDimens.p24,
    paddingHorizontal: PreDimens.p140,
    textAlign: 'center',
    lineHeight: PreDimens.p40,
    fontSize: PreDimens.p26,
    color: PreColors.warmGrey,
  },
  footer: {
    minHeight: PreDimens.p100,
    padding: PreDimens.p30,
    textAlign: 'center',
    fontSize: PreDimens.p24,
    color: PreColors.warmGrey,
  },
});

export default Page({ name: '施工播报列表页' })(UserBroadcastPage);
