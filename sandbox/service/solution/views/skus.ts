/*
 * Shapes a SKU into the views that the client reads for soft items, hard items with their crafts
 * and children, groups and switches. They all start from listing, which holds the flags and
 * category they share. For hard items, chosenHardSkuView and defaultHardSkuView decide which SKU,
 * craft and children apply and pass them to hardSkuView, which builds one craftView for the
 * selected craft and one for each craft of the category. Owners are looked up with askedItem,
 * because a part is shown differently from an item that stands alone.
 */
import type { Craft, Group, HardSku, SoftSku, SwitchGroup } from '@/module/decoration/decorate/types';
import type { World } from '../../World';
import { askedSku, costOf, craftOf, skusIn } from '../catalogue/catalogue';
import { fullNameOf, type Sku, seededSkuOf } from '../catalogue/skus';
import type { Change } from '../changes';
import { type Item, isPaved, Kind } from '../designs/items';
import { askedItem } from '../designs/solutions';
import { toCents } from '../money';
import { priceDiffOf } from '../prices';
import { skuPicture } from './pictures';

// Every view shows a SKU as a choice for one item: quantity and `priceDiff` are that item's.

const FurnitureType = { standard: 0, customizable: 1, gift: 2, custom: 3 };
const FreeFlag = { none: 0, gift: 2, mayChooseGift: 4 };
const CUSTOM_PRODUCT = 7;
const pavingTypes: Record<string, number> = { border: 1, tile: 2, woodFloor: 3 };

/**
 * The first match wins: a gift stays type 2 even on custom furniture, and a SKU with a `baseSkuId`
 * is type 3 even for a curtain.
 */
function furnitureTypeOf({ kind }: Item, sku: Sku) {
  if (sku.isGift) return FurnitureType.gift;
  if (kind === Kind.customFurniture || sku.baseSkuId !== undefined) return FurnitureType.custom;
  return kind === Kind.curtain || kind === Kind.hardGroup
    ? FurnitureType.customizable
    : FurnitureType.standard;
}

function listing(item: Item, sku: Sku) {
  const status = sku.isOffShelf ? 1 : 0;
  // Only the item's default SKU can carry the flag 4, and a SKU that is itself a gift shows 2
  // regardless.
  const mayChooseGift = item.isFreeAble && sku.skuId === item.skuId;
  return {
    itemId: item.itemId,
    basicProductId: sku.baseSkuId ?? sku.skuId,
    skuStatus: status,
    compareStatus: status,
    freeFlag: sku.isGift ? 1 : 0,
    showFreeFlag: sku.isGift ? FreeFlag.gift : mayChooseGift ? FreeFlag.mayChooseGift : FreeFlag.none,
    furnitureType: furnitureTypeOf(item, sku),
    lastCategoryId: sku.category.id,
    lastCategoryName: sku.category.name,
  };
}

/** Mattresses lie under the bedding, and the whole house has no picture. */
export const isDrawable = (item: Item) =>
  item.category.key !== 'mattress' && askedItem(item.itemId).design.room.kind !== 'whole';

/**
 * The size is text with numbers around `*`. For a bed of '1800*2000' the suggested mattress is
 * 1800 wide and 2000 long, while a mattress of that size gives only length 2000 and its height.
 * For any other category the first number becomes the length, and zero or text that is no number
 * leaves it undefined.
 */
function mattressFit({ category, size, mattressHeight }: Sku): Partial<SoftSku> {
  const [width, length] = size.split('*').map(Number);
  if (category.key === 'mattress') return { height: mattressHeight, length };
  if (category.key !== 'bed') return { length: width || undefined };
  return {
    length,
    suggestMattressWidth: width,
    suggestMattressLength: length,
    suggestMattressMinHeight: 150,
    suggestMattressMaxHeight: mattressHeight,
  };
}

/** `price` is that of one piece. */
export const softSkuView = (item: Item, sku: Sku): SoftSku => ({
  ...listing(item, sku),
  ...mattressFit(sku),
  skuId: sku.skuId,
  furnitureName: sku.name,
  brand: sku.brand,
  seriesName: sku.series,
  color: sku.color.name,
  material: sku.material,
  smallImage: skuPicture(sku),
  itemCount: item.quantity,
  itemSize: sku.size,
  price: sku.price,
  priceDiff: priceDiffOf(item, sku),
  styleId: sku.style.id,
  styleName: sku.style.name,
  productType: item.kind === Kind.customFurniture ? CUSTOM_PRODUCT : 0,
  appCustomizable: item.kind === Kind.customFurniture,
  visibleFlag: isDrawable(item) ? 1 : 0,
  categoryLevelTwoId: sku.category.levelTwoId,
  categoryLevelFourName: sku.category.key === 'mattress' ? sku.size : sku.category.name,
});

function craftView(item: Item, sku: Sku, craftId?: number, children: HardSku[] = []): Craft {
  // Without a `craftId` this is the SKU's default craft. `processDefault` compares the two results
  // by identity, so craftOf has to return the same object for the same craft.
  const craft = craftOf(sku, craftId);
  const image = skuPicture(sku, craft?.craftId);
  return {
    processId: craft?.craftId,
    processName: craft?.name,
    processDefault: craft === craftOf(sku),
    craftDesc: `${sku.category.name}${craft?.name ?? ''}，含人工与辅料`,
    processImage: image,
    smallImage: image,
    itemId: item.itemId,
    quantities: item.quantity,
    price: costOf(sku, item.quantity, craftId),
    priceDiff: priceDiffOf(item, sku, craftId),
    hardItemSelection: children,
  };
}

