import { setTimeout as sleep } from 'node:timers/promises';
import { expect, type Phone, test } from './phone.mts';

const room = 'rn://im/ChatRoom';

const receive = (phone: Phone, id: string, message: object) =>
  phone.host.emit('Message.onMessageReceive', {
    id,
    msgType: 1,
    from: 'xiaoKel',
    createTime: Date.now(),
    ...message,
  });

test('messages that come close together are all in sight, and so are later ones', async ({ openPhone }) => {
  const phone = await openPhone(room);
  await phone.see('👌');
  await phone.engine.rest();
  for (const name of ['硬装', '软装', '家具']) {
    await receive(phone, name, { content: `${name}好了` });
    await sleep(100);
    await receive(phone, `${name}清单`, { msgType: 49, extras: { fileName: `${name}清单` } });
    await expect.poll(() => phone.texts()).toEqual(expect.arrayContaining([`${name}好了`, `${name}清单`]));
  }
});

test('whoever reads older messages stays there when new ones come', async ({ openPhone }) => {
  const phone = await openPhone(room);
  await phone.see('👌');
  await phone.engine.rest();
  for (const _ of [1, 2]) await phone.swipe({ x: 188, y: 244 }, { x: 188, y: 568 });
  const before = phone.texts();
  expect(before).not.toContain('👌');
  for (const id of ['a', 'b']) await receive(phone, id, { content: `新的${id}` });
  await phone.engine.rest();
  expect(phone.texts()).toEqual(before);
  for (const _ of [1, 2, 3]) await phone.swipe({ x: 188, y: 568 }, { x: 188, y: 244 });
  await phone.see('新的b');
});

test('the messages are still in sight after the phone was turned on a page above them', async ({
  openPhone,
}) => {
  const phone = await openPhone(room);
  await phone.see('👌');
  await phone.engine.rest();
  await phone.openLink('rn://user/HomeSystemMessage');
  phone.app.turn('landscape');
  await phone.leavePage();
  await phone.see('👌');
});

test('a short conversation stays in sight when the keyboard opens', async ({ openPhone }) => {
  const phone = await openPhone(room, { user: 'new' });
  await phone.see(/装修路上/);
  await phone.type('消息', '你好');
  await phone.see(/装修路上/);
});

for (const tells of [true, false])
  test(`what comes while another page covers the chat is unread until the room is seen again, whether the host ${
    tells ? 'says so' : 'does not'
  }`, async ({ openPhone }) => {
    const phone = await openPhone(room);
    if (!tells) phone.host.reappear = async () => {};
    await phone.see('👌');
    await phone.engine.rest();
    await phone.openLink('rn://user/HomeSystemMessage');
    await phone.see(/系统消息/);
    await phone.host.chat.askForNews();
    await sleep(500);
    expect(phone.host.chat.countUnread()).toBe(1);
    await phone.leavePage();
    await phone.see(/新的进展/);
    if (!tells) await phone.leavePage();
    await expect.poll(() => phone.host.chat.countUnread()).toBe(0);
  });

test('messages count as read in a room that was opened again above itself, and after that has closed', async ({
  openPhone,
}) => {
  const phone = await openPhone(room);
  await phone.see('👌');
  await phone.openLink(room);
  for (const act of ['reads', 'leaves']) {
    if (act === 'leaves') await phone.leavePage();
    await phone.see('👌');
    await phone.engine.rest();
    await phone.host.chat.askForNews();
    await phone.see(/新的进展/);
    await expect.poll(() => phone.host.chat.countUnread()).toBe(0);
  }
});

test('the room works again when it is seen after another phone had the account', async ({ openPhone }) => {
  const phone = await openPhone(room);
  await phone.see('👌');
  await phone.openLink('rn://user/HomeSystemMessage');
  await phone.see(/系统消息/);
  phone.host.chat.kickOut();
  await phone.leavePage();
  await phone.see('👌');
  await phone.seeNo(/当前网络未连接/);
  await phone.host.chat.askForNews();
  await phone.see(/新的进展/);
});

test('the room works again when another one above it has closed that lost the account', async ({
  openPhone,
}) => {
  const phone = await openPhone(room);
  await phone.see('👌');
  await phone.openLink(room);
  await phone.see('👌');
  phone.host.chat.kickOut();
  await phone.see(/当前网络未连接/);
  await phone.leavePage();
  await phone.seeNo(/当前网络未连接/);
  await phone.see('👌');
});

test('a message can be typed on after the app was left and the room was entered anew', async ({
  openPhone,
}) => {
  const phone = await openPhone(room);
  await phone.see('👌');
  await phone.type('消息', '写了一半');
  phone.host.chat.kickOut();
  await phone.see(/当前网络未连接/);
  phone.goAway();
  phone.comeBack();
  await phone.seeNo(/当前网络未连接/);
  await phone.see('👌');
  expect(await phone.written('消息')).toBe('写了一半');
});

test('a message that fails while the room is entered anew, or opened again above itself, can be sent again', async ({
  openPhone,
}) => {
  const phone = await openPhone(room);
  const { chat } = phone.host;
  await phone.see('👌');
  chat.kickOut();
  await phone.see(/当前网络未连接/);
  chat.faults.failsDelivery = true;
  const send = chat.send.bind(chat);
  chat.send = (message) => sleep(1000).then(() => send(message));
  await phone.type('消息', '在吗');
  await phone.press('发送');
  phone.goAway();
  phone.comeBack();
  await phone.seeNo('在吗');
  await phone.reach('重新发送');
  await phone.openLink(room);
  await phone.see('在吗');
  await phone.leavePage();
  await phone.see('👌');
  await phone.engine.rest();
  await phone.reach('重新发送');
  chat.faults.failsDelivery = false;
  await phone.press('重新发送');
  await phone.see(/^您好，我是小Kel。回复/);
});

