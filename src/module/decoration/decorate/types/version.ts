import type { Id } from '@/services/request/Id';
import type { CabinetPart, Group, HardSku, PavedFloor, SoftSku, SwitchGroup } from './items';

/** One change of a saved version, as the service returns it: with whole records. */
export interface Change {
  itemType?: number;
  operationType?: number;
  defaultItemId?: Id;
  priceDiff?: number;
  oldItemList?: {
    itemId?: Id | null;
    roomHardItem?: {
      hardItemId?: Id | null;
      hardSelectionId?: Id | null;
      hardItemName?: string;
      hardItemClassName?: string;
      priceDiff?: number;
    };
    roomHardBomGroup?: Group;
    roomBomGroup?: Group;
  }[];
  newItemFrontDto?: {
    itemId?: Id | null;
    furnitureSelected?: SoftSku | null;
    hardItemSelected?: HardSku | null;
    floorPavePasteDto?: PavedFloor | null;
    skuGroupVoSelected?: SwitchGroup | null;
    hardBomGroup?: Group | null;
    softBomGroup?: Group | null;
  };
  guiSelectedItemDto?: { replaceBomList?: CabinetPart[] | null };
  /** The chosen SKUs of a tiling item's parts. */
  hardItemSelectedList?: { defaultItemId?: Id; hardItemSelected?: HardSku | null }[];
}

export interface SolutionVersionItem {
  itemId?: Id | null;
  skuId?: Id | null;
  craftId?: Id;
  furnitureType?: number;
  num?: number;
  quantities?: number | null;
  setNo?: Id;
  setVersion?: Id;
  basicProductId?: Id;
  replaceSkuId?: Id;
  /** The heated rooms. Without it they stay as in the version that was edited. */
  newRoomIdList?: Id[];
  subSolutionVersionItemList?: Pick<SolutionVersionItem, 'quantities' | 'skuId' | 'craftId'>[];
}

/** One part of a cabinet. */
export interface SolutionVersionSubItem {
  itemId?: Id | null;
  componentId?: Id;
  parentComponentId?: Id;
  oldSkuId?: Id;
  newSkuId?: Id;
  priceDiff?: number;
}

/** One change as the client sends it: with ids. */
export interface SolutionVersionRecord {
  itemType?: number;
  priceDiff: number;
  operationType?: number | null;
  newItemList: SolutionVersionItem[];
  oldItemList: SolutionVersionItem[];
  solutionVersionSubItemList: SolutionVersionSubItem[];
}

export interface VersionRoom {
  newRoomId?: Id;
  oldRoomId?: Id;
  solutionVersionRecordList: SolutionVersionRecord[];
}

export interface VersionBody {
  orderNum?: Id;
  solutionId?: Id;
  /** The version that was edited. */
  solutionVersionId?: string | null;
  solutionVersionPrice?: number | null;
  tenantId?: Id | null;
  /** All changes against the default selection, not only the new ones. */
  roomList: VersionRoom[];
}
