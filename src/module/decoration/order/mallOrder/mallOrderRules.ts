import { OrderService } from '@/component/common/constants/OrderService';
import { splitTime } from '@/component/time';
import { listOf } from '@/services';
import type { MallOrder, OrderSummary } from './MallOrderService';

const { ruanzhuang, yingzhuang, tavora, yishupin, wenlv, doz } = OrderService.orderType;
const { yiwancheng, daifukuan, daishouhuo, bufenfukuan, daifahuo } = OrderService.orderState;
const { waitingForOrder, PartDelivery } = OrderService.newOrderState;

export const isAnyOf = (value: number | undefined, ...choices: number[]) =>
  choices.some((one) => one === value);

export const kindLabels: Partial<Record<number, string>> = {
  [ruanzhuang]: '软装',
  [yingzhuang]: '硬装',
  [tavora]: 'Tavora',
  [yishupin]: '艺术品',
  [wenlv]: '文旅商品',
  [doz]: '艺术品',
};

export const isFullyReviewed = (order: OrderSummary) =>
  listOf(order.orderDetailRespList).length === order.productCommentCount;

export type MallAction = 'invite' | 'service' | 'cancel' | 'pay' | 'payRest' | 'reviews';

function stateActions(order: MallOrder): MallAction[] {
  const { orderType, state } = order;
  const cancel: MallAction[] = order.isTuanGou ? [] : ['cancel'];
  const isPlainArt = orderType === yishupin || (orderType === doz && !order.voucherMoney);
  if (state === daifukuan && isAnyOf(orderType, yishupin, ruanzhuang, wenlv, doz)) return [...cancel, 'pay'];
  if (state === waitingForOrder && isPlainArt) return cancel;
  if (state === yiwancheng && isPlainArt && isFullyReviewed(order)) return ['reviews'];
  return state === bufenfukuan && orderType === yishupin ? ['payRest'] : [];
}

/** The buttons of the bottom bar, from left to right. */
export function actionsOf(order: MallOrder): MallAction[] {
  const canInvite = order.orderType === doz && isAnyOf(order.state, yiwancheng, daifahuo, daishouhuo);
  return [...(canInvite ? (['invite'] as const) : []), 'service', ...stateActions(order)];
}

export const isShippedArt = ({ orderType, state }: MallOrder) =>
  orderType === yishupin && isAnyOf(state, daishouhuo, yiwancheng);

export function deliveryRowOf(order: MallOrder): 'single' | 'multi' | undefined {
  if (isShippedArt(order)) return (['single', 'multi'] as const)[order.logisticSkipType ?? -1];
  const isPartlyShipped =
    isAnyOf(order.state, daifahuo, PartDelivery) && order.subStatus === OrderService.STAYDELIVER_PART;
  return order.orderType === yishupin && isPartlyShipped ? 'multi' : undefined;
}

export function amountLinesOf(order: MallOrder): { label: string; figure?: string }[] {
  const { orderType, kvbMoney, voucherMoney, remark } = order;
  const isArt = orderType === yishupin;
  const isLocked = isArt && order.state === daifukuan && Boolean(kvbMoney);
  const yuan = (amount?: number) => `￥${amount ?? ''}`;
  return [
    { label: '商品总价', figure: yuan(order.totalPrice) },
    isArt && { label: '物流费', figure: '￥0' },
    (isArt || orderType === doz) && {
      label: `Kel积分抵扣${isLocked ? '（已锁定）' : ''}`,
      figure: `-￥${kvbMoney || 0}`,
    },
    orderType === doz && Number(voucherMoney) > 0 && { label: '优惠券', figure: `-￥${voucherMoney}` },
    { label: '应付金额', figure: yuan(order.actualPayMent) },
    { label: '已付金额', figure: yuan(order.paidMoney) },
    { label: '下单时间', figure: order.createDateStr },
    Boolean(remark) && { label: '备注：', figure: remark },
  ].filter((line) => line !== false);
}

export const hasPayDeadline = ({ orderType, state, lastPayTime }: MallOrder) =>
  orderType === yishupin && state === daifukuan && Number(lastPayTime) > 0;

export function payTimeText(secondsLeft: number): string {
  const { days, hours, minutes, seconds } = splitTime(secondsLeft);
  return `剩余付款时间${days ? `${days}天` : ''}${hours ? `${hours}时` : ''}${minutes}分${seconds}秒`;
}
