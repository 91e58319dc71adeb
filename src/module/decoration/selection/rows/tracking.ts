/*
 * Reports to tracking when a user sets out to change an item and when a replacement is made.
 */
import { FunNativeUtils, type Id } from '@/services';
import { EventFunc } from '@/services/tracking';
import type { Item } from '../../decorate/types';

type OptionalId = Id | null | undefined;

/**
 * `cat_name` falls back to the hard item's name if the category has none.
 */
export function trackSelection(op_type: '添加' | '删除' | '替换', item: Item, sku_id: OptionalId): void {
  EventFunc({ name: '发起商品选配', id: 'action_decoration_sku_select' })({
    op_type,
    sku_id,
    cat_id: item.lastCategoryId ?? '',
    cat_name: item.lastCategoryName ?? item.hardItemName,
  });
}

export function trackReplacement(name: string | undefined, before: OptionalId, after: OptionalId): void {
  FunNativeUtils.sendEventTracker('按钮点击', `${name ?? ''}替换`, `替换前ID:${before}_替换ID:${after}`);
}
