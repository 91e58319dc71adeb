import type { Id } from '@/services';

export interface InviteCodeInfo {
  inviteCode?: string;
  /** The user's nickname. */
  name?: string;
  /** Whether the user may invite; `inviteCodeMessage` tells why not. */
  isPersonalAgent?: boolean;
  inviteCodeMessage?: string;
}

export interface Friend {
  name?: string;
  mobileNum?: string | number;
  headImgUrl?: string;
}

export interface InvitedFriend extends Friend {
  userId?: Id;
  registerTime?: string;
  paidTime?: string;
  valid?: boolean;
  /** 2: the payment earns no draws. */
  state?: number;
  /** Draws left. */
  times?: number;
}

/** A red packet, with the friend through whom it was won. */
export interface CashReward extends Friend {
  money?: number;
  state?: number;
  receiveTime?: string;
  msg?: string;
}

export interface InviteTotals {
  inviteTotal?: number;
  paidTotal?: number;
  moneyTotal?: number;
}

export interface InviteInformation extends InviteTotals {
  inviteList?: InvitedFriend[];
  paidList?: InvitedFriend[];
  moneyList?: CashReward[];
}

export interface DrawResult {
  money?: number;
  /** Draws left for this friend. */
  times?: number;
  /** All cash won through this friend. */
  moneyTotal?: number;
}

export interface UserInviteStatus {
  old?: boolean;
  binding?: boolean;
  /** The inviter's number. */
  mobile?: string;
  residueNum?: number;
}

export interface BindResult {
  qualified?: boolean;
  /** The inviter's number. */
  mobile?: string;
  msg?: string;
}

export interface Prize {
  prizeName?: string;
  receiveTime?: string;
  msg?: string;
  type?: number;
}

/** Every invitation page decides the back key itself. */
export interface BackParams {
  backPressed?: () => void;
}
