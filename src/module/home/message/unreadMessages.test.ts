import { textStore } from '@kelvra/platform';
import type { TestHostOptions } from '@sandbox/testing';
import { host } from '@sandbox/testing';
import { eventually } from '@sandbox/testing/eventually';
import { expect, test } from 'vitest';
import { ApiConfigs, HttpUtil } from '@/services';
import { ImDB } from '@/services/chat';
import { openPhone } from '../phone.testing';
import { store } from '../store';
import { clearChatCount, queryUnRead, readAllMessages, readMessage } from './unreadMessages';
import '../mine/userModel';

const UNREAD = '/messageBox/queryUnReadMessageCountByMessageGroupId';
const news = { messageGroupId: 0, count: 4, msgContent: '方案出炉', createTime: '2026-03-07 09:05' };
const answer = { code: 1, success: true, obj: [{ messageGroupId: 3, count: 9 }, news] };
const at = new Date(2026, 2, 7, 9, 5).getTime();

const greeting = '欢迎咨询Kelvra在线客服，很高兴为您服务';
const nothingNew = [
  { imCount: 0, imContent: greeting },
  { systemCount: 0, systemContent: '没有新的消息' },
];
const systemNews = { systemCount: 4, systemContent: '方案出炉', systemTime: '2026-03-07 09:05' };

async function open(options: TestHostOptions = {}, delay = 0) {
  await openPhone(options);
  await ImDB.deleteChatBodyData();
  await host.answers({ path: UNREAD, answer, delay, times: 1 });
}
const summaries = () => {
  const { imMessageInfo, systemMessageInfo } = store.getState().userModel;
  return [imMessageInfo, systemMessageInfo];
};
const chat = (message: object) => ImDB.insertMessage({ id: '1', readStatus: 0, createTime: at, ...message });

test.each([
  ['android', { msgType: 1, content: '您好' }, '您好'],
  ['ios', { msgType: 3 }, '[图片]'],
  ['android', { msgType: 44 }, '[文件]'],
  ['android', { msgType: 49 }, greeting],
  ['ios', { msgType: 10002, from: '1001' }, '你撤回了一条消息'],
  ['android', { msgType: 10002, from: 'kel' }, '"小Kel"撤回了一条消息'],
] as const)('on %s the chat message %o reads %s', async (os, message, imContent) => {
  await open({ os });
  await textStore.setItem('im_chat_owner', '{"id":"1001"}');
  await chat(message);
  await queryUnRead();
  expect(summaries()).toEqual([{ imCount: 1, imContent, imTime: '03月07日 09:05' }, systemNews]);
});

test('a message that is newer than the slow clock of the phone shows', async () => {
  await open();
  await chat({ msgType: 1, content: '前一条' });
  await chat({ id: '2', msgType: 1, content: '最新一条', createTime: Date.now() + 3_600_000 });
  await queryUnRead();
  expect(summaries()[0]).toMatchObject({ imContent: '最新一条' });
});

test('nothing changes while it is unknown who took a message back, or when the service refuses', async () => {
  await open();
  await queryUnRead();
  const before = summaries();
  await chat({ msgType: 10002, from: '1001' });
  await queryUnRead();
  expect(summaries()).toEqual(before);

  await ImDB.deleteChatBodyData();
  await host.answers({ path: UNREAD, answer: { code: 1, success: false, obj: [] }, times: 1 });
  await queryUnRead();
  expect(summaries()).toEqual(before);
});

test('counts that were asked for before the log-out are not shown after it', async () => {
  await open({}, 300);
  await chat({ msgType: 1, content: '您好，沈先生' });
  const early = queryUnRead();
  await host.set({ user: 'none' });
  await queryUnRead();
  await early;
  expect(summaries()).toEqual(nothingNew);
});

test('whoever reads messages finds them counted', async () => {
  await open({ user: 'family' });
  await chat({ msgType: 1, content: '您好' });
  const early = queryUnRead();
  clearChatCount();
  await early;
  expect(summaries()).toMatchObject([{ imCount: 0 }, systemNews]);

  await queryUnRead();
  clearChatCount();
  expect(summaries()[0]).toEqual({ imCount: 0, imContent: '您好', imTime: '03月07日 09:05' });

  await queryUnRead();
  const { systemCount, systemContent } = store.getState().userModel.systemMessageInfo;
  const { obj } = await HttpUtil.post<{ list: { msgId: number; unread: number }[] }>(
    `${ApiConfigs.host}/messageBox/queryUserMessageBoxList`,
    { pageNo: 1, pageSize: 99 },
  );
  const newest = obj!.list.find(({ unread }) => unread === 0)!;
  await readMessage({ msgId: newest.msgId });
  await eventually(() => expect(summaries()[1]).toMatchObject({ systemCount: systemCount! - 1 }));
  await readMessage({});
  await readAllMessages();
  expect(summaries()[1]).toEqual({ systemCount: 0, systemContent });
});
