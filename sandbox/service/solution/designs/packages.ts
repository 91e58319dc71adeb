/*
 * Builds one sample home for each combination of a hard package, an optional upgrade and optional
 * soft packages. Each home keeps its ids, name and style, and a function that plans a room: it
 * starts from the room's standard plans, applies the upgrades and then settles the furniture.
 */
import { categories } from '../catalogue/categories';
import { skuIdOf } from '../catalogue/skus';
import { styleOf } from '../styles';
import { furniture, type ItemPlan, isSoft, itemPlans } from './items';
import type { Room, RoomKind } from './rooms';

/**
 * 400 and 401 appear only after a soft base, without which their furniture would be dropped again.
 */
const softParts = ['', '+300', '+301', '+300+400', '+300+401', '+301+400', '+301+401'];
/**
 * Positions feed the generated ids, so a new combination belongs at the end.
 */
const combinations = ['100', '101'].flatMap((base) =>
  ['', '+200', '+201'].flatMap((upgrade) => softParts.map((soft) => base + upgrade + soft)),
);

/** The app has the ids of all sample homes built in. These are out of the series of the others. */
const earlierIds: Record<string, [solutionId: number, versionId: string] | undefined> = {
  100: [126658, '615715224380506112'],
  101: [126698, '615720739168845824'],
  '100+301': [127221, '626113125472534528'],
  '100+200+300+400': [126672, '614275894957047808'],
  '101+200+301+400': [127384, '629900685332185088'],
  '101+200+301+401': [127376, '629900685332185089'],
  '101+201+301+401': [126687, '614287620200988672'],
};

const basePackages: Record<string, { name: string; styleId: number }> = {
  100: { name: '都市简约', styleId: 1 },
  101: { name: '米兰轻奢', styleId: 6 },
  300: { name: '森林晨光', styleId: 2 },
  301: { name: '米兰夜色', styleId: 6 },
};

/**
 * The replaced plan keeps its place and its other fields, such as the quantity and name of a wall.
 */
const swap = (key: ItemPlan['key'], fields: Partial<ItemPlan>) => (plans: ItemPlan[]) =>
  plans.map((plan) => (plan.key === key ? { ...plan, ...fields } : plan));

/**
 * Appends at the end, so the items before keep their numbers.
 */
const add =
  (...keys: ItemPlan['key'][]) =>
  (plans: ItemPlan[]) => [
    ...plans,
    ...keys.map((key) => furniture(key, { skuId: skuIdOf(categories[key], 2) })),
  ];

/** They bring the same goods into every home. */
const upgrades: Record<string, [room: RoomKind, change: (plans: ItemPlan[]) => ItemPlan[]] | undefined> = {
  200: ['living', swap('paint', { key: 'wallpaper', skuId: skuIdOf(categories.wallpaper, 1) })],
  201: ['bath', swap('bathtub', { role: 'fixed', skuId: skuIdOf(categories.bathtub, 1) })],
  400: ['living', add('sideboard', 'ornament')],
  401: ['bedroom', add('floorLamp', 'art', 'plant')],
};

/**
 * A SKU already in the plan wins over the style's, which protects gifts, upgrades and assemblies.
 */
const inStyle = (plan: ItemPlan, styleId: number): ItemPlan => ({
  skuId: skuIdOf(categories[plan.key], styleId, plan.rank),
  ...plan,
  parts: plan.parts?.map((part) => inStyle(part, styleId)),
});

/** The sample home of each combination of packages that the app offers. */
export const packageHomes = combinations.map((key, index) => {
  // The index counts homes with earlier ids too: "100+200" is at 7 and gets 127408. BigInt keeps
  // the long version ids exact.
  const [solutionId, versionId] = earlierIds[key] ?? [
    127401 + index,
    String(629910000000000001n + BigInt(index)),
  ];
  // Upgrades have no entry in `basePackages` and vanish here, leaving the hard base first and the
  // soft one, if any, second.
  const ids = key.split('+');
  const [hard, soft] = ids.flatMap((id) => basePackages[id] ?? []);
  // Upgrades must come before the soft filter, so that added furniture passes through it too.
  const planItems = (room: Room) =>
    ids
      .reduce(
        (plans, id) => (upgrades[id]?.[0] === room.kind ? upgrades[id][1](plans) : plans),
        itemPlans[room.kind](room),
      )
      .flatMap((plan) => (!isSoft(plan) ? plan : soft ? inStyle(plan, soft.styleId) : []));
  const name = soft ? `${hard.name}+${soft.name}` : `${hard.name}硬装`;
  return { solutionId, versionId, name, packages: key, style: styleOf(hard.styleId), planItems };
});
