import type { Id } from '@/services';
import { ItemStatus } from '../DecorateConst';
import type {
  Cabinet,
  Change,
  Group,
  HardSku,
  Item,
  ProductRow,
  SelectionDetailRow,
  SoftSku,
  SolutionVersionRecord,
  SwitchGroup,
} from '../types';

/** What was chosen for an item. Each kind reads its own field; without it the default is chosen. */
export interface Choice {
  furniture?: SoftSku | null;
  /** With its craft in `processSelected`, and there its children. */
  sku?: HardSku | null;
  /** All entries of a paved floor, each with the `priceDiff` of its own craft. */
  floorList?: HardSku[] | null;
  /** The chosen SKUs of a tiling item, each with its part's `defaultItemId` or `superKey`. */
  tilingSkus?: (HardSku | null | undefined)[];
  group?: Group | null;
  switchGroup?: SwitchGroup | null;
  /** With `bomGroupSelect` on its changed parts, and their total in `priceDiff`. */
  cabinet?: Cabinet | null;
}

export interface RowContext {
  isWholeHouse: boolean;
  /** Adds the prices of the children into the row. */
  isSave?: boolean;
}

type OptionalId = Id | null | undefined;

/** All that differs between the kinds of items. No rule changes its arguments. */
export interface KindRules {
  side: 'hard' | 'soft';
  /** The fields that put a choice on an item that has none. */
  choose(item: Item, choice: Choice): Partial<Item>;
  /** The fields that take the choice off again. */
  clear(item: Item): Partial<Item>;
  isDefault(item: Item): boolean;
  /** The ids of what is chosen: equal for equal choices. */
  choiceKey(item: Item): unknown;
  /** What the choice costs more than the default. */
  replacementPrice(item: Item): number;

  /** A change of a saved version concerns the items that have its `changeId` among their `itemIds`. */
  itemIds(item: Item): OptionalId[];
  changeId(change: Change): OptionalId;
  /** The fields that the change sets, besides the status. */
  applyChange(item: Item, change: Change): Partial<Item>;

  detailRows(item: Item, context: RowContext): SelectionDetailRow[];
  changeRow(
    change: Change,
    operation?: number,
  ): (Omit<SelectionDetailRow, 'operate'> & { operate?: string }) | undefined;
  products(item: Item): ProductRow[];
  /** The fields of each record that saves the item. */
  versionRecords(item: Item, heatedRoomIds?: Id[]): Partial<SolutionVersionRecord>[];
}

export const customized = '已定制';

export function operationText(operation?: number | null): string {
  if (operation === ItemStatus.added) return '加购了';
  return operation === ItemStatus.removed ? '已去除' : '替换为';
}

export const bringsChoice = ({ operationType }: Change): boolean =>
  operationType === ItemStatus.added || operationType === ItemStatus.replaced;

/** The fields by which the service knows a set, which always come from the default product. */
export const setOf = (product?: Pick<Group, 'setNo' | 'setVersion'> | null) => ({
  setNo: product?.setNo,
  setVersion: product?.setVersion,
});

export const badgesOf = (product?: Pick<Group, 'skuStatus' | 'showFreeFlag' | 'furnitureType'> | null) => ({
  skuStatus: product?.skuStatus,
  showFreeFlag: product?.showFreeFlag,
  furnitureType: product?.furnitureType,
});
