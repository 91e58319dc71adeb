import type { User } from '../account/people';
import { DAY } from '../dates';
import { housesOf } from '../house/houses';
import { listed } from '../house/houseViews';
import { paidFor } from '../order/ledger';
import { orderOf } from '../order/orders';
import { finalPriceOf } from '../order/price';
import { hasReached, reachedAt } from '../order/stages';
import type { World } from '../World';

const WARRANTY = 2 * 365 * DAY;

const home = (orderId: number, city: string, buildingName: string, room: string) => ({
  orderId,
  buildingName,
  simpleMaintainAddress: `${buildingName} ${room}`,
  maintainAddress: `${city}${buildingName}${room}`,
});

/** The resident's homes from before orders were kept here; only after-sales still knows them. */
const earlierHomes = [
  { ...home(10002316, '上海市', '桂语里', '3-2-602'), fundProcessComplete: true, afterExpiryDate: true },
  {
    ...home(10004752, '苏州市', '湖畔名邸国际公寓南区', '9-1-1103'),
    fundProcessComplete: false,
    afterExpiryDate: false,
  },
];

/** The homes for which a person can ask for a repair. */
export function repairableHomes(world: World, user: User) {
  const delivered = housesOf({ world, user }).flatMap((house) => {
    const order = orderOf(world, house);
    const handedOver = reachedAt(order, 'finished');
    // A valet order's page offers repairs during delivery too; its form must not fall back on another house.
    if (!handedOver && !(order.traits?.isValet && hasReached(order.stage, 'scheduled'))) return [];
    const { buildingAddress, buildingName, roomAddress } = listed(world, house);
    return {
      ...home(order.orderId, '', buildingName, roomAddress),
      maintainAddress: `${buildingAddress}${roomAddress}`,
      fundProcessComplete: paidFor(world, order.orderId) >= (finalPriceOf(order) ?? 0),
      afterExpiryDate: Date.now() - (handedOver ?? Date.now()) > WARRANTY,
    };
  });
  return user.id === world.people.resident.id ? [...delivered, ...earlierHomes] : delivered;
}
