/*
 * Checks the rules behind the privilege pages, mostly as tables of input states and expected
 * texts. The first tests call pure functions with small hand-made records. The last two start the
 * sandbox host and go through the store or the service, so there the order of requests matters.
 */
import { asked, startHost } from '@sandbox/testing';
import { expect, test } from 'vitest';
import { store } from '../store';
import {
  badgeOf,
  KelJieShi,
  KelJiujiu,
  KelvraDai,
  KelWuYou,
  upgradeDeduction,
} from './components/privilegeStates';
import { classifyHead, needsBankCard, progressFills } from './mine/mineRules';
import type { Consumption } from './Rights';
import { RightsService } from './RightsService';
import './subsidy/rightsModels';
import { payReminder, subsidyNote } from './subsidy/subsidyTexts';

// The states are consumeStatus values, with 0 meaning not chosen. In the first row 1, 1 and 2 make
// three chosen against a limit of five. In the third, five items are chosen and each is at 2 or
// more, so the choice counts as used up. The fourth has six, over the limit, and its title loses
// the count. toMatchObject compares just the keys each row names.
test.for<[number, number[], object]>([
  [1, [1, 1, 2, 0], { title: '情义无价特权 5项', line: '当前已选择3项权益，如需重选请', contact: 'link' }],
  [1, [0, 0], { contact: 'button' }],
  [1, [2, 2, 3, 4, 4], { line: '当前可选权益已全部选择并使用，请升级获得更多权益' }],
  [1, [2, 2, 2, 2, 2, 2], { title: '情义无价特权', line: '当前已消费6项权益' }],
  [3, [0], { line: '您已获得全部16项权益' }],
  [0, [4, 0], { title: '情义无价特权', line: '当前已消费1项权益', isSpecial: true }],
])('grade %i with a choice of five in the states %j', ([gradeId, states, head]) => {
  const itemDetailList = states.map((consumeStatus, itemId) => ({ itemId, consumeStatus }));
  expect(
    classifyHead({ classifyName: '情义无价', rightsConfirmedLimit: 5, itemDetailList }, gradeId),
  ).toMatchObject(head);
});

// With no card, a loan in state 3 asks for one, but two items in state 4 don't. The last row has a
// card and isn't asked.
test.for([
  [3, 1, undefined, true],
  [4, 4, undefined, false],
  [1, 1, '6222', false],
] as const)(
  'a loan in state %i and cash in %i with the card %s ask for one: %s',
  ([loan, cash, cardNumber, asks]) => {
    const rights = { loan: { itemId: 8, consumeStatus: loan }, cash: { itemId: 9, consumeStatus: cash } };
    expect(needsBankCard(rights, { userBindCardApiIsSuccess: true, cardNumber })).toBe(asks);
  },
);

test('the bar fills up to the grade, and in part towards the next', () => {
  // Four nodes give three stretches of the bar. At grade 1 the first is full, and 150 lies a
  // quarter of the way from 100 to 300: 50 / 200 = 0.25. An amount of 900 fills the second stretch
  // but doesn't spill into the third, because the grade is still 1.
  const nodeDtoList = [0, 100, 300, 700].map((gradeAmount) => ({ gradeAmount }));
  expect(progressFills({ gradeId: 1, fundAmount: 150, nodeDtoList })).toEqual([1, 0.25, 0]);
  expect(progressFills({ gradeId: 1, confirmReapAmount: 900, nodeDtoList })).toEqual([1, 1, 0]);
});

// The used count covers visits in status 2, so 1, 2, 2 gives 2/3. The dates list the visits last
// first, including those in another status, but are absent in the rows where no visit has reached
// 2.
test.for<[number, number[], string, string, string | undefined]>([
  [1, [], 'waiting', '0/3', undefined],
  [3, [1], 'working', '0/3', undefined],
  [3, [1, 2, 2], 'working', '2/3', '2\n1\n0'],
  [3, [9, 2], 'waiting', '1/3', '1\n0'],
  [4, [2], 'used', '1/3', '0'],
])('cleaning in state %i with visits %j', ([consumeStatus, visits, mark, used, dates]) => {
  // The index serves as the date, which makes the expected order easy to read.
  const consumerRecordVos = visits.map((status, index) => ({ status, consumerTimeStr: String(index) }));
  const record = { itemId: 15, consumeStatus, itemRewardQuota: '3', consumerRecordVos };
  const block = KelJieShi(record);
  expect([block?.mark, ...block!.rows!.slice(1).map((row) => (row ? row[1] : undefined))]).toEqual([
    mark,
    used,
    dates,
  ]);
  expect(badgeOf(record, [record])).toBe(mark);
});

