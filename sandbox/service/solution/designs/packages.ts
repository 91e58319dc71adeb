import { packageSolutionTable } from '@/module/decoration/visualSelect/packages/packageSolutionTable';
import { categories } from '../catalogue/categories';
import { skuIdOf } from '../catalogue/skus';
import { styleOf } from '../styles';
import { furniture, type ItemPlan, isSoft, itemPlans } from './items';
import type { Room, RoomKind } from './rooms';

const basePackages: Record<string, { name: string; styleId: number }> = {
  100: { name: '都市简约', styleId: 1 },
  101: { name: '米兰轻奢', styleId: 6 },
  300: { name: '森林晨光', styleId: 2 },
  301: { name: '米兰夜色', styleId: 6 },
};

const swap = (key: ItemPlan['key'], fields: Partial<ItemPlan>) => (plans: ItemPlan[]) =>
  plans.map((plan) => (plan.key === key ? { ...plan, ...fields } : plan));

const add =
  (...keys: ItemPlan['key'][]) =>
  (plans: ItemPlan[]) => [...plans, ...keys.map((key) => furniture(key))];

const upgrades: Record<string, [room: RoomKind, change: (plans: ItemPlan[]) => ItemPlan[]] | undefined> = {
  200: ['living', swap('paint', { key: 'wallpaper' })],
  201: ['bath', swap('bathtub', { role: 'fixed' })],
  400: ['living', add('sideboard', 'ornament')],
  401: ['bedroom', add('floorLamp', 'art', 'plant')],
};

const inStyle = (plan: ItemPlan, styleId: number): ItemPlan => ({
  skuId: skuIdOf(categories[plan.key], styleId, plan.rank),
  ...plan,
  parts: plan.parts?.map((part) => inStyle(part, styleId)),
});

/** The sample home of each combination of packages that the app offers. */
export const packageHomes = [...packageSolutionTable].map(([key, { solutionId, solutionVersionId }]) => {
  const ids = key.split('+');
  const [hard, soft] = ids.flatMap((id) => basePackages[id] ?? []);
  const planItems = (room: Room) =>
    ids
      .reduce(
        (plans, id) => (upgrades[id]?.[0] === room.kind ? upgrades[id][1](plans) : plans),
        itemPlans[room.kind](room),
      )
      .flatMap((plan) => (!isSoft(plan) ? plan : soft ? inStyle(plan, soft.styleId) : []));
  const name = soft ? `${hard.name}+${soft.name}` : `${hard.name}硬装`;
  return { solutionId, versionId: solutionVersionId, name, style: styleOf(hard.styleId), planItems };
});
