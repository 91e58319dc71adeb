/*
 * Defines what a room can be used for, along with the labels and pictures that the wizard shows
 * for each use. Plans are matched to the list by name, and label ids and picture addresses are
 * derived from its ids, so a change to either reaches well beyond this list.
 */
import type { RoomKind } from '../pictures/goods/layouts';

export interface Usage {
  usageId: number;
  /**
   * Has to equal the space's name on the plan, after 卧室 and bathrooms are mapped, or the space
   * yields no room.
   */
  name: string;
  picture: RoomKind;

  /**
   * At most three, since sceneLabels has one picture style for each of three positions.
   */
  scenes: string[];
  isEditable?: boolean;
  /** Nobody is asked who lives there. */
  isShared?: boolean;
}

const own = (usageId: number, name: string, picture: RoomKind, ...scenes: string[]): Usage => ({
  usageId,
  name,
  picture,
  scenes,
  isEditable: true,
});
/**
 * Takes the same arguments as own, then turns editing off and drops the question about occupants.
 */
const shared = (...values: Parameters<typeof own>): Usage => ({
  ...own(...values),
  isEditable: false,
  isShared: true,
});

/**
 * The order counts: roomsOfPlan lists a plan's rooms by it, which decides the rooms that a
 * detailed demand configures first.
 */
export const usages: Usage[] = [
  shared(1, '客厅', 'living', '影音娱乐', '亲子互动', '朋友聚会'),
  shared(2, '餐厅', 'dining', '家庭聚餐', '咖啡茶饮', '餐边收纳'),
  own(3, '主卧', 'bedroom', '安静睡眠', '梳妆打扮', '睡前阅读'),
  own(4, '次卧', 'bedroom', '安静睡眠', '大量收纳', '临时办公'),
  own(5, '书房', 'study', '居家办公', '藏书阅读', '电竞游戏'),
  own(6, '儿童房', 'kids', '学习写字', '玩耍游戏', '二胎同住'),
  own(7, '老人房', 'bedroom', '起夜安全', '看电视', '大量收纳'),
  own(8, '客房', 'bedroom', '亲友留宿', '换季收纳', '临时办公'),
  own(9, '茶室', 'dining', '品茶会友', '书画写字', '静坐冥想'),
  own(10, '衣帽间', 'dressing', '衣物收纳', '梳妆打扮', '包饰展示'),
  own(11, '多功能室', 'study', '健身瑜伽', '家庭影院', '手作画画'),
  shared(12, '厨房', 'kitchen', '中式爆炒', '西点烘焙', '两人下厨'),
  shared(13, '卫生间', 'bath', '干湿分离', '泡澡放松', '洗烘收纳'),
  shared(14, '阳台', 'balcony', '洗衣晾晒', '养花种草', '休闲观景'),
  shared(15, '玄关', 'entrance', '鞋帽收纳', '换鞋整装', '进门消毒'),
];

/**
 * Undefined for an unknown id, so callers must allow for that.
 */
export const findUsage = (usageId: number) => usages.find((usage) => usage.usageId === usageId);

export const usageBackground = ({ picture, usageId }: Usage) => `picture://room/modern-${picture}-${usageId}`;

/**
 * Ids leave ten places per usage: the second scene of usage 3 is 2000 + 30 + 1 = 2031, with the
 * picture cream-bedroom-3.
 */
export const sceneLabels = ({ usageId, scenes, picture }: Usage) =>
  scenes.map((labelName, index) => ({
    labelId: 2000 + usageId * 10 + index,
    labelName,
    imgUrl: `picture://room/${['nordic', 'cream', 'retro'][index]}-${picture}-${usageId}`,
  }));

/** The first four are one person each; the others take a head count. */
export const occupantLabels = [
  ['男主人', 'owner'],
  ['女主人', 'family'],
  ['男方父母', 'grandfather'],
  ['女方父母', 'grandmother'],
  ['男孩', 'boy'],
  ['女孩', 'girl'],
  ['保姆', 'adviser'],
  ['客人', 'partner'],
].map(([labelName, face], index) => ({ labelId: 1001 + index, labelName, imgUrl: `picture://face/${face}` }));
