/*
 * Tests saving, editing and checking houses through the service's own paths, signed in as the
 * owner. Each test gets a fresh world, so edits and houses of one do not reach the next.
 */
import { beforeEach, expect, test } from 'vitest';
import { type Ask, testWorld } from '../world.testing';

const SAVE = '/homeBuilding/addOrUpdateHouseInfo';
const CHECK = '/crm/house/checkCanUpdateHouse';

let world: ReturnType<typeof testWorld>;
let ask: Ask;
beforeEach(async () => {
  world = testWorld();
  ({ ask } = await world.signIn('owner'));
});

/**
 * A complete, valid form that the tests vary by a field or two. Its houseTypeId must belong to its
 * zoneId: 3201011 times 100 plus 5.
 */
const flat = {
  customerName: '沈知远',
  zoneId: 3201011,
  buildingNo: '4',
  unitNo: '2',
  roomNo: '1102',
  houseTypeId: '320101105',
  handoverDate: '2026-04-30 00:00:00',
  buildingInfo: '',
};

const listHouses = async () => (await ask('/productprogram/queryUserHouseList')).obj.houseList;

test('a saved house is there afterwards, with an order of its own, and only once', async () => {
  const { obj } = await ask(SAVE, flat);
  expect(obj).toMatchObject({ orderStatus: 1, houseId: obj.customerHouseId, buildingId: 320101 });
  // A new house is expected at the end of the list.
  const saved = (await listHouses()).at(-1);
  expect(saved).toMatchObject({
    orderId: obj.orderId,
    buildingName: '紫麓山居',
    roomAddress: '4-2-1102',
    houseType: 'B2户型',
    handoverDate: '2026-04-30',
    needComplete: false,
  });
  // The same flat again gets a code of its own, and the list stays at four: three houses from the
  // start and the one saved above.
  expect(await ask(SAVE, flat)).toMatchObject({ code: 102610 });
  expect(await listHouses()).toHaveLength(4);
});

test('each change costs one edit, until the last one is used up', async () => {
  const { customerHouseId } = (await ask(SAVE, flat)).obj;
  // Three real changes of room use up the allowance. The count query and a fourth save, back to
  // the first room, must then both answer with code 0.
  for (const roomNo of ['101', '102', '201']) {
    expect(await ask(SAVE, { ...flat, customerHouseId, roomNo })).toMatchObject({ code: 1 });
  }
  expect(await ask('/homeBuilding/queryHouseAddEditCount', { customerHouseId })).toMatchObject({
    code: 0,
    ext: { msg: expect.stringContaining('修改次数') },
  });
  expect(await ask(SAVE, { ...flat, customerHouseId })).toMatchObject({ code: 0 });
});

// The form is the same in all three rows except for the overrides. House 7001 gives 1 for another
// zone and 2 for the form as it is, while 7002 gives 0.
test.each([
  { house: 7001, body: { zoneId: 3301011, houseTypeId: 330101104 }, checkResultType: 1 },
  { house: 7001, body: {}, checkResultType: 2 },
  { house: 7002, body: {}, checkResultType: 0 },
])('the update check of house $house returns $checkResultType', async ({ house, body, checkResultType }) => {
  const { obj } = await ask(CHECK, { ...flat, ...body, customerHouseId: house });
  expect(obj.checkResultType).toBe(checkResultType);
});

test('another house type costs the design that was made', async () => {
  // House 7001 is the first in the list and keeps its place when edited, which is why the check
  // reads index 0.
  await ask(SAVE, { ...flat, customerHouseId: 7001 });
  expect((await listHouses())[0]).toMatchObject({ orderStatus: 3, houseType: 'B2户型' });
});

// Each row spoils a single field, so the message must come from the rule for that field.
test.each([
  [{ customerName: ' ' }, '姓名不能为空'],
  [{ zoneId: 1 }, '请选择小区'],
  [{ houseTypeId: 12 }, '请选择户型'],
  [{ buildingInfo: 'no JSON' }, '房产地址有误'],
  [{ customerHouseId: 7004 }, '房产不存在'],
])('%o is refused', async (change, msg) => {
  expect(await ask(SAVE, { ...flat, ...change })).toMatchObject({ code: 0, ext: { msg } });
});
