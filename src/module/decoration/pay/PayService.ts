/*
 * Declares the payment endpoints with the types of their requests and answers; it holds no logic
 * of its own. Each operation is built in two calls, the first taking the path and the second the
 * type arguments. PayAction wraps most of them for the pages and supplies defaults for the
 * optional fields.
 */
import { BaseService, type Id } from '@/services';
import type { PaymentRecord } from '@/services/payment/Payment';

/**
 * A limit may come as a number or as text, and may be missing, so convert it before calculating
 * with it.
 */
export interface Bank {
  bankName?: string;
  bankLogo?: string;
  singleAmount?: number | string;
  dayAmount?: number | string;
}

/** A card that has paid before. Its limits are in yuan. */
export interface BankCardInfo extends Bank {
  completeBankCard?: string;
  acctName?: string;
  idCard?: string;
  cardTypeDesc?: string;
}

/**
 * PayAction.payCommon adds source and channelSource itself; its callers pass the rest.
 */
export interface CardPayBody {
  /** Empty while the order does not exist: the payment creates it. */
  orderId: Id;
  customerHouseId?: Id | null;
  idNo?: string;
  /**
   * A literal type, so another number here doesn't compile.
   */
  source: 2;
  channelSource: 6;
  cardNo?: string;
  acctName?: string;
  actualPayMent: number;
}

interface LoanFigures {
  amount?: number;
  applyTimeStr?: string;
  bankName?: string;
  loanYears?: number;
  annualRate?: number;
  poundage?: number;
  accountedAmount?: number;
  accountedTimeStr?: string;
}

/**
 * Extends the record of the payment list with details of how it was paid. Nearly everything is
 * optional, and loanKelvraInfo may also be null, so check before reading its figures.
 */
export interface PaymentRecordDetail extends PaymentRecord {
  orderNum?: string;
  paySourceStr?: string;
  payNo?: string;
  posNo?: string;
  receiveSideStr?: string;
  customerName?: string;
  bankCardNumber?: string;
  headBankName?: string;
  branchBankName?: string;
  /** 1 when the paid amount has moved to the mini program. */
  transferDes?: number | string;
  loanKelvraInfo?: LoanFigures | null;
}

export class DicService extends BaseService {
  static getTextDescByKey = BaseService.operation('/dic/getTextDescByKey')<
    { keyType: 0 | 1 | 2 },
    string[]
  >();
}

export class BankPayService extends BaseService {
  static getCardInfo = BaseService.operation('/lianlian/getCardInfo')<
    { cardNo: string },
    { singleAmount?: number }
  >();
  static getBankListByLianlian = BaseService.operation('/lianlian/getBankListByLianlian')<
    null,
    { bankList?: Bank[] }
  >();
  /**
   * Both the list and the flag may be missing; PayAction.getBankListByUserId reads that as no
   * cards and a false flag.
   */
  static getBankListByUserId = BaseService.operation('/lianlian/getBankListByUserId')<
    null,
    { bankList?: BankCardInfo[]; enabled?: boolean }
  >();
  static getIdCardByUserId = BaseService.operation('/lianlian/getIdCardByUserId')<
    null,
    { userName?: string; idCard?: string; idCardDesc?: string }
  >();
  /** `orderInfo` is JSON text with the `gatewayUrl`. */
  static payCommon = BaseService.operation('/pay/common')<
    CardPayBody,
    { orderNum?: Id; orderInfo?: string }
  >();
}

/**
 * The order number may be null in both requests, so a preview can be asked for before an order
 * exists. The first one then has the house to go by.
 */
export class ContractPreviewService extends BaseService {
  static previewDeposit = BaseService.operation('/orderContract/preview/deposit')<
    { orderNum: Id | null; houseId?: Id | null; amount: number },
    { fileUrl?: string }
  >();
  static previewDepositAdd = BaseService.operation('/orderContract/preview/depositAdd')<
    { orderNum: Id | null; amount: number },
    { fileUrl?: string }
  >();
}

export class PayRecordService extends BaseService {
  static queryPaymentRecordDetailById = BaseService.operation('/programOrder/queryPaymentRecordDetailById')<
    { id?: Id },
    PaymentRecordDetail
  >();
}

/**
 * Merges the classes into the global ServiceCalls interface under their own names. A service class
 * added here needs its own entry to be known there. The block works because the imports make this
 * source a module.
 */
declare global {
  interface ServiceCalls {
    BankPayService: typeof BankPayService;
    ContractPreviewService: typeof ContractPreviewService;
    DicService: typeof DicService;
    PayRecordService: typeof PayRecordService;
  }
}
