import { Message, Toast } from 'dovra-design';
import { DURATION, type Navigation } from 'pre_box';
import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { Code } from '@/component/common/constants/Code';
import { TypeCode } from '@/component/common/constants/TypeCode';
import { PersistentUtils } from '@/component/common/storage/PersistentUtils';
import { StoredFlags } from '@/component/common/storage/StoredFlags';
import { leavePage } from '@/component/leavePage';
import { useLoad } from '@/component/load';
import { loadingToast, usePageScope } from '@/component/page';
import { failText, type Id } from '@/services';
import { useEvent } from '@/services/bus/useEvent';
import { RouteStackHelper } from '@/shell/RouteStackHelper';
import type { OrderPayInfo } from '../../order/OrderPayInfo';
import { knownId, PayAction } from '../PayAction';
import { ABOVE_CARD_LIMIT, INVALID_AMOUNT } from '../PayCheckUtils';
import { type CardFace, usePayment } from '../usePayment';
import { track } from './cashierClicks';
import {
  checkToPay,
  constructShowData,
  isDepositAmount,
  presetAmount,
  previewedAmount,
  readTypedAmount,
  startsAgreed,
} from './cashierRules';
import { usePayWays } from './usePayWays';

export interface CashierParams {
  orderId?: Id | null;
  customerHouseId?: Id | null;
  /** What the house pages pass instead of `customerHouseId`. */
  houseId?: Id | null;
  localFrom?: string;
  /** 1 for a deposit. */
  type?: Id;
  /** Replaces the house's minimum deposit. */
  depositMoneyDefalut?: Id | null;
  data?: { depositMoneyDefalut?: Id | null; state?: number } | null;
  /** Openers also pass what they know of the order; the cashier goes by the service's record alone. */
  paymentInfo?: { unpaidMoney?: number | null; paidMoney?: number | null; totalPrice?: number | null };
  orderState?: Id;
  orderNum?: Id | null;
  retStageFillAmount?: number;
  againPay?: string;
  fromLocal?: string | boolean;
  fromName?: string;
  adviserMobileNum?: string;
  fromNative?: boolean | string;
  isMain?: boolean;
}

const VALET_SOURCE = 6;
const warn = (text: string) => Toast.info(text, DURATION.LENGTH_SHORT);

const cardFace: CardFace = {
  pageName: 'HomePage',
  onStart: track.pay,
  onFault: (_, text) => Toast.info(text, 2000),
};

export type Cashier = ReturnType<typeof useCashier>;

