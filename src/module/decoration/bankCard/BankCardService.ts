import { BaseService } from '@/services';

/** The debit card to which refunds go. Without a number none is bound, and `name` says whose it must be. */
export interface BankCardDetail {
  name?: string;
  cardNumber?: string;
  bankName?: string;
}

export interface CardHolder {
  mobile: string;
  name?: string;
  /** The holder's ID number, not the card's. */
  cardNo?: string;
  bankName?: string;
  cardNumber?: string;
}

export class BankCardService extends BaseService {
  static getBankCardDetail = BaseService.operation('/bankCard/getBankCardDetail')<null, BankCardDetail>();
  static checkCard = BaseService.operation('/bankCard/checkCard')<
    { cardNumber: string; name?: string },
    { bankName?: string }
  >();
  static checkUserSendSmsCode = BaseService.operation('/bankCard/checkUserSendSmsCode')<CardHolder>();
  /** Binds the card. */
  static checkPhoneCode = BaseService.operation('/bankCard/checkPhoneCode')<CardHolder & { code: string }>();
}

declare global {
  interface ServiceCalls {
    BankCardService: typeof BankCardService;
  }
}
