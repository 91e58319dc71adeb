import { asked, host, startHost, told } from '@sandbox/testing';
import { eventually } from '@sandbox/testing/eventually';
import { expect, onTestFinished, test, vi } from 'vitest';
import { ApiConfigs } from '@/services';
import { ImDB, queryUnreadCount } from '@/services/chat';
import { store } from '../../store';
import { ConnectStatus, IMessageType, LoadStatus, LocalStatus, PlayStatus } from '../ChatMessage';
import '../imModel';
import { enterAgain, joinRoom } from './joinRoom';
import { onCardPress } from './openMessage';
import { doImageMsg } from './pickMedia';
import { onReSend, onSend } from './sendMessage';
import { onPlayVoice, transformVoice } from './voices';

const HISTORY = '/tessik-im/im/chat/message/listSyncImChatMessage';
const room = () => store.getState().imModel;
const settled = () => eventually(() => expect(room().isLoadingEarlier).toBe(false));

async function enter(before?: () => unknown) {
  await startHost({ bundle: 'im' });
  await ApiConfigs.changeHosts();
  await before?.();
  onTestFinished(joinRoom());
  await settled();
}

const { loadEarlier } = store.dispatch.imModel;

test('a first visit pages the whole history, each message once', async () => {
  await enter();
  expect(room().messages).toHaveLength(20);
  while (room().hasEarlier) await loadEarlier();
  const ids = room().messages.map(({ id }) => id);
  expect([ids.length, new Set(ids).size]).toEqual([45, 45]);
});

test('a failed page keeps the list, and can be asked for again', async () => {
  await enter();
  await host.answers({ path: HISTORY, status: 500 });
  await loadEarlier();
  expect(room()).toMatchObject({ hasEarlier: true, isLoadingEarlier: false, messages: { length: 20 } });
  await loadEarlier();
  expect(room().messages).toHaveLength(39);
});

test('a refused session ends in the error state, and no log line holds the token', async () => {
  const path = '/tessik-im/im/chat/session/queryDovraChatSession';
  await enter(() => host.answers({ path, answer: { code: 0 } }));
  expect(room().loadStatus).toBe(LoadStatus.ERROR);
  const lines = host.log.filter(({ module }) => module.startsWith('Log'));
  expect(lines).not.toEqual([]);
  expect(JSON.stringify(lines)).not.toContain(host.token);
});

test('after a new log-in the open room goes on in the new session', async () => {
  await enter();
  await host.set({ user: 'none' });
  await host.set({ user: 'owner' });
  await eventually(() => expect(room().messages).toHaveLength(20));
  await settled();
  await loadEarlier();
  expect(room().messages).toHaveLength(39);
});

test('a page of older messages that comes after the log-out is not kept on the phone', async () => {
  await enter();
  const kept = told('insertMessage').length;
  await host.answers({ path: HISTORY, delay: 500 });
  const page = loadEarlier();
  await eventually(async () => expect(await asked(HISTORY)).toHaveLength(2));
  await host.set({ user: 'none' });
  await page;
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(told('insertMessage')).toHaveLength(kept);
});

test('whoever opens the room has read all of it', async () => {
  const unread = Array.from({ length: 25 }, (_, index) => ({
    id: `${index}`,
    readStatus: 0,
    createTime: index,
  }));
  await enter(() => ImDB.insertMessage(unread));
  expect(await queryUnreadCount()).toBe(0);
});

test('after the account was used on another phone, the room works again with the app’s return', async () => {
  await enter();
  await host.emit('Message.kickOther', {});
  await eventually(() => expect(room().connectStatus).toBe(ConnectStatus.FAILED));
  await host.set({ online: false });
  await onSend({ msgType: IMessageType.TEXT, content: '在吗' });
  await eventually(() => expect(room().messages[0].localStatus).toBe(LocalStatus.SEND_TIME_OUT));
  await host.set({ online: true });
  document.dispatchEvent(new Event('visibilitychange'));
  await eventually(() => expect(told('login')).toHaveLength(2));
  await eventually(() => expect(room().connectStatus).toBe(ConnectStatus.SUCCESS));
  // What could not be sent meanwhile still offers that.
  await eventually(() => expect(room().messages).toHaveLength(21));
  expect(room().messages[0]).toMatchObject({ content: '在吗', localStatus: LocalStatus.SEND_TIME_OUT });
});

