import { BaseService } from '../request/BaseService';
import type { Id } from '../request/Id';
import type { HouseInfo } from './HouseInfo';

/** The owner's houses. `type` 2 asks for those of the home, 3 for those that a design may go to. */
export const queryUserHouseList = BaseService.operation('/productprogram/queryUserHouseList')<
  { orderId?: Id; type?: number },
  { houseList?: HouseInfo[] }
>();
