import { sharedList } from '../checklist/sharedList';
import { findCase } from '../designCase/cases';
import { designers } from '../designCase/designers';
import { orderWebPage } from '../goodsOrder/orderWebPage';
import { aboutPosters, campaign, poster, productFilms, steps, storyFilms } from '../info/content';
import { articles } from '../life/articles';
import { posts } from '../life/posts';
import { sharedMallPages } from '../mall/sharedPages';
import { posterAddress } from '../pictures/address';
import { gradeConditions } from '../rights/rules';
import { subsidyRules } from '../rights/subsidies';
import { sharedPage } from '../solution/sharedPage';
import { findTopic } from '../topic/topics';
import type { World } from '../World';

interface WebPage {
  title: string;
  lines: string[];
  pictures: string[];
}

type Query = Record<string, string | undefined>;

const urls = (list: { url: string }[]) => list.map(({ url }) => url);
const covers = (films: { coverImage: string }[]) => films.map(({ coverImage }) => coverImage);

const campaignPage = (id: string | undefined): WebPage => {
  const { title, subTitle, imgList } = campaign(id);
  return { title, lines: [subTitle], pictures: urls(imgList) };
};

function designerPage(id: string | undefined): WebPage {
  const designer = designers.find(({ designerId }) => String(designerId) === id);
  return designer
    ? { title: designer.name, lines: [designer.praise], pictures: [...designer.works].reverse() }
    : { title: '设计师主页', lines: [], pictures: [] };
}

const agreement = (title: string): WebPage => ({
  title,
  pictures: [],
  lines: [
    '欢迎使用Kelvra。请您在使用服务前仔细阅读本协议。',
    '一、我们仅在提供家装服务所必需的范围内使用您的姓名、联系方式与房产信息。',
    '二、未经您同意，我们不会向第三方提供您的个人信息。',
    '三、您可以随时在“我的-设置”中查看、更正或删除您的信息，也可以注销账号。',
    '四、对本协议如有疑问，请联系专属客服小Kel。',
  ],
});

/** Pages of the activity site by the name behind "#/", and of the mobile site by their path. */
const pages: Record<string, (query: Query, world: World) => WebPage> = {
  ...sharedMallPages,
  orderDetail: orderWebPage,
  WebAboutPage: () => ({
    title: 'Kelvra生活Tavora装修',
    lines: ['省心、审美、省钱'],
    pictures: ['one', 'two', 'three', 'advantage'].map(
      (name) => `picture://common-system/staticImage/about_${name}.png`,
    ),
  }),
  WebRightsPublicity: () => ({
    title: '权益说明',
    lines: subsidyRules,
    pictures: ['picture://rights/subsidyHead', 'picture://rights/subsidyExample'],
  }),
  WebRightsRule: () => ({
    title: '订单权益',
    lines: gradeConditions.map(
      ({ gradeLevel, gradeLevelLimit: [limit] }) =>
        `${gradeLevel}：${limit.gradeLevelTimeLimit}${limit.gradeLevelAmount}`,
    ),
    pictures: ['picture://rights/overview'],
  }),
  WebInvitationSuccessPage: () => ({
    title: '邀请你加入家庭',
    lines: ['用受邀的手机号登录「Kelvra生活」APP，即可参与装修过程。'],
    pictures: ['picture://family/description'],
  }),
  WebNewWelfarePage: ({ inviteCode = '', nickName }) => ({
    title: `${nickName || '好友'}邀请你领取新人大礼包`,
    lines: [`邀请码：${inviteCode}`, '登录「Kelvra生活」APP，在“我的-我的福利”中输入邀请码即可领取。'],
    pictures: ['picture://common-system/staticImage/toc_welfare_prizes.png'],
  }),
  download: () => ({
    title: '下载Kelvra生活APP',
    lines: ['请在手机的应用商店中搜索「Kelvra生活」。'],
    pictures: [posterAddress('poster', 'cream-living', 'Kelvra生活', '装修，从一部手机开始')],
  }),
  WebAboutUsPage: () => ({ title: '关于Kelvra', lines: [], pictures: urls(aboutPosters()) }),
  WebProductServicePage: () => ({
    title: '产品服务',
    lines: [],
    pictures: [poster('product-top').url, ...covers(productFilms())],
  }),
  WebUserStoryPage: () => ({
    title: '首席交付官',
    lines: ['快来听听业主们的真实评价'],
    pictures: [poster('story-top').url, ...covers(storyFilms())],
  }),
  WebserviceProcess: () => ({
    title: '轻松5步，告别装修麻烦',
    lines: steps.map(([name, text], index) => `${index + 1}. ${name}：${text.replace('#', '，')}`),
    pictures: [poster('process-cover').url],
  }),
  WebCompareAdInfo: ({ id }) => campaignPage(id),
  WebActivityTemplate: ({ templateId }) => campaignPage(templateId),
  WebUserAgreementPage: () => agreement('用户协议'),
  WebPrivatePolicyPage: () => agreement('隐私政策'),
  WebLifeArticleDetail({ articleId }) {
    const article = articles.find((candidate) => String(candidate.articleId) === articleId);
    return article
      ? { title: article.title, lines: [article.summary], pictures: article.pictures }
      : { title: '文章已下架', lines: [], pictures: [] };
  },
  WebSubjectDetailPage({ shareOrderId }, world) {
    const post = posts(world).find((candidate) => String(candidate.shareOrderId) === shareOrderId);
    return post?.topic && !post.topic.awaitsEditors && !post.isDeleted
      ? { title: post.topic.title, lines: post.text.split('\n'), pictures: post.pictures }
      : { title: '该专题已下线', lines: [], pictures: [] };
  },
  WebDecorationListPage: sharedList,
  WebSolutionTour: sharedPage,
  program: sharedPage,
  project({ id }) {
    const topic = findTopic(Number(id));
    if (!topic) return { title: '该专题已下线', lines: [], pictures: [] };
    const rows = topic.cases ?? topic.articles;
    return { title: topic.name, lines: [topic.desc], pictures: rows.map(({ pictures }) => pictures[0]) };
  },
  caseFurniture({ id }) {
    const design = findCase(Number(id));
    if (!design) return { title: '案例已下架', lines: [], pictures: [] };
    const lines = [
      '客厅：三人沙发、茶几、电视柜、落地灯、地毯',
      '主卧：1.8米双人床、床头柜×2、衣柜、遮光窗帘',
      '餐厅：餐桌、餐椅×4、餐边柜、吊灯',
    ];
    return { title: design.title, lines, pictures: design.pictures };
  },
  designer: ({ id }) => designerPage(id),
  WebDesignMainPage: ({ designerId }) => designerPage(designerId),
  SolutionDetailPageWeb: ({ programId }, world) => sharedPage({ solutionId: programId }, world),
};

