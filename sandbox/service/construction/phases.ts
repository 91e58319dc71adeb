/**
 * Holds the standard construction plan: four phases with their start days, workers and checks, on
 * which the progress, broadcast and site code all build. A phase has no end of its own; it lasts
 * until the day before the next one begins, so the days must ascend from 0. A site that took
 * longer or shorter than PLAN_DAYS has these days scaled to its own length.
 */
export const PLAN_DAYS = 110;
export const steward = { name: '陈建国', phone: '13900139021' };

type Work = [title: string, description: string, ...crafts: string[]];

interface Phase {
  name: string;
  /** The day of the plan on which it begins. */
  day: number;
  description: string;
  /**
   * Order matters: a day's report takes workers from the front, so a third one appears only on
   * some days.
   */
  workers: [name: string, trade: string][];
  /**
   * Order matters here too, as a node under way shows just the first check.
   */
  checks: Record<string, Work[]>;
}

/** The four nodes of a construction, with what is done and checked in each. */
export const phases: Phase[] = [
  {
    name: '开工交底',
    day: 0,
    description: '设计师、Kel师傅与工长在现场核对图纸，完成放线定位和成品保护，确认每一处开关插座的位置。',
    workers: [
      ['赵大勇', '工长'],
      ['孙立', '拆改工'],
    ],
    checks: {
      现场交底: [
        ['放线定位', '全屋弹好水平线，核对墙面垂直度', 'wall-1', 'power-1'],
        ['成品保护', '入户门、窗框与地面已做好保护', 'floor-1', 'wall-2'],
      ],
    },
  },
  {
    name: '水电阶段',
    day: 6,
    description: '水管走顶、强弱电分槽，完工后进行30分钟打压测试和48小时闭水试验，全部合格才能封槽。',
    workers: [
      ['李志强', '水电工'],
      ['王海', '水电工'],
      ['刘长明', '防水工'],
    ],
    checks: {
      水电隐蔽验收: [
        ['水路打压', '冷热水管铺设完成，打压30分钟无渗漏', 'water-1', 'water-2', 'water-3'],
        ['电路布线', '强弱电分槽布线，各回路绝缘测试合格', 'power-1', 'power-2', 'power-3'],
      ],
      防水验收: [['闭水试验', '厨卫防水涂刷两遍，闭水试验无渗漏', 'proof-1', 'proof-2']],
    },
  },
  {
    name: '瓦木阶段',
    day: 41,
    description: '搭建吊顶、找平墙地面并铺贴瓷砖，Kel师傅逐项检查平整度、空鼓率和地漏坡度。',
    workers: [
      ['周德福', '瓦工'],
      ['吴建军', '木工'],
      ['郑小龙', '小工'],
    ],
    checks: {
      木作检查: [['吊顶龙骨', '客厅吊顶龙骨安装完成，间距均匀', 'ceiling-1', 'ceiling-2']],
      瓦工检查: [
        ['基层找平', '厨卫墙地面找平，误差在3毫米以内', 'tile-1', 'wall-1'],
        ['瓷砖排版', '按排版图试铺瓷砖，缝隙均匀', 'tile-2', 'tile-3', 'tile-1'],
      ],
    },
  },
  {
    name: '竣工阶段',
    day: 85,
    description: '墙面涂刷、地板铺装与灯具洁具安装，全屋保洁后进行竣工验收，随后软装家具陆续进场。',
    workers: [
      ['何文斌', '油漆工'],
      ['马俊', '安装工'],
    ],
    checks: {
      竣工验收: [
        ['墙面涂刷', '乳胶漆一底两面，墙面平整无色差', 'wall-2', 'wall-1'],
        ['地板铺装', '地板铺装完成，行走无异响', 'floor-1', 'floor-2'],
      ],
    },
  },
];

/**
 * 0 means not begun and 1 to 4 name a phase; the 5 and 6 of a finished site fall outside the list
 * and read 施工完成.
 */
export const stageName = (hardStatus: number) =>
  hardStatus ? (phases[hardStatus - 1]?.name ?? '施工完成') : '准备开工';

export const craftPictures = (crafts: string[]) => crafts.map((name) => `picture://craft/${name}`);
