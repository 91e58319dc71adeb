/*
 * Runs the solution endpoints end to end against a sandbox world, mostly as the customer
 * `partner`, whose order has a deposit but no design. `start` makes a fresh world for each test
 * and returns helpers that save a version and load it back. Tables of single changes check the
 * price arithmetic and the refusals. The later tests follow versions, signing, payment, upgrade
 * rights, mixed rooms and seeded data through several requests, where the order of the calls
 * matters.
 */
import { expect, test } from 'vitest';
import type { Item, Solution } from '@/module/decoration/decorate/types';
import { type Ask, testWorld } from '../world.testing';

const DETAIL = '/solutionVersion/querySolutionVersionDetail';
const SAVE = '/solutionVersion/addSolutionVersion';
const SIGN = '/solutionVersionOrder/createFamilyOrder';
const LIST = '/solutionVersion/querySolutionList';

/** The partner's order has paid its deposit and chosen nothing; 3031 is the modern solution of its plan. */
const orderNum = 10013902;
const solutionId = 3031;
const OWNERS_ORDER = 10013633;
/**
 * The id belongs to the fifth seeded row. It stays a string because numbers of this size lose
 * their last digits.
 */
const OWNERS_VERSION = '7300000000000000005';

/**
 * Products such as 28.5 * 14.7 are not exact in floating point, so expected sums are rounded to
 * cents before comparing.
 */
const cents = (yuan: number) => Math.round(yuan * 100) / 100;

function itemOf(solution: Solution, room: string, name: string): Item {
  const space = solution.spaceDesignList?.find(({ spaceUsageName }) => spaceUsageName === room);
  // Hard and soft items come in separate lists. A hard item is found by its `hardItemName`, a soft
  // one by its `category`.
  const items: Item[] = [...(space?.hardItemList ?? []), ...(space?.optionalSoftResponseList ?? [])];
  return items.find((item) => (item.hardItemName ?? item.category) === name) as Item;
}

/** A record as the client sends it, with an amount that the service must not believe. */
const record = ({ productItemType, itemId }: Item, operationType: number, ...chosen: object[]) => ({
  itemType: productItemType,
  operationType,
  priceDiff: -99_999,
  oldItemList: operationType === 1 ? [] : [{ itemId }],
  newItemList: chosen.map((entry) => ({ itemId, ...entry })),
});

async function start() {
  const world = testWorld();
  const { ask } = await world.signIn('partner');
  const offered = (await ask(DETAIL, { solutionId, orderNum })).obj;
  const item = (room: string, name: string) => itemOf(offered, room, name);
  // `amount` is the expected difference from the offered total, not a price. By default a version
  // builds on the offered one; pass an id to build on a saved one.
  const save = (records: object[], amount: number, solutionVersionId = offered.solutionVersionId) =>
    ask(SAVE, {
      orderNum,
      solutionId,
      solutionVersionId,
      solutionVersionPrice: offered.totalPrice + amount,
      roomList: [{ solutionVersionRecordList: records }],
    });
  const load = async (solutionVersionId: string) =>
    (await ask(DETAIL, { solutionId, orderNum, solutionVersionId })).obj;
  return { world, ask, offered, item, save, load };
}

type Find = (room: string, name: string) => Item;
/**
 * Records are grouped by room in the answer; flattening them lets a test compare the changes of
 * the whole home at once.
 */
const recordsOf = (solution: Solution) =>
  solution.solutionRoomDetailVoList?.flatMap((room) => room.solutionVersionRecordList ?? []) ?? [];
const listed = async (ask: Ask) => (await ask(LIST, { orderNum })).obj.solutionEffectInfoList;
const otherSofa = (item: Find) => record(item('客厅', '沙发'), 3, { skuId: 1101021 });
/**
 * Operation 1 adds an item, so `record` leaves the old list empty and the service finds the item
 * through the new one.
 */
const bathtub = (item: Find) => record(item('卫生间', '浴缸'), 1, { skuId: 2604010 });
/**
 * The new sofa costs 4879 and the included one 5229, so this is -350 and lowers the total.
 */
