/*
 * Loads a house into a page and tells the caller whether the request succeeded. The two are judged
 * apart: an answer with code 1 but no house resolves with true and leaves the page's
 * `houseInfoObj` untouched.
 */
import type { ChangingPage } from '@/component/page';
import { type Id, payloadOf } from '@/services';
import type { Sparse } from '@/services/request/Sparse';
import { HomeBuildingService } from '../../house/HomeBuildingService';
import type { HouseDetail } from '../../house/HouseInfo';

export type HouseTypeInfo = Sparse<HouseDetail>;

export class HouseTypeInfoAction {
  /** Resolves with false when it failed. */
  static async queryHouseInfoById(
    page: ChangingPage<{ houseInfoObj?: HouseTypeInfo }>,
    customerHouseId: Id,
  ): Promise<boolean> {
    const answer = await HomeBuildingService.queryHouseInfoById.send({ customerHouseId });
    const houseInfoObj = payloadOf(answer);
    if (houseInfoObj) page.setState({ houseInfoObj });
    return answer.code === 1;
  }
}
