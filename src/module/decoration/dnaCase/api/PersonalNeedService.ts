import { BaseService, type Id } from '@/services';

const { operation } = BaseService;

/** What an owner who likes none of the schemes asks a designer for. */
export interface PersonalDemand {
  userTags?: string[];
  hardQuality?: string;
  budget?: string;
  remark?: string;
  artisticList?: { artistic?: string }[];
}

export interface SampleDesign {
  dnaId?: Id;
  name?: string;
  /** Its style. */
  artistic?: string;
  headImgUrl?: string;
}

export class PersonalNeedService extends BaseService {
  static queryPersonalTagList = operation('/personalneed/queryPersonalTagList')<
    object | null,
    { tagList?: string[] }
  >();
  /** True while the order may still submit a demand. */
  static checkUserDemond = operation('/personalneed/checkUserDemond')<{ orderId?: Id }, boolean>();
  static commitDesignDemand = operation('/personalneed/commitDesignDemand')<
    PersonalDemand & { orderId?: Id },
    boolean
  >();
  static queryDesignDemond = operation('/personalneed/queryDesignDemond')<{ orderId?: Id }, PersonalDemand>();
  static randomQueryDna = operation('/personalneed/randomQueryDna')<null, { dnaList?: SampleDesign[] }>();
}

declare global {
  interface ServiceCalls {
    PersonalNeedService: typeof PersonalNeedService;
  }
}
