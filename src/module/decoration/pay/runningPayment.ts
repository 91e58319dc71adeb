import { Message, Toast } from 'dovra-design';
import { DURATION } from 'pre_box';
import { PersistentUtils } from '@/component/common/storage/PersistentUtils';
import { readJson } from '@/component/common/utils/readJson';
import { refreshPages } from '@/component/page';
import { FunNativeUtils, type Id, sameId } from '@/services';
import { hearMessages } from '@/services/bus/hearMessages';
import { ofPerson } from '@/services/session/ofPerson';
import type { OrderPayInfo } from '../order/OrderPayInfo';
import { isBooked, sumWith } from './booking';
import { LianLianPay, type SecurePayResult } from './LianLianPay';
import { knownId, type OrderRef, PayAction } from './PayAction';
import { renewDues } from './paymentHold';

export interface Payment extends OrderRef {
  /** In yuan, as typed. */
  amount: string;
  /** What the order had received before. */
  paidAmount: number;
  orderState?: Id;
  gradeId?: Id | null;
  /** The key of the page that begins it. */
  page?: string;
}

export interface PayCard {
  cardNo?: string;
  acctName?: string;
  idNo?: string;
}

interface Running extends Payment {
  /** The bank has taken the money, and the service has yet to book it. */
  isCharged?: boolean;
}

interface BankPayment extends Running {
  /** What was asked of the service. */
  terms: string;
  /** Where the bank takes the money. */
  gatewayUrl?: string;
}

export type PayReport = Partial<NonNullable<BusMessages['payResult']>>;

/** Shows the result if it belongs to the page, and returns whether the person sees it there. */
type ResultPage = (report: PayReport, own?: Payment) => boolean;

const PAID = '0000';
const BROKEN_OFF = 'LE1006';
/** Milliseconds for which a person waits for an outcome that may never come. */
const PATIENCE = 15_000;
/** Milliseconds within which the service books what a person has paid. From then on its record counts. */
const BOOKING_LIMIT = 60_000;
/** Milliseconds until the service is asked for a missing payment again. */
export const PAUSE = 3000;

const memory = ofPerson(() => ({
  /** What the host or the bank is carrying out: one payment in the bundle, whichever page has begun it. */
  running: undefined as Running | undefined,
  /** The service is to be asked for the outcome. */
  inquiry: undefined as ReturnType<typeof setTimeout> | undefined,
  /** The bank has not answered it. Paid again, it is still charged once. */
  unanswered: undefined as BankPayment | undefined,
  /** The one that was reported as paid last. The service may book it later. */
  newest: undefined as (Payment & { until: number }) | undefined,
  /** The orders that payments have created, by house. */
  createdOrders: new Map<string, Id>(),
}));
const pages = new Set<ResultPage>();

/** The order's number, also when a payment has just created it. */
export const orderIdOf = ({ orderId, customerHouseId }: Partial<Record<keyof OrderRef, Id | null>>) =>
  knownId(orderId) ?? memory.current.createdOrders.get(String(customerHouseId));

export function addResultPage(page: ResultPage): () => void {
  pages.add(page);
  return () => void pages.delete(page);
}

/** Whether another payment has to wait. The person asks by a press; if no outcome follows, the service is asked. */
export function isPaying(): boolean {
  const payment = memory.current.running;
  // Another payment may start then, but this one may still be charged.
  const warn = () => Toast.info('暂未收到付款结果，如已扣款请勿重复支付', DURATION.LENGTH_LONG);
  if (payment) memory.current.inquiry ??= setTimeout(() => void settle(payment, warn), PATIENCE);
  return payment !== undefined;
}

function begin(payment: Payment): void {
  clearTimeout(memory.current.inquiry);
  memory.current.inquiry = undefined;
  memory.current.running = payment;
}

/** An answer can be lost on its way, so a payment has failed only when the service has no money from it. */
async function settle(payment: Running, onFailure?: () => void): Promise<void> {
  const isPaid = await isBooked(payment).catch(() => undefined);
  if (memory.current.running !== payment) return;
  memory.current.inquiry = undefined;
  if (isPaid) {
    const { orderId, gradeId } = payment;
    const report = { isSuccess: true, payResultMessage: '支付成功', orderId, gradeId: gradeId ?? 0 };
    return Message.sendMessage('payResult', report);
  }
  if (isPaid === false && !payment.isCharged) memory.current.running = undefined;
  onFailure?.();
}

