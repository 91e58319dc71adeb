/*
 * Serves the feed of home posts, together with the editors' topics and the contributions users
 * send to them. All of these are posts in one list, told apart by topic and articleId. Handlers
 * look a post up, check that the user may do what they ask and change the stored object in place.
 * The shown functions then build the client's record, which depends on who is reading.
 */
import { dayText } from '../dates';
import { type Call, number, Refusal, reply, text } from '../endpoint';
import type { Handlers } from '../handlers';
import { pageOf } from '../page';
import { escaped } from '../site/htmlPage';
import { official, type Post, type PostComment } from './postSeeds';
import { addPost, posts } from './posts';

const userOfficialName = official.nickName;

/**
 * Rounds down: 59 minutes stay minutes, 90 give one hour, and from 1440 minutes the day is shown
 * instead.
 */
function ago(time: number): string {
  const minutes = Math.floor((Date.now() - time) / 60_000);
  if (minutes < 1) return '刚刚';
  if (minutes < 60) return `${minutes}分钟前`;
  return minutes < 1440 ? `${Math.floor(minutes / 60)}小时前` : dayText(time);
}

/**
 * Deleted posts and contributions still awaiting the editors are treated as absent for everybody,
 * their writers included.
 */
const findPost = ({ world }: Call, id: unknown) =>
  posts(world).find(
    ({ shareOrderId, isDeleted, topic }) =>
      shareOrderId === number(id) && !isDeleted && !topic?.awaitsEditors,
  );

function askedPost(call: Call, id: unknown): Post {
  const post = findPost(call, id);
  if (!post) throw new Refusal('内容已删除');
  return post;
}

/**
 * officialFlag adds two facts: 1 if the official account wrote the comment, 2 if it is being
 * answered, 3 for both. The writer is compared as an object, so comments must hold official
 * itself.
 */
const shownComment = ({ shareOrderId }: Post, { commentId, writer, repliesTo, text, at }: PostComment) => ({
  commentId,
  shareOrderId,
  userNickName: writer.nickName,
  userImg: writer.avatar,
  replyNickName: repliesTo?.nickName ?? '',
  comment: text,
  officialFlag: (writer === official ? 1 : 0) + (repliesTo === official ? 2 : 0),
  userOfficialName,
  createTimeDesc: ago(at),
});

/**
 * Describes a post tied to an article or a topic. A topic with a topicId is a contribution to that
 * other post; one without is a topic of its own, and only that gets allowedTag 1. storyList
 * gathers the contributions that point back to this post and have been released.
 */
function editorsData({ world }: Call, post: Post, praiseTag: boolean) {
  const { shareOrderId, articleId, topic, writer, pictures } = post;
  // Users write the text of contributions, so each line is escaped before it becomes HTML.
  const paragraphs = post.text.split('\n').map((line) => `<p>${escaped(line)}</p>`);
  const images = pictures.map((picture) => `<img src="${escaped(picture)}" alt="">`);
  return {
    id: shareOrderId,
    openPage: articleId ? `activity://#/WebLifeArticleDetail?articleId=${articleId}` : '',
    headImg: pictures[0],
    headImgData: { bigImage: pictures[0] },
    author: writer.nickName,
    authorImg: writer.avatar,
    clickCount: post.praiseCount * 23,
    firstTitle: topic?.title ?? post.text,
    content: [images[0], `<h3>${escaped(topic?.title ?? '')}</h3>`, ...paragraphs, ...images.slice(1)].join(
      '',
    ),
    topicType: topic?.topicId ? 1 : 2,
    allowedTag: topic && !topic.topicId ? 1 : 0,
    lastAllowed: topic?.isOpen ? 1 : 0,
    praiseTag,
    storyList: posts(world)
      .filter(
        (story) => story.topic?.topicId === shareOrderId && !story.topic.awaitsEditors && !story.isDeleted,
      )
      .map((story) => ({
        storyId: story.shareOrderId,
        coverImg: story.pictures[0],
        firstTitle: story.topic?.title,
      })),
  };
}

function shown(call: Call, post: Post) {
  const { writer, praisedBy } = post;
  // Without a log-in the visitor's id is undefined and matches nobody, so the post shows as not
  // praised.
  const isPraised = praisedBy.some((id) => id === call.visitor?.id);
  const isOfEditors = Boolean(post.articleId ?? post.topic);
  return {
    shareOrderId: post.shareOrderId,
    type: isOfEditors ? 1 : 0,
    userImgUrl: writer.avatar,
    userNickName: writer.nickName,
    showName: writer.nickName,
    textContent: post.text,
    imgObj: post.pictures.map((picture) => ({ smallImage: picture, bigImage: picture })),
    cityName: post.cityName ?? '',
    buildingAddress: post.buildingAddress ?? '',
    createTimeText: ago(post.at),
    canDeleteFlag: writer.id === call.visitor?.id,
    deleteFlag: 0,
    praised: isPraised ? '1' : '0',
    praiseNum: post.praiseCount + praisedBy.length,
    comments: post.comments.map((comment) => shownComment(post, comment)),
    userOfficialName,
    buildingTopicData: isOfEditors ? editorsData(call, post, isPraised) : null,
  };
}

