/*
 * Implements the rules for hard SKUs with a craft, including whole-house systems whose craft
 * carries child SKUs. `choose` stores the chosen craft in `processSelected` and its children in
 * `selectChildHardItemList`; the later prices, keys, rows and saved records read them from there.
 * `applyChange` rebuilds the same shape from a saved change, putting in a placeholder child where
 * none was saved. The product row and the version item builders are exported for use outside these
 * rules.
 */
import { sum } from '@/component/common/money/sum';
import type { Id } from '@/services';
import { ItemKind, ItemStatus } from '../DecorateConst';
import type { Change, Craft, HardItem, HardSku, ProductRow, SelectionDetailRow } from '../types';
import {
  childrenPrice,
  chosenChildren,
  chosenCraft,
  containedChildren,
  containedPrice,
  defaultCraft,
  skuKey,
  skuKeys,
} from './crafts';
import { badgesOf, type KindRules, operationText, type RowContext, setOf } from './KindRules';

const noBoilerText = '不需要锅炉（开发商已提供锅炉）';

/**
 * Stands for "no child". The null id and `delChildren` make `chosenChildren` skip it, so it adds
 * nothing to prices or keys, while its name still shows in a system's detail row. This one object
 * is shared between items and must not be changed in place.
 */
const noBoiler: HardSku = {
  hardSelectionId: null,
  hardSelectionName: noBoilerText,
  hardSelectionDesc: noBoilerText,
  processImage: '',
  defaultSelection: false,
  smallImage: '',
  headImage: '',
  processDefault: false,
  priceDiff: 0,
  hardProcessList: null,
  theEcho: true,
  processSelected: {},
  delChildren: true,
  superKey: '',
};

/**
 * Unlike `noBoiler`, this one has a `processId`, so `chosenCraft` returns its own craft.
 * `childrenPrice` still leaves out its -8000, because the null id keeps it out of
 * `chosenChildren`.
 */
const boilerRemoved: HardSku = {
  ...noBoiler,
  hardProcessList: [],
  processSelected: {
    hardItemSelection: null,
    itemId: null,
    price: null,
    priceDiff: -8000,
    processDefault: null,
    processId: 1111,
    processImage: null,
    processName: '安装',
    quantities: null,
    selectChildHardItem: null,
    smallImage: null,
  },
};

const isSystem = (item: HardItem) => (item.productItemType ?? item.itemType) === ItemKind.system;
const shownSku = (item: HardItem) => item.hardItemSelected ?? item.hardItemDefault;
const joinNames = (names: (string | undefined)[]) => names.filter(Boolean).join('\n\n');

function withCraft(sku: HardSku): HardSku {
  // A single chosen child is turned into a list of one, the form that pricing and saving read.
  // Without one, the craft keeps the list it already has.
  const craft = chosenCraft(sku);
  const child = craft?.selectChildHardItem;
  return { ...sku, processSelected: child ? { ...craft, selectChildHardItemList: [child] } : craft };
}

/** The default SKU with its default craft, as a choice. */
export const defaultSku = ({ hardItemDefault: sku }: HardItem): HardSku | undefined =>
  sku ? { ...sku, processSelected: defaultCraft(sku) } : undefined;

function savedChildren({ operationType }: Change, craft: Craft) {
  const saved = craft.hardItemSelection;
  // `??` lets an empty saved list stand for a replacement. An addition prefers the selected list
  // and otherwise needs a saved list with entries, or it gets the placeholder.
  if (operationType === ItemStatus.replaced) return saved ?? craft.selectChildHardItemList;
  if (operationType === ItemStatus.added)
    return craft.selectChildHardItemList ?? (saved?.length ? saved : [noBoiler]);
  // Only `replacedWithoutChild` gets here, as `applyChange` lets just three operation types
  // through.
  return saved?.length ? saved : [boilerRemoved];
}

