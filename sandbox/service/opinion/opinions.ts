/*
 * Keeps each world's opinions, starting with three seeded ones, and prepares what the handlers
 * show. `solutionsOf` finds the solutions an order holds, and `spacesOf` lays stored wishes over
 * the rooms of one of them. Wishes are tied to rooms by name alone.
 */
import type { OpinionSpace } from '@/module/decoration/submitDesign/opinion/Opinion';
import { daysAgo } from '../dates';
import type { Order } from '../order/orders';
import { askedSolution } from '../solution/designs/solutions';
import { listedVersions } from '../solution/planList';
import { type World, worldPart } from '../World';

/**
 * The numbers must stay consecutive and in this order, as handlers compare them with `<` and `>`
 * and staff advance an opinion by adding 1.
 */
export const DRAFT = 1;
export const UNCONFIRMED = 2;
export const IN_DESIGN = 3;
export const FINISHED = 4;

/** By room name. */
export type Wishes = Record<string, { tagIds: number[]; remarks: string } | undefined>;

interface StoredOpinion {
  id: number;
  orderId: number;
  solutionId: number;
  status: number;
  at: number;
  wishes: Wishes;
}

/**
 * Numbers the tags in sequence: the five soft ones get 101 to 105. Inserting a name in the middle
 * would shift ids that stored wishes refer to.
 */
const tags = (firstId: number, ...names: string[]) =>
  names.map((tagName, index) => ({ tagId: firstId + index, tagName }));
const hardTagList = tags(1, '墙面颜色', '地面材质', '吊顶造型', '插座点位');
const softTagList = tags(101, '家具款式', '家具尺寸', '收纳不足', '窗帘搭配', '灯具亮度');

/** Oldest first. */
export const opinions = worldPart((): StoredOpinion[] => {
  const subject = { orderId: 10013633, solutionId: 3042 };
  return [
    {
      id: 6101,
      ...subject,
      status: FINISHED,
      at: daysAgo(18, 15, 20),
      wishes: { 客厅: { tagIds: [1, 102], remarks: '电视墙换成暖灰色，沙发希望能坐四个人。' } },
    },
    {
      id: 6102,
      ...subject,
      status: IN_DESIGN,
      at: daysAgo(9, 11, 5),
      wishes: {
        客厅: { tagIds: [105], remarks: '阅读角再加一盏落地灯。' },
        主卧: { tagIds: [103], remarks: '衣柜做到顶。' },
      },
    },
    {
      id: 6103,
      ...subject,
      status: UNCONFIRMED,
      at: daysAgo(4, 16, 42),
      wishes: { 客厅: { tagIds: [4], remarks: '沙发两侧各留一个插座。' } },
    },
  ];
});

/**
 * Rooms come from the solution's designs, so wishes for a room name without a design are left out.
 * In opinion 6101, ids 1 and 102 select 墙面颜色 and 家具尺寸 for 客厅.
 */
export const spacesOf = (solutionId: number, wishes: Wishes = {}): OpinionSpace[] =>
  askedSolution(solutionId).designs.map(({ room: { markName } }) => ({
    roomUsageName: markName,
    hardTagList,
    softTagList,
    selectedTagList: [...hardTagList, ...softTagList].filter(({ tagId }) =>
      wishes[markName]?.tagIds.includes(tagId),
    ),
    remarks: wishes[markName]?.remarks ?? '',
  }));

/** Each solution that the order has a version of, once. */
export const solutionsOf = (world: World, order: Order) =>
  [...new Set(listedVersions(world, order).map(({ solutionId }) => solutionId))].map(askedSolution);
