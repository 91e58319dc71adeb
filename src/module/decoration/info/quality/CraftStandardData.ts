/*
 * Holds the texts of the craft standards and builds from them the records that the pages show.
 * Each entry of the table names its pictures once, and `standardList` turns that name and the
 * place of each description into a picture address.
 */
import { staticPicture } from '../staticPicture';

export interface CraftStandard {
  /**
   * Serves as the row's key in the list of standards, so each standard needs its own.
   */
  title: string;
  /**
   * Description and picture belong together by position: the second text of `craft_water` goes
   * with `craft_water_2.jpg`. A text added in the middle shifts the numbers of those after it, so
   * the picture files must follow.
   */
  imageList: { imageUrl: string; imageDesc: string }[];
}

/** Title, then the name of the standard's pictures and what each of them shows. */
const standards: [title: string, pictures: string, ...descriptions: string[]][] = [
  [
    '水路工艺',
    'craft_water',
    '冷热水管左热右冷、间距15厘米，横平竖直，管卡间距不超过60厘米。',
    '封槽前做0.8MPa打压试验，保压30分钟不掉压。',
    '水管走顶不走地，日后检修不用砸地砖。',
  ],
  [
    '电路工艺',
    'craft_power',
    '强电红管、弱电蓝管，间距30厘米以上，交叉处包锡箔，信号互不干扰。',
    '火线、零线、地线分色穿管，每根管内不超过4根线，换线抽得动。',
    '开关插座底盒高度一致，相邻误差不超过1毫米。',
    '竣工后为您留一份全屋管线图，钻孔挂画心里有数。',
  ],
  [
    '防水工艺',
    'craft_proof',
    '墙角和管根先抹成圆弧并加贴网布，再涂刷防水，渗漏最多的地方先堵住。',
    '防水涂料横竖各刷一遍，淋浴区墙面刷到1.8米高。',
    '48小时闭水试验，邀您和楼下邻居一起验收。',
  ],
  [
    '瓷砖工艺',
    'craft_tile',
    '先排版后铺贴，整砖对门、碎砖靠墙，相邻砖高低差不超过0.5毫米。',
    '阳角45度对拼，缝隙均匀，手摸不割手。',
    '逐块敲检，空鼓率低于3%，不合格的当场返工。',
    '地漏四周做回字坡，淋浴后不积水。',
    '铺贴完成当天贴膜盖板，交付前不见一道划痕。',
  ],
  [
    '吊顶工艺',
    'craft_ceiling',
    '轻钢龙骨骨架，吊杆间距不超过90厘米，平直牢固不变形。',
    '转角用整张石膏板切成L形，从根上减少开裂。',
    '自攻钉点涂防锈漆，板缝贴绷带，两道防线防开裂。',
  ],
  [
    '墙面工艺',
    'craft_wall',
    '冲筋找平，2米靠尺检查，误差不超过3毫米。',
    '三遍批刮、灯光下打磨，侧光看也平整。',
    '一底两面环保乳胶漆，颜色均匀，入住无异味。',
  ],
  [
    '木地板工艺',
    'craft_floor',
    '地面找平、测过含水率再铺防潮膜，地板不起拱、不发霉。',
    '四周留8至10毫米伸缩缝，由踢脚线盖住，给木头留出呼吸的空间。',
    '错缝拼装，脚踩无声响，相邻板高低差不超过0.3毫米。',
  ],
];

/** The craft standards with the whole addresses of their pictures. */
export const standardList = (): CraftStandard[] =>
  standards.map(([title, pictures, ...descriptions]) => ({
    title,
    imageList: descriptions.map((imageDesc, index) => ({
      imageUrl: staticPicture(`${pictures}_${index + 1}.jpg`),
      imageDesc,
    })),
  }));