export function webPage(world: World, name: string, query: Query): WebPage {
  if (Object.hasOwn(pages, name)) return pages[name](query, world);
  return {
    title: 'Kelvra',
    lines: ['请在Kelvra App中查看此内容'],
    pictures: [posterAddress('poster', 'nordic-living', '把家交给我们', '设计、施工、家具，一站式到家')],
  };
}

/** The part behind "#" never reaches a server, so the page asks for its content by name. */
export const webPageShell = `<!doctype html>
<html lang="zh-CN">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>Kelvra</title>
<style>
html { scrollbar-width: none; }
body { margin: 0; background: #fffaf2; color: #4a3a2a; font: 15px/1.8 "PingFang SC", "Noto Sans CJK SC", sans-serif; }
h1 { margin: 0; padding: 24px 20px 8px; font-size: 22px; line-height: 1.4; }
p { margin: 0; padding: 4px 20px 10px; }
img { display: block; width: 100%; }
</style>
</head>
<body>
<script type="module">
const [name, query = ''] = (location.hash.slice(2) || location.pathname.split('/').pop() + location.search).split('?');
const content = new URL('content', location.href.split(/activity|site/)[0]);
content.search = new URLSearchParams([...new URLSearchParams(query), ['page', name]]);
const { isInWebBuild, title, lines, pictures } = await (await fetch(content)).json();
if (isInWebBuild) {
  // The pages of the web build change the address behind "#", so they run in this very document.
  const entry = new DOMParser().parseFromString(await (await fetch('/web.html')).text(), 'text/html');
  document.querySelector('style').replaceWith(entry.querySelector('style'));
  for (const { text, attributes } of entry.scripts) {
    // Of a parsed document, only copies of the scripts run.
    const script = Object.assign(document.createElement('script'), { type: 'module', async: false, text });
    if (attributes.src) script.src = new URL(attributes.src.value, location.origin);
    document.head.append(script);
  }
} else {
  const add = (tag, text, src) => document.body.append(Object.assign(document.createElement(tag), text ? { textContent: text } : { src }));
  document.title = title;
  add('h1', title);
  for (const line of lines) add('p', line);
  for (const picture of pictures) add('img', '', picture);
}
</script>
</body>
</html>
`;
