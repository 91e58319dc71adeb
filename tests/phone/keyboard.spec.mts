import { expect, type Phone, test } from './phone.mts';

/** Checks that the button or field of this name ends above the keyboard. */
async function standsAbove(phone: Phone, name: string | RegExp) {
  const { node } = await phone.reach(name);
  const [, top, , height] = phone.engine.rectOf(node);
  expect(top + height).toBeLessThanOrEqual(phone.engine.keyboardTop);
}

test('a comment bar stands above the keyboard, and a sheet with a field and its button', async ({
  openPhone,
}) => {
  const article = await openPhone('rn://life/LifeArticleCommentPage?articleId=5001');
  const fieldHeight = async () => article.engine.rectOf((await article.reach('添加评论')).node)[3];
  const oneLine = await fieldHeight();
  await article.type('添加评论', '客厅真亮堂，'.repeat(10));
  expect(await fieldHeight()).toBeGreaterThan(oneLine);
  await standsAbove(article, '添加评论');
  await standsAbove(article, '发表');

  const site = await openPhone('rn://decoration/HardProgressPage?orderId=10012987');
  await site.press('水电阶段');
  await site.press('我要评价');
  await site.type(/^您对/, '满意');
  await standsAbove(site, /^您对/);
  await standsAbove(site, '提交');
});

test('a button on the keyboard has no room below it for the home indicator', async ({ openPhone }) => {
  const phone = await openPhone('rn://decoration/OptPayOrderPage?orderId=10013633');
  await phone.type('支付金额', '100');
  await standsAbove(phone, '支付');
  const [, top, , height] = phone.engine.rectOf((await phone.reach('支付')).node);
  expect(phone.engine.keyboardTop - top - height).toBeLessThan(phone.engine.insets.bottom);
});

test('a form scrolls to the field that has the focus, and its button rises', async ({ openPhone }) => {
  const phone = await openPhone('rn://decoration/DNADesignDemandStepOnePage?orderId=10013902', {
    user: 'partner',
  });
  await phone.type('还有什么想告诉设计师的？', '要一个大书房');
  await standsAbove(phone, '还有什么想告诉设计师的？');
  await standsAbove(phone, '提交需求');
});

test("after Android's back key has hidden the keyboard, the same field can be typed into again", async ({
  os,
  openPhone,
}) => {
  test.skip(os !== 'android');
  const phone = await openPhone('rn://life/NewHomeSunDetail?shareOrderId=6002');
  for (const text of ['第一次', '第二次']) {
    await phone.press('评论');
    await phone.type('添加评论', text);
    phone.engine.back();
  }
  await expect.poll(() => phone.engine.focused).toBe(undefined);
});

test('a field that leaves its page takes the keyboard along', async ({ openPhone }) => {
  const phone = await openPhone('rn://im/ChatRoom?token={token}', { user: 'owner' });
  await phone.type('消息', '您好');
  await phone.press('语音');
  expect(phone.engine.hasKeyboard).toBe(false);
});

test("Android's floating keyboard moves no button", async ({ os, openPhone }) => {
  test.skip(os !== 'android');
  const phone = await openPhone('rn://decoration/EvaluateServePage?taskId=BX860103&maintainTime=2026-03-18', {
    user: 'resident',
  });
  const topOfButton = async () => phone.engine.rectOf((await phone.reach('提交')).node)[1];
  const before = await topOfButton();
  const { window, insets } = phone.engine;
  // It covers nothing, and the height of the phone's keys is subtracted (checkForKeyboardEvents in ReactRootView.java).
  const endCoordinates = { screenY: window.height - insets.bottom, height: -insets.bottom };
  const showKeyboard = () => phone.engine.emit('keyboardDidShow', { endCoordinates });
  Object.assign(phone.engine, { showKeyboard, checkFocusCall() {} });
  await phone.type('说说你的感受！', '修得很快');
  expect(await topOfButton()).toBe(before);
});

test('a comment can be typed on a hardware keyboard', async ({ openPhone }) => {
  const phone = await openPhone('rn://life/NewHomeSunDetail?shareOrderId=6002');
  // A field has the focus then, and no keyboard shows.
  Object.assign(phone.engine, { showKeyboard() {}, checkFocusCall() {} });
  await phone.press('评论');
  await phone.type('添加评论', '好看');
  await phone.press('发送');
  await phone.see(/好看/);
});
