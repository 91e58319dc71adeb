/*
 * Works out what the pages for choosing a whole-home solution and its room designs decide and say,
 * without drawing anything. A choice state goes in and a draft with its total and adjustment flag
 * comes out; designs and drafts turn into price texts and notices. The notice rules look at the
 * solution first and at its rooms only after that. The test for the virtual mode is shared, since
 * it decides both how an adjustment is recognised and which tab category applies.
 */
import { amount } from '@/component/common/money/amount';
import { sum } from '@/component/common/money/sum';
import { type Id, sameId } from '@/services';
import type { DesignChoiceState } from '../../decorate/actions/DesignChoicePage';
import { DecorateConst } from '../../decorate/DecorateConst';
import {
  getSolutionSpaceDesignTotalPrice,
  isDraftEqual,
  spaceDesignReplaceMapToDraft,
} from '../../decorate/draft/roomChoices';
import { countRecords, selectionMapsOf } from '../../decorate/draft/selectionMaps';
import { spacesOf } from '../../decorate/draft/spaces';
import type { DraftContent, DraftSpace, Space } from '../../decorate/types';
import type { NoticeText } from '../NoticeStrip';

/** This solution is only chosen in order to apply for the loan. */
export const LOAN_ONLY_SOLUTION_ID = 3232;

/** Values of `compareStatus`. */
export const OFF_SHELF = 1;
const PRICE_CHANGED = 2;

export const isLoanOnly = (holder?: { solutionId?: Id } | null): boolean =>
  sameId(holder?.solutionId, LOAN_ONLY_SOLUTION_ID);

export const isVirtual = ({ decorateType }: { decorateType?: number }): boolean =>
  decorateType === DecorateConst.DecorateType.virtual;

/**
 * One total over all selection maps, so that `draftOfChoice` can compare two drafts by a single
 * number.
 */
const countItemChanges = (draft: DraftContent | null) =>
  countRecords(...Object.values(selectionMapsOf(draft)));

/** The draft to hand back; nothing before a solution is chosen. */
export function draftOfChoice(state: DesignChoiceState): DraftContent | undefined {
  const {
    solutionSelected,
    spaceDesignReplaceMap: rooms,
    spaceMarkList,
    draftCache,
    params,
    houseTypeId,
  } = state;
  // A missing or empty room map counts as no choice too, so callers have to expect `undefined`.
  if (!solutionSelected || !rooms?.size) return;
  const total = getSolutionSpaceDesignTotalPrice(solutionSelected, rooms);
  const draft = spaceDesignReplaceMapToDraft(spaceMarkList, rooms, draftCache, solutionSelected, total);
  const handedIn = params.draftData;
  // In the virtual mode the state's own flag decides. Otherwise a choice without a handed-in draft
  // is an adjustment, and so is one whose rooms or number of item changes differ: 3 changes handed
  // in against 0 in the cache give true although the rooms are equal.
  const hasAjustment = isVirtual(state)
    ? state.solutionChanged
    : !handedIn ||
      !isDraftEqual(handedIn.spaceDesignSelected, draft.spaceDesignSelected) ||
      // A room that was swapped and swapped back has lost its item changes.
      countItemChanges(handedIn) !== countItemChanges(draftCache);
  return { ...draft, houseTypeId, hasAjustment };
}

/** What a room design costs more than the room's default; empty for no difference. */
export function spaceDesignPriceText(design: DraftSpace, byDefault?: Space): string {
  if (byDefault && sameId(byDefault.spaceDesignId, design.spaceDesignId) && !design.selected) return '';
  // A design without a price of its own, or priced 0, is measured by the design selected inside
  // it, against that one's own default.
  const [chosen, base] =
    !design.spaceDesignPrice && design.selected
      ? [design.selected, design.defaultSpace]
      : [design, byDefault];
  // Only a missing price ends here; 0 goes on as a real price. A missing base counts as 0, so 5200
  // against 5000 leaves 200, and 5000 against 5000 leaves an empty text.
  if (chosen.spaceDesignPrice == null) return '';
  return amount(sum([chosen.spaceDesignPrice, -(base?.spaceDesignPrice ?? 0)]), {
    sign: 'nonZero',
    unit: '元',
    zero: '',
  });
}

/** What of the draft has gone off the shelf, and what has changed its price besides. */
export function solutionChangeTips(draft?: DraftContent | null): NoticeText | undefined {
  const status = draft?.solutionSelected?.compareStatus;
  if (status === OFF_SHELF) return ['您选择的方案已下架，请重新选择'];
  if (status === PRICE_CHANGED) return;

  const designsWith = (compareStatus: number) =>
    spacesOf(draft).flatMap(({ selected }) => (selected?.compareStatus === compareStatus ? selected : []));
  const namesOf = (designs: Space[]) => designs.map(({ spaceUsageName }) => spaceUsageName).join(' ');
  const [off, changed] = [namesOf(designsWith(OFF_SHELF)), designsWith(PRICE_CHANGED)];
  // Price changes alone give no notice; at least one room must be off the shelf.
  if (!off) return;
  const request = `请重新选择${off}的设计方案`;
  if (!changed.length) return ['您上次选择的方案中 ', off, ` 已下架，${request}`];

  // Messages that are missing or not numeric count as 0: '300', '-100' and 'x' sum to 200, which
  // reads 高200元. A sum of 0 drops the comparison.
  const difference = sum(changed.map(({ message }) => Number(message) || 0));
  const comparison = difference ? `比之前${difference > 0 ? '高' : '低'}${Math.abs(difference)}元，` : '';
  return [
    '您选择的方案中  ',
    off,
    ' 方案已下架， ',
    namesOf(changed),
    ` 价格发生变动，${comparison}${request}`,
  ];
}

export function roomTabCategory(state: { optType?: number; decorateType?: number }): string {
  // Adjustment is tested first and so wins over the virtual mode.
  if (state.optType === DecorateConst.optType.adjustment) return '调整设计_全屋风格选择空间tab页切换';
  return isVirtual(state) ? '虚拟体验_全屋风格选择空间tab页切换' : '预选设计_全屋风格选择空间tab页切换';
}
