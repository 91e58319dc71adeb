import { type Id, listOf } from '@/services';
import type { Child } from './CharityService';

interface ShownChildren {
  /** All children, or the hits of a search. */
  showDataList: Child[];
  isSelectedAll: boolean;
}

interface ChildSelection extends ShownChildren {
  dataList: Child[];
  /** Of every selected child, also those that a search hides. */
  liveIdList: Id[];
  selectNum: number;
}

const areSelected = (children: Child[]) => children.every(({ isSelected }) => isSelected);

function mark(
  dataList: Child[],
  showDataList: Child[],
  targets: Child[],
  isSelected: boolean,
): ChildSelection {
  const ids = new Set(targets.map(({ childrenId }) => String(childrenId)));
  const change = (child: Child) => (ids.has(String(child.childrenId)) ? { ...child, isSelected } : child);
  const [all, shown] = [dataList.map(change), showDataList.map(change)];
  const liveIdList = all.filter((child) => child.isSelected).map(({ liveId }) => liveId);
  return {
    dataList: all,
    showDataList: shown,
    liveIdList,
    selectNum: liveIdList.length,
    isSelectedAll: areSelected(shown),
  };
}

export const conversionData = (list?: Child[]): Child[] =>
  listOf(list).map((child) => ({ ...child, isSelected: false }));

export const selectUser = (dataList: Child[], showDataList: Child[], child: Child) =>
  mark(dataList, showDataList, [child], true);

export const cancelSelectUser = (dataList: Child[], showDataList: Child[], child: Child) =>
  mark(dataList, showDataList, [child], false);

export const selectAllButtonTouch = (
  dataList: Child[],
  showDataList: Child[],
  flag: boolean,
): ChildSelection => ({
  ...mark(dataList, showDataList, showDataList, flag),
  isSelectedAll: flag,
});

export function search(dataList: Child[], keyword: string): ShownChildren {
  const showDataList = dataList.filter(({ detailedAddress, location }) =>
    [detailedAddress, location].some((text) => text !== '' && text?.includes(keyword)),
  );
  return { showDataList, isSelectedAll: showDataList.length > 0 && areSelected(showDataList) };
}

export const clearSearch = (dataList: Child[]): ShownChildren => ({
  showDataList: dataList,
  isSelectedAll: areSelected(dataList),
});
