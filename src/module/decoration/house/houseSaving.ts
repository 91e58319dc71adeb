import { housesOf } from '@/component/common/house/HouseInfo';
import { newEntryIn } from '@/component/page/newEntryIn';
import type { Find, Step } from '@/component/page/outcomeOf';
import { ask } from '@/services';
import { houseListCall } from '@/services/request/FetchData';
import type { HouseBody, SavedHouse } from './HomeBuildingService';
import { HouseApi } from './HouseApi';

interface HouseSaving {
  once: `save house ${string}`;
  save(step: Step): Promise<SavedHouse>;
  /** Without a response, a new house is looked up; it could not be registered again. */
  find?: Find<SavedHouse>;
}

/** The task of a `scope.write` that registers or changes a house, and what its options need of it. */
export function houseSaving(body: HouseBody): HouseSaving {
  const save = () => HouseApi.submitHouseInfo(body);
  // A new house has no id yet.
  const once = `save house ${body.customerHouseId || JSON.stringify(body)}` as const;
  if (body.customerHouseId) return { once, save };
  const added = newEntryIn({
    load: async () => housesOf(await ask(houseListCall, null)),
    idOf: ({ customerHouseId }) => customerHouseId,
    resultOf({ customerHouseId = '', orderId, orderStatus = 1, buildingId = '' }): SavedHouse {
      return { houseId: customerHouseId, customerHouseId, orderId: orderId ?? '', orderStatus, buildingId };
    },
  });
  return { once, save: (step) => added.note(step).then(save), find: added.find };
}
