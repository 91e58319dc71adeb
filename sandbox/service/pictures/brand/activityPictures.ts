/*
 * Draws the pictures of activity pages: covers, numbered steps, pairs of tiles, a gallery wall and
 * share logos. The helpers fix the layout and take texts and scene names, and activityPictures
 * maps picture names to functions that draw when called.
 */
import { scene } from '../scene';
import { box, gradient, oval, picture, round, shape, words } from '../svg';
import { CREAM, card, heading, INK, middle, middleHeading, ORANGE, PALE, SOFT, sheet, tile } from './layout';

export const activityCover = (name: string, title = '', text = '') =>
  picture(
    750,
    676,
    [],
    box(0, 0, 750, 676, PALE),
    scene(name, { width: 750, height: 450 }),
    heading(title, text, 572),
  );

export const activitySteps = (...steps: string[]) =>
  sheet(
    750,
    210 + steps.length * 150,
    middleHeading('参与方式', '简单几步，优惠到家', 80),
    ...steps.map((step, index) => {
      // Cards of 120 with a gap of 30. Three steps make a sheet of 660 whose last card ends at
      // 615, and each further step adds 150 to both.
      const y = 195 + index * 150;
      return (
        card(40, y, 670, 120) +
        oval(104, y + 60, 30, 30, ORANGE) +
        words(String(index + 1), 104, y + 72, 32, '#ffffff', middle) +
        words(step, 158, y + 70, 27, INK)
      );
    }),
  );

/**
 * Laid out for two tiles: they start at 36 and 387, and the second ends at 714, leaving 36 on the
 * right as well. A third would start at 738 of 750.
 */
const twoTiles = (title: string, text: string, ...tiles: [scene: string, title: string, text: string][]) =>
  sheet(
    750,
    580,
    middleHeading(title, text, 90),
    ...tiles.map((one, index) => tile(...one, 36 + index * 351, 210, 327)),
  );

/**
 * An empty room, painted from back to front: wall, a cone of light that fades downwards, a
 * skirting strip and the floor.
 */
const gallery = () =>
  picture(
    750,
    1500,
    [
      gradient('wall', 'down', [0, '#fbf8f2'], [1, '#ebe3d5']),
      gradient('light', 'down', [0, '#ffffff', 0.8], [1, '#ffffff', 0]),
    ],
    box(0, 0, 750, 1500, 'url(#wall)'),
    shape('M300 0h150l260 900H40z', 'url(#light)'),
    box(0, 1150, 750, 14, '#ffffff'),
    box(0, 1164, 750, 336, '#e2d0b3'),
  );

/**
 * Returns a function instead of a picture, to fit the table beside the other drawing functions.
 */
const shareLogo = (first: string, second: string) => () =>
  picture(
    200,
    200,
    [],
    round(0, 0, 200, 200, 0, ORANGE),
    words(first, 100, 90, 52, CREAM, { ...middle, 'font-weight': 700 }),
    words(second, 100, 150, 52, CREAM, { ...middle, 'font-weight': 700 }),
  );

export const activityPictures = {
  GreetingCardImg: gallery,
  tervin_share_logo: shareLogo('艺术', '贺卡'),
  charity_share: shareLogo('梦想', '小屋'),
  toc_share_image: shareLogo('新人', '礼包'),
  rights_huodong_1: () =>
    sheet(
      750,
      820,
      heading('订单权益，全面升级', '定金越早付，装修越划算', 300, INK, SOFT),
      scene('luxury-living', { y: 400, width: 750, height: 420 }),
    ),
  rights_huodong_2: () =>
    twoTiles(
      '省心权益',
      '从设计到入住，都有人替你操心',
      ['site-design', '专属设计', '一对一全屋方案'],
      ['site-building', '工地直播', '进度随时看得见'],
    ),
  rights_huodong_3: () =>
    twoTiles(
      '省钱权益',
      '等级越高，礼遇越多',
      ['cream-bedroom', '软装礼遇', '精选家具随单送'],
      ['nordic-dining', '装修补贴', '竣工后按约返还'],
    ),
  rights_huodong_4: () =>
    activitySteps('支付定金，锁定权益等级', '确认方案并签订合同', '在“我的权益”中查看和领取'),
};
