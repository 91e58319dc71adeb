import { events } from '@kelvra/platform';
import { Message } from 'dovra-design';
import { TypeCode } from '@/component/common/constants/TypeCode';
import { leavePage } from '@/component/leavePage';
import { type Envelope, sameId } from '@/services';
import { refreshHome } from '@/services/host/refreshHome';
import { DecorateConst } from '../DecorateConst';
import { DecorateService } from '../DecorateService';
import {
  designInForce,
  getSolutionSpaceDesignTotalPrice,
  spaceDesignReplaceMapToDraft,
} from '../draft/roomChoices';
import { bySpaceKey, getDraftSpaceIds, presentIds, spaceKey, spacesOf } from '../draft/spaces';
import { hasRoomChanged, storedDraft } from '../draft/storedDraft';
import { MapJsonHelper } from '../MapJsonHelper';
import type { DraftContent, RoomChoices, Space, SpaceDesigns } from '../types';
import type { DesignChoicePage, DesignChoiceState } from './DesignChoicePage';
import { showText } from './showFailure';

type Choice = Pick<
  DesignChoiceState,
  'solutionSelected' | 'spaceDesignReplaceMap' | 'optType' | 'houseTypeId'
>;

const { primary, adjustment } = DecorateConst.optType;
const closingTime = 500;
const roomsSaved = 0.25;

export const closeSoon = (page: DesignChoicePage) =>
  page.scope.leave(() => leavePage(page.props.navigation), closingTime);

/** The empty record that the home stores for an order is no draft. */
export function readStoredDraft(
  { decorateType, orderId }: Pick<DesignChoiceState, 'decorateType' | 'orderId'>,
  callback: (draft: DraftContent | null) => void,
  onUnknown?: () => void,
): void {
  const use = (draft: DraftContent | null) => callback(draft?.solutionSelected ? draft : null);
  if (decorateType === DecorateConst.DecorateType.virtual) DecorateService.getVirtualSolutionDraftCache(use);
  else DecorateService.getNewestDraft(orderId, use, onUnknown);
}

/** The draft to store for the page's choice. A stored draft of the same solution keeps its item changes. */
export function resetDraft(
  { state }: { state: Choice },
  stored: DraftContent | null,
  list: Space[],
): DraftContent {
  const { solutionSelected, optType, houseTypeId } = state;
  const rooms = state.spaceDesignReplaceMap ?? new Map();
  const kept = sameId(stored?.solutionSelected?.solutionId, solutionSelected?.solutionId) ? stored : null;
  if (!stored) DecorateService.saveDraftHasAjutment(optType === adjustment);
  else if (optType === adjustment && (!kept || hasRoomChanged(kept, rooms)))
    DecorateService.saveDraftHasAjutment(true);
  return {
    ...storedDraft(solutionSelected, rooms, list, kept),
    process: kept?.process || roomsSaved,
    houseTypeId,
  };
}

/** Pass `rooms` when the page's state doesn't hold them yet. */
export function operateDraftCache(
  draft: DraftContent | null,
  page: DesignChoicePage,
  rooms: RoomChoices = page.state.spaceDesignReplaceMap ?? new Map(),
): void {
  const { solutionSelected, optType } = page.state;
  if (optType === adjustment && draft && hasRoomChanged(draft, rooms))
    DecorateService.saveDraftHasAjutment(true);
  page.setState({ draftCache: storedDraft(solutionSelected, rooms, spacesOf(draft), draft) });
}

/**
 * Stores the choice with its items as the order's draft, and resolves to whether that worked. It keeps the item
 * changes of the draft that `readBefore` gives.
 */
