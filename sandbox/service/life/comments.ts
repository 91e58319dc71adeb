/*
 * Keeps the comments under articles and lets users publish and delete their own. The world's list
 * is seeded from fixed remarks and neighbours, and holds the comments of all articles together.
 * Handlers filter or change that list, and shown turns an entry into what the client reads,
 * depending on who is asking.
 */
import type { User } from '../account/people';
import { daysAgo, timeText } from '../dates';
import { type Call, number, Refusal, text } from '../endpoint';
import type { Handlers } from '../handlers';
import { orders } from '../order/orders';
import { pageOf } from '../page';
import { worldPart } from '../World';
import { type Article, articles } from './articles';
import { askedArticle, authorOf } from './editorial';
import { neighbours, type Writer } from './postSeeds';

interface Comment {
  commentId: number;
  article: Article;
  writer: Writer;
  content: string;
  at: number;
  authorReply?: string;
}

/**
 * Each entry is a remark, followed by the author's reply where there is one.
 */
const remarks = [
  ['正好下个月开工，先收藏了，回头拿给设计师看。', '祝开工顺利！量房时把家里的生活习惯也一起告诉设计师。'],
  ['我家就是这么做的，住了半年，确实舒服。'],
  ['小户型也适用吗？我家只有70㎡。', '适用的，面积越小越值得提前规划。'],
  ['尺寸写得很清楚，比只放美图的文章有用多了。'],
  ['后悔没有早点看到这篇。'],
  ['配色好温柔，想要同款。'],
  ['转给我先生看了，他终于同意了。'],
  ['想问问预算大概多少？', '文中这一处不到五千，主要看拆改的面积。'],
  ['照着做了一半，剩下一半等年终奖。'],
  ['我家物业不让动这里，羡慕。', '可以先拿图纸问问物业，很多时候只限制承重墙。'],
  ['图三的灯好看！'],
  ['写得实在，没有一句废话。'],
];

/** Newest first. The first article has more than a page of them, the last none. */
const comments = worldPart<Comment[]>(() =>
  articles.flatMap((article, place) =>
    Array.from({ length: place ? (articles.length - 1 - place) % 6 : 12 }, (_, index) => {
      // Starting at the article's place makes neighbouring articles open with different remarks.
      // The third article, place 2, has (13 - 2) % 6 = 5 comments, beginning with the third
      // remark.
      const [content, authorReply] = remarks[(place + index) % remarks.length];
      const writer = neighbours[(place + index) % neighbours.length];
      // Ids run from 500100 to 500111 for the first article; they stay unique while an article has
      // at most 100 seeded comments.
      return {
        commentId: article.articleId * 100 + index,
        article,
        writer,
        content,
        authorReply,
        at: daysAgo(index + 1, 19, 24 + index),
      };
    }),
  ),
);

function shown({ world, visitor }: Call, { commentId, article, writer, content, at, authorReply }: Comment) {
  // Grades above 3 count as 3, and the highest of the writer's orders becomes the level. A level
  // set on the writer takes precedence; without either it is -1.
  const grades = orders(world).flatMap(({ ownerId, gradeId }) =>
    ownerId === writer.id ? [Math.min(gradeId, 3)] : [],
  );
  const authorName = authorOf(article).penName;
  return {
    commentId,
    avatar: writer.avatar,
    userName: writer.nickName,
    level: writer.level ?? Math.max(-1, ...grades),
    time: timeText(at),
    content,
    me: writer.id === visitor?.id,
    countPraised: 0,
    praised: false,
    replyList: authorReply
      ? [{ userName: authorName, author: true, content: authorReply, time: at + 3_600_000 }]
      : [],
  };
}

const isOwn = (user: User, id: unknown) => (comment: Comment) =>
  comment.commentId === number(id) && comment.writer.id === user.id;

export const commentHandlers: Handlers = {
  '/lifeComment/articleSimpleInfo': ({ id }) => {
    const { title, pictures } = askedArticle(id);
    return { title, coverUrl: pictures[0] };
  },
  '/lifeComment/getLifeCommentList': ({ articleId, pageNo, pageSize }, call) => {
    const article = askedArticle(articleId);
    // Compares objects, which works because both sides hold entries of the articles array, not
    // copies.
    const all = comments(call.world).filter((comment) => comment.article === article);
    return {
      totalCount: all.length,
      list: pageOf(all, pageNo, pageSize).items.map((comment) => shown(call, comment)),
    };
  },
  '/lifeComment/publishComment': (body, call) => {
    const { world, user } = call;
    const content = text(body.content);
    // Trimming only serves to refuse blank text; the content is measured and stored with its
    // spaces.
    if (!content.trim() || content.length > 120) throw new Refusal('评论内容需为1到120个字');
    const comment = {
      commentId: world.newId(),
      article: askedArticle(body.id),
      writer: user,
      content,
      at: Date.now(),
    };
    // Goes to the front, since the list is kept newest first and paged in that order.
    comments(world).unshift(comment);
    return shown(call, comment);
  },
  '/lifeComment/deleteComment': ({ id }, { world, user }) => {
    const index = comments(world).findIndex(isOwn(user, id));
    // An unknown id and someone else's comment end in the same refusal. Without this check, splice
    // at -1 would remove the last comment.
    if (index < 0) throw new Refusal('只能删除自己的评论');
    comments(world).splice(index, 1);
  },
};
