/** An entry of the personal centre, or a group of them. */
export interface MenuNode {
  /** Corner marks name the entry by it. */
  id: number;
  icon: string | null;
  openUrl: string | null;
  copyWriter: string | null;
  /** 3 for a group, 2 for an entry. */
  type: number;
  clientNodes: MenuNode[] | null;
  key: string;
  /** 3 when only a logged-in user may open it. */
  mustLogin: number;
  /** Of the family entry: the user's family, if there is one. */
  familyId?: number;
  /** Of the rights entry: the rights version of the user's only order. */
  onlyRightsVersion?: number;
}

export interface PersonalCenter {
  /** The entries in the header of the mine page. */
  userCenter: MenuNode;
  brands: MenuNode;
  /** Groups below the header. */
  functions: MenuNode;
  topMenu?: MenuNode;
}

/** A short word at the corner of an entry, by the entry's id. */
export interface CornerMark {
  id: number;
  cornerMark: string;
}

export interface MarkData {
  resourceList?: CornerMark[];
  /** The balance of points. */
  kelIntegral?: number;
  userNickName?: string;
}

/** What the service repairs for the user. */
export interface MaintainInfo {
  maintainList?: { afterExpiryDate?: boolean }[];
}

/** The member's record, which the host keeps. */
export interface MemberInfo {
  userId?: number;
  nickName?: string;
  avatar?: string;
  mobile?: string;
}