export function useCashier(navigation: Navigation<CashierParams>, params: CashierParams) {
  const { localFrom } = params;
  const customerHouseId = params.customerHouseId ?? params.houseId;
  const defaultDeposit = params.depositMoneyDefalut ?? params.data?.depositMoneyDefalut;
  const scope = usePageScope();
  const [inputMoney, setInputMoney] = useState('');
  const [isAgreed, setIsAgreed] = useState(false);
  const [isDeposit, setIsDeposit] = useState(Number(params.type) === TypeCode.down_payment);
  const ways = usePayWays(navigation);
  const templates = useLoad(PayAction.getPayContract);

  const payment = usePayment({
    navigation,
    orderId: params.orderId,
    customerHouseId,
    localFrom,
    onCoveredResult: (): void => void order.refresh(),
  });
  const order = useLoad(
    () => PayAction.queryFamilyOrderPayInfo({ orderId: payment.orderId, customerHouseId }),
    [],
    {
      onSuccess: receive,
    },
  );
  useEvent('refreshPay', order.refresh);

  const info = order.data;
  const dues = constructShowData(info ?? {}, defaultDeposit);
  const orderRef = { orderId: payment.orderId ?? knownId(info?.orderNum), customerHouseId };
  const contractType = dues.addsDeposit ? Code.increase_deposit : Code.subscribe_agreement;
  const template = templates.data?.find(({ type }) => type === contractType);
  // The template only names the contract; a deposit needs the tick without it too.
  const contractName = `《${template?.typeName ?? 'Tavora认购协议书'}》`;
  const needsAgreement = isDeposit && Boolean(info);

  const shownDues = useRef('');
  function receive(record: OrderPayInfo) {
    PersistentUtils.saveIsValetOrder(record.orderSource === VALET_SOURCE);
    const next = constructShowData(record, defaultDeposit);
    // A reload that brings nothing new leaves the typed amount alone.
    if (JSON.stringify(next) === shownDues.current) return;
    shownDues.current = JSON.stringify(next);
    const preset = presetAmount(next);
    if (preset) setInputMoney(String(preset));
    if (next.isDeposit) setIsDeposit(true);
    if (startsAgreed(next)) setIsAgreed(true);
  }

  function pay() {
    if (!info) {
      warn('订单信息获取失败，请重试');
      return void order.refresh();
    }
    if (dues.isFullyPaid) return;
    const { card, payType } = ways;
    const isAboveLimit = Number(inputMoney) > Number(card?.singleAmount ?? Number.NaN);
    const fault = checkToPay(inputMoney, dues) ?? (isAboveLimit && ABOVE_CARD_LIMIT);
    if (fault) return warn(fault);
    Keyboard.dismiss();
    const terms = { amount: String(Number(inputMoney)), orderState: dues.orderState, gradeId: info.gradeId };
    if (!card) return payment.payOnline(payType, orderRef.orderId, terms);
    payment.payByCard(
      terms,
      { cardNo: card.completeBankCard, acctName: card.acctName, idNo: card.idCard },
      cardFace,
    );
  }

  function previewContract(): void {
    Keyboard.dismiss();
    const preview = dues.addsDeposit ? PayAction.previewDepositAdd : PayAction.previewDeposit;
    scope.run(() => preview(orderRef, previewedAmount(inputMoney, dues)), {
      onBusy: loadingToast,
      onSuccess(envelope) {
        const pdfUrl = envelope.obj?.fileUrl;
        if (!pdfUrl) return Toast.info(failText(envelope, ''));
        track.viewContract();
        const agreeBack = () => setIsAgreed(true);
        navigation.navigate('EContractPage', { hasMenu: false, pdfUrl, needAgree: false, agreeBack });
      },
    });
  }

  return {
    isLoading: order.status === 'loading',
    reload: order.refresh,
    info,
    dues,
    orderRef,
    ways,
    inputMoney,
    isDeposit,
    isAgreed,
    contractName,
    needsAgreement,
    canPay: !needsAgreement || (isAgreed && isDepositAmount(inputMoney, dues)),
    pay,
    previewContract,

    typeAmount(typed: string): void {
      const amount = readTypedAmount(typed);
      if (amount === undefined) warn(INVALID_AMOUNT);
      setInputMoney(amount ?? '');
    },

    toggleAgreement(): void {
      if (!isAgreed) track.agree();
      setIsAgreed(!isAgreed);
    },

    openRecords(): void {
      track.viewRecords();
      Keyboard.dismiss();
      navigation.navigate('PayDetailPage', { orderId: orderRef.orderId, orderNum: orderRef.orderId });
    },

    addCard(): void {
      // The page for the card has no field for the amount, and doesn't know the least deposit.
      const fault = info && checkToPay(inputMoney, dues);
      if (fault) {
        warn(fault);
        return;
      }
      navigation.navigate('AddBankPage', {
        orderId: payment.orderId,
        customerHouseId,
        inputMoney,
        unpaidMoney: dues.unpaid,
        type: isDeposit ? TypeCode.down_payment : 0,
        orderState: info?.orderStatus,
        gradeId: info?.gradeId,
        localFrom,
        onOrderCreated: payment.adoptOrder,
      });
    },

    close() {
      Keyboard.dismiss();
      const isFromSolution =
        RouteStackHelper.isPageInStack('SolutionDetailPage') || localFrom === 'solutionDetailPage';
      if (!isFromSolution) return leavePage(navigation, { to: 'pop' });
      Message.sendMessage('refreshHomeRn', {});
      leavePage(navigation, { to: 'top', tabBar: 'after' });
      StoredFlags.clearPayFlag();
    },
  };
}