const OTHER_SOFA = 4879 - 5229;

// The living room has 22㎡ and a wave line of 18.8 m, the master bedroom 14.7㎡, the bathroom 4.4㎡.
test.for<[string, (item: Find) => object, number, number]>([
  ['a sofa', otherSofa, OTHER_SOFA, 3],
  ['two nightstands', (item) => record(item('主卧', '床头柜'), 3, { skuId: 5032020 }), (499 - 459) * 2, 3],
  ['a lamp by a gift', (item) => record(item('客厅', '落地灯'), 3, { skuId: 1501901 }), -519, 3],
  ['a removed rug', (item) => record(item('客厅', '地毯'), 2), 0, 2],
  ['curtains', (item) => record(item('客厅', '定制窗帘'), 3, { skuId: 105001020 }), 1579 - 1449, 3],
  [
    'another craft',
    (item) => record(item('主卧', '地面'), 3, { skuId: 2101010, craftId: 21012 }),
    (58.5 - 30) * 14.7,
    3,
  ],
  ['a removed door', (item) => record(item('主卧', '室内门'), 2), -(1449 + 150), 2],
  ['an added bathtub', bathtub, 3019 + 120, 1],
  ['an added ceiling', (item) => record(item('餐厅', '吊顶'), 1, { skuId: 2302010 }), 2189, 1],
  ['a removed ceiling', (item) => record(item('客厅', '吊顶'), 2), -2189, 2],
  ['switches', (item) => record(item('全屋', '开关插座'), 3, { skuId: 2702020 }), 1679 - 1549, 3],
  ['a removed heating', (item) => record(item('全屋', '地暖'), 2), -(9019 + 1800) - (6619 + 500), 2],
  [
    'a heating without boiler',
    (item) => record(item('全屋', '地暖'), 3, { skuId: 128010 }),
    -(6619 + 500),
    4,
  ],
  [
    'another boiler',
    (item) =>
      record(item('全屋', '地暖'), 3, { skuId: 128010, subSolutionVersionItemList: [{ skuId: 2706020 }] }),
    7199 - 6619,
    3,
  ],
  [
    'a paved floor',
    (item) => record(item('客厅', '地面'), 3, { skuId: 2102020 }, { skuId: 2103020 }),
    (128.9 - 117.9) * 22 + (36.9 - 33.9) * 18.8,
    3,
  ],
  [
    'wood for a paved floor',
    (item) => record(item('客厅', '地面'), 3, { skuId: 2101010 }),
    (174.9 + 30 - 117.9 - 55) * 22 - (33.9 + 18) * 18.8,
    3,
  ],
  [
    'tiling',
    (item) => record(item('卫生间', '地面铺贴').putieHardItemList?.[0] ?? {}, 3, { skuId: 2102020 }),
    (128.9 - 117.9) * 4.4,
    3,
  ],
  [
    'a cabinet',
    (item) => {
      // A cabinet is sent as a list of its parts. The first gets a new SKU and the others repeat
      // their default, so only the first moves the price, by 500.
      const parts = item('厨房', '定制橱柜').cabinetBomGroup?.replaceBomList ?? [];
      const solutionVersionSubItemList = parts.map(({ bomGroupDefault }, index) => ({
        itemId: bomGroupDefault?.itemId,
        newSkuId: index === 0 ? 2401020 : bomGroupDefault?.groupId,
      }));
      return { itemType: 9, operationType: 3, solutionVersionSubItemList };
    },
    6279 - 5779,
    3,
  ],
])('the price of %s', async ([, recordOf, amount, operationType]) => {
  // Wood for the paved floor replaces the tile and also drops the wave line: 32 * 22 = 704 for the
  // area, less 51.9 * 18.8 = 975.72 for the line, gives -271.72. The last column is the operation
  // that the service reports, which can differ from the one sent: heating without a boiler is
  // posted as 3 and comes back as 4.
  const { offered, item, save, load } = await start();
  const saved = await save([recordOf(item)], amount);
  // Checked first, so that a refusal shows its message instead of failing later on a missing
  // version.
  expect(saved.ext.msg).toBeUndefined();
  const version = await load(saved.obj);
  expect(version.totalPrice).toBe(cents(offered.totalPrice + amount));
  expect(version.originalSolutionTotalSalePrice).toBe(offered.totalPrice);
  // Matching an array also compares its length, so each case must come back as exactly one record,
  // even the paved floor that was sent with two SKUs. The posted -99,999 must not show up here.
  expect(recordsOf(version)).toMatchObject([{ operationType, priceDiff: cents(amount) }]);
});

