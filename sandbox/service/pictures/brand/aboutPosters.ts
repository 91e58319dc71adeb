/*
 * Builds the posters of the about, product and story pages, and exports two helpers for room pages
 * and film covers. Entries in aboutPosters are functions, so a poster is drawn when it's asked
 * for. Pages with a room place the scene first, lay a fading gradient over its upper edge and then
 * add words, so the order of the arguments matters. A box filled with url(#into) needs the
 * gradient of that id in the same page's list.
 */
import { coverage } from '../../house/coverage';
import { scene } from '../scene';
import { box, gradient, round, words } from '../svg';
import {
  backToTop,
  CREAM,
  card,
  figure,
  heading,
  INK,
  lines,
  middleHeading,
  ORANGE,
  page,
  pill,
  playMark,
  SOFT,
  tick,
  tile,
  WIDTH,
} from './layout';
import { person } from './people';

/** From the page's own background into a scene that begins below it. */
const intoScene = (from: number, to: number) =>
  gradient('into', 'down', [0, CREAM], [from, CREAM], [to, CREAM, 0], [1, CREAM, 0]);
/**
 * Stays almost clear down to 0.45 of the height and darkens to 0.72 opacity at the bottom, where
 * filmCover sets its white title and length.
 */
const shade = gradient('shade', 'down', [0, '#2a1c10', 0], [0.45, '#2a1c10', 0.05], [1, '#2a1c10', 0.72]);

/** A page that opens with large words over a room. */
export const opening = (height: number, name: string, title: string, text: string, ...more: string[]) =>
  page(
    height,
    [intoScene(300 / height, 570 / height)],
    scene(name, { y: 322, width: WIDTH, height: height - 322 }),
    box(0, 0, WIDTH, height, 'url(#into)'),
    heading(title, text, height * 0.13 + 40),
    ...more,
  );

/** The cover of a film. */
export const filmCover = (name: string, title: string, length: string) => {
  // Height of the picture alone; the page adds 24, for a margin of 12 above and below.
  const height = 420;
  return page(
    height + 24,
    [shade],
    scene(name, { x: 30, y: 12, width: WIDTH - 60, height, radius: 22 }),
    round(30, 12, WIDTH - 60, height, 22, 'url(#shade)'),
    playMark(WIDTH / 2, height / 2),
    words(title, 60, height - 24, 32, '#ffffff', { 'font-weight': 700 }),
    words(length, WIDTH - 60, height - 24, 24, '#ffffff', { 'text-anchor': 'end' }),
  );
};

/**
 * The texts go to lines and carry # between their parts, while titles go to words. The designer
 * count is read once, when the module loads; the figures in about-2 are read on each call.
 */
const offers: [name: string, title: string, text: string][] = [
  ['site-design', '设计', `${coverage.designerNum}位设计师，同户型#方案直接参考，改到满意`],
  ['craft-water-1', '施工', '88项工艺标准，每天#播报现场进度'],
  ['site-furniture', '家具', '硬装软装一张清单，#送装一体，没有增项'],
  ['site-check', '售后', '24小时快修，两年硬装#质保，一个电话都管'],
];

/**
 * Picture and words swap sides from row to row. An odd index puts the picture at 386, ending at
 * 706 with the card (44 + 662), and the words at 84. An even one has the picture from 44 to 364
 * and the words from 396.
 */
const offer = ([name, title, text]: (typeof offers)[number], index: number) => {
  // Cards of 236 with a gap of 26: the fourth starts at 1016 and ends at 1252, inside the 1300 of
  // about-3.
  const y = 230 + index * 262;
  const isRight = index % 2 === 1;
  const [sceneX, textX] = isRight ? [386, 84] : [44, 396];
  return [
    card(44, y, 662, 236),
    scene(name, { x: sceneX, y, width: 320, height: 236, radius: 22 }),
    words(`0${index + 1}`, textX, y + 62, 40, ORANGE, { 'font-weight': 700 }),
    words(title, textX + 66, y + 62, 38, INK, { 'font-weight': 700 }),
    lines(text, textX, y + 120, 25, SOFT),
  ].join('');
};

/**
 * Four tiles fill the two rows of about-4; a fifth would start at 982 on a page of 1010.
 */
const crafts: [name: string, title: string, text: string][] = [
  ['craft-water-2', '打压试验', '0.8兆帕，保压30分钟'],
  ['craft-proof-3', '48小时闭水', '邀您和邻居一起验收'],
  ['craft-tile-1', '瓷砖铺贴', '高低差不超过0.5毫米'],
  ['craft-wall-1', '墙面找平', '两米靠尺，误差3毫米'],
];

