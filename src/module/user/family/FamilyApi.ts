import { HttpUtil, type Id } from '@/services';

export const OWNER_TAG = 0;
/** The relation that the owner names freely. */
export const FREE_TAG = 11;

export interface MemberHouse {
  appBuildingName?: string;
  appHouseName?: string;
}

export interface FamilyMember {
  userId?: Id;
  familyId?: Id;
  familyTag?: number;
  tagName?: string;
  familyHeadImg?: string;
  mobile?: string;
  isOneself?: boolean;
  havingHouse?: boolean;
  houseList?: MemberHouse[];
}

export interface FamilyTag {
  key: number;
  value?: string;
  familyHeadImg?: string;
  /** 1: the inviter types the name. */
  canEditTagName?: number;
  /** 1: it has a row from the start; 0: it is one of the other roles. */
  defaultShowFlag?: number;
}

/** With a `userId` it shows a current member, and is neither edited nor sent. */
export interface InvitationRow
  extends Pick<FamilyMember, 'userId' | 'familyId' | 'familyTag' | 'tagName' | 'familyHeadImg' | 'mobile'>,
    Pick<FamilyTag, 'canEditTagName' | 'defaultShowFlag'> {
  isSelected?: boolean;
}

export interface InvitationResult {
  tagName?: string;
  mobile?: string;
  /** False when the number belongs to another family. */
  joinResult?: boolean;
}

export interface FamilyIntroduction {
  backgroundImgUrl?: string;
  titleImgUrl?: string;
  describeImgUrl?: string;
  footerImgUrl?: string;
}

interface OfFamily {
  familyId?: Id;
}

export const FamilyApi = {
  /** `isOneself`: the user owns the family, or has none yet. */
  queryDetail: HttpUtil.operation('/crm/family/queryDetail')<
    null,
    OfFamily & { isOneself?: boolean; familyMemberList?: FamilyMember[] }
  >(),
  queryIntroduce: HttpUtil.operation('/crm/family/queryIntroduce')<null, FamilyIntroduction>(),
  queryFamilyTagList: HttpUtil.operation('/crm/family/queryFamilyTagList')<
    null,
    { defaultHeadImg?: string; familyTagList?: FamilyTag[] }
  >(),
  addMember: HttpUtil.operation('/crm/family/addMember')<
    OfFamily & { familyMemberList: InvitationRow[] },
    InvitationResult[]
  >(),
  exit: HttpUtil.operation('/crm/family/exit')<OfFamily>(),
  removeMember: HttpUtil.operation('/crm/family/removeMember')<OfFamily & { userIdList: Id[] }>(),
  modifyMemberTag: HttpUtil.operation('/crm/family/modifyMemberTag')<
    OfFamily & { userId?: Id; tagName: string }
  >(),
};

declare global {
  interface ServiceCalls {
    FamilyApi: typeof FamilyApi;
  }
}
