/*
 * Lays out the editor: tab title, the chosen tab's content, the sheet of changes, a bottom bar and
 * the dialogs. `useSelectionEditor` opens the draft and supplies the `page` object and the
 * actions, while the chosen tab and the reading mode are read from the store. Tab content and
 * bottom bar wait for `isReady`, which is set through `page.setSuccessPage`.
 */
import { PreColors, PreDimens } from 'pre_box';
import { useCallback, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { TabTitle } from '@/component/title/TabTitle';
import { useBackAction } from '@/component/useBackAction';
import { FunNativeUtils } from '@/services';
import { EventFunc } from '@/services/tracking';
import { DecorateConst } from '../../decorate/DecorateConst';
import { DecorateService } from '../../decorate/DecorateService';
import type { DecorateParams, Space } from '../../decorate/types';
import { DecorateImages } from '../../res/DecorateImages';
import { useSolution } from '../../solution/solutionStore';
import { VisualSelectionTip } from '../dialogs/VisualSelectionTip';
import { type EditorStore, useEditor } from '../editorStore';
import { NoticeStrip } from '../NoticeStrip';
import { onVisualSelectionAction } from '../rows/softActions';
import { SelectionDetailSummary, SummarySheet } from '../SelectionDetailSummary';
import { HardSelectionTab } from '../tabs/HardSelectionTab';
import { ServiceItemsTab } from '../tabs/ServiceItemsTab';
import { SoftTabContainer } from '../tabs/SoftTabContainer';
import { EditorDialogs } from './EditorDialogs';
import { GradeDeduction } from './GradeDeduction';
import { softTabNotice, tabSwitchEvent, tabs } from './judgements';
import { SelectionPriceBar } from './SelectionPriceBar';
import { type EditorNavigation, useSelectionEditor } from './useSelectionEditor';

interface SelectionEditorViewProps {
  navigation: EditorNavigation;
  params: DecorateParams;
  /**
   * Taken into account only when the editor mounts; afterwards the store's `readingMode` decides
   * what is drawn.
   */
  opensForReading: boolean;
}

/**
 * Writes `page` and `tabSelected` together because the title follows the first and the content the
 * second. Index 1, for example, stores 1 and 'softWare', and reports 软装.
 */
function listJumpTo({ state, model }: EditorStore, page: number): void {
  const { tabSelected, type } = tabs[page];
  model.randomSetPropsData({ page, tabSelected });
  EventFunc(tabSwitchEvent(page, state))({ type });
}

/**
 * Subscribes to the whole state, so it renders on each change of the draft. Reading that state in
 * the view itself would make the title and tabs render along with it.
 */
function Changes() {
  const state = useEditor((state) => state);
  return <SelectionDetailSummary maps={state} spaceDesignList={state.data?.spaceDesignList ?? []} />;
}

export function SelectionEditorView({ navigation, params, opensForReading }: SelectionEditorViewProps) {
  const editor = useSelectionEditor(navigation, params, opensForReading);
  const { page, bedFit } = editor;
  // `solutionSelected` is reduced to a boolean, so exchanging one solution for another doesn't by
  // itself render the view.
  const { decorateClass, tabIndex, tabSelected, readingMode, draftCache, hasSolution } = useEditor(
    (state) => ({
      decorateClass: state.decorateClass,
      tabIndex: state.page,
      tabSelected: state.tabSelected,
      readingMode: state.readingMode,
      draftCache: state.draftCache,
      hasSolution: !!state.solutionSelected,
    }),
  );
  const dataType = useSolution((state) => state.dataType);
  const closeDetail = () => editor.setIsSelectionDetailShown(false);
  // With the sheet open, the back action only closes it; the next one reaches `backPressedJudge`.
  // The title's back icon goes there directly.
  useBackAction(navigation, editor.isSelectionDetailShown ? closeDetail : editor.backPressedJudge);
  // Reads the store instead of the rendered `decorateClass`: the hook's effects are declared
  // earlier and have already run `decorateInitParams` by now, while the rendered value dates from
  // before.
  useEffect(() => {
    FunNativeUtils.sendTracker(
      page.editor.state.decorateClass === DecorateConst.DecorateClass.soft ? '/软装清单' : '/商品清单',
    );
  }, [page]);

  const tip = useRef<VisualSelectionTip>(null);
  const openRoomView = useCallback(
    (space: Space) =>
      DecorateService.isToastVisualSelection((wantsTip) => {
        const open = () => onVisualSelectionAction(page, space);
        if (wantsTip === false) open();
        else tip.current?.show(open);
      }),
    [page],
  );

  // Building these elements renders nothing; only the one picked by `tabSelected` is mounted, and
  // switching tabs unmounts the previous one with its local state.
  const content = {
    hardWare: <HardSelectionTab page={page} />,
    softWare: (
      <>
        <NoticeStrip text={softTabNotice(draftCache, bedFit.spaceNameArr, dataType)} />
        <SoftTabContainer page={page} bedFitSpaceIdArr={bedFit.spaceArr} onSpaceVisualClick={openRoomView} />
      </>
    ),
    service: <ServiceItemsTab />,
  };

  // Reading mode puts the grade's deduction where the price bar would be. Outside it, the price
  // bar also needs a selected solution.
  return (
    <View style={styles.page}>
      <TabTitle
        model={decorateClass}
        page={tabIndex}
        leftText="硬装"
        rightText="软装"
        veryRightText="服务"
        jump={(index) => listJumpTo(page.editor, index)}
        leftIcon={DecorateImages.commit_request_back}
        leftIconStyle={styles.back}
        onLeftClick={editor.backPressedJudge}
      />
      <View style={styles.content}>
        {editor.isReady && content[tabSelected]}
        <SummarySheet title="选配明细" visible={editor.isSelectionDetailShown} onClose={closeDetail}>
          <Changes />
        </SummarySheet>
      </View>
      {editor.isReady &&
        (readingMode ? <GradeDeduction /> : hasSolution && <SelectionPriceBar editor={editor} />)}
      <EditorDialogs editor={editor} />
      <VisualSelectionTip ref={tip} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: PreColors.white },
  content: { flex: 1, overflow: 'hidden' },
  back: { marginLeft: PreDimens.p20, width: PreDimens.p40, height: PreDimens.p40 },
});
