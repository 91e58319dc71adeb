/*
 * Gathers the requests that the payment pages make, so that they deal with plain values and not
 * with the services' answers. Most methods go through ask, fill in the fixed fields of a request
 * and replace missing parts of an answer with an empty list, 0 or false. The order is passed
 * around as an OrderRef, whose ids may both be missing.
 */
import type { Navigation } from 'pre_box';
import { Code } from '@/component/common/constants/Code';
import { withoutBlanks } from '@/component/form/typedText';
import { ask, type Id } from '@/services';
import { LoanAction } from '../loan/LoanAction';
import { ProgramOrderService } from '../order/ProgramOrderService';
import { BankPayService, type CardPayBody, ContractPreviewService, DicService } from './PayService';

/** An order, or while it does not exist yet its house. */
export interface OrderRef {
  /**
   * Openers may also write 0, '0', 'null' or an empty text here; knownId turns these into
   * undefined.
   */
  orderId?: Id;
  customerHouseId?: Id | null;
}

/** Openers write a missing id in many ways. */
export const knownId = (id?: Id | null): Id | undefined =>
  id && !['0', 'null', 'undefined'].includes(String(id)) ? id : undefined;

/**
 * Order states that have clauses of their own. getTextDescByKey sends keyType 0 for a state that
 * isn't listed.
 */
const clauseKeys: Record<number, 1 | 2> = { [Code.state_trend]: 2, [Code.state_payment]: 1 };
/**
 * Passed to ask where an answer without data is acceptable. Methods that use its data must then
 * allow for a missing answer, as getCardInfo does with its optional access.
 */
const mayBeEmpty = { mayBeEmpty: true } as const;

/** The requests of the cashier and the pages around it. Each rejects with a `ServiceError` when it fails. */
export const PayAction = {
  redirectLoanPage: (navigation: Pick<Navigation, 'navigate'>): void => navigation.navigate('LoanPage'),

  // The comparison with true turns an empty answer into false.
  queryLoanQualification: async (orderId?: Id) =>
    (await ask(ProgramOrderService.queryLoanQualification, { orderId }, mayBeEmpty)) === true,

  createLoanInfo: (orderId?: Id) => ask(ProgramOrderService.createLoanInfo, { orderId, amount: 0 }),

  getTextDescByKey: (orderState: number) =>
    ask(DicService.getTextDescByKey, { keyType: clauseKeys[orderState] ?? 0 }),

  /** The card's limit for one payment; 0, which stops every amount, when the service names none. */
  async getCardInfo(cardNumber: string): Promise<number> {
    const bankInfo = await ask(BankPayService.getCardInfo, { cardNo: withoutBlanks(cardNumber) }, mayBeEmpty);
    return Number(bankInfo?.singleAmount ?? 0);
  },

  getBankListByLianlian: async () =>
    (await ask(BankPayService.getBankListByLianlian, null, mayBeEmpty))?.bankList ?? [],

  // Asked without mayBeEmpty, so the answer can be taken apart directly; its list may still be
  // missing.
  async getBankListByUserId() {
    const { bankList, enabled } = await ask(BankPayService.getBankListByUserId, null);
    return { bankList: bankList ?? [], lianFlag: Boolean(enabled) };
  },

  // The two fixed fields follow the spread and can't be overridden by the body.
  payCommon: (body: Omit<CardPayBody, 'source' | 'channelSource'>) =>
    ask(BankPayService.payCommon, { ...body, source: 2, channelSource: 6 }),

  getIdCardByUserId: () => ask(BankPayService.getIdCardByUserId, null),

  getPayContract: async () =>
    (await ask(ProgramOrderService.queryPayContract, null)).contractTemplateList ?? [],

  queryFamilyOrderPayInfo: ({ orderId, customerHouseId }: OrderRef) =>
    ask(ProgramOrderService.queryFamilyOrderPayInfo, { orderId, customerHouseId }),

  // A missing orderId is sent as an explicit null, while customerHouseId goes out as it came.
  appointOfflinePay: ({ orderId, customerHouseId }: OrderRef) =>
    ask(ProgramOrderService.appointOfflinePay, { orderNum: orderId ?? null, customerHouseId }, mayBeEmpty),

  getLoanList: LoanAction.findLoanInProgress,

  // Both previews return what send gives, without passing through ask.
  previewDeposit: ({ orderId, customerHouseId }: OrderRef, amount: number) =>
    ContractPreviewService.previewDeposit.send({
      orderNum: orderId ?? null,
      houseId: customerHouseId,
      amount,
    }),

  previewDepositAdd: ({ orderId }: OrderRef, amount: number) =>
    ContractPreviewService.previewDepositAdd.send({ orderNum: orderId ?? null, amount }),
};
