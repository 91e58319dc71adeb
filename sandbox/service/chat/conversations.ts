/*
 * Keeps one conversation per user in the world and is where its rows are added and withdrawn.
 * conversationOf creates and seeds a conversation on first use; addRow completes a Content to a
 * stored row but sends nothing, so a caller that wants it on the phone calls deliver afterwards.
 * withdraw does both for its notice.
 */
import type { HistoryRow } from '@/module/im/chat/ChatService';
import type { User } from '../account/people';
import { daysAgo } from '../dates';
import { publish } from '../links';
import { type World, worldPart } from '../World';
import { type Content, earlierTalk } from './assistant';

export const ASSISTANT = 'xiaoKel';

interface Conversation {
  sessionId: number;
  userId: number;
  /** Oldest first. */
  rows: HistoryRow[];
  /** What the assistant's voice messages say, by message id. */
  transcripts: Map<string, string>;
}

export function addRow(world: World, talk: Conversation, isOwn: boolean, content: Content, at = Date.now()) {
  const { transcript, ...fields } = content;
  const [from, to] = isOwn ? [talk.userId, ASSISTANT] : [ASSISTANT, talk.userId];
  // Content may override the default msgType, but not the fields set after the spread. createTime
  // is at least 1 ms later than the last row's: if that is 5000 and at is 4990, the row gets 5001.
  // So rows stay sorted and no two neighbours share a time.
  const row: HistoryRow = {
    msgType: 1,
    ...fields,
    messageId: String(world.newId()),
    chatType: 2,
    cmd: 11,
    createTime: Math.max(at, (talk.rows.at(-1)?.createTime ?? 0) + 1),
    sendDirect: isOwn ? 0 : 1,
    fromImAccount: String(from),
    toImAccount: String(to),
  };
  talk.rows.push(row);
  if (transcript) talk.transcripts.set(row.messageId, transcript);
  return row;
}

const conversations = worldPart(() => new Map<number, Conversation>());

function seed(world: World, user: User): Conversation {
  const talk: Conversation = {
    sessionId: 50_000 + user.id,
    userId: user.id,
    rows: [],
    transcripts: new Map(),
  };
  // Compared by identity: the history goes to the very object in world.people, and other users
  // start with one greeting.
  const days = user === world.people.owner ? earlierTalk(world) : [];
  for (const [age, ...contents] of days) {
    for (const [index, content] of contents.entries()) {
      // Even turns are the owner's. The second argument of daysAgo stays between 9 and 17, for age
      // 44 it is 9 + 8 = 17, and the third grows by one with each turn.
      addRow(world, talk, index % 2 === 0, content, daysAgo(age, 9 + (age % 9), 5 + index));
    }
  }
  if (!days.length)
    addRow(world, talk, false, { content: '您好，我是小Kel，装修路上的问题都可以问我～' }, daysAgo(1));
  return talk;
}

export function conversationOf(world: World, user: User): Conversation {
  const talk = conversations(world).get(user.id) ?? seed(world, user);
  conversations(world).set(user.id, talk);
  return talk;
}

/** Hands a message to the user's phone. */
export const deliver = (world: World, talk: Conversation, row: HistoryRow) =>
  publish(world, `chat/${talk.userId}`, row);

/** Replaces a message by the notice that it was withdrawn. */
export function withdraw(world: World, talk: Conversation, row: HistoryRow): void {
  // Puts a new array in place of the old one, so read talk.rows afresh after a withdrawal.
  talk.rows = talk.rows.filter((other) => other !== row);
  const isOwn = row.sendDirect === 0;
  // The text goes back only for the user's own message; the assistant's is left blank.
  const extras = {
    regetMsgId: row.messageId,
    regetMsgType: row.msgType,
    regetMsgContent: isOwn ? row.content : '',
  };
  // The notice is a new row at the end, with its own id and the direction of the withdrawn
  // message, which extras identify.
  deliver(world, talk, addRow(world, talk, isOwn, { msgType: 10002, extras }));
}
