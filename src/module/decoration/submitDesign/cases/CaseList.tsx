import '../models';
import { RefreshListView } from 'dovra-design';
import { PreColors } from 'pre_box';
import { type ReactElement, useCallback, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { DnaCaseItem } from '../../designCase/DnaCaseItem';
import { useStore, useVisitStore } from '../../store';
import { CHOSEN_BAR_HEIGHT } from '../components/demandLooks';
import type { ListScroll } from '../components/listScroll';
import { useVideoStop } from './useVideoStop';
import { WizardCaseCard } from './WizardCaseCard';

interface CaseListProps {
  scroll: ListScroll;
  header: ReactElement;
  showsPackages?: boolean;
  loadData(): Promise<void>;
}

export function CaseList({ scroll, header, showsPackages, loadData }: CaseListProps) {
  const model = useVisitStore().dispatch.theThirdEasyStepModel;
  const { productList, hasMore, shouldLoadMore } = useStore(
    ({ theThirdEasyStepModel: { productList, hasMore, shouldLoadMore } }) => ({
      productList,
      hasMore,
      shouldLoadMore,
    }),
  );
  const [refreshing, setRefreshing] = useState(false);
  useVideoStop(scroll, 'productList');

  const renderItem = useCallback(
    (row: { item: DnaCaseItem; index: number }) => (
      <WizardCaseCard {...row} list="productList" showsPackages={showsPackages} />
    ),
    [showsPackages],
  );
  const refresh = async () => {
    setRefreshing(true);
    await loadData();
    setRefreshing(false);
  };

  return (
    <RefreshListView
      flatListRef={scroll.list}
      data={productList}
      renderItem={renderItem}
      ListHeaderComponent={header}
      initialNumToRender={3}
      maxToRenderPerBatch={1}
      refreshing={refreshing}
      onRefresh={refresh}
      hasMore={hasMore}
      loadMore={shouldLoadMore}
      onEndReached={() => model.getNextProductPage()}
      onScroll={scroll.onScroll}
      scrollEventThrottle={16}
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({
  list: { backgroundColor: PreColors.gray_five },
  content: { paddingBottom: CHOSEN_BAR_HEIGHT },
});
