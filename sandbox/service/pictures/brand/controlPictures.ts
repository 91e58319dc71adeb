/*
 * Draws the pictures about checking partners, brands and sites, as a table of functions that run
 * when called. Two entries lay out a list as a grid of cards, with column and row worked out from
 * the index; the others put a person and a caption on a scene.
 */
import { scene } from '../scene';
import { at, box, oval, round, shape, words } from '../svg';
import { card, INK, middle, ORANGE, sheet, tick } from './layout';
import { person } from './people';

/**
 * Six checks fill two rows of three; a seventh would start at y 400 and run into the orange banner
 * at 420.
 */
const checks = ['证照资质', '实地考察', '施工团队', '交付能力', '材料抽检', '业主口碑'];

/** Made-up makers, each with a sign of its own. */
const makers =
  '澜石瓷砖 木屿地板 沐川卫浴 白杉橱柜 青禾门窗 远山涂料 安禾水管 明途开关 知暖地暖 栖光照明 云朵床垫 松间家具 半亩布艺 简木衣柜 晨露净水 小筑五金'.split(
    ' ',
  );
/**
 * The shape repeats every four makers and the colour every six, so a pair returns only after
 * twelve; the first character still tells such makers apart.
 */
const makerSign = (name: string, index: number) => {
  // Index 5 is column 1, row 1: x 214, y 218.
  const [x, y] = [44 + (index % 4) * 170, 40 + Math.floor(index / 4) * 178];
  const color = ['#5b7f95', '#a8645a', '#7d9a78', '#c98b45', '#3f5670', '#8f7fa6'][(index * 5) % 6];
  const signs = [
    round(-26, -26, 52, 52, 14, color),
    oval(0, 0, 28, 28, color),
    shape('M0 -30L30 24H-30z', color),
    shape('M0 -30L28 0L0 30L-28 0z', color),
  ];
  return (
    card(x, y, 152, 156) +
    at(
      x + 76,
      y + 58,
      signs[index % 4],
      words(name[0], 0, 11, 28, '#ffffff', { ...middle, 'font-weight': 700 }),
    ) +
    words(name, x + 76, y + 130, 25, INK, { ...middle, 'font-weight': 600 })
  );
};

const helpers: [name: string, caption: string][] = [
  ['site-contract', '预算审核'],
  ['craft-tile-1', '主材验收'],
  ['site-building', '工地巡检'],
  ['site-furniture', '家具安装'],
];
/**
 * The index must be 0 to 3, as destructuring a missing row throws. The shade comes after the
 * person and before the caption, so it tones down the figure but not the text.
 */
const helper = (index: number) => {
  const [name, caption] = helpers[index];
  return sheet(
    400,
    400,
    scene(name, { width: 400, height: 400 }),
    person(`helper${index}`, 300, 372, 250, {
      cloth: '#f08a2e',
      helmet: index === 2 ? '#f2c043' : undefined,
    }),
    box(0, 0, 400, 400, 'url(#shade)'),
    words(caption, 24, 368, 38, '#ffffff', { 'font-weight': 700 }),
  );
};

/** How partners, materials and sites are checked. */
export const controlPictures: Record<string, () => string> = {
  quality_partner: () =>
    sheet(
      750,
      600,
      ...checks.map((check, index) => {
        const [x, y] = [44 + (index % 3) * 226, 40 + Math.floor(index / 3) * 180];
        return (
          card(x, y, 210, 150) +
          tick(x + 105, y + 54, 26) +
          words(check, x + 105, y + 120, 30, INK, { ...middle, 'font-weight': 600 })
        );
      }),
      round(44, 420, 662, 130, 22, ORANGE),
      words('每100家申请，只有8家通过', 375, 500, 40, '#ffffff', {
        ...middle,
        'font-weight': 700,
      }),
    ),
  quality_brand: () => sheet(750, 768, ...makers.map(makerSign)),
  quality_service_one: () => helper(0),
  quality_service_two: () => helper(1),
  quality_service_three: () => helper(2),
  quality_service_four: () => helper(3),
};
