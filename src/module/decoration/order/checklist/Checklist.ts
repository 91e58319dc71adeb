export interface SoftProduct {
  imgUrl?: string;
  furnitureName?: string;
  itemSize?: string;
  color?: string;
  /** 1 custom-made, 2 a gift. */
  furnitureType?: number;
  itemCount?: number | string;
}

export interface HardOption {
  category?: string;
  name?: string;
}

/** Everything that a whole-home order delivers. */
export interface Checklist {
  orderHardItem?: {
    hardSpaceList?: { spaceName?: string; itemList?: { subjectName?: string; material?: string }[] }[];
    upgradeInfo?: { standardUpgradeList?: HardOption[]; nonstandardUpgradeList?: HardOption[] } | null;
    hardAddBagList?: { imgUrl?: string; name?: string }[];
    hardIncrementList?: { itemDesciption?: string; quantity?: number; unit?: string }[];
  } | null;
  orderSoftItem?: {
    spaceList?: { spaceName?: string; furnitureList?: SoftProduct[] }[];
    softAddBagList?: SoftProduct[];
    softIncrementList?: SoftProduct[];
  } | null;
  /** The names of the gifts, joined by "、". */
  activeGift?: string | null;
  homeAdviserMobile?: string;
  /** The order waits for the owner to confirm its solution. */
  preConfirmFlag?: boolean;
}
