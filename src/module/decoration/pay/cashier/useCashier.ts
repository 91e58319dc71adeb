import { Message, Toast } from 'dovra-design';
import { DURATION, type Navigation } from 'pre_box';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { Code } from '@/component/common/constants/Code';
import { TypeCode } from '@/component/common/constants/TypeCode';
import { PersistentUtils } from '@/component/common/storage/PersistentUtils';
import { StoredFlags } from '@/component/common/storage/StoredFlags';
import { leavePage } from '@/component/leavePage';
import { lacksRecord, useLoad } from '@/component/load';
import { loadingToast, refreshPages, usePageScope } from '@/component/page';
import { failText, type Id } from '@/services';
import { useEvent } from '@/services/bus/useEvent';
import { RouteStackHelper } from '@/shell/RouteStackHelper';
import { VALET_SOURCE } from '../../order/whole/withOrderRoute';
import { PayAction } from '../PayAction';
import { INVALID_AMOUNT } from '../PayCheckUtils';
import { paymentFault } from '../paymentFault';
import { payOnline } from '../runningPayment';
import { usePayInfo } from '../usePayInfo';
import { usePayment } from '../usePayment';
import { useSum } from '../useSum';
import { track } from './cashierClicks';
import {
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

const warn = (text: string) => Toast.info(text, DURATION.LENGTH_SHORT);

const cardFace = {
  pageName: 'HomePage',
  onStart: track.pay,
  onFault: (_: string, text: string) => Toast.info(text, 2000),
};

export type Cashier = ReturnType<typeof useCashier>;

export function useCashier(navigation: Navigation<CashierParams>, params: CashierParams) {
  const { localFrom } = params;
  const customerHouseId = params.customerHouseId ?? params.houseId;
  const defaultDeposit = params.depositMoneyDefalut ?? params.data?.depositMoneyDefalut;
  const scope = usePageScope();
  const [tick, setTick] = useState<{ contract: string; isAgreed: boolean }>();
  const [isDeposit, setIsDeposit] = useState(Number(params.type) === TypeCode.down_payment);
  const ways = usePayWays();
  const templates = useLoad(PayAction.getPayContract);
  const order = usePayInfo(
    { orderId: params.orderId, customerHouseId },
    {
      onSuccess(record) {
        PersistentUtils.saveIsValetOrder(record.orderSource === VALET_SOURCE);
        // The contract may be made while the page is open.
        setIsDeposit(constructShowData(record).isDeposit);
      },
    },
  );
  useEvent('refreshPay', order.refresh);

  const info = order.data;
  const dues = constructShowData(info ?? {}, defaultDeposit);
  const orderRef = { orderId: order.orderId, customerHouseId };
  const contractType = dues.addsDeposit ? Code.increase_deposit : Code.subscribe_agreement;
  const template = templates.data?.find(({ type }) => type === contractType);
  // The template only names the contract; a deposit needs the tick without it too.
  const contractName = `《${template?.typeName ?? 'Tavora认购协议书'}》`;
  const needsAgreement = isDeposit && Boolean(info);
  // Each payment has a contract of its own.
  const contract = `${contractType} ${dues.paid}`;
  const isAgreed = tick?.contract === contract ? tick.isAgreed : startsAgreed(dues);
  const agree = (isAgreed: boolean) => setTick({ contract, isAgreed });

  const typed = useSum(dues.paid);
  const preset = info ? String(presetAmount(dues) ?? '') : '';
  const inputMoney = typed.text ?? preset;

  const payByCard = usePayment({ navigation, orderId: orderRef.orderId, localFrom }, cardFace);

  /** Whether this may be paid; tells the person why not. */
  function mayPay(singleLimit?: Id): boolean {
    const fault = paymentFault({
      amount: inputMoney,
      dues: info && { ...dues, isDeposit },
      isAgreed,
      singleLimit,
    });
    if (fault) warn(fault);
    if (!info) void refreshPages();
    if (!fault) typed.use();
    return !fault;
  }

  function pay() {
    const { way } = ways;
    if (!mayPay(way.card?.singleAmount)) return;
    Keyboard.dismiss();
    const payment = {
      ...orderRef,
      amount: String(Number(inputMoney)),
      paidAmount: dues.paid,
      orderState: dues.orderState,
      gradeId: info?.gradeId,
      page: navigation.state.key,
    };
    if (!way.card) return payOnline(way.online, payment);
    const { completeBankCard: cardNo, acctName, idCard: idNo } = way.card;
    payByCard(payment, { cardNo, acctName, idNo });
  }

  function previewContract(): void {
    Keyboard.dismiss();
    const preview = dues.addsDeposit ? PayAction.previewDepositAdd : PayAction.previewDeposit;
    scope.run(() => preview(orderRef, previewedAmount(inputMoney, dues)), {
      onBusy: loadingToast,
      onSuccess(envelope) {
        const pdfUrl = envelope.obj?.fileUrl;
        if (!pdfUrl) return Toast.info(failText(envelope));
        track.viewContract();
        const agreeBack = () => agree(true);
        const params = { hasMenu: false, pdfUrl, needAgree: false, agreeBack };
        scope.leave(() => navigation.navigate('EContractPage', params));
      },
    });
  }

  return {
    indicator: order.status === 'loading' ? order : undefined,
    /** Some of what the page needs could not be loaded. */
    isIncomplete: lacksRecord(order) || [ways, templates].some(({ status }) => status.endsWith('_error')),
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

    typeAmount(text: string): void {
      const amount = readTypedAmount(text);
      if (amount === undefined) warn(INVALID_AMOUNT);
      typed.change(amount ?? '');
    },

    toggleAgreement(): void {
      if (!isAgreed) track.agree();
      agree(!isAgreed);
    },

    openRecords(): void {
      track.viewRecords();
      Keyboard.dismiss();
      navigation.navigate('PayDetailPage', { orderId: orderRef.orderId, orderNum: orderRef.orderId });
    },

    addCard(): void {
      if (!mayPay()) return;
      navigation.navigate('AddBankPage', {
        ...orderRef,
        inputMoney,
        paidBefore: dues.paid,
        depositMoneyDefalut: defaultDeposit,
        unpaidMoney: dues.unpaid,
        type: isDeposit ? TypeCode.down_payment : 0,
        orderState: info?.orderStatus,
        gradeId: info?.gradeId,
        localFrom,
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
