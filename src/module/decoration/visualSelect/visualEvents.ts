/*
 * Sets up one tracking function for each user action, with its name and id fixed here. Callers
 * pass only the details of the moment, as the room tabs do with `room_type`.
 */
import { EventFunc } from '@/services/tracking';

export const visualEvents = {
  save: EventFunc({ name: '保存选配操作', id: 'action_decoration_selection_save' }),
  undo: EventFunc({ name: '撤销选配操作', id: 'action_decoration_selection_undo' }),
  morePerspectives: EventFunc({ name: '查看多视角', id: 'action_decoration_view_multiple_perspectives' }),
  draw: EventFunc({ name: '查看实时效果', id: 'action_decoration_check_draw' }),
  revertDraw: EventFunc({ name: '还原联动', id: 'action_decoration_revert_draw' }),
  // The collector knows these two names with their trailing tab.
  switchSpace: EventFunc({ name: '选配切换空间\t', id: 'action_decoration_selection_switch_space' }),
  switchCategory: EventFunc({ name: '选配切换类目\t', id: 'action_decoration_selection_switch_category' }),
  selectSku: EventFunc({ name: '发起商品选配', id: 'action_decoration_sku_select' }),
  sort: EventFunc({ name: '点击商品排序', id: 'action_decoration_selection_click_sku_sort' }),
  openFilter: EventFunc({ name: '点击商品筛选', id: 'action_decoration_selection_click_sku_filter' }),
  confirmFilter: EventFunc({ name: '商品筛选-确认', id: 'action_decoration_selection_sku_filter_confirm' }),
};

/**
 * The same text as the `name` of `trackedStage`; changing only one would make the page and its
 * events report different titles.
 */
export const ofSelectionPage = { page_title: '软硬装选配页' };
