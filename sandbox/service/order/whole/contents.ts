/*
 * Lists what an order contains, for the order record and the checklist. roomsOf resolves the goods
 * of each room in the ordered solution, incrementsOf supplies fixed extras when the order's traits
 * ask for them, and softLines flattens what softList reports. Small predicates then sort the goods
 * into optional or basic and hard or soft. An order without a solution has no rooms, so the lists
 * built on roomsOf come out empty.
 */
import { softList } from '../../decorationHome/softList';
import { costOf, craftOf } from '../../solution/catalogue/catalogue';
import { type Goods, goodsOf } from '../../solution/changes';
import { isSoft, Kind } from '../../solution/designs/items';
import { designsOf } from '../../solution/designs/solutions';
import { skuPicture } from '../../solution/views/pictures';
import type { World } from '../../World';
import type { Order } from '../orders';

const extraFurniture = [
  {
    name: '单人休闲椅',
    picture: 'armchair-retro',
    size: '760×820×850mm',
    color: '焦糖色',
    count: 1,
    price: 899,
  },
  { name: '床头阅读灯', picture: 'tableLamp-cream', size: '高420mm', color: '奶油白', count: 2, price: 199 },
];

/** A negative count takes the item out of the order. */
const extraWork = [
  { name: '阳台墙面贴砖', count: 12, unit: '㎡', price: 168 },
  { name: '新增五孔插座', count: 6, unit: '个', price: 85 },
  { name: '次卧石膏线', count: -14, unit: 'm', price: 36 },
];

/**
 * The extras are all or nothing, switched by one trait. The module's own arrays are returned, not
 * copies, so callers must map them and never edit them in place, or the extras of other orders
 * would change too.
 */
const incrementsOf = ({ traits }: Order) =>
  traits?.hasIncrements ? { furniture: extraFurniture, work: extraWork } : { furniture: [], work: [] };

/**
 * The item total counts entries, not pieces: two of furniture and three of work give 5. In the
 * amount, negative counts subtract by themselves: furniture 899 + 2 × 199 = 1297, work 2016 + 510
 * − 504 = 2022, together 3319.
 */
export function incrementInfo(order: Order) {
  const { furniture, work } = incrementsOf(order);
  // Picks additions with 1 and reductions with -1. The sign is dropped because the list itself
  // tells the direction: -14 m appears as 14 among the reductions. An entry with count 0 would be
  // in neither list.
  const hardLines = (sign: number) =>
    work
      .filter(({ count }) => Math.sign(count) === sign)
      .map(({ name, count, unit }) => ({ hardItemName: name, hardCount: Math.abs(count), measure: unit }));
  return {
    incrementItemTotalCount: furniture.length + work.length,
    totalAmount: [...furniture, ...work].reduce((sum, { count, price }) => sum + count * price, 0),
    softProductInfoList: furniture.map(({ name, picture, size, color, count }) => ({
      headImgUrl: `picture://furniture/${picture}`,
      productName: name,
      productCount: count,
      productColor: color,
      productSize: size,
    })),
    hardChargeInfoList: hardLines(1),
    hardReductionInfoList: hardLines(-1),
  };
}

/**
 * Rooms are flattened into one list, and an answer without a detail result becomes an empty array,
 * so callers can map it without a check.
 */
export const softLines = (world: World, order: Order) =>
  softList(world, order).orderSoftDetailResultDto?.softRoomInfos.flatMap(({ skuInfos }) => skuInfos) ?? [];

/** What each room of the ordered solution holds. */
const roomsOf = (world: World, { solution }: Order) =>
  (solution ? designsOf(solution.rooms) : []).map((design) => ({
    spaceName: design.room.markName,
    goods: goodsOf(world, design, solution?.changes),
  }));

/**
 * Together with isHard this puts each item in exactly one of four groups, which is what keeps the
 * basic and added lists of the checklist from overlapping.
 */
const isAddOn = ({ item }: Goods) => item.role === 'optional';
const isHard = ({ item }: Goods) => !isSoft(item);
/**
 * Compares the chosen craft with the one craftOf gives for the same sku. If neither exists, both
 * sides are undefined and the craft does not count as special.
 */