function detailRow(item: HardItem, { isWholeHouse, isSave }: RowContext): SelectionDetailRow {
  const sku = shownSku(item);
  const craft = sku?.processSelected;
  const children = craft?.selectChildHardItemList ?? [];
  // Children count only when the row is made for saving: a craft `priceDiff` of 200 and a child
  // price of 1000 give 1200 then, and 200 otherwise.
  const withChildren = (field: 'price' | 'priceDiff') =>
    isSave
      ? sum([craft?.priceDiff, ...chosenChildren(sku).map((child) => chosenCraft(child)?.[field])])
      : craft?.priceDiff;
  const priceDiff = () => {
    // Takes off the designed price with its contained children: a craft of 100 and a child of 50
    // give -150.
    if (item.status === ItemStatus.removed) return sum([-containedPrice(item.hardItemDefault ?? sku)]);
    // In a whole-house context an addition shows differences, elsewhere the craft's full price.
    if (item.status === ItemStatus.added)
      return isWholeHouse ? withChildren('priceDiff') : (craft?.price ?? undefined);
    return isSystem(item) ? withChildren('price') : craft?.priceDiff;
  };
  // The children are not filtered here, so the text of a "no child" entry appears among the names.
  const names =
    item.status === ItemStatus.removed
      ? []
      : [sku?.lastCategoryName, ...children.map((child) => child.hardSelectionName)];
  return {
    categoryName: item.hardItemName,
    operate: operationText(item.status),
    productName: isSystem(item) ? joinNames(names) : sku?.hardSelectionName,
    priceDiff: priceDiff(),
  };
}

function changeRow({ itemType, oldItemList, newItemFrontDto }: Change, operation?: number) {
  // A removal has no new item to read, so the row comes from the old one. A system shows its
  // category alone, since spreading `false` adds no fields.
  if (operation === ItemStatus.removed) {
    const old = oldItemList?.[0]?.roomHardItem;
    const product = itemType !== ItemKind.system && {
      productName: old?.hardItemName,
      priceDiff: old?.priceDiff,
    };
    return { categoryName: old?.hardItemClassName, ...product };
  }
  // Other operations give no row, `replacedWithoutChild` among them.
  if (operation !== ItemStatus.added && operation !== ItemStatus.replaced) return undefined;
  const sku = newItemFrontDto?.hardItemSelected;
  const categoryName = sku?.lastCategoryName;
  if (itemType !== ItemKind.system)
    return { categoryName, productName: sku?.hardSelectionName, priceDiff: sku?.priceDiff };
  const craft = sku?.processSelected;
  const children = (craft?.hardItemSelection ?? []).map((child) => child.hardSelectionName);
  return {
    categoryName,
    ...(craft && { productName: joinNames([categoryName, ...children]), priceDiff: craft.priceDiff }),
  };
}

export function materialProducts(item: HardItem): ProductRow[] {
  const sku = shownSku(item);
  if (!sku) return [];
  // An item without a status is shown as designed, so its remarks list the contained children
  // instead of the chosen ones.
  const children = item.status ? chosenChildren(sku) : containedChildren(sku);
  return [
    {
      skuId: sku.hardSelectionId,
      hardSelectionId: sku.hardSelectionId,
      skuName: sku.hardSelectionName,
      categoryName: item.hardItemName ?? sku.lastCategoryName,
      image: sku.smallImage,
      headImage: sku.headImage,
      remarks: children.map((child) => child.hardSelectionName).join('、'),
      processName: chosenCraft(sku)?.processName,
      itemCount: sku.productCount,
      itemType: 0,
      floorPavePasteDto: item.floorPavePasteDto,
      replaceType: item.replaceType,
      areaSkuListQueryList: item.areaSkuListQueryList,
      ...badgesOf(sku),
    },
  ];
}

/**
 * Ids of SKU and craft come from the choice, but the set fields from the default. The item's own
 * `itemId` is used when the craft has none.
 */
export function newVersionItem(item: HardItem, sku?: HardSku | null) {
  const craft = chosenCraft(sku);
  return {
    itemId: craft?.itemId ?? item.itemId,
    craftId: craft?.processId,
    quantities: craft?.quantities,
    skuId: sku?.hardSelectionId,
    ...setOf(item.hardItemDefault),
    basicProductId: sku?.basicProductId,
  };
}

export function oldVersionItem({ itemId, hardItemDefault: sku }: HardItem) {
  // The default craft is spread last and wins; `processSelected` fills in just the fields that it
  // lacks.
  const craft = { ...sku?.processSelected, ...defaultCraft(sku) };
  return {
    itemId: craft.itemId ?? itemId,
    craftId: craft.processId,
    quantities: craft.quantities,
    skuId: sku?.hardSelectionId,
    ...setOf(sku),
    basicProductId: sku?.basicProductId,
  };
}

