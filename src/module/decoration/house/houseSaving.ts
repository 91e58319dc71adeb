import { housesOf } from '@/component/common/house/HouseInfo';
import { newEntryIn } from '@/component/page/newEntryIn';
import type { Find, Step } from '@/component/page/outcomeOf';
import { ask } from '@/services';
import { houseListCall } from '@/services/request/FetchData';
import type { HouseBody, SavedHouse } from './HomeBuildingService';
import { HouseApi } from './HouseApi';

interface HouseSaving {
  save(step: Step): Promise<SavedHouse>;
  /** Without a response, a new house is looked up; it could not be registered again. */
  find?: Find<SavedHouse>;
}

/** The task of a `scope.write` that registers or changes a house, and its `find`. */
export function houseSaving(body: HouseBody): HouseSaving {
  const save = () => HouseApi.submitHouseInfo(body);
  if (body.customerHouseId) return { save };
  const added = newEntryIn({
    load: async () => housesOf(await ask(houseListCall, null)),
    idOf: ({ customerHouseId }) => customerHouseId,
    resultOf({ customerHouseId = '', orderId, orderStatus = 1, buildingId = '' }): SavedHouse {
      return { houseId: customerHouseId, customerHouseId, orderId: orderId ?? '', orderStatus, buildingId };
    },
  });
  return { save: (step) => added.note(step).then(save), find: added.find };
}
