/*
 * Declares the requests of the home as static fields, each with the names of its service and
 * operation and the types of its request and answer. Calls that make sense only for a logged-in
 * owner are wrapped in `whileLoggedIn`, which fetches the token first. Such a call can end without
 * sending anything, and then none of its callbacks is called, so a caller must not wait for them.
 */
import { phoneOS } from '@kelvra/platform';
import { BaseService, FunNativeUtils, type ServiceCall } from '@/services';
import type { HouseInfo, Id } from '../house/HouseInfo';
import { HouseInfoService } from '../house/HouseInfoService';
import type { AboutUsInfo, NodeData, UserComment } from './MainFrame';
import type { SoftDetail } from './softList';

/**
 * The id may be null or missing, so a home without an order can pass its state as it is.
 */
interface OfOrder {
  orderId?: Id | null;
}

/** The rights window speaks of the order's number and its member grade. */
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

/**
 * Returns a call with the same signature that first waits for the token. The token only decides
 * whether to send: it isn't added to the request. Another way to fetch it can be given as the
 * second argument.
 */
const whileLoggedIn =
  <Params extends object, Payload>(
    call: ServiceCall<Params, Payload>,
    fetchToken: (callback: (token: string) => void) => void = FunNativeUtils.fetchToken,
  ): ServiceCall<Params, Payload> =>
  (...request) =>
    fetchToken((token) => {
      // The arguments are those of the original call. If it was made for order 5, it still asks
      // about order 5, even when the page has selected another order while the token was on its
      // way.
      if (token) call(...request);
    });

/**
 * Kept outside the class so that `getUnhandledTimeChange` can put its own check in front and
 * borrow the type.
 */
const queryTimeChange = whileLoggedIn(
  BaseService.operation<OfOrder, TimeChange>('owner/v5', 'getUnhandledTimeChange'),
);

/** The requests of the decoration home, some of which other pages make too. */
export class MainFrameService extends BaseService {
  static loadMainFrame = BaseService.operation<OfOrder, NodeData>('homePage/v510', 'mainFrame');
  static loadAboutUs = BaseService.operation<object, AboutUsInfo>('homePage/v5', 'aboutUs');
  static queryUserComment = BaseService.operation<
    { pageSize: number; pageNo: number },
    { list?: UserComment[]; totalPages: number; pageNo: number }
  >('homePage/v5', 'queryUserComment');
  /**
   * The literal type lets callers send no `type` but 2.
   */
  static loadHouseInfo = BaseService.operation<{ type: 2 }, { houseList?: HouseInfo[] }>(
    'productprogram',
    'queryUserHouseList',
  );
  static queryEffectiveActivityByAccessTokenAndLocation = BaseService.operation<
    object,
    { activities?: object[] }
  >('promotion', 'queryEffectiveActivityByAccessTokenAndLocation');

  static querySoftAndHardListById = BaseService.operation('programOrder', 'querySoftAndHardListById');
  /**
   * `isValetOrder` travels as 0 or 1, so a caller that holds a boolean has to convert it.
   */
  static querySoftListByOrderId = BaseService.operation<
    OfOrder & { isValetOrder: 0 | 1 },
    { orderSoftDetailResultDto?: SoftDetail | null; softTotal?: number; softFinishNum?: number }
  >('programOrder', 'querySoftListByOrderId');
  /**
   * The operation's name needn't match the field's: here it is `createFamilyOrder`, in the next
   * one `deleteSolutionCraft`. Renaming a field leaves the request as it is.
   */
  static createOrder = BaseService.operation('programOrder/v5', 'createFamilyOrder');
  static deleteSolutionDraft = BaseService.operation('programOrder/v5', 'deleteSolutionCraft');

  /** Asks nothing without an order, and for visitors. */
  static getUnhandledTimeChange: typeof queryTimeChange = (page, params, ...callbacks) => {
    // Checked before the token is fetched, so a call with a null, missing or zero id ends at once,
    // without a callback.
    if (params?.orderId) queryTimeChange(page, params, ...callbacks);
  };
  static confirmTimeChange = BaseService.operation<OfOrder>('owner/v5', 'confirmTimeChange');

  /**
   * The answer has the fields of the request again, next to `popupFlag`, so it can name an order
   * and a grade itself.
   */
  static judgeOrderRightPopup = BaseService.operation<OrderGrade, OrderGrade & { popupFlag?: number }>(
    'right',
    'judgeOrderRightPopup',
  );
  /**
   * Names the order by `orderNum`, not by the `orderId` of `OfOrder`. The platform is asked at
   * each call, since the function that fetches the token runs only then.
   */
  static getRightMine = whileLoggedIn(
    BaseService.operation<Pick<OrderGrade, 'orderNum'>, OwnRights>('right', 'mine'),
    // On iOS the usual way may lead a visitor to the log-in page.
    (callback) =>
      phoneOS() === 'ios'
        ? FunNativeUtils.fetchTokenNoJumpIOS(callback)
        : FunNativeUtils.fetchToken(callback),
  );
  static judgeRightPopup = BaseService.operation<OrderGrade, { popupFlag?: number }>(
    'popup',
    'judgeRightPopup',
  );
  static cancelRightPopup = BaseService.operation<OrderGrade>('popup', 'cancelRightPopup');
  static getValidVoucher = BaseService.operation<object, Voucher>('doz', 'getValidVoucher');

  /**
   * The same function under a second name, so a change in `HouseInfoService` holds here too. It is
   * read while this class is being set up, so that module must have loaded by then.
   */
  static queryQuestionAnwserDetail = HouseInfoService.queryQuestionAnwserDetail;
  static queryDesignDemandInfo = BaseService.operation('designDemand', 'queryDesignDemandInfo');
  static sendSmsCode = BaseService.operation('account', 'sendlogsms');
  static affirmDesignDemand = BaseService.operation('designDemand', 'affirmDesignDemand');
  static getLuckDrawOrNotInformation = BaseService.operation('toc', 'getLuckDrawOrNotInformation');
  /**
   * The types demand `comment` and `confirm` in every call, while the order's id may be missing.
   */
  static deliveryFinalCheck = BaseService.operation<OfOrder & { comment: string; confirm: 0 | 1 }>(
    'delivery',
    'finalCheck',
  );
}
