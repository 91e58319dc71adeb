import { DAY } from '../dates';
import type { Order } from '../order/orders';
import { reachedAt } from '../order/stages';
import { goodsOf } from '../solution/changes';
import { type Item, isSoft } from '../solution/designs/items';
import { type Design, designsOf } from '../solution/designs/solutions';
import { type World, worldPart } from '../World';

/** The steps of every product of a whole-home order; a step's code is its position, from 1. */
export const steps = [
  { name: '采购中', describe: '已向厂家下单，正在生产备货' },
  { name: '待发货', describe: '商品已入库，质检合格，等待发货' },
  { name: '配送中', describe: '商品已出库，正在送往您的新家' },
  { name: '已送达', describe: '商品已送达并由管家签收' },
];

export const DELIVERED = steps.length;

/** From the maker's store to the home. */
const ON_THE_ROAD = 0.8 * DAY;

/** When the furniture of a room arrived ahead of the rest, by "orderId designId". */
const earlyRooms = worldPart(() => new Map<string, number>());
const keyOf = (order: Order, design: Design) => `${order.orderId} ${design.designId}`;

function softTimes(world: World, order: Order, design: Design, item: Item) {
  const isReadySoon = item.itemId % 3 > 0;
  const sent = reachedAt(order, 'furnishing');
  const arrived = earlyRooms(world).get(keyOf(order, design)) ?? reachedAt(order, 'checking');
  return [
    reachedAt(order, isReadySoon ? 'building' : 'furnishing'),
    sent && arrived ? Math.max(sent, arrived - ON_THE_ROAD) : sent,
    arrived,
  ];
}

/** Materials arrive as construction needs them, and all by its end. */
function hardTimes(order: Order, item: Item) {
  const start = reachedAt(order, 'building');
  if (!start) return [];
  const shipped = start + (item.itemId % 7) * 12 * DAY;
  const end = reachedAt(order, 'furnishing') ?? Number.POSITIVE_INFINITY;
  return [start, shipped, shipped + ON_THE_ROAD].map((time) => Math.min(time, end));
}

/** When an item reached each of the steps that lie behind it. */
export function stepTimes(world: World, order: Order, design: Design, itemOrPart: Item): number[] {
  if (order.stage === 'cancelled') return [];
  const item = design.items.find(({ parts }) => parts.includes(itemOrPart)) ?? itemOrPart;
  const later = isSoft(item) ? softTimes(world, order, design, item) : hardTimes(order, item);
  return [reachedAt(order, 'scheduled'), ...later].filter((time): time is number =>
    Boolean(time && time <= Date.now()),
  );
}

export const designsOfOrder = ({ solution }: Order) => (solution ? designsOf(solution.rooms) : []);

export const nextRoomToFurnish = (world: World, order: Order) =>
  designsOfOrder(order).find(
    (design) =>
      !earlyRooms(world).has(keyOf(order, design)) &&
      goodsOf(world, design, order.solution?.changes).some(({ item }) => isSoft(item)),
  );

export const deliverRoom = (world: World, order: Order, design: Design) =>
  void earlyRooms(world).set(keyOf(order, design), Date.now());
