import { expect, test } from 'vitest';
import { asArtOrder } from '../goods/asArtOrder';
import type { MallOrder } from './MallOrderService';
import { actionsOf, amountLinesOf, deliveryRowOf, payTimeText } from './mallOrderRules';

const order = (orderType: number, state: number, more?: Partial<MallOrder>) =>
  asArtOrder({ orderId: 1, orderType, state, orderDetailRespList: [{}, {}], ...more });

test.each([
  [order(5, 4), 'service cancel pay'],
  [order(16, 4), 'service pay'],
  [order(2, 4), 'service'],
  [order(17, 13), 'service cancel'],
  [order(17, 13, { voucherMoney: 50 }), 'service'],
  [order(17, 2, { productCommentCount: 2 }), 'invite service reviews'],
  [order(5, 2, { productCommentCount: 1 }), 'service'],
  [order(5, 6), 'service payRest'],
  [order(6, 6), 'service'],
  [order(5, 99), 'service'],
])('the buttons of %j are %s', (shown, buttons) => {
  expect(actionsOf(shown).join(' ')).toBe(buttons);
});

test.each([
  [order(5, 5, { logisticSkipType: 0 }), 'single'],
  [order(5, 2, { logisticSkipType: 1 }), 'multi'],
  [order(5, 5), undefined],
  [order(5, 14, { subStatus: 2 }), 'multi'],
  [order(5, 10, { subStatus: 1 }), undefined],
  [order(17, 5, { logisticSkipType: 0 }), undefined],
])('the delivery row of %j is %s', (shown, row) => {
  expect(deliveryRowOf(shown)).toBe(row);
});

test.each([
  [
    order(5, 4, { kvbMoney: 20, totalPrice: 100, actualPayMent: 80 }),
    ['物流费￥0', 'Kel积分抵扣（已锁定）-￥20', '应付金额￥80'],
  ],
  [order(17, 4, { voucherMoney: 50 }), ['Kel积分抵扣-￥0', '优惠券-￥50', '应付金额￥']],
  [order(1, 4, { kvbMoney: 20, voucherMoney: 50 }), ['应付金额￥']],
])('between total and paid, %j shows %j', (shown, lines) => {
  const texts = amountLinesOf(shown).map(({ label, figure }) => label + figure);
  expect(texts.slice(1, -2)).toEqual(lines);
});

test.each([
  [86_405, '1天0分5秒'],
  [3600, '1时0分0秒'],
  [-1, '0分0秒'],
])('%d seconds to pay read %s', (seconds, text) => {
  expect(payTimeText(seconds)).toBe(`剩余付款时间${text}`);
});
