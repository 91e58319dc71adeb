import { asked, startHost, type TestHost } from '@sandbox/testing';
import { eventually } from '@sandbox/testing/eventually';
import { beforeEach, expect, test } from 'vitest';
import { chooseHouse, housesOf } from '@/component/common/house/HouseInfo';
import { ask } from '@/services';
import { houseListCall } from '@/services/request/FetchData';
import { DecorateService } from '../decorate/DecorateService';
import type { DraftContent, HardItem } from '../decorate/types';
import { ProgramOrderService } from '../order/ProgramOrderService';
import { cancelOldDesign, createNewDesignOrder, orderBody } from './designOrder';
import { testHome } from './home.testing';

const house = { customerHouseId: 7004, orderId: 10013902, orderSource: 1 };
const unlucky = { customerHouseId: 1, orderId: 2 };
const craft = (hardSelectionId: number, processId: number) => ({
  hardSelectionId,
  processSelected: { processId },
});

test('the order holds what was changed, room by room', () => {
  const hardItemList: HardItem[] = [
    { hardItemId: 31, hardItemDefault: craft(5, 1), hardItemSelected: craft(5, 2) },
    { hardItemId: 32, hardItemDefault: craft(6, 1), hardItemSelected: null },
  ];
  const body = orderBody(house, {
    spaceDesignSelected: [
      {
        spaceDesignId: 101,
        headImageOrigin: 'https://pictures/a.png?x-oss-process=image/resize,w_750',
        optionalSoftResponseList: [
          { furnitureDefault: { skuId: 1, furnitureType: 4 }, furnitureSelected: { skuId: 2 } },
          { furnitureDefault: { skuId: 3 }, furnitureSelected: { skuId: 3 } },
        ],
      },
      { spaceDesignId: 102, hardItemList },
      { headImageOrigin: 'no id' },
      {
        spaceDesignId: 199,
        spaceUsageId: 25,
        hardItemList: [
          {
            hardItemId: 41,
            contain: true,
            hardPackageDefault: { packageId: 1 },
            hardPackageSelected: { packageId: 2 },
          },
          { hardItemId: 42, hardItemSelected: craft(7, 3) },
          { hardItemId: 43, hardItemSelected: craft(8, 3) },
        ],
      },
    ],
    hardDeleteMap: JSON.stringify({ 102: { 33: { hardItemSelected: craft(9, 4) }, 34: null } }),
    hardAddBagMap: JSON.stringify({ 199: { 42: {} } }),
  });

  const unchanged = { replaceHardProductDtoList: [], addHardProductDtoList: [], delHardProductDtoList: [] };
  expect(body).toEqual({
    orderId: 10013902,
    customerHouseId: 7004,
    roomIds: [101, 102],
    opType: '1',
    source: 1,
    roomEffectImageDtos: [
      { roomId: 101, pictureUrls: ['https://pictures/a.png'] },
      { roomId: 102, pictureUrls: [] },
    ],
    hardAddBagProducts: [],
    replaceProductDtos: [{ roomId: 101, productDtos: [{ skuId: 1, newSkuId: 2, furnitureType: 4 }] }],
    replaceHardProductDtos: [
      { roomId: 101, ...unchanged },
      {
        roomId: 102,
        ...unchanged,
        replaceHardProductDtoList: [{ roomClassId: 31, skuId: 5, craftId: 1, newSkuId: 5, newCraftId: 2 }],
        delHardProductDtoList: [{ roomClassId: 33, skuId: 9, craftId: 4 }],
      },
    ],
    wholeRoomSpaceInfo: {
      roomId: 199,
      wholeRoomRepalceList: [
        {
          roomClassId: 41,
          wholeRoomGroupReplaceList: [{ oldProdGroupId: 1, newProdGroupId: 2 }],
          replaceHardProductDtoList: [],
          addHardProductDtoList: [],
        },
        {
          roomClassId: 42,
          wholeRoomGroupReplaceList: [],
          replaceHardProductDtoList: [],
          addHardProductDtoList: [{ roomClassId: 42, newSkuId: 7, newCraftId: 3 }],
        },
      ],
    },
  });
  expect(orderBody(house, { spaceDesignSelected: [{ spaceDesignId: 1 }] })).toMatchObject({
    wholeRoomSpaceInfo: null,
  });
});

const DRAFT = '/productprogram/v5/querySolutionDraft';
const ORDER = '/programOrder/v5/createFamilyOrder';

let phone: TestHost;
beforeEach(async () => {
  phone = await startHost({ user: 'partner' });
});