test.for<[string, (item: Find) => object[], string]>([
  ['a price that is a cent off', (item) => [otherSofa(item)], '价格已变动'],
  ['an unknown SKU', (item) => [record(item('客厅', '沙发'), 3, { skuId: 1 })], '商品不存在'],
  ['a lamp for a sofa', (item) => [record(item('客厅', '沙发'), 3, { skuId: 1501010 })], '不适用'],
  ['a gift where none is offered', (item) => [record(item('餐厅', '吊灯'), 3, { skuId: 1502901 })], '不适用'],
  [
    'a craft of another material',
    (item) => [record(item('主卧', '地面'), 3, { skuId: 2101010, craftId: 22011 })],
    '工艺',
  ],
  ['a removed floor', (item) => [record(item('主卧', '地面'), 2)], '不可去除'],
  ['one item twice', (item) => [otherSofa(item), otherSofa(item)], '重复'],
  [
    'an item of another solution',
    () => [record({ productItemType: 0, itemId: 30420105 }, 3, { skuId: 1101021 })],
    '不属于',
  ],
])('%s is refused and saves nothing', async ([, recordsFor, message]) => {
  const { ask, item, save } = await start();
  // Every case posts a price of -349.99 against the default. Only the first is refused for it; the
  // others must fail on their changes, which are checked before the price.
  expect((await save(recordsFor(item), OTHER_SOFA + 0.01)).ext.msg).toContain(message);
  expect(await listed(ask)).toEqual([]);
});

test('versions keep their ids, changes and heated rooms, and list all changes against the default', async () => {
  const { offered, item, save, load } = await start();
  // Index 1 is the living room.
  const living = offered.spaceDesignList[1].spaceDesignId;
  const heating = {
    skuId: 128010,
    subSolutionVersionItemList: [{ skuId: 2706010 }],
    newRoomIdList: [living],
  };
  // The heating record repeats the default SKU and boiler, so it adds nothing to the price and
  // only carries the list of heated rooms.
  const first = (await save([otherSofa(item), record(item('全屋', '地暖'), 3, heating)], OTHER_SOFA)).obj;
  const before = await load(first);
  // Puts the default sofa back on top of the first version and posts no heated rooms, so the total
  // returns to the offered one and the rooms must come from the parent.
  const second = (await save([record(item('客厅', '沙发'), 3, { skuId: 1101010 })], 0, first)).obj;

  // As numbers the two ids would be equal.
  expect(BigInt(second) - BigInt(first)).toBe(1n);
  expect(Number(second)).toBe(Number(first));
  // A later save may change nothing in an earlier version except that it is no longer the latest.
  expect(await load(first)).toEqual({ ...before, isLatestMinorVersion: false });
  // Choosing another sofa must also change the pictures of the living room.
  expect(before.roomList[1].roomPicListNew).not.toEqual(offered.roomList[1].roomPicListNew);
  const after = await load(second);
  expect(after).toMatchObject({
    secondVersionNum: 2,
    isLatestMinorVersion: true,
    totalPrice: offered.totalPrice,
  });
  // Changes are listed against the default and not against the parent, so going back to the
  // default sofa leaves none.
  expect(recordsOf(after)).toEqual([]);
  expect(after.spaceDesignList.filter((space) => space.floorHeatingSelected)).toMatchObject([
    { spaceDesignId: living },
  ]);
});

