/*
 * Answers the message box requests: the unread count, marking one or all messages as read, and the
 * paged list. The messages come from messageBox, which derives them anew on each call, while
 * marksOf supplies the stored set of ids already read. The two are matched by msgId.
 */
import { timeText } from '../dates';
import { type Call, number, Refusal } from '../endpoint';
import { feature } from '../feature';
import type { Handlers } from '../handlers';
import { pageOf } from '../page';
import { marksOf, messageBox } from './notices';

const SYSTEM_GROUP = 0;

/**
 * Searches only the user's own box, so the id of a message from an order that is not shared with
 * them is refused like an unknown one.
 */
function askedMessage({ world, user }: Call, msgId: unknown) {
  const message = messageBox(world, user).find((candidate) => candidate.msgId === number(msgId));
  if (!message) throw new Refusal('消息不存在');
  return message;
}

const handlers: Handlers = {
  '/messageBox/queryUnReadMessageCountByMessageGroupId': (_, { world, user }) => {
    const { read } = marksOf(world, user);
    const box = messageBox(world, user);
    // The box is sorted newest first. An empty box leaves this undefined, and the reply then has a
    // fixed text, an empty time and a count of 0.
    const newest = box[0];
    return [
      {
        messageGroupId: SYSTEM_GROUP,
        count: box.filter(({ msgId }) => !read.has(msgId)).length,
        msgContent: newest?.content ?? '没有新的消息',
        createTime: newest ? timeText(newest.at).slice(0, 16) : '',
      },
    ];
  },
  '/messageBox/readMessageByMessageId': ({ msgId }, call) => {
    // Stores the found message's numeric id and not the raw request value, since a Set would treat
    // '298000' and 298000 as different. An unknown id throws before anything is added.
    marksOf(call.world, call.user).read.add(askedMessage(call, msgId).msgId);
  },
  '/messageBox/readAllMessage': (_, { world, user }) => {
    const { read } = marksOf(world, user);
    for (const { msgId } of messageBox(world, user)) read.add(msgId);
  },
  '/messageBox/queryUserMessageBoxList': ({ pageNo, pageSize }, { world, user }) => {
    const { read } = marksOf(world, user);
    // Only the messages of the asked page are converted below. Their unread field is 1 once the
    // message is in the read set and 0 before that.
    const { items, hasNextPage } = pageOf(messageBox(world, user), pageNo, pageSize);
    return {
      hasNextPage,
      list: items.map(({ msgId, title, content, at, openUrl }) => ({
        msgId,
        msgTitle: title,
        msgContent: content,
        createTime: timeText(at).slice(0, 16),
        unread: read.has(msgId) ? 1 : 0,
        openPage: openUrl,
      })),
    };
  },
};

export default feature({ handlers, links: ['rn://user/HomeSystemMessage?localFrom=HomeMessage'] });
