import { layoutText, type Plan, plans } from '../house/plans';
import { cities } from '../house/regions';
import { styles } from '../solution/styles';
import { type Usage, usages } from '../submitDesign/usages';
import { colorLabels } from './colors';
import { type Designer, designerIn } from './designers';

export interface DesignCase {
  dnaId: number;
  title: string;
  /** The estate where it was built, or a name that its designer gave it. */
  name: string;
  summary: string;
  style: (typeof styles)[number];
  designer: Designer;
  plan: Plan;
  /** Living room, bedroom and kitchen. */
  pictures: string[];
  colorIds: number[];
  tags: string[];
  /** Yuan for one m². */
  price: number;
  praiseCount: number;
  orderCount: number;
  video?: string;
  hasTour: boolean;
  /** The partner company that offers it too, or 0. */
  tenantId: number;
}

const CASES_OF_A_STYLE = 12;
const PARTNER = 88;

const homes = cities
  .flatMap(({ communities }) => communities)
  .filter(({ zones }) => zones[0].plans.length > 0)
  .map(({ buildingName, zones }) => ({ name: buildingName, plan: plans[zones[0].plans[0]] as Plan }));

const names = '晨光 拾光 半夏 栖迟 云间 暖阳 留白 听风 归园 初见 微醺 山语 星野'.split(' ');
const themes = [
  '收得住的家',
  '把阳台、书房和孩子的游戏角，放进同一个下午',
  '有光的日子',
  '慢下来的客厅',
  '窗边的一餐',
  '一个人的角落，一家人的桌子',
  '周末不出门',
  '两个人的厨房',
  '回家就是假期',
  '老物件的新家',
  '会呼吸的房间',
];
const tags = [
  '超强收纳',
  '适合三口之家',
  '开放式厨房',
  '无主灯设计',
  '小户型显大秘籍',
  '宠物友好',
  '适老设计',
];
const films = ['home', 'story-sun', 'design', 'story-kitchen', 'furniture'];

/** Each case has its own view of a room; `view` gives further ones. */
export const roomPicture = (
  { style, dnaId }: Pick<DesignCase, 'style' | 'dnaId'>,
  { picture }: Usage,
  view = 0,
) => `picture://room/${style.key}-${picture}-${dnaId}${view || ''}`;

/** A case has a room for every use, and these are the ones that it shows as a whole house. */
export const shownUsages = ['客厅', '主卧', '厨房', '餐厅', '书房', '卫生间'].map(
  (name) => usages.find((usage) => usage.name === name) as Usage,
);

export const dnaRoomIdOf = ({ dnaId }: DesignCase, { usageId }: Usage) => dnaId * 100 + usageId;

function designCase(index: number): DesignCase {
  const dnaId = 8001 + index;
  const style = styles[index % styles.length];
  const turn = Math.floor(index / styles.length);
  const name = homes[index]?.name ?? names[index % names.length];
  const plan = homes[index]?.plan ?? Object.values(plans)[index % 7];
  const colors = colorLabels(style);
  return {
    dnaId,
    title: `${name} · ${themes[index % themes.length]}`,
    name,
    summary: `${plan.area}㎡ ${layoutText(plan.counts)}，${95 + ((index * 17) % 40)}天交付入住`,
    style,
    designer: designerIn(style.key, turn),
    plan,
    pictures: shownUsages.slice(0, 3).map((usage) => roomPicture({ style, dnaId }, usage)),
    colorIds: [turn, turn + 2].map((place) => colors[place % colors.length].labelId),
    tags: [tags[index % tags.length], tags[(index + 3) % tags.length]],
    price: Math.round(168 * style.priceLevel) * 10 + ((turn * 5) % 7) * 40,
    praiseCount: Math.max(860 - index * 29 + ((index * 17) % 23), 20 + ((index * 13) % 37)),
    orderCount: index % 11 === 10 ? 0 : 12 + ((index * 53) % 310),
    video: (style.id + turn) % 3 === 1 ? `media://${films[index % films.length]}.webm` : undefined,
    hasTour: (index + turn) % 2 === 0,
    tenantId: turn % 3 === 2 ? 0 : PARTNER,
  };
}

/** Every case on offer, styles taken in turn. */
export const cases = Array.from({ length: styles.length * CASES_OF_A_STYLE }, (_, index) =>
  designCase(index),
);

/** One delivered home for each community. */
export const deliveredCases = cases.slice(0, homes.length);

export const findCase = (dnaId: number) => cases.find((candidate) => candidate.dnaId === dnaId);
