import { Refusal } from '../endpoint';
import type { World } from '../World';
import { askedSku, craftOf, fitsBed, skusIn } from './catalogue/catalogue';
import { type Craft, relatedCategories } from './catalogue/categories';
import { type Sku, seededSkuOf } from './catalogue/skus';
import { type Item, isAssembly, isSoft, Kind } from './designs/items';
import { askedItem, type Design, designsOf } from './designs/solutions';

export interface Choice {
  skuId: number;
  craftId?: number;
}

/** What a customer made of one item or part. A choice adds an optional item and replaces any other. */
export interface Change {
  itemId: number;
  /** Absent when the item is removed. */
  choice?: Choice;
  /** Chosen with the choice; a heating without one has no boiler. */
  child?: Choice;
}

/** Room designs by id, without the whole house, and all changes against their defaults. */
export interface Selection {
  rooms: readonly number[];
  changes: readonly Change[];
}

export const changeOf = (changes: readonly Change[], item: Item) =>
  changes.find(({ itemId }) => itemId === item.itemId);

const categoriesFor = ({ kind, category }: Item) =>
  kind === Kind.hard ? relatedCategories(category) : [category];

const canFill = (item: Item, sku: Sku) =>
  categoriesFor(item).includes(sku.category) &&
  (!sku.isGift || item.isFreeAble === true || sku.skuId === item.skuId);

/** Everything on sale that can fill an item, its default included. */
export const skusFor = (item: Item): Sku[] =>
  skusIn(...categoriesFor(item)).filter((sku) => canFill(item, sku));

/** Wooden floors are laid without a wave line, so choosing one drops a paved floor's. */
export const dropsBorder = (item: Item, sku: Sku) =>
  item.parts.length > 0 && sku.category.key === 'woodFloor';

function checkedChoice(world: World, { skuId, craftId }: Choice, fits: (sku: Sku) => boolean): Choice {
  const sku = askedSku(world, skuId);
  const craft = craftOf(sku, craftId);
  if (!fits(sku)) throw new Refusal(`${sku.name}不适用于该选配项`);
  if (craft && craftId && craft.craftId !== craftId) throw new Refusal(`${sku.name}不支持所选工艺`);
  return craft ? { skuId, craftId: craft.craftId } : { skuId };
}

const isDefaultChoice = (choice: Choice | undefined, skuId: number | undefined) =>
  choice?.skuId === skuId && (!choice || choice.craftId === craftOf(seededSkuOf(choice.skuId))?.craftId);

/** The change in its one form, or nothing if it leaves the item as designed. */
function checkedChange(world: World, item: Item, { choice, child }: Change): Change | undefined {
  const { itemId, role, childSkuId } = item;
  if (isAssembly(item)) throw new Refusal(`${item.name}只能按部件定制`);
  if (!choice) {
    if (role === 'fixed' && !isSoft(item)) throw new Refusal(`${item.name}不可去除`);
    return role === 'optional' ? undefined : { itemId };
  }
  const change: Change = { itemId, choice: checkedChoice(world, choice, (sku) => canFill(item, sku)) };
  if (child) {
    const category = childSkuId && seededSkuOf(childSkuId).category;
    change.child = checkedChoice(world, child, (sku) => sku.category === category);
  }
  const isDefault = isDefaultChoice(change.choice, item.skuId) && isDefaultChoice(change.child, childSkuId);
  return isDefault && role !== 'optional' ? undefined : change;
}

/** Refuses changes that these rooms do not allow, and drops those that change nothing. */
export function checkedChanges(world: World, rooms: readonly number[], changes: readonly Change[]): Change[] {
  const designs = designsOf(rooms);
  if (new Set(changes.map(({ itemId }) => itemId)).size < changes.length) throw new Refusal('选配项重复');
  return changes.flatMap((change) => {
    const { design, owner, item } = askedItem(change.itemId);
    if (!designs.includes(design)) throw new Refusal('选配项不属于该方案');
    const ownerChoice = owner !== item && changeOf(changes, owner)?.choice;
    if (ownerChoice && dropsBorder(owner, askedSku(world, ownerChoice.skuId))) {
      throw new Refusal('木地板不能搭配波打线');
    }
    return checkedChange(world, item, change) ?? [];
  });
}

/** One line of what a room holds. */
export interface Goods {
  /** The item, or the part of one. A child has its parent's. */
  item: Item;
  sku: Sku;
  craft?: Craft;
  isChanged: boolean;
}

/** What a room holds once the changes are made: parts and children are lines of their own. */
export function goodsOf(world: World, design: Design, changes: readonly Change[] = []): Goods[] {
  const lines = (item: Item): Goods[] => {
    const change = changeOf(changes, item);
    if (!change && item.role === 'optional') return [];
    const designed = [item.skuId, item.childSkuId].map((skuId): Choice | undefined =>
      skuId ? { skuId } : undefined,
    );
    const own = (change ? [change.choice, change.child] : designed).flatMap((choice) => {
      const sku = choice && askedSku(world, choice.skuId);
      return sku ? { item, sku, craft: craftOf(sku, choice.craftId), isChanged: Boolean(change) } : [];
    });
    return own[0] && dropsBorder(item, own[0].sku) ? own : [...own, ...item.parts.flatMap(lines)];
  };
  return design.items.flatMap(lines);
}

/** The furniture among these, piece by piece: a cabinet is one, however many parts it has. */
export function piecesOf(goods: readonly Goods[]): Goods[][] {
  const pieces = new Map<Item, Goods[]>();
  for (const line of goods) {
    const { owner } = askedItem(line.item.itemId);
    if (isSoft(line.item)) pieces.set(owner, [...(pieces.get(owner) ?? []), line]);
  }
  return [...pieces.values()];
}

export const pieceCount = (goods: readonly Goods[]): number =>
  piecesOf(goods).reduce((count, parts) => count + (parts.length > 1 ? 1 : parts[0].item.quantity), 0);

/** Refuses a selection that cannot be delivered. */
export function checkDeliverable(world: World, { rooms, changes }: Selection) {
  for (const design of designsOf(rooms)) {
    const skus = goodsOf(world, design, changes).map(({ sku }) => sku);
    const gone = skus.find(({ isOffShelf }) => isOffShelf);
    if (gone) throw new Refusal(`${design.room.name}的${gone.name}已下架，请更换后再提交`);
    const [bed, mattress] = ['bed', 'mattress'].map((key) =>
      skus.find(({ category }) => category.key === key),
    );
    if (bed && mattress && !fitsBed(bed, mattress)) {
      throw new Refusal(`${design.room.name}的床与床垫尺寸不匹配，请调整后再提交`);
    }
  }
}