test("another customer's orders and versions cannot be read, changed or signed", async () => {
  const { ask } = await start();
  // The solution and version belong to the seeded owner, while every request below is sent by the
  // partner. Saving and signing pair them with the partner's own order, so owning the order is not
  // enough: the version must belong to it too.
  const theirs = { solutionId: 3042, solutionVersionId: OWNERS_VERSION };
  const answers = await Promise.all([
    ask(DETAIL, theirs),
    ask(DETAIL, { orderNum: OWNERS_ORDER }),
    ask(LIST, { orderNum: OWNERS_ORDER }),
    ask(SAVE, { ...theirs, orderNum }),
    ask(SIGN, { ...theirs, orderNum }),
    ask('/programOrder/deleteDraft', { solutionVersionId: '7300000000000000004' }),
    ask('/productprogram/v554/querySelectedDesign', { orderId: OWNERS_ORDER }),
  ]);
  // One message serves for all, so an answer does not tell whether the order exists. Comparing
  // whole lists shows which request differs.
  expect(answers.map(({ ext }) => ext.msg)).toEqual(answers.map(() => '订单不存在'));
  // With no version id there is no foreign version to refuse, so the check of the home's plan
  // answers instead.
  expect((await ask(SIGN, { orderNum, solutionId: 3042 })).ext.msg).toBe('该方案不适用于您的户型');
});

test('the price that is signed is the one to pay, and a paid order goes on when it is signed', async () => {
  const { world, ask, offered, item, save } = await start();
  const solutionVersionPrice = offered.totalPrice + OTHER_SOFA;
  // The price is left out, so that each call below can post its own.
  const body = { orderNum, solutionId, solutionVersionId: (await save([otherSofa(item)], OTHER_SOFA)).obj };
  // The offered total is 350 above the saved version's price. The refusal must leave the order
  // unsigned, or the signing below would fail.
  expect((await ask(SIGN, { ...body, solutionVersionPrice: offered.totalPrice })).ext.msg).toContain(
    '价格已变动',
  );
  const preSign = await ask('/solutionVersionOrder/queryPreSignInfo', { ...body, solutionVersionPrice });
  expect(preSign.obj.contractAmount).toBe(solutionVersionPrice);
  expect((await ask(SIGN, { ...body, solutionVersionPrice })).obj.allMoney).toBe(0);
  // The same request a second time is refused, because the order already has its solution.
  expect((await ask(SIGN, { ...body, solutionVersionPrice })).ext.msg).toContain('已提交签约');

  const stage = async () => (await ask('/programOrder/queryOrderSolutionInfo', { orderNum })).obj;
  expect(await stage()).toMatchObject({ orderStatus: 16, orderSubStatus: 162 });
  expect(await listed(ask)).toMatchObject([
    { signStatus: 1, totalPrice: solutionVersionPrice, lockPriceFlag: 0 },
  ]);
  const dues = await ask('/programOrder/queryPaymentResultByOrderId', { orderId: orderNum });
  // The deposit of 10,000 counts towards the contract, so only the rest is due.
  expect(dues.obj.stageRemainAmount).toBe(solutionVersionPrice - 10_000);

  const { accessToken } = await world.signIn('partner');
  // With no amount given, the payment covers all that is still due.
  await world.post('/payments', { accessToken, orderId: orderNum });
  // Payment alone does not move the order on; it waits until the checklist is confirmed.
  expect((await stage()).orderSubStatus).toBe(162);
  await world.staff('For the customer: confirm the checklist', { user: 'partner' });
  expect((await stage()).orderStatus).toBe(17);
});

test.for([
  ['a bed that does not take its mattress', '主卧', '床', 1301011, 3149 - 3659, '不匹配'],
  ['a sofa that is off the shelf', '客厅', '沙发', 1101902, 8399 - 5229, '已下架'],
] as const)('%s can be saved but not signed', async ([, room, name, skuId, amount, message]) => {
  const { ask, offered, item, save } = await start();
  const solutionVersionId = (await save([record(item(room, name), 3, { skuId })], amount)).obj;
  // The price is posted correctly, so the refusal can only come from the choice itself.
  const solutionVersionPrice = offered.totalPrice + amount;
  expect(
    (await ask(SIGN, { orderNum, solutionId, solutionVersionId, solutionVersionPrice })).ext.msg,
  ).toContain(message);
});

