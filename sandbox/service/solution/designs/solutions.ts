import { number, Refusal } from '../../endpoint';
import { type PlanName, plans } from '../../house/plans';
import { costOf, skusIn } from '../catalogue/catalogue';
import { categories } from '../catalogue/categories';
import { seededSkuOf } from '../catalogue/skus';
import { sumOf } from '../money';
import { type Style, styleOf, styles } from '../styles';
import { buildItems, furniture, type Item, type ItemPlan, itemPlans } from './items';
import { packageHomes } from './packages';
import { type Room, roomsOfPlan } from './rooms';

/** One room, furnished in one style. */
export interface Design {
  /** The wire's `spaceDesignId` and every `roomId`. */
  designId: number;
  /** 0 for the whole house, which all solutions share. */
  solutionId: number;
  room: Room;
  style: Style;
  items: Item[];
  price: number;
}

export interface Solution {
  solutionId: number;
  name: string;
  plan: PlanName;
  style: Style;
  /** Without the whole house. */
  designs: Design[];
  isOffSale?: boolean;
  /** Only where the app knows the offered version's id in advance. */
  versionId?: string;
}

/** Wiring, plumbing, labour and the whole-house items, in yuan a m². */
const WORKS = 420;
const names = [
  '都市留白',
  '森林晨光',
  '奶油时光',
  '木语和风',
  '云山雅集',
  '米兰夜色',
  '橡溪庄园',
  '旧日唱片与午后三点的阳光',
];

const defaultCost = ({ skuId, quantity, role, parts }: Item): number =>
  role === 'optional'
    ? 0
    : sumOf([skuId ? costOf(seededSkuOf(skuId), quantity) : 0, ...parts.map(defaultCost)]);

function solution(
  solutionId: number,
  plan: PlanName,
  style: Style,
  planItems = (room: Room) => itemPlans[room.kind](room),
): Solution {
  const designs = roomsOfPlan(plan).map((room) => {
    const designId = solutionId * 100 + room.roomNo;
    const items = buildItems(designId, style.id, planItems(room));
    const price = Math.round(sumOf([room.area * WORKS * style.priceLevel, ...items.map(defaultCost)]));
    return { designId, solutionId, room, style, items, price };
  });
  return { solutionId, name: names[style.id - 1], plan, style, designs };
}

const wholeRoom: Room = {
  roomNo: 0,
  kind: 'whole',
  usageId: 25,
  name: '全屋',
  markName: '全屋',
  repeat: 0,
  area: 0,
  linkage: 0,
};

export const wholeHouse: Design = {
  designId: 26,
  solutionId: 0,
  room: wholeRoom,
  style: styles[0],
  items: buildItems(26, styles[0].id, itemPlans.whole(wholeRoom)),
  price: 0,
};

/** 30, then the last digit of the plan's `layoutId`, then the style: 3042 is the Nordic family flat. */
const offers = (Object.keys(plans) as PlanName[]).flatMap((plan) =>
  styles
    .slice(0, plan === 'studio' ? 1 : undefined)
    .map((style) => solution(3000 + (plans[plan].layoutId % 10) * 10 + style.id, plan, style)),
);

function fortyItems(room: Room): ItemPlan[] {
  const planned = itemPlans[room.kind](room);
  const { ornament, rug, art } = categories;
  // Other styles than the solution's own, so that no default SKU comes twice in a room.
  const decor = skusIn(ornament, rug, art).filter(({ style }) => style.key !== 'luxury');
  return [...planned, ...decor.map(({ category, skuId }) => furniture(category.key, { skuId }))].slice(0, 40);
}

/** These are in no list of offers, except that an order's design choice lists the loan's. */
export const loanSolution = { ...solution(3232, 'family', styleOf(1)), name: '轻松贷·都市留白' };
export const offSaleSolution = { ...solution(3301, 'family', styleOf(8)), name: '胡桃旧事', isOffSale: true };
const bigSolution = { ...solution(3401, 'villa', styleOf(6), fortyItems), name: '云顶大宅' };

const homes = packageHomes.map(({ solutionId, style, planItems, ...own }) => ({
  ...solution(solutionId, 'classic', style, planItems),
  ...own,
}));
const roomCost = (packages: string, index: number) =>
  homes.find((home) => home.packages === packages)?.designs[index].price ?? 0;

/** A package has one price: what it adds to the plainest home that can have it. */
function packagePrice(id: string, index: number): number {
  const plainest = id < '400' ? '100' : '100+300';
  return roomCost(`${plainest}+${id}`, index) - roomCost(plainest, index);
}

const packageSolutions = homes.map(({ packages, designs, ...home }) => {
  const [base, ...others] = packages.split('+');
  const priceOf = (index: number) =>
    sumOf([roomCost(base, index), ...others.map((id) => packagePrice(id, index))]);
  return { ...home, designs: designs.map((design, index) => ({ ...design, price: priceOf(index) })) };
});

const solutions = new Map<number, Solution>(
  [...offers, loanSolution, offSaleSolution, bigSolution, ...packageSolutions].map((entry) => [
    entry.solutionId,
    entry,
  ]),
);
const designs = new Map(
  [wholeHouse, ...[...solutions.values()].flatMap((entry) => entry.designs)].map((design) => [
    design.designId,
    design,
  ]),
);

export const solutionsOfPlan = (plan: PlanName) => offers.filter((offer) => offer.plan === plan);

/** The plan's solution in a style, else its first. */
export const solutionInStyle = (plan: PlanName, styleId: number | undefined) =>
  solutionsOfPlan(plan).find(({ style }) => style.id === styleId) ?? solutionsOfPlan(plan)[0];

/** The designs of a room in all solutions of its plan. */
export const designsOfRoom = (plan: PlanName, { roomNo }: Room) =>
  solutionsOfPlan(plan).map((offer) => offer.designs[roomNo - 1]);

export const findSolution = (solutionId: unknown) => solutions.get(number(solutionId));

export function askedSolution(solutionId: unknown): Solution {
  const found = findSolution(solutionId);
  if (!found) throw new Refusal('方案不存在');
  return found;
}

export function askedDesign(designId: unknown): Design {
  const design = designs.get(number(designId));
  if (!design) throw new Refusal('空间方案不存在');
  return design;
}

/** An item or a part of one, with the item that it belongs to (itself, unless it is a part). */
export function askedItem(itemId: unknown): { design: Design; owner: Item; item: Item } {
  const design = designs.get(Math.floor(number(itemId) / 100));
  for (const owner of design?.items ?? []) {
    const item = [owner, ...owner.parts].find((candidate) => candidate.itemId === number(itemId));
    if (design && item) return { design, owner, item };
  }
  throw new Refusal('选配项不存在');
}

/** Any item or part that has this SKU as its default. */
export const findItemWithDefault = (skuId: number) =>
  [...designs.values()]
    .flatMap(({ items }) => items.flatMap((item) => [item, ...item.parts]))
    .find((item) => item.skuId === skuId);

/** The designs of these rooms, with the whole house first. */
export const designsOf = (rooms: readonly number[]) => [wholeHouse, ...rooms.map(askedDesign)];

export const roomIdsOf = (offer: Solution) => offer.designs.map(({ designId }) => designId);

export const containsLoan = (rooms: readonly number[]) =>
  rooms.some((id) => askedDesign(id).solutionId === loanSolution.solutionId);
