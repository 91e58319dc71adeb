import { log } from 'pre_box';
import type { ChangingPage } from '@/component/page';
import { ask, type Id, listOf, orNone, readBaseRequest, ServiceError } from '@/services';
import type { Activity } from '../order/promotion/Promotion';
import { holdPayment } from '../pay/paymentHold';
import {
  type ActivityDetail,
  type ActivityOrder,
  ActivityService,
  type CardPainting,
  LogService,
  type MadeCard,
  type WrittenCard,
} from './ActivityService';

export interface CardListState {
  data: CardPainting[];
  /** The winners' phone numbers. */
  mobileList: string[];
  /** The card of a shared link. */
  greetingCardInfo?: MadeCard;
}

type ScopedPage = Pick<ChangingPage<object>, 'scope'>;

interface MakingPage extends ScopedPage {
  updateLoadingStatus(isLoading: boolean): void;
}

export interface JoiningPage extends MakingPage {
  successFun(): void;
}

const LOAD_FAILED = '数据获取失败，请重试';
const LOTTERY_VISIT = 10;

const refusal = (msg: string) => new ServiceError({ code: 0, ext: { msg } }, msg);

function activitiesOf({ activities }: { activities?: Activity[] }): Activity[] {
  if (!activities) throw refusal(LOAD_FAILED);
  return listOf(activities);
}

/** The most advanced order comes first, and is selected. */
const rankOrders = (orders: ActivityOrder[]) =>
  orders
    .filter(Boolean)
    .sort((one, other) => other.state - one.state)
    .map((order, index) => ({ ...order, isSelect: index === 0 }));

/**
 * The operations of the greeting-card campaign and of the marketing activities. The first three reject when they fail.
 */
export class ActivityAction {
  static async queryGreetingCardList(page: ChangingPage<CardListState>): Promise<void> {
    const cards = await ask(ActivityService.queryGreetingCardList, null, { mayBeEmpty: true });
    if (cards?.greetingCardList?.length) page.setState({ data: cards.greetingCardList.filter(Boolean) });
  }

  static async queryCardWinningResult(page: ChangingPage<CardListState>): Promise<void> {
    const winners = await ask(ActivityService.queryCardWinningResult, null, { mayBeEmpty: true });
    if (winners?.mobileList?.length) page.setState({ mobileList: winners.mobileList.filter(Boolean) });
  }

  static async queryGreetingCardById(page: ChangingPage<CardListState>, cardId: Id): Promise<void> {
    const greetingCardInfo = await ask(
      ActivityService.queryGreetingCardById,
      { cardId },
      { mayBeEmpty: true },
    );
    page.setState({ greetingCardInfo });
  }

  static makeGreetingCard(
    page: MakingPage,
    picId: Id | undefined,
    blessingWords: string,
    signature: string,
    onMade: (card: WrittenCard) => void,
    mobileNum?: string,
  ): Promise<void> {
    const body = { picId, blessingWords, signature, mobileNum: mobileNum || undefined };
    return page.scope.write(() => ask(ActivityService.makeGreetingCard, body), {
      // A card counts only once it is sent.
      once: false,
      onBusy: (isBusy) => page.updateLoadingStatus(isBusy),
      onSuccess: (card) => onMade({ ...card, blessingWords, signature }),
    });
  }

  /** Enters the user in the lottery. */
  static shareGreetingCard(
    { scope }: ScopedPage,
    { cardId, blessingWords, signature }: WrittenCard,
    recordType: number,
  ): Promise<void> {
    const body = { picId: cardId, blessingWords, signature, shareResult: 0, recordType };
    return scope.write(() => ask(ActivityService.shareGreetingCard, body, { mayBeEmpty: true }), {
      once: false,
      key: `share ${recordType}`,
      onError: log,
    });
  }

  /** After a failure the visitor can simply press again. */
  static addLog(page: ScopedPage, mobileNum: string, onLogged: () => void): Promise<void> {
    const body = { mobileNum, visitType: LOTTERY_VISIT };
    return page.scope.write(() => ask(LogService.addLog, body, { mayBeEmpty: true }), {
      once: false,
      onSuccess: onLogged,
    });
  }

  static async queryEffectiveActivityByAccessTokenAndLocation(): Promise<Activity[]> {
    const base = await readBaseRequest().catch(() => null);
    if (!base) throw refusal(LOAD_FAILED);
    if (!base.location) throw refusal('获取定位信息失败，请检查位置设置');
    return activitiesOf(
      await orNone(ask(ActivityService.queryEffectiveActivityByAccessTokenAndLocation, null), {}),
    );
  }

  static queryEffectiveActivitiesByOrderId = async (orderId: Id): Promise<Activity[]> =>
    activitiesOf(await orNone(ask(ActivityService.queryEffectiveActivitiesByOrderId, { orderId }), {}));

  static async queryEffectiveActivityById(
    activityId?: Id,
    isAvailable?: boolean,
    isIn?: boolean,
  ): Promise<ActivityDetail> {
    const body = { activityId, isAvailable, isIn };
    const { activity } = await ask(ActivityService.queryEffectiveActivityById, body);
    if (!activity) throw refusal(LOAD_FAILED);
    return { ...activity, orders: rankOrders(activity.orders ?? []) };
  }

  static participateActivityByOrderId(page: JoiningPage, orderId: Id, activityId: Id): Promise<void> {
    const join = () =>
      ask(ActivityService.participateActivityByOrderId, { orderId, activityId }, { mayBeEmpty: true });
    const write = page.scope.write(join, {
      once: `join activity ${activityId} ${orderId}`,
      onBusy: (isBusy) => page.updateLoadingStatus(isBusy),
      onSuccess: () => page.successFun(),
    });
    return holdPayment(orderId, write);
  }
}
