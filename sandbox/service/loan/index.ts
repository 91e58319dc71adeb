/*
 * Answers the client's requests about loans on an order: terms, applications, lists, details and
 * cancelling. Requests that name an order or a loan go through askedOrder before anything is shown
 * or changed. Applications land in the list that loans() keeps for the world, where
 * staffActions.ts moves them on to later statuses. Requests for a call by the adviser are held
 * apart from the loans, in callRequests.
 */
import { timeText } from '../dates';
import { type Call, number, Refusal, text } from '../endpoint';
import { feature } from '../feature';
import type { BodyOf, Handlers } from '../handlers';
import { ledger } from '../order/ledger';
import { askedOrder, type Order } from '../order/orders';
import { readAmount } from '../order/payments';
import { ADVISER_MOBILE } from '../order/whole/facts';
import { type World, worldPart } from '../World';
import { links } from './links';
import { canLoanAmount, LENDER, type Loan, loans, loansOf, openLoan, rates, statuses } from './loans';
import { staffActions } from './staffActions';

/** The orders whose customer has asked the adviser to call about a loan. */
const callRequests = worldPart(() => new Set<number>());

/**
 * A loan in progress blocks another application; a credited, cancelled or rejected one does not,
 * as long as something is left to borrow.
 */
const mayApply = (world: World, order: Order) => canLoanAmount(world, order) > 0 && !openLoan(world, order);
const timeOf = (at?: number) => (at ? timeText(at) : undefined);

/**
 * The credited amount and time come from the ledger's entry and not from the loan, because the
 * staff may credit less than was applied for. Until then both stay undefined and drop out of the
 * JSON. Rejected loans carry `cancelled` too, so they can also offer a new application.
 */
function shown(call: Call, loan: Loan) {
  const entry = ledger(call.world).find(({ id }) => id === loan.entryId);
  return {
    loanId: loan.loanId,
    loanStatus: statuses[loan.status],
    loanMoney: loan.amount,
    year: loan.year,
    interestRate: loan.interestRate,
    applyer: loan.applyer,
    applyerIdNum: loan.applyerIdNum,
    applyTime: timeText(loan.appliedAt),
    entertainTime: timeOf(loan.approvedAt)?.slice(0, 10),
    accountedAmount: entry?.amount,
    accountedTime: timeOf(entry?.at),
    cancelTime: timeOf(loan.cancelled?.at),
    cancelReason: loan.cancelled?.reason,
    reApply: Boolean(loan.cancelled) && mayApply(call.world, askedOrder(call, loan.orderId)),
    homeConsultant: { mobile: ADVISER_MOBILE },
  };
}

/**
 * The order is looked up for its check alone: if askedOrder refuses it, the loan's number gives no
 * way around that.
 */
function askedLoan(call: Call, loanId: unknown): Loan {
  const loan = loans(call.world).find((candidate) => candidate.loanId === number(loanId));
  if (!loan) throw new Refusal('贷款申请不存在');
  askedOrder(call, loan.orderId);
  return loan;
}

/**
 * Every refusal comes before newId and push, so a failed application leaves nothing behind. An
 * open loan is tested before the amount, so that the customer hears of it first. The interest rate
 * is copied into the loan, which keeps its terms if the table of rates changes.
 */
function apply(body: BodyOf<'/loan/createLoan'>, call: Call) {
  const { world } = call;
  const order = askedOrder(call, body.orderNum);
  const most = canLoanAmount(world, order);
  if (openLoan(world, order)) throw new Refusal('您已有一笔Solvi贷正在办理中');
  if (!most) throw new Refusal(order.solution ? '订单已无待付款项' : '请先选定设计方案，再申请Solvi贷');
  const amount = readAmount(body.amount);
  if (amount > most) throw new Refusal(`您最多可申请${most}元`);
  const year = number(body.loanYears);
  const interestRate = rates.get(year);
  if (!interestRate || number(body.bankId) !== LENDER.id) throw new Refusal('请选择贷款年限');
  const [applyer, applyerIdNum] = [text(body.applyer).trim(), text(body.applyerIdNum).trim()];
  if (!applyer || !/^(\d{15}|\d{17}[\dX])$/i.test(applyerIdNum))
    throw new Refusal('贷款人姓名或身份证号有误');
  const loanId = world.newId();
  const terms = { amount, year, interestRate, applyer, applyerIdNum };
  // Added at the end, because loansOf reverses the list to put the newest first.
  loans(world).push({ ...terms, loanId, orderId: order.orderId, status: 'handling', appliedAt: Date.now() });
  return { loanId };
}

const handlers: Handlers = {
  '/loan/queryLoanList': ({ orderId }, call) => ({
    loanList: loansOf(call.world, askedOrder(call, orderId)).map((loan) => shown(call, loan)),
  }),
  '/loan/queryLoanDetail': ({ loanId }, call) => shown(call, askedLoan(call, loanId)),
  '/loan/getLoanBaseData': () => ({
    bankId: LENDER.id,
    loanMapDataList: [...rates].map(([year, interestRate]) => ({ year, interestRate })),
  }),
  '/loan/createLoan': apply,
  '/productprogram/v529/createKelvraLoanOrder': apply,
  '/loan/cancelLoan': ({ loanId, reason }, call) => {
    const loan = askedLoan(call, loanId);
    // Once the papers are with the bank the status is no longer 'handling', and the customer can't
    // withdraw.
    if (loan.status !== 'handling') throw new Refusal('当前状态不可取消');
    loan.status = 'cancelled';
    loan.cancelled = { at: Date.now(), reason: text(reason) };
  },
  '/programOrder/queryLoanPermissionInfo': ({ orderId }, call) => {
    const order = askedOrder(call, orderId);
    const loanCount = loansOf(call.world, order).length;
    // Past loans keep this true even when no new one is possible, so a finished loan still counts.
    return { loanAble: loanCount > 0 || mayApply(call.world, order), loanCount };
  },
  '/programOrder/queryLoanQualification': ({ orderId }, call) => {
    const order = askedOrder(call, orderId);
    // Turns false once the customer has asked for a call, although applying through createLoan
    // stays possible.
    return mayApply(call.world, order) && !callRequests(call.world).has(order.orderId);
  },
  '/programOrder/createLoanInfo': ({ orderId }, call) => {
    callRequests(call.world).add(askedOrder(call, orderId).orderId);
  },
};

export default feature({ handlers, links, staffActions });