const sent = async () =>
  (await phone.serviceLog()).map(({ path }) => path).filter((path) => path.startsWith('/programOrder/'));
const flags = () =>
  phone.log
    .filter(({ operation, args }) => operation === 'sendMessage' && args[0] === 'create_order')
    .map(({ args }) => args[1]);

test('a draft becomes an order, and says so', async () => {
  const { home } = testHome({ houseInfo: house, orderId: house.orderId });
  createNewDesignOrder(home);
  expect(home.state.preLoadingVisible).toBe(true);
  await eventually(() => expect(flags()).toEqual(['{"createFlag":true}']));
  expect(phone.log.map(({ operation }) => operation)).toContain('refreshHome');
  expect(home.state.preLoadingVisible).toBe(false);
  await eventually(async () => expect(await sent()).toEqual([ORDER, '/programOrder/v5/createSolutionCraft']));
});

test('a draft that another phone has changed is ordered as the service has it, and stays so', async () => {
  const newest = await new Promise<DraftContent>((resolve) =>
    DecorateService.getNewestDraft(house.orderId, (draft) => resolve(draft!)),
  );
  const spaceDesignSelected = newest.spaceDesignSelected?.slice(0, 2);
  DecorateService.saveSolutionDraftCache(house.orderId, { ...newest, spaceDesignSelected });
  createNewDesignOrder(testHome({ houseInfo: house, orderId: house.orderId }).home);
  await eventually(async () => expect(await asked('/programOrder/v5/createSolutionCraft')).toHaveLength(1));
  const [[{ roomIds }], [{ draftJsonStr }]] = await Promise.all([
    asked(ORDER),
    asked('/programOrder/v5/createSolutionCraft'),
  ]);
  expect(roomIds).toEqual(orderBody(house, newest).roomIds);
  expect(JSON.parse(String(draftJsonStr))).toEqual({ ...newest, process: 1 });
});

test.for<[string, () => unknown]>([
  ['is empty', () => phone.answers({ path: DRAFT, answer: { code: 1, obj: { draftJsonStr: '{}' } } })],
  ["can't be had", () => phone.answers({ path: DRAFT, noAnswer: true })],
])('a draft that %s costs the owner nothing of the present design', async ([, spoil]) => {
  await spoil();
  const { home, toasts } = testHome({ houseInfo: unlucky, orderId: unlucky.orderId });
  cancelOldDesign(home, unlucky.orderId);
  await eventually(() => expect(toasts()).toEqual(['啊哦，获取数据失败！']));
  expect(home.state.preLoadingVisible).toBe(false);
  expect(await sent()).toEqual([]);
});

test('a refusal is shown, and the draft can be sent again', async () => {
  await phone.answers({
    path: ORDER,
    answer: { code: 0, ext: { msg: '方案已下架' } },
  });
  const { home, toasts } = testHome({ houseInfo: house, orderId: house.orderId });
  createNewDesignOrder(home);
  await eventually(() => expect(toasts()).toEqual(['方案已下架']));
  expect(flags()).toEqual(['{"createFlag":false}']);
  createNewDesignOrder(home);
  await eventually(() => expect(flags()).toHaveLength(2));
  expect(flags()[1]).toBe('{"createFlag":true}');
});

test('a lost order is sent again for its own house, though another one is selected by then', async () => {
  phone = await startHost();
  const houses = housesOf(await ask(houseListCall, null));
  const [first, second] = [7001, 7003].map((id) => chooseHouse(houses, 'customerHouseId', id)!);
  const designs = () =>
    Promise.all(
      [first, second].map(async ({ orderId = 0 }) => {
        const query = ask(ProgramOrderService.querySolutionOrderInfo, { orderId }, { mayBeEmpty: true });
        return (await query)?.solutionId;
      }),
    );
  const [before, none] = await designs();

  const { home } = testHome({ houseInfo: first, orderId: first.orderId });
  await phone.answers({ path: ORDER, noAnswer: true });
  cancelOldDesign(home, first.orderId!);
  home.update({ houseInfo: second, orderId: second.orderId });
  await eventually(() => expect(home.state.missingDesign?.reason).toContain('云栖澜庭 2-1-1201'));
  home.state.missingDesign?.order();
  await eventually(() => expect(flags()).toEqual(['{"createFlag":false}', '{"createFlag":true}']));

  const [lost, repeated] = await asked(ORDER);
  expect(repeated).toEqual(lost);
  expect(await designs()).toEqual([expect.any(Number), none]);
  expect((await designs())[0]).not.toBe(before);
});