function hardSkuFields(item: Item, sku: Sku) {
  return {
    ...listing(item, sku),
    hardSelectionId: sku.skuId,
    hardSelectionName: fullNameOf(sku),
    hardSelectionDesc: `${sku.brand} ${sku.material}`,
    hardItemClassId: item.category.id,
    headImage: skuPicture(sku),
    smallImage: skuPicture(sku),
  };
}

/** A child costs its full price: its parent's `priceDiff` has the contained one taken off. */
export function childView(item: Item, sku: Sku): HardSku {
  const price = costOf(sku, 1);
  // craftView prices the item's whole quantity against its default. A child counts as one piece,
  // so those three values are replaced here. No children are passed, which keeps a child from
  // listing children of its own.
  const craft = { ...craftView(item, sku), quantities: 1, price, priceDiff: price };
  return {
    ...hardSkuFields(item, sku),
    defaultSelection: sku.skuId === item.childSkuId,
    productCount: 1,
    priceDiff: price,
    hardProcessList: [craft],
    processSelected: craft,
  };
}

/** The contained child first, then the others of its style and of the next. */
export function childrenOnOffer(item: Item): HardSku[] {
  if (!item.childSkuId) return [];
  const { category, style } = seededSkuOf(item.childSkuId);
  // With a contained child of style 3, SKUs of styles 3 and 4 stay. The filter keeps the order of
  // skusIn and nothing sorts afterwards, so the place of the contained child depends on that
  // order.
  return skusIn(category)
    .filter((sku) => sku.style === style || sku.style.id === style.id + 1)
    .map((sku) => childView(item, sku));
}

interface HardChoice {
  /** The craft of `processSelected`; the SKU's default craft without it. */
  craftId?: number;
  /** What its crafts list; all children on offer without it. */
  children?: HardSku[];
}

/**
 * An empty `children` list means that none are shown; only leaving it out brings in all that are
 * on offer. The same list goes into every craft, so the choice of a child does not depend on the
 * craft.
 */
export function hardSkuView(
  item: Item,
  sku: Sku,
  { craftId, children = childrenOnOffer(item) }: HardChoice = {},
): HardSku {
  const { owner } = askedItem(item.itemId);
  const processSelected = craftView(item, sku, craftId, children);
  // The SKU's difference is that of its selected craft, so the two cannot disagree.
  const { priceDiff, processId, quantities } = processSelected;
  return {
    ...hardSkuFields(item, sku),
    // What is only suggested for an optional item must show its price.
    defaultSelection: sku.skuId === item.skuId && item.role !== 'optional',
    productCount: item.quantity,
    priceDiff,
    hardProcessList: sku.category.crafts.map((craft) => craftView(item, sku, craft.craftId, children)),
    processSelected,
    ...(isPaved(owner) && { skuType: pavingTypes[sku.category.key], areaId: item.itemId }),
    ...(owner.kind === Kind.tiling && {
      defaultItemId: item.itemId,
      putieReplaceList: [
        { itemId: item.itemId, skuId: sku.skuId, craftId: processId, quantities, priceDiff },
      ],
    }),
  };
}

/** The default SKU, which lists only the child that it contains. */
export function defaultHardSkuView(item: Item): HardSku | undefined {
  if (!item.skuId) return undefined;
  // An item without a contained child passes an empty list here, not undefined, or hardSkuView
  // would fill in the ones on offer.
  const children = item.childSkuId ? [childView(item, seededSkuOf(item.childSkuId))] : [];
  return hardSkuView(item, seededSkuOf(item.skuId), { children });
}

/** The SKU of a change, which lists only the chosen child; the default SKU without a change. */
export function chosenHardSkuView(world: World, item: Item, change?: Change): HardSku | undefined {
  // A removal has no choice either, so it shows the default SKU as well.
  if (!change?.choice) return defaultHardSkuView(item);
  const { choice, child } = change;
  // Choosing a SKU without a child lists no children, even if the default SKU contains one.
  const children = child ? [childView(item, askedSku(world, child.skuId))] : [];
  return hardSkuView(item, askedSku(world, choice.skuId), { craftId: choice.craftId, children });
}

/** A curtain, a ceiling or a cabinet's part. */
export function groupView(item: Item, sku: Sku): Group {
  const { owner } = askedItem(item.itemId);
  // An item that stands alone is its own owner. The comparison below is by identity, so the caller
  // must pass the item object that askedItem finds; a copy would be taken for a cabinet's part.
  return {
    ...listing(item, sku),
    groupId: sku.skuId,
    groupName: sku.name,
    groupDesc: `${sku.name} ${sku.material} ${sku.color.name}`,
    groupImage: skuPicture(sku),
    categoryName: sku.category.name,
    isStandardItem: item.role === 'optional' ? 0 : 1,
    price: toCents(sku.price * item.quantity),
    priceDiff: priceDiffOf(item, sku),
    itemCount: item.quantity,
    quantities: item.quantity,
    ...(owner !== item && {
      cabinetType: item.category.id,
      cabinetTypeName: item.name,
      componentId: item.itemId,
      parentComponentId: owner.itemId,
    }),
  };
}

/**
 * The off-shelf state goes out under two names, here as `skuCompareStatus` and through listing as
 * `compareStatus`.
 */
export const switchGroupView = (item: Item, sku: Sku): SwitchGroup => ({
  ...listing(item, sku),
  skuGroupId: sku.skuId,
  groupName: fullNameOf(sku),
  categoryName: sku.category.name,
  headImage: skuPicture(sku),
  priceDiff: priceDiffOf(item, sku),
  num: item.quantity,
  isDefault: sku.skuId === item.skuId,
  skuCompareStatus: sku.isOffShelf ? 1 : 0,
  itemType: Kind.switches,
});