// Paying 10,000 more makes the partner a platinum member, whose coupon is 3000.
test.for<[string, number, (item: Find) => object, number, number]>([
  ['nothing for a gold member', 0, bathtub, 3139, 0],
  ['at most the coupon', 10_000, bathtub, 3139, 3000],
  ['at most the upgrades', 10_000, (item) => record(item('餐厅', '吊顶'), 1, { skuId: 2302010 }), 2189, 2189],
  ['nothing for a cheaper choice', 10_000, otherSofa, OTHER_SOFA, 0],
])('the upgrade rights pay %s', async ([, moreDeposit, recordOf, amount, rightAmount]) => {
  const { world, ask, offered, item, save } = await start();
  const { accessToken } = await world.signIn('partner');
  const pay = (amount?: number) => world.post('/payments', { accessToken, orderId: orderNum, amount });
  const cashier = async () =>
    (await ask('/programOrder/v5/queryFamilyOrderPayInfo', { orderId: orderNum })).obj;
  // The extra deposit comes before signing, so the higher grade already holds when the version is
  // signed.
  if (moreDeposit) await pay(moreDeposit);
  const solutionVersionId = (await save([recordOf(item)], amount)).obj;
  const solutionVersionPrice = cents(offered.totalPrice + amount);
  await ask(SIGN, { orderNum, solutionId, solutionVersionId, solutionVersionPrice });
  // A bathtub for 3139 with a coupon of 3000 leaves 139 above the offered total. The ceiling for
  // 2189 stays below the coupon, so its upgrade is covered in full.
  const value = cents(solutionVersionPrice - rightAmount);
  const price = { solutionAmount: solutionVersionPrice, rightAmount, finalOrderPrice: { value } };
  expect(await cashier()).toMatchObject(price);

  await pay();
  // Paying the rest brings even the gold member to grade 3, yet `rightAmount` must stay as it was
  // at signing.
  expect(await cashier()).toMatchObject({ ...price, gradeId: 3, paidAmount: value });
});

test('an order of mixed rooms costs their sum and its changes', async () => {
  const { ask, offered, item } = await start();
  const nordic = (await ask(DETAIL, { solutionId: 3032 })).obj.spaceDesignList;
  // Index 2 of the full list comes from the other style. The first space is cut off afterwards, so
  // `roomIds[0]` is the living room, where the sofa is replaced.
  const rooms = offered.spaceDesignList.map((space, index) => (index === 2 ? nordic[index] : space)).slice(1);
  const roomIds = rooms.map(({ spaceDesignId }) => spaceDesignId);
  const order = (ids: unknown[]) =>
    ask('/programOrder/v5/createFamilyOrder', {
      customerHouseId: 7004,
      roomIds: ids,
      replaceProductDtos: [{ roomId: roomIds[0], productDtos: [{ skuId: 1101010, newSkuId: 1101021 }] }],
      replaceHardProductDtos: [
        { delHardProductDtoList: [{ roomClassId: item('主卧', '室内门').hardItemId }] },
      ],
    });
  // This adds a second living room. It has to run before the valid order, which would otherwise
  // make the service refuse it for having a solution already.
  expect((await order([...roomIds, nordic[1].spaceDesignId])).ext.msg).toBe('同一空间只能选择一个方案');
  expect((await order(roomIds)).code).toBe(1);
  const { obj } = await ask('/productprogram/v554/querySelectedDesign', { orderNum });
  // The service puts space 26 in front, although it was not posted; it adds nothing to the total
  // below.
  expect(obj.spaceDesignList.map(({ spaceDesignId }) => spaceDesignId)).toEqual([26, ...roomIds]);
  // The sum starts at -350 for the sofa less 1599 for the removed door, which is 1449 plus 150, so
  // at -1949.
  expect(obj.totalPrice).toBe(rooms.reduce((sum, room) => sum + room.spaceDesignPrice, OTHER_SOFA - 1599));
});

