import { Toast } from 'dovra-design';
import type { Navigation } from 'pre_box';
import { startTransition, useEffect, useMemo, useRef, useState } from 'react';
import { leavePage } from '@/component/leavePage';
import { usePageScope } from '@/component/page';
import { EventFunc } from '@/services/tracking';
import { dropPendingRedraws } from '../../decorate/actions/redrawSpace';
import { DecorateConst } from '../../decorate/DecorateConst';
import { checkBedFitWithDraftSync } from '../../decorate/draft/bedFit';
import { getHasAjustment } from '../../decorate/draft/fold';
import { hasSameRecords } from '../../decorate/draft/selectionMaps';
import type { EditorPage } from '../../decorate/models/decorateModel';
import type { DecorateParams } from '../../decorate/types';
import { useSolution } from '../../solution/solutionStore';
import { useEditor, useEditorStore } from '../editorStore';
import type { RowPage } from '../rows/RowModel';
import { checkDownSoftHardProd } from './judgements';

export type EditorNavigation = Navigation<DecorateParams>;

export interface Question {
  desc: string;
  leftText: string;
  leftAction?(): void;
  rightText: string;
  rightAction(): void;
}

export type SelectionEditor = ReturnType<typeof useSelectionEditor>;

export const pageEvent = (name: string, id: string) =>
  EventFunc({ name, id })({ page_title: '软硬装选配页' });

/** Opens the draft in `decorateModel` for the life of the page, and decides what back, undo and save do. */
export function useSelectionEditor(
  navigation: EditorNavigation,
  params: DecorateParams,
  readingMode: boolean,
) {
  const scope = usePageScope();
  const editor = useEditorStore();
  const { model } = editor;
  const [isReady, setIsReady] = useState(false);
  const [bedFit, setBedFit] = useState(() => checkBedFitWithDraftSync(null));
  const [dialog, setDialog] = useState<'question' | 'bedWarning' | 'experience'>();
  // Outlives the dialog, which would otherwise fade out empty.
  const [question, setQuestion] = useState<Question>();
  const [isSelectionDetailShown, setIsSelectionDetailShown] = useState(false);
  // The solution page shows the same pictures, so redrawn ones may only stay with a saved version.
  const [opening] = useState(() => ({ state: editor.state, isSaved: false }));

  const page = useMemo(
    (): EditorPage & RowPage => ({
      scope,
      editor,
      navigation,
      props: { navigation },
      // The lists are long, and the title bar takes presses while they render.
      setSuccessPage: () => startTransition(() => setIsReady(true)),
      checkBedFit: (records) => setBedFit(checkBedFitWithDraftSync(editor.state.data, records)),
      backPressed() {
        const saved = editor.state;
        scope.leave(() => {
          // Chosen on a page above this one, which may have been there when the save came back.
          if (!hasSameRecords(editor.state, saved)) return;
          opening.isSaved = true;
          leavePage(navigation);
        });
      },
    }),
    [navigation, scope, editor, opening],
  );

  // The store compares shallowly, so it would take any two bare maps for equal.
  const { softRecords } = useEditor((state) => ({ softRecords: state.softSelectionReplaceMap }));
  // Opening the draft checks the beds itself, except for a signed order.
  const openedSoftRecords = useRef(softRecords);
  useEffect(() => {
    if (softRecords !== openedSoftRecords.current) page.checkBedFit(softRecords);
  }, [softRecords, page]);

  function restorePictures(): void {
    const { spaceImageMap, needDrawRoomList } = opening.state;
    dropPendingRedraws(model);
    model.randomSetPropsData({ needDrawRoomList, ...(!opening.isSaved && { spaceImageMap }) });
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: opening the draft again would drop the edits
  useEffect(() => {
    model.setReadingMode(false);
    model.decorateInitParams(params);
    model.querySpaceDesignList(page);
    openedSoftRecords.current = editor.state.softSelectionReplaceMap;
    if (readingMode) model.setReadingMode(true);
    return () => {
      restorePictures();
      model.clearDecorateSelectionCache();
    };
  }, []);

  const isExperience = () => editor.state.decorateType === DecorateConst.DecorateType.virtual;
  const isChanged = () => getHasAjustment(editor.state);
  const leave = () => scope.leave(() => leavePage(navigation));
  const save = () => void model.saveSelectionDraft(page);
  const { origin } = useSolution((state) => ({ origin: state.origin }));
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs when the design was saved or loaded again
  useEffect(() => {
    if (scope.isWriting() || isChanged()) return;
    model.renewDraft(page);
    opening.state = editor.state;
  }, [origin]);
  function ask(next: Question): void {
    setQuestion(next);
    setDialog('question');
  }

  return {
    page,
    isReady,
    bedFit,
    dialog,
    question,
    closeDialog: () => setDialog(undefined),
    isSelectionDetailShown,
    setIsSelectionDetailShown,
    quitExperience: () => scope.leave(() => leavePage(navigation, { to: 'pop' })),

    backPressedJudge(): void {
      // The bed warning and the experience notice are views of the page, which gets the back key for them.
      if (dialog) setDialog(undefined);
      else if (isExperience() || !editor.state.solutionSelected || !isChanged()) leave();
      else if (!bedFit.bedFitness) setDialog('bedWarning');
      else
        ask({
          desc: '您刚才已做了选配操作，关闭页面前是否需要保存',
          leftText: '不需要',
          leftAction: leave,
          rightText: '保存并关闭',
          rightAction: save,
        });
    },

    undoAction(): void {
      if (!isChanged()) {
        Toast.info('暂无可以撤销的选配操作');
        return;
      }
      ask({
        desc: '是否确定撤销刚才已做的所有选配操作？',
        leftText: '再想想',
        rightText: '确定',
        rightAction() {
          pageEvent('撤销选配操作', 'action_decoration_selection_undo');
          model.resetSelection(page);
          restorePictures();
        },
      });
    },

    saveSelectionDraftFunc(): void {
      if (isExperience()) setDialog('experience');
      else if (!isChanged()) Toast.info('暂无可以保存的选配操作');
      else if (!checkDownSoftHardProd(editor.state)) {
        setIsSelectionDetailShown(false);
        if (!bedFit.bedFitness) setDialog('bedWarning');
        else
          ask({
            desc: '是否确定保存刚才已做的所有选配操作？',
            leftText: '再想想',
            rightText: '确定',
            rightAction() {
              pageEvent('保存选配操作', 'action_decoration_selection_save');
              save();
            },
          });
      }
    },
  };
}
