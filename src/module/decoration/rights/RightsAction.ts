import { Toast } from 'dovra-design';
import type { Navigation } from 'pre_box';
import { StoredFlags } from '@/component/common/storage/StoredFlags';
import { type ChangingPage, loadingToast, type PageScope } from '@/component/page';
import {
  ask,
  type Call,
  failText,
  type HouseInfo,
  type Id,
  listOf,
  orNone,
  ServiceError,
  sameId,
} from '@/services';
import { refreshHome } from '@/services/host/refreshHome';
import { ProductOrderService } from '../order/ProductOrderService';
import { holdPayment } from '../pay/paymentHold';
import { conditionText, gradeLook, timeCompare } from './grades';
import type { Classification, GradeRights, MineRightsInfo, RightsRuleInfo, SingleClassify } from './Rights';
import { RightsGrade } from './RightsConst';
import { type ClassificationParams, RightsService } from './RightsService';

/** A page of which an operation reads and writes only these fields. */
interface RightsPage<State> {
  readonly scope: PageScope;
  readonly state: Readonly<Partial<State>>;
  setState(update: <Own extends State>(state: Own) => Own): void;
}

const change = <State>(page: RightsPage<State>, values: NoInfer<Partial<State>>) =>
  page.setState((state) => ({ ...state, ...values }));

type Loading<State> = RightsPage<State & { showLoading: boolean }>;

interface CardState {
  bankName?: string;
  cardNumber?: string;
  userName?: string;
  userBindCardApiIsSuccess: boolean;
}

export interface MineRightsState extends CardState {
  data?: MineRightsInfo;
  nowClickGrade?: number;
  licenseCode?: number;
  showEmpty: boolean;
}

export const isUsable = (orderId?: Id | null): orderId is Id => Boolean(orderId) && String(orderId) !== '-1';

/** Resolves with nothing when the call fails or the page has closed. */
async function load<Params, Payload>(
  { scope }: { scope: PageScope },
  call: Call<Params, Payload>,
  params: NoInfer<Params>,
): Promise<Payload | undefined> {
  const payload = await ask(call, params).catch(() => undefined);
  return scope.isOpen ? payload : undefined;
}

/** The next grade that the order can still reach in time, else its own. */
function firstGrade(rights: MineRightsInfo): number {
  const { gradeId = RightsGrade.NORMAL, currentTime, nodeDtoList } = rights;
  const next = nodeDtoList?.findIndex(
    (node, grade) => grade > gradeId && !timeCompare(currentTime, node?.getCurrentNodeTimeStr),
  );
  return gradeId < RightsGrade.DIAMONDS && next !== undefined && next >= 0 ? next : gradeId;
}

/** The looks of the member grades, and the requests of the rights pages, which resolve with false when they failed. */
export class RightsAction {
  static getOrderGradeIcon = (grade: unknown) => gradeLook(grade).icon;
  static getOrderGradeBackgroundCard = (grade: unknown) => gradeLook(grade).card;
  static getOrderGradeTxt = (grade: unknown) => gradeLook(grade).nameText();
  static getRightsGradeIcon = (grade: unknown) => gradeLook(grade).badge;
  static getRightsItemDescTextColor = (grade: unknown) => gradeLook(grade).descColor;
  static getRightsItemDescText = conditionText;

  static async classification(page: Loading<{ detailList?: Classification }>, params: ClassificationParams) {
    const detailList = await load(page, RightsService.classification, params);
    if (detailList) change(page, { detailList, showLoading: false });
    return Boolean(detailList);
  }

  static async loadRightsDetail(page: Loading<{ orderId?: Id; data?: RightsRuleInfo }>) {
    const data = await load(page, RightsService.loadRightsDetail, { orderNum: page.state.orderId || null });
    if (data) change(page, { data, showLoading: false });
    return Boolean(data);
  }

  /** Loads the order's rights, then its licence code and the bank card, which end the loading. */
  static async queryMineRight(page: Loading<MineRightsState>, orderId?: Id | null): Promise<boolean> {
    if (!isUsable(orderId)) return true;
    const { code, obj: data } = await RightsService.mine.send({ orderNum: orderId });
    if (code !== 1 || !page.scope.isOpen) return false;
    if (!data) {
      change(page, { showEmpty: true, showLoading: false });
      return true;
    }
    const nowClickGrade = page.state.nowClickGrade || firstGrade(data);
    change(page, { data, nowClickGrade });
    const license = await load(page, RightsService.license, { orderNum: orderId });
    if (license) change(page, { licenseCode: license.code });
    const hasCardAnswer = await RightsAction.getBankCardDetail(page);
    return Boolean(license) && hasCardAnswer;
  }