test.for([3, 25])(
  'a message that could not be sent stands below %i newer ones in the next entry',
  async (count) => {
    await enter();
    await host.set({ online: false });
    await onSend({ msgType: IMessageType.TEXT, content: '在吗' });
    await eventually(() => expect(room().messages[0].localStatus).toBe(LocalStatus.SEND_TIME_OUT));
    await host.set({ online: true });
    const newer = Array.from({ length: count }, (_, index) => ({
      id: `${index}`,
      createTime: Date.now() + 1 + index,
    }));
    await ImDB.insertMessage(newer);
    enterAgain();
    await eventually(() => expect(room().messages[0].id).toBe(newer.at(-1)!.id));
    await settled();
    if (count > 20) await loadEarlier();
    await eventually(() => expect(room().messages[count].content).toBe('在吗'));
  },
);

test('a room that opens above another one also shows what the phone has only stored', async () => {
  await enter();
  await ImDB.insertMessage([{ id: 'pushed', msgType: IMessageType.TEXT, createTime: Date.now() }]);
  onTestFinished(joinRoom());
  await eventually(() => expect(room().messages).toHaveLength(21));
  expect(room().messages[0].id).toBe('pushed');
});

test('in a room that opens above, only a withdrawal that the phone has stored takes a message away', async () => {
  await enter();
  const [gone, kept] = room().messages.map(({ id }) => id);
  const createTime = Date.now();
  await ImDB.insertMessage([
    { id: 'notice', msgType: IMessageType.MSG_WITHDRAW, createTime, extras: { regetMsgId: gone } },
    { id: 'text', msgType: IMessageType.TEXT, createTime: createTime - 1, extras: { regetMsgId: kept } },
  ]);
  onTestFinished(joinRoom());
  await eventually(() => expect(told('deleteMessage')).toEqual([[gone]]));
  expect(
    room()
      .messages.map(({ id }) => id)
      .slice(0, 3),
  ).toEqual(['notice', 'text', kept]);
});

test('messages that the host hands over while the room is entered anew join the conversation', async () => {
  await enter();
  await host.set({ online: false });
  await onSend({ msgType: IMessageType.TEXT, content: '在吗' });
  await eventually(() => expect(room().messages[0].localStatus).toBe(LocalStatus.SEND_TIME_OUT));
  await host.set({ online: true });
  enterAgain();
  await eventually(() => expect(room().messages).toEqual([]));
  await host.emit('Message.onMessageReceive', { id: 'news', msgType: 1, createTime: Date.now() });
  await eventually(() => expect(room().messages).toHaveLength(22));
  expect(room().messages.slice(0, 3)).toMatchObject([{ id: 'news' }, { content: '在吗' }, { content: '👌' }]);
});

test('a voice message whose transcript comes while the room is entered anew hides no newer messages', async () => {
  await enter();
  const { messages } = room();
  const voice = messages.find(({ msgType }) => msgType === IMessageType.VOICE)!;
  enterAgain();
  await eventually(() => expect(room().messages).toEqual([]));
  await host.emit('Message.onMessageReceive', { ...voice, content: '文字' });
  await eventually(() => expect(room().messages.map(({ id }) => id)).toEqual(messages.map(({ id }) => id)));
});

test('a voice message stops when the room is entered anew', async () => {
  await enter();
  vi.spyOn(HTMLMediaElement.prototype, 'play').mockResolvedValue();
  const pause = vi.spyOn(HTMLMediaElement.prototype, 'pause');
  onTestFinished(() => void vi.restoreAllMocks());
  await onPlayVoice(room().messages.find(({ msgType }) => msgType === IMessageType.VOICE)!);
  expect(room().messages.filter(({ playStatus }) => playStatus === PlayStatus.PLAYING)).toHaveLength(1);
  expect(pause).not.toHaveBeenCalled();
  enterAgain();
  await eventually(() => expect(pause).toHaveBeenCalled());
});

