import { BaseService, type Id } from '@/services';
import { MainFrameService } from '../mainFrame/MainFrameService';
import type {
  BindResult,
  DrawResult,
  InviteCodeInfo,
  InviteInformation,
  Prize,
  UserInviteStatus,
} from './Invitation';

interface BindBody {
  inviteCode: string;
  mobileNum?: string | null;
  /** The last three come from the web page, whose visitor proves their number by SMS. */
  smsCode?: string;
  inviterMobile?: string;
  accessToken?: string;
}

type OwnToken = { accessToken?: string } | null;

export class InviteService extends BaseService {
  static bindInviteCode = BaseService.operation('/toc/bindInviteCodeAndUser')<BindBody, BindResult>();
  static getInviteInformation = BaseService.operation('/toc/getInviteInformation')<null, InviteInformation>();
  static doOldUserLuckyDraw = BaseService.operation('/toc/doOldUserLuckyDraw')<
    { inviterUserId?: Id },
    DrawResult
  >();
  static getInviteCode = BaseService.operation('/toc/getInviteCode')<null, InviteCodeInfo>();
  static getWelfareList = BaseService.operation('/toc/getPrizesInformation')<
    OwnToken,
    { prizeDtoList?: Prize[] }
  >();
  static getLuckDrawOrNotInformation = MainFrameService.getLuckDrawOrNotInformation;
  static sendSMS = MainFrameService.sendSmsCode;
  static queryIsOldOrNew = BaseService.operation('/toc/queryCurrentUserIsOldOrNew')<null, UserInviteStatus>();
  static queryCurrentUserIsOldOrNew = InviteService.queryIsOldOrNew;
}

declare global {
  interface ServiceCalls {
    InviteService: typeof InviteService;
  }
}
