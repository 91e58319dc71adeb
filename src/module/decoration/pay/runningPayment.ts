import { Message, Toast } from 'dovra-design';
import { DURATION } from 'pre_box';
import { MathUtils } from '@/component/common/money/MathUtils';
import { PersistentUtils } from '@/component/common/storage/PersistentUtils';
import { readJson } from '@/component/common/utils/readJson';
import { refreshPages, writeLimit } from '@/component/page';
import { FunNativeUtils, type Id, sameId } from '@/services';
import { hearMessages } from '@/services/bus/hearMessages';
import { isSessionRefused } from '@/services/session/baseRequest';
import { noteHostAct } from '@/services/session/logInTurn';
import { ofPerson } from '@/services/session/ofPerson';
import type { OrderPayInfo } from '../order/OrderPayInfo';
import { type BegunPayment, BOOKING_LIMIT, isBooked, isBookedIn, isRefused, PAUSE } from './booking';
import { LianLianPay, type SecurePayResult } from './LianLianPay';
import { knownId, type OrderRef, PayAction } from './PayAction';
import { renewDues } from './paymentHold';

export interface Payment extends BegunPayment {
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
  /**
   * "silent": it may still come, but no longer holds up another payment. "refused" or "over": the person has been told
   * that it has failed, or that it was paid.
   */
  state?: 'silent' | 'refused' | 'over';
  /** What the order had received when it began. Others may have paid since its page has loaded the record. */
  paidBefore?: Promise<number | undefined>;
  /** The bank has taken the money, and the service has yet to book it. */
  isCharged?: boolean;
  /** Where the bank takes the money. */
  gatewayUrl?: string;
}

interface BankPayment extends Running {
  /** What was asked of the service. */
  terms: string;
}

export type PayReport = Partial<NonNullable<BusMessages['payResult']>>;

/** Shows the result if it belongs to the page, and returns whether the person sees it there. */
type ResultPage = (report: PayReport, own?: Payment) => boolean;

const PAID = '0000';
const BROKEN_OFF = 'LE1006';

const memory = ofPerson(() => ({
  /** The newest first, then those that are silent. Until the newest has a state, the bundle begins no other. */
  begun: [] as Running[],
  /** The order for a card payment is being created. */
  isOpening: false,
  /** Those that the service may still book, and until when. Their orders' pages wait for that. */
  awaited: new Map<Payment, number>(),
  /** The bank has not said what became of these. Paid again by the same terms, each is still charged once. */
  unanswered: new Map<string, BankPayment>(),
  /** The orders that payments have created, by house. */
  createdOrders: new Map<string, Id>(),
}));
const pages = new Set<ResultPage>();
const pause = () => new Promise((resolve) => setTimeout(resolve, PAUSE));

/** The order's number, also when a payment has just created it. */
export const orderIdOf = ({ orderId, customerHouseId }: Partial<Record<keyof OrderRef, Id | null>>) =>
  knownId(orderId) ?? memory.current.createdOrders.get(String(customerHouseId));

export function addResultPage(page: ResultPage): () => void {
  pages.add(page);
  return () => void pages.delete(page);
}

/** Whether another payment has to wait. Who asks is back from paying, so the service is asked for the outcome. */
export function isPaying(): boolean {
  const { begun, isOpening } = memory.current;
  const [newest] = begun;
  if (isOpening) return true;
  if (!newest || newest.state) return false;
  void followUp(newest);
  return true;
}

function begin(payment: Running): void {
  const { current } = memory;
  current.begun = [payment, ...current.begun.filter(({ state }) => state === 'silent')];
  payment.paidBefore ??= PayAction.queryFamilyOrderPayInfo(payment).then(
    ({ paidAmount }) => paidAmount,
    () => undefined,
  );
}

const awaitBooking = (payment: Payment) => memory.current.awaited.set(payment, Date.now() + BOOKING_LIMIT);

const isTold = ({ state }: Running) => state === 'refused' || state === 'over';

/** Nothing was charged. */
function drop(payment: Running): void {
  payment.state = 'refused';
  memory.current.awaited.delete(payment);
}

