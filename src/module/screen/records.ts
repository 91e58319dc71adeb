import type { Id } from '@/services';

export interface ScreenMember {
  mobile?: string;
  userNikeName?: string;
  userId: Id;
  bindId: Id;
  bindState?: number;
}

/** One of the user's screens. */
export interface Screen {
  facilityId: Id;
  macId: string;
  productId?: string;
  facilityName?: string;
  /** 1 online. */
  facilityState?: number;
  /** 1 approved, 2 under review. */
  bindState?: number;
  /** 1 administrator, 0 member. */
  bindType?: number;
  userNikeName?: string;
  bindTime?: string;
  bindUserVoList?: ScreenMember[];
}

export interface Sized {
  width?: number;
  height?: number;
}

export interface Painting extends Sized {
  artId: Id;
  artName?: string;
  artImage?: string;
  /** 0 free, 1 paid. */
  artType?: number;
  /** 1 on sale, 0 taken off sale, any other value deleted. */
  sellState?: number;
  artPrice?: number | string;
  browseCount?: number;
  artist?: string;
  artTagView?: string;
}

export interface PurchasedPainting extends Painting {
  /** 0: the purchase never ends. */
  artDeadline?: number;
  artExpirationTime?: string;
  overdue?: boolean;
}

export interface Album {
  groupId: Id;
  groupName?: string;
  groupImage?: string;
  groupAuthor?: string;
  groupTagView?: string;
  groupIntro?: string;
  /** HTML. */
  groupDescription?: string;
  artTotal?: number;
}

export interface PaintingDetail {
  resourceDetail?: Painting;
  isCollect?: boolean;
  buy?: boolean;
  guessScreenSimpleList?: Painting[];
  sendCount?: number;
  interpretation?: string;
  album?: Album;
  notice?: string;
}

export interface PlayingImage extends Sized {
  imgId: Id;
  imgUrl?: string;
}

/** A screen's settings, as JSON texts. */
export interface DeviceProperties {
  loopSetting?: string;
  time?: string;
  light?: string;
  horizontal?: string;
}

export interface PowerSchedule {
  /** 0 every day, 1 weekend, any other value working days. */
  type: number;
  startHour: number;
  startMin: number;
  endHour: number;
  endMin: number;
  isOpen?: boolean | number;
}

export interface PushResults {
  /** One entry a screen; `pushResult` 0 means that it is offline. */
  resultDateList?: { pushResult?: number }[];
}
