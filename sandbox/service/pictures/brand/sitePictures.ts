/*
 * Draws the fixed pictures of the site pages: day buttons, an empty state, a notice and
 * backgrounds. Each is built from plain shapes with its own size, and only the buttons and the
 * rows of houses share a helper.
 */
import { box, gradient, line, oval, picture, round, shape, words } from '../svg';
import { CREAM, DEEP, INK, lines, middle, ORANGE, PALE, SOFT } from './layout';

const dayButton = (arrow: string) => () =>
  picture(48, 48, [], oval(24, 24, 24, 24, PALE), line(arrow, DEEP, 5));

/**
 * Each house reaches 20 below the base, so with the base at the picture's edge its lower round
 * corners are cut off. Seven houses run from -20 to 736.
 */
const skyline = (base: number, fill: string, heights: number[]) =>
  heights.map((height, index) => round(index * 110 - 20, base - height, 96, height + 20, 8, fill)).join('');

/** The fixed pictures of the construction and repair pages. */
export const sitePictures: Record<string, () => string> = {
  broadcast_day_before: dayButton('M28 14L17 24l11 10'),
  broadcast_day_after: dayButton('M20 14l11 10 -11 10'),
  broadcast_pointer: () => picture(24, 24, [], shape('M0 24L12 10l12 14z', '#f5f5f5')),
  // The bar comes last because it covers the flat lower edges of the shapes at 186.
  broadcast_empty: () =>
    picture(
      300,
      300,
      [],
      oval(150, 150, 140, 140, CREAM),
      shape('M70 186a80 76 0 0 1 160 0z', ORANGE),
      shape('M128 108q22 -12 44 0v78h-44z', '#f8c888'),
      round(50, 180, 200, 20, 10, DEEP),
    ),
  repair_info_bg: () =>
    picture(
      750,
      220,
      [gradient('gold', 'right', [0, '#a8926e'], [1, '#c4b08c'])],
      box(0, 0, 750, 220, 'url(#gold)'),
      oval(420, 240, 170, 170, '#ffffff', { opacity: 0.08 }),
      oval(700, 0, 150, 150, '#ffffff', { opacity: 0.08 }),
    ),
  // The text breaks into six lines, 28 * 1.9 = 53.2 apart. The last is at 466, which leaves room
  // above the name at 566.
  site_notice: () =>
    picture(
      610,
      624,
      [],
      round(0, 0, 610, 624, 24, '#ffffff'),
      words('节假日施工通知', 305, 96, 42, INK, { ...middle, 'font-weight': 700 }),
      round(277, 122, 56, 6, 3, ORANGE),
      lines(
        '尊敬的业主：#为了不打扰邻居休息，法定节假日期间#各工地暂停开槽、切割等噪音施工。#Kel师傅仍会每日巡查，确保水电关闭、#门窗锁好。停工日已计入施工计划，#不影响您的完工日期。',
        50,
        200,
        28,
        SOFT,
        { leading: 1.9 },
      ),
      words('Kelvra 交付中心', 560, 566, 26, DEEP, { 'text-anchor': 'end' }),
    ),
  // The pale, taller row must come first, so that the lower, darker one stands in front of it.
  site_notice_foot: () =>
    picture(
      750,
      460,
      [],
      oval(600, 170, 60, 60, '#fbd9a5'),
      skyline(460, PALE, [210, 300, 240, 330, 200, 260, 310]),
      skyline(460, '#f6cf9a', [110, 70, 150, 100, 160, 80, 130]),
    ),
};