// Adding 0.1 and 0.2 in floating point gives 0.30000000000000004, so 0.30 proves the sum is
// rounded. 15000 is shown in units of ten thousand, and the thousands comma is dropped from
// 1,234.50. The warranty rows add up: 24 + 6 = 30 months.
test('amounts in the state sentences are exact', () => {
  const record = (more: Partial<Consumption>) => ({ itemId: 1, consumeStatus: 4, ...more });
  const sentences = [
    KelvraDai(record({ loanRewardDetailVo: { refundedAmount: 0.1, refundingAmount: 0.2 } })),
    KelWuYou(record({ itemRewardQuota: '15000', consumerRecordVos: [{}] })),
    upgradeDeduction({
      itemId: 16,
      itemName: 'Kel升级',
      consumeStatus: 4,
      rightConsumeDesc: '已抵1,234.50元。',
    }),
  ];
  expect(sentences.map((block) => block?.sentence[1])).toEqual(['0.30元', '1.5万元', ' 1234.50 ']);
  const warranty = KelJiujiu(record({ itemRewardQuota: '6', kelJiuJiuRewardDetailVo: { expiryDate: '2' } }));
  expect(warranty?.rows?.slice(0, 3).map((row) => (row ? row[1] : ''))).toEqual(['24月', '6月', '30月']);
});

// The first row shows that a hidden subsidy gives the estimating note even when the flag is 1.
test.for([
  [false, 1, 0, '补贴预估中', '友情提醒：装修款还未交清'],
  [true, 1, 0, '未达到补贴标准', '友情提醒：当前支付金额暂未达到补贴标准'],
  [true, 0, 2, '补贴金额核算中', undefined],
  [true, 2, 1, undefined, undefined],
] as const)(
  'subsidy shown %s, flag %i, paid %i',
  ([showSubsidyMoney, achieveSubsidyStandardFlag, allMoney, note, reminder]) => {
    const rights = { showSubsidyMoney, achieveSubsidyStandardFlag, allMoney };
    expect([subsidyNote(rights), payReminder(rights)]).toEqual([note, reminder]);
  },
);

test('a late response for another order is dropped, and the mask is stored', async () => {
  const host = await startHost();
  const model = store.dispatch.orderRightsModel;
  await host.answers({ path: '/right/queryMineRights', delay: 400 });
  const late = model.queryMineRights({ orderNum: 10012987 });
  // The second query must not start until the first has reached the host, or the delay could hit
  // the wrong request. Awaiting both afterwards ensures the late answer has come in before the
  // store is checked.
  await expect.poll(() => asked('/right/queryMineRights')).toHaveLength(1);
  await Promise.all([model.queryMineRights({ orderNum: 10013633 }), late]);
  expect(store.getState().orderRightsModel.orderRights.orderNum).toBe('10013633');

  // Cleaning the model and querying again shows that the flag outlives the model's own state.
  await model.updateMoneyHideStatus({ orderNum: 10013633 });
  model.cleanData();
  await model.queryMineRights({ orderNum: 10013633 });
  expect(store.getState().orderRightsModel.moneyHideStatus).toBe(true);
});

test('the service keeps a full choice, and refuses one that drops a used privilege', async () => {
  await startHost({ user: 'resident' });
  const order = { orderNum: 10009871, classifyNo: 4 };
  const confirm = async (itemIds: number[]) =>
    (await RightsService.confirm.send({ ...order, itemIds })).ext?.msg;
  // Both lists hold eight ids and differ in one: the first has 16 where the second has 10. Leaving
  // out 10, which is already used, is what gets it refused.
  expect(await confirm([11, 13, 14, 15, 16, 24, 25, 26])).toBe('已使用的权益不能取消');
  expect(await confirm([10, 11, 13, 14, 15, 24, 25, 26])).toBeUndefined();
  const { obj } = await RightsService.singleClassify.send(order);
  const chosen = obj?.itemDetailList?.filter(({ consumeStatus }) => consumeStatus);
  expect(chosen?.map(({ itemId }) => itemId)).toEqual([10, 11, 13, 14, 15, 24, 25, 26]);
});
