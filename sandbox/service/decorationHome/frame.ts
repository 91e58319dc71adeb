/*
 * Builds what the decoration home shows, for an order or for a visitor without one. The order's
 * stage drives nearly everything: the stages table gives the node in focus and the status codes,
 * and hasReached decides which content blocks are filled. The same stage feeds two timelines, one
 * of six nodes numbered from 1 and one of ten numbered from 0, each with its own focus in that
 * table.
 */
import { daysUntil } from '../dates';
import { findPlace } from '../house/communities';
import { currentLoan } from '../loan/loans';
import { rightsVersionOf } from '../order/grades';
import { paidFor } from '../order/ledger';
import { gradeName, houseOf, type Order } from '../order/orders';
import { dues } from '../order/payments';
import { finalPriceOf } from '../order/price';
import { hasReached, stages } from '../order/stages';
import { posterAddress } from '../pictures/address';
import { gradeOf, hasRights } from '../rights/ownRights';
import { toCents } from '../solution/money';
import { designedFor } from '../solution/orderSolution';
import { upgradeRightsOf } from '../solution/upgradeRights';
import { type OrderedSolution, offeredVersion, type Version } from '../solution/Version';
import { coverOf } from '../solution/views/pictures';
import type { World } from '../World';
import { aboutUs } from './comments';

const DONE = 1;
const IN_PROGRESS = 2;
const TO_COME = 3;
/**
 * A node's id, not a status, although it equals DONE.
 */
const ABOUT_US = 1;

/**
 * A node's id is its position here plus one, and the stages refer to nodes by that id, so the
 * order must stay.
 */
const nodeNames = ['关于我们', '设计新家', '确认方案', '施工交付', '新家验收', '售后维保'];

/**
 * With focus 3, nodes 1 and 2 are done, 3 is in progress and the later ones are to come.
 */
const showState = (nodeId: number, focus: number) =>
  nodeId < focus ? DONE : nodeId === focus ? IN_PROGRESS : TO_COME;

/**
 * Without an order the first node has the focus, so the other five are still to come.
 */
const focusOf = (order: Order | undefined) => (order ? stages[order.stage].node : ABOUT_US);

const banner = {
  imgUrl: posterAddress('banner', 'nordic-living', '把家交给我们', '设计、施工、家具，一站式到家'),
  openUrl: 'rn://decoration/ServiceProcessPage?localFrom=HomePage',
};

/**
 * The name is passed separately because an offered version is shown under the name of the solution
 * it belongs to.
 */
const solutionBlock = (world: World, solutionName: string, selection: Version | OrderedSolution) => ({
  solutionId: selection.solutionId,
  solutionName,
  solutionImgUrl: coverOf(world, selection),
  solutionType: 11,
  solutionTypeStr: '硬装+软装',
  purchaseType: 1,
});

/**
 * Shows the first solution designed for the order and needs at least one to exist. It is asked for
 * only in the stage 'designed'.
 */
function exclusiveBlock(world: World, order: Order) {
  const [solution] = designedFor(world, order);
  return solutionBlock(world, solution.name, offeredVersion(solution));
}

/**
 * 0 stands both for a house without a handover date and for a date that has passed.
 */
function daysToHandover(world: World, order: Order) {
  const { handoverDate } = houseOf(world, order);
  return handoverDate ? daysUntil(handoverDate) : 0;
}

