import { PersistentUtils } from 'pre_box';
import { TypeCode } from '@/component/common/constants/TypeCode';
import { deepCopy } from '@/component/common/utils/deepCopy';
import type { LeavingNavigation } from '@/component/leavePage';
import { leavePage } from '@/component/leavePage';
import { loadingToast } from '@/component/page/loadingToast';
import type { PageScope } from '@/component/page/PageScope';
import { OverlayToast } from '@/component/toast/OverlayToast';
import { failText, type Id } from '@/services';
import { createModel } from '@/shell';
import { addModel, type Dispatch, type RootState } from '../../store';
import { solutionCalls } from '../api/solutionCalls';
import { SolutionType } from '../DecorateConst';
import {
  foldSelection,
  getHasAjustment,
  isDraftChangedSoftHardItem,
  withoutChoices,
  writeSide,
} from '../draft/fold';
import { concatDraftAndOriginalGiftsSku, withGiftRecords } from '../draft/gifts';
import { addImageDataToDraft, getSpaceImageMap, withPictures } from '../draft/pictures';
import { selectionTotal } from '../draft/prices';
import { draftToSpaceDesignReplaceMap, hasSpaceDesignReplaced } from '../draft/roomChoices';
import { hasSameRecords, selectionMapsOf } from '../draft/selectionMaps';
import { hardItemsOf, isWholeHouse } from '../draft/spaces';
import type { DraftContent, GiftSpace, SelectionMaps, SpaceDesigns } from '../types';
import { type DecorateState, initialState, reducers, showHardSpace, showSoftSpace } from './decorateState';
import { versionSave } from './saveVersion';

/** What the effects need of the selection editor. */
export interface EditorPage {
  scope: PageScope;
  props: { navigation: LeavingNavigation };
  setSuccessPage(): void;
  setErrorPage?(): void;
  checkBedFit(softSelectionReplaceMap: SelectionMaps['softSelectionReplaceMap']): void;
  /** Leaves the editor, whose draft has been saved. */
  backPressed(): void;
}

const listOf = ({ data }: DecorateState) => data?.spaceDesignList ?? [];

function opened(
  state: DecorateState,
  draft: DraftContent,
  source: SpaceDesigns | null,
  skipsWholeHouse: boolean,
): DecorateState {
  const list = withoutChoices(source?.spaceDesignList ?? []).filter(
    (space) => !isWholeHouse(space) || hardItemsOf(space).length,
  );
  const spaceDesignReplaceMap = draftToSpaceDesignReplaceMap(draft);
  const next = {
    ...state,
    ...selectionMapsOf(draft),
    data: { ...source, spaceDesignList: list },
    solutionSelected: draft.solutionSelected ?? null,
    totalPrice: draft.totalPrice ?? 0,
    spaceDesignReplaceMap,
    hasSpaceDesignReplaced: hasSpaceDesignReplaced(spaceDesignReplaceMap),
    hasWholeHouseSelection: list.some(isWholeHouse),
  };
  const hardIndex = state.hardSelectionSpaceIndex + Number(skipsWholeHouse && next.hasWholeHouseSelection);
  return showSoftSpace(showHardSpace(next, Math.max(0, hardIndex)), state.softSelectionSpaceIndex);
}

const remembered = (draft: DraftContent) => ({
  draftCacheDeepCopy: deepCopy(draft),
});

function editedDraft(state: DecorateState, draft: DraftContent): DraftContent {
  const { houseTypeId, needDrawRoomList } = state;
  const folded = foldSelection(draft, state, listOf(state));
  return { ...folded, houseTypeId, needDrawRoomList, process: 0.75 };
}

