import { phoneOS } from '@kelvra/platform';
import { BaseService, FunNativeUtils, type ServiceCall } from '@/services';
import { queryUserHouseList } from '@/services/house/queryUserHouseList';
import { DeliveryService } from '../construction/DeliveryService';
import type { OrderBody } from '../decorationHome/OrderBody';
import type { Id } from '../house/HouseInfo';
import { HouseInfoService } from '../house/HouseInfoService';
import { FamilyOrderService } from '../order/FamilyOrderService';
import type { Activity } from '../order/promotion/Promotion';
import { RightsService } from '../rights/RightsService';
import type { AnsweredQuestion } from '../submitDesign/record/StyleRecord';
import type { AboutUsInfo, MainFrame, NodeData, UserComment } from './MainFrame';
import type { SoftDetail } from './softList';

interface OfOrder {
  orderId?: Id | null;
}

/** The order number and member grade for the rights dialog. */
export interface OrderGrade {
  orderNum?: Id | null;
  gradeId?: number | null;
}

/** Construction dates that have moved and wait for the owner's word. */
export interface TimeChange {
  itemList?: { name?: string; before?: string; after?: string }[];
}

/** `consumeStatus` 2 to 4: the right is being used, or has been. */
export interface OwnRights {
  gradeId?: number;
  gradeName?: string;
  loan?: { consumeStatus?: number } | null;
  cash?: { consumeStatus?: number } | null;
}

export interface Voucher {
  voucherName?: string;
  amount?: number;
  expireDate?: string;
}

const whileLoggedIn =
  <Params extends object, Payload>(
    call: ServiceCall<Params, Payload>,
    fetchToken: (callback: (token: string) => void) => void = FunNativeUtils.fetchToken,
  ): ServiceCall<Params, Payload> =>
  (...request) =>
    fetchToken((token) => {
      if (token) call(...request);
    });

const timeChange = BaseService.operation('/owner/v5/getUnhandledTimeChange')<OfOrder, TimeChange>();
const rightMine = RightsService.mine;
const queryTimeChange = whileLoggedIn(timeChange);

/** The requests of the decoration home, some of which other pages make too. */
export class MainFrameService extends BaseService {
  static queryFrame = BaseService.operation('/mainPage/v530/mainFrame')<
    OfOrder & { version: 2 },
    MainFrame
  >();
  /** The same for the timeline of ten nodes. */
  static loadMainFrame = BaseService.operation('/homePage/v510/mainFrame')<OfOrder, NodeData>();
  static loadAboutUs = BaseService.operation('/homePage/v5/aboutUs')<OfOrder, AboutUsInfo>();
  static queryUserComment = BaseService.operation('/homePage/v5/queryUserComment')<
    { pageSize: number; pageNo: number },
    { list?: UserComment[]; totalPages: number; pageNo: number }
  >();
  static loadHouseInfo = queryUserHouseList;
  static queryEffectiveActivityByAccessTokenAndLocation = BaseService.operation(
    '/promotion/queryEffectiveActivityByAccessTokenAndLocation',
  )<null, { activities?: Activity[] }>();

  static querySoftAndHardListById = FamilyOrderService.querySoftAndHardListById;
  static querySoftListByOrderId = BaseService.operation('/programOrder/querySoftListByOrderId')<
    OfOrder & { isValetOrder: 0 | 1 },
    { orderSoftDetailResultDto?: SoftDetail | null; softTotal?: number; softFinishNum?: number }
  >();
  static createOrder = BaseService.operation('/programOrder/v5/createFamilyOrder')<OrderBody>();
  static deleteSolutionDraft = BaseService.operation('/programOrder/v5/deleteSolutionCraft')<OfOrder>();

  /** Sends no request without an order, or for visitors. */
  static getUnhandledTimeChange: typeof queryTimeChange = (page, params, ...callbacks) => {
    if (params.orderId) queryTimeChange(page, params, ...callbacks);
  };
  static confirmTimeChange = BaseService.operation('/owner/v5/confirmTimeChange')<OfOrder>();

  static judgeOrderRightPopup = BaseService.operation('/right/judgeOrderRightPopup')<
    OrderGrade,
    OrderGrade & { popupFlag?: number }
  >();
  static getRightMine = whileLoggedIn(
    rightMine,
    // On iOS the usual way may lead a visitor to the log-in page.
    (callback) =>
      phoneOS() === 'ios'
        ? FunNativeUtils.fetchTokenNoJumpIOS(callback)
        : FunNativeUtils.fetchToken(callback),
  );
  static judgeRightPopup = BaseService.operation('/popup/judgeRightPopup')<
    OrderGrade,
    { popupFlag?: number }
  >();
  static cancelRightPopup = BaseService.operation('/popup/cancelRightPopup')<OrderGrade>();
  static getValidVoucher = BaseService.operation('/doz/getValidVoucher')<null, Voucher>();

  static queryQuestionAnwserDetail = HouseInfoService.queryQuestionAnwserDetail;
  static queryDesignDemandInfo = BaseService.operation('/designDemand/queryDesignDemandInfo')<
    OfOrder,
    { styleQuestionList?: AnsweredQuestion[]; mobileNum?: string; taskStatus?: number }
  >();
  static sendSmsCode = BaseService.operation('/account/sendlogsms')<{
    accessToken?: string;
    mobile: string;
    smsType: 1 | 2 | 3;
  }>();
  static affirmDesignDemand = BaseService.operation('/designDemand/affirmDesignDemand')<{
    authCode: string;
    designDemandId: Id;
    mobile: string;
    orderId: Id;
    userId: Id;
  }>();
  static getLuckDrawOrNotInformation = BaseService.operation('/toc/getLuckDrawOrNotInformation')<
    { accessToken?: string } | null,
    { times?: number }
  >();
  static deliveryFinalCheck = DeliveryService.finalCheck;
}

declare global {
  interface ServiceCalls {
    MainFrameService: typeof MainFrameService;
    getUnhandledTimeChange: typeof timeChange;
    getRightMine: typeof rightMine;
  }
}
