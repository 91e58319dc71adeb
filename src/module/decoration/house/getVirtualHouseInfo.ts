import { setting } from '@kelvra/platform';
import type { HouseInfo } from './HouseInfo';

/** The house of the demo, for owners who look around before they have one. The service knows its ids. */
export const getVirtualHouseInfo = (): HouseInfo => ({
  buildingAddress: '浙江省杭州市Kelvra生活示范小区',
  roomAddress: '1-1-3301',
  area: '90㎡',
  houseType: 'A户型',
  pattern: '2室2厅1厨1阳台',
  orderId: 10041520,
  orderStatus: 3,
  orderSource: 0,
  customerHouseId: 41505,
  customerName: '测试2018',
  handoverDate: '2018年12月03日',
  houseImage: `${setting('staticHost')}/common-system/staticImage/virtual_house.png?x-oss-process=image/resize,w_750`,
  needComplete: false,
  houseTypeId: 1495,
  buildingName: 'Kelvra生活示范小区',
  zoneId: 457,
  buildingId: 291,
});
