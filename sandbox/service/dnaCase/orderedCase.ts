/*
 * Condenses an order into the record that the overview page of an ordered solution reads from its
 * link. The chosen rooms and changes give the paid upgrades, and the order itself gives the house
 * facts, add-ons and final price. An order without a solution still yields a record, with no
 * upgrades.
 */
import type { OrderedCase } from '@/module/decoration/dnaCase/overview/orderedCase';
import { findPlace } from '../house/communities';
import { houseOf, type Order } from '../order/orders';
import { finalPriceOf } from '../order/price';
import { addBagsOf } from '../order/whole/contents';
import { houseFacts } from '../order/whole/facts';
import { chosenSolution } from '../order/whole/orderRecord';
import { goodsOf } from '../solution/changes';
import { isSoft } from '../solution/designs/items';
import { designsOf } from '../solution/designs/solutions';
import { basePriceOf, priceDiffOf } from '../solution/prices';
import type { World } from '../World';

const WHOLE_SCHEME = 9;

/** The record that a link to the overview of an ordered solution carries. */
export function orderedCase(world: World, order: Order): OrderedCase {
  // Without a solution, rooms falls back to an empty list, so the upgrades below come out empty
  // instead of failing.
  const { rooms = [], changes } = order.solution ?? {};
  // Soft furniture and optional items are left out; the latter travel in addBagInfo. A change that
  // costs nothing extra or less is dropped later by the upgradeFee filter: fees of 300, 0 and -50
  // leave the 300 alone.
  const upgradeInfos = designsOf(rooms).flatMap((design) =>
    goodsOf(world, design, changes)
      .filter(({ item, isChanged }) => isChanged && !isSoft(item) && item.role !== 'optional')
      .map(({ item, sku, craft }) => ({
        categoryName: `${design.room.markName}${item.name}`,
        productName: sku.name,
        upgradeFee: priceDiffOf(item, sku, craft?.craftId),
      })),
  );
  const solution = chosenSolution(world, order);
  return {
    orderId: order.orderId,
    orderType: WHOLE_SCHEME,
    // A rendered room's address is too long for a link.
    solutionOrderInfo: solution && { ...solution, headImgUrl: undefined },
    userInfo: {
      ...houseFacts(world, order),
      buildingName: findPlace(houseOf(world, order).zoneId)?.community.buildingName,
    },
    upgradeInfos: upgradeInfos.filter(({ upgradeFee }) => upgradeFee > 0),
    addBagInfo: addBagsOf(world, order),
    totalPrice: finalPriceOf(order),
    originalPrice: basePriceOf(rooms),
  };
}