function versionRecord(item: HardItem, heatedRoomIds?: Id[]) {
  // An addition has nothing old to name and a removal nothing new, so the one gets an empty old
  // list and the other no new list.
  const oldItemList = item.status === ItemStatus.added ? [] : [oldVersionItem(item)];
  if (item.status === ItemStatus.removed) return { oldItemList };
  const newItem = newVersionItem(item, item.hardItemSelected);
  if (!isSystem(item)) return { oldItemList, newItemList: [newItem] };

  // Not `chosenChildren`, because entries marked `delChildren` must stay in the list for the check
  // of the last child below.
  const children = (chosenCraft(item.hardItemSelected)?.selectChildHardItemList ?? []).filter(
    (child) => child.hardSelectionId != null && chosenCraft(child),
  );
  const subSolutionVersionItemList = children.map((child) => ({
    quantities: chosenCraft(child)?.quantities,
    skuId: child.hardSelectionId,
    craftId: chosenCraft(child)?.processId,
  }));
  // Judged by the last child left after the filter, and only for a standard item; otherwise the
  // item's own status is saved.
  const dropsChild = children.at(-1)?.delChildren && item.isStandardItem === 1;
  return {
    oldItemList,
    newItemList: [
      {
        ...newItem,
        ...(heatedRoomIds?.length ? { newRoomIdList: heatedRoomIds } : {}),
        subSolutionVersionItemList,
      },
    ],
    operationType: dropsChild ? ItemStatus.replacedWithoutChild : item.status,
  };
}

/** A hard SKU with a craft, and for a whole-house system its children. */
export const material: KindRules = {
  side: 'hard',
  choose(item, { sku, floorList }) {
    // `defaultSku` copies the default craft into `processSelected` first. Only then can
    // `hardProcessList` be dropped from the stored default, as `defaultCraft` falls back to that
    // field. Choosing again therefore finds the same default.
    const byDefault = defaultSku(item);
    const chosen = sku ?? byDefault;
    return {
      hardItemSelected: chosen && withCraft(chosen),
      hardItemDefault: byDefault && { ...byDefault, hardProcessList: null },
      hardItemSelectionList: null,
      ...(floorList?.length
        ? { floorPavePasteDto: { ...item.floorPavePasteDto, hardItemSelectedList: floorList } }
        : {}),
    };
  },
  // The rest of the floor data is kept, and just the selected entries are taken off.
  clear: ({ floorPavePasteDto: floor }) => ({
    hardItemSelected: null,
    ...(floor && { floorPavePasteDto: { ...floor, hardItemSelectedList: undefined } }),
  }),
  isDefault({ hardItemSelected: chosen, hardItemDefault: sku }) {
    if (!chosen) return true;
    const craft = defaultCraft(sku);
    // Compares SKU and craft together: SKU 12 with craft 3 has the key '12/3', so another craft on
    // the same SKU is already a change.
    if (skuKey(chosen) !== skuKey(sku, craft)) return false;
    // A choice without a child list is the default only if the default craft has no selected child
    // either.
    if (!chosenCraft(chosen)?.selectChildHardItemList) return !craft?.selectChildHardItem;
    const children = craft?.selectChildHardItem ? [craft.selectChildHardItem] : containedChildren(sku);
    // The keys are sorted, so the same children in another order still count as the default.
    return String(skuKeys(chosenChildren(chosen))) === String(skuKeys(children));
  },
  choiceKey: ({ hardItemSelected: sku }) => [skuKey(sku), skuKeys(chosenChildren(sku))],
  // Children count with their full price, the craft with its difference: 300 and a child of 1200
  // give 1500.
  replacementPrice: ({ hardItemSelected: sku }) => sum([chosenCraft(sku)?.priceDiff, childrenPrice(sku)]),

  itemIds: (item) => [item.itemId],
  changeId: (change) => change.defaultItemId,
  applyChange(item, change) {
    const { hardItemSelected: sku, floorPavePasteDto: floor } = change.newItemFrontDto ?? {};
    const { added, replaced, replacedWithoutChild } = ItemStatus;
    // A removal or a change without a SKU sets no fields, so the item keeps its default for the
    // removal price.
    if (!sku || ![added, replaced, replacedWithoutChild].some((each) => each === change.operationType))
      return {};
    const craft = sku.processSelected;
    // A replacement keeps the item's own `lastCategoryId`, while an addition keeps the SKU's.
    // `replacedWithoutChild` is turned into the status `replaced`, because pricing and rows know
    // only that one; the children from `savedChildren` carry the difference.
    return {
      hardItemSelected: {
        ...sku,
        ...(change.operationType !== added && { lastCategoryId: item.lastCategoryId }),
        processSelected: craft && { ...craft, selectChildHardItemList: savedChildren(change, craft) },
      },
      ...(floor && { floorPavePasteDto: { ...item.floorPavePasteDto, ...floor } }),
      ...(change.operationType === replacedWithoutChild && { status: replaced }),
    };
  },

  detailRows: (item, context) => [detailRow(item, context)],
  changeRow,
  products: materialProducts,
  versionRecords: (item, heatedRoomIds) => [versionRecord(item, heatedRoomIds)],
};
