/*
 * Implements the rules for items chosen as a whole group: soft curtains, hard curtains and
 * ceilings, and the switches of the house. The three rule sets follow one pattern over different
 * fields: a selected group wins over the default, and clearing empties the selection alone, so the
 * item falls back to its default. Rows, products and saved records are built by shared helpers,
 * which the cabinets use in part too. The removal price defined here serves hard items of other
 * kinds as well.
 */
import { sum } from '@/component/common/money/sum';
import { sameId } from '@/services';
import { ItemStatus } from '../DecorateConst';
import type { Group, HardItem, ProductRow, SoftItem } from '../types';
import { containedPrice } from './crafts';
import { badgesOf, bringsChoice, type KindRules, operationText, setOf } from './KindRules';

/**
 * Before a choice the default is the first entry of the list; afterwards it is the stored
 * `bomGroupDefault`, since choosing empties the list.
 */
export const defaultSoftGroup = (item: SoftItem): Group | undefined =>
  item.bomGroupDefault ?? item.bomGroupList?.[0];
const shownSoftGroup = (item: SoftItem) => item.bomGroupSelected ?? defaultSoftGroup(item);

const defaultHardGroup = (item: HardItem) => item.hardBomGroupDefault ?? item.bomGroup;
const shownHardGroup = (item: HardItem) => item.hardBomGroupSelect ?? defaultHardGroup(item);

const shownSwitches = (item: HardItem) => item.skuGroupVoSelected ?? item.skuGroupVoDefault;

/** What a hard item of any kind takes off the price when it is removed. */
export const removalPrice = (item: HardItem): number =>
  sum([
    -(item.hardItemDefault
      ? containedPrice(item.hardItemDefault)
      : ((item.bomGroup ?? item.cabinetBomGroup)?.price ?? 0)),
  ]);

export const groupRow = (group?: Pick<Group, 'categoryName' | 'groupName' | 'priceDiff'> | null) => ({
  categoryName: group?.categoryName,
  productName: group?.groupName,
  priceDiff: group?.priceDiff,
});

/**
 * The caller's `row` is spread last, so its fields win over those read from the group. Cabinets
 * rely on this to put in their own `skuName`. No group gives no row.
 */
export function groupProducts(group: Group | null | undefined, row: ProductRow): ProductRow[] {
  if (!group) return [];
  const { groupId: skuId, groupName: skuName, groupImage: image, groupDesc, itemCount } = group;
  // A description that only repeats the name is left out of the remarks.
  const remarks = groupDesc === skuName ? '' : groupDesc;
  return [{ skuId, skuName, image, headImage: image, remarks, itemCount, ...badgesOf(group), ...row }];
}

/**
 * `byDefault` supplies the set fields while the ids come from `group`, so a chosen group is saved
 * with the set number and version of the default.
 */
const versionItem = (group?: Group | null, byDefault = group) => ({
  itemId: group?.itemId,
  skuId: group?.groupId,
  ...setOf(byDefault),
  basicProductId: group?.basicProductId,
});

/** A curtain among the soft items. */
export const softGroup: KindRules = {
  side: 'soft',
  // The default is read from the item as it was, so emptying `bomGroupList` in the same result
  // doesn't lose it. `defaultSkuId` is set to match that default.
  choose: (item, { group }) => ({
    bomGroupSelected: group ?? defaultSoftGroup(item),
    bomGroupDefault: defaultSoftGroup(item),
    defaultSkuId: defaultSoftGroup(item)?.groupId,
    bomGroupList: null,
  }),
  clear: () => ({ bomGroupSelected: null }),
  isDefault: (item) => sameId(shownSoftGroup(item)?.groupId, defaultSoftGroup(item)?.groupId),
  // Reads the selection alone, unlike `isDefault`: an item with no selection has the key
  // 'undefined', not the id of its default.
  choiceKey: (item) => String(item.bomGroupSelected?.groupId),
  replacementPrice: (item) => item.bomGroupSelected?.priceDiff ?? 0,

  // Reads the list and not `bomGroupDefault`, so saved changes must be matched before `choose` has
  // emptied the list.
  itemIds: (item) => [item.bomGroupList?.[0]?.itemId],
  changeId: (change) => change.oldItemList?.[0]?.itemId,
  // Stores the default for a removal as well, and sets the selection only when the change brings
  // one.
  applyChange: (item, change) => ({
    bomGroupDefault: item.bomGroupList?.[0],
    ...(bringsChoice(change) && { bomGroupSelected: change.newItemFrontDto?.softBomGroup }),
  }),

  detailRows: (item) => [
    {
      categoryName: item.lastCategoryName,
      operate: operationText(item.status),
      productName: shownSoftGroup(item)?.groupDesc,
      priceDiff: shownSoftGroup(item)?.priceDiff,
    },
  ],
  changeRow: (change) => groupRow(change.newItemFrontDto?.softBomGroup),
  products: (item) =>
    groupProducts(shownSoftGroup(item), {
      categoryName: item.category ?? item.lastCategoryName,
      itemType: 6,
    }),
  versionRecords(item) {
    // Both records take their set fields from this one default, the new one included.
    const byDefault = defaultSoftGroup(item);
    const counted = (group?: Group | null) => ({
      ...versionItem(group, byDefault),
      num: group?.itemCount,
      quantities: group?.quantities,
    });
    return [{ newItemList: [counted(item.bomGroupSelected)], oldItemList: [counted(byDefault)] }];
  },
};

