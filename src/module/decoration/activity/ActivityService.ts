import { BaseService, type Id, Service } from '@/services';
import { MainFrameService } from '../mainFrame/MainFrameService';
import { PromotionService } from '../order/promotion/PromotionService';

export interface CardPainting {
  picId?: Id;
  imageUrl?: string;
  imageName?: string;
  author?: string;
  yearStr?: string;
  material?: string;
}

export interface MadeCard {
  cardId?: Id;
  cardImageUrl?: string;
}

/** With the words that the client sent for it. */
export interface WrittenCard extends MadeCard {
  blessingWords: string;
  signature: string;
}

export interface ActivityOrder {
  orderId?: Id;
  state: number;
  /** Added by the client. */
  isSelect?: boolean;
}

export interface ActivityDetail {
  /** `ratioWH` is the width divided by the height. */
  banners?: { imgUrl?: string; ratioWH?: number }[];
  orders?: ActivityOrder[];
}

interface CardText {
  picId?: Id;
  blessingWords: string;
  signature: string;
}

const { activity, promotion } = Service;

export class ActivityService extends BaseService {
  static makeGreetingCard = BaseService.operation(activity.makeGreetingCard.path)<
    CardText & { mobileNum?: string },
    MadeCard
  >();
  static queryGreetingCardById = BaseService.operation(activity.queryGreetingCardById.path)<
    { cardId: Id },
    MadeCard
  >();
  static queryGreetingCardList = BaseService.operation(activity.queryGreetingCardList.path)<
    null,
    { greetingCardList?: CardPainting[] }
  >();
  /** Here `picId` is the id of the made card. */
  static shareGreetingCard = BaseService.operation(activity.shareGreetingCard.path)<
    CardText & { shareResult: number; recordType: number }
  >();
  static queryCardWinningResult = BaseService.operation(activity.queryCardWinningResult.path)<
    null,
    { mobileList?: string[] }
  >();
  static queryEffectiveActivityByAccessTokenAndLocation =
    MainFrameService.queryEffectiveActivityByAccessTokenAndLocation;
  static queryEffectiveActivitiesByOrderId = PromotionService.queryEffectiveActivitiesByOrderId;
  static queryEffectiveActivityById = BaseService.operation(promotion.queryEffectiveActivityById.path)<
    { activityId?: Id; isAvailable?: boolean; isIn?: boolean },
    { activity?: ActivityDetail }
  >();
  static participateActivityByOrderId = BaseService.operation(promotion.participateActivityByOrderId.path)<{
    orderId: Id;
    activityId: Id;
  }>();
}

export class LogService extends BaseService {
  static addLog = BaseService.operation('/log/addLog')<{ mobileNum: string; visitType: number }>();
}

declare global {
  interface ServiceCalls {
    ActivityService: typeof ActivityService;
    LogService: typeof LogService;
  }
}
