/**
 * Holds the quiz data: four roles with their texts and colours, and a table of questions that is
 * turned into numbered question records. An answer is tied to its role only by its place in the
 * row, so the key order of the roles and the column order of the table must change together.
 */
export const roles = {
  red: {
    name: '一家之主',
    trait: '红色性格 · 热情果断',
    text: '大事小事你说了算#全家的遥控器都在你手里',
    color: '#d9583b',
    rank: 5,
  },
  yellow: {
    name: '首席财务官',
    trait: '黄色性格 · 精明能干',
    text: '柴米油盐心中有数#花钱之前都要先看你的眼色',
    color: '#e39a1f',
    rank: 4,
  },
  blue: {
    name: '幕后军师',
    trait: '蓝色性格 · 冷静周到',
    text: '平时话不多#关键时刻全家都等你拿主意',
    color: '#4a7fa8',
    rank: 3,
  },
  green: {
    name: '全家的团宠',
    trait: '绿色性格 · 温和随性',
    text: '地位虽然排在猫后面#可是谁都离不开你',
    color: '#5f9a6b',
    rank: 2,
  },
};

/**
 * Taken from the keys, so a role added above becomes a valid value here without a second list.
 */
export type Role = keyof typeof roles;

/** Each question has one answer for each role, in the order of `roles`. */
const rows: [question: string, answers: [caption: string, scene: string][]][] = [
  [
    '下班回到家，你最想待在哪里？',
    [
      ['客厅正中央', 'luxury-living'],
      ['热腾腾的厨房', 'cream-kitchen'],
      ['安静的书房', 'modern-study'],
      ['洒满阳光的阳台', 'nordic-balcony'],
    ],
  ],
  [
    '如果重新装修，你会选哪间卧室？',
    [
      ['大气新中式', 'chinese-bedroom'],
      ['耐看的原木风', 'japanese-bedroom'],
      ['利落的现代风', 'modern-bedroom'],
      ['软软的奶油风', 'cream-bedroom'],
    ],
  ],
  [
    '周末家里来客人，你通常在忙什么？',
    [
      ['在门口迎客', 'american-entrance'],
      ['张罗一桌好菜', 'retro-dining'],
      ['泡茶陪聊', 'chinese-living'],
      ['陪孩子们玩', 'nordic-kids'],
    ],
  ],
  [
    '多出一笔预算，你先花在哪里？',
    [
      ['换一张大沙发', 'retro-living'],
      ['多打一排柜子', 'japanese-entrance'],
      ['添一面书墙', 'american-study'],
      ['装一个浴缸', 'cream-bath'],
    ],
  ],
];

/**
 * Ids come from positions: the third answer of the second question gets 2 * 10 + 2 = 22 and the
 * role blue. They stay unique while a question has at most ten answers, and reordering rows
 * renumbers them.
 */
export const questions = rows.map(([questionInfo, answers], index) => ({
  questionId: 101 + index,
  questionInfo,
  answers: answers.map(([caption, scene], place) => ({
    answerId: (index + 1) * 10 + place,
    role: Object.keys(roles)[place] as Role,
    caption,
    scene,
  })),
}));
