import {
  childrenOf,
  isAddOn,
  isCurrent,
  isHeating,
  labelOf,
  offersChildren,
  withChildren,
} from '../model/categories';
import { visual, visualState } from '../model/visualSelectModel';
import type { Category, SkuEntry, SortChoice } from '../types';
import { visualEvents } from '../visualEvents';
import { filterText } from './panelRules';

const track = (op_type: '添加' | '替换' | '删除') => visualEvents.selectSku({ op_type });

export const openHeatedRooms = (clickType: 1 | 2) =>
  visual.show({ floorHeatingSpaceModalInfo: { visible: true, clickType } });

export function itemClick(item: Category, sku: SkuEntry): void {
  if (offersChildren(sku)) {
    const data = withChildren(sku, isCurrent(item, sku) ? childrenOf(item) : []);
    visual.show({ childrenSkuModalInfo: { childrenSkuModalVisible: true, data } });
  } else if (!isCurrent(item, sku)) {
    (isAddOn(item) ? visual.hardItemAdd : visual.skuItemSelect)(sku);
    track(isAddOn(item) ? '添加' : '替换');
  }
}

export function switchNeed(item: Category, switchData: 0 | 1): void {
  if (switchData === visualState().switchData) return;
  visual.setNeed(switchData);
  const hasSku = !!item.hardItemSelected;
  if (!isAddOn(item)) {
    visual.hardItemDelete({ restore: !!switchData });
    if (!isHeating(item)) void visual.refreshHardList();
    if (!switchData) track('删除');
  } else if (hasSku === !!switchData) {
    visual.hardItemAddAndDeleteRestore();
  } else {
    (hasSku ? visual.hardItemAddNextDelete : visual.hardItemAddButNoSelectSku)();
    track(hasSku ? '删除' : '添加');
  }
  if (switchData && isHeating(item)) openHeatedRooms(1);
}

export function sortBy(item: Category, data: SortChoice['data'], label: string): void {
  const current = visualState().basisFilterParams;
  const lift = current.data !== data || !current.lift;
  void visual.setBasisFilterParamsAndQuerySKuList({ data, lift });
  visualEvents.sort({
    order_type: `${label}排序`,
    order_value: lift ? '由高到低' : '由低到高',
    cat_name: labelOf(item),
  });
}

export function toggleFilter(item: Category): void {
  const { screeningVisible: wasOpen, propertyValueList, categoryValueList, styleValue } = visualState();
  if (wasOpen)
    visualEvents.confirmFilter({
      filterValue: filterText([propertyValueList, categoryValueList, styleValue]),
    });
  else visualEvents.openFilter({ cat_name: labelOf(item) });
  visual.toggleFilter();
  void visual.filterSkuList(wasOpen);
}
