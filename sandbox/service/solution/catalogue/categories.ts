/*
 * Describes the catalogue's categories in a compact table and expands each row into a Category
 * once, when the module loads. A row names its section by key; the expansion looks that section
 * up, splits the space-separated lists and numbers the crafts. The list, the lookup by key and the
 * SKUs all share the resulting objects, so other code can compare categories by identity. Craft
 * and brand ids come from positions, which makes the order of entries part of the data.
 */
import type { Finish } from './colors';

/** A way to lay or install a hard SKU; `fee` is per unit. */
export interface Craft {
  /**
   * The category's id times ten plus the craft's position from 1, so the wooden floor (2101) has
   * 21011, 21012 and 21013. An eleventh craft would get the same id as the first one of category
   * id + 1.
   */
  craftId: number;
  name: string;
  fee: number;
}

/**
 * The order of `brands` matters twice: a SKU picks its brand by index within its section, and a
 * `brandId` follows from the first appearance over all sections. Append new brands in the last
 * section to keep the existing ids.
 */
const sections = {
  living: { id: 11, name: '客厅家具', brands: ['木朴', '栖岸', '白屿', '诺森'] },
  dining: { id: 12, name: '餐厅家具', brands: ['木朴', '诺森', '半山'] },
  bedroom: { id: 13, name: '卧室家具', brands: ['眠舟', '栖岸', '木朴'] },
  study: { id: 14, name: '书房家具', brands: ['半山', '木朴', '白屿'] },
  lamps: { id: 15, name: '灯具', brands: ['拾光', '月白', '白屿'] },
  decor: { id: 16, name: '家居饰品', brands: ['青禾', '白屿', '半山'] },
  curtains: { id: 17, name: '窗帘', brands: ['织语', '青禾'] },
  floors: { id: 21, name: '地面', brands: ['森踏', '磐语', '陶然'] },
  walls: { id: 22, name: '墙面', brands: ['净彩', '陶然', '织语'] },
  joinery: { id: 23, name: '门和吊顶', brands: ['静阁', '森踏'] },
  kitchen: { id: 24, name: '橱柜', brands: ['厨悦', '静阁'] },
  wardrobes: { id: 25, name: '衣柜', brands: ['静阁', '木朴'] },
  bath: { id: 26, name: '卫浴', brands: ['沐澜', '清泊'] },
  systems: { id: 27, name: '电器设备', brands: ['恒煦', '清泊', '厨悦'] },
};

/**
 * There is one object per row. Replacement checks use `includes` on these objects, so a copy with
 * equal fields would match nothing.
 */
export interface Category {
  key: CategoryKey;
  /** `lastCategoryId`, and a hard item's class. */
  id: number;
  name: string;
  section: (typeof sections)[keyof typeof sections];
  /** By this the app knows which furniture to compare with the design, and how. */
  levelTwoId: number;
  /**
   * Names the colour list from which the SKUs of this category take theirs.
   */
  finish: Finish;
  /** Yuan a unit, around which the SKUs' prices lie. */
  price: number;
  /** Every style has one SKU of each model, and each model has its own drawing. */
  models: string[];
  /** Millimetres. */
  sizes: string[];
  /**
   * A SKU takes the entry at its model's position, wrapping round when there are fewer materials
   * than models. With three models and four timbers, the fourth timber goes unused.
   */
  materials: string[];
  /** Only hard SKUs have crafts; the first is the default. */
  crafts: Craft[];
}

/**
 * The last three strings are lists split at single spaces, so no model, size or material may
 * contain a space itself. A row without crafts simply ends early.
 */
type Row = [
  id: number,
  name: string,
  section: keyof typeof sections,
  finish: Finish,
  price: number,
  models: string,
  sizes: string,
  materials: string,
  crafts?: Record<string, number>,
];

/**
 * Categories that are absent here fall back to their section's id: a sofa gets 5001, but an
 * armchair gets 11. Sideboards and nightstands share one id on purpose of the lookup, so it can't
 * identify a category.
 */
