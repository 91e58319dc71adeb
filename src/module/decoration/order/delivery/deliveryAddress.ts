import type { HomeHouseInfo } from '@/component/common/house/HomeHouseInfo';
import type { Id } from '@/services';
import { listOf, sameId } from '@/services';

/** The address of the order's own house, which need not be the one chosen on the home feed. */
export function deliveryAddress(stored: Partial<HomeHouseInfo> | null | undefined, orderId?: Id): string {
  const house =
    !stored?.orderId || sameId(stored.orderId, orderId)
      ? stored?.houseInfo
      : listOf(stored.houseList).find((candidate) => sameId(candidate.orderId, orderId));
  return `${house?.buildingAddress ?? ''}${house?.roomAddress ?? ''}`;
}
