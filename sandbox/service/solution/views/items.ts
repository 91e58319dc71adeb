/*
 * Translates a room's items into the shapes that the decoration module expects, one for hard items
 * and one for soft. Fields common to both are built first, then the item's kind decides which
 * default block is added: a single SKU, a group, a cabinet or a set of tiled parts. These item
 * views show the design without changes; only the cabinet view can also take a version's changes
 * and show the chosen parts and their price difference.
 */
import type { Cabinet, HardItem, SoftItem } from '@/module/decoration/decorate/types';
import type { World } from '../../World';
import { askedSku } from '../catalogue/catalogue';
import { seededSkuOf } from '../catalogue/skus';
import { type Change, changeOf } from '../changes';
import { type Item, isPaved, Kind } from '../designs/items';
import { askedItem } from '../designs/solutions';
import { sumOf } from '../money';
import { amountOf } from '../prices';
import { skuPicture } from './pictures';
import { defaultHardSkuView, groupView, isDrawable, softSkuView, switchGroupView } from './skus';

/**
 * Categories listed here override the kind in `itemType`; `productItemType` still carries the
 * plain kind.
 */
const bedTypes: Record<string, number> = { bed: 1, mattress: 2 };
/** `bomFlag` of items that are counted in pieces. */
const PIECES = 104;

/** The default SKU of an item that has one. */
export const defaultSkuOf = (item: Item) => seededSkuOf(item.skuId ?? 0);

/** The changes of an item and of its parts. */
export const changesOfItem = (changes: readonly Change[], item: Item) =>
  [item, ...item.parts].flatMap((part) => changeOf(changes, part) ?? []);

/**
 * The item must have at least one part, since the picture is that of the first part's default SKU,
 * even after a change. Without `changes` no part has a selection and the cabinet appears as
 * designed.
 */
export function cabinetView(world: World, item: Item, changes: readonly Change[] = []): Cabinet {
  // A part without a change, or whose change holds no choice, leaves `bomGroupSelect` undefined.
  // The name below then falls back to its default: if only the second of two parts was changed, it
  // joins the first default and the second choice with '+'.
  const replaceBomList = item.parts.map((part) => {
    const choice = changeOf(changes, part)?.choice;
    return {
      bomGroupDefault: groupView(part, defaultSkuOf(part)),
      bomGroupSelect: choice && groupView(part, askedSku(world, choice.skuId)),
    };
  });
  return {
    itemId: item.itemId,
    groupName: replaceBomList
      .map((part) => (part.bomGroupSelect ?? part.bomGroupDefault).groupName)
      .join('+'),
    groupImage: skuPicture(defaultSkuOf(item.parts[0])),
    categoryName: item.name,
    secondCategoryId: item.category.section.id,
    secondCategoryName: item.category.section.name,
    compareStatus: 0,
    priceDiff: sumOf(changesOfItem(changes, item).map((change) => amountOf(world, change))),
    replaceBomList,
  };
}

/**
 * Drawing and visibility are separate: a mattress always gets `supportDrawFlag`, while
 * `visibleFlag` of a soft item follows `isDrawable` alone.
 */
const commonFields = (item: Item) => ({
  itemId: item.itemId,
  itemType: bedTypes[item.category.key] ?? item.kind,
  productItemType: item.kind,
  lastCategoryId: item.category.id,
  lastCategoryName: item.category.name,
  supportDrawCategory: isDrawable(item),
  // A mattress isn't seen, but it must be offered wherever its bed can be changed.
  supportDrawFlag: isDrawable(item) || item.category.key === 'mattress',
  supportSortFlag: true,
  itemIconDefaultImg: `picture://category/${item.category.key}`,
  itemIconSelectedImg: `picture://category/${item.category.key}/selected`,
});

/**
 * Each kind fills a different field, so a reader of the result has to go by the item's kind to
 * know where the default is.
 */
