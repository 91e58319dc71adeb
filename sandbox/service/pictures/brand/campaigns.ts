/*
 * Draws the long pages of two campaigns, a renewal offer and a design contest, and the button bar
 * that goes with them. campaigns maps page names to functions that draw when called; gifts and
 * entries feed its card grids, and rules makes its plain text pages. Pieces are painted in order,
 * so badges, ribbons and labels come after the scenes they sit on.
 */
import { scene } from '../scene';
import { box, gradient, line, oval, picture, round, shape, tag, words } from '../svg';
import { card, INK, lines, middleHeading, ORANGE, page, pill, SOFT, tile, WIDTH } from './layout';

/**
 * Belongs in the list of renewal-1, whose background box refers to it by the id warm.
 */
const warm = gradient('warm', 'down', [0, '#f7a63f'], [0.7, '#f07f35'], [1, '#fbe6cc']);
/**
 * The card begins at 150 and is height - 200 tall, so 50 stay free below it. The height isn't
 * worked out from the text, so a longer text needs a larger one.
 */
const rules = (title: string, text: string, height: number) =>
  page(
    height,
    [],
    middleHeading(title, '', 90),
    card(44, 150, 662, height - 200),
    lines(text, 84, 214, 25, SOFT, { leading: 1.9 }),
  );

/**
 * The names lack the furniture- prefix, which renewal-2 adds to get the scene's name.
 */
const gifts: [name: string, title: string, text: string][] = [
  ['sofa-cream', '软装礼包', '窗帘地毯任选其一'],
  ['kitchen-modern', '厨房焕新', '橱柜立减8000元'],
  ['bed-nordic', '主卧升级', '床垫免费换新款'],
  ['lamp-luxury', '灯光设计', '全屋灯光方案免费'],
];

/**
 * Must stay in falling order of votes, because contest-2 numbers the entries by position and
 * doesn't sort them.
 */
const entries: [name: string, title: string, votes: number][] = [
  ['chinese-living', '山水之间', 2318],
  ['nordic-bedroom', '北纬六十度', 1986],
  ['retro-study', '旧书店', 1745],
  ['luxury-dining', '一盏金', 1602],
];

/**
 * In contest-1 the upper room ends at 720 and the lower one starts at 760, and the discs behind VS
 * are centred on 740, the middle of that gap. Moving a room means moving the discs too.
 */
