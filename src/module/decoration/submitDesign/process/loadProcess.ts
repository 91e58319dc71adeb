import '../models';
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

export async function loadProcess(params: ProcessParams): Promise<void> {
  const { submitDesignDemandModel: root, theFirstStepModel: firstStep } = store.dispatch;
  const { orderId, storeId, tenantId, createUserId, userId, source } = params;
  root.updatePageIndicator({ status: 'loading' });
  root.probeWifi();
  const isStaff = await root.loadAppKind();

  const hasStore = Number(storeId) > 0;
  if (hasStore) root.setTenantId(tenantId);
  root.setState({ storeId, orderId: orderId ?? 0, chosenShop: hasStore && !isStaff });
  if (isStaff) root.setState({ createUserId, userId, source });

  await firstStep.queryOrderGroupBookingByOrderid({ orderId });
  await firstStep.queryBuildingHouseInfoByOrderNum(await houseQuery(params));
}
