import type { PlanEntry } from '@/module/decoration/decorate/types';
import { minuteText } from '../dates';
import { number, Refusal } from '../endpoint';
import type { Handlers } from '../handlers';
import { housesOf } from '../house/houses';
import { askedOrder, type Order } from '../order/orders';
import { hasReached } from '../order/stages';
import { isPaidInFull } from '../order/whole/moves';
import { type World, worldPart } from '../World';
import { planOfHouseType } from './designs/rooms';
import { askedSolution, type Solution, solutionsOfPlan } from './designs/solutions';
import { designedFor, priceProtectionEnd } from './orderSolution';
import { offeredVersion, type Version } from './Version';
import {
  askedVersion,
  DEMO_ORDER,
  demoSolution,
  optionalOrder,
  orderedVersion,
  planOfOrder,
  savedVersion,
  versionsOf,
} from './versions';
import { stageView } from './views/detail';
import { coverOf } from './views/pictures';

const NEIGHBOURS = 2;
const EntryType = { offer: 1, version: 2 };
const SolutionType = { exclusive: 1, sameHouseType: 2 };
const SignStatus = { signed: 1, draft: 2, offer: 3 };
const RENDERED = 3;

/** By order and version. */
const opened = worldPart(() => new Set<string>());
const deleted = worldPart(() => new Set<Version>());
const openedKey = (orderId: number | undefined, version: Version) => `${orderId}/${version.versionId}`;

/** It stays true while a further demand is being worked on. */
export const hasDesigns = (order: Order) => order.history.some(({ stage }) => stage === 'designed');

/** The order's versions that its owner has not deleted, the ordered one first and then the newest. */
export function listedVersions(world: World, order: Order): Version[] {
  const ordered = orderedVersion(world, order);
  const drafts = versionsOf(world, order).filter(
    (version) => version !== ordered && !deleted(world).has(version),
  );
  return [...(ordered ? [ordered] : []), ...drafts.reverse()];
}

const entryOf = (world: World, version: Version, name: string): PlanEntry => ({
  solutionId: version.solutionId,
  solutionVersionId: version.versionId,
  solutionName: name,
  headImage: coverOf(world, version),
  totalPrice: version.price,
  firstVersionNum: 1,
  secondVersionNum: version.number,
  publishTime: minuteText(version.savedAt),
  purchaseType: 1,
});

function offerEntry(
  world: World,
  order: Order | undefined,
  solution: Solution,
  isExclusive: boolean,
): PlanEntry {
  const version = offeredVersion(solution);
  const isKnown = order && versionsOf(world, order, solution.solutionId).length > 0;
  return {
    ...entryOf(world, version, solution.name),
    type: EntryType.offer,
    solutionType: isExclusive ? SolutionType.exclusive : SolutionType.sameHouseType,
    signStatus: SignStatus.offer,
    isRevised: isExclusive && order?.stage === 'designing',
    hasRead: isKnown || opened(world).has(openedKey(order?.orderId, version)) ? 1 : 0,
  };
}

export const versionName = (version: Version) =>
  `${askedSolution(version.solutionId).name} V1.${version.number}`;

function versionEntry(world: World, order: Order, version: Version): PlanEntry {
  const draft: PlanEntry = {
    ...entryOf(world, version, versionName(version)),
    type: EntryType.version,
    signStatus: SignStatus.draft,
    hasRead: 1,
    operateUserTitle: version.savedBy,
    updateTime: minuteText(version.savedAt),
  };
  const { solution } = order;
  if (solution?.versionId !== version.versionId) {
    const isNew = version.changes.length > 0 && !opened(world).has(openedKey(order.orderId, version));
    return { ...draft, renderTaskStatus: RENDERED, renderTaskReadStatus: isNew ? 1 : 0 };
  }
  const chosen = { ...draft, solutionName: solution.name };
  if (!hasReached(order.stage, 'signing')) return chosen;
  return {
    ...chosen,
    ...(solution.isOffline && { solutionId: undefined, solutionVersionId: undefined }),
    signStatus: SignStatus.signed,
    signTime: minuteText(solution.orderedAt),
    lockPriceExpireTime: priceProtectionEnd(solution),
    lockPriceFlag: isPaidInFull(world, order) ? 1 : 0,
  };
}

interface ListedPlans {
  order: Order | undefined;
  offers: Solution[];
  isNeighbourMode: boolean;
}

function planList(world: World, { order, offers, isNeighbourMode }: ListedPlans) {
  const own = order && hasDesigns(order) ? designedFor(world, order) : [];
  const others = offers.filter((solution) => !own.includes(solution));
  const entries =
    isNeighbourMode || !order
      ? others.map((solution) => offerEntry(world, order, solution, false))
      : [
          ...listedVersions(world, order).map((version) => versionEntry(world, order, version)),
          ...own.map((solution) => offerEntry(world, order, solution, true)),
        ];
  const isPaid = order !== undefined && isPaidInFull(world, order);
  return {
    ...stageView(order),
    solutionEffectInfoList: entries,
    totalRecords: entries.length,
    signRecords: entries.filter(({ signStatus }) => signStatus === SignStatus.signed).length,
    preConfirmed: order && hasReached(order.stage, 'signed') ? 1 : 0,
    hasPayed: order !== undefined && hasReached(order.stage, 'deposited'),
    hasTask: order?.stage === 'designing',
    allMoney: isPaid ? 1 : 0,
    unAllMoneyAndUnLocked: !isPaid,
    createOrderType: 1,
    signEnter: order !== undefined && !hasReached(order.stage, 'signing'),
    neighborProgramNum: others.length,
    bottomFlag: others.length > 0 ? 1 : 2,
    solutionBottomVo: isNeighbourMode
      ? { textInfo: '没有喜欢的方案？', jumpTextInfo: '提交设计需求', url: 'SubmitDesignDemandProcess' }
      : { textInfo: '想要更多灵感？', jumpTextInfo: '看看邻居家的设计方案', url: 'MyPlanRecordPage' },
  };
}

export const planListHandlers: Handlers = {
  '/solutionVersion/querySolutionList': ({ orderNum, apartmentId, queryType }, call) => {
    const order = optionalOrder(call, orderNum);
    const plan = order ? planOfOrder(call.world, order) : planOfHouseType(number(apartmentId));
    const offers = number(orderNum) === DEMO_ORDER ? [demoSolution] : solutionsOfPlan(plan);
    return planList(call.world, { order, offers, isNeighbourMode: number(queryType) === NEIGHBOURS });
  },

  // The request names no order, so an offer counts as opened in all of the customer's orders.
  '/productprogram/openSolution': ({ solutionId, solutionVersionId }, call) => {
    const version = askedVersion(call, solutionId, solutionVersionId);
    for (const { orderId } of housesOf(call)) opened(call.world).add(openedKey(orderId, version));
  },
  '/productprogram/closeSolution': ({ solutionId }) => void askedSolution(solutionId),
  '/productprogram/readDraft': ({ draftId }, call) => {
    const version = savedVersion(call, draftId);
    opened(call.world).add(openedKey(version.orderId, version));
  },
  '/programOrder/deleteDraft': ({ solutionVersionId, draftId }, call) => {
    const version = savedVersion(call, solutionVersionId ?? draftId);
    if (askedOrder(call, version.orderId).solution?.versionId === version.versionId) {
      throw new Refusal('已签约的方案不能删除');
    }
    deleted(call.world).add(version);
  },
};