export function storeSolutionDraft(
  state: DesignChoiceState,
  returnsAfterSave?: boolean,
  readBefore = readStoredDraft,
): Promise<boolean> {
  const { spaceDesignReplaceMap: rooms, orderId, optType } = state;

  function announce(returns?: boolean): void {
    events.emit(TypeCode.EMIT_SAVE_DESIGN_SUCCESS);
    if (!returns) events.emit(TypeCode.LOAN_CREATE_ORDER);
    else if (optType === primary) refreshHome();
  }

  function save(end: (isStored: boolean) => void): void {
    const fail = () => {
      end(false);
      showText('保存数据异常，请稍后再试');
    };
    const store = (draft: DraftContent) => {
      if (state.decorateType === DecorateConst.DecorateType.virtual) {
        DecorateService.saveVirtualSolutionDraftCache(draft);
        announce(true);
        end(true);
        return;
      }
      const onSaved = () => {
        DecorateService.saveSolutionDraftCache(orderId, draft);
        announce(returnsAfterSave);
        end(true);
      };
      DecorateService.createSolutionDraft(orderId, draft, optType, roomsSaved, onSaved, fail);
    };
    const ids = presentIds([...(rooms?.values() ?? [])].map((choice) => designInForce(choice).spaceDesignId));
    DecorateService.querySpaceDesignSelections(
      ids,
      ({ obj }) =>
        obj
          ? readBefore(
              state,
              (stored) => store(resetDraft({ state }, stored, obj.spaceDesignList ?? [])),
              fail,
            )
          : fail(),
      fail,
    );
  }

  return new Promise(save);
}

/** The page closes after half a second, and the save goes on without it. */
export function saveSolutionDraft(page: DesignChoicePage, returnsAfterSave?: boolean): void {
  const { state } = page;
  const { solutionSelected, spaceDesignReplaceMap: rooms } = state;
  if (!solutionSelected) return;
  const start = () => {
    if (rooms?.size) {
      const total = getSolutionSpaceDesignTotalPrice(solutionSelected, rooms);
      Message.sendMessage(
        'DRAFT_UPDATE',
        spaceDesignReplaceMapToDraft(state.spaceMarkList, rooms, state.draftCache, solutionSelected, total),
      );
    }
    closeSoon(page);
    return storeSolutionDraft(state, returnsAfterSave);
  };
  page.scope.write(start, {
    once: `save draft ${state.orderId}`,
    onBusy: (isBusy) => page.updateLoadingStatus(isBusy),
  });
}

/** A stored draft that can't be read counts as different, so the page still asks before it drops a choice. */
export function hasSolutionSelectedChange(
  { state }: Pick<DesignChoicePage, 'state'>,
  callback: (isChanged: boolean) => void,
): void {
  const { solutionSelected: solution, spaceDesignReplaceMap: rooms } = state;
  const isSame = (stored: DraftContent | null) =>
    sameId(stored?.solutionSelected?.solutionId, solution?.solutionId) &&
    MapJsonHelper.mapToJson(MapJsonHelper.jsonToMap(stored?.spaceDesignReplaceMap)) ===
      MapJsonHelper.mapToJson(rooms);
  readStoredDraft(
    state,
    (stored) => callback(!!solution && !isSame(stored)),
    () => callback(!!solution),
  );
}

function withItems(draft: DraftContent, list?: Space[]): DraftContent {
  const designs = bySpaceKey(list);
  const spaceDesignSelected = spacesOf(draft).map((space) => {
    const design = designs.get(spaceKey(space));
    if (!design) return space;
    const { optionalSoftResponseList, hardItemList, spaceDesignPrice } = design;
    return {
      ...space,
      optionalSoftResponseList,
      hardItemList,
      spaceDesignPrice,
      softResponseList: optionalSoftResponseList,
    };
  });
  return { ...draft, spaceDesignSelected };
}

/** Fills the demo house's draft with its items, stores it on the phone and closes the page. */
export function querySoftHardItem(page: DesignChoicePage, draft?: DraftContent | null): void {
  if (!draft) return;
  const load = () =>
    new Promise<Envelope<SpaceDesigns>>((resolve) =>
      DecorateService.querySpaceDesignList(
        getDraftSpaceIds(draft),
        draft.solutionSelected?.solutionId,
        resolve,
        resolve,
      ),
    );
  page.scope.run(load, {
    onBusy: (isBusy) => page.updateLoadingStatus(isBusy),
    onSuccess({ code, obj }) {
      if (code !== 1 || !obj) {
        showText('服务器异常，请稍后再试');
        return;
      }
      const filled = { ...withItems(draft, obj.spaceDesignList), houseTypeId: page.state.houseTypeId };
      DecorateService.saveVirtualSolutionDraftCache(filled);
      Message.sendMessage('DRAFT_UPDATE', filled);
      Message.sendMessage(TypeCode.EMIT_SAVE_VISUAL_DATA, {});
      closeSoon(page);
    },
  });
}
