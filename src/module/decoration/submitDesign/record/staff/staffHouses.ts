import { setting } from '@kelvra/platform';
import type { Id } from '@/services';

export interface StaffHouse {
  orderNum: Id;
  houseTypeId?: Id;
  buildingName?: string;
  houseLayoutName?: string;
  taskStatus?: number;
  taskStatusName?: string;
  errorStatus?: number;
  errorStatusStr?: string;
}

/** Only chooses what the page shows: the service decides the rights. */
export const isAdmitted = (createUserId?: Id): boolean =>
  Boolean(createUserId) && setting('demandToolUsers').split(',').includes(String(createUserId));

/** What a card offers under the status: a way to the records, the reason why there is none, or nothing. */
export function offerOf({ taskStatus, errorStatus, errorStatusStr, houseTypeId }: StaffHouse) {
  if (errorStatus !== 0 && (errorStatus !== 2 || taskStatus === 0)) return { notice: errorStatusStr };
  if (taskStatus === 0) return { actionBtn: { name: '提交设计需求', params: { layoutId: houseTypeId } } };
  const hasDemand = [-1, 1, 2, 3, 111, 112].some((status) => status === taskStatus);
  return hasDemand ? { actionBtn: { name: '查看设计需求', params: { houseTypeId } } } : {};
}
