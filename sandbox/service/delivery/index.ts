/*
 * Serves the delivery pages: the products of an order, and the journey of one of them. Both take
 * their progress from stepTimes, which yields one time for each step reached. Staff can push an
 * order along by delivering its next room, and the sample links open the pages on seeded orders.
 */
import { minuteText } from '../dates';
import { number, Refusal, reply } from '../endpoint';
import { feature } from '../feature';
import type { Handlers } from '../handlers';
import { askedOrder, orders } from '../order/orders';
import { jsonLink, type SampleLinks } from '../sampleLinks';
import type { StaffActions } from '../staffActions';
import type { World } from '../World';
import { productList } from './productList';
import { deliverRoom, designsOfOrder, nextRoomToFurnish, steps, stepTimes } from './progress';

const HOUR = 60 * 60_000;
/**
 * An index into the step times, counted from 0, so this is the third step. The courier's lines
 * hang below it.
 */
const ON_THE_WAY = 2;
/**
 * One line per report. A product shipped at 08:00 and delivered at 20:00 shows the lines of 08:00
 * and 16:00; the third, due at midnight, is left out.
 */
const courierLines = ['货物已在佛山仓装车', '货物已到达同城分拨中心', '配送师傅已出发，请保持电话畅通'];

/** The courier reports every eight hours until the product has arrived. Newest first. */
const courierLog = (shippedAt: number, deliveredAt = Date.now()) =>
  courierLines
    .map((logDesc, index) => ({ logDesc, operationType: index + 1, at: shippedAt + index * 8 * HOUR }))
    .filter(({ at }) => at <= deliveredAt)
    .map(({ at, ...line }) => ({ ...line, logPersonTime: minuteText(at) }))
    .reverse();

const handlers: Handlers = {
  '/programOrder/queryProductListByOrderId': ({ orderNum }, call) => {
    const order = askedOrder(call, orderNum);
    // An order without a solution has no products, so it gets an empty reply.
    return order.solution ? productList(call.world, order) : reply({});
  },
  '/delivery/queryProductLogistics': ({ orderNum, superKey }, call) => {
    const order = askedOrder(call, orderNum);
    // The superKey is the item id that the product list sent as text. The design is kept beside
    // the item because stepTimes needs both.
    const place = designsOfOrder(order)
      .flatMap((design) => design.items.map((item) => ({ design, item })))
      .find(({ item }) => item.itemId === number(superKey));
    if (!place) throw new Refusal('商品不存在');
    const times = stepTimes(call.world, order, place.design, place.item);
    // While the product is still on its way, times[step + 1] is undefined, and the courier's log
    // runs up to now.
    const logistics = times.map((time, step) => {
      const log = step === ON_THE_WAY ? courierLog(time, times[step + 1]) : [];
      return {
        // The lines of a step stand below it, so the step carries the date of its newest one.
        statusDate: log[0]?.logPersonTime ?? minuteText(time),
        statusName: steps[step].name,
        describe: steps[step].describe,
        trackLogGoodsVoList: log.length ? [{ trackGoodsVo: [{ trackLogVoList: log }] }] : [],
      };
    });
    // Turned round only at the end, because the mapping above needs the index to match steps.
    return { logistics: logistics.reverse() };
  },
};

/**
 * Each run delivers a single room. Outside the stage 'furnishing', or with no room left, the entry
 * is falsy and offers no action.
 */
const staffActions: StaffActions = ({ world, order }) => {
  const room = order?.stage === 'furnishing' && nextRoomToFurnish(world, order);
  return [room && { label: "Deliver the next room's furniture", run: () => deliverRoom(world, order, room) }];
};

function links(world: World): SampleLinks {
  const orderId = 10009871;
  // The link depends on this order being among the seeds, with a solution to list products from.
  const finished = orders(world).find((order) => order.orderId === orderId)!;
  // The first room may hold only groups, or there may be no room; product is then undefined and
  // spreads to nothing.
  const product = productList(world, finished).orderSoftDetailResultDto.softRoomInfos[0]?.skuInfos[0];
  return [
    'rn://decoration/SoftProgressPage?orderId=10012987',
    'rn://decoration/SoftProgressPage?orderId=10013633',
    { link: `rn://decoration/SoftProgressPage?orderId=${orderId}`, user: 'resident' },
    {
      link: jsonLink('decoration/LogisticsInfo', { ...product, orderId, count: product?.productCount }),
      user: 'resident',
    },
  ];
}

export default feature({ handlers, staffActions, links });