export const campaigns: Record<string, () => string> = {
  'renewal-1': () =>
    page(
      1240,
      [warm],
      box(0, 0, WIDTH, 1240, 'url(#warm)'),
      oval(650, 130, 220, 220, '#ffffff', { opacity: 0.12 }),
      oval(70, 470, 150, 150, '#ffffff', { opacity: 0.1 }),
      pill('限时礼遇', 60, 90, '#ffffff', '#e86a1d'),
      words('焕新装修季', 56, 250, 108, '#ffffff', { 'font-weight': 700 }),
      lines('旧房变新家，只差一次焕新', 60, 318, 32, '#fff3dd'),
      round(60, 366, 400, 96, 16, '#ffffff'),
      words('全屋整装', 84, 426, 30, INK, { 'font-weight': 600 }),
      tag(
        'text',
        {
          x: 226,
          y: 430,
          fill: '#e5532d',
          'font-family': 'Noto Sans CJK SC, sans-serif',
          'font-weight': 700,
        },
        tag('tspan', { 'font-size': 30 }, '¥'),
        tag('tspan', { 'font-size': 54 }, '1299'),
        tag('tspan', { 'font-size': 24, dx: 4 }, '/㎡起'),
      ),
      scene('cream-living', { x: 44, y: 520, width: 662, height: 640, radius: 28 }),
    ),
  'renewal-2': () =>
    page(
      1020,
      [],
      middleHeading('报名即享四重礼', '到店签约，礼遇叠加', 110),
      ...gifts.map(([name, title, text], index) => {
        // Two columns 341 apart and rows 376 apart: index 3 gives 385, 606, and its card ends at
        // 956 on a page of 1020.
        const [x, y] = [44 + (index % 2) * 341, 230 + Math.floor(index / 2) * 376];
        return (
          card(x, y, 321, 350) +
          scene(`furniture-${name}`, { x, y, width: 321, height: 236, radius: 22 }) +
          pill(`礼${index + 1}`, x + 18, y + 18, ORANGE, '#ffffff', 20) +
          words(title, x + 160, y + 278, 30, INK, { 'text-anchor': 'middle', 'font-weight': 700 }) +
          words(text, x + 160, y + 318, 22, SOFT, { 'text-anchor': 'middle' })
        );
      }),
    ),
  'renewal-3': () =>
    rules(
      '活动说明',
      '1. 活动期间签订全屋整装合同的业主均可参加。#2. 礼品随软装一同送货上门，不折现、不转让。#3. 每套房产限参加一次。#4. 详情请咨询您的专属客服小Kel。',
      480,
    ),

  'contest-1': () =>
    page(
      1240,
      [gradient('night', 'down', [0, '#3b2f4a'], [1, '#6b4a4f'])],
      box(0, 0, WIDTH, 1240, 'url(#night)'),
      words('方案大比拼', WIDTH / 2, 190, 104, '#ffe3b3', { 'text-anchor': 'middle', 'font-weight': 700 }),
      words('精美设计方案，总有一套适合你', WIDTH / 2, 256, 31, '#f6dcc0', { 'text-anchor': 'middle' }),
      scene('chinese-living', { x: 44, y: 330, width: 662, height: 390, radius: 28 }),
      scene('nordic-living', { x: 44, y: 760, width: 662, height: 390, radius: 28 }),
      oval(WIDTH / 2, 740, 82, 82, '#ffe3b3'),
      oval(WIDTH / 2, 740, 72, 72, '#e5532d'),
      words('VS', WIDTH / 2, 762, 62, '#ffffff', { 'text-anchor': 'middle', 'font-weight': 700 }),
      pill('东方雅韵', 72, 358, '#a8402f'),
      pill('北欧晨光', 72, 1074, '#5f8f8c'),
    ),
  'contest-2': () =>
    page(
      1030,
      [],
      middleHeading('人气方案', '为喜欢的设计点赞，前三名免费出图', 110),
      ...entries.map(([name, title, votes], index) => {
        // The grid of renewal-2 again; a fifth entry would start at 982 and run off the page of
        // 1030.
        const [x, y] = [44 + (index % 2) * 341, 230 + Math.floor(index / 2) * 376];
        // The ribbon is 52 wide from x + 22, so its number is centred at x + 48. Index 0 is falsy
        // and gets the red, the others the orange.
        return (
          tile(name, title, `${votes} 人喜欢`, x, y, 321) +
          shape(`M${x + 22} ${y}h52v62l-26 -16 -26 16z`, index ? '#f2b26b' : '#e5532d') +
          words(String(index + 1), x + 48, y + 36, 30, '#ffffff', {
            'text-anchor': 'middle',
            'font-weight': 700,
          })
        );
      }),
    ),
  'contest-3': () =>
    rules(
      '参与方式',
      '1. 点击下方按钮，告诉小Kel您的小区与户型。#2. 三位设计师同时为您出方案，最快当天见图。#3. 选出最喜欢的一套，设计费全免。#4. 没有满意的？继续比，直到您点头。',
      480,
    ),
};

/** What a campaign's page keeps at its lower edge. */
export const campaignButton = (title: string, text: string) =>
  picture(
    WIDTH,
    150,
    [gradient('button', 'right', [0, '#f7b04a'], [1, '#ee7f2d'])],
    box(0, 0, WIDTH, 150, '#ffffff'),
    line('M0 1H750', '#f0e6d6', 2),
    round(40, 24, 670, 102, 51, 'url(#button)'),
    words(title, 375, 74, 36, '#ffffff', { 'text-anchor': 'middle', 'font-weight': 700 }),
    words(text, 375, 108, 22, '#fff3dd', { 'text-anchor': 'middle' }),
  );