function isResultOf(payment: Payment, { orderId }: PayReport): boolean {
  const [paidId, ownId] = [knownId(orderId), knownId(payment.orderId)];
  return !paidId || !ownId || sameId(paidId, ownId);
}

function show(report: PayReport, own?: Payment): void {
  const isShown = [...pages].map((page) => page(report, own)).includes(true);
  if (own && !isShown) Toast.info(report.payResultMessage);
  renewDues(knownId(report.orderId) ?? own?.orderId);
  void refreshPages();
}

hearMessages({
  payResult(report) {
    const { running } = memory.current;
    if (!running || !isResultOf(running, report)) return show(report);
    if (String(report.isSuccess) !== 'true') return void settle(running, () => show(report, running));
    memory.current.running = undefined;
    memory.current.newest = { ...running, until: Date.now() + BOOKING_LIMIT };
    show(report, running);
  },
});

/**
 * The record by which an order is paid. It waits for the newest payment, so that nobody pays the same sum again, as
 * long as the page is open.
 */
export async function queryDues(order: OrderRef, page: { readonly isOpen: boolean }): Promise<OrderPayInfo> {
  const record = await PayAction.queryFamilyOrderPayInfo(order);
  const { newest } = memory.current;
  const isOwn = newest && sameId(orderIdOf(newest), orderIdOf(order) ?? record.orderNum);
  if (!isOwn || (record.paidAmount ?? 0) >= sumWith(newest) || Date.now() > newest.until) return record;
  await new Promise((resolve) => setTimeout(resolve, PAUSE));
  return page.isOpen ? queryDues(order, page) : record;
}

function remember({ amount, orderState }: Payment): void {
  PersistentUtils.saveLastPayAmount(amount);
  PersistentUtils.saveOrderState(String(orderState ?? ''));
}

/** Alipay and WeChat Pay, which the host carries out. */
export function payOnline(way: number, payment: Payment): void {
  const { amount, gradeId } = payment;
  remember(payment);
  begin(payment);
  FunNativeUtils.redirectNativePayForDnaOrder(
    way,
    String(orderIdOf(payment) ?? ''),
    Number(amount),
    '',
    '',
    '',
    gradeId ?? 0,
    'HomePage',
  );
}

/** Creates what the bank is to be paid for. Nothing is charged yet. */
export async function openBankPayment(payment: Payment, card: PayCard): Promise<BankPayment> {
  remember(payment);
  const { customerHouseId, amount } = payment;
  const orderId = orderIdOf(payment);
  const body = { ...card, orderId: orderId ?? '', customerHouseId, actualPayMent: Number(amount) };
  const terms = JSON.stringify(body);
  if (memory.current.unanswered?.terms === terms) return memory.current.unanswered;
  const { orderNum, orderInfo } = await PayAction.payCommon(body);
  if (!orderId && orderNum) {
    memory.current.createdOrders.set(String(customerHouseId), orderNum);
    Message.sendMessage('refreshHomeRn', {});
  }
  const gatewayUrl = readJson<{ gatewayUrl?: string }>(orderInfo)?.gatewayUrl;
  return { ...payment, orderId: orderId ?? orderNum, terms, gatewayUrl };
}

/** Lets the bank charge the card. `onFault` hears why it has not. */
export function payAtBank(
  payment: BankPayment & { gatewayUrl: string },
  pageName: string,
  onFault: (fault: 'cancelled' | 'unreadable' | 'declined', text: string) => void,
): void {
  begin(payment);
  memory.current.unanswered = payment;
  const { current } = memory;
  LianLianPay.listen((event) => {
    LianLianPay.remove();
    // Somebody else has logged in meanwhile.
    if (current !== memory.current) return;
    memory.current.unanswered = undefined;
    // After a long silence it was taken for lost.
    memory.current.running ??= payment;
    const json = event?.value ?? '';
    const result = readJson<SecurePayResult>(json);
    if (result?.ret_code === PAID) {
      payment.isCharged = true;
      FunNativeUtils.payResult(String(payment.orderId ?? ''), json, pageName, payment.gradeId ?? 0);
    } else if (result?.ret_code === BROKEN_OFF) {
      memory.current.running = undefined;
      onFault('cancelled', result.ret_msg || '用户中途取消操作');
    } else {
      void settle(payment, () => {
        if (result) onFault('declined', result.ret_msg || '支付失败');
        else onFault('unreadable', '服务器异常，请稍后再试');
        void refreshPages();
      });
    }
  });
  LianLianPay.securePay(payment.gatewayUrl);
}
