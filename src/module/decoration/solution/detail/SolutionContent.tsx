/*
 * Puts the scrolling body of a solution page together: the header, the tabs that stick to the top,
 * and one section per space. The solution comes from the caller, while the sections and the
 * draft's state come from the shared store. `useSpaceScroll` ties the parts together: the header
 * and the sections report their heights to it, and it supplies the current tab, the tab change and
 * the action of the floating tip. Taps that lead to other pages go through the helpers in
 * `entries`.
 */
import { Gradually } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import { useCallback, useMemo } from 'react';
import { Image, ScrollView, StyleSheet } from 'react-native';
import { DebouncedTouchable } from '@/component/press';
import type { Id } from '@/services';
import { DraftError } from '../../decorate/DecorateConst';
import { checkBedFitWithDraftSync } from '../../decorate/draft/bedFit';
import { getSpaceImageTaskStatus, getSpaceNameList } from '../../decorate/SolutionApi';
import type { Solution } from '../../decorate/types';
import { DecorateImages } from '../../res/DecorateImages';
import { SolutionDetailHeader } from '../header/SolutionDetailHeader';
import { SpaceTabHeader } from '../header/SpaceTabHeader';
import { useSolution } from '../solutionStore';
import { SolutionSpaceSection } from '../spaces/SolutionSpaceSection';
import { gotoDecorateSelectionPage, isChangeable, openVisualSelection, showNewBigImages } from './entries';
import type { SolutionPage } from './useSolutionPage';
import { useSpaceScroll } from './useSpaceScroll';

interface SolutionContentProps {
  page: SolutionPage;
  solution: Solution;
  onOffset(y: number): void;
}

/** The header, the sticky tabs and a section for each space. */
export function SolutionContent({ page, solution, onOffset }: SolutionContentProps) {
  const isFull = page.kind === 'full';
  const sections = useSolution((state) => state.productData);
  // Both conditions are needed: without the full kind or a changeable solution the sections get no
  // `entries`, and so no callbacks that lead to the selection pages.
  const canChange = useSolution(isChangeable) && isFull;
  // The draft is passed on only while the store's error is a bed misfit. In any other state this
  // is undefined, and the check below runs without a draft.
  const misfitDraft = useSolution((state) =>
    state.draftErrorCode === DraftError.bedMisfit ? state.draftData?.draftContent : undefined,
  );
  const mattressDisFitArr = useMemo(() => checkBedFitWithDraftSync(misfitDraft).spaceArr, [misfitDraft]);
  const scroll = useSpaceScroll(sections.length);

  const showBigImages = useCallback((index: number) => showNewBigImages(page, index), [page]);
  // Kept until `page` changes, so other re-renders, such as a change of tab, hand the sections the
  // same object.
  const entries = useMemo(
    () => ({
      toVisual: (roomId?: Id) => openVisualSelection(page, { roomId, source: '方案详情单空间看大图' }),
      toEditor: (roomId?: Id) => gotoDecorateSelectionPage(page, roomId),
    }),
    [page],
  );

  // The sticky index counts the children of the `ScrollView`: the header is 0 and the tabs are 1.
  // Without sections the tabs aren't rendered and index 1 would be the block of sections, so
  // nothing is made sticky then. A new child placed before the tabs would shift the index. Each
  // section's `data` must have a first item, because its id is read without a check.
  return (
    <>
      <ScrollView
        ref={scroll.scrollRef}
        stickyHeaderIndices={sections.length ? [1] : undefined}
        scrollEventThrottle={1}
        onScroll={(event) => {
          // Two listeners share the event: the caller gets just the vertical offset, while the
          // scroll hook gets the whole event.
          onOffset(event.nativeEvent.contentOffset.y);
          scroll.onScroll(event);
        }}
        onScrollBeginDrag={scroll.onDrag}
        onMomentumScrollEnd={scroll.releaseTab}
        contentContainerStyle={styles.content}
      >
        <SolutionDetailHeader
          data={solution}
          onHeight={scroll.setInfoHeight}
          showNewBigImages={showBigImages}
        />
        {sections.length > 0 && (
          <SpaceTabHeader
            tabs={getSpaceNameList(sections)}
            tabIndex={scroll.tabIndex}
            changeTab={scroll.changeTab}
            showServiceItem={isFull ? solution.serviceItemList?.length : undefined}
            // A link would begin a visit, which knows nothing of this solution.
            openServices={() => page.navigation.navigate('ServiceListPage')}
          />
        )}
        <Gradually>
          {sections.map(({ data: [item] }, index) => (
            <SolutionSpaceSection
              key={item.spaceDesignId}
              item={item}
              index={index}
              navigation={page.navigation}
              taskStatus={getSpaceImageTaskStatus(item.spaceDesignId, solution.solutionRoomDetailVoList)}
              mattressDisFitArr={mattressDisFitArr}
              setSpaceSkuListViewHeight={scroll.setSpaceSkuListViewHeight}
              entries={canChange ? entries : undefined}
            />
          ))}
        </Gradually>
      </ScrollView>
      {sections.length > 0 && (
        <DebouncedTouchable
          aria-label={scroll.tipSpace ? '查看商品' : '回到顶部'}
          onPress={scroll.tipClick}
          style={[styles.tip, isFull && styles.tipOverBar]}
        >
          <Image
            source={scroll.tipSpace ? DecorateImages.space_tip_space : DecorateImages.space_tip_top}
            style={styles.tipPicture}
          />
        </DebouncedTouchable>
      )}
    </>
  );
}

/**
 * `tipOverBar` is applied after `tip`, so on the full page its `bottom` of p120 replaces p240.
 */
const styles = StyleSheet.create({
  content: { paddingBottom: PreDimens.p80 },
  tip: { position: 'absolute', right: PreDimens.p20, bottom: PreDimens.p240 },
  tipOverBar: { bottom: PreDimens.p120 },
  tipPicture: { width: PreDimens.p150, height: PreDimens.p150 },
});
