import { Message } from 'dovra-design';
import { Logger } from 'pre_box';
import { ask, type Id, orNone } from '@/services';
import { ProgramOrderService } from '../order/ProgramOrderService';
import { getSelectedLoanRateInfo, type LoanForm, LoanFormData } from './LoanFormData';
import { type LoanApplication, type LoanBaseData, type LoanRecord, LoanService } from './LoanService';
import { getShowLoanStatus } from './loanStatuses';

const mayBeEmpty = { mayBeEmpty: true } as const;

const application = (orderId: Id, rateInfo?: LoanBaseData, form = LoanFormData): LoanApplication => ({
  bankId: rateInfo?.bankId ?? '',
  loanYears: getSelectedLoanRateInfo(form)?.year ?? 0,
  orderNum: orderId,
  amount: String(form.loanAmount),
  applyerIdNum: form.applyerIdNum,
  applyer: form.applyer,
});

/** The requests of the loan pages. Each rejects with a `ServiceError` when it fails. */
export const LoanAction = {
  async getLoanList(orderId?: Id | null): Promise<LoanRecord[]> {
    try {
      return (await orNone(ask(LoanService.getLoanList, { orderId }), {})).loanList ?? [];
    } catch (error) {
      Logger.log('LoanAction:', '获取贷款列表失败');
      throw error;
    }
  },

  /** The first loan that is in progress. */
  findLoanInProgress: async (orderId?: Id) =>
    (await LoanAction.getLoanList(orderId)).find((loan) => getShowLoanStatus(loan).group === 'inProgress'),

  getLoanRateInfo: (orderId: Id) => ask(LoanService.getLoanBaseData, { orderId }),

  getLoanDetailInfo: (loanId: Id) => ask(LoanService.queryLoanDetail, { loanId }),

  queryFamilyOrderPayInfo: (orderId: Id) => ask(ProgramOrderService.queryFamilyOrderPayInfo, { orderId }),

  /** Applies with what the form holds, and resolves with the new loan's id. */
  async createKelvraLoanOrder(
    orderId: Id,
    rateInfo?: LoanBaseData,
    form?: LoanForm,
  ): Promise<Id | undefined> {
    const body = application(orderId, rateInfo, form);
    const created = await ask(LoanService.createKelvraLoanOrder, body, mayBeEmpty);
    if (created) Message.sendMessage('refreshHomeRn', {});
    return created?.loanId;
  },

  /** The same by the older path, which leaves the homes as they are. */
  submitLoan: async (orderId: Id, rateInfo?: LoanBaseData) =>
    (await ask(LoanService.submitLoanData, application(orderId, rateInfo), mayBeEmpty))?.loanId,

  async cancleLoan(loanId: Id, reason: string): Promise<void> {
    await ask(LoanService.cancelLoan, { loanId, reason }, mayBeEmpty);
    Message.sendMessage('refreshHomeRn', {});
  },
};