export const aboutPosters: Record<string, () => string> = {
  'about-1': () => opening(1240, 'cream-living', '关于Kelvra', '让每个人，都住进喜欢的家'),
  'about-2': () =>
    page(
      1010,
      [gradient('into', 'down', [0, '#ffffff'], [0.5, '#ffffff', 0], [1, '#ffffff', 0])],
      scene('community-7', { y: 620, width: WIDTH, height: 390 }),
      box(0, 618, WIDTH, 392, 'url(#into)'),
      middleHeading('数字里的Kelvra', '每一个数字，都是一扇亮起来的窗', 110),
      ...(
        [
          [coverage.provinceNum, '个', '服务省份'],
          [coverage.projectNum, '个', '合作楼盘'],
          [coverage.userNum.toLocaleString('en-US'), '家', '安心入住'],
          [coverage.designerNum, '位', '专业设计师'],
        ] as const
      ).map(([number, unit, label], index) => {
        // Two columns 341 apart for cards of 321, which leaves a gap of 20. Index 3 lands at 385,
        // 440 and ends at 706, like the wide cards of about-3.
        const [x, y] = [44 + (index % 2) * 341, 230 + Math.floor(index / 2) * 210];
        return card(x, y, 321, 186) + figure(String(number), unit, label, x + 160, y + 96);
      }),
    ),
  'about-3': () =>
    page(1300, [], middleHeading('一站式置家', '从第一张图纸，到住进去以后', 110), ...offers.map(offer)),
  'about-4': () =>
    page(
      1010,
      [],
      middleHeading('看得见的好工艺', '88项标准，项项有人验', 110),
      ...crafts.map(([name, title, text], index) =>
        tile(name, title, text, 44 + (index % 2) * 341, 230 + Math.floor(index / 2) * 376, 321),
      ),
    ),
  'about-5': () =>
    page(
      980,
      [intoScene(0.2, 0.42)],
      scene('nordic-balcony', { y: 230, width: WIDTH, height: 620 }),
      box(0, 0, WIDTH, 980, 'url(#into)'),
      middleHeading('回到家，就是假期', '下一扇亮起来的窗，是您的家', 120),
      box(0, 850, WIDTH, 130, '#ffffff'),
      backToTop(930),
    ),

  'product-top': () =>
    opening(
      900,
      'modern-living',
      '产品服务',
      '把装修这件大事，变成一件轻松的小事',
      ...['省心', '审美', '省钱'].map((word, index) => pill(word, 60 + index * 130, 250)),
    ),
  'product-end': () =>
    page(
      760,
      [],
      middleHeading('住进去，才算交付', '每一户都有专属管家，从签约陪到入住', 110),
      ...['一张清单，没有增项', '一位管家，全程跟进', '一个App，进度全知道', '一个电话，售后到家'].map(
        (promise, index) => {
          // The same two columns with rows 150 apart, so index 3 gives 385, 380. The replace below
          // turns just the first comma into #, which suits promises with a single comma.
          const [x, y] = [44 + (index % 2) * 341, 230 + Math.floor(index / 2) * 150];
          return (
            card(x, y, 321, 122) +
            tick(x + 44, y + 62, 18) +
            lines(promise.replace('，', '#'), x + 78, y + 52, 26, INK, { weight: 600, leading: 1.4 })
          );
        },
      ),
      backToTop(700),
    ),

  'story-top': () =>
    page(
      700,
      [intoScene(0.3, 0.6)],
      scene('cream-living', { y: 200, width: WIDTH, height: 500 }),
      box(0, 0, WIDTH, 700, 'url(#into)'),
      heading('首席交付官', '房子好不好，住进去的人说了算', 130),
      ...['owner', 'new', 'adviser'].map((name, index) =>
        person(name, 470 + index * 96, 660 + (index % 2) * 18, 320 - index * 18),
      ),
    ),
  'story-end': () =>
    page(
      620,
      [intoScene(0.3, 0.6)],
      scene('japanese-balcony', { y: 170, width: WIDTH, height: 330 }),
      box(0, 0, WIDTH, 620, 'url(#into)'),
      middleHeading('下一个故事，是您的家', '把喜欢的故事，分享给正在装修的朋友', 100),
      box(0, 500, WIDTH, 120, '#f5f5f5'),
      backToTop(570),
    ),
};
