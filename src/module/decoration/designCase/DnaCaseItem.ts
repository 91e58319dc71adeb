/** One package of a case: 1 hard decoration (priced by m²), 2 custom furniture, 3 loose furniture, 4 appliances. */
export interface CasePackage {
  setType?: number;
  setPrice?: number | string;
}

/** A design case ("DNA") as every list gets it. */
export interface DnaCaseItem {
  /** Called `dnaId` once the case is chosen. */
  productId: number;
  name?: string;
  style?: string;
  praise?: string;
  headImgUrl?: string;
  /** The first picture of each room, so its positions are those of the atlas's room tabs. */
  headImageList?: string[];
  hasVideo?: boolean;
  dnaVideo?: string;
  support3D?: boolean;
  dnaGlobalViewUrl?: string;
  solutionTag?: string[];
  orderCount?: number;
  /** The case only resembles what was asked for. */
  similarityDna?: boolean;
  roomHeadImageList?: { roomUsageId: number; roomUsageName: string; backgroundImage: string }[];
  setList?: CasePackage[];
  /** In the list of a single room. */
  dnaRoomId?: number;
  userCollect?: boolean;
  favoriteNum?: number;
  commentNum?: number;
  visitNum?: number;
}

export interface CasePage {
  productList?: DnaCaseItem[];
  totalPage?: number;
  totalCount?: number;
  pageNo?: number;
}

export interface DnaDetail {
  dnaId: number;
  name?: string;
  headImgUrl?: string;
  headImgWidth?: number;
  headImgHeight?: number;
  headImgList?: string[];
  dnaVideoUrl?: string;
  vrLinkUrl?: string;
  imgList?: { imgUrl: string; roomName?: string; roomPraise?: string }[];
  lightPoint?: { pointList?: { skipUrl?: string }[] };
  /** The description of a single room. */
  idea?: string;
}
