/*
 * Derives single facts about an order, such as its displayed state, times, owner, house and
 * refunds, so that the different order views agree on them. The functions look everything up again
 * from the order and the world on each call.
 */
import { timeText } from '../../dates';
import { NO_NAME } from '../../house/houses';
import { listed } from '../../house/houseViews';
import { sumOf } from '../../solution/money';
import type { World } from '../../World';
import { ledger } from '../ledger';
import { houseOf, type Order } from '../orders';
import { reachedAt, type Stage, stages } from '../stages';

export const ADVISER_MOBILE = '13900139000';

/** The state from 0 to 7 that the order pages show. */
export const stateOf = ({ stage, traits }: Order) =>
  stage === 'created' && traits?.isUncontacted ? 0 : stages[stage].orderStatus;

/**
 * Gives undefined for a stage without a recorded time, which callers turn into their own fallback
 * text or leave out.
 */
export function timeOf(order: Order, stage: Stage) {
  const at = reachedAt(order, stage);
  return at ? timeText(at) : undefined;
}

export const ownerOf = (world: World, order: Order) =>
  Object.values(world.people).find(({ id }) => id === order.ownerId)!;

/** A house that was registered without a name holds a placeholder, which no document may show. */
export function customerNameOf(world: World, order: Order) {
  const { customerName } = houseOf(world, order);
  return customerName === NO_NAME ? ownerOf(world, order).nickName : customerName;
}

/**
 * An eleven-digit number keeps its first three and last four digits, with four asterisks for the
 * rest.
 */
export const hiddenMobile = (mobile: string) => `${mobile.slice(0, 3)}****${mobile.slice(-4)}`;

/**
 * Entries in other units are dropped, so the amounts can be summed as money. Refunds are negative:
 * from 4000 and -4000, refundedFor returns 4000.
 */
export const movementsOf = (world: World, { orderId }: Order) =>
  ledger(world).filter((entry) => entry.unit === 'yuan' && entry.orderId === orderId);

export function houseFacts(world: World, order: Order) {
  const house = listed(world, houseOf(world, order));
  return {
    buildingAddress: house.buildingAddress,
    houseFullName: house.roomAddress,
    houseArea: house.area,
    housePattern: house.pattern,
    houseName: house.houseType,
  };
}

export const refundRules = [
  '订单取消后，已付款项将在7个工作日内按原支付方式退回。',
  '现金或POS刷卡支付的款项，将退至您绑定的银行卡。',
  '到账时间以银行为准，如有疑问请联系您的置家顾问。',
];

/** What went back to the customer when the order was cancelled. */
export const refundedFor = (world: World, order: Order) =>
  sumOf(movementsOf(world, order).map(({ amount }) => Math.max(0, -amount)));
