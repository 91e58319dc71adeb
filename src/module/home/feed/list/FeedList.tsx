import { Dimens, RefreshLayout } from 'dovra-design';
import { type Ref, useImperativeHandle, useMemo, useRef } from 'react';
import { Animated, SectionList, StyleSheet, View } from 'react-native';
import { EventFunc } from '@/services/tracking';
import type { FeedMessage, StoreInfo } from '../../model/FeedMessage';
import { homeMessageDataAdaptor } from '../../model/homeAdaptors';
import { CoreOperationArea } from '../core/CoreOperationArea';
import { SkipBroken } from '../SkipBroken';
import { NewRecommendTip } from '../tips/NewRecommendTip';
import { home, useHome } from '../useHome';
import { FeedCard, type FeedCardProps, SHOP } from './FeedCard';
import { FeedCategoryTabs } from './FeedCategoryTabs';
import { FeedFooter } from './FeedFooter';
import { FeedSkeleton } from './FeedSkeleton';
import { useShownList } from './useShownList';

export interface FeedList {
  scrollToTop(): void;
  finishRefresh(): void;
}

interface Row {
  key: string;
  source: FeedMessage | StoreInfo;
  card: FeedCardProps;
}

const shopTab = 1;

/** Cards keep their keys when others come in before them; the service may send one twice, on two pages. */
function withKeys(rows: Omit<Row, 'key'>[]): Row[] {
  const counts = new Map<unknown, number>();
  return rows.map((row) => {
    const id = 'messageNum' in row.source ? row.source.messageNum : undefined;
    const count = (counts.get(id) ?? 0) + 1;
    counts.set(id, count);
    return { ...row, key: `${id}-${count}` };
  });
}

const messageRow = (message: FeedMessage, index: number) => {
  const { data: date, ...card } = homeMessageDataAdaptor(index, message);
  const { animation } = message;
  return { source: message, card: { ...card, date, animation, cardCategory: index } };
};

const shopRow = (shop: StoreInfo) => ({
  source: shop,
  card: {
    cardCategory: SHOP,
    content: shop.storeName,
    subContent: shop.storeAddress,
    storeInfo: { storeId: shop.storeId, phoneNum: shop.storeManager?.mobile },
  },
});

function chooseTab(index: number) {
  home.setTabIndex(index);
  EventFunc({ name: '点击首页分类', id: 'action_homePage_click_category' })({ index });
}

function refresh() {
  home.setIsRefreshing(true);
  home.queryUserHouseList(true);
}

const Separator = () => <View style={styles.separator} />;
const listHeader = (
  <>
    <CoreOperationArea />
    <NewRecommendTip />
  </>
);

/** The core operation card, and under it the feed of the selected category. */
export function FeedList({ scrollY, ref }: { scrollY: Animated.Value; ref?: Ref<FeedList> }) {
  const { isRefreshing, orderId, extraData, tabIndex, isThird, storeInfo } = useHome(
    'isRefreshing',
    'orderId',
    'extraData',
    'tabIndex',
    'isThird',
    'storeInfo',
  );
  const { index, messages, hasMore } = useShownList();
  const isShopTab = isThird && tabIndex === shopTab;
  const rows = useMemo(
    () =>
      withKeys(isShopTab ? storeInfo.map(shopRow) : messages.map((message) => messageRow(message, index))),
    [isShopTab, storeInfo, messages, index],
  );

  const list = useRef<SectionList<Row>>(null);
  const pull = useRef<RefreshLayout>(null);
  useImperativeHandle(ref, () => ({
    scrollToTop: () => list.current?.getScrollResponder()?.scrollTo({ y: 0, animated: true }),
    finishRefresh: () => pull.current?.finishRefresh(),
  }));

  return (
    <SectionList
      ref={list}
      sections={rows.length ? [{ data: rows }] : []}
      extraData={extraData}
      initialNumToRender={3}
      stickySectionHeadersEnabled
      showsVerticalScrollIndicator={false}
      onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], {
        useNativeDriver: false,
      })}
      scrollEventThrottle={16}
      onEndReachedThreshold={0.2}
      onEndReached={() => {
        if (hasMore) home.getMessageFlowListMore({ orderId });
      }}
      refreshControl={
        <RefreshLayout
          ref={pull}
          headerStyle={RefreshLayout.HeaderStyles.GIF_HOME}
          pullHeight={64}
          refreshing={isRefreshing}
          onRefresh={refresh}
        />
      }
      ListHeaderComponent={listHeader}
      renderSectionHeader={() => (
        <FeedCategoryTabs show currentIndex={tabIndex} isThird={isThird} onPress={chooseTab} />
      )}
      renderItem={({ item: { source, card } }) => (
        <SkipBroken of={source}>
          <FeedCard {...card} />
        </SkipBroken>
      )}
      ItemSeparatorComponent={tabIndex === 0 ? Separator : null}
      ListFooterComponent={FeedFooter}
      ListEmptyComponent={FeedSkeleton}
      style={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  separator: { height: Dimens.PIXEL, marginHorizontal: Dimens.p30, backgroundColor: '#EDE9E4' },
});
