import { expect, test, vi } from 'vitest';
import { type DeliveryEntry, restructuringProductListByStatus } from './DeliveryProgressApi';
import { deliveryAddress } from './deliveryAddress';
import { openDeliveryEntry } from './openDeliveryEntry';

test('a status keeps only the rooms with products in it, and a part without statuses is no group', () => {
  const groups = restructuringProductListByStatus({
    orderSoftDetailResultDto: {
      softRoomInfos: [
        { roomName: '客厅', skuInfos: [{ productStatus: 1 }], bomInfos: [{ productStatus: 0 }] },
        { roomName: '阳台' },
      ],
      softNoRoomList: [{ productStatus: 1 }],
      frontDeliverStatusList: [{ code: null }, { code: 0 }],
    },
    orderHardDetailResultDto: { hardRoomInfos: [{ roomName: '厨房' }] },
  });
  expect(groups.map(({ label }) => label)).toEqual(['软装']);
  const rooms = groups[0]?.tabs.map(({ data }) => data.map((room) => `${room.roomName}${room.data.length}`));
  expect(rooms).toEqual([['全屋1', '客厅2', '阳台0'], ['客厅1']]);
});

test.each<[DeliveryEntry, boolean, string]>([
  [{ furnitureType: 18, groupType: 9 }, true, 'CurtainSkuDetailPage'],
  [{ groupType: 9 }, true, 'CustomAmbryDetailPage'],
  [{ groupType: 10 }, true, 'HardSkuDetailPage'],
  [{ groupType: 10 }, false, 'CustomAmbryDetailPage'],
  [{ groupType: 9 }, false, 'CurtainSkuDetailPage'],
  [{ furnitureType: 18, groupType: 0 }, false, 'SoftSkuDetailPage'],
])('%j (hard: %s) opens %s', (entry, isHard, routeName) => {
  const navigate = vi.fn();
  openDeliveryEntry({ navigate }, entry, isHard);
  expect(navigate).toHaveBeenCalledExactlyOnceWith(routeName, expect.anything());
});

const house = (orderId: number, buildingAddress: string) => ({
  customerHouseId: orderId,
  orderId,
  buildingAddress,
});
const houseInfo = { ...house(1, '云栖澜庭'), roomAddress: '2-1-1201' };
const stored = { orderId: 1, houseInfo, houseList: [houseInfo, house(2, '梧桐里')] };

test.each([
  [stored, '1', '云栖澜庭2-1-1201'],
  [stored, '2', '梧桐里'],
  [stored, '3', ''],
  [{ houseInfo }, '3', '云栖澜庭2-1-1201'],
  [null, '1', ''],
])('the delivery address, case %#', (record, orderId, address) => {
  expect(deliveryAddress(record, orderId)).toBe(address);
});
