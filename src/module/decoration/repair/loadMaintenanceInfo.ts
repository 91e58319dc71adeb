import { ask, type Id, orMissing, sameId } from '@/services';
import { HomeFrameConst } from '../mainFrame/HomeFrameConst';
import { MaintainService, type RepairableHouse } from './MaintainService';

export interface RepairOrigin {
  /** "HomePage" narrows the page to the house of `orderId`. */
  fromName?: string;
  orderId?: Id | null;
  /** Fixes the address of a new repair. */
  repairAddress?: string;
}

export const isFromHome = ({ fromName }: RepairOrigin): boolean => fromName === HomeFrameConst.homepage;

export async function loadMaintenanceInfo(origin: RepairOrigin) {
  const { linkMan, linkMobile, maintainList } = await orMissing(
    ask(MaintainService.getMaintainUserInfo, null),
  );
  const isWanted = (house: RepairableHouse) => !isFromHome(origin) || sameId(house.orderId, origin.orderId);
  return { linkMan, linkMobile, maintainList: maintainList?.filter(isWanted) ?? [] };
}
