/*
 * Answers the chat client: it lists, withdraws and transcribes messages, and takes new ones in.
 * Handlers work on the caller's own conversation, changing its rows at once, while what the
 * assistant does in return reaches the phone later through deliver. A sent message is therefore
 * confirmed in the response before its reply exists.
 */
import type { HistoryRow } from '@/module/im/chat/ChatService';
import { timeText } from '../dates';
import { type Call, number, Refusal, reply, text } from '../endpoint';
import { feature } from '../feature';
import type { UndeclaredHandlers } from '../handlers';
import { jsonLink } from '../sampleLinks';
import { assistantReply, samples } from './assistant';
import { ASSISTANT, addRow, conversationOf, deliver, withdraw } from './conversations';

const THINKING = 900;
const WITHDRAW_WINDOW = 300_000;

/**
 * unref keeps a waiting reply from holding the Node process open.
 */
const later = (act: () => void) => setTimeout(act, THINKING).unref();

function askedRow({ world, user }: Call, messageId: unknown) {
  const talk = conversationOf(world, user);
  // Searches the caller's own conversation, so the id of another user's message counts as not
  // found.
  const row = talk.rows.find((candidate) => candidate.messageId === text(messageId));
  if (!row) throw new Refusal('消息不存在');
  return { talk, row };
}

/** The chat service responds with `data` in place of `obj`. The `transport` paths are the host's chat client's. */
const undeclaredHandlers: UndeclaredHandlers = {
  '/tessik-im/im/chat/session/queryDovraChatSession': (_, { world, user }) =>
    reply({
      data: {
        id: conversationOf(world, user).sessionId,
        fromImAccount: ASSISTANT,
        headImg: 'picture://face/kel',
      },
    }),

  '/tessik-im/im/chat/message/listSyncImChatMessage': ({ sessionIds, endTime, size }, { world, user }) => {
    const { sessionId, rows } = conversationOf(world, user);
    // Wrapping and flattening lets sessionIds be a single id or a list.
    if (![sessionIds].flat().map(text).includes(text(sessionId))) throw new Refusal('会话不存在');
    // Times are compared as text, so this relies on timeText giving strings that sort like the
    // times. A row exactly at endTime is included.
    const older = rows.filter(({ createTime }) => timeText(createTime) <= text(endTime));
    // The client gets the newest rows first: from rows 1, 2, 3 a size of 2 gives 3, 2. reverse
    // works in place, which is harmless here as older is a new array from filter; on rows itself
    // it would turn the stored conversation round.
    return reply({ data: { list: older.reverse().slice(0, number(size, 20)) } });
  },

  '/tessik-im/im/chat/message/withdraw': ({ messageId }, call) => {
    const { talk, row } = askedRow(call, messageId);
    // The notice of the user's own withdrawal is also a row sent by the user, so the direction
    // alone would let it be withdrawn in turn.
    if (row.sendDirect !== 0 || row.msgType === 10002) throw new Refusal('这条消息不能撤回');
    // A message exactly five minutes old is already too late.
    if (Date.now() - row.createTime >= WITHDRAW_WINDOW) throw new Refusal('发送超过5分钟的消息不能撤回');
    withdraw(call.world, talk, row);
    return reply({});
  },

  '/tessik-im/im/chat/message/voiceTranslate': ({ messageId }, call) => {
    const { talk, row } = askedRow(call, messageId);
    if (row.msgType !== 34) throw new Refusal('这不是语音消息');
    // The sandbox recognises no speech.
    row.content = talk.transcripts.get(row.messageId) ?? '（没有听清这段语音）';
    later(() => deliver(call.world, talk, row));
    return reply({});
  },

  '/tessik-im/transport/send': ({ msgType, content, extras }, { world, user }) => {
    const talk = conversationOf(world, user);
    const sent = addRow(world, talk, true, {
      msgType: number(msgType, 1),
      content: text(content),
      extras: extras as HistoryRow['extras'],
    });
    later(() => {
      // The reply is made and stored only when the delay is over, so a listing in the meantime
      // shows the question without it.
      const row = addRow(world, talk, false, assistantReply(world, sent));
      deliver(world, talk, row);
      // Looks at the user's words and not at the chosen topic: “图片撤回” gets the picture, which is
      // withdrawn after another 900 ms.
      if (sent.content?.includes('撤回')) later(() => withdraw(world, talk, row));
    });
    return reply({ data: sent });
  },

  '/tessik-im/transport/news': (_, { world, user }) => {
    const talk = conversationOf(world, user);
    // The row travels in the response itself; nothing is published to the phone here.
    return reply({ data: addRow(world, talk, false, { content: '您好，设计方案有新的进展啦，点我查看～' }) });
  },
};

export default feature({
  undeclaredHandlers,
  links(world) {
    // Calling file publishes the PDF in this world, which gives the link below its URL.
    const { fileUrl, fileName } = samples.file(world).extras ?? {};
    return [
      'rn://im/ChatRoom?token={token}',
      // The controls of its video fade.
      { link: jsonLink('im/VideoPlay', { url: samples.video.extras?.fileUrl }), allows: ['changed by'] },
      jsonLink('im/FileBrowse', { fileUrl, fileName }),
    ];
  },
});
