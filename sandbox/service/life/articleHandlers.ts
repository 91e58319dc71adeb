/*
 * Answers the app's requests about articles: the home page, category lists, the article itself,
 * marks left by readers and the daily reading tasks. Texts and categories are fixed data, while
 * views, praise and collections live in the world and are added to the fixed numbers on each
 * answer. Ids from the client pass through askedArticle, which refuses unknown ones. Task rewards
 * go through the ledger, which also serves as the record of what was already paid.
 */
import { dayText } from '../dates';
import { findCase } from '../designCase/cases';
import { number, Refusal, reply, text } from '../endpoint';
import type { Handlers } from '../handlers';
import { book, ledger } from '../order/ledger';
import { pageOf } from '../page';
import { posterAddress } from '../pictures/address';
import type { World } from '../World';
import { type Article, articles } from './articles';
import { askedArticle, authorOf, bodyOf, casesOf, categories, hasSound, listedArticle } from './editorial';
import { OPEN_TOPIC } from './postSeeds';
import { addMark, hasMark, marksOn, removeMark, viewCounts } from './reading';

/** Each pays once a day; the ledger holds them under their names. */
const articleTasks = {
  browse: { taskName: '阅读文章', awardIntegral: 5 },
  share_article: { taskName: '分享文章', awardIntegral: 10 },
};

/**
 * Views are looked up by the article object, with 0 for one nobody has opened. The categoryId
 * passes into each item and decides whether it has a video, so the recommendations, listed without
 * one, have none.
 */
const listed = (world: World, list: Article[], categoryId?: number) =>
  list.map((article) => listedArticle(article, viewCounts(world).get(article) ?? 0, categoryId));

const named = ({ categoryId, categoryName }: (typeof categories)[number]) => ({
  categoryId,
  categoryName,
  openUrl: `rn://life/LifeWayPage?id=${categoryId}&categoryName=${categoryName}`,
});

/**
 * The banners on the home page name articles by fixed id. Ids come from the position of a row, so
 * reordering the rows would make a banner open another article than its picture promises.
 */
export const articleHandlers: Handlers = {
  '/life/getLifeHomePage': (_, { world }) => ({
    bannerList: [
      {
        type: 1,
        articleId: 5001,
        coverUrl: posterAddress('slide', 'nordic-living', '拆掉一面墙', '换来整个下午的阳光'),
      },
      {
        type: 2,
        pageUrl: `rn://life/SubjectDetailPage?shareOrderId=${OPEN_TOPIC}`,
        coverUrl: posterAddress('slide', 'cream-dining', '爱与家的故事', '有奖征集进行中'),
      },
      {
        type: 1,
        articleId: 5003,
        coverUrl: posterAddress('slide', 'japanese-living', '原木风怎么搭', '三种木纹、两种白'),
      },
    ],
    categoryList: categories.map((category) => ({
      ...named(category),
      iconUrl: `picture://icon/${category.icon}`,
    })),
    commonArticleList: categories.map((category) => ({
      ...named(category),
      sortMode: category.sortMode,
      articleList: listed(world, category.articles, category.categoryId),
    })),
    recommendList: listed(world, [articles[0], articles[2], articles[12], articles[5]]),
  }),

  '/life/getCategoryInfoList': ({ categoryId, page, limit }, { world }) => {
    const category = categories.find((candidate) => candidate.categoryId === number(categoryId));
    if (!category) throw new Refusal('栏目不存在');
    // Only items is cut to the page; totalCount below is taken from the whole category.
    const { items, pageNo, totalPages } = pageOf(category.articles, page, limit);
    return reply({
      obj: listed(world, items, category.categoryId),
      categoryImgUrl: category.articles[0].pictures[0],
      totalCount: category.articles.length,
      pageNo,
      totalPage: totalPages,
    });
  },

  '/life/getArticleInfo': ({ articleId }, { world, visitor }) => {
    const article = askedArticle(articleId);
    const { penName, introduce, headUrl } = authorOf(article);
    // The counts join a fixed base with the marks in this world. For article 5003, with 1114
    // praises, the collection base is 1114 / 4 rounded down, 278. The sound's address is given
    // only where hasSound holds, in step with contentType.
    return {
      title: article.title,
      summary: article.summary,
      coverUrl: article.pictures[0],
      authorName: penName,
      authorIntroduce: introduce,
      authorHeadUrl: headUrl,
      content: bodyOf(article),
      contentType: hasSound(article) ? 1 : 0,
      audioUrl: hasSound(article) ? `${world.url}/lifeSound/${article.articleId}.wav` : undefined,
      praised: hasMark(world, 'praised', article, visitor) ? '1' : '0',
      praiseCount: article.praiseCount + marksOn(world, 'praised', article).length,
      userCollect: hasMark(world, 'collected', article, visitor),
      collectNum: Math.floor(article.praiseCount / 4) + marksOn(world, 'collected', article).length,
      dnaInfos: casesOf(article).map(({ dnaId, style }) => ({
        dnaId,
        dnaStyleName: style.name,
        dnaStyle: style.id,
      })),
    };
  },

  '/life/addArticlePraise': ({ articleId }, { world, user }) =>
    addMark(world, 'praised', askedArticle(articleId), user),

  '//collectResource': ({ opType, resourceType, resourceId }, { world, user }) => {
    // Articles are the only resource type accepted, so resourceId can be read as an article id
    // below.
    if (number(resourceType) !== 1) throw new Refusal('暂不支持收藏该内容');
    // opType 1 adds the mark; any other value removes it.
    (number(opType) === 1 ? addMark : removeMark)(world, 'collected', askedArticle(resourceId), user);
  },

  '/life/addBrowse': ({ articleId }, { world, visitor }) => {
    const article = askedArticle(articleId);
    // Each request counts, even repeated ones by the same reader. The mark below needs a person,
    // so reading without a log-in raises the count alone.
    viewCounts(world).set(article, (viewCounts(world).get(article) ?? 0) + 1);
    if (visitor) addMark(world, 'viewed', article, visitor);
  },

  // No page shows the number of shares.
  '/life/addForward': ({ articleId }) => void askedArticle(articleId),

  '/dna/queryDnaSimpleListByIdList': ({ idList }) =>
    (Array.isArray(idList) ? idList : [])
      .flatMap((dnaId) => findCase(number(dnaId)) ?? [])
      .map(({ dnaId, title, pictures }) => ({ dnaId, dnaName: title, dnaHeadImage: pictures[0] })),

  '/activityTask/taskFinish': ({ taskKey }, { world, user }) => {
    // Tests own keys only, so a key such as "toString", which objects inherit, is refused too.
    // This check is what justifies the cast on the next line.
    if (!Object.hasOwn(articleTasks, text(taskKey))) throw new Refusal('任务不存在');
    const { taskName, awardIntegral } = articleTasks[taskKey as keyof typeof articleTasks];
    // The ledger entry written below is the only trace of a finished task, and it is matched by
    // title. Renaming a task would make today's entry unrecognised and pay it twice. Days are
    // compared as text, so the limit follows the calendar day, not 24 hours.
    const isDone = ledger(world).some(
      ({ userId, title, at }) =>
        userId === user.id && title === taskName && dayText(at) === dayText(Date.now()),
    );
    // A repeat is not an error: it answers with 0 points and books nothing.
    if (isDone) return { taskName, awardIntegral: 0 };
    book(world, { userId: user.id, unit: 'points', amount: awardIntegral, title: taskName });
    return { taskName, awardIntegral };
  },
};
