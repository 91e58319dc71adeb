import type { CabinetQueryItem } from '../custom/types';
import type { DraftSpace, HardItem, HardSku, ServiceItem, SoftItem, SoftSku } from '../decorate/types';

/** The `bomFlag` of a checklist's or a comparison's item. */
export const BomFlag = { group: 1, cabinet: 102, switches: 103, counted: 104 } as const;

export const FurnitureType = { custom: 1, gift: 2, madeToMeasure: 3 } as const;

export interface ChecklistHardItem extends HardItem {
  /** The first three describe a custom cabinet. */
  hardItemDesc?: string;
  hardItemImage?: string;
  guiBomGroupQueryList?: CabinetQueryItem[];
  hardItemDefault?: (HardSku & Pick<HardItem, 'bomGroup'>) | null;
}

export interface ChecklistSoftItem extends SoftItem {
  bomFlag?: number;
  rootCategoryName?: string;
  /** The next three describe a custom cabinet. */
  itemName?: string;
  itemImage?: string;
  guiBomGroupQueryList?: CabinetQueryItem[];
  furnitureSelected?: (SoftSku & { bomFlag?: number }) | null;
}

export interface ChecklistSpace extends DraftSpace {
  /** Of its picture: 0 none, 2 finished, anything else in progress. */
  drawProgress?: number;
  extData?: { taskType?: number } | null;
  hardItemList?: ChecklistHardItem[] | null;
  optionalSoftResponseList?: ChecklistSoftItem[] | null;
}

export interface ChecklistRecord {
  solutionInfo?: {
    solutionName?: string;
    styleName?: string;
    /** 1: it holds a scheme that was made only for a loan. */
    containLoan?: number;
    reformApartmentUrl?: string;
  } | null;
  spaceDesignSelected?: ChecklistSpace[] | null;
  serviceItemList?: ServiceItem[] | null;
  /** 6: staff placed the order. */
  orderSource?: number;
  homeAdviserMobile?: string;
  /** The owner may agree to start the work. */
  confirmationFlag?: boolean;
}