/** The selection editor's draft and edits. */
export const decorateModel = createModel({
  state: initialState,
  reducers,
  selectors: {
    runningTotal: (state: DecorateState) =>
      state.draftCache ? selectionTotal(state.draftCache, listOf(state), state) : 0,
    hasAjustment: getHasAjustment,
  },
  effects: (dispatch: Dispatch, getState: () => RootState) => {
    const model = () => dispatch.decorateModel;
    const state = () => getState().decorateModel;

    function announce(page: EditorPage): void {
      const { solutionSelected, softSelectionReplaceMap } = state();
      PersistentUtils.saveCache(TypeCode.CACHE_VISUAL_DATA, {
        arr: listOf(state()),
        programId: solutionSelected?.solutionId,
      });
      page.checkBedFit(softSelectionReplaceMap);
    }

    function keepInExperience(edited: DraftContent): void {
      // The demo's draft keeps its switches as designed.
      const draft = writeSide(
        edited,
        { ...state(), hardPackageReplaceMap: new Map() },
        listOf(state()),
        'hard',
      );
      const hasAjustment = isDraftChangedSoftHardItem(draft, state().draftCacheDeepCopy);
      const draftCache = { ...draft, hasAjustment };
      model().randomSetPropsData({ draftCache });
      if (hasAjustment) dispatch.solutionDetailModel.setDraftChange(true);
      dispatch.solutionDetailModel.setDraftFromSelectionPage(draftCache);
    }

    return {
      /** Builds the state from the draft when the editor opens. */
      querySpaceDesignList(page: EditorPage): void {
        const { dataType, orderData, solutionData, spaceDesignListTotalData, origin } =
          getState().solutionDetailModel;
        const isOrder = dataType === SolutionType.order;
        const draft = state().draftCache;
        if (draft) {
          const { serviceItemList, reformApartmentUrl } = solutionData ?? {};
          const designs = {
            serviceItemList,
            reformApartmentUrl,
            ...(isOrder ? orderData : spaceDesignListTotalData),
          };
          const next = opened(state(), draft, designs, true);
          model().randomSetPropsData({ ...next, origin, ...(!isOrder && remembered(draft)) });
          model().checkSoftOrHard(next.data ?? {});
          if (!isOrder) announce(page);
        }
        page.setSuccessPage();
      },

      /** Undoes every edit. */
      resetSelection(page: EditorPage): void {
        const { draftCache: draft, data } = state();
        if (!draft) return;
        model().randomSetPropsData({
          ...remembered(draft),
          spaceImageMap: getSpaceImageMap(draft),
        });
        if (!data) {
          page.setErrorPage?.();
          return;
        }
        const gifts = concatDraftAndOriginalGiftsSku(data.replaceAbleDto, data.bomReplaceAbleDto, draft);
        model().randomSetPropsData({ ...opened(state(), draft, data, false), ...gifts });
        announce(page);
      },

      /** Takes the design's newest draft, for an editor without edits: a save from before may have come late. */
      renewDraft(page: EditorPage): void {
        const { draftData, origin, isLatestVersion } = getState().solutionDetailModel;
        const isSame = origin?.versionId === state().origin?.versionId;
        if (!draftData || !origin || !isLatestVersion) return;
        model().randomSetPropsData({ origin });
        if (isSame) return;
        model().randomSetPropsData({ draftCache: deepCopy(draftData.draftContent) });
        model().resetSelection(page);
      },

      async saveSelectionDraft(page: EditorPage): Promise<void> {
        const { data, draftCache, spaceImageMap } = state();
        if (!data?.spaceDesignList || !draftCache) {
          leavePage(page.props.navigation);
          return;
        }
        const edited = editedDraft(state(), draftCache);
        if (getState().solutionDetailModel.experienceVirtual) {
          keepInExperience(edited);
          return;
        }
        const redrawn = (id: string) => {
          const { pictureList, oldPictureList } = spaceImageMap.get(id) ?? {};
          return oldPictureList && String(pictureList) !== String(oldPictureList) ? pictureList : undefined;
        };
        const draft = withPictures(addImageDataToDraft(edited, data.spaceDesignList), redrawn);
        await model().addSolutionVersion({ draft, context: page });
      },

      async addSolutionVersion({
        draft,
        context,
      }: {
        draft: DraftContent;
        context: EditorPage;
      }): Promise<void> {
        const sent = state();
        const version = versionSave(
          { dispatch, getState },
          { saver: 'editor', orderId: sent.orderId, draft, origin: sent.origin },
        );
        await context.scope.write(version.save, {
          once: `save design ${sent.orderId}`,
          find: version.find,
          onBusy: loadingToast,
          done: '保存成功',
          onError: (error) => OverlayToast.error(failText(error)),
          onSuccess() {
            const { origin } = getState().solutionDetailModel;
            model().randomSetPropsData({ draftCache: draft, origin, ...remembered(draft) });
            // A slow save frees the page, and what was changed since then is not in this version.
            if (hasSameRecords(state(), sent)) context.backPressed();
          },
        });
      },

      loadVisualImage(roomId: Id): void {
        const solutionId = state().solutionSelected?.solutionId;
        solutionCalls.spaceImg({ solutionId, roomId, skuIdList: [], replaceHardSkuIds: [] });
      },

      setAfterGiftsSkuListToDraft(gifts: GiftSpace[]): void {
        const softSelectionReplaceMap = withGiftRecords(
          state().softSelectionReplaceMap,
          listOf(state()),
          gifts,
        );
        model().softSelectionAddReplaceUpdate({ softSelectionReplaceMap, softAddBagMap: new Map() });
      },
    };
  },
});

declare module '../../store' {
  interface Models {
    decorateModel: typeof decorateModel;
  }
}
addModel({ decorateModel });
