import { type Bank, banks } from '../bankCard/banks';
import { bankOf, checkIdNumber, checkName, holderName, idNumberOf } from '../bankCard/checks';
import { Refusal, text } from '../endpoint';
import type { Handlers } from '../handlers';
import { checkPayable, readAmount } from '../order/payments';
import { orderToPay } from './cashier';
import { openPayOrder, payCards } from './gateway';

const face = ({ id, bankName }: Bank) => ({
  bankName,
  bankLogo: `picture://common-system/staticImage/bank_${id}`,
});
const limitText = (yuan: number) => (yuan < 10_000 ? `${yuan}元` : `${yuan / 10_000}万元`);

export const cardPayments: Handlers = {
  '/lianlian/getCardInfo': ({ cardNo }) => ({ singleAmount: bankOf(cardNo).singleAmount }),
  '/lianlian/getBankListByLianlian': () => ({
    bankList: banks.map((bank) => ({
      ...face(bank),
      singleAmount: limitText(bank.singleAmount),
      dayAmount: limitText(bank.dayAmount),
    })),
  }),
  '/lianlian/getBankListByUserId': (_, { world, user }) => ({
    enabled: true,
    bankList: payCards(world)
      .filter(({ userId }) => userId === user.id)
      .map(({ cardNo, acctName, idNo }) => {
        const bank = bankOf(cardNo);
        const { singleAmount, dayAmount } = bank;
        const holder = { acctName, idCard: idNo, completeBankCard: cardNo };
        return { ...face(bank), ...holder, singleAmount, dayAmount, cardTypeDesc: '储蓄卡' };
      }),
  }),
  '/lianlian/getIdCardByUserId': (_, call) => {
    const idCard = idNumberOf(call.world, call.user);
    const idCardDesc = idCard && `${idCard.slice(0, 4)}**********${idCard.slice(-4)}`;
    return { userName: holderName(call), idCard, idCardDesc };
  },
  '/pay/common': ({ orderId, customerHouseId, cardNo, acctName, idNo, actualPayMent }, call) => {
    const order = orderToPay(call, orderId, customerHouseId);
    const amount = readAmount(actualPayMent);
    checkPayable(call.world, order, amount);
    if (amount > bankOf(cardNo).singleAmount) throw new Refusal('支付金额超过单笔限额');
    checkName(call, acctName);
    checkIdNumber(call, idNo);
    const card = { userId: call.user.id, cardNo: text(cardNo), acctName: text(acctName), idNo: text(idNo) };
    const gatewayUrl = openPayOrder(call.world, { order, card, amount });
    return { orderNum: order.orderId, orderInfo: JSON.stringify({ gatewayUrl }) };
  },
};