/** As after a return to the room when another phone had the account. */
async function enterAnew(phone: Phone) {
  phone.host.chat.kickOut();
  await phone.see(/当前网络未连接/);
  phone.goAway();
  phone.comeBack();
  await phone.seeNo(/当前网络未连接/);
  await phone.see('👌');
}

async function readFirstMessage(phone: Phone) {
  const isInSight = () => phone.texts().includes('你好，我想了解一下整装');
  for (let count = 0; count < 30 && !isInSight(); count += 1) {
    if (phone.texts().includes('查看更早的消息')) await phone.press('查看更早的消息');
    await phone.swipe({ x: 188, y: 162 }, { x: 188, y: 650 });
  }
  expect(isInSight()).toBe(true);
}

test('the first message of a long history can be read after the room was entered anew', async ({
  openPhone,
}) => {
  const phone = await openPhone(room);
  await phone.see('👌');
  await enterAnew(phone);
  await readFirstMessage(phone);
});

test('a notification that opens the chat above itself shows all of it, and keeps the place and the text below', async ({
  openPhone,
}) => {
  const phone = await openPhone(room);
  await phone.see('👌');
  await phone.type('消息', '写了一半');
  for (const _ of [1, 2]) await phone.swipe({ x: 188, y: 244 }, { x: 188, y: 568 });
  const before = phone.texts();
  expect(before).not.toContain('👌');
  await phone.openLink(room);
  await phone.see('👌');
  expect(await phone.written('消息')).toBe('写了一半');
  await phone.type('消息', '写完了');
  await readFirstMessage(phone);
  await phone.leavePage();
  // Without the keyboard there is room for more.
  expect(phone.texts()).toEqual(expect.arrayContaining(before));
  expect(phone.texts()).not.toContain('👌');
  expect(await phone.written('消息')).toBe('写完了');
  await readFirstMessage(phone);
});

test('the chat that is opened above itself leads to the log-in when the session has ended, once', async ({
  openPhone,
}) => {
  const phone = await openPhone(room);
  await phone.see('👌');
  await phone.host.service.logOut(phone.host.token);
  await phone.openLink(room);
  await phone.hostPage('login');
  for (const _ of ['log-in', 'upper room']) {
    await phone.leavePage();
    await phone.see('👌');
  }
  await phone.engine.rest();
  expect(phone.pages).toEqual([]);
});

test('a message that fails after the chat was left can be sent when the person is back', async ({
  openPhone,
}) => {
  const phone = await openPhone('rn://user/HomeSystemMessage');
  const { chat } = phone.host;
  await phone.openLink(room);
  await phone.see('👌');
  chat.faults.failsDelivery = true;
  const send = chat.send.bind(chat);
  chat.send = (message) => sleep(1000).then(() => send(message));
  await phone.type('消息', '在吗');
  await phone.press('发送');
  // Android's back key closes the keyboard first.
  while (phone.pages.length) await phone.leavePage();
  await sleep(1500);
  await phone.openLink(room);
  chat.faults.failsDelivery = false;
  await phone.press('重新发送');
  await phone.see(/^您好，我是小Kel。回复/);
});

test('the keyboard that was asked for opens once, not each time the room is entered', async ({
  openPhone,
}) => {
  const phone = await openPhone(room);
  await phone.press('语音');
  await phone.press('键盘');
  expect(phone.engine.hasKeyboard).toBe(true);
  await enterAnew(phone);
  await phone.engine.rest();
  expect(phone.engine.hasKeyboard).toBe(false);
});

test('a conversation that was lost on its way comes by itself', async ({ openPhone }) => {
  const path = '/tessik-im/im/chat/message/listSyncImChatMessage';
  const phone = await openPhone('rn://user/HomeSystemMessage');
  await phone.force({ path, status: 500 });
  await phone.openLink(room);
  await phone.see('查看更早的消息');
  await phone.press('更多');
  await phone.see('👌');
});

test('a picture that is picked after another phone had the account joins the conversation', async ({
  openPhone,
}) => {
  const phone = await openPhone(room);
  await phone.see('👌');
  phone.host.chat.kickOut();
  await phone.press('更多');
  await phone.press('照片');
  await phone.pickPictures();
  await phone.reach('图片');
  await phone.see('👌');
});

test('a message that is only a link can be copied', async ({ openPhone }) => {
  const phone = await openPhone(room);
  await phone.see('👌');
  const link = 'https://example.com/plan';
  await receive(phone, 'link', { content: link });
  const { x, y } = await phone.reach(link);
  await phone.engine.finger.tap(x, y, 1500);
  await phone.see('复制');
  expect(phone.pages).toEqual([]);
});

test('an app that was started without a network logs in to the chat when that is back', async ({
  openPhone,
}) => {
  const phone = await openPhone('rn://home/HomeTab', { online: false });
  await phone.see('我的');
  await phone.engine.rest();
  const logIns = () =>
    phone.host.log.filter(({ module, operation }) => module === 'ImCoreModule' && operation === 'login');
  expect(logIns()).toEqual([]);
  await phone.setOnline(true);
  await expect.poll(() => logIns().length, { timeout: 30_000 }).toBe(1);
});

test('the message tab shows what was said last in a chat that was left', async ({ openPhone }) => {
  const phone = await openPhone();
  await phone.press('好的');
  await phone.press('消息');
  await phone.press(/^欢迎咨询Kelvra在线客服/);
  await phone.see('👌');
  await phone.leavePage();
  await phone.see('👌');
});
