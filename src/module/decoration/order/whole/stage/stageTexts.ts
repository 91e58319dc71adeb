import { Code } from '@/component/common/constants/Code';
import type { OrderInfo, SolutionInfo } from '../FamilyOrderDetail';
import type { WholeOrder } from '../WholeOrder';
import { byCondition, isCancelled, isDelivering, isSoftOnly } from './orderStage';

const ASK_ADVISER = '请联系置家顾问确认您的户型';
const houseUnknown = [Code.cond_trend_2, Code.cond_trend_3, Code.cond_payment_5, Code.cond_payment_8];

const isShipping = ({ softDeliveryInfo }: WholeOrder) =>
  softDeliveryInfo?.softOrderStatus === Code.SOFT_STATE_DELIVERY;

/** The status line of the order card. */
export function getOrderStateContent(order: WholeOrder): string {
  if ((order.state ?? 0) > Code.state_payment && order.confirmationFlag) return '请仔细核对您的Tavora清单';
  const count = order.selectSolutionInfo?.selectSolutionNum;
  const purchased = '物料已采购，等待交楼进场';
  const text = byCondition(order, [
    [
      [Code.cond_touch_1, Code.cond_touch_3, Code.cond_touch_4, Code.cond_trend_1],
      '户型专属定制方案设计中，敬请期待',
    ],
    [[Code.cond_touch_2, Code.cond_trend_4], `已有${count}套${order.userInfo?.houseName}设计方案，等您选择`],
    [houseUnknown, ASK_ADVISER],
    [[Code.cond_payment_1], `已专属定制${count}套户型方案，等您选择`],
    [[Code.cond_payment_3], '近期开放方案选择'],
    [[Code.cond_sign_1], '已选定Tavora方案 '],
    [[Code.cond_pay_1, Code.cond_pay_2], purchased],
    [[Code.cond_pay_3, Code.cond_pay_7], '硬装已在施工，软装等待进场'],
    [[Code.cond_pay_4], '硬装已完成，软装等待进场'],
    [[Code.cond_pay_5], '硬装已完成，软装家具已发货'],
    [[Code.cond_pay_6], isShipping(order) ? '软装家具已发货' : purchased],
    [[Code.cond_over_1, Code.cond_over_2], '您的新家已完成，祝您生活愉快'],
    [[Code.cond_cancel_1], '您的订单已取消'],
  ]);
  return text ?? '';
}

const labelled = (label: string, value?: string) => (value ? label + value : '');

/** The texts of the hard-decoration card for a hard state. */
export function hardInfoOf({ hardConstructInfo: hard }: WholeOrder, hardState?: number | null) {
  const info = (hardTip = '', hardContent = '', isCanClick = false) => ({ hardTip, hardContent, isCanClick });
  switch (hardState) {
    case Code.HARD_STATE_ALLOC:
    case Code.HARD_STATE_NOTSCHEDULE:
      return info('硬装排期确认中', '确认进场施工时间后，我们与您沟通');
    case Code.HARD_STATE_HAVESCHEDULE:
      return info('硬装已排期', labelled('预计开工日期：', hard?.constructTime));
    case Code.HARD_STATE_ONSTRUCT:
      return info('硬装施工中', hard?.hardOrderStatusStr ?? '', true);
    case Code.HARD_STATE_OVER:
      return info('硬装已完成', '目前阶段：已完成', true);
    default:
      return info();
  }
}

/** The same by the order's condition. */
export const getHardInfo = (order: WholeOrder) =>
  hardInfoOf(
    order,
    byCondition<number>(order, [
      [[Code.cond_pay_1], Code.HARD_STATE_ALLOC],
      [[Code.cond_pay_2], Code.HARD_STATE_HAVESCHEDULE],
      [[Code.cond_pay_3, Code.cond_pay_6, Code.cond_pay_7], Code.HARD_STATE_ONSTRUCT],
      [[Code.cond_pay_4, Code.cond_pay_5, Code.cond_over_1], Code.HARD_STATE_OVER],
    ]),
  );

export const AFTER_HARD_WORK = '软装家具饰品会在硬装结束后进场';

export function getSoftInfo(order: WholeOrder) {
  const waiting = ['软装待配送', AFTER_HARD_WORK];
  const shipping = ['软装配送中', '软装家具饰品正在物流运输中，近期进场'];
  const [softTip = '', softContent = ''] =
    byCondition(order, [
      [[Code.cond_pay_1, Code.cond_pay_2, Code.cond_pay_3], waiting],
      [[Code.cond_pay_4], ['软装待配送', '软装家具饰品已采购，近期进场']],
      [[Code.cond_pay_5, Code.cond_pay_7], shipping],
      [[Code.cond_pay_6], isShipping(order) ? shipping : waiting],
      [
        [Code.cond_over_1, Code.cond_over_2],
        ['软装已完成', '软装家具已打扮在您的新家中'],
      ],
    ]) ?? [];
  return { softTip, softContent };
}