export const postHandlers: Handlers = {
  '/shareorder/getList': ({ page, limit, querySource }, call) => {
    // Topics and contributions stay out of the feed; posts about an article are dropped only when
    // the request has a querySource.
    const all = posts(call.world).filter(
      ({ isDeleted, topic, articleId }) => !isDeleted && !topic && !(articleId && querySource),
    );
    const { items, pageNo, totalPages } = pageOf(all, page, limit);
    return reply({
      obj: items.map((post) => shown(call, post)),
      userOfficialName,
      totalCount: all.length,
      pageNo,
      totalPage: totalPages,
    });
  },

  '/shareorder/queryShareOrderDetailById': ({ shareOrderId }, call) => {
    // Uses findPost, not askedPost, so a deleted post gives an answer without obj instead of a
    // refusal.
    const post = findPost(call, shareOrderId);
    return reply({ obj: post && shown(call, post), userOfficialName });
  },

  '/shareorder/deleteShareOrderById': ({ shareOrderId }, call) => {
    const post = askedPost(call, shareOrderId);
    if (post.writer.id !== call.user.id) throw new Refusal('只能删除自己发布的内容');
    // The post stays in the list with a flag, so each reader of posts has to check isDeleted.
    post.isDeleted = true;
  },

  '/shareorder/addPraise': ({ shareOrderId }, call) => {
    const { praisedBy } = askedPost(call, shareOrderId);
    // praisedBy holds each user once, and praiseNum adds its length to the post's own praiseCount.
    if (praisedBy.includes(call.user.id)) throw new Refusal('已经点赞了');
    praisedBy.push(call.user.id);
  },

  '/shareorder/addShareOrderComment': (body, call) => {
    const writer = call.user;
    const { comments } = askedPost(call, body.shareOrderId);
    const comment = text(body.comment);
    if (!comment || comment.length > 120) throw new Refusal('评论内容需为1到120个字');
    // A commentId that matches nothing under this post leaves repliesTo undefined, and the text is
    // stored as a plain comment.
    const repliesTo = comments.find(({ commentId }) => commentId === number(body.commentId))?.writer;
    const commentId = call.world.newId();
    comments.push({ commentId, writer, repliesTo, text: comment, at: Date.now() });
    return commentId;
  },

  '/shareorder/getShareOrderCommentList': ({ shareOrderId, page, limit }, call) => {
    const post = askedPost(call, shareOrderId);
    // Comments are stored oldest first. toReversed copies, so this list starts with the newest
    // without disturbing the stored order.
    return {
      comments: pageOf(post.comments.toReversed(), page, limit).items.map((comment) =>
        shownComment(post, comment),
      ),
    };
  },

  '/shareorder/addShareOrder': (body, call) => {
    // Anything but an array counts as no pictures and is refused below.
    const pictures = Array.isArray(body.imgContent) ? body.imgContent.map(text) : [];
    const post = { writer: call.user, text: text(body.textContent), pictures, at: Date.now() };
    if (!post.text || !pictures.length) throw new Refusal('请填写内容并上传图片');
    if (number(body.type) === 1) {
      const { shareOrderId: topicId, topic } = askedPost(call, body.topicId);
      // Ordinary posts have no topic, so they are refused here just like closed topics.
      if (!topic?.isOpen) throw new Refusal('投稿已截止');
      if (pictures.length > 20) throw new Refusal('最多上传20张图片');
      // The contribution's title is the first 16 characters of its text. It stays hidden until the
      // staff action clears awaitsEditors.
      addPost(call.world, {
        ...post,
        topic: { title: post.text.slice(0, 16), topicId, awaitsEditors: true },
      });
    } else {
      // These tighter limits apply to ordinary posts only; a contribution may have 20 pictures and
      // longer text.
      if (post.text.length > 120 || pictures.length > 9) throw new Refusal('最多120个字、9张图片');
      addPost(call.world, {
        ...post,
        cityName: text(body.cityName).trim(),
        buildingAddress: text(body.buildingAddress).trim(),
      });
    }
  },

  // No page shows the number of shares.
  '/shareorder/forward': ({ shareOrderId }, call) => void askedPost(call, shareOrderId),
};
