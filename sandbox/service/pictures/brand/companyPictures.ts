/*
 * Draws the pictures about the company, each as a function in a table keyed by picture name.
 * Nothing is built until an entry is called, so the designer count is read from coverage at that
 * moment. The logo and about templates fix size and positions and take only the scene and texts,
 * while two entries pass picture a gradient of their own and refer to it by id, so both spellings
 * must match.
 */
import { coverage } from '../../house/coverage';
import { scene } from '../scene';
import { box, gradient, oval, picture, round, words } from '../svg';
import { INK, middle, ORANGE, PALE, SOFT, sheet } from './layout';

const logo = (name: string) =>
  sheet(
    300,
    300,
    scene(name, { width: 300, height: 300 }),
    box(0, 0, 300, 300, 'url(#shade)'),
    words('Kelvra', 150, 270, 56, '#ffffff', { ...middle, 'font-weight': 700 }),
  );
/**
 * Each title starts with the numeral one, which is why a single fixed badge character suits every
 * row.
 */
const advantages: [title: string, text: string][] = [
  ['一张清单', '硬装软装家具全包含'],
  ['一口价', '合同外不加一分钱'],
  ['一位管家', '从签约一直陪到入住'],
  ['一百天', '工期写进合同'],
];
/**
 * The scene ends at 168 + 420 = 588, which leaves 15 units below it.
 */
const aboutPart = (name: string, title: string, text: string) =>
  sheet(
    670,
    603,
    words(title, 20, 62, 42, INK, { 'font-weight': 700 }),
    round(20, 84, 48, 7, 3, ORANGE),
    words(text, 20, 134, 25, SOFT),
    scene(name, { y: 168, width: 670, height: 420, radius: 18 }),
  );

/** The company about itself, and what goes along with shared links. */
export const companyPictures: Record<string, () => string> = {
  about_background: () =>
    picture(
      750,
      1624,
      [gradient('dusk', 'down', [0, '#fff3df', 0.93], [0.3, '#ffe9c9', 0.8], [1, '#f8c684', 0.86])],
      scene('cream-living', { width: 750, height: 1624 }),
      box(0, 0, 750, 1624, 'url(#dusk)'),
    ),
  about_one: () => aboutPart('site-design', '好设计', `${coverage.designerNum}位设计师，同户型方案直接参考`),
  about_two: () => aboutPart('site-building', '好施工', '88项工艺标准，每天播报现场进度'),
  about_three: () => aboutPart('nordic-living', '好家具', '硬装软装一张清单，送装一体'),
  about_advantage: () =>
    sheet(
      670,
      804,
      words('为什么选Kelvra', 20, 62, 42, INK, { 'font-weight': 700 }),
      round(20, 84, 48, 7, 3, ORANGE),
      ...advantages.map(([title, text], index) => {
        // Rows are 144 high with a gap of 20, so they start at 136, 300, 464 and 628. The last
        // ends at 772 of 804, and a fifth would not fit.
        const y = 136 + index * 164;
        return (
          round(0, y, 670, 144, 18, PALE) +
          oval(76, y + 72, 42, 42, ORANGE) +
          words('壹', 76, y + 87, 42, '#ffffff', { ...middle, 'font-weight': 700 }) +
          words(title, 146, y + 64, 35, INK, { 'font-weight': 700 }) +
          words(text, 146, y + 108, 26, SOFT)
        );
      }),
    ),
  designer_shade: () =>
    picture(
      750,
      480,
      [gradient('veil', 'right', [0, '#2a1c10', 0.75], [1, '#2a1c10', 0.4])],
      box(0, 0, 750, 480, 'url(#veil)'),
    ),
  kelvra: () => logo('cream-living'),
  logo: () => logo('cream-living'),
  share_brand: () => logo('cream-living'),
  share_about: () => logo('nordic-living'),
  share_process: () => logo('modern-living'),
};
