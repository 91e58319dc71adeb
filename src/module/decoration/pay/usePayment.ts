import { Message, Toast } from 'dovra-design';
import { type Navigation, NavigatorStack } from 'pre_box';
import { useEffect, useRef, useState } from 'react';
import { PersistentUtils } from '@/component/common/storage/PersistentUtils';
import { callParam } from '@/component/common/utils/callParam';
import { readJson } from '@/component/common/utils/readJson';
import { loadingToast, usePageScope } from '@/component/page';
import type { Step } from '@/component/page/PageScope';
import { FunNativeUtils, failText, type Id, sameId } from '@/services';
import { useMessage } from '@/services/bus/useMessage';
import { LianLianPay, type SecurePayResult } from './LianLianPay';
import { knownId, PayAction } from './PayAction';

interface PayTerms {
  amount: string;
  orderState?: Id;
  gradeId?: Id | null;
}

interface PayCard {
  cardNo?: string;
  acctName?: string;
  idNo?: string;
}

type CardFault = 'refused' | 'noGateway' | 'unreadable' | 'cancelled' | 'declined';

/** What differs between the pages that take a card payment. */
export interface CardFace {
  /** The name under which the host hears of the payment. */
  pageName: string;
  onStart?(): void;
  onFault(fault: CardFault, text: string): void;
}

interface PayingPage {
  navigation: Pick<Navigation, 'replace'> & { state: { key: string } };
  orderId?: Id | null;
  customerHouseId?: Id | null;
  localFrom?: string;
  onOrderCreated?(orderId: Id): void;
  /** A payment has ended while another page is on top. */
  onCoveredResult?(): void;
}

const PAID = '0000';
const BROKEN_OFF = 'LE1006';
/** How long a user who is back on the page waits for an outcome that may never come. */
const PATIENCE = 15_000;

/** A payment that the host or the bank is carrying out. */
interface OpenPayment {
  orderId?: Id;
  /** The bank has taken the money, and the host has yet to say so. */
  isCharged?: boolean;
}

function remember({ amount, orderState }: PayTerms): void {
  PersistentUtils.saveLastPayAmount(amount);
  PersistentUtils.saveOrderState(String(orderState ?? ''));
}

function reportFault({ onFault }: CardFace, result?: SecurePayResult): void {
  if (!result) onFault('unreadable', '服务器异常，请稍后再试');
  else if (result.ret_code === BROKEN_OFF) onFault('cancelled', result.ret_msg || '用户中途取消操作');
  else onFault('declined', result.ret_msg || '支付失败');
}

/** The payments of one page: one attempt at a time, one order for all of them, and one result page at the end. */
export function usePayment(page: PayingPage) {
  const { navigation, customerHouseId, localFrom } = page;
  const scope = usePageScope();
  const [createdId, setCreatedId] = useState<Id>();
  const orderId = knownId(page.orderId) ?? createdId;
  const open = useRef<OpenPayment>(undefined);
  const lastStarted = useRef<OpenPayment>(undefined);

  useEffect(() => () => void LianLianPay.remove(), []);

  useMessage('payResult', (result) => {
    if (!isOwnResult(knownId(result.orderId))) return;
    open.current = undefined;
    // `replace` acts on the top route, whichever page calls it.
    const isOnTop = NavigatorStack.currentRoutes()?.at(-1)?.key === navigation.state.key;
    if (!isOnTop) return page.onCoveredResult?.();
    scope.leave(() => navigation.replace('OptPayResultPage', { ...result, ...(localFrom && { localFrom }) }));
  });

  /** The host tells every page of every payment. A page without an order hears only of those it has started. */
  function isOwnResult(paidId?: Id): boolean {
    if (!orderId && !lastStarted.current) return false;
    const ownId = orderId ?? lastStarted.current?.orderId;
    return !ownId || !paidId || sameId(ownId, paidId);
  }

  function handOver(payment: OpenPayment): void {
    open.current = payment;
    lastStarted.current = payment;
  }

  /** The host's pay page closes before the payment is booked, so the user could pay again meanwhile. */
  function mustWait(): boolean {
    const payment = open.current;
    if (!payment) return false;
    Toast.info('支付结果确认中，请稍候', 2000);
    scope.after(PATIENCE, () => {
      if (open.current === payment && !payment.isCharged) open.current = undefined;
    });
    return true;
  }

  async function createPayOrder({ amount }: PayTerms, card: PayCard) {
    const body = { ...card, orderId: orderId ?? '', customerHouseId, actualPayMent: Number(amount) };
    const payOrder = await PayAction.payCommon(body);
    if (!orderId && payOrder.orderNum) {
      setCreatedId(payOrder.orderNum);
      callParam(page.onOrderCreated, payOrder.orderNum);
      Message.sendMessage('refreshHomeRn', {});
    }
    return payOrder;
  }

  async function startBank(step: Step, terms: PayTerms, card: PayCard, face: CardFace) {
    remember(terms);
    const { orderNum, orderInfo } = await step(createPayOrder(terms, card));
    const gatewayUrl = readJson<{ gatewayUrl?: string }>(orderInfo)?.gatewayUrl;
    if (!gatewayUrl) return face.onFault('noGateway', '支付参数异常');
    face.onStart?.();
    const payment: OpenPayment = { orderId: orderId ?? orderNum };
    handOver(payment);
    LianLianPay.listen((event) => {
      const json = event?.value ?? '';
      const result = readJson<SecurePayResult>(json);
      payment.isCharged = result?.ret_code === PAID;
      open.current = payment.isCharged ? payment : undefined;
      if (!payment.isCharged) return reportFault(face, result);
      FunNativeUtils.payResult(String(payment.orderId ?? ''), json, face.pageName, terms.gradeId ?? 0);
    });
    LianLianPay.securePay(gatewayUrl);
  }

  return {
    orderId,
    /** For an order that a payment of another page has created. */
    adoptOrder: setCreatedId,

    /** Alipay and WeChat Pay, which the host carries out. It can't create an order, so it takes a known number. */
    payOnline(way: number, orderNum: Id | undefined, terms: PayTerms): void {
      if (scope.isWriting() || mustWait()) return;
      remember(terms);
      handOver({ orderId: orderNum });
      const [amount, grade] = [Number(terms.amount), terms.gradeId ?? 0];
      FunNativeUtils.redirectNativePayForDnaOrder(
        way,
        String(orderNum ?? ''),
        amount,
        '',
        '',
        '',
        grade,
        'HomePage',
      );
    },

    /** `mayPay` runs within the attempt, for checks that need a request. */
    payByCard(terms: PayTerms, card: PayCard, face: CardFace, mayPay?: () => Promise<boolean>): void {
      if (mustWait()) return;
      scope.write(
        async (step) => {
          if (!mayPay || (await step(mayPay()))) await startBank(step, terms, card, face);
        },
        {
          onBusy: loadingToast,
          onError: (error) => face.onFault('refused', failText(error, '系统出现异常，请稍后再试')),
        },
      );
    },
  };
}
