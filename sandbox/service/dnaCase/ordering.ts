/*
 * Serves the steps between picking a scheme and placing the order: replacement rooms, furniture,
 * upgrades, add-ons, total and order. The query handlers list what offers.ts permits, and
 * readOrder resolves the submitted SKU ids for upgrades and add-ons against those same offers.
 * Both the total and the order go through readOrder, which turns a request body into an order and
 * a checked selection; createOrder then passes that selection on to be recorded.
 */
import { type Call, number, Refusal } from '../endpoint';
import type { BodyOf, Handlers } from '../handlers';
import { askedHouse } from '../house/houses';
import { orderOf } from '../order/orders';
import { type Change, checkedChanges } from '../solution/changes';
import { askedDesign, askedSolution } from '../solution/designs/solutions';
import { orderSolution } from '../solution/orderSolution';
import { priceDiffOf, priceOf } from '../solution/prices';
import { idsOf, listOf, readFurnitureChanges } from '../solution/requests';
import { checkRooms } from '../solution/versions';
import { skuPicture } from '../solution/views/pictures';
import { addOns, askedRooms, askedUpgrade, designsInsteadOf, hasNoExtras } from './offers';
import { furnitureGroups, roomDesign, upgradePackages } from './views';

/**
 * Resolves the SKU against the add-on list, so an id outside it is refused. The change is keyed by
 * the whole-house item, not by a room.
 */
function addOnChange(skuId: unknown): Change {
  const addOn = addOns.find(({ sku }) => sku.skuId === number(skuId));
  if (!addOn) throw new Refusal('选配包不存在');
  return { itemId: addOn.item.itemId, choice: { skuId: addOn.sku.skuId } };
}

/** The total and the order read their body in the same way, so they cannot differ. */
function readOrder(body: BodyOf<'/programOrder/createOrder'>, call: Call) {
  const order = orderOf(call.world, askedHouse(call, body.customerHouseId));
  const solution = askedSolution(body.suitId);
  // An empty roomIdList means the scheme's own designs, which then pass the count check below.
  const designs = askedRooms(body.roomIdList, solution.solutionId);
  const rooms = designs.map(({ designId }) => designId);
  checkRooms(call.world, order, rooms);
  // The selection must have as many rooms as the scheme: five listed rooms for a scheme of six are
  // refused.
  if (rooms.length !== solution.designs.length) throw new Refusal('还有空间没有选择方案');
  // Three lists merge into one set of changes. An upgrade is looked up in the chosen rooms, not
  // the scheme's own, and expands to one change per place: a floor laid in three rooms gives three
  // changes.
  const changes = checkedChanges(call.world, rooms, [
    ...readFurnitureChanges(body.replaceProductDtos),
    ...listOf(body.standardDtos).flatMap(({ skuId }) => askedUpgrade(designs, skuId).changes),
    ...listOf(body.addBagList).map(({ skuId }) => addOnChange(skuId)),
  ]);
  return { order, selection: { solutionId: solution.solutionId, rooms, changes } };
}

/**
 * Two lookups depend on details elsewhere. queryOptionalSoftList finds a group by its first SKU,
 * which furnitureGroups reserves for the item's own model. queryAddBagByProgramIds hides the
 * add-ons when every named scheme lacks extras; that also holds for an empty id list, so it gets
 * none.
 */
export const orderingHandlers: Handlers = {
  '/productprogram/queryOptionalSpaceList': ({ programId }, { world }) => {
    const solution = askedSolution(programId);
    return {
      replaceRoomList: solution.designs.map((own) => ({
        spaceId: own.designId,
        spaceName: own.room.markName,
        roomSalePrice: own.price,
        optionalSpaceList: designsInsteadOf(solution, own).map((design) =>
          roomDesign(world, design, design === own),
        ),
      })),
    };
  },
  '/productprogram/querySolutionExtraInfo': ({ roomIds, programIds }, { world }) => ({
    optionalSoftSpaceList: askedRooms(roomIds, idsOf(programIds)[0]).flatMap((design) =>
      furnitureGroups(world, design),
    ),
  }),
  '/productprogram/queryOptionalSoftList': ({ roomId, skuId }, { world }) => ({
    optionalSoftList: furnitureGroups(world, askedDesign(roomId)).filter(
      ({ furnitureList }) => furnitureList?.[0].skuId === number(skuId),
    ),
  }),
  '/visualFurnitureMatching/isSupportSKU': ({ programId }) => ({
    supportSKU: !askedSolution(programId).isOffSale,
  }),
  '/productprogram/querySolutionStandardUpgrades': ({ programId, roomIdList }) => ({
    upgradesList: hasNoExtras(askedSolution(programId))
      ? []
      : upgradePackages(askedRooms(roomIdList, programId)),
  }),
  '/productprogram/queryAddBagByProgramIds': ({ programIdList }) => ({
    addBagList: (idsOf(programIdList).map(askedSolution).every(hasNoExtras) ? [] : addOns).map(
      ({ item, sku }) => ({
        skuId: sku.skuId,
        skuCount: item.quantity,
        skuTotalPrice: priceDiffOf(item, sku),
        skuName: sku.name,
        skuImgUrl: skuPicture(sku),
        skuDesc: sku.material,
        categoryName: item.name,
      }),
    ),
  }),

  '/programOrder/queryOrderTotalPrice': (body, call) => {
    const { rooms, changes } = readOrder(body, call).selection;
    return { contractAmount: priceOf(call.world, rooms, changes) };
  },
  '/programOrder/createOrder': (body, call) => {
    const { order, selection } = readOrder(body, call);
    // One order holds one solution, so a second is refused before orderSolution runs.
    if (order.solution) throw new Refusal('您已选择方案，请先取消原方案');
    orderSolution(call.world, order, selection);
    return { orderId: order.orderId };
  },
};
