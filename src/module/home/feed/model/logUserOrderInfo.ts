import type { HouseInfo, Id } from '@/component/common/house/HouseInfo';
import { TrackingApi } from '@/services/tracking';

const stages: Record<number, string> = {
  1: '订单创建',
  2: '意向阶段',
  3: '定金阶段',
  5: '交付阶段',
  6: '已完成',
  7: '已取消',
};
const signing: Record<number, string> = { 161: '签约阶段-未签约', 162: '签约阶段-签约中' };

function describe({ orderStatus = 0, orderSubStatus = 0 }: Partial<HouseInfo>): string {
  if (orderStatus === 4) return signing[orderSubStatus] ?? '签约阶段-签约成功';
  return stages[orderStatus] ?? '';
}

/** Tells the analytics how far the order of the selected house is. */
export function logUserOrderInfo(orderId: Id | undefined, house: Partial<HouseInfo>): void {
  const { orderStatus } = house;
  TrackingApi.profileSet({ orderId, orderStatus, orderStatusDesc: describe(house) });
}
