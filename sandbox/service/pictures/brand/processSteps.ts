/*
 * Draws one step of the building work, with number, words and scene, for a column of eight
 * pictures. The dotted line runs through the full height of the middle steps so that it joins from
 * picture to picture. It starts at the circle in step 1 and ends there in step 8.
 */
import { scene } from '../scene';
import { box, line, oval, picture, words } from '../svg';
import { INK, middle, ORANGE, SOFT, WIDTH } from './layout';
import { person } from './people';

/**
 * The third value names a scene and the fourth a person; an empty one leaves the person out.
 */
const steps: [title: string, text: string, name: string, helper: string][] = [
  ['设计交底', '设计师、工长与您现场确认每一处细节', 'site-design', 'design'],
  ['开工准备', '成品保护、材料进场、工期公示', 'site-schedule', ''],
  ['水电改造', '横平竖直，全程拍照留底', 'craft-water-1', 'water'],
  ['防水施工', '两遍涂刷，48小时闭水试验', 'craft-proof-2', ''],
  ['瓷砖铺贴', '对缝整齐，空鼓率低于3%', 'craft-tile-1', ''],
  ['木作安装', '工厂预制，现场拼装', 'japanese-study', 'wood'],
  ['墙面涂饰', '三遍批刮，环保乳胶漆', 'craft-wall-3', ''],
  ['竣工验收', '逐项检查，满意才算交付', 'site-check', 'check'],
];

/** One of eight steps that stand under each other along one line. */
export const step = (number: number, height: number) => {
  // Steps count from 1, so a number outside 1 to 8 finds no row and throws here.
  const [title, text, name, helper2] = steps[number - 1];
  // The 190 is 142 above the scene and 48 below: a height of 568 leaves 378.
  const sceneHeight = height - 190;
  return picture(
    WIDTH,
    height,
    [],
    box(0, 0, WIDTH, height, '#ffffff'),
    line(`M66 ${number === 1 ? 64 : 0}V${number === 8 ? 64 : height}`, '#f3d9b3', 5, {
      'stroke-dasharray': '2 14',
    }),
    oval(66, 64, 34, 34, ORANGE),
    words(String(number), 66, 77, 36, '#ffffff', { ...middle, 'font-weight': 700 }),
    words(title, 124, 66, 36, INK, { 'font-weight': 700 }),
    words(text, 124, 110, 25, SOFT),
    scene(name, { x: 124, y: 142, width: 586, height: sceneHeight, radius: 18 }),
    helper2 ? person(helper2, 640, 130 + sceneHeight, 230, { helmet: '#f2c043', cloth: '#f08a2e' }) : '',
  );
};
