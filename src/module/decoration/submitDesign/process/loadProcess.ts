import '../models';
import { newestOnly } from '@/component/load/newestOnly';
import type { Id } from '@/services';
import { store } from '../../store';
import type { StaffContext } from '../api/Demand';
import { houseQuery } from '../models/loadHouse';

export interface ProcessParams extends StaffContext {
  orderId?: Id;
  customerHouseId?: Id;
  /** With a store the customer gets the wizard, without one the choice of stores. */
  storeId?: Id;
  tenantId?: Id;
  backPressed?(): void;
  /** Callers pass these, and the page ignores them. */
  openFrom?: string;
  isEdit?: boolean;
  commitCallback?(): void;
}

const loads = newestOnly();

export async function loadProcess(params: ProcessParams): Promise<void> {
  const { submitDesignDemandModel: root, theFirstStepModel: firstStep } = store.dispatch;
  const { orderId, storeId, tenantId, createUserId, userId, source } = params;
  const isNewest = loads.begin();
  root.updatePageIndicator({ status: 'loading' });
  root.probeWifi();
  const isStaff = await root.loadAppKind();
  if (!isNewest()) return;

  const hasStore = Number(storeId) > 0;
  if (hasStore) root.setTenantId(tenantId);
  root.setState({ storeId, orderId: orderId ?? 0, chosenShop: hasStore && !isStaff });
  if (isStaff) root.setState({ createUserId, userId, source });

  await firstStep.queryOrderGroupBookingByOrderid({ orderId });
  const query = await houseQuery(params);
  // A slow check of a page that has closed must not bring back its house.
  if (isNewest()) await firstStep.queryBuildingHouseInfoByOrderNum(query);
}
