import type { ChangingPage } from '@/component/page';
import type { Id } from '@/services';
import type { Sparse } from '@/services/request/Sparse';
import { HomeBuildingService } from '../../house/HomeBuildingService';
import type { HouseDetail } from '../../house/HouseInfo';

export type HouseTypeInfo = Sparse<HouseDetail>;

export class HouseTypeInfoAction {
  static queryHouseInfoById(
    page: ChangingPage<{ houseInfoObj?: HouseTypeInfo }>,
    customerHouseId: Id,
    callback?: () => void,
  ) {
    HomeBuildingService.queryHouseInfoById(page, { customerHouseId }, ({ obj }) => {
      callback?.();
      if (obj) page.setState({ houseInfoObj: obj });
    });
  }
}
