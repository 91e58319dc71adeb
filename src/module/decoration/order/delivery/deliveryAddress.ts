import type { HomeHouseInfo } from '@/component/common/house/HomeHouseInfo';
import { isSameId } from '@/component/common/house/HouseInfo';
import type { Id } from '@/services';
import { listOf } from '../goods/listOf';

/** The address of the order's own house, which need not be the one chosen on the home feed. */
export function deliveryAddress(stored: Partial<HomeHouseInfo> | null | undefined, orderId?: Id): string {
  const house =
    !stored?.orderId || isSameId(stored.orderId, orderId)
      ? stored?.houseInfo
      : listOf(stored.houseList).find((candidate) => isSameId(candidate.orderId, orderId));
  return `${house?.buildingAddress ?? ''}${house?.roomAddress ?? ''}`;
}
