/*
 * Checks ordering by scheme from end to end, through the same requests that the app sends. The
 * tests cover refused orders, the price of each extra, the limit of one scheme per house, and what
 * a shared link reveals. Each test starts from its own testWorld, so an order made in one is not
 * there in the next.
 */
import { expect, test } from 'vitest';
import { testWorld } from '../world.testing';

const CREATE = '/programOrder/createOrder';
/**
 * A complete order that goes through as it stands. The refusal cases each replace or add one
 * field, so the message can be traced to that field. An empty roomIdList is accepted, unlike a
 * list with only some of the rooms.
 */
const order = { customerHouseId: 7004, orderType: 9, suitId: 3031, roomIdList: [] };

test.each([
  ['no scheme', { suitId: 0 }, '方案不存在'],
  ["another floor plan's scheme", { suitId: 3041 }, '该方案不适用于您的户型'],
  ['only some rooms', { roomIdList: [303101] }, '还有空间没有选择方案'],
  ['a sofa as an upgrade', { standardDtos: [{ skuId: 1101010, type: 3 }] }, '升级项不存在'],
  ['a sofa as an add-on', { addBagList: [{ skuId: 1101010, skuCount: 1 }] }, '选配包不存在'],
  ["somebody else's house", { customerHouseId: 7005 }, '房产不存在'],
])('an order with %s is refused', async (_, fields, msg) => {
  const { ask } = await testWorld().signIn('partner');
  expect(await ask(CREATE, { ...order, ...fields })).toMatchObject({ ext: { msg } });
});

test('every upgrade and add-on raises the total by the price at which it is offered', async () => {
  const { ask } = await testWorld().signIn('partner');
  const totalWith = async (choice: object) =>
    (await ask('/programOrder/queryOrderTotalPrice', { ...order, ...choice })).obj.contractAmount;
  // The total without extras is the base for all comparisons below.
  const plain = await totalWith({});
  const { upgradesList } = (await ask('/productprogram/querySolutionStandardUpgrades', { programId: 3031 }))
    .obj;
  // Upgrades are chosen one at a time, so a wrong price cannot be hidden by another. The
  // comparison is approximate because sums of fractions may be off in the last digits.
  for (const { type, upgradeItems } of upgradesList)
    for (const { skuId, discountUpgradeFee } of upgradeItems.flatMap(({ skuInfos }) => skuInfos))
      expect(await totalWith({ standardDtos: [{ skuId, type }] })).toBeCloseTo(plain + discountUpgradeFee);
  const { addBagList } = (await ask('/productprogram/queryAddBagByProgramIds', { programIdList: [3031] }))
    .obj;
  // The count is sent back as offered, since skuTotalPrice is the price for that count.
  for (const { skuId, skuCount, skuTotalPrice } of addBagList)
    expect(await totalWith({ addBagList: [{ skuId, skuCount }] })).toBeCloseTo(plain + skuTotalPrice);
});

test('a house with an order can choose no second scheme', async () => {
  const { ask } = await testWorld().signIn('partner');
  expect((await ask(CREATE, order)).obj).toEqual({ orderId: 10013902 });
  // The order made just above is what causes both this refusal and the flag 2 below, so the
  // sequence matters.
  expect((await ask(CREATE, order)).code).not.toBe(1);
  expect((await ask('/productprogram/getUserSpecificProgram', order)).obj.selectLimitFlag).toBe(2);
});

test('the reader of a shared link gets schemes and floor plan, but nothing personal', async () => {
  const { ask } = await testWorld().signIn('new');
  // This is the house for which the partner orders in the other tests, read here by a different
  // account.
  const shared = { customerHouseId: 7004, accessToken: '' };
  const schemes = await ask('/productprogram/getUserSpecificProgram', shared);
  const house = await ask('/homeBuilding/queryHouseInfoById', shared);
  expect(schemes.obj.solutionCount).toBe(8);
  expect(house.obj).toMatchObject({ houseTypeName: 'A2户型', roomNo: null });
  // Searching the answers as one text finds the name or order number in any field, however deeply
  // nested.
  expect(JSON.stringify([schemes, house])).not.toMatch(/周敏|10013902/);
});
