/*
 * Connects a bundle's payment calls to the host's payment flows. `payment` covers order payments
 * and reports results through `reportPayment`; `cardPayment` asks the user first, then has the
 * service pay by the gateway address and tells the single registered listener.
 */
import type { LianLianPayModule, NativeUtilModule } from '@kelvra/platform';
import type { Host, RunningBundle } from '../Host';
import { payGoodsOrder } from '../payments/goodsPayments';
import { askToPay, NO_CONNECTION, payOrder, payPainting, reportPayment } from '../payments/payments';

const PAINTING_ORDER = 10;

export function payment(host: Host, { hooks }: RunningBundle) {
  return {
    pay: (orderId, _orderKind, _isFurther, done) => void payGoodsOrder(host, orderId).then(() => done()),
    // Source 10 goes to `payPainting`, everything else to `payOrder`. A rejection is reported with
    // `undefined` in place of true or false, so it counts as neither success nor failure.
    payOnline: (way, orderId, amount, source, _cardNo, _name, _idNo, gradeId) =>
      void (source === PAINTING_ORDER ? payPainting : payOrder)(host, {
        orderId,
        amount,
        way,
        gradeId,
      }).catch(() => reportPayment(host, { orderId, gradeId }, undefined, NO_CONNECTION)),
    // Only the exact string '0000' counts as success.
    payResult: (orderId, _source, json, _localFrom, gradeId) =>
      void reportPayment(host, { orderId, gradeId }, JSON.parse(json).ret_code === '0000'),
    getPayCallBack: (callback) => {
      hooks.set('getPayCallBack', callback as (...values: unknown[]) => void);
    },
  } satisfies Partial<NativeUtilModule>;
}

/** The secure-pay component for bank cards: the gateway books the payment that its address names. */
export function cardPayment(host: Host): LianLianPayModule {
  let handler: Parameters<LianLianPayModule['listen']>[0] | undefined;
  /** Without a code nobody knows whether the card was charged. */
  const report = (ret_code: string | undefined, ret_msg: string) =>
    handler?.({ value: JSON.stringify({ ret_code, ret_msg }) });

  async function securePay(gatewayUrl: string) {
    if (!URL.canParse(gatewayUrl)) return report('9999', '支付参数异常');
    // A missing, zero or non-numeric amount becomes undefined; `amount=12.50` becomes 12.5.
    const amount = Number(new URL(gatewayUrl).searchParams.get('amount')) || undefined;
    if (!(await askToPay(host, { title: '银行卡支付', amount, way: 3 })))
      return report('LE1006', '支付已取消');
    const { ret_code, ret_msg } = await host.service.payByCard(gatewayUrl);
    report(ret_code, ret_msg);
  }

  return {
    listen: (next) => {
      handler = next;
    },
    // `JSON.stringify` leaves an undefined code out, so the listener gets only `ret_msg`.
    securePay: (gatewayUrl) => void securePay(gatewayUrl).catch(() => report(undefined, NO_CONNECTION)),
    remove: () => {
      handler = undefined;
    },
  };
}
