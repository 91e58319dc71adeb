/*
 * Lists the products of an order for the delivery pages, once for furniture and once for the hard
 * fittings. Each design's items become entries, either one per SKU or one for a whole group, and
 * every entry carries the progress of its item. The entries are then arranged by room and counted
 * by delivery status, and the last function gives both halves the field names that clients expect.
 */
import type { DeliveryEntry } from '@/module/decoration/order/delivery/DeliveryProgressApi';
import type { Order } from '../order/orders';
import { type Goods, goodsOf } from '../solution/changes';
import { type Item, isSoft, Kind } from '../solution/designs/items';
import { type Design, wholeHouse } from '../solution/designs/solutions';
import { skuPicture } from '../solution/views/pictures';
import type { World } from '../World';
import { designsOfOrder, steps, stepTimes } from './progress';

const cabinets: Kind[] = [Kind.hardCabinet, Kind.softCabinet];
/**
 * These kinds also travel as one entry, but without the list of SKUs that a cabinet carries.
 */
const groups: Kind[] = [Kind.curtain, Kind.hardGroup];

/** A cabinet travels as one product, everything else SKU by SKU. */
function entriesOf(item: Item, goods: Goods[]): DeliveryEntry[] {
  // The first part lends the group its id and picture, so parts must not be empty; the check below
  // sees to that.
  const groupOf = (parts: Goods[]) => ({
    id: parts[0].sku.skuId,
    groupId: parts[0].sku.skuId,
    groupType: item.kind,
    groupName: parts.map(({ sku }) => sku.name).join('+'),
    groupImage: skuPicture(parts[0].sku),
    groupNum: 1,
    categoryName: item.name,
  });
  if (!goods.length) return [];
  if (groups.includes(item.kind)) return [groupOf(goods)];
  if (cabinets.includes(item.kind)) {
    const queryList = goods.map(({ sku: { skuId, category } }) => ({
      groupId: skuId,
      cabinetType: category.id,
      cabinetTypeName: category.name,
    }));
    // The group counts as one product, while queryList still names each SKU in it.
    return [{ ...groupOf(goods), queryList }];
  }
  // The quantity comes from the line's own item, which may be a part of the item being listed.
  return goods.map(({ sku, item: own }) => ({
    skuId: sku.skuId,
    furnitureType: 0,
    productName: sku.name,
    productImage: skuPicture(sku),
    // A material's quantity is an area or a length, and arrives as one lot.
    productCount: isSoft(item) ? own.quantity : 1,
    categoryName: sku.category.name,
  }));
}

function roomEntries(world: World, order: Order, design: Design, wantsSoft: boolean): DeliveryEntry[] {
  const goods = goodsOf(world, design, order.solution?.changes);
  return design.items
    .filter((item) => isSoft(item) === wantsSoft)
    .flatMap((item) => {
      // The number of steps reached doubles as the status code: 0 before the first step, with an
      // empty text.
      const productStatus = stepTimes(world, order, design, item).length;
      // A line belongs to an item directly or through one of its parts. The objects themselves are
      // compared, so goodsOf has to hand back the design's own items, not copies.
      const own = goods.filter((line) => line.item === item || item.parts.includes(line.item));
      return entriesOf(item, own).map((entry) => ({
        ...entry,
        superKey: String(item.itemId),
        productStatus,
        productStatusStr: steps[productStatus - 1]?.name ?? '',
      }));
    });
}

function part(world: World, order: Order, wantsSoft: boolean) {
  const rooms = designsOfOrder(order)
    .map((design) => ({ design, entries: roomEntries(world, order, design, wantsSoft) }))
    .filter(({ entries }) => entries.length);
  const all = rooms.flatMap(({ entries }) => entries);
  // Single products count by quantity and groups as 1: two chairs of one SKU and a cabinet make 3.
  const countOf = (entries: DeliveryEntry[]) =>
    entries.reduce((sum, entry) => sum + (entry.productCount ?? entry.groupNum ?? 0), 0);
  // Codes start at 1, so entries with status 0 show up in the overall count but under no step.
  const statuses = steps.map(({ name }, index) => ({
    code: index + 1,
    description: name,
    count: countOf(all.filter(({ productStatus }) => productStatus === index + 1)),
  }));
  // A truthy groupType marks a group, so a grouped kind with the value 0 would land among the
  // single SKUs. Statuses without products are left out of the filter list, but the overall entry
  // stays even at 0.
  return {
    rooms: rooms.map(({ design, entries }) => ({
      isWholeHouse: design === wholeHouse,
      roomName: design.room.markName,
      skuInfos: entries.filter(({ groupType }) => !groupType),
      groups: entries.filter(({ groupType }) => groupType),
    })),
    frontDeliverStatusList: [
      { code: null, description: '全部', count: countOf(all) },
      ...statuses.filter(({ count }) => count),
    ],
  };
}

export function productList(world: World, order: Order) {
  // The two halves differ in one respect: furniture for the whole house moves to a flat list
  // without rooms, while hard fittings keep the whole house as a room of its own.
  const [soft, hard] = [part(world, order, true), part(world, order, false)];
  return {
    orderSoftDetailResultDto: {
      softRoomInfos: soft.rooms
        .filter(({ isWholeHouse }) => !isWholeHouse)
        .map(({ roomName, skuInfos, groups }) => ({ roomName, skuInfos, bomInfos: groups })),
      softNoRoomList: soft.rooms
        .filter(({ isWholeHouse }) => isWholeHouse)
        .flatMap(({ skuInfos, groups }) => [...skuInfos, ...groups]),
      frontDeliverStatusList: soft.frontDeliverStatusList,
    },
    orderHardDetailResultDto: {
      hardRoomInfos: hard.rooms.map(({ roomName, skuInfos, groups }) => ({
        roomName,
        skuInfos,
        bomGroupInfoDtos: groups,
      })),
      frontDeliverStatusList: hard.frontDeliverStatusList,
    },
  };
}
