export interface ContrastFurniture {
  brand?: string;
  itemCount?: number;
  itemSize?: string;
  imgUrl?: string;
}

export interface ContrastRoom {
  roomUsageName?: string;
  roomHeadImgURL?: string;
  roomImgList?: string[];
}

export interface ContrastSpace extends ContrastRoom {
  furnitureClassifyList?: { classTwoName?: string; furnitureList?: ContrastFurniture[] }[];
}

export interface ContrastInfo {
  solutionName?: string;
  solutionHeadImgURL?: string;
  spaceList?: ContrastSpace[];
  tagList?: string[];
  solutionDesignIdea?: string;
  advantage?: string;
}

export interface ContrastInfoRecord {
  contrastInfoList?: ContrastInfo[];
}
