import type { Navigation } from 'pre_box';
import { useState } from 'react';
import { usePageScope } from '@/component/page';
import { useNewest } from '@/services/bus/useNewest';
import { HouseApi } from '../HouseApi';
import type { HouseDetail, Id } from '../HouseInfo';
import { useHouseReturn } from '../useHouseReturn';

interface FormRenewalProps {
  navigation: Pick<Navigation, 'addListener'>;
  customerHouseId: Id;
  /** The record that has filled the form, or another one once the form is saved. */
  house: HouseDetail;
  /** Changes as soon as the person has typed or chosen something, or opened a sheet to do so. */
  draft: unknown;
  /** Fills the form again, behind the loading view. */
  load(): void;
}

/** Leaves out the type's id, which a form may drop. Another type has another name, size or layout. */
const isCorrected = ({ houseTypeId, ...found }: HouseDetail, house: HouseDetail): boolean =>
  Object.entries(found).some(
    ([field, value]) => JSON.stringify(value) !== JSON.stringify(house[field as keyof HouseDetail]),
  );

/** Stands beside a filled form, which would put back what was corrected on another phone meanwhile. */
export function FormRenewal({ navigation, customerHouseId, house, draft, load }: FormRenewalProps) {
  const scope = usePageScope();
  const text = JSON.stringify(draft);
  const [untouched, setUntouched] = useState({ house, text });
  if (untouched.house !== house) setUntouched({ house, text });
  const isUntouched = useNewest(() => text === untouched.text);
  useHouseReturn(navigation, async () => {
    if (!isUntouched()) return;
    // A failure leaves the form as it is.
    const found = await HouseApi.getHouseInfo(customerHouseId).catch(() => undefined);
    if (found && isCorrected(found.houseInfo, house) && isUntouched() && scope.isInFront) load();
  });
  return null;
}
