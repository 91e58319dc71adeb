import { type HomeHouseInfo, houseOfOrder } from '@/component/common/house/HomeHouseInfo';
import type { Id } from '@/services';

export function deliveryAddress(stored: Partial<HomeHouseInfo> | null | undefined, orderId?: Id): string {
  const house = houseOfOrder(stored, orderId);
  return `${house?.buildingAddress ?? ''}${house?.roomAddress ?? ''}`;
}