function hardDefaults(world: World, item: Item): HardItem {
  switch (item.kind) {
    case Kind.switches:
      return { skuGroupVoDefault: switchGroupView(item, defaultSkuOf(item)) };
    case Kind.hardGroup:
      return { bomGroup: groupView(item, defaultSkuOf(item)) };
    case Kind.hardCabinet:
      return { cabinetBomGroup: cabinetView(world, item) };
    case Kind.tiling:
      // Every part repeats the parent's id as `primaryKey`, which ties it to its tiling, and keeps
      // its own id in `defaultItemId`. The tiling itself shows the default of its first part.
      return {
        primaryKey: String(item.itemId),
        hardItemDefault: defaultHardSkuView(item.parts[0]),
        putieHardItemList: item.parts.map((part) => ({
          ...hardFields(part),
          primaryKey: String(item.itemId),
          defaultItemId: part.itemId,
          hardItemDefault: defaultHardSkuView(part),
        })),
      };
    default:
      // Spreading `false` adds nothing, so items that aren't paved get the default SKU alone.
      return { hardItemDefault: defaultHardSkuView(item), ...(isPaved(item) && pavedFloor(item)) };
  }
}

/**
 * Covers the floor item and its parts as separate areas, the floor first. Each area's category
 * needs at least one craft, because the first one is taken as the default.
 */
function pavedFloor(item: Item): HardItem {
  const areas = [item, ...item.parts];
  // Half of the styles recommend tile and wave line as a whole; the others let each be chosen.
  const isRecommended = askedItem(item.itemId).design.style.id % 2 === 0;
  // Style 2 gives type 1 and style 3 gives type 2. An area without a default view drops out of
  // `hardItemDefaultList` but stays in `areaSkuListQueryList`, so match the two by id and not by
  // position.
  return {
    replaceType: isRecommended ? 1 : 2,
    defaultSelection: true,
    recommendCopyWriter: '设计师根据户型与全屋风格搭配的铺贴方案',
    otherCopyWriter: '也可以选择以下地面材料，差价已包含人工与辅料',
    areaSkuDesc: `地砖 ${item.quantity}㎡，四周搭配波打线`,
    floorPavePasteDto: { hardItemDefaultList: areas.flatMap((area) => defaultHardSkuView(area) ?? []) },
    areaSkuListQueryList: areas.map(({ itemId, skuId, category }) => ({
      areaId: itemId,
      skuId,
      craftId: category.crafts[0].craftId,
    })),
  };
}

/**
 * The role sets two flags: 'optional' makes the item non-standard, 'fixed' makes it contained, and
 * any other role is standard but not contained.
 */
const hardFields = (item: Item): HardItem => ({
  ...commonFields(item),
  superKey: String(item.itemId),
  hardItemId: item.itemId,
  hardItemName: item.name,
  hardItemClassId: item.category.id,
  isStandardItem: item.role === 'optional' ? 0 : 1,
  contain: item.role === 'fixed',
  hasReplaceItem: true,
  bomFlag: item.kind === Kind.hard && item.quantity === 1 ? PIECES : 0,
});

/** As designed: a version's changes travel beside it, as records. */
export const hardItemView = (world: World, item: Item): HardItem => ({
  ...hardFields(item),
  ...hardDefaults(world, item),
});

/**
 * Cabinets and curtains leave early with their group fields; the rest show one SKU, which also
 * opens `furnitureList` as its first entry.
 */
function softDefaults(world: World, item: Item): SoftItem {
  if (item.kind === Kind.softCabinet) return { cabinetBomGroup: cabinetView(world, item) };
  if (item.kind === Kind.curtain) return { bomGroupList: [groupView(item, defaultSkuOf(item))] };
  const furnitureDefault = softSkuView(item, defaultSkuOf(item));
  return { furnitureDefault, furnitureList: [{ ...furnitureDefault, hasMore: true }] };
}

export function softItemView(world: World, item: Item): SoftItem {
  // An item without a SKU of its own uses its item id, so this field and `superKey` are filled
  // either way. In that case the number is no SKU id and must not be looked up as one.
  const defaultSkuId = item.skuId ?? item.itemId;
  return {
    ...commonFields(item),
    ...softDefaults(world, item),
    superKey: String(defaultSkuId),
    defaultSkuId,
    category: item.name,
    visibleFlag: isDrawable(item) ? 1 : 0,
    setFlag: false,
    freeAble: item.isFreeAble ? 1 : 0,
  };
}
