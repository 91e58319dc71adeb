/*
 * Ties a strip of room tabs to a scrolling list of goods, in both directions. The rooms come from
 * the shared solution store, so it must be filled before this page opens. Rows report their
 * heights into a ref, and the offsets computed from them serve both a tab's jump and the mark that
 * follows a scroll.
 */
import { PreStyles, type ScreenProps } from 'pre_box';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { Title } from '@/component/title';
import { useBack } from '@/component/useBack';
import type { Id } from '@/services';
import { isAtEnd, sectionOffsets } from '../../solution/detail/useSpaceScroll';
import { useSolution } from '../../solution/solutionStore';
import { CaseSkuSections } from './CaseSkuSections';
import { CaseSpaceTabs } from './CaseSpaceTabs';
import { getNewProductList, sectionAt } from './caseRooms';

/** Shows the goods of the case that the detail page has loaded. */
export default function OptDNACaseDetailSkuListPage(props: ScreenProps) {
  const back = useBack(props, { to: 'pop' });
  const productData = useSolution((state) => state.productData);
  // Memoised because the filter returns a new array each time, which would defeat the memo of the
  // goods below.
  const rooms = useMemo(() => getNewProductList(productData) ?? [], [productData]);
  const [tabIndex, setTabIndex] = useState<Id>(0);
  const list = useRef<ScrollView>(null);
  const heights = useRef<number[]>([]);
  // A short last room can't reach the top, so following a jump would take the mark off the tapped tab.
  const followsScroll = useRef(true);

  useEffect(() => setTabIndex((marked) => productData[0]?.spaceDesignId ?? marked), [productData]);
  const onHeight = useCallback((position: number, height: number) => {
    heights.current[position] = height;
  }, []);

  const tops = () => sectionOffsets(0, heights.current, rooms.length);
  // Above the first section the position is -1; no room is found there and the earlier mark stays.
  const mark = (position: number) => setTabIndex((marked) => rooms[position]?.spaceDesignId || marked);
  const jumpTo = (position: number) => {
    // Must come before scrollTo, whose scroll events would otherwise move the mark. The next drag
    // by hand turns following on again.
    followsScroll.current = false;
    mark(position);
    list.current?.scrollTo({ y: tops()[position], animated: false });
  };

  return (
    <View style={PreStyles.container}>
      <Title title="商品清单" onLeftClick={back} />
      <CaseSpaceTabs rooms={rooms} tabIndex={tabIndex} onTab={jumpTo} />
      <ScrollView
        ref={list}
        scrollEventThrottle={16}
        onScrollBeginDrag={() => {
          followsScroll.current = true;
        }}
        onScroll={({ nativeEvent }) => {
          if (!followsScroll.current) return;
          mark(isAtEnd(nativeEvent) ? rooms.length - 1 : sectionAt(nativeEvent.contentOffset.y, tops()));
        }}
      >
        <CaseSkuSections rooms={rooms} navigate={props.navigation.navigate} onHeight={onHeight} />
      </ScrollView>
    </View>
  );
}
