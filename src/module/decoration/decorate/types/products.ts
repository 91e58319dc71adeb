import type { Id } from '@/services/request/Id';
import type { Group, HardItem } from './items';
import type { RoomPicture } from './solution';

/** What a space holds, as its list of goods shows it. */
export interface ProductRow
  extends Pick<HardItem, 'floorPavePasteDto' | 'replaceType' | 'areaSkuListQueryList'> {
  /** Also the id of a group. */
  skuId?: Id | null;
  hardSelectionId?: Id | null;
  skuName?: string;
  categoryName?: string;
  image?: string;
  headImage?: string;
  roomPicList?: string[];
  remarks?: string;
  processName?: string;
  itemCount?: number;
  /** Not an `ItemKind`: -1 switches, 1 bed, 2 mattress or hard group, 5 cabinet, 6 soft group, else 0. */
  itemType: number;
  skuStatus?: number;
  showFreeFlag?: number;
  furnitureType?: number;
  replaceBomList?: NonNullable<HardItem['cabinetBomGroup']>['replaceBomList'];
  /** The groups of the cabinets with the types 4 and 7. */
  cabinetBomGroupInfoList?: Group[];
  guiBomGroupQueryList?: Group[];
}

export interface ProductSpace {
  spaceDesignId?: Id;
  solutionRoomPicVoList: RoomPicture[];
  hardSkuList: ProductRow[];
  softSkuList: ProductRow[];
}

/** A space as the design case shows it. */
export interface CaseSpace {
  spaceDesignId?: Id;
  roomName?: string;
  roomPictureDtoList: RoomPicture[];
  softItemList: ProductRow[];
  hardItemList: ProductRow[];
}

/** Only the sections of a design case have the fields of `CaseSpace`. */
export interface ProductSection extends Partial<CaseSpace> {
  title: string;
  data: [ProductSpace];
}