test('a delivered design is listed, as unread until it is opened', async () => {
  const { world, ask } = await start();
  await world.staff('For the customer: submit a design request', { user: 'partner' });
  expect(await listed(ask)).toEqual([]);
  // Each call without a name lets the staff take their next step, until the design is delivered
  // and appears in the list.
  while ((await listed(ask)).length === 0) await world.staff(undefined, { user: 'partner' });
  const [entry] = await listed(ask);
  expect(entry).toMatchObject({ type: 1, solutionType: 1, hasRead: 0 });
  await ask('/productprogram/openSolution', { solutionId: entry.solutionId });
  expect((await listed(ask))[0].hasRead).toBe(1);
});

test.for([3011, 3042, 3078, 3401])(
  'solution %i costs its rooms, and its items have unique keys',
  async (id) => {
    const { obj } = await (await testWorld().signIn('new')).ask(DETAIL, { solutionId: id });
    // No order is involved here: a newly registered customer reads the solution by its id alone.
    expect(obj.spaceDesignList.reduce((sum, space) => sum + space.spaceDesignPrice, 0)).toBe(obj.totalPrice);
    const keys = obj.spaceDesignList.map(({ hardItemList, optionalSoftResponseList }) =>
      [...hardItemList, ...optionalSoftResponseList].map(({ superKey }) => superKey),
    );
    // A set drops duplicates, so equal sizes mean that no key repeats within a room, across hard
    // and soft items together.
    expect(keys.map((room) => new Set(room).size)).toEqual(keys.map((room) => room.length));
    // Comparing with an array of twelve also fixes the number of rooms after the first, each with
    // 40 items.
    if (id === 3401) expect(keys.slice(1).map((room) => room.length)).toEqual(Array(12).fill(40));
  },
);

test('the seeded order has a change of every kind, and the off-sale solution cannot be signed', async () => {
  const { ask } = await testWorld().signIn('owner');
  const { obj } = await ask(DETAIL, { solutionId: 3042, orderNum: OWNERS_ORDER });
  const records = recordsOf(obj);
  // No version id is posted, so the answer must be the last version seeded for the order.
  expect(obj.solutionVersionId).toBe(OWNERS_VERSION);
  // Several of the fifteen seeded changes share an item type, so the test compares sets and not
  // lists.
  expect(new Set(records.map(({ itemType }) => itemType))).toEqual(
    new Set([0, 6, 7, 9, 10, 15, 16, 601, 602, 603]),
  );
  // The listed differences must explain the whole gap between the default price and the total; a
  // record without one counts as 0.
  const total = records.reduce(
    (sum, { priceDiff = 0 }) => sum + priceDiff,
    obj.originalSolutionTotalSalePrice,
  );
  expect(cents(total)).toBe(obj.totalPrice);
  expect((await ask(SIGN, { orderNum: OWNERS_ORDER, solutionId: 3301 })).ext.msg).toBe('方案已下架');
});

test('the one-key replacement swaps the posted items for gifts', async () => {
  const { ask } = await start();
  const spaces = await ask('/productprogram/v529/querySpaceDesignList', { spaceIdList: [303101, 303102] });
  const { obj } = await ask('/productprogram/queryUnifiedReplacement', spaces.obj.replaceAbleDto);
  // Gifts cost nothing extra, so the total falls by the two included items that they replace: 739
  // + 519 = 1258.
  expect(obj.totalPriceDiff).toBe(-739 - 519);
  // Both rooms are asked for, but the match also compares lengths, so only the first may come
  // back, with two gifts chosen.
  expect(obj.spaceDesignSelected).toMatchObject([
    { spaceDesignId: 303101, softResponseList: Array(2).fill({ furnitureSelected: { freeFlag: 1 } }) },
  ]);
});
