/*
 * Turns ledger entries into payment records for two queries: an order's entries grouped by day,
 * and one entry in full. Both handlers pass an order id through `askedOrder` and build on
 * `record`, so an entry shows the same kind, unsigned amount and channel in the list and in the
 * detail.
 */
import type { PaymentRecord } from '@/services/payment/Payment';
import { boundCards } from '../bankCard/cards';
import { dayText, timeText } from '../dates';
import { number, Refusal, text } from '../endpoint';
import type { Handlers } from '../handlers';
import { LENDER, loans } from '../loan/loans';
import { type Entry, LOAN, ledger } from '../order/ledger';
import { askedOrder } from '../order/orders';
import { customerNameOf, movementsOf } from '../order/whole/facts';
import type { World } from '../World';

const [PAYMENT, REFUND, REBATE] = [1, 2, 3];

const channels: Record<number, [name: string, source: string] | undefined> = {
  24: ['现金', '门店'],
  25: ['POS刷卡', '门店'],
  51: ['银行转账', '银行'],
  90: ['支付宝', 'Kelvra生活APP'],
  91: ['微信支付', 'Kelvra生活APP'],
  92: ['银行卡支付', 'Kelvra生活APP'],
  [LOAN]: ['装修贷款', 'Solvi贷'],
};

/**
 * The rebate flag wins over the sign, and an amount of 0 counts as a payment. `record` drops the
 * sign, so this code alone tells a refund of 50 (-50 in the ledger) from a payment of 50.
 */
const kindOf = ({ isRebate, amount }: Entry) => (isRebate ? REBATE : amount < 0 ? REFUND : PAYMENT);

const record = (entry: Entry) => ({
  id: entry.id,
  transactionType: kindOf(entry),
  transactionAmount: Math.abs(entry.amount),
  payType: entry.payType ?? 0,
  payTypeStr: channels[entry.payType ?? 0]?.[0] ?? '',
  paymentTypeStr: entry.title,
  createTimeStr: timeText(entry.at),
});

function loanFigures(world: World, entry: Entry) {
  const loan = loans(world).find(({ entryId }) => entryId === entry.id);
  return (
    loan && {
      amount: loan.amount,
      applyTimeStr: dayText(loan.appliedAt),
      bankName: LENDER.name,
      loanYears: loan.year,
      annualRate: loan.interestRate,
      poundage: 0,
      accountedAmount: entry.amount,
      accountedTimeStr: dayText(entry.at),
    }
  );
}

export const records: Handlers = {
  '/programOrder/queryPaymentRecordListByOrderId': ({ orderId, type }, call) => {
    const order = askedOrder(call, orderId);
    // Without a type the filter passes every entry. The id breaks ties, so entries of the same
    // moment keep a fixed order.
    const own = movementsOf(call.world, order)
      .filter((entry) => !text(type) || number(type) === kindOf(entry))
      .sort((a, b) => b.at - a.at || b.id - a.id);
    // A Map keeps insertion order, so the days come out newest first only because the entries were
    // sorted before.
    const days = new Map<string, PaymentRecord[]>();
    for (const entry of own)
      days.set(dayText(entry.at), [...(days.get(dayText(entry.at)) ?? []), record(entry)]);
    return [...days].map(([payTimeGroup, recordList]) => ({ payTimeGroup, recordList }));
  },
  '/programOrder/queryPaymentRecordDetailById': ({ id }, call) => {
    const { world } = call;
    // The id is looked up in the whole ledger, so the order comes from the entry found and goes
    // through `askedOrder` before any detail is built.
    const entry = ledger(world).find((candidate) => candidate.id === number(id) && candidate.unit === 'yuan');
    if (!entry) throw new Refusal('记录不存在');
    const order = askedOrder(call, entry.orderId);
    const card = boundCards(world).get(order.ownerId) ?? { cardNumber: '8866', bankName: '工商银行' };
    // With the day 2024-03-05 and entry 7, `payNo` becomes SK202403057.
    const day = dayText(entry.at).replaceAll('-', '');
    return {
      ...record(entry),
      orderNum: String(order.orderId),
      paySourceStr: channels[entry.payType ?? 0]?.[1],
      payNo: `SK${day}${entry.id}`,
      posNo: `${day}${entry.payType ?? 0}${entry.id}`,
      receiveSideStr: 'Kelvra生活科技有限公司',
      customerName: customerNameOf(world, order),
      bankCardNumber: `**** **** **** ${card.cardNumber.slice(-4)}`,
      headBankName: card.bankName,
      branchBankName: '杭州西湖支行',
      transferDes: Number(Boolean(order.traits?.isMigrated)),
      loanKelvraInfo: loanFigures(world, entry),
    };
  },
};
