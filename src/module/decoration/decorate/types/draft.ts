import type { Id } from '@/services/request/Id';
import type { HardItem, Item, SoftItem } from './items';
import type { GiftList, SolutionOffer, Space } from './solution';

export interface DraftSolution extends SolutionOffer {
  apartmentId?: Id;
  apartmentVersion?: Id;
  /** The floor plan. Stored drafts have this name. */
  getSolutionGraphicDesignUrl?: string;
  /** 1: off the shelf. */
  compareStatus?: number;
}

export interface RoomChoice {
  /** The design that the solution proposes. */
  defaultSpace?: Space;
  selected?: Space;
}

/** One entry a room, under the id of its default design. */
export type RoomChoices = Map<string, RoomChoice>;

/** A stored draft holds whole space designs here, a draft of a solution the `RoomChoice` and the items. */
export interface DraftSpace extends Space, RoomChoice {
  roomId?: Id;
  softResponseList?: SoftItem[] | null;
  softAddBagList?: SoftItem[];
  /** From the service: 1 an item is off the shelf, 3 an item changed its price. */
  insideSkuStatus?: number;
}

/** The id of the space design in force, then the item's `superKey`. No inner map is empty. */
export type SelectionMap<Value = Item> = Map<string, Map<string, Value>>;

/** The edits of a draft. A value is a copy of the item that carries what was chosen. */
export interface SelectionMaps {
  hardSelectionReplaceMap: SelectionMap<HardItem>;
  hardAddBagMap: SelectionMap<HardItem>;
  hardDeleteMap: SelectionMap<HardItem>;
  hardPackageReplaceMap: SelectionMap<HardItem>;
  softSelectionReplaceMap: SelectionMap<SoftItem>;
  softAddBagMap: SelectionMap<SoftItem>;
}

/** In a stored draft the maps are texts of `MapJsonHelper`. */
export type MapTexts = { [Name in keyof SelectionMaps | 'spaceDesignReplaceMap']?: string | null };

/** What an owner has chosen and changed of a solution. */
export interface DraftContent extends MapTexts {
  solutionSelected?: DraftSolution | null;
  spaceDesignSelected?: DraftSpace[] | null;
  totalPrice?: number | null;
  /** After the rooms were swapped, before the items were changed. */
  solutionTotalPrice?: number;
  /** By how much the solution's price has moved since the version was saved. Only 0 means not at all. */
  totalPriceChangeFlag?: number;
  /** Stored drafts spell it so. */
  hasAjustment?: boolean;
  houseTypeId?: Id;
  /** 0 new, 0.25 rooms saved, 0.75 items saved, 1 ordered. */
  process?: number;
  spaceReplaceCount?: number;
  totalSelectionItemCount?: number;
  customSelectItemCount?: number;
  needDrawRoomList?: Id[];
  replacedAbleDto?: GiftList;
  replacedBomAbleDto?: GiftList;
}

export interface DraftData {
  draftContent: DraftContent;
  /** Adds the prices of the children into the rows of the selection detail. */
  isSave?: boolean;
}

export interface SelectionDetailRow {
  categoryName?: string;
  operate: string;
  productName?: string;
  priceDiff?: number;
  /** The draft item that the row stands for. */
  item?: Item;
  /** Only for a paved floor: a row with 1 continues the row before it. */
  skuType?: number;
}

export interface SelectionDetailSpace {
  spaceName?: string;
  roomId?: Id;
  newRoomId?: Id;
  oldRoomId?: Id;
  content: SelectionDetailRow[];
}

/** The route params that the design choice and the selection editor share. */
export interface DecorateParams {
  houseTypeId?: Id;
  orderId?: Id;
  /** See `DecorateConst`, also for `optType`. */
  decorateType?: number;
  optType?: number;
  zoneId?: Id;
  buildingId?: Id;
  customerHouseId?: Id;
  gradeId?: number;
  upGradeCouponAmount?: number;
  /** The draft itself, not its holder. */
  draftData?: DraftContent | null;
}
