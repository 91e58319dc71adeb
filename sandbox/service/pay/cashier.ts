import { type Call, number, Refusal } from '../endpoint';
import type { Handlers } from '../handlers';
import { askedHouse } from '../house/houses';
import { listed } from '../house/houseViews';
import { canLoanAmount } from '../loan/loans';
import { askedOrder, DEPOSIT, houseOf, type Order, orderOf } from '../order/orders';
import { dues } from '../order/payments';
import { discountOf, finalPriceOf, unpaidPriceDropOf } from '../order/price';
import { hasReached, stages } from '../order/stages';
import { ADVISER_MOBILE, customerNameOf, stateOf } from '../order/whole/facts';
import { publishPdf } from '../pdf/publishPdf';
import { gradeOf } from '../rights/ownRights';
import { upgradeRightsOf } from '../solution/upgradeRights';
import { type World, worldPart } from '../World';

const depositClauses = [
  '定金用于锁定您的设计名额与当期优惠，签约时全额抵作合同款。',
  `交满${DEPOSIT}元定金即可提交设计需求。`,
  '签约前可追加定金；累计定金达到相应额度后，会员等级自动提升。',
  '确认设计方案前可申请退还定金，款项于15个工作日内退至您绑定的银行卡。',
];

/** By their `type`. */
const agreements = ['Tavora认购协议书', 'Tavora追加定金协议书'];

/** The orders whose customer has asked to pay at the shop. */
export const offlineAppointments = worldPart(() => new Set<number>());

/** A client that knows no order yet names its house. */
export function orderToPay(call: Call, orderId: unknown, customerHouseId?: unknown): Order {
  if (number(orderId) > 0) return askedOrder(call, orderId);
  return orderOf(call.world, askedHouse(call, customerHouseId));
}

function addressOf(world: World, order: Order): string {
  const { buildingAddress, roomAddress } = listed(world, houseOf(world, order));
  return `${buildingAddress} ${roomAddress}`.trim();
}

function agreement(world: World, type: number, terms?: { order: Order; amount: number }): string {
  const blank = '________';
  const customer = terms ? customerNameOf(world, terms.order) : blank;
  return publishPdf(world, {
    title: agreements[type],
    blocks: [
      {
        table: [
          ['项目', '内容'],
          ['甲方（客户）', customer],
          ['乙方', 'Kelvra生活科技有限公司'],
          ['装修地址', terms ? addressOf(world, terms.order) : blank],
          [type ? '追加定金' : '定金', `${terms?.amount ?? blank}元`],
        ],
        widths: [1, 2],
      },
      { heading: '定金条款' },
      ...depositClauses.map((clause, index) => `${index + 1}. ${clause}`),
    ],
  });
}

export const cashier: Handlers = {
  '/programOrder/v5/queryFamilyOrderPayInfo': ({ orderId, customerHouseId }, call) => {
    const { world } = call;
    const order = orderToPay(call, orderId, customerHouseId);
    const { stageFillAmount, stageRemainAmount } = dues(world, order);
    const price = finalPriceOf(order) ?? 0;
    return {
      orderNum: order.orderId,
      orderStatus: stateOf(order),
      orderSubStatus: stages[order.stage].orderSubStatus,
      allMoney: price > 0 && stageFillAmount >= price ? 1 : 0,
      hasDepositContract: hasReached(order.stage, 'deposited'),
      newRestAmount: stageRemainAmount,
      paidAmount: stageFillAmount,
      finalOrderPrice: { value: price, copyWriter: '合同总价：' },
      minDeposit: DEPOSIT,
      orderSource: listed(world, houseOf(world, order)).orderSource,
      houseInfo: addressOf(world, order),
      gradeId: gradeOf(order),
      adviserMobile: ADVISER_MOBILE,
      solutionAmount: order.solution?.price ?? 0,
      ...upgradeRightsOf(order),
      otherDisAmount: discountOf(order),
      preferentialAmount: unpaidPriceDropOf(order),
      canLoanAmount: canLoanAmount(world, order),
    };
  },
  '/dic/getTextDescByKey': ({ keyType }) =>
    number(keyType) === 1 ? depositClauses.slice(1) : depositClauses,
  '/programOrder/queryContractTemplateList': (_, { world }) => ({
    contractTemplateList: agreements.map((typeName, type) => ({
      type,
      typeName,
      filePath: agreement(world, type),
    })),
  }),
  '/orderContract/preview/deposit': ({ orderNum, houseId, amount }, call) => ({
    fileUrl: agreement(call.world, 0, { order: orderToPay(call, orderNum, houseId), amount: number(amount) }),
  }),
  '/orderContract/preview/depositAdd': ({ orderNum, amount }, call) => {
    const order = askedOrder(call, orderNum);
    if (number(amount) <= 0) throw new Refusal('请先输入追加的定金金额');
    return { fileUrl: agreement(call.world, 1, { order, amount: number(amount) }) };
  },
  '/programOrder/v6/appointOfflinePay': ({ orderNum, customerHouseId }, call) => {
    offlineAppointments(call.world).add(orderToPay(call, orderNum, customerHouseId).orderId);
  },
};
