import { number, Refusal } from '../endpoint';
import { posterAddress, posterSizes } from '../pictures/address';

const { page, banner: wide, poster } = posterSizes;
const proportionOf = ({ width, height }: { width: number; height: number }) => height / width;

type Row = [scene: string, title: string, text: string];

const pages = (rows: Row[]) =>
  rows.map(([scene, title, text]) => ({
    url: posterAddress('page', scene, title, text),
    ...page,
    proportion: proportionOf(page),
  }));
export const banner = (scene: string, title: string, text: string) => ({
  url: posterAddress('banner', scene, title, text),
  proportion: proportionOf(wide),
});

export const about = pages([
  ['cream-living', '关于Kelvra', '让每个人都住进喜欢的家'],
  ['site-design', '好设计', '一千二百位设计师#同户型方案可直接参考'],
  ['site-building', '好施工', '八十八项工艺标准#每天播报施工进度'],
  ['site-furniture', '好家具', '送装一体，拎包入住'],
  ['nordic-balcony', '回到家，就是假期', '轻触图片回到顶部'],
]);

const storyTitles = [
  '从旧屋到新家，七十岁的阳光房',
  '两个孩子和一面会长大的墙',
  '程序员夫妻的极简厨房',
  '把外婆的老柜子请进新家',
  '一个人住，也要有仪式感',
  '首席交付官：一百天的约定',
];
const storyStyles = ['cream', 'nordic', 'modern', 'chinese', 'japanese', 'luxury'];
export const stories = storyTitles.map((resourceName, index) => ({
  resourceName,
  resourceUrl: 'media://home.webm',
  coverImage: posterAddress('poster', `${storyStyles[index]}-living`, resourceName.split('，')[0]),
  label: 'picture://icon/house',
  proportion: proportionOf(poster),
}));

export const steps: [name: string, lines: string, bubble: string, scene: string][] = [
  ['选方案', '同小区同户型方案#在线挑选喜欢的风格', '不用自己想#看中哪套选哪套', 'nordic-living'],
  ['做设计', '设计师一对一沟通#效果图与清单同步出具', '不满意#改到满意', 'site-design'],
  ['签合同', '一份清单管到底#没有增项', '价格写清楚#心里才有底', 'site-contract'],
  ['看施工', '每天播报现场进度#关键节点邀您验收', '人不在现场#也能放心', 'site-building'],
  ['住新家', '家具家电送装到位#两年硬装质保', '拎包入住#就是现在', 'cream-bedroom'],
];

const campaigns: Record<number, { title: string; subTitle: string; pages: Row[] }> = {
  1: {
    title: '焕新装修季',
    subTitle: '全屋整装限时礼遇',
    pages: [
      ['cream-living', '焕新装修季', '全屋整装限时礼遇'],
      ['luxury-bedroom', '报名即送软装礼包', '窗帘、地毯、装饰画任选其一'],
      ['modern-kitchen', '厨房焕新立减8000元', '活动期间签约有效'],
    ],
  },
  2: {
    title: '方案大比拼',
    subTitle: '精美设计方案，总有一套适合你',
    pages: [
      ['chinese-living', '方案大比拼', '一千套方案等你来选'],
      ['retro-study', '投票赢好礼', '为喜欢的设计点赞'],
    ],
  },
};

export function campaign(id: unknown) {
  const found = campaigns[number(id)];
  if (!found) throw new Refusal('活动已结束');
  const { title, subTitle, pages: rows } = found;
  return {
    title,
    subTitle,
    icon: `picture://room/${rows[0][0]}`,
    imgList: pages(rows),
    buttonInfo: {
      buttonImgUrl: posterAddress('banner', 'site-key', '立即咨询', '专属客服小Kel为您服务'),
      ...wide,
      isNeedToken: true,
      buttonOpenUrlForApp: 'rn://im/chat',
    },
  };
}