function reportPaid(payment: Running): void {
  payment.isCharged = true;
  memory.current.awaited.delete(payment);
  const { orderId, gradeId } = payment;
  const report = { isSuccess: true, payResultMessage: '支付成功', orderId, gradeId: gradeId ?? 0 };
  Message.sendMessage('payResult', report);
}

/** Asks the service for a payment of which nobody else tells. */
async function followUp(payment: Running): Promise<void> {
  const { current } = memory;
  if (current.awaited.has(payment)) return;
  awaitBooking(payment);
  const isOpen = () => current === memory.current && current.begun[0] === payment && !payment.state;
  while (isOpen()) {
    const isLate = Date.now() >= (current.awaited.get(payment) ?? 0);
    const isPaid = await isBooked(payment).catch(() => undefined);
    if (!isOpen()) return;
    if (isPaid) return reportPaid(payment);
    // Of an ended session, each question would open the log-in once more.
    if (isLate || isSessionRefused()) {
      current.awaited.delete(payment);
      // Else the next press asks again.
      if (!isLate || isPaid !== false || payment.isCharged) return;
      payment.state = 'silent';
      renew(payment.orderId);
      return Toast.info('暂未收到付款结果，如已扣款请勿重复支付', DURATION.LENGTH_LONG);
    }
    await pause();
  }
}

/** The bank or the person has refused. A payment that was taken up again may have been charged before, though. */
async function refuse(payment: Running, onFailure: () => void): Promise<void> {
  const { current } = memory;
  payment.paidAmount = Math.max(payment.paidAmount, (await payment.paidBefore) ?? 0);
  const isPaid = await isBooked(payment).catch(() => false);
  if (current !== memory.current || isTold(payment)) return;
  if (isPaid) return reportPaid(payment);
  drop(payment);
  onFailure();
}

function isResultOf(payment: Payment, { orderId }: PayReport): boolean {
  const [paidId, ownId] = [knownId(orderId), knownId(payment.orderId)];
  return !paidId || !ownId || sameId(paidId, ownId);
}

function renew(orderId?: Id): void {
  renewDues(orderId);
  void refreshPages();
}

function show(report: PayReport, own?: Payment): void {
  const isShown = [...pages].map((page) => page(report, own)).includes(true);
  if (own && !isShown) Toast.info(report.payResultMessage);
  renew(knownId(report.orderId) ?? own?.orderId);
}

hearMessages({
  payResult(report) {
    const ofOrder = memory.current.begun.filter((payment) => isResultOf(payment, report));
    if (!ofOrder.length) return show(report);
    const untold = ofOrder.filter((payment) => !isTold(payment));
    // Who was told that it has failed still hears that it was paid.
    if (!isRefused(report.isSuccess)) untold.push(...ofOrder.filter(({ state }) => state === 'refused'));
    const payment = untold.find(({ isCharged }) => isCharged) ?? untold.find(({ gatewayUrl }) => !gatewayUrl);
    // The person has been told already, or will be told by the bank, which alone knows how a card payment ends.
    if (!payment) return renew(knownId(report.orderId) ?? ofOrder[0].orderId);
    payment.orderId = knownId(payment.orderId) ?? knownId(report.orderId);
    const isSuccess = payment.isCharged || report.isSuccess;
    if (isRefused(isSuccess)) return void refuse(payment, () => show(report, payment));
    payment.state = isSuccess ? 'over' : 'silent';
    awaitBooking(payment);
    // What is booked for this one says nothing of an earlier one of the same sum.
    const earlier = isSuccess ? ofOrder.slice(ofOrder.indexOf(payment) + 1) : [];
    for (const other of earlier) other.paidAmount = MathUtils.add(other.paidAmount, payment.amount);
    show({ ...report, isSuccess }, payment);
  },
});

/** Whether the order's record waits for a payment. */
export const isBookingAwaited = (orderId?: Id): boolean =>
  [...memory.current.awaited.keys()].some((payment) => sameId(orderIdOf(payment), orderId));

/**
 * The record by which an order is paid. It waits for what was paid before, so that nobody pays the same sum again, as
 * long as the page is open.
 */