const comparedFurniture: Partial<Record<CategoryKey, number>> = {
  sofa: 5001,
  bed: 5008,
  coffeeTable: 5013,
  sideboard: 5030,
  nightstand: 5030,
  mattress: 5058,
};

/** Any of them takes any colour, so none is named after one. */
const timber = '白蜡木 橡胶木 榉木 多层实木';
const cloth = '棉麻 科技布 绒布 头层牛皮';
const boards = '实木颗粒板 多层实木 烤漆板';
/**
 * Shared by beds and mattresses, whose SKUs choose a size by rank: ranks 0 and 2 are 1800 wide, 1
 * and 3 are 1500. Separate lists that drift apart would break the match between a bed and its
 * mattress.
 */
const bedSizes = '1800*2000 1500*2000';
const installed = { 标准安装: 120 };
/**
 * The order of the keys decides the default craft and the craft ids. A key that looks like an
 * integer would jump to the front, because JavaScript lists such keys first.
 */
const laid = { 正铺: 55, 工字铺: 62.5, 菱形铺: 78 };

// biome-ignore format: a table
const rows = {
  sofa: [1101, '沙发', 'living', 'fabric', 5680, '三人沙发 转角沙发 云朵沙发 木框沙发', '2400*900*850 2800*1600*820 2100*950*760 3200*980*800', cloth],
  armchair: [1102, '休闲椅', 'living', 'accent', 1280, '单人沙发椅 高背椅 蛋壳椅', '780*800*820 720*760*1020 860*820*780', cloth],
  coffeeTable: [1103, '茶几', 'living', 'wood', 1380, '椭圆茶几 储物茶几 子母茶几', '1200*650*420 1300*700*400 900*900*450', timber],
  sideboard: [1201, '边柜', 'dining', 'wood', 2180, '三门边柜 藤编边柜 六斗柜', '1500*400*800 1200*400*850 1600*450*780', timber],
  diningTable: [1202, '餐桌椅', 'dining', 'wood', 3680, '长餐桌椅 圆餐桌椅 岩板伸缩餐桌配四把软包餐椅', '1400*800*750 1200*1200*750 1600*850*750', timber],
  bed: [1301, '床', 'bedroom', 'fabric', 3980, '软包床 拱形靠背床 栅栏床 云朵床', bedSizes, cloth],
  mattress: [1302, '床垫', 'bedroom', 'fabric', 2380, '独立弹簧床垫 护脊床垫 加厚乳胶床垫 记忆棉床垫', bedSizes, '弹簧 椰棕 乳胶 记忆棉'],
  nightstand: [5032, '床头柜', 'bedroom', 'wood', 499, '双抽床头柜 圆形床头柜 高脚床头柜', '480*400*520 420*420*500 450*380*580', timber],
  desk: [1401, '书桌', 'study', 'wood', 1880, '带屉书桌 双柜书桌 人字腿书桌', '1400*700*750 1600*700*750 1200*600*750', timber],
  bookshelf: [1402, '书柜', 'study', 'wood', 1980, '开放书柜 格子书柜 梯形书架', '900*320*2000 1200*350*2000 800*380*1800', timber],
  floorLamp: [1501, '落地灯', 'lamps', 'metal', 569, '布罩落地灯 钓鱼灯 三脚落地灯', '400*400*1650 900*350*1850 550*550*1500', '铁艺 黄铜 铝材'],
  pendant: [1502, '吊灯', 'lamps', 'accent', 799, '半圆吊灯 分子吊灯 灯笼吊灯', '450*450*300 900*900*450 500*500*480', '铁艺 玻璃 亚克力'],
  rug: [1601, '地毯', 'decor', 'fabric', 699, '椭圆地毯 条纹地毯 菱格地毯', '2300*1600*12 2900*2000*10 2400*1700*15', '羊毛 黄麻 混纺'],
  art: [1602, '装饰画', 'decor', 'accent', 329, '山景双联画 抽象横幅画 植物三联画', '1000*30*700 1400*30*600 1300*30*550', '油画布 宣纸 晶瓷'],
  plant: [1603, '绿植', 'decor', 'stone', 199, '虎尾兰 琴叶榕 橄榄树', '400*400*900 600*600*1500 700*700*1600', '陶盆 水泥盆 藤编盆'],
  ornament: [1604, '摆件', 'decor', 'accent', 129, '细颈花瓶 陶罐组合 座钟 香薰烛台', '150*150*320 300*160*240 200*80*220 220*90*260', '陶瓷 玻璃 黄铜'],
  curtain: [105001, '定制窗帘', 'curtains', 'fabric', 1580, '遮光布帘 布纱双层帘 拼色布帘', '3200*2650', '雪尼尔 棉麻 高精密'],

  woodFloor: [2101, '木地板', 'floors', 'wood', 189.9, '三层实木地板 多层实木地板 强化地板', '1210*165*15 910*125*15 1215*195*12', '三层实木 多层实木 高密度板', { 工字铺: 30, 人字铺: 58.5, 鱼骨铺: 76 }],
  tile: [2102, '地砖', 'floors', 'stone', 128.8, '柔光砖 大理石纹砖 水磨石砖', '800*800*10 1500*750*10 600*600*10', '通体瓷 全抛釉 仿古釉', laid],
  border: [2103, '波打线', 'floors', 'wood', 36.6, '单色波打线 双线波打线 回纹波打线', '800*120*10', '瓷质 大理石', { 直铺: 18, 碰角铺: 24 }],
  paint: [2201, '墙面漆', 'walls', 'wall', 26.8, '净味乳胶漆 儿童漆 艺术漆', '其他', '水性漆', { 一底两面: 22, 挂网一底两面: 31.5 }],
  wallpaper: [2202, '墙布', 'walls', 'wall', 58.8, '竖纹墙布 圆点墙布 菱格墙布', '其他', '无纺布 棉麻', { 无缝铺贴: 18 }],
  wallTile: [2203, '墙砖', 'walls', 'stone', 88.8, '釉面墙砖 小方砖 竖条砖', '800*400*9 200*200*8 300*75*8', '釉面 陶质', { 正铺: 58, 工字铺: 66 }],
  door: [2301, '室内门', 'joinery', 'wood', 1580, '平板静音门 线条门 长虹玻璃门', '2100*860*45', '实木复合 铝木', { 标准安装: 150, 隐形门安装: 680 }],
  ceiling: [2302, '定制吊顶', 'joinery', 'wall', 2380, '双眼皮吊顶 悬浮灯带吊顶 木格栅吊顶', '其他', '石膏板 铝扣板 生态木'],
  baseCabinet: [2401, '地柜', 'kitchen', 'wood', 6280, '平板门地柜 造型门地柜 抽屉地柜', '3000*600*850', boards],
  wallCabinet: [2402, '吊柜', 'kitchen', 'wall', 2680, '平板门吊柜 造型门吊柜 玻璃门吊柜', '2400*350*700', boards],
  wardrobe: [2501, '衣柜', 'wardrobes', 'wood', 4680, '平开门衣柜 造型门衣柜 玻璃门衣柜', '1800*600*2100', boards],
  topCabinet: [2502, '顶柜', 'wardrobes', 'wood', 980, '平开门顶柜 造型门顶柜 玻璃门顶柜', '1800*600*500', boards],
  vanity: [2601, '浴室柜', 'bath', 'wood', 1980, '圆镜浴室柜 镜柜浴室柜 落地浴室柜', '900*500*520 1000*500*520 800*480*850', boards, installed],
  toilet: [2602, '马桶', 'bath', 'ceramic', 1680, '连体马桶 即热烘干全自动智能马桶 壁挂马桶', '700*390*720 680*400*480 540*360*350', '陶瓷', { 标准安装: 120, 移位安装: 380 }],
  shower: [2603, '淋浴房', 'bath', 'metal', 2280, '一字淋浴房 格子淋浴房 长虹玻璃淋浴房', '1200*900*2000', '钢化玻璃', installed],
  bathtub: [2604, '浴缸', 'bath', 'accent', 3280, '独立浴缸 贵妃浴缸 方形浴缸', '1500*750*580 1600*750*720 1400*700*560', '亚克力 人造石', installed],
  hood: [2701, '烟机灶具', 'systems', 'metal', 3380, '顶吸烟灶套装 侧吸烟灶套装', '900*520*600 900*420*880', '不锈钢', installed],
  switches: [2702, '开关插座', 'systems', 'metal', 1680, '大板开关组合 复古拨杆组合 智能开关组合', '86*86*9', 'PC阻燃 金属 钢化玻璃'],
  airConditioner: [2703, '中央空调', 'systems', 'builtIn', 21800, '一拖三中央空调 一拖四中央空调', '其他', '变频', { 标准安装: 1800, 无边框风口安装: 2600 }],
  freshAir: [2704, '新风系统', 'systems', 'builtIn', 8800, '全热交换新风 除霾新风', '其他', '直流电机', { 顶送顶回: 1200 }],
  waterFilter: [2705, '全屋净水', 'systems', 'builtIn', 3600, '中央净水机 净软一体机', '其他', '复合滤芯', installed],
  boiler: [2706, '锅炉', 'systems', 'builtIn', 7200, '燃气壁挂炉 冷凝壁挂炉', '720*400*300', '铜制换热器', { 安装: 500 }],
  heating: [128, '地暖', 'systems', 'builtIn', 9800, '水地暖 薄型水地暖', '其他', 'PE-RT管 PE-Xa管', { 湿式铺设: 1800, 干式铺设: 2900 }],
} satisfies Record<string, Row>;

