/*
 * Works out which privileges an order has and how far each has been used. The grade selects the
 * privileges, the stored choices decide which of them count, and the order's stages, ledger and
 * solution give their state. Only the choices are stored here; states are derived again on each
 * call, so they follow the order's progress. choose changes the stored choices, and ownRights
 * gathers everything for the page.
 */
import type { Consumption, MineRightsInfo } from '@/module/decoration/rights/Rights';
import { DAY, dayText } from '../dates';
import { Refusal } from '../endpoint';
import { gradeDeadline, gradeTerms, rightsVersionOf } from '../order/grades';
import { ledger, paidFor } from '../order/ledger';
import { gradeName, type Order } from '../order/orders';
import { hasReached, reachedAt } from '../order/stages';
import { type World, worldPart } from '../World';
import {
  Classify,
  choiceLimits,
  classifyNames,
  gradeNames,
  type Privilege,
  privilegesOf,
} from './privileges';

/**
 * Values of consumeStatus, where 0 means not chosen. Anything above CHOSEN can no longer be given
 * up.
 */
const CHOSEN = 1;
const HANDLING = 3;
const USED = 4;

export const hasRights = (order: Order) => hasReached(order.stage, 'deposited');
/**
 * Before the deposit an order counts as grade 0, whatever grade it carries.
 */
export const gradeOf = (order: Order) => (hasRights(order) ? order.gradeId : 0);
/**
 * Flag 1 stands for rights versions below 4. A missing order falls to 2, like the newer versions.
 */
export const versionFlagOf = (order?: Order) => (order && rightsVersionOf(order) < 4 ? 1 : 2);

/**
 * Maps an order id to the ids of its chosen items. One order starts with six.
 */
const choices = worldPart(() => new Map<number, number[]>([[10009871, [10, 11, 13, 14, 15, 16]]]));

/**
 * Only the choice classification below grade 3 needs a stored choice; everything else counts as
 * chosen from the start.
 */
function isChosen(world: World, order: Order, { itemId, classifyId }: Privilege) {
  if (classifyId !== Classify.CHOICE || gradeOf(order) === 3) return true;
  return choices(world).get(order.orderId)?.includes(itemId) ?? false;
}

/** What the order's progress has made of a chosen privilege. */
function consumptionOf(
  world: World,
  order: Order,
  { itemId, itemRewardQuota }: Privilege,
): Consumption | undefined {
  // Returning undefined means there is nothing to report yet, which itemsOf shows as CHOSEN.
  const [begun, finished] = [reachedAt(order, 'building'), reachedAt(order, 'finished')];
  const record = (consumeStatus: number, more: Partial<Consumption> = {}) => ({
    itemId,
    itemRewardQuota,
    consumeStatus,
    ...more,
  });
  // Counts days from the finish. The fallback of 0 only keeps the arithmetic valid: results reach
  // a record only when finished is set.
  const after = (days: number) => dayText((finished ?? 0) + days * DAY);
  if (itemId === 9) {
    const rebates = ledger(world).filter((entry) => entry.orderId === order.orderId && entry.isRebate);
    // Rebates are negative in the ledger, so the sum is turned round: -300 and -200 give 500. With
    // no rebates the result is zero and no record is made.
    const refundedAmount = -rebates.reduce((total, { amount }) => total + amount, 0);
    return refundedAmount
      ? record(USED, { loanRewardDetailVo: { refundedAmount, refundingAmount: 0 } })
      : undefined;
  }
  if (itemId === 15) {
    const consumerRecordVos = [90, 7].map((days) => ({ status: 2, consumerTimeStr: after(days) }));
    return finished ? record(HANDLING, { consumerRecordVos }) : record(CHOSEN);
  }
  // Stands before the check on building because the deduction depends on the solution alone and
  // may apply before work begins.
  if (itemId === 16) return order.solution?.rights.rightAmount ? record(USED) : undefined;
  if (!begun) return undefined;
  if (itemId === 10) {
    return record(USED, {
      kelXianzhuRewardDetailVo: { deliverTimeStr: dayText(begun - 5 * DAY), beginDateStr: dayText(begun) },
    });
  }
  // Item 13 is in handling from the start of building to the finish and used afterwards. The other
  // items that get this far show nothing until the finish.
  if (!finished) return itemId === 13 ? record(HANDLING) : undefined;
  if (itemId === 11) {
    return record(USED, {
      kelJiuJiuRewardDetailVo: {
        expiryDate: '2',
        expiryStartDateStr: after(0),
        expiryEndDateStr: after(1095),
      },
    });
  }
  if (itemId === 13)
    return record(USED, {
      consumerRecordVos: [{ consumerCompany: '安居财产保险', consumerNo: `AJ${order.orderId}` }],
    });
  return itemId === 14
    ? record(USED, { consumerRecordVos: [{ consumerTimeStr: after(3), expireTimeStr: after(93) }] })
    : undefined;
}

