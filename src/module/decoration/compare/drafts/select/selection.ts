/*
 * Decides which drafts may be compared and computes the selection as new lists, without changing
 * the given ones.
 */
import { sameId } from '@/services';
import type { DraftCompareKey, DraftListItem } from '../types';

const MOST_DRAFTS = 3;
const ON_SALE = 4;

/** Why a draft cannot be compared; nothing if it can. */
export function obstacleOf(draft: DraftListItem): string | undefined {
  // A missing or zero type passes, and the first reason found wins.
  if (draft.purchaseType && draft.purchaseType !== 1) return '非APP下单方案，不支持加入对比';
  if (draft.standardHardSolutionFlag === 0) return '2018年8月前的设计方案，不支持加入对比';
  return draft.solutionStatus === ON_SALE ? undefined : '所选方案已下架，不支持加入对比';
}

/**
 * Counts positions, not eligible drafts: if the second is refused, only the first and third are
 * preselected.
 */
export const preselect = (drafts: DraftListItem[]): DraftListItem[] =>
  drafts.map((draft, index) => ({ ...draft, select: index < MOST_DRAFTS && !obstacleOf(draft) }));

export const compareKeysOf = (drafts: DraftListItem[]): DraftCompareKey[] =>
  drafts
    .filter(({ select }) => select)
    .map(({ draftProfileNum, draftSignStatus, solutionId }) => ({
      draftProfileNum,
      draftSignStatus,
      solutionId,
    }));

/** Returns nothing if too many would be selected. */
export function toggle(drafts: DraftListItem[], tapped: DraftListItem): DraftListItem[] | undefined {
  const next = drafts.map((draft) =>
    draft === tapped || sameId(draft.draftId, tapped.draftId) ? { ...draft, select: !draft.select } : draft,
  );
  // With three selected, a fourth makes 4 > 3 and is refused.
  return compareKeysOf(next).length > MOST_DRAFTS ? undefined : next;
}
