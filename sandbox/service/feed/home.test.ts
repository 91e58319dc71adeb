/*
 * Checks the home and its feed through the requests a client makes, on the sample people and
 * orders. Each test builds a world with testWorld and signs in there, then compares answers before
 * and after an action. The first one walks through an order's whole life, and the others cover
 * payments, read marks, paging and points.
 */
import { expect, test } from 'vitest';
import { testWorld } from '../world.testing';

test('the demo buttons lead an order from its first day to the finished home', async () => {
  const { ask } = await testWorld().signIn('owner');
  const order = { orderId: 10014210, customerHouseId: 7003 };
  const seen: unknown[] = [];
  for (;;) {
    const { coreOperationAreaInfo: card } = (await ask('/mainPage/v600/mainCore', order)).obj;
    // The order under test belongs to the last house of the list, so its status is read from
    // there.
    const [house] = (await ask('/productprogram/queryUserHouseList')).obj.houseList.slice(-1);
    seen.push([house.orderStatus, card.headInfo.copywritingLeft.leftSecond, card.contentInfo.contentType]);
    const [button] = (await ask('/demo/queryButtonList', order)).obj.buttonList;
    // The list starts with the advance button while a step is left. The state was recorded above,
    // so the finished home is in the list before the loop ends.
    if (!button.buttonUrl.includes('advance')) break;
    expect(await ask('/demo/advance', order)).toMatchObject({ code: 1 });
  }
  // Twelve states mean eleven steps. The status alone is coarse: 3 covers three different cards
  // and 4 another three, which is why the heading is compared too.
  expect(seen).toEqual([
    [1, '待交定金', 4],
    [3, '定金已支付', 2],
    [3, '设计师正在出图', 2],
    [3, '方案已完成', 3],
    [4, '方案已确认，待签约', 3],
    [4, '合同已生成，待付款', 3],
    [4, '款项已付清，待确认清单', 3],
    [5, '开工准备中', 2],
    [5, '硬装施工中', 1],
    [5, '软装配送中', 1],
    [5, '新家已完工', 2],
    [6, '欢迎回家', 4],
  ]);
  const { obj: dues } = await ask('/programOrder/queryPaymentResultByOrderId', order);
  expect(dues).toMatchObject({ stageRemainAmount: 0, stageFillAmount: dues.stageTotalAmount });
  const days = (await ask('/programOrder/queryPaymentRecordListByOrderId', order)).obj;
  // The contract payment was made after the deposit, so this expects the latest record first
  // within the day.
  expect(days[0].recordList.map(({ paymentTypeStr }: { paymentTypeStr: string }) => paymentTypeStr)).toEqual([
    '合同款',
    '定金',
  ]);
});

test('what the host was paid moves the order on, and no less', async () => {
  const world = testWorld();
  const { ask, accessToken } = await world.signIn('owner');
  const orderId = 10014210;
  const status = async () => (await ask('/homePage/v510/mainFrame', { orderId })).obj.orderStatus;
  // Without an amount the host pays whatever is due at this point.
  const pay = async (amount?: number) => (await world.post('/payments', { accessToken, orderId, amount })).ok;
  // Accepted, yet 4000 is not enough to move the order: the status stays 1 until the rest is paid.
  expect(await pay(4000)).toBe(true);
  expect(await status()).toBe(1);
  expect(await pay()).toBe(true);
  expect(await status()).toBe(3);
  expect(await pay(-1)).toBe(false);
});

test('reading messages lowers the count', async () => {
  const { ask } = await testWorld().signIn('owner');
  const count = async () =>
    (await ask('/messageBox/queryUnReadMessageCountByMessageGroupId', { messageGroupId: 0 })).obj[0].count;
  const { list } = (await ask('/messageBox/queryUserMessageBoxList', { pageNo: 1, pageSize: 20 })).obj;
  // In the client's terms, an unread field of 0 marks a message that was not read yet.
  const unread = list.filter((message: { unread: number }) => message.unread === 0);
  expect(await count()).toBe(unread.length);
  // Needs at least one unread message among the owner's samples, all of them within the first page
  // of 20.
  await ask('/messageBox/readMessageByMessageId', { msgId: unread[0].msgId });
  expect(await count()).toBe(unread.length - 1);
  await ask('/messageBox/readAllMessage');
  expect(await count()).toBe(0);
});

test('the feed ends after its last page', async () => {
  const { ask } = await testWorld().signIn('owner');
  const page = async (pageNo: number) =>
    (await ask('/message/getMessageFlowTabList', { orderId: 10013633, pageNo, pageSize: 10, tabFlag: 1 }))
      .obj;
  const numbers = [];
  for (let pageNo = 1; ; pageNo += 1) {
    const messages = await page(pageNo);
    if (messages.length === 0) break;
    numbers.push(...messages.map(({ messageNum }) => messageNum));
  }
  // With ten to a page, more than 25 cards take at least three pages, so the borders between pages
  // are tested as well.
  expect(numbers.length).toBeGreaterThan(25);
  // A card that appeared on two pages would make the set smaller than the list.
  expect(new Set(numbers).size).toBe(numbers.length);
});

test('a confirmed demand earns points, once', async () => {
  const { ask } = await testWorld().signIn('partner');
  const confirm = () => ask('/programOrder/demandConfirmation', { orderId: 10013902, feedBack: '' });
  const points = async () => (await ask('/personalCenter/queryPersonalCenterCornerMark')).obj.kelIntegral;
  const before = await points();
  expect(await confirm()).toMatchObject({ obj: { demandResult: true }, ext: { awardIntegral: 100 } });
  expect(await confirm()).toMatchObject({ obj: { demandResult: false }, ext: {} });
  // The balance proves that the second confirmation granted nothing: before + 100, not before +
  // 200.
  expect(await points()).toBe(before + 100);
});
