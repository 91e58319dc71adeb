import type { Id } from '@/services/request/Id';
import type { Group, HardItem, SoftAddOn, SoftItem } from './items';
import type { Change } from './version';

export interface RoomImage {
  pictureList?: string[];
  /** As they were when the draft was made. */
  oldPictureList?: string[];
  imageHasUpdate?: boolean;
  /** 2 while the pictures are being rendered, 3 when they are ready. */
  taskStatus?: number;
}

export interface RoomPicture {
  pictureUrl?: string;
  viewId?: Id;
  showPicFlag?: boolean | number;
}

/** The design of one room, or the whole-house pseudo space. */
export interface Space {
  spaceDesignId?: Id;
  newRoomId?: Id;
  oldRoomId?: Id;
  spaceUsageId?: number;
  spaceUsageName?: string;
  spaceMarkName?: string;
  solutionId?: Id;
  solutionName?: string;
  spaceStyle?: string;
  spaceDesignPrice?: number;
  visibleFlag?: number;
  headImage?: string;
  headImageOrigin?: string;
  /** 1 and 2: the main and the second room of a pair that is rendered together. */
  linkageSpaceType?: number;
  floorHeatingSelected?: boolean;
  roomPictureDtoList?: RoomPicture[] | null;
  hardItemList?: HardItem[] | null;
  optionalSoftResponseList?: SoftItem[] | null;
  softAddOnList?: SoftAddOn[] | null;
  /** 1 off the shelf; 2 the price changed by `message`. */
  compareStatus?: number;
  message?: number | string;
  /** Only inside a draft. */
  roomImage?: RoomImage;
}

export interface Picture {
  url?: string;
  freeFurnitureNameList?: string[];
  source?: 'draft';
}

export interface Room {
  roomId?: Id;
  spaceDesignId?: Id;
  roomPicListNew?: Picture[] | null;
  /** These three are written by the client, from the draft. */
  hardNum?: number;
  softNum?: number;
  taskStatus?: number;
}

export interface RoomDetail {
  roomId?: Id;
  newRoomId?: Id;
  roomUsageId?: number;
  roomUsageName?: string;
  taskStatus?: number;
  solutionRoomPicVoList?: { solutionRoomPicURL?: string }[] | null;
  solutionVersionRecordList?: Change[] | null;
  defaultHardItemList?: object[] | null;
  hardBomGroupList?: Group[] | null;
  solutionRoomItemVoList?: object[] | null;
  bomGroupList?: Group[] | null;
}

export interface ServiceItem {
  skuId?: Id;
  skuName?: string;
  skuImage?: string;
  secondCategoryName?: string;
  lastCategoryName?: string;
  itemCount?: number;
  priceDesc?: string;
}

export interface Solution {
  solutionId?: Id;
  solutionName?: string;
  solutionVersionId?: string;
  firstVersionNum?: number;
  secondVersionNum?: number;
  isLatestMinorVersion?: boolean;
  /** 4: on sale. */
  solutionStatus?: number;
  tenantId?: Id;
  /** Hides price differences in the selection pages. */
  hasSet?: boolean;
  showOperation?: boolean;
  showSignButton?: boolean;
  apartmentId?: Id;
  apartmentVersion?: Id;
  houseTypeId?: Id;
  /** With the version's changes, as is `solutionTotalSalePrice`. */
  totalPrice?: number;
  solutionPrice?: number;
  solutionTotalSalePrice?: number;
  /** The same when the version was saved. */
  oldSolutionTotalSalePrice?: number;
  /** Without changes. */
  originalSolutionTotalSalePrice?: number;
  solutionStyleName?: string;
  solutionDesignIdea?: string;
  layoutDesc?: string;
  tagList?: string[];
  size?: number | string;
  houseTypeNameSimple?: string;
  solutionGlobalViewURL?: string;
  solutionVideo?: string;
  /** The covers of the panorama and of the video, then the rooms. */
  programImageDtoList?: Picture[];
  apartmentImageList?: { value?: string; copyWriter?: string }[];
  solutionGraphicDesignUrl?: string;
  reformApartmentUrl?: string;
  serviceItemList?: ServiceItem[];
  /** The default selection; the version's changes stand in the room details. */
  spaceDesignList?: Space[];
  roomList?: Room[];
  solutionRoomDetailVoList?: RoomDetail[];
}

/** A design that was made on paper. */
export interface OfflineSolution {
  offlineImgs?: string[];
  offlineDetailListUrls?: string[];
  designPreviewUrl?: string;
  totalPrice?: number;
}

/** The gifts that may be swapped, by space. */
export interface GiftList {
  spaceDesignList?: Space[];
}

export interface SpaceDesigns {
  spaceDesignList?: Space[];
  serviceItemList?: ServiceItem[];
  replaceAbleDto?: GiftList;
  bomReplaceAbleDto?: GiftList;
}

export interface GiftSpace {
  spaceDesignId?: Id;
  softResponseList?: SoftItem[];
}

export interface GiftReplacement {
  totalPriceDiff?: number;
  spaceDesignSelected?: GiftSpace[];
}

export interface OrderedDesign {
  spaceDesignList?: Space[];
  totalPrice?: number;
}

export interface OrderStage {
  /** 14 to 17; 0 until it is loaded. */
  orderStatus?: number;
  /** 161 to 163 under 16, else 0. */
  orderSubStatus?: number;
  isLoan?: boolean;
}

export interface OrderRights {
  gradeId?: number;
  upGradeCouponAmount?: number;
}

export interface SolutionStatusInfo {
  solutionTypeFlag?: number;
  solutionId?: Id;
  solutionVersionId?: string;
}

/** A solution in the list of a house type. */
export interface SolutionOffer {
  solutionId?: Id;
  solutionName?: string;
  solutionPrice?: number;
  solutionStyle?: string;
  headImage?: string;
  customized?: boolean | number;
  decorationType?: number;
  spaceDesignList?: Space[];
}

export interface SolutionOffers {
  solutionEffectInfoList?: SolutionOffer[];
  houseTypeImage?: string;
  /** A designer is making a design for this house. */
  hasTask?: boolean;
}

/** A room with its designs in all solutions of the house type. */
export interface SpaceMark {
  roomId?: Id;
  spaceUsageName?: string;
  /** The room's design in the solution that was asked for. */
  spaceDesignId?: Id;
  spaceDesignList?: Space[];
}