/** What is known about an order, in the blocks that the home's nodes show. Blocks that have no news are null. */
export function contentBlocks(world: World, order: Order | undefined) {
  // Without an order, solution and stage are undefined and has() answers false to every goal.
  const { solution, stage } = order ?? {};
  const has = (goal: Parameters<typeof hasReached>[1]) => (stage ? hasReached(stage, goal) : false);
  // The fallback only keeps the destructuring from failing without a stage; hard and soft are then
  // not used, as has('scheduled') is false.
  const { hard, soft } = stages[stage ?? 'created'];
  // The order, delivery, check and maintenance blocks are {} rather than null when they have
  // nothing to tell. The block for confirming appears once the order has reached 'unsigned' and
  // goes as soon as its solution is confirmed.
  return {
    masterOrderInfo: order ? masterOrder(world, order) : {},
    aboutUsInfo: aboutUs,
    solutionInfo: solution ? solutionBlock(world, solution.name, solution) : null,
    solutionDraftInfo: order?.draft
      ? { draftProgress: order.draft.progress, draftType: order.draft.type }
      : null,
    designDemandInfo: has('designing') ? { isFinished: has('designed') } : null,
    confirmSolutionInfo:
      order && has('unsigned') && !solution?.isConfirmed
        ? { leaveRoomDays: daysToHandover(world, order) }
        : null,
    loanInfo: order ? currentLoan(world, order) : null,
    exclusiveSolutionInfo: order?.stage === 'designed' ? exclusiveBlock(world, order) : null,
    deliveryInfo: has('scheduled') ? { hardOrderStatus: hard, softOrderStatus: soft } : {},
    checkInfo: has('checking') ? { isChecked: has('finished'), complaints: order?.complaints } : {},
    maintenanceInfo: has('finished') ? { orderId: order?.orderId } : {},
    mainPageTips: {},
    mainPageExtData: { hasProgramRecord: has('designed') },
  };
}

function masterOrder(world: World, order: Order) {
  const paidMoney = paidFor(world, order.orderId);
  // Null means that there is no final price yet, and the unpaid amount is then null too instead of
  // 0. With a price it never drops below 0: 5000 due and 6000 paid gives 0.
  const totalPrice = finalPriceOf(order) ?? null;
  const { upGradeCouponAmount, rightAmount } = upgradeRightsOf(order);
  const house = houseOf(world, order);
  // The grade's name is null for an order without rights, and a house whose zone is not found gets
  // project id -1.
  return {
    orderId: order.orderId,
    orderNum: order.orderId,
    orderStatus: stages[order.stage].orderStatus,
    totalPrice,
    solutionTotalPrice: order.solution?.price ?? null,
    paidMoney,
    unpaidMoney: totalPrice === null ? null : Math.max(0, toCents(totalPrice - paidMoney)),
    oldFlag: 0,
    gradeId: gradeOf(order),
    gradeName: hasRights(order) ? gradeName(order) : null,
    upgradeDisAmount: rightAmount,
    upItemDeAmount: rightAmount,
    upGradeCouponAmount,
    rightsVersion: rightsVersionOf(order),
    houseProjectId: findPlace(house.zoneId)?.community.buildingId ?? -1,
    houseTypeId: house.houseTypeId,
  };
}

/** The decoration home with its timeline; without an order it is the one that visitors see. */
export function mainFrame(world: World, order: Order | undefined) {
  // The focus is worked out once, so the nodes' states and focusNode agree.
  const focus = focusOf(order);
  return {
    mainNodeResponse: {
      nodeList: nodeNames.map((nodeName, index) => ({
        nodeId: index + 1,
        nodeName,
        status: showState(index + 1, focus),
      })),
      focusNode: { nodeId: focus },
    },
    banner,
    contentResponse: contentBlocks(world, order),
  };
}

/** The same home for clients that know the timeline of ten nodes. */
export function nodeData(world: World, order: Order) {
  // Here the nodes count from 0: with focusNode 4, nodes 0 to 3 are done and 5 to 9 are to come.
  // The unpaid amount is what remains of the current payment stage, unlike in the master order
  // block, where it is the rest of the total price.
  const { focusNode, orderStatus } = stages[order.stage];
  return {
    orderId: order.orderId,
    gradeId: gradeOf(order),
    orderStatus,
    focusNode,
    paidMoney: paidFor(world, order.orderId),
    unpaidMoney: dues(world, order).stageRemainAmount,
    solutionCount: hasReached(order.stage, 'designed') ? designedFor(world, order).length : 0,
    userFlag: 1,
    selectDesignDraft: order.draft?.text ?? '',
    homeAdviserMobile: '13900139000',
    orderNodeList: Array.from({ length: 10 }, (_, nodeId) => ({
      nodeId,
      status: showState(nodeId, focusNode),
    })),
  };
}
