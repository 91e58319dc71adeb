import { Toast } from 'dovra-design';
import { log } from 'pre_box';
import type { ChangingPage } from '@/component/page';
import { toastRefusal } from '@/component/toast/toastRefusal';
import { ask, type Envelope, type Id, readBaseRequest } from '@/services';
import { GreetingCardConst } from '../greetingCard/GreetingCardConst';
import type { Activity } from '../order/promotion/Promotion';
import {
  type ActivityDetail,
  type ActivityOrder,
  ActivityService,
  type CardPainting,
  LogService,
  type MadeCard,
} from './ActivityService';

export interface CardListState {
  data: CardPainting[];
  /** The winners' phone numbers. */
  mobileList: string[];
  /** The card of a shared link. */
  greetingCardInfo?: MadeCard;
}

export interface ActivityListState {
  showLoading: boolean;
  activities?: Activity[];
  availableActivityList?: Activity[];
  inActivityList?: Activity[];
}

export interface ActivityDetailState {
  showLoading: boolean;
  activity?: ActivityDetail;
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

function endLoading(page: ChangingPage<{ showLoading: boolean }>, message?: string) {
  if (message && page.scope.isOpen) Toast.info(message, 1000);
  page.setState({ showLoading: false });
}

function showActivities(
  page: ChangingPage<ActivityListState>,
  { code, obj }: Envelope<{ activities?: Activity[] }>,
) {
  if (code !== 1) return endLoading(page);
  const activities = obj?.activities?.filter(Boolean);
  if (!activities) return endLoading(page, LOAD_FAILED);
  const inActivityList = activities.filter(({ isIn }) => isIn);
  page.setState({ activities, availableActivityList: activities, inActivityList, showLoading: false });
}

/** The most advanced order comes first, and is selected. */
const rankOrders = (orders: ActivityOrder[]) =>
  orders
    .filter(Boolean)
    .sort((one, other) => other.state - one.state)
    .map((order, index) => ({ ...order, isSelect: index === 0 }));

/** The operations of the greeting-card campaign and of the marketing activities. */
export class ActivityAction {
  static queryGreetingCardList(page: ChangingPage<CardListState>): void {
    ActivityService.queryGreetingCardList(page, null, ({ obj }) => {
      if (obj?.greetingCardList?.length) page.setState({ data: obj.greetingCardList.filter(Boolean) });
    });
  }

  static queryCardWinningResult(page: ChangingPage<CardListState>): void {
    ActivityService.queryCardWinningResult(page, null, ({ obj }) => {
      if (obj?.mobileList?.length) page.setState({ mobileList: obj.mobileList.filter(Boolean) });
    });
  }

  static queryGreetingCardById(page: ChangingPage<CardListState>, cardId: Id): void {
    ActivityService.queryGreetingCardById(page, { cardId }, ({ obj }) =>
      page.setState({ greetingCardInfo: obj ?? undefined }),
    );
  }

  static makeGreetingCard(
    page: MakingPage,
    picId: Id | undefined,
    blessingWords: string,
    signature: string,
    onMade: (card: MadeCard) => void,
    mobileNum?: string,
  ): Promise<void> {
    const body = { picId, blessingWords, signature, mobileNum: mobileNum || undefined };
    return page.scope.write(() => ask(ActivityService.makeGreetingCard, body), {
      onBusy: (isBusy) => page.updateLoadingStatus(isBusy),
      onSuccess(card) {
        Object.assign(GreetingCardConst, { picId, blessingWords, signature });
        onMade(card);
      },
    });
  }

  /** Enters the user in the lottery. */
  static shareGreetingCard({ cardId }: MadeCard, recordType: number): void {
    const { blessingWords, signature } = GreetingCardConst;
    ActivityService.shareGreetingCard(null, {
      picId: cardId,
      blessingWords,
      signature,
      shareResult: 0,
      recordType,
    });
  }

  /** After a failure the visitor can simply press again. */
  static addLog(page: ScopedPage, mobileNum: string, onLogged: () => void): Promise<void> {
    const body = { mobileNum, visitType: LOTTERY_VISIT };
    return page.scope.write(() => ask(LogService.addLog, body, { mayBeEmpty: true }), {
      onSuccess: onLogged,
      onError: log,
    });
  }

  static async queryEffectiveActivityByAccessTokenAndLocation(
    page: ChangingPage<ActivityListState>,
  ): Promise<void> {
    const base = await readBaseRequest().catch(() => null);
    if (!base) return endLoading(page, LOAD_FAILED);
    if (!base.location) return endLoading(page, '获取定位信息失败，请检查位置设置');
    showActivities(page, await ActivityService.queryEffectiveActivityByAccessTokenAndLocation.send(null));
  }

  static async queryEffectiveActivitiesByOrderId(
    page: ChangingPage<ActivityListState>,
    orderId: Id,
  ): Promise<void> {
    showActivities(page, await ActivityService.queryEffectiveActivitiesByOrderId.send({ orderId }));
  }

  static async queryEffectiveActivityById(
    page: ChangingPage<ActivityDetailState>,
    activityId?: Id,
    isAvailable?: boolean,
    isIn?: boolean,
  ): Promise<void> {
    const { code, obj } = await ActivityService.queryEffectiveActivityById.send({
      activityId,
      isAvailable,
      isIn,
    });
    if (code !== 1) return endLoading(page);
    if (!obj?.activity) return endLoading(page, LOAD_FAILED);
    page.setState({
      activity: { ...obj.activity, orders: rankOrders(obj.activity.orders ?? []) },
      showLoading: false,
    });
  }

  static participateActivityByOrderId(page: JoiningPage, orderId: Id, activityId: Id): Promise<void> {
    return page.scope.write(
      () => ask(ActivityService.participateActivityByOrderId, { orderId, activityId }, { mayBeEmpty: true }),
      {
        onBusy: (isBusy) => page.updateLoadingStatus(isBusy),
        onSuccess: () => page.successFun(),
        onError: (error) => toastRefusal(error, 1000),
      },
    );
  }
}
