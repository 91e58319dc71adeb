/*
 * Draws the pictures that explain how the owner is protected, each as a sheet with the brand's
 * light background. Shields, people and a phone are placed on the sheet by coordinates, and later
 * parts cover earlier ones, so the order of the arguments decides what stays visible. The four
 * loan cards share one layout and differ only in their row of the loans table. Gradients such as
 * "shade" come from the sheet itself and are used by id.
 */
import { scene } from '../scene';
import { at, box, line, oval, round, shape, tag, words } from '../svg';
import { DEEP, INK, lines, middle, ORANGE, PALE, SOFT, sheet, tick } from './layout';
import { person } from './people';
import { phone } from './planPictures';

/**
 * The shield is drawn around its own 0 0, from 100 above it to 112 below, and 92 to each side. The
 * parts stand in the same scaled group, so they use the shield's coordinates and grow with it:
 * size 58 at scale 1.6 shows as about 93.
 */
const shield = (x: number, y: number, scale: number, ...parts: string[]) =>
  tag(
    'g',
    { transform: `translate(${x} ${y}) scale(${scale})` },
    shape('M0 -100q48 34 92 32v72q0 70 -92 108q-92 -38 -92 -108v-72q44 2 92 -32z', '#f6b65c'),
    shape('M0 -80q40 26 76 26v56q0 56 -76 88q-76 -32 -76 -88v-56q36 0 76 -26z', '#ee8a33'),
    ...parts,
  );

/**
 * Each sign is drawn around 0 0, because the card moves it into place. Details such as the clock's
 * hands repeat the card's colour, so a new colour has to be changed in both places.
 */
const loans: [title: string, text: string, color: string, sign: string][] = [
  [
    '联名信用卡',
    '消费立返',
    '#5b7f95',
    round(-30, -20, 60, 40, 7, '#ffffff') + box(-30, -9, 60, 9, '#5b7f95'),
  ],
  ['家装贷款', '最高50万元', '#e08a45', shape('M-34 4L0 -28L34 4v26h-68z', '#ffffff')],
  ['免息分期', '最长24期', '#7d9a78', oval(0, 0, 28, 28, '#ffffff') + line('M0 -16V2l12 8', '#7d9a78', 6)],
  ['极速审批', '最快当天放款', '#a8645a', shape('M6 -34L-22 6H-2l-6 28L22 -8H2z', '#ffffff')],
];
/**
 * The index counts from 0 while the picture names count from 1, and it must have a row in the
 * table, or taking the row apart throws.
 */
const loan = (index: number) => {
  const [title, text, color, sign] = loans[index];
  return sheet(
    312,
    220,
    box(0, 0, 312, 220, color),
    oval(280, 30, 90, 90, '#ffffff', { opacity: 0.12 }),
    at(62, 64, sign),
    words(title, 30, 148, 36, '#ffffff', { 'font-weight': 700 }),
    words(text, 30, 186, 23, '#ffffff', { opacity: 0.9 }),
  );
};

/** What protects the owner: the platform, its fund, loans and repairs. */
export const guaranteePictures: Record<string, () => string> = {
  // The dashes run to x 300 and from x 450, under the shield's edges at about 268 and 482. They
  // must come before the shield, which hides their ends.
  icon_safeguard_legal_rights: () =>
    sheet(
      750,
      476,
      line('M180 250H300M450 250H570', '#f0c68b', 6, { 'stroke-dasharray': '4 14' }),
      shield(375, 226, 1.16, words('平台', 0, 12, 38, '#ffffff', { ...middle, 'font-weight': 700 })),
      person('owner', 120, 370, 280),
      person('chief', 630, 370, 280, { helmet: '#f2c043', cloth: '#f08a2e' }),
      words('业主', 120, 424, 30, INK, { ...middle, 'font-weight': 600 }),
      words('替您监督，替您维权', 375, 424, 30, DEEP, {
        ...middle,
        'font-weight': 600,
      }),
      words('施工方', 630, 424, 30, INK, { ...middle, 'font-weight': 600 }),
    ),
  // The second map argument is the pile's position, so the left pile gets 5 coins and the right
  // one 6. Each coin lies 26 higher than the last and covers part of it.
  icon_security_payments: () =>
    sheet(
      750,
      524,
      ...[150, 600].map((x, stack) =>
        Array.from({ length: 5 + stack }, (_, index) =>
          oval(x, 400 - index * 26, 76, 24, index % 2 ? '#f0b758' : '#f8d58f'),
        ).join(''),
      ),
      shield(375, 220, 1.6, words('1亿', 0, 14, 58, '#ffffff', { ...middle, 'font-weight': 700 })),
      words('先行赔付，最快3个工作日到账', 375, 470, 30, INK, { ...middle, 'font-weight': 600 }),
    ),
  // The shade lies over the scene and the people but under the words. It is clear down to the
  // middle and darkest at the bottom, which keeps the white line readable.
  icon_cover: () =>
    sheet(
      670,
      444,
      scene('site-building', { width: 670, height: 444 }),
      person('owner', 470, 420, 300),
      person('new', 560, 424, 280),
      box(0, 0, 670, 444, 'url(#shade)'),
      words('一亿元，为您的家托底', 32, 404, 36, '#ffffff', {
        'font-weight': 700,
      }),
    ),
  icon_loan_support_1: () => loan(0),
  icon_loan_support_2: () => loan(1),
  icon_loan_support_3: () => loan(2),
  icon_loan_support_4: () => loan(3),
  // What is passed to the phone counts from the phone's upper left corner, not the sheet's. The
  // times are matched to the states by position, so both lists need the same length. Rows are 62
  // apart, which puts the fourth tick at 372 + 3 * 62 = 558, above the bar at 614.
  icon_after_sale: () =>
    sheet(
      750,
      818,
      phone(
        390,
        64,
        690,
        '闪电售后',
        scene('modern-kitchen', { x: 16, y: 104, width: 268, height: 170, radius: 14 }),
        words('厨房水龙头滴水', 16, 318, 23, INK, { 'font-weight': 600 }),
        ...['已受理', '师傅已出发', '正在维修', '已解决'].map(
          (state, index) =>
            tick(32, 372 + index * 62, 12, '#6dac7a') +
            words(state, 58, 380 + index * 62, 21, INK) +
            words(['09:12', '09:30', '10:05', '10:41'][index], 280, 380 + index * 62, 18, SOFT, {
              'text-anchor': 'end',
            }),
        ),
        round(24, 614, 252, 50, 25, PALE),
        words('★★★★★ 非常满意', 150, 646, 20, DEEP, {
          ...middle,
          'font-weight': 600,
        }),
      ),
      words('24', 50, 230, 150, ORANGE, { 'font-weight': 700 }),
      words('小时', 236, 230, 44, INK, { 'font-weight': 700 }),
      lines('内解决问题', 54, 292, 36, INK, { weight: 600 }),
      person('fixer', 190, 760, 400, { cloth: '#f08a2e' }),
    ),
};
