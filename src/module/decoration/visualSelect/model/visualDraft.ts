/*
 * Turns the visit's state into the draft content to save. The changes, completed by a heating
 * record where other rooms are heated, are folded into the last draft, and only then are the
 * rendered pictures added, because the older ones are read from the folded result.
 */
import { ItemStatus } from '../../decorate/DecorateConst';
import { fileRecord, hardRecord } from '../../decorate/draft/edits';
import { foldSelection } from '../../decorate/draft/fold';
import { withPictures } from '../../decorate/draft/pictures';
import { recordsOf } from '../../decorate/draft/selectionMaps';
import { getDraftSpaceInfo, spaceKey } from '../../decorate/draft/spaces';
import { defaultSku } from '../../decorate/kinds/material';
import type { DraftContent, SelectionMaps } from '../../decorate/types';
import { childrenOf, isAddOn, isHeating, withChildren } from './categories';
import { hasOtherHeatedRooms, itemsOf } from './spaces';
import type { VisualState } from './visualState';

/** The heated rooms travel on the heating's record, so it needs one even when it is otherwise as designed. */
export function withHeatingRecord(state: VisualState): SelectionMaps {
  const { maps } = state;
  const heating = state.spaceDesignList.flatMap(itemsOf).find((item) => isHeating(item) && !isAddOn(item));
  const sku = heating && defaultSku(heating);
  if (!heating || !sku || !hasOtherHeatedRooms(state)) return maps;
  // An existing record holds the owner's own choice of heating; filing the default SKU here would
  // replace it.
  if (recordsOf(maps, spaceKey(heating), 'hard').has(String(heating.superKey))) return maps;
  // The record repeats the heating's default SKU with its present children, so it adds the rooms
  // without choosing another product.
  const record = hardRecord(heating, withChildren(sku, childrenOf(heating)));
  return fileRecord(maps, heating.spaceDesignId, record, ItemStatus.replaced);
}

/** The draft with the visit's choices, and each rendered picture in front of its room's. */
export function visualDraft(state: VisualState): DraftContent {
  const draft = foldSelection(state.draft ?? {}, withHeatingRecord(state), state.designs);
  return withPictures(draft, (spaceId) => {
    const rendered = state.spaceHeadImage.get(spaceId);
    const older = getDraftSpaceInfo(draft, spaceId)?.selected?.roomImage?.pictureList ?? [];
    // `undefined` marks a room without a new picture.
    return rendered ? [rendered, ...older] : undefined;
  });
}
