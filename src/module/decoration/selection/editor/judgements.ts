/*
 * Works out what the editor shows and reports from the draft data passed in, without reading the
 * store. The off-shelf check serves both the look of the save button and the save itself, and the
 * tab table ties page indexes to content and tracking ids.
 */
import { DecorateConst, SolutionType } from '../../decorate/DecorateConst';
import { spaceSkuDown } from '../../decorate/draft/draftErrors';
import { spacesOf } from '../../decorate/draft/spaces';
import type { DraftContent, SelectionMaps } from '../../decorate/types';
import type { NoticeText } from '../NoticeStrip';
import { isOffShelf } from '../rows/RowModel';

/**
 * Flattens maps of maps into one list of records. The kinds come out mixed, which is why the
 * callers narrow with `in`.
 */
const recordsIn = (...maps: SelectionMaps[keyof SelectionMaps][]) =>
  maps.flatMap((map) => [...map.values()]).flatMap((records) => [...records.values()]);

/** Whether a replaced or added product is off the shelf. */
export const checkDownSoftHardProd = (maps: SelectionMaps): boolean =>
  recordsIn(maps.softSelectionReplaceMap, maps.softAddBagMap).some(
    (item) => 'furnitureSelected' in item && isOffShelf(item.furnitureSelected),
  ) ||
  recordsIn(maps.hardSelectionReplaceMap, maps.hardAddBagMap).some(
    (item) => 'hardItemSelected' in item && isOffShelf(item.hardItemSelected),
  );

/**
 * Each name gets a trailing space: 主卧 and 次卧 become '主卧 次卧 '.
 */
const listed = (names: string[]) => names.map((name) => `${name} `).join('');

/** The notice above the soft tab. */
export function softTabNotice(
  draft: DraftContent | null,
  misfitNames: string[],
  dataType: SolutionType,
): NoticeText | undefined {
  if (!spaceSkuDown(draft).length && !misfitNames.length) return;
  // An empty array drops the space, while a missing name becomes '' and still counts, so the
  // notice appears even for an unnamed space.
  const offShelf = spacesOf(draft).flatMap(({ insideSkuStatus, selected }) =>
    insideSkuStatus === 1 && selected ? (selected.spaceUsageName ?? '') : [],
  );
  // Products off the shelf come before misfitting beds, and only one notice is shown.
  if (offShelf.length)
    return ['您保存的方案草稿中 ', listed(offShelf), '存在下架商品，请修改后再提交签约或保存草稿'];
  return dataType === SolutionType.solution
    ? ['您的设计方案中 ', listed(misfitNames), '下的床和床垫尺寸不匹配，请联系专属客服']
    : ['您保存的方案草稿中 ', listed(misfitNames), '下的床和床垫尺寸不匹配，请修改后再提交签约或更新草稿'];
}

/**
 * The position is the page index, so the order must match the title's left, right and very right
 * texts. `tabSelected` has to be a key of the view's content.
 */
export const tabs = [
  { tabSelected: 'hardWare', type: '硬装', idEnd: 'hard' },
  { tabSelected: 'softWare', type: '软装', idEnd: 'soft' },
  { tabSelected: 'service', type: '服务', idEnd: 'service' },
] as const;

export function tabSwitchEvent(
  index: number,
  { optType, decorateType }: { optType?: number; decorateType?: number },
) {
  // Index 1 gives 'action_decoration_selection_change_tab_soft', or
  // 'action_pre_decoration_selection_change_tab_soft' for the primary `optType`.
  const id = `decoration_selection_change_tab_${tabs[index].idEnd}`;
  if (optType !== DecorateConst.optType.primary) return { name: '调整设计-切换TAB', id: `action_${id}` };
  return index === 0 && decorateType === DecorateConst.DecorateType.virtual
    ? { name: '虚拟体验-切换TAB', id: `action_virtual_${id}` }
    : { name: '预选设计-切换TAB', id: `action_pre_${id}` };
}
