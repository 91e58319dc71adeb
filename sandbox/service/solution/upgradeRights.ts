import type { Order } from '../order/orders';
import { toCents } from './money';
import { basePriceOf } from './prices';

/** By grade: up to how much of the chosen upgrades a member doesn't pay. */
export const upgradeCoupons = { 1: 0, 2: 3000, 3: 5000 };

export interface UpgradeRights {
  upGradeCouponAmount: number;
  /** What the changes add to the price of the rooms. */
  upItemAmount: number;
  /** The part of that which the coupon pays. */
  rightAmount: number;
}

/** Fixed when a solution is ordered: paying for it raises the grade, and must not change the price again. */
export function upgradeRightsFor(
  gradeId: Order['gradeId'],
  { rooms, price }: { rooms: readonly number[]; price: number },
): UpgradeRights {
  const upGradeCouponAmount = upgradeCoupons[gradeId];
  const upItemAmount = Math.max(0, toCents(price - basePriceOf(rooms)));
  return { upGradeCouponAmount, upItemAmount, rightAmount: Math.min(upGradeCouponAmount, upItemAmount) };
}

export const upgradeRightsOf = ({ solution, gradeId }: Order): UpgradeRights =>
  solution?.rights ?? { upGradeCouponAmount: upgradeCoupons[gradeId], upItemAmount: 0, rightAmount: 0 };