test('an upload that stores nothing offers a resend, which delivers the picture', async () => {
  await enter();
  await host.answers({ path: '/file/upload', answer: { code: 200 } });
  await doImageMsg({ uri: URL.createObjectURL(new Blob(['picture'])), width: 4, height: 3 });
  await eventually(() => expect(room().messages[0].localStatus).toBe(LocalStatus.SEND_TIME_ERROR));
  expect(told('sendImageMessage')).toEqual([]);

  await onReSend([room().messages[0]]);
  const picture = () => room().messages.find(({ sendDirect }) => sendDirect === 0);
  await eventually(() =>
    expect(picture()).toMatchObject({ msgType: 3, localStatus: 2, id: expect.any(String) }),
  );
});

test('the host is told where the service keeps a voice message, not the phone', async () => {
  await enter();
  const fileUrl = URL.createObjectURL(new Blob(['voice']));
  await onSend({ msgType: IMessageType.VOICE, extras: { fileUrl, voicelength: 1500 } });
  expect(told('sendAudioMessage')).toHaveLength(1);
  expect(JSON.stringify(told('sendAudioMessage'))).not.toContain('blob:');
});

test('a video over the limit is not added', async () => {
  await enter();
  await doImageMsg({ type: 1, data: [{ uri: 'blob:video', fileSize: 51 * 1024 * 1024 }] });
  expect(room().messages).toHaveLength(20);
});

test('a transcript joins its voice message', async () => {
  await enter();
  const voice = () => room().messages.filter(({ msgType }) => msgType === IMessageType.VOICE);
  await transformVoice(voice()[0]);
  await eventually(() =>
    expect(voice()).toMatchObject([{ isTransforming: 'end', content: expect.stringContaining('瓷砖') }]),
  );
});

test('a message that is delivered twice stands once', async () => {
  await enter();
  const receive = (id: string) => host.emit('Message.onMessageReceive', { id, msgType: 1, content: '您好' });
  for (const id of ['first', 'first', 'second']) await receive(id);
  await eventually(() => expect(room().messages[0].id).toBe('second'));
  expect(
    room()
      .messages.slice(0, 3)
      .map(({ id }) => id),
  ).toEqual(['second', 'first', expect.stringMatching(/^\d/)]);
});

test('a message that the assistant withdraws leaves a notice in its place, and the phone', async () => {
  await enter();
  await onSend({ msgType: IMessageType.TEXT, content: '撤回' });
  await eventually(() =>
    expect(room().messages.slice(0, 2)).toMatchObject([{ msgType: 10002 }, { content: '撤回' }]),
  );
  // Or it would be back on the next visit.
  expect(told('deleteMessage')).toEqual([[room().messages[0].extras?.regetMsgId]]);
});

test.for([
  ['h5://WebRequestDetailPage?id=1', true],
  ['h5://OtherPage?id=1', false],
  ['https://other.test/?x=WebRequestDetailPage', false],
] as const)('a card that leads to %s carries the token: %s', async ([appRouter, hasToken]) => {
  await startHost({ bundle: 'im' });
  await onCardPress({ extras: { appRouter } });
  await eventually(() => expect(told('jumpNative')).toHaveLength(1));
  expect(JSON.stringify(told('jumpNative')).includes(host.token)).toBe(hasToken);
});

test.for(['older', 'newer'])(
  'of two rooms the %s one closes, and the other loads and hears',
  async (closing) => {
    await startHost({ bundle: 'im' });
    await ApiConfigs.changeHosts();
    const leave = { older: joinRoom(), newer: joinRoom() };
    leave[closing as 'older']();
    onTestFinished(closing === 'older' ? leave.newer : leave.older);
    await eventually(() => expect(room().loadStatus).toBe(LoadStatus.SUCCESS));
    await settled();
    await onSend({ msgType: IMessageType.TEXT, content: '撤回' });
    await eventually(() => expect(room().messages[0].msgType).toBe(IMessageType.MSG_WITHDRAW));
  },
);
