/*
 * Assembles the full record of one order from its solution, house, money, construction site and
 * promotions. orderRecord is the entry point and calls one helper for each section, while the dues
 * are computed once and spread over several money fields. chosenSolution also serves as the base
 * of chosenSolutionWithRooms, which adds pictures and the furniture count.
 */
import type { WholeOrder } from '@/module/decoration/order/whole/WholeOrder';
import { awaitsReview } from '../../acceptance/reviews';
import { stageName } from '../../construction/phases';
import { siteOf } from '../../construction/sites';
import { contractCount } from '../../contract/documents';
import { dayText, timeText } from '../../dates';
import { furnishing, seriesOf } from '../../dnaCase/views';
import { findPlace, planOfType } from '../../house/communities';
import { NONE } from '../../house/houses';
import { promotionSummary } from '../../promotion/promotions';
import { askedDesign, solutionsOfPlan } from '../../solution/designs/solutions';
import { sumOf } from '../../solution/money';
import { styleOf } from '../../solution/styles';
import { offeredVersion } from '../../solution/Version';
import { coverOf, roomPicture } from '../../solution/views/pictures';
import type { World } from '../../World';
import { houseOf, type Order } from '../orders';
import { dues } from '../payments';
import { canMove, reachedAt, stages } from '../stages';
import { addBagsOf, incrementInfo, softLines } from './contents';
import {
  ADVISER_MOBILE,
  hiddenMobile,
  houseFacts,
  movementsOf,
  ownerOf,
  refundedFor,
  refundRules,
  stateOf,
  timeOf,
} from './facts';
import { awaitsConfirmation } from './moves';

const HARD_AND_SOFT = 11;

/**
 * Indexed by the soft status of the order's stage, so the position of each name is its status
 * number: 4 is 配送中 and 5 is 已完成. Inserting a name would shift all that follow.
 */
const softStateNames = ['待付款', '待采购', '采购中', '待配送', '配送中', '已完成', '已取消'];

/**
 * The category is a fixed text, and the style list holds one name, since a solution has a single
 * style.
 */
export function chosenSolution(world: World, { solution }: Order) {
  if (!solution) return undefined;
  return {
    solutionId: solution.solutionId,
    solutionName: solution.name,
    seriesName: seriesOf(styleOf(solution.styleId)).seriesName,
    styleNameList: [styleOf(solution.styleId).name],
    headImgUrl: coverOf(world, solution),
    category: '硬装+软装',
  };
}

/** The same with a picture of each room as it was ordered. */
export function chosenSolutionWithRooms(world: World, order: Order) {
  const { solution } = order;
  const chosen = chosenSolution(world, order);
  // Without a solution the result is undefined, which the handler replaces with an empty reply.
  if (!solution || !chosen) return undefined;
  // The designs are resolved once, and the same changes go into both the pictures and the
  // furniture count, so both describe the rooms as ordered and not as first offered.
  const designs = solution.rooms.map(askedDesign);
  const roomAllUrlsAndNames = designs.map((design) => ({
    roomUrl: roomPicture(world, design, { changes: solution.changes }),
    roomName: design.room.markName,
    spaceName: design.room.markName,
  }));
  // roomAllUrls repeats the pictures of roomAllUrlsAndNames in the same order, so the two lists
  // can be matched by index.
  return {
    ...chosen,
    furnitureTotalNum: sumOf(
      designs.map((design) => furnishing(world, design, solution.changes).furnitureNum),
    ),
    roomAllUrls: roomAllUrlsAndNames.map(({ roomUrl }) => roomUrl),
    roomAllUrlsAndNames,
  };
}

function offeredSolutions(world: World, order: Order) {
  const { zoneId, houseTypeId } = houseOf(world, order);
  // Counts the plans of the house's zone, or 0 when the place is not found. It does not depend on
  // the house's own plan.
  const houseTypeNum = findPlace(zoneId)?.zone.plans.length ?? 0;
  const plan = planOfType(houseTypeId);
  // A house whose type matches no plan has nothing to choose from: the count is 0 and solutionList
  // is absent, not empty.
  if (!plan) return { selectSolutionNum: 0, houseTypeNum };
  const solutionList = solutionsOfPlan(plan.name).map((solution) => ({
    name: solution.name,
    headImgUrl: coverOf(world, offeredVersion(solution)),
  }));
  return { selectSolutionNum: solutionList.length, houseTypeNum, solutionList };
}

function construction(world: World, order: Order) {
  // The status of the hard work stays 0 until the order has been scheduled, whatever the stage
  // table holds for its current stage.
  const scheduledAt = reachedAt(order, 'scheduled');
  const { planned, hardStatus } = siteOf(world, order);
  // The first planned date. If there is none, the construction time is an empty string.
  const start = planned(0);
  return {
    hardOrderStatus: scheduledAt ? stages[order.stage].hard : 0,
    hardOrderStatusStr: order.stage === 'building' ? `目前阶段：${stageName(hardStatus)}` : '',
    constructTime: start ? dayText(start) : '',
  };
}

