import { host } from '@kelvra/platform';

export interface SecurePayResult {
  ret_code?: string;
  ret_msg?: string;
}

/** The host's secure-pay component for bank cards. It has one handler: a second `listen` replaces the first. */
export const LianLianPay = {
  /** The event's `value` is the JSON text of a `SecurePayResult`. */
  listen: (handler: (event?: { value?: string }) => void) => host.LianLianPay?.listen(handler),
  securePay: (gatewayUrl: string) => host.LianLianPay?.securePay(gatewayUrl),
  remove: () => host.LianLianPay?.remove(),
};
