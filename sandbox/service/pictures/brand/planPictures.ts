/*
 * Draws how a home gets its plan: confirming it on a phone, a chart of the stages, and the
 * schedule in the app. One table of stages feeds both the chart and the phone's rows, so a change
 * there shows in both. The phone also serves other pictures. It moves all its content along with
 * it, so rows inside it are placed from its own corner.
 */
import { scene } from '../scene';
import { at, box, line, oval, round, words } from '../svg';
import { card, DEEP, INK, lines, middle, ORANGE, PALE, SOFT, sheet, tick } from './layout';
import { person } from './people';

/** A phone that shows a page of the app. Its content has 0, 0 at the upper left and is 300 wide. */
export const phone = (x: number, y: number, height: number, title: string, ...parts: string[]) =>
  at(
    x,
    y,
    round(-10, -4, 324, height + 22, 42, '#e9d9bf'),
    round(-12, -12, 324, height + 24, 42, '#3d3833'),
    round(0, 0, 300, height, 30, '#fffdf9'),
    round(100, 10, 100, 16, 8, '#3d3833'),
    words(title, 150, 66, 24, INK, { ...middle, 'font-weight': 600 }),
    line('M0 86H300', '#efe6d8', 2),
    ...parts,
  );

/**
 * The last value is the finished share of the stage: 1 is done, 0 has not begun, and anything
 * between is under way.
 */
const plan: [stage: string, dates: string, part: number][] = [
  ['水电改造', '3月2日 - 3月12日', 1],
  ['防水泥瓦', '3月13日 - 4月2日', 1],
  ['木作吊顶', '4月3日 - 4月16日', 0.6],
  ['墙面涂饰', '4月17日 - 5月6日', 0],
  ['定制安装', '5月7日 - 5月18日', 0],
  ['家具进场', '5月19日 - 5月26日', 0],
];
/**
 * The test for 1 must come before the plain truth test, because a finished stage would pass that
 * as well. For 0.6 at index 2 the row starts at 298, with an orange dot and the sign for work
 * under way.
 */
const planRow = ([stage, dates, part]: (typeof plan)[number], index: number) => {
  const y = 122 + index * 88;
  return [
    part === 1 ? tick(34, y + 14, 13, '#6dac7a') : oval(34, y + 14, 13, 13, part ? ORANGE : '#e3dccf'),
    words(stage, 62, y + 16, 22, INK, { 'font-weight': 600 }),
    words(dates, 62, y + 44, 17, SOFT),
    round(218, y + 4, 62, 28, 14, part ? PALE : '#f4f1eb'),
    words(part === 1 ? '完成' : part ? '进行中' : '待进场', 249, y + 24, 16, part ? DEEP : SOFT, middle),
  ].join('');
};
/**
 * The bars follow the position in the table, not the dates, so changing a date does not move one.
 * Each starts 76 after the last and is 116 wide, so neighbours share 40 of their width. The sixth
 * runs from 586 to 702, just at the end of its rail, which leaves no room for a seventh.
 */
const gantt = ([stage, , part]: (typeof plan)[number], index: number) => {
  const y = 96 + index * 64;
  return [
    words(stage, 60, y + 25, 26, INK),
    box(206, y + 15, 494, 2, '#f0e6d6'),
    round(206 + index * 76, y, 116, 34, 17, part ? ORANGE : '#f6cf9c'),
  ].join('');
};

/** How a home gets its plan, as the app shows it. */
export const planPictures: Record<string, () => string> = {
  // The button's "warm" gradient is defined by the sheet, so the phone has to stand on one. The
  // numbered circles are 190 apart. A dotted line goes from 218 to 324, between the first circle's
  // lower edge at 206 and the next one's top at 366 - 30 = 336; the last circle gets none.
  icon_program_confirmation: () =>
    sheet(
      750,
      750,
      phone(
        60,
        60,
        630,
        '方案确认',
        scene('nordic-living', { x: 16, y: 104, width: 268, height: 190, radius: 14 }),
        words('云栖里 · 北欧晨光', 16, 334, 22, INK, { 'font-weight': 600 }),
        ...['硬装清单 46项', '软装清单 38件', '预计工期 100天'].map(
          (row, index) => tick(30, 374 + index * 46, 11) + words(row, 54, 381 + index * 46, 19, SOFT),
        ),
        round(24, 544, 252, 56, 28, 'url(#warm)'),
        words('确认方案', 150, 580, 22, '#ffffff', { ...middle, 'font-weight': 600 }),
      ),
      ...['交房前100天#自动启动', '在App里#一键确认', '开工计划#随即生成'].map(
        (text, index) =>
          oval(446, 176 + index * 190, 30, 30, ORANGE) +
          words(String(index + 1), 446, 188 + index * 190, 32, '#ffffff', { ...middle, 'font-weight': 700 }) +
          lines(text, 496, 168 + index * 190, 30, INK, { weight: 600, leading: 1.4 }) +
          (index < 2
            ? line(`M446 ${218 + index * 190}v106`, '#f3d9b3', 5, { 'stroke-dasharray': '2 14' })
            : ''),
      ),
    ),
  icon_project_start: () =>
    sheet(
      750,
      516,
      ...['3月', '4月', '5月'].map((month, index) => words(month, 290 + index * 160, 60, 24, SOFT, middle)),
      ...plan.map(gantt),
    ),
  // Six rows end at 122 + 5 * 88 + 32 = 594, which fits into the phone's 690. The card ends at
  // 250, above the chief's head at 760 - 470 = 290.
  icon_construction_program: () =>
    sheet(
      750,
      834,
      phone(60, 70, 690, '施工计划', ...plan.map(planRow)),
      person('chief', 570, 760, 470, { helmet: '#f2c043', cloth: '#f08a2e' }),
      card(418, 130, 290, 120),
      lines('今天木工进场，#吊顶骨架已完成', 440, 182, 25, INK),
    ),
};