export async function queryDues(order: OrderRef, page: { readonly isOpen: boolean }): Promise<OrderPayInfo> {
  const { awaited } = memory.current;
  const now = Date.now();
  const record = await PayAction.queryFamilyOrderPayInfo(order);
  const orderId = orderIdOf(order) ?? record.orderNum;
  for (const [payment, limit] of awaited) {
    if (!sameId(orderIdOf(payment), orderId)) continue;
    if (now < limit && !(await isBookedIn(payment, record.paidAmount, orderId))) {
      await pause();
      return page.isOpen ? queryDues(order, page) : record;
    }
    awaited.delete(payment);
  }
  return record;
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

async function createBankPayment(payment: Payment, card: PayCard): Promise<BankPayment | undefined> {
  remember(payment);
  const { customerHouseId, amount } = payment;
  const orderId = orderIdOf(payment);
  const body = { ...card, orderId: orderId ?? '', customerHouseId, actualPayMent: Number(amount) };
  const open = (id: Id | undefined, gatewayUrl?: string) => ({
    ...payment,
    orderId: id,
    // Only some of an order's openers know its house.
    terms: JSON.stringify({
      ...body,
      orderId: String(id),
      customerHouseId: id ? undefined : customerHouseId,
    }),
    gatewayUrl,
  });
  const unanswered = memory.current.unanswered.get(open(orderId).terms);
  if (unanswered && unanswered.state !== 'over') {
    const again = { ...open(orderId, unanswered.gatewayUrl), paidBefore: unanswered.paidBefore };
    if (!(await isBooked(unanswered))) return again;
    // Whoever pays by a record that contains it means another payment.
    if (await isBooked(again)) {
      reportPaid(unanswered);
      return undefined;
    }
  }
  const { orderNum, orderInfo } = await PayAction.payCommon(body);
  if (!orderId && orderNum) {
    memory.current.createdOrders.set(String(customerHouseId), orderNum);
    Message.sendMessage('refreshHomeRn', {});
  }
  return open(orderId ?? orderNum, readJson<{ gatewayUrl?: string }>(orderInfo)?.gatewayUrl);
}

/**
 * Creates what the bank is to be paid for. Nothing is charged yet. Without a result the card has paid already, and the
 * person is told so.
 */
export function openBankPayment(payment: Payment, card: PayCard): Promise<BankPayment | undefined> {
  const { current } = memory;
  current.isOpening = true;
  const limit = new Promise<never>((_, reject) => setTimeout(reject, writeLimit));
  return Promise.race([createBankPayment(payment, card), limit]).finally(() => {
    current.isOpening = false;
  });
}

/** Lets the bank charge the card. `onFault` hears why it has not. */
export function payAtBank(
  payment: BankPayment & { gatewayUrl: string },
  pageName: string,
  onFault: (fault: 'cancelled' | 'declined' | 'unknown', text: string) => void,
): void {
  begin(payment);
  const { current } = memory;
  const unanswered = current.unanswered.get(payment.terms);
  current.unanswered.set(payment.terms, payment);
  LianLianPay.listen((event) => {
    LianLianPay.remove();
    noteHostAct();
    // Somebody else has logged in meanwhile.
    if (current !== memory.current) return;
    const json = event?.value ?? '';
    const { ret_code, ret_msg } = readJson<SecurePayResult>(json) ?? { ret_msg: '服务器异常，请稍后再试' };
    if (ret_code) current.unanswered.delete(payment.terms);
    // The service was faster.
    if (payment.state === 'over') return;
    if (ret_code === PAID) {
      payment.isCharged = true;
      FunNativeUtils.payResult(String(payment.orderId ?? ''), json, pageName, payment.gradeId ?? 0);
    } else if (ret_code === BROKEN_OFF) {
      drop(payment);
      // What was taken up again may still have been charged before.
      if (unanswered?.gatewayUrl === payment.gatewayUrl) current.unanswered.set(payment.terms, unanswered);
      onFault('cancelled', ret_msg || '用户中途取消操作');
    } else if (ret_code) {
      void refuse(payment, () => {
        onFault('declined', ret_msg || '支付失败');
        void refreshPages();
      });
    } else {
      void followUp(payment);
      onFault('unknown', ret_msg || '支付结果确认中，请稍候');
    }
  });
  LianLianPay.securePay(payment.gatewayUrl);
}
