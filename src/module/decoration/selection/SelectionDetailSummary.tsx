import { PreDimens } from 'pre_box';
import { sum } from '@/component/common/money/sum';
import { sameId } from '@/services';
import { filterDraftToSelectionDetail } from '../decorate/draft/selectionDetail';
import { recordsOf } from '../decorate/draft/selectionMaps';
import { spaceKey } from '../decorate/draft/spaces';
import type { RoomChoices, SelectionDetailSpace, SelectionMaps, Space } from '../decorate/types';
import { SelectionDetailList } from '../solution/components/SelectionDetailList';
import { Sheet } from '../solution/signing/sheets';

interface Selection {
  spaceDesignList: Space[];
  maps: SelectionMaps;
  spaceDesignReplaceMap?: RoomChoices | null;
}

function swappedRooms(rooms?: RoomChoices | null): SelectionDetailSpace[] {
  const content = [...(rooms?.values() ?? [])].flatMap(({ defaultSpace, selected }) =>
    !selected || !defaultSpace || sameId(selected.spaceDesignId, defaultSpace.spaceDesignId)
      ? []
      : {
          categoryName: defaultSpace.spaceUsageName,
          operate: '替换为',
          productName: selected.solutionName,
          priceDiff: sum([selected.spaceDesignPrice, -(defaultSpace.spaceDesignPrice ?? 0)]),
        },
  );
  return content.length ? [{ spaceName: '空间方案', content }] : [];
}

/** The amounts include the children, so they add up to what the total has changed by. */
export function summaryOf({
  spaceDesignList,
  maps,
  spaceDesignReplaceMap,
}: Selection): SelectionDetailSpace[] {
  const spaceDesignSelected = spaceDesignList.map((space) => ({
    ...space,
    hardItemList: [...recordsOf(maps, spaceKey(space), 'hard').values()],
    softResponseList: [...recordsOf(maps, spaceKey(space), 'soft').values()],
  }));
  return [
    ...swappedRooms(spaceDesignReplaceMap),
    ...filterDraftToSelectionDetail({ draftContent: { spaceDesignSelected }, isSave: true }),
  ];
}

export const SelectionDetailSummary = (selection: Selection) => (
  <SelectionDetailList spaces={summaryOf(selection)} />
);

export const SummarySheet = (props: Omit<Parameters<typeof Sheet>[0], 'height'>) => (
  <Sheet {...props} height={PreDimens.p700} />
);