/**
 * `satisfies` checks the rows without widening their keys, so this is a union of the exact names.
 * Annotating `rows` as a Record instead would turn it into plain string, and misspelt keys would
 * compile.
 */
export type CategoryKey = keyof typeof rows;

/**
 * For the wooden floor this gives section 21, also its `levelTwoId` since no compared furniture is
 * listed for it, and crafts at 30, 58.5 and 76.
 */
function toCategory(key: CategoryKey): Category {
  // The Row annotation gives short and long rows one shape, and the default turns missing crafts
  // into an empty list.
  const [id, name, section, finish, price, models, sizes, materials, crafts = {}]: Row = rows[key];
  return {
    key,
    id,
    name,
    section: sections[section],
    levelTwoId: comparedFurniture[key] ?? sections[section].id,
    finish,
    price,
    models: models.split(' '),
    sizes: sizes.split(' '),
    materials: materials.split(' '),
    crafts: Object.entries(crafts).map(([craft, fee], index) => ({
      craftId: id * 10 + index + 1,
      name: craft,
      fee,
    })),
  };
}

/**
 * Keeps the order of the table, which is also the order in which the SKUs are seeded.
 */
export const allCategories = (Object.keys(rows) as CategoryKey[]).map(toCategory);

/**
 * Holds the same objects as the list. The cast restores the exact keys, which `Object.fromEntries`
 * loses.
 */
export const categories = Object.fromEntries(
  allCategories.map((category) => [category.key, category]),
) as Record<CategoryKey, Category>;

/**
 * Compares as text, so 1101 and "1101" both find the sofa. A missing or unknown id gives
 * undefined, and so does a section's id.
 */
export const findCategory = (id: unknown) =>
  allCategories.find((category) => String(category.id) === String(id));

/**
 * A category should stand in one family at most, since the search stops at the first that contains
 * it. Those in none, such as wall tiles, can be replaced only from within their own category.
 */
const families = [
  [categories.woodFloor, categories.tile],
  [categories.paint, categories.wallpaper],
];

/** The categories whose SKUs can replace one of this category, itself first. */
export const relatedCategories = (category: Category) => [
  category,
  ...(families.find((family) => family.includes(category)) ?? []).filter((other) => other !== category),
];

/** A brand's `brandId` is its position here plus one. */
export const brands = [...new Set(Object.values(sections).flatMap((section) => section.brands))];
