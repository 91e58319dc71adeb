import type { Id } from '@/services';
import type { SpaceDesign } from '@/services/house/SpaceOffers';
import type { CabinetQueryItem } from '../../custom/types';
import type { AddBag } from './choices';

export interface Scheme {
  programId?: Id;
  orderId?: Id;
  roomId?: Id;
  name?: string;
  style?: string;
  price?: number | string;
  /** Such as "8%". */
  discount?: string;
  discountPrice?: number | string;
  headImgUrl?: string;
  allImages?: string[];
  tagList?: string[];
  category?: string;
  furnitureNum?: number;
}

interface Series {
  seriesId?: Id;
  seriesName?: string;
  programNum?: number;
}

/** A scheme with its series: a row of the list, and the wizard's chosen case. */
export interface CaseEntry extends Series {
  programListModel?: Scheme;
}

export interface SchemeList {
  seriesProgramList?: (Series & { programList?: Scheme[] })[];
  /** 2 when the user may no longer choose. */
  selectLimitFlag?: number;
  hardStandLookFlag?: boolean;
  decorationType?: number;
  solutionMinPrice?: number;
  solutionCount?: number;
  videoList?: { videoUrl?: string; name?: string }[];
}

export interface Furniture {
  skuId?: Id;
  furnitureName?: string;
  brand?: string;
  imgUrl?: string;
  itemSize?: string;
  color?: string;
  itemCount?: number;
  price?: number;
  /** 1 and 4 made to measure, 2 a gift. */
  furnitureType?: number;
  replaceCount?: number;
  lastCategoryName?: string;
  /** 1 a curtain, 102 a custom cabinet. */
  bomFlag?: number;
  guiBomQueryList?: CabinetQueryItem[];
  roomHeadImage?: string;
}

export interface FurnishedSpace {
  spaceName?: string;
  furnitureNum?: number;
  furnitureList?: Furniture[];
  giftList?: Furniture[];
}

export interface SchemeSpace extends FurnishedSpace {
  roomId?: Id;
  spaceImgList?: string[];
  /** The chosen design, in a free combination. */
  spaceProgram?: SpaceDesign;
}

export interface Designer {
  designerId?: Id;
  designerName?: string;
  /** Joined with "、". */
  designerLables?: string;
  headImgUrl?: string;
  /** Comes as a list; the wizard stores it joined with "、". */
  roomList?: string[] | string;
}

export interface DesignerDetail extends Omit<Designer, 'roomList'> {
  designerDescs?: string[];
  desingerBackImage?: string;
  dnaCountSize?: number;
  tradeCountSize?: number;
  dnaList?: DesignerWork[];
}

export interface DesignerWork {
  dnaId?: Id;
  headImgUrl?: string;
  style?: string;
  name?: string;
  commentNum?: number;
  favoriteNum?: number;
  praise?: string;
}

/** An upgrade or add-on package of an ordered scheme. */
export interface OrderedOption {
  productImage?: string;
  categoryName?: string | null;
  productName?: string;
}

export interface SchemeDetail {
  programId?: Id;
  name?: string;
  styleName?: string;
  seriesId?: Id;
  seriesName?: string;
  price?: number;
  /** "纯软装" means soft furnishing only. */
  category?: string;
  houseTypeName?: string;
  houseArea?: string;
  housePattern?: string;
  replaceRoomCount?: number;
  replaceRoomPraise?: string;
  /** Names the spaces whose furniture can be replaced. */
  replaceFruniturePraise?: string;
  solutionGraphicDesignUrl?: string;
  advantage?: string;
  tagList?: string[];
  solutionDesignIdea?: string;
  designerList?: Designer[];
  spaceList?: SchemeSpace[];
  spaceDesignList?: object[];
  upgradeInfos?: OrderedOption[];
  noUpgradeInfos?: OrderedOption[];
  upgradeInfosForChoice?: OrderedOption[];
  addBagInfo?: AddBag[];
}

export interface SpaceDetail extends FurnishedSpace {
  programName?: string;
  spaceCategory?: string;
  styleName?: string;
  seriesName?: string;
  spacePrice?: number;
  discount?: string;
  designerList?: Designer[];
  /** The kind of space: 1 living room, 2 dining room, 3 master bedroom, 4 secondary bedroom. */
  spaceId?: Id;
  spaceImageList?: { spaceImageUrl?: string; aspectRatio?: number }[];
  spaceDesc?: string;
}

export interface HardStandardSpace {
  spaceName?: string;
  itemList?: { subjectName?: string; material?: string }[];
}

export interface CustomerInfo {
  adviserMobileNum?: string;
  adviserMobileName?: string;
  customerHouseId?: Id;
  buildingName?: string;
  houseName?: string;
}
