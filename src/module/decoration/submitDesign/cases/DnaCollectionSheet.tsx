import '../models';
import { ActionSheet, RefreshListView } from 'dovra-design';
import { PreColors, PreDimens } from 'pre_box';
import { type Ref, useCallback, useImperativeHandle, useRef } from 'react';
import { StyleSheet, Text } from 'react-native';
import { usePageScope } from '@/component/page';
import { CASE_ROW_HEIGHT } from '../../designCase/components/CaseCard';
import type { DnaCaseItem } from '../../designCase/DnaCaseItem';
import { useStore, useVisitStore } from '../../store';
import { BackToTop } from '../components/BackToTop';
import { BOTTOM_BAR_HEIGHT, CHOSEN_BAR_HEIGHT, looks } from '../components/demandLooks';
import { useListScroll } from '../components/listScroll';
import { NoCases } from '../components/NoCases';
import { SheetHeading } from '../components/SheetHeading';
import { useVideoStop } from './useVideoStop';
import { WizardCaseCard } from './WizardCaseCard';

/** The collected cases, which load anew at each opening. */
export function DnaCollectionSheet({ modalRef }: { modalRef: Ref<ActionSheet> }) {
  const model = useVisitStore().dispatch.theThirdEasyStepModel;
  const { collectionList, isCollectionLoading, hasCollectionFailed, soldOutNum, dnaId } = useStore(
    (root) => root.theThirdEasyStepModel,
  );
  const sheet = useRef<ActionSheet>(null);
  const scope = usePageScope();
  const scroll = useListScroll();
  useVideoStop(scroll, 'collectionList');

  const close = () => sheet.current?.close();
  useImperativeHandle(modalRef, () => ({
    close,
    open() {
      scroll.forget();
      model.videoDidEndPlay();
      model.queryUserDnaCollectList();
      model.queryUserDnaCollectStatusList();
      sheet.current?.open();
    },
  }));

  const renderItem = useCallback(
    (row: { item: DnaCaseItem; index: number }) => {
      const bringIntoView = (index: number) =>
        scope.after(100, () => {
          if (scroll.offset() > PreDimens.p268) scroll.scrollTo(CASE_ROW_HEIGHT * index - PreDimens.p70);
        });
      return <WizardCaseCard {...row} list="collectionList" onPlay={bringIntoView} />;
    },
    [scope, scroll],
  );

  return (
    <ActionSheet ref={sheet} swipeToClose={false} onClosed={model.videoDidEndPlay} style={looks.tallSheet}>
      <SheetHeading title="我的收藏 - 选择全屋效果" onClose={close} />
      <RefreshListView
        flatListRef={scroll.list}
        data={collectionList}
        keyExtractor={({ productId }) => String(productId)}
        renderItem={renderItem}
        refreshing={false}
        onRefresh={() => model.queryUserDnaCollectList()}
        onEndReached={() => model.getNextCollectionPage()}
        onEndReachedThreshold={0.5}
        onScroll={scroll.onScroll}
        onLayout={scroll.restore}
        ListEmptyComponent={
          isCollectionLoading ? null : <NoCases text="暂未收藏设计案例" hasFailed={hasCollectionFailed} />
        }
        ListFooterComponent={
          soldOutNum > 0 ? (
            <Text style={[looks.note, styles.soldOut]}>——— 还有{soldOutNum}个收藏案例已下架 ———</Text>
          ) : null
        }
        style={styles.list}
        contentContainerStyle={{ paddingBottom: BOTTOM_BAR_HEIGHT + (dnaId ? CHOSEN_BAR_HEIGHT : 0) }}
      />
      {collectionList.length > 0 && <BackToTop scroll={scroll} />}
    </ActionSheet>
  );
}

const styles = StyleSheet.create({
  list: { backgroundColor: PreColors.gray_five },
  soldOut: { padding: PreDimens.p40, textAlign: 'center' },
});
