import type { LianLianPayModule, NativeUtilModule } from '@kelvra/platform';
import type { Host, RunningBundle } from '../Host';
import { askToPay, payOrder, reportPayment } from '../payments';

export function payment(host: Host, { hooks }: RunningBundle) {
  return {
    pay: (orderId, _orderKind, _isFurther, done) => void payOrder(host, { orderId }).then(done),
    payOnline: (way, orderId, amount, _source, _cardNo, _name, _idNo, gradeId, localFrom) =>
      void payOrder(host, { orderId, amount, way, gradeId, localFrom }),
    payResult: (orderId, _source, json, localFrom, gradeId) =>
      void reportPayment(host, { orderId, gradeId, localFrom }, JSON.parse(json).ret_code === '0000'),
    getPayCallBack: (callback) => {
      hooks.set('getPayCallBack', callback as (...values: unknown[]) => void);
    },
  } satisfies Partial<NativeUtilModule>;
}

/** The secure-pay component for bank cards: the gateway books the payment that its address names. */
export function cardPayment(host: Host): LianLianPayModule {
  let handler: Parameters<LianLianPayModule['listen']>[0] | undefined;
  const report = (ret_code: string, ret_msg: string) =>
    handler?.({ value: JSON.stringify({ ret_code, ret_msg }) });

  async function securePay(gatewayUrl: string) {
    const amount = Number(new URL(gatewayUrl).searchParams.get('amount')) || undefined;
    if (!(await askToPay(host, { title: '银行卡支付', amount }))) report('LE1006', '支付已取消');
    else if (await host.service.payByCard(gatewayUrl)) report('0000', '支付成功');
    else report('9999', '支付失败，请稍后再试');
  }

  return {
    listen: (next) => {
      handler = next;
    },
    securePay: (gatewayUrl) => void securePay(gatewayUrl).catch(() => report('9999', '支付参数异常')),
    remove: () => {
      handler = undefined;
    },
  };
}
