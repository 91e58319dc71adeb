import { number, Refusal } from '../endpoint';
import { sizeOf } from '../pictures/sizeOf';

/** A generated picture with its size and its height-to-width ratio. */
function pictureOf(...address: string[]) {
  const path = address.map(encodeURIComponent).join('/');
  const { width, height } = sizeOf(address.join('/'));
  return { url: `picture://${path}`, width, height, proportion: height / width };
}

export const poster = (name: string) => pictureOf('brand', name);

export const aboutPosters = () => [1, 2, 3, 4, 5].map((number) => poster(`about-${number}`));

/** A film of the folder media, with what stands on its cover or under it. */
interface Film {
  resourceName: string;
  resourceUrl: string;
}

const film = (name: string, resourceName: string): Film => ({
  resourceName,
  resourceUrl: `media://${name}.webm`,
});

const products: [film: string, scene: string, title: string, length: string][] = [
  ['design', 'nordic-living', '同户型方案，看中哪套选哪套', '00:09'],
  ['building', 'craft-tile-1', '八十八项标准，怎么一项项验', '00:09'],
  ['furniture', 'japanese-bedroom', '家具进场那一天', '00:09'],
  ['service', 'site-check', '入住以后，我们还在', '00:09'],
];

export const productFilms = () =>
  products.map(([name, scene, title, length]) => {
    const { url, proportion } = pictureOf('film', scene, title, length);
    return { ...film(name, title), coverImage: url, proportion };
  });

const stories: [film: string, cover: string, title: string, label: string][] = [
  ['story-sun', 'cream-living-2', '七十岁的阳光房', '成都 · 128㎡'],
  ['story-wall', 'nordic-kids-3', '和孩子一起长大的墙', '郑州 · 96㎡'],
  ['story-kitchen', 'modern-kitchen-2', '程序员夫妻的极简厨房', '武汉 · 108㎡'],
  ['story-cabinet', 'chinese-living-1', '把外婆的老柜子请进新家', '西安 · 143㎡'],
  ['story-alone', 'japanese-study-1', '一个人住，也要有仪式感', '杭州 · 62㎡'],
  ['story-hundred', 'luxury-bedroom-2', '一百天的约定', '长沙 · 175㎡'],
];

export const storyFilms = () =>
  stories.map(([name, cover, title, label]) => ({
    ...film(name, title),
    coverImage: pictureOf('story', cover).url,
    label: pictureOf('label', label).url,
  }));

/** The steps of the service: name, what happens, and what people say about it. */
export const steps: [name: string, lines: string, bubble: string][] = [
  ['选方案', '同小区同户型方案#在线挑选喜欢的风格', '不用自己想#看中哪套选哪套'],
  ['做设计', '设计师一对一沟通#效果图与清单同步出具', '不满意？#改到满意'],
  ['签合同', '一份清单管到底#没有增项', '价格写清楚#心里才有底'],
  ['看施工', '每天播报现场进度#关键节点邀您验收', '人不在现场#也能放心'],
  ['住新家', '家具家电送装到位#两年硬装质保', '拎包入住#就是现在'],
];

const campaigns: Record<number, { title: string; subTitle: string; posters: string; button: string[] }> = {
  1: {
    title: '焕新装修季',
    subTitle: '全屋整装限时礼遇',
    posters: 'renewal',
    button: ['立即报名', '专属客服小Kel为您服务'],
  },
  2: {
    title: '方案大比拼',
    subTitle: '精美设计方案，总有一套适合你',
    posters: 'contest',
    button: ['我也要比一比', '三位设计师同时为您出方案'],
  },
};

export function campaign(id: unknown) {
  const found = campaigns[number(id)];
  if (!found) throw new Refusal('活动已结束');
  const { title, subTitle, posters, button } = found;
  const { url: buttonImgUrl, width, height } = pictureOf('button', ...button);
  return {
    title,
    subTitle,
    icon: 'picture://common-system/staticImage/share_brand.png',
    imgList: [1, 2, 3].map((number) => poster(`${posters}-${number}`)),
    buttonInfo: { buttonImgUrl, width, height, isNeedToken: true, buttonOpenUrlForApp: 'rn://im/chat' },
  };
}
