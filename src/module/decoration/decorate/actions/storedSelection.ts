import { PersistentUtils } from 'pre_box';
import { TypeCode } from '@/component/common/constants/TypeCode';
import { deepCopy } from '@/component/common/utils/deepCopy';
import type { ChangingPage } from '@/component/page/ChangingPage';
import type { Envelope } from '@/services';
import { DecorateService } from '../DecorateService';
import { draftToSpaceDesignReplaceMap, hasSpaceDesignReplaced } from '../draft/roomChoices';
import { selectionMapsOf } from '../draft/selectionMaps';
import { bySpaceKey, decorateClassOf, getDraftSpaceIds, spaceKey } from '../draft/spaces';
import { resolveSpaces } from '../draft/storedDraft';
import type { DecorateState } from '../models/decorateState';
import type { DraftSpace, SelectionMaps, SpaceDesigns } from '../types';
import { newestOf } from './newestOf';
import { showText } from './showFailure';
import { readStoredDraft } from './storedDrafts';

type StoredSelectionState = SelectionMaps & { showLoading: boolean } & Pick<
    DecorateState,
    | 'decorateType'
    | 'orderId'
    | 'draftCache'
    | 'draftCacheDeepCopy'
    | 'data'
    | 'solutionSelected'
    | 'totalPrice'
    | 'spaceDesignReplaceMap'
    | 'hasSpaceDesignReplaced'
    | 'decorateClass'
    | 'tabSelected'
    | 'page'
  >;

/** A page that edits the items of a stored draft in its own state. */
export interface StoredSelectionPage extends ChangingPage<StoredSelectionState> {
  setLoadingPage(): void;
  setSuccessPage(): void;
  setErrorPage(envelope: Envelope): void;
  checkBedFit(softSelectionReplaceMap: SelectionMaps['softSelectionReplaceMap']): void;
}

export function checkSoftOrHard(page: StoredSelectionPage, designs: SpaceDesigns): void {
  const { hasHardItems, decorateClass } = decorateClassOf(designs);
  page.setState({ decorateClass });
  if (!hasHardItems) page.setState({ tabSelected: 'softWare', page: 1 });
}

export function loadSelection(page: StoredSelectionPage): void {
  const draft = page.state.draftCache;
  if (!draft) {
    page.setState({ showLoading: false });
    return;
  }
  page.setState({ draftCacheDeepCopy: deepCopy(draft) });
  page.setLoadingPage();
  const programId = draft.solutionSelected?.solutionId;
  const isNewest = newestOf(page, 'selection');

  const show = (envelope: Envelope<SpaceDesigns>) => {
    if (!isNewest()) return;
    page.setState({ showLoading: false });
    const data = envelope.code === 1 && envelope.obj;
    if (!data) {
      if (envelope.code === 1) showText('服务器异常，请稍后再试');
      page.setErrorPage(envelope);
      return;
    }
    const maps = selectionMapsOf(draft);
    const rooms = draftToSpaceDesignReplaceMap(draft);
    page.setSuccessPage();
    PersistentUtils.saveCache(TypeCode.CACHE_VISUAL_DATA, { arr: data.spaceDesignList, programId });
    checkSoftOrHard(page, data);
    page.setState(
      {
        ...maps,
        data,
        solutionSelected: draft.solutionSelected ?? null,
        totalPrice: draft.totalPrice ?? 0,
        spaceDesignReplaceMap: rooms,
        hasSpaceDesignReplaced: hasSpaceDesignReplaced(rooms),
      },
      () => page.checkBedFit(maps.softSelectionReplaceMap),
    );
  };
  DecorateService.querySpaceDesignList(getDraftSpaceIds(draft), programId, show, show);
}

const itemsText = (space?: DraftSpace) =>
  JSON.stringify([space?.hardItemList, space?.optionalSoftResponseList]);

export function hasSelectionSelectedChange(
  { state }: Pick<StoredSelectionPage, 'state'>,
  callback: (isChanged: boolean) => void,
): void {
  readStoredDraft(state, (stored) => {
    const [before, list] = [stored?.spaceDesignSelected, state.data?.spaceDesignList];
    if (!before || !list) {
      callback(false);
      return;
    }
    const now = bySpaceKey(resolveSpaces(list, state));
    callback(
      before.length !== list.length ||
        before.some(
          (space) => !now.has(spaceKey(space)) || itemsText(space) !== itemsText(now.get(spaceKey(space))),
        ),
    );
  });
}