function startDateLine(order: WholeOrder): string {
  const { hardOrderStatus, constructTime } = order.hardConstructInfo ?? {};
  if (order.state === Code.state_after_sale) return '';
  if (isSoftOnly(order)) return '软装进场时间将电话通知';
  if (hardOrderStatus === Code.HARD_STATE_HAVESCHEDULE || hardOrderStatus === Code.HARD_STATE_ONSTRUCT)
    return labelled('开工日期：', constructTime);
  if (hardOrderStatus === Code.HARD_STATE_OVER || hardOrderStatus === Code.HARD_STATE_CANCEL) return '';
  return `预估开工日期：${constructTime || '待排期'}`;
}

/** The texts of the chosen solution. `isStacked`: style and series stand one above the other. */
export function getSelectCaseInfo(order: WholeOrder) {
  const { solutionName, seriesName, styleNameList } = order.solutionOrderInfo ?? {};
  const none = {
    caseTitle: '',
    seriesName: '',
    styleName: '',
    isStacked: false,
    constructTime: startDateLine(order),
  };
  switch (order.orderType) {
    case Code.whole_order_suit:
    case Code.whole_order_soft:
      return {
        ...none,
        caseTitle: `已选择Tavora方案：${solutionName ?? ''}`,
        seriesName: `${seriesName ?? ''}套系`,
        styleName: styleNameList?.length ? `${styleNameList[0]}风格` : '',
      };
    case Code.whole_order_free_suit:
    case Code.whole_order_free_soft:
      return {
        ...none,
        caseTitle: '已选择Tavora方案：多空间自由搭配',
        seriesName: `${seriesName ?? ''}套系混搭`,
        styleName: '现代、美式、中式、欧式混搭',
        isStacked: true,
      };
    default:
      return none;
  }
}

const payLabels: Record<number, [moneyName: string, paymentTime?: string]> = {
  [Code.state_trend]: ['意向金'],
  [Code.state_payment]: ['定金'],
  [Code.state_sign]: ['订单总价：', '签约日期'],
  [Code.state_pay]: ['订单总价：'],
  [Code.state_after_sale]: ['订单总价：'],
  [Code.state_cancel]: ['退款金额：', '取消日期'],
};

/** The labels of the payment card. */
export function getPayInfo({ state = 0 }: WholeOrder) {
  const [moneyName, paymentTime = '交款日期'] = payLabels[state] ?? [];
  return { moneyName, paymentTime };
}

type SchemeFace =
  | { kind: 'placeholder'; title?: string; text: string }
  | { kind: 'offer'; mayChoose: boolean }
  | { kind: 'chosen' };

/** What the scheme card shows, if anything. */
export function schemeFaceOf(order: WholeOrder): SchemeFace | undefined {
  const offer = order.selectSolutionInfo;
  if (!offer || offer.solutionList?.length === 0) return undefined;
  const designing = (subject = ''): SchemeFace => ({
    kind: 'placeholder',
    text: `${subject}专属定制方案设计中，敬请期待`,
  });
  const askAdviser = (title: string): SchemeFace => ({ kind: 'placeholder', title, text: ASK_ADVISER });
  const face = byCondition<SchemeFace>(order, [
    [[Code.cond_touch_1, Code.cond_trend_1, Code.cond_payment_3], designing(order.userInfo?.houseName ?? '')],
    [[Code.cond_trend_4, Code.cond_payment_1], { kind: 'offer', mayChoose: true }],
    [[Code.cond_touch_2], { kind: 'offer', mayChoose: false }],
    [[Code.cond_touch_3], designing('各户型')],
    [
      [Code.cond_touch_4],
      askAdviser(`${offer.houseTypeNum ?? 0}个户型现有${offer.selectSolutionNum}套方案供您选择`),
    ],
    [houseUnknown, askAdviser('Kelvra会为您的户型做专属设计方案')],
    [[Code.cond_sign_1], { kind: 'chosen' }],
  ]);
  return face ?? (isDelivering(order.state) ? { kind: 'chosen' } : undefined);
}

export const isMigrated = (order?: OrderInfo | null): boolean => Number(order?.transferDes) === 1;

/** Why the design card has no plan to show; nothing when it has one. */
export function getEmpty(order: OrderInfo | null | undefined, solution: SolutionInfo): string | undefined {
  const state = order?.state ?? 0;
  if (state === Code.state_touch) return '交纳定金即可开启您家的设计之旅';
  if (state < Code.state_sign) return '快去为您的爱家提交签约设计方案吧';
  if (state === Code.state_sign && !solution.originalPrice) return '方案已取消，请去重新选择并签约吧';
  if (isCancelled(state))
    return isMigrated(order)
      ? '订单已迁移，您可在“Kelvra生活小程序”中查看'
      : '订单已取消，随时欢迎您再次选择Tavora';
}
