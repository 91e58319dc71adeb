import { nativeDriver } from '@kelvra/platform';
import { Dimens, RefreshLayout } from 'dovra-design';
import { useEndReached } from 'dovra-design/core';
import { type Ref, useEffect, useImperativeHandle, useMemo, useRef } from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  SectionList,
  StyleSheet,
  View,
} from 'react-native';
import { EventFunc } from '@/services/tracking';
import { CoreOperationArea } from '../core/CoreOperationArea';
import { feedColors } from '../feedColors';
import { SkipBroken } from '../SkipBroken';
import { NewRecommendTip } from '../tips/NewRecommendTip';
import { home, useHome } from '../useHome';
import { FeedCard } from './FeedCard';
import { FeedCategoryTabs } from './FeedCategoryTabs';
import { FeedFooter } from './FeedFooter';
import { FeedSkeleton } from './FeedSkeleton';
import { type FeedRow, messageRows, shopRows } from './feedRows';
import { useShownList } from './useShownList';

export interface FeedList {
  scrollToTop(): void;
  finishRefresh(): void;
}

/** Where the partner shops stand among the tabs. */
const SHOP_TAB = 1;

function refresh() {
  home.setIsRefreshing(true);
  home.queryUserHouseList(true);
}

// A scroll event reaches the native driver only from an animated list.
const AnimatedSectionList = nativeDriver
  ? (Animated.createAnimatedComponent(SectionList) as unknown as typeof SectionList)
  : SectionList;

const Separator = () => <View style={styles.separator} />;

/** The core operation card, and under it the feed of the selected category. */
export function FeedList({ scrollY, ref }: { scrollY: Animated.Value; ref?: Ref<FeedList> }) {
  const { isRefreshing, orderId, customerHouseId, extraData, tabIndex, isThird, storeInfo } = useHome(
    'isRefreshing',
    'orderId',
    'customerHouseId',
    'extraData',
    'tabIndex',
    'isThird',
    'storeInfo',
  );
  const { feedMessage } = useHome('feedMessage');
  const { index, messages, hasMore } = useShownList();
  const isShopTab = isThird && tabIndex === SHOP_TAB;
  const rows = useMemo(
    () => (isShopTab ? shopRows(storeInfo) : messageRows(messages, index)),
    [isShopTab, storeInfo, messages, index],
  );

  // An empty category keeps the bar: there is no other way back to the rest.
  const hasCategoryBar = tabIndex !== 0 || feedMessage.some((messages) => messages.length > 0);

  const list = useRef<SectionList<FeedRow>>(null);
  const pull = useRef<RefreshLayout>(null);
  useImperativeHandle(ref, () => ({
    scrollToTop: () => scrollTo(0, true),
    finishRefresh: () => pull.current?.finishRefresh(),
  }));

  const offset = useRef(0);
  const headerHeight = useRef(0);
  const scrollTo = (y: number, animated: boolean) =>
    list.current?.getScrollResponder()?.scrollTo({ y, animated });
  // Another house, another page.
  // biome-ignore lint/correctness/useExhaustiveDependencies: only the house counts
  useEffect(() => {
    if (offset.current) scrollTo(0, false);
  }, [customerHouseId]);

  const end = useEndReached({
    onEndReached() {
      if (hasMore) home.getMessageFlowListMore({ orderId });
    },
  });

  const chooseTab = (tab: number) => {
    home.setTabIndex(tab);
    EventFunc({ name: '点击首页分类', id: 'action_homePage_click_category' })({ index: tab });
    // Another list starts at its top.
    if (offset.current > headerHeight.current) scrollTo(headerHeight.current, false);
  };

  return (
    <AnimatedSectionList
      ref={list}
      sections={hasCategoryBar ? [{ data: rows }] : []}
      extraData={extraData}
      initialNumToRender={3}
      stickySectionHeadersEnabled
      showsVerticalScrollIndicator={false}
      onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], {
        useNativeDriver: nativeDriver,
        listener: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
          offset.current = nativeEvent.contentOffset.y;
        },
      })}
      scrollEventThrottle={16}
      onEndReachedThreshold={0.2}
      {...end}
      refreshControl={
        <RefreshLayout
          ref={pull}
          headerStyle={RefreshLayout.HeaderStyles.GIF_HOME}
          pullHeight={64}
          refreshing={isRefreshing}
          onRefresh={refresh}
        />
      }
      ListHeaderComponent={
        <View
          onLayout={({ nativeEvent }) => {
            headerHeight.current = nativeEvent.layout.height;
          }}
        >
          <CoreOperationArea />
          <NewRecommendTip />
        </View>
      }
      renderSectionHeader={() => (
        <FeedCategoryTabs show currentIndex={tabIndex} isThird={isThird} onPress={chooseTab} />
      )}
      renderItem={({ item: { source, card } }) => (
        <SkipBroken of={source}>
          <FeedCard {...card} />
        </SkipBroken>
      )}
      renderSectionFooter={() => (rows.length ? null : <FeedSkeleton />)}
      ItemSeparatorComponent={tabIndex === 0 ? Separator : null}
      ListFooterComponent={FeedFooter}
      ListEmptyComponent={FeedSkeleton}
      style={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  separator: { height: Dimens.PIXEL, marginHorizontal: Dimens.p30, backgroundColor: feedColors.line },
});
