import { type Body, number, Refusal } from '../endpoint';
import type { World } from '../World';
import { askedSku } from './catalogue/catalogue';
import type { Change, Choice } from './changes';
import { isPaved, isSoft, Kind } from './designs/items';
import { askedDesign, askedItem } from './designs/solutions';
import { Operation } from './views/records';

/** The records of a list in a request, whatever was sent in its place. */
export const listOf = (value: unknown): Body[] =>
  Array.isArray(value) ? value.filter((entry) => entry && typeof entry === 'object') : [];

export const idsOf = (value: unknown): number[] =>
  Array.isArray(value) ? value.map((id) => number(id)) : [];

export const choiceOf = (skuId: unknown, craftId?: unknown): Choice => ({
  skuId: number(skuId),
  craftId: number(craftId) || undefined,
});

const cabinetChanges = (parts: Body[]): Change[] =>
  parts.flatMap(({ itemId, newSkuId }) =>
    newSkuId ? { itemId: number(itemId), choice: choiceOf(newSkuId) } : [],
  );

function recordChanges(world: World, record: Body): Change[] {
  const kind = number(record.itemType);
  if (kind === Kind.hardCabinet || kind === Kind.softCabinet) {
    return cabinetChanges(listOf(record.solutionVersionSubItemList));
  }
  const chosen = listOf(record.newItemList);
  const { owner, item } = askedItem(
    [...listOf(record.oldItemList), ...chosen].find(({ itemId }) => itemId)?.itemId,
  );
  if (owner.kind !== kind) throw new Refusal('选配项类型有误');
  const operation = number(record.operationType);
  if (operation === Operation.remove) return [{ itemId: item.itemId }];
  if (chosen.length === 0) throw new Refusal(`请为${item.name}选择商品`);
  return chosen.map(({ skuId, craftId, subSolutionVersionItemList }) => {
    const children = operation === Operation.replaceWithoutChild ? [] : listOf(subSolutionVersionItemList);
    if (children.length > 1) throw new Refusal(`${item.name}只能搭配一件配套商品`);
    // A paved floor sends its tile and its wave line in one record.
    const area = isPaved(owner)
      ? (owner.parts.find(({ category }) => category === askedSku(world, skuId).category) ?? owner)
      : item;
    return {
      itemId: area.itemId,
      choice: choiceOf(skuId, craftId),
      child: children[0] && choiceOf(children[0].skuId, children[0].craftId),
    };
  });
}

/** The `roomList` of a version to save. Items name their rooms, and no posted amount is read. */
export function readVersionRooms(world: World, roomList: unknown) {
  const records = listOf(roomList).flatMap((room) => listOf(room.solutionVersionRecordList));
  const heated = records.flatMap((record) => listOf(record.newItemList)).find((entry) => entry.newRoomIdList);
  return {
    changes: records.flatMap((record) => recordChanges(world, record)),
    heatedRooms: heated && idsOf(heated.newRoomIdList),
  };
}

/** `replaceProductDtos` of an order: by room, each default SKU with its replacement. */
export const readFurnitureChanges = (replaceProductDtos: unknown): Change[] =>
  listOf(replaceProductDtos).flatMap(({ roomId, productDtos }) =>
    listOf(productDtos).map(({ skuId, newSkuId }) => {
      const item = askedDesign(roomId).items.find((entry) => isSoft(entry) && entry.skuId === number(skuId));
      if (!item) throw new Refusal('选配项不存在');
      return { itemId: item.itemId, choice: choiceOf(newSkuId) };
    }),
  );

/** These lists cannot name a child, so an item keeps the one that it contains. */
function hardChoice({ roomClassId, newSkuId, newCraftId }: Body): Change {
  const { itemId, childSkuId } = askedItem(roomClassId).item;
  return {
    itemId,
    choice: choiceOf(newSkuId, newCraftId),
    child: childSkuId ? choiceOf(childSkuId) : undefined,
  };
}

/** The changes in the order that is made of a stored draft. */
export function readDraftChanges(
  body: Body<'replaceProductDtos' | 'replaceHardProductDtos' | 'wholeRoomSpaceInfo'>,
) {
  const whole = listOf([body.wholeRoomSpaceInfo]).flatMap((space) => listOf(space.wholeRoomRepalceList));
  const hardChanges = [...listOf(body.replaceHardProductDtos), ...whole].flatMap((lists): Change[] => [
    ...[...listOf(lists.replaceHardProductDtoList), ...listOf(lists.addHardProductDtoList)].map(hardChoice),
    ...listOf(lists.delHardProductDtoList).map(({ roomClassId }) => ({ itemId: number(roomClassId) })),
    ...listOf(lists.wholeRoomGroupReplaceList).map(({ newProdGroupId }) => ({
      itemId: number(lists.roomClassId),
      choice: choiceOf(newProdGroupId),
    })),
  ]);
  return [...readFurnitureChanges(body.replaceProductDtos), ...hardChanges];
}