function softDelivery(world: World, order: Order) {
  // One number drives the name and the praise. Praise exists only for 4 and 5; for other values
  // the lookup gives undefined.
  const { soft } = stages[order.stage];
  return {
    softOrderId: order.orderId,
    softOrderStatus: soft,
    softOrderStatusStr: softStateNames[soft],
    softOrderStatusPraise: { 4: '家具正在送往您的新家', 5: '家具已全部摆放到位' }[soft as number],
    valetSoftProductInfoList: softLines(world, order),
  };
}

function refundInfo(world: World, order: Order) {
  const amount = refundedFor(world, order);
  // Migration is tested first, so a migrated order never reads as refunded. Otherwise the amount
  // decides: 4000 gives 退款成功 with the sum in the text, and 0 gives 订单已取消.
  const [refundStatusDesc, subStatusPraise] = order.traits?.isMigrated
    ? ['已迁移', `已付的${amount}元已迁移至小程序`]
    : amount > 0
      ? ['退款成功', `${amount}元已按原支付方式退回`]
      : ['订单已取消', '本订单没有需要退回的款项'];
  return {
    refundStatusDesc,
    subStatusPraise,
    orderCancelTime: timeOf(order, 'cancelled'),
    refundDescList: refundRules,
  };
}

function customer(world: World, order: Order) {
  const { nickName, mobile } = ownerOf(world, order);
  // Spread into the result and also used to join the building address and the house name into
  // maintainAddress, so the parts and the whole agree.
  const house = houseFacts(world, order);
  return {
    ...house,
    customerHouseId: order.customerHouseId,
    buildingId: findPlace(houseOf(world, order).zoneId)?.community.buildingId ?? NONE,
    userName: nickName,
    mobileNum: mobile,
    hideMobileNum: hiddenMobile(mobile),
    maintainAddress: `${house.buildingAddress}${house.houseFullName}`,
    adviserMobileNum: ADVISER_MOBILE,
  };
}

/** The signing date at the signing stage, else the date of the last payment. */
function paymentDate(world: World, order: Order) {
  // The 0 in Math.max below matters for an order without movements: with no times at all, Math.max
  // would return -Infinity, which is truthy and would reach dayText. With 0 the result is an empty
  // string.
  const times = movementsOf(world, order).map(({ at }) => at);
  const at = stateOf(order) === 4 ? reachedAt(order, 'unsigned') : Math.max(0, ...times);
  return at ? dayText(at) : '';
}

/**
 * Everything is read at the moment of the call, so a record fetched before a payment or a move
 * does not follow it.
 */
export function orderRecord(world: World, order: Order) {
  const { stage, traits = {} } = order;
  // The total goes out as both totalPrice and actualPayMent, so the two are equal in every record.
  const due = dues(world, order);
  // A cancelled order keeps its solutionOrderInfo but loses the construction and delivery
  // sections, even though its solution may still be there.
  const hasSolution = Boolean(order.solution) && stage !== 'cancelled';
  return {
    orderId: order.orderId,
    orderNum: order.orderId,
    state: stateOf(order),
    orderType: HARD_AND_SOFT,
    orderSource: traits.isValet ? 6 : 1,
    confirmationFlag: canMove(stage, 'startWork') || awaitsConfirmation(world, order),
    checkFlag: awaitsReview(world, order),
    contractNum: contractCount(order),
    totalPrice: due.stageTotalAmount,
    actualPayMent: due.stageTotalAmount,
    paidMoney: due.stageFillAmount,
    unpaidMoney: due.stageRemainAmount,
    depositMoneyDefalut: due.depositMoneyDefalut,
    paymentTime: paymentDate(world, order),
    serviceMobile: '400-800-0000',
    completeTime: timeOf(order, 'finished')?.slice(0, 10),
    homeCarnivalFlag: Boolean(traits.carnivalJoinedAt),
    homeCarnivalTime: traits.carnivalJoinedAt ? timeText(traits.carnivalJoinedAt) : '',
    addBagInfo: addBagsOf(world, order),
    incrementItemInfo: incrementInfo(order),
    promotionInfo: promotionSummary(world, order),
    selectSolutionInfo: offeredSolutions(world, order),
    solutionOrderInfo: chosenSolution(world, order),
    hardConstructInfo: hasSolution ? construction(world, order) : null,
    softDeliveryInfo: hasSolution ? softDelivery(world, order) : null,
    userInfo: customer(world, order),
    orderRefundInfo: stage === 'cancelled' ? refundInfo(world, order) : null,
  } satisfies WholeOrder;
}
