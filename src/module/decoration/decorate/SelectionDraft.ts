import type { Id } from '../house/HouseInfo';

export interface Furniture {
  skuId?: Id;
  furnitureType?: number;
}

export interface SoftItem {
  furnitureDefault?: Furniture | null;
  furnitureSelected?: Furniture | null;
}

export interface HardSelection {
  hardSelectionId?: Id;
  /** The craft by which it is worked. */
  processSelected?: { processId?: Id } | null;
}

export interface HardPackage {
  packageId?: Id;
}

export interface HardItem {
  /** Id of the room class. */
  hardItemId?: Id;
  /** Belongs to the design as it was offered. */
  contain?: boolean;
  hardItemDefault?: HardSelection | null;
  hardItemSelected?: HardSelection | null;
  hardPackageDefault?: HardPackage | null;
  hardPackageSelected?: HardPackage | null;
}

export interface DraftSpace {
  spaceDesignId?: Id;
  /** 25: the home as a whole, which carries packages in place of furniture. */
  spaceUsageId?: number;
  headImageOrigin?: string;
  optionalSoftResponseList?: SoftItem[] | null;
  hardItemList?: HardItem[] | null;
}

/** What an owner has chosen and changed of a design. The maps are texts that `MapJsonHelper` reads. */
export interface SelectionDraft {
  spaceDesignSelected?: DraftSpace[] | null;
  /** Removed hard items by space and room class. */
  hardDeleteMap?: string | null;
  /** Added hard items by space and item. */
  hardAddBagMap?: string | null;
  /** 1 once the draft has become an order. */
  process?: number;
}
