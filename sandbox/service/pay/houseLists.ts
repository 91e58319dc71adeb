import type { Call } from '../endpoint';
import type { Handlers } from '../handlers';
import { areaOf, type House, housesOf } from '../house/houses';
import { listed } from '../house/houseViews';
import { rightsVersionOf } from '../order/grades';
import { type Order, orderOf } from '../order/orders';
import { hasReached } from '../order/stages';
import { movementsOf } from '../order/whole/facts';
import type { World } from '../World';

/** A house as the cards of the per-house lists show it. */
export function houseCard(world: World, house: House, clickCopyWriter: string) {
  const { orderId, buildingName, roomAddress, houseType } = listed(world, house);
  const parts = roomAddress.split('-');
  // A building without units has two numbers.
  const [housingNum, unitNum, roomNum] = parts.length === 2 ? [parts[0], '', parts[1]] : parts;
  const numbers = { housingNum, unitNum, roomNum };
  return {
    orderId,
    buildingName,
    clickCopyWriter,
    ...numbers,
    size: areaOf(house),
    houseTypeName: houseType,
  };
}

export const housesWhere = (call: Call, isListed: (order: Order) => boolean) =>
  housesOf(call).filter((house) => isListed(orderOf(call.world, house)));

const hasDeposit = ({ stage }: Order) => hasReached(stage, 'deposited');

export const houseLists: Handlers = {
  '/personalCenter/queryFundRecordForPersonalCenter': (_, call) =>
    housesWhere(call, (order) => movementsOf(call.world, order).length > 0).map((house) =>
      houseCard(call.world, house, '查看记录'),
    ),
  '/personalCenter/queryUserContractForPersonalCenter': (_, call) =>
    housesWhere(call, hasDeposit).map((house) => houseCard(call.world, house, '查看合同')),
  '/personalCenter/queryUserRightsForPersonalCenter': (_, call) =>
    housesWhere(call, hasDeposit).map((house) => ({
      ...houseCard(call.world, house, '查看权益'),
      rightsVersion: rightsVersionOf(orderOf(call.world, house)),
    })),
};
