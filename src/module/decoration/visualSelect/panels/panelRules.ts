import { amount } from '@/component/common/money/amount';
import { sameId } from '@/services';
import type { HardSku } from '../../decorate/types';
import { isAddOn, isSwitchGroup } from '../model/categories';
import type { Category, FilterNames, SkuEntry } from '../types';

/** An add-on shows its full price, everything else what it costs more than the design's SKU. */
export function priceOf(item: Category, sku: SkuEntry): number | null | undefined {
  if (item.isSoft || isSwitchGroup(item)) return sku.priceDiff;
  const craft = sku.hardProcessList?.[0];
  if (isAddOn(item)) return craft?.price;
  return sku.putieReplaceList ? sku.priceDiff : craft?.priceDiff;
}

export const listPrice = (value?: number | null): string =>
  amount(value ?? 0, { sign: 'always', unit: (value ?? 0) < 0 ? ' 元' : '元' });

export const dialogPrice = (value?: number | null): string => (value ? listPrice(value) : '0 元');

/** At most one child of each class. */
export function toggleChild(chosen: HardSku[], child: HardSku): HardSku[] {
  const others = chosen.filter((each) => !sameId(each.hardSelectionId, child.hardSelectionId));
  if (others.length < chosen.length) return others;
  const classOf = (sku: HardSku) => sku.lastCategoryId ?? sku.hardItemClassId;
  return [...chosen.filter((each) => !sameId(classOf(each), classOf(child))), child];
}

export const filterText = (groups: FilterNames[]): string =>
  groups
    .filter(({ propertyName }) => propertyName)
    .map(
      ({ propertyName, propertyValue }) => `${propertyName}: ${propertyValue.filter(Boolean).join('、')}，`,
    )
    .join('');