const hasSpecialCraft = ({ sku, craft }: Goods) => craft?.craftId !== craftOf(sku)?.craftId;
const fullName = ({ sku }: Goods) => `${sku.brand} ${sku.name}`;

/** The goods that the customer added to the design. */
export const addBagsOf = (world: World, order: Order) =>
  roomsOf(world, order)
    .flatMap(({ goods }) => goods.filter(isAddOn))
    .map(({ item, sku, craft }) => ({
      skuId: sku.skuId,
      skuName: sku.name,
      skuImgUrl: skuPicture(sku),
      skuDesc: sku.material,
      categoryName: item.name,
      skuCount: item.quantity,
      skuTotalPrice: costOf(sku, item.quantity, craft?.craftId),
    }));

const CUSTOM_MADE = 1;
const GIFT = 2;

/**
 * A gift is marked as such whatever its kind; otherwise furniture gets 0 and other kinds count as
 * custom-made. A size is shown only if it holds a digit: "1800*900" becomes "1800×900mm", while a
 * purely verbal size becomes an empty string.
 */
export const softProduct = ({ item, sku }: Pick<Goods, 'item' | 'sku'>) => ({
  imgUrl: skuPicture(sku),
  furnitureName: sku.name,
  itemSize: /\d/.test(sku.size) ? `${sku.size.replaceAll('*', '×')}mm` : '',
  color: sku.color.name,
  furnitureType: sku.isGift ? GIFT : item.kind === Kind.furniture ? 0 : CUSTOM_MADE,
  itemCount: item.quantity,
});

/** The sections of the order's checklist. */
export function checklistOf(world: World, order: Order) {
  const { furniture, work } = incrementsOf(order);
  const rooms = roomsOf(world, order);
  // Flattening loses the grouping by room, so each line carries its room name along for the
  // category text of the upgrades.
  const all = rooms.flatMap(({ spaceName, goods }) => goods.map((line) => ({ ...line, spaceName })));
  const addOns = all.filter(isAddOn);
  // Optional goods are left out even when changed, because they have their own lists below.
  const upgrades = all.filter((line) => line.isChanged && isHard(line) && !isAddOn(line));
  const option = (line: (typeof all)[number]) => ({
    category: `${line.spaceName}${line.item.name}`,
    name: hasSpecialCraft(line) ? `${fullName(line)}，${line.craft?.name}` : fullName(line),
  });
  // A changed basic item appears twice: in its room's list and among the upgrades. Extra work
  // keeps its sign here, unlike in incrementInfo, so a removal shows as -14. Gift names pass
  // through a Set, so a gift found in two rooms is named once.
  return {
    orderHardItem: {
      hardSpaceList: rooms.map(({ spaceName, goods }) => ({
        spaceName,
        itemList: goods
          .filter((line) => isHard(line) && !isAddOn(line))
          .map((line) => ({ subjectName: line.item.name, material: fullName(line) })),
      })),
      upgradeInfo: {
        standardUpgradeList: upgrades.filter((line) => !hasSpecialCraft(line)).map(option),
        nonstandardUpgradeList: upgrades.filter(hasSpecialCraft).map(option),
      },
      hardAddBagList: addOns
        .filter(isHard)
        .map((line) => ({ imgUrl: skuPicture(line.sku), name: fullName(line) })),
      hardIncrementList: work.map(({ name, count, unit }) => ({
        itemDesciption: name,
        quantity: count,
        unit,
      })),
    },
    orderSoftItem: {
      spaceList: rooms.map(({ spaceName, goods }) => ({
        spaceName,
        furnitureList: goods.filter((line) => !isHard(line) && !isAddOn(line)).map(softProduct),
      })),
      softAddBagList: addOns.filter((line) => !isHard(line)).map(softProduct),
      softIncrementList: furniture.map(({ name, picture, size, color, count }) => ({
        imgUrl: `picture://furniture/${picture}`,
        furnitureName: name,
        itemSize: size,
        color,
        itemCount: count,
      })),
    },
    activeGift: [...new Set(all.filter(({ sku }) => sku.isGift).map(({ sku }) => sku.name))].join('、'),
  };
}