function deductionText({ solution }: Order) {
  const amount = solution?.rights.rightAmount;
  return amount ? `已抵扣${amount.toLocaleString('en-US')}元` : undefined;
}

/** The privileges of one classification that the order has, each with its state. */
export const itemsOf = (world: World, order: Order, classifyId: number) =>
  privilegesOf(classifyId, gradeOf(order)).map((privilege) => ({
    ...privilege,
    rightConsumeDesc: privilege.itemId === 16 ? deductionText(order) : undefined,
    consumeStatus: isChosen(world, order, privilege)
      ? (consumptionOf(world, order, privilege)?.consumeStatus ?? CHOSEN)
      : 0,
  }));

/**
 * Items that are not chosen or have no record yet yield an empty list, which flatMap drops.
 */
export const consumptionsOf = (world: World, order: Order) =>
  [Classify.REDUCTION, Classify.CHOICE]
    .flatMap((classifyId) => itemsOf(world, order, classifyId))
    .flatMap((item) => (item.consumeStatus && consumptionOf(world, order, item)) || []);

/**
 * Replaces the whole choice of an order. All checks come before the write, so a refusal leaves the
 * earlier choice as it was.
 */
export function choose(world: World, order: Order, itemIds: number[]): void {
  const items = itemsOf(world, order, Classify.CHOICE);
  const limit = choiceLimits[gradeOf(order)];
  if (itemIds.some((id) => !items.some(({ itemId }) => itemId === id))) throw new Refusal('权益不存在');
  // Exactly the limit is required, and duplicates count once: with a limit of 3, the ids 10, 10
  // and 11 are refused as only two.
  if (new Set(itemIds).size !== limit) throw new Refusal(`请选择${limit}项权益`);
  // Once building has begun, a chosen item 10 is used, so a new choice must still contain it.
  if (items.some(({ itemId, consumeStatus }) => consumeStatus > CHOSEN && !itemIds.includes(itemId))) {
    throw new Refusal('已使用的权益不能取消');
  }
  choices(world).set(order.orderId, itemIds);
}

export function ownRights(world: World, order: Order) {
  const gradeId = gradeOf(order);
  const paid = paidFor(world, order.orderId);
  const currentTime = dayText(Date.now());
  const nodeDtoList = gradeTerms.map(({ amount, days }, grade) => ({
    gradeId: grade,
    gradeName: `${gradeNames[grade]}权益`,
    gradeLevelIcoUrl: `picture://rights/emblem/${grade}`,
    gradeAmount: amount,
    getCurrentNodeTimeStr: dayText(gradeDeadline(order, days)),
  }));
  // Higher grades whose deadline has not passed; the day itself still counts. The days are
  // compared as text, which needs dayText to sort in date order.
  const upgradableList = nodeDtoList.filter(
    (node) =>
      order.stage !== 'cancelled' && node.gradeId > gradeId && node.getCurrentNodeTimeStr >= currentTime,
  );
  // Taken by position: privilegesOf must list the loan before the cash reduction. Either may be
  // missing.
  const [loan, cash] = itemsOf(world, order, Classify.REDUCTION);
  // Classifications without items are left out. For the choice the confirmed limit is the number
  // that may be picked, for the others the number of items.
  const classifyInfoList = [Classify.GIFTS, Classify.CHOICE, Classify.BASIC]
    .map((classifyId) => {
      const itemDetailList = itemsOf(world, order, classifyId);
      return {
        classifyId,
        classifyName: classifyNames[classifyId],
        itemDetailList,
        rightsConfigLimit: itemDetailList.length,
        rightsConfirmedLimit: classifyId === Classify.CHOICE ? choiceLimits[gradeId] : itemDetailList.length,
      };
    })
    .filter(({ itemDetailList }) => itemDetailList.length);
  // itemCount adds up the confirmed limits, so eight items on offer with a limit of six add six.
  const rights = {
    gradeId,
    itemCount: classifyInfoList.reduce((count, { rightsConfirmedLimit }) => count + rightsConfirmedLimit, 0),
    versionFlag: versionFlagOf(order),
    confirmReapAmount: paid,
    fundAmount: paid,
    currentTime,
    nodeDtoList,
    upgradable: upgradableList.length > 0,
    upgradableList,
    loan: loan && { ...loan, itemRewardQuota: String(gradeId) },
    cash,
    classifyInfoList,
    rightsItemConsumeDtoList: consumptionsOf(world, order),
    originalOrderAmount: order.solution?.price,
    upItemAmount: order.solution?.rights.upItemAmount ?? 0,
    deductionAmount: order.solution?.rights.rightAmount ?? 0,
  } satisfies MineRightsInfo;
  return { ...rights, orderId: order.orderId, gradeName: gradeId ? gradeName(order) : '普通会员' };
}