  /** Opens the cashier for the order. */
  static async queryAllProductOrderDetailById(
    page: Pick<ChangingPage<{ localFrom?: string }>, 'state' | 'scope'>,
    navigation: Pick<Navigation, 'navigate'>,
    orderId: Id,
  ) {
    await page.scope.run(() => ask(ProductOrderService.queryAllProductOrderDetailById, { orderId }), {
      onBusy: loadingToast,
      onSuccess(order) {
        const { unpaidMoney, paidMoney, totalPrice, depositMoneyDefalut, state } = order;
        page.scope.leave(() => {
          if (page.state.localFrom === 'HomePage') StoredFlags.savePayFlag();
          navigation.navigate('OptPayOrderPage', {
            paymentInfo: { unpaidMoney, paidMoney, totalPrice },
            orderNum: order.orderNum,
            orderId: order.orderId,
            adviserMobileNum: order.userInfo?.adviserMobileNum,
            type: state,
            data: { depositMoneyDefalut, state },
            orderState: state,
            fromLocal: 'MineRightsPage',
            fromNative: 'no',
          });
        });
      },
    });
  }

  /** Shows the upgrade dialog when the order's grade is above the one that the page started with. */
  static async queryMineRightOnly(
    page: RightsPage<{ originGradeId?: Id; showVipDialog: boolean; gradeIdInfo?: MineRightsInfo }>,
    orderId?: Id | null,
  ) {
    if (!isUsable(orderId)) return;
    const gradeIdInfo = await load(page, RightsService.mine, { orderNum: orderId });
    if (Number(gradeIdInfo?.gradeId) > Number(page.state.originGradeId))
      change(page, { showVipDialog: true, gradeIdInfo });
  }

  static async singleClassify(
    page: Loading<{ data?: SingleClassify; selectRightsItemIds: number[]; titleStr?: string }>,
    orderNum: Id,
    classifyNo: Id,
  ) {
    const data = await load(page, RightsService.singleClassify, { orderNum, classifyNo });
    if (!data) return false;
    const itemDetailList = listOf(data.itemDetailList);
    change(page, {
      data: { ...data, itemDetailList },
      selectRightsItemIds: itemDetailList
        .filter(({ consumeStatus }) => consumeStatus)
        .map(({ itemId }) => itemId),
      titleStr: data.classifyDto?.classifyName,
      showLoading: false,
    });
    return true;
  }

  static confirm(
    { scope }: { scope: PageScope },
    choice: { orderNum: Id; classifyNo: Id; itemIds: number[] },
    onSuccess: () => void,
  ) {
    const write = scope.write(() => ask(RightsService.confirm, choice, { mayBeEmpty: true }), {
      once: `use rights ${choice.orderNum} ${choice.classifyNo}`,
      onBusy: loadingToast,
      async find() {
        const { orderNum, classifyNo, itemIds } = choice;
        const { itemDetailList } = await ask(RightsService.singleClassify, { orderNum, classifyNo });
        const saved = listOf(itemDetailList).filter(({ consumeStatus }) => consumeStatus);
        const isSaved =
          saved.length === itemIds.length && saved.every(({ itemId }) => itemIds.includes(itemId));
        return isSaved ? { result: undefined } : undefined;
      },
      onDone: refreshHome,
      onSuccess,
    });
    return holdPayment(choice.orderNum, write);
  }

  static async getBankCardDetail(page: Loading<CardState>) {
    const card = await orNone(ask(RightsService.getBankCardDetail, null), {}).catch(() => undefined);
    if (!page.scope.isOpen) return false;
    if (card)
      change(page, {
        bankName: card.bankName,
        cardNumber: card.cardNumber,
        userName: card.name,
        userBindCardApiIsSuccess: true,
      });
    change(page, { showLoading: false });
    return Boolean(card);
  }

  /** Deletes an art order. */
  static deleteOrder({ scope }: { scope: PageScope }, params: { orderId: Id }) {
    const remove = async () => {
      const envelope = await RightsService.deleteOrder.send(params);
      if (envelope.code !== 1) throw new ServiceError(envelope, failText(envelope));
      Toast.info(envelope.ext?.msg || '删除成功', 500);
    };
    return scope.write(remove, { once: `delete order ${params.orderId}`, onBusy: loadingToast });
  }

  static async queryGradeClassifyInfo(page: Loading<{ gradeId?: number; orderId?: Id; data?: GradeRights }>) {
    const { gradeId, orderId = null } = page.state;
    const { code, obj: data } = await RightsService.queryGradeClassifyInfo.send({
      gradeId,
      orderNum: orderId,
    });
    if (!page.scope.isOpen) return true;
    if (code !== 1) change(page, { showLoading: false });
    else if (data) change(page, { data, showLoading: false });
    return code === 1;
  }

  /** Rejects when it failed. */
  static async queryUserHouseList(
    page: Loading<{ houseInfo?: Partial<HouseInfo>; isNoHouse: boolean }>,
    params: { orderId?: Id; type?: number },
  ): Promise<void> {
    const { houseList } = await orNone(ask(RightsService.queryUserHouseList, params), {});
    if (!page.scope.isOpen) return;
    if (houseList?.length) change(page, { houseInfo: RightsAction.getHouseInfo(houseList, params.orderId) });
    else change(page, { showLoading: false, isNoHouse: true });
  }

  static getHouseInfo = (houses: readonly HouseInfo[], orderId?: Id): Partial<HouseInfo> =>
    houses.find((house) => sameId(house.orderId, orderId)) ?? {};
}