/** A curtain or a ceiling among the hard items. */
export const hardGroup: KindRules = {
  side: 'hard',
  // Without a chosen group the default itself becomes the selection, so `isDefault` still holds
  // afterwards.
  choose: (item, { group }) => ({
    hardBomGroupSelect: group ?? defaultHardGroup(item),
    hardBomGroupDefault: defaultHardGroup(item),
    hardItemSelectionList: null,
  }),
  clear: () => ({ hardBomGroupSelect: null }),
  isDefault: (item) => sameId(shownHardGroup(item)?.groupId, defaultHardGroup(item)?.groupId),
  choiceKey: (item) => String(item.hardBomGroupSelect?.groupId),
  replacementPrice: (item) => item.hardBomGroupSelect?.priceDiff ?? 0,

  itemIds: (item) => [item.bomGroup?.itemId],
  // The id comes from the new item here, whereas soft groups are matched by the old one.
  changeId: (change) => change.newItemFrontDto?.itemId,
  applyChange: (item, change) => ({
    hardBomGroupDefault: item.bomGroup,
    ...(bringsChoice(change) && { hardBomGroupSelect: change.newItemFrontDto?.hardBomGroup }),
  }),

  // A removed item shows what it takes off the price: a `bomGroup` priced 500 gives -500, unless
  // the item has a `hardItemDefault`, which is then priced instead.
  detailRows: (item) => [
    {
      categoryName: item.hardItemName,
      operate: operationText(item.status),
      productName: shownHardGroup(item)?.groupName,
      priceDiff: item.status === ItemStatus.removed ? removalPrice(item) : shownHardGroup(item)?.priceDiff,
    },
  ],
  changeRow: (change) => groupRow(change.newItemFrontDto?.hardBomGroup),
  products: (item) => groupProducts(shownHardGroup(item), { categoryName: item.hardItemName, itemType: 2 }),
  versionRecords(item) {
    // Falls back to the default when nothing is selected, so the new record then names the same
    // group as the old one.
    const [group, byDefault] = [shownHardGroup(item), defaultHardGroup(item)];
    return [
      {
        newItemList: [{ ...versionItem(group, byDefault), quantities: group?.quantities }],
        oldItemList: [versionItem(byDefault)],
      },
    ];
  },
};

/** The switches and sockets of the whole house. */
export const switchGroup: KindRules = {
  side: 'hard',
  choose: (item, choice) => ({ skuGroupVoSelected: choice.switchGroup ?? item.skuGroupVoDefault }),
  clear: () => ({ skuGroupVoSelected: null }),
  isDefault: (item) => sameId(shownSwitches(item)?.skuGroupId, item.skuGroupVoDefault?.skuGroupId),
  choiceKey: (item) => String(item.skuGroupVoSelected?.skuGroupId),
  replacementPrice: (item) => item.skuGroupVoSelected?.priceDiff ?? 0,

  // Either id may match the change, as the item can carry its default as furniture or as a switch
  // group.
  itemIds: (item) => [item.furnitureDefault?.itemId, item.skuGroupVoDefault?.itemId],
  changeId: (change) => change.defaultItemId,
  applyChange: (_, change) =>
    bringsChoice(change) ? { skuGroupVoSelected: change.newItemFrontDto?.skuGroupVoSelected } : {},

  // `categoryName` must follow the spread, or the group's own category would replace the item's
  // name.
  detailRows: (item) => [
    {
      ...groupRow(shownSwitches(item)),
      categoryName: item.hardItemName,
      operate: operationText(item.status),
    },
  ],
  changeRow: (change) => groupRow(change.newItemFrontDto?.skuGroupVoSelected),
  products(item) {
    const group = shownSwitches(item);
    // Switch groups name their id and picture differently, so they are mapped to the fields that
    // `groupProducts` reads. A missing group passes through `&&` and gives no rows.
    return groupProducts(group && { ...group, groupId: group.skuGroupId, groupImage: group.headImage }, {
      categoryName: item.hardItemName,
      itemType: -1,
    });
  },
  // The new record carries `num` but no `itemId`; the old one carries the `itemId`. Both take
  // their set fields from the default group.
  versionRecords: ({ skuGroupVoSelected: chosen, skuGroupVoDefault: group }) => [
    {
      newItemList: [
        {
          skuId: chosen?.skuGroupId,
          num: chosen?.num,
          ...setOf(group),
          basicProductId: chosen?.basicProductId,
        },
      ],
      oldItemList: [
        {
          skuId: group?.skuGroupId,
          itemId: group?.itemId,
          ...setOf(group),
          basicProductId: group?.basicProductId,
        },
      ],
    },
  ],
};
