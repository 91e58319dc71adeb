import '.';
import { asked, host, startHost } from '@sandbox/testing';
import { eventually } from '@sandbox/testing/eventually';
import { pendingCalls } from '@sandbox/testing/pendingCalls';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ask } from '@/services';
import { HomeBuildingService } from '../../house/HomeBuildingService';
import { store } from '../../store';
import { DemandHouseApi, DemandRecordApi, DesignDemandApi } from '../api/DemandApi';
import { wizardBody } from '../submitDemand';
import { emptyAnswer, setOccupants } from './answers';
import { markSimilar } from './caseLists';

const BOARD = '/homeCard/getProductBoard';
const { submitDesignDemandModel: root, theFirstStepModel: first, theFourStepModel: fourth } = store.dispatch;
const {
  secondStepModel: second,
  theThirdEasyStepModel: cases,
  thirdComplexStepModel: rooms,
} = store.dispatch;
const state = store.getState;
const room = (name: string) =>
  state().theFirstStepModel.allHouseRoomList.find(({ usageName }) => usageName === name)!;

function giveUse(name: string, roomUsageId: number, roomUsageName: string) {
  first.setState({ selectIndex: state().theFirstStepModel.roomList.indexOf(room(name)) });
  first.updateRoomMarkData({ roomUsageId, roomUsageName });
}

beforeEach(async () => {
  await startHost();
  root.clearAllData();
  await root.loadProcess({ orderId: 10014210, storeId: 1101 });
});
afterEach(() => void vi.restoreAllMocks());

test.for<[number, number[], number[]]>([
  [1, [3, 6], [3]],
  [1, [0, 4], []],
  [2, [3], []],
])('on page %i, of the similar cases %j only %j is marked', ([pageNo, similar, marked]) => {
  const page = Array.from({ length: 10 }, (_, productId) => ({
    productId,
    similarityDna: similar.includes(productId),
  }));
  expect(markSimilar(page, pageNo).flatMap((item) => (item.similarityDna ? item.productId : []))).toEqual(
    marked,
  );
});

test('an occupant whose count changes stands once, at the end', () => {
  const [boy, girl] = [5, 6].map((labelId) => ({ labelId, labelName: '', imgUrl: '' }));
  const both = setOccupants(setOccupants(emptyAnswer({ roomId: 1, usageId: 1 }), boy, 2), girl, 1);
  expect(setOccupants(both, boy, 3).live).toMatchObject([girl, { ...boy, number: 3 }]);
  expect(setOccupants(both, boy, 0).live).toMatchObject([girl]);
});

test("the style answer lists the colours in the style's order", async () => {
  await second.queryStyleColorLabel();
  second.setState({ dnaStyleId: 2, selectColorList: [204, 201] });
  second.getGlobalData();
  second.getColorStyleString();
  expect(state().secondStepModel).toMatchObject({
    colorsStr: '象牙白、雾霾蓝',
    global: {
      questionCode: '203',
      dnaStyleName: '北欧风情',
      answerMaps: [{ labelId: 201 }, { labelId: 204 }],
    },
  });
});

test('a failed next page is asked for again, and the list ends with an empty one', async () => {
  root.setState({ selectEasyDesign: true });
  second.setState({ dnaStyleId: 2 });
  await cases.getProductBoard();
  await host.answers({ path: BOARD, status: 500 });
  await cases.getNextProductPage();
  expect(state().theThirdEasyStepModel).toMatchObject({ pageNo: 1, shouldLoadMore: false, hasMore: true });

  for (const _ of [1, 2, 3]) await cases.getNextProductPage();
  expect((await asked(BOARD)).map(({ pageNo }) => pageNo)).toEqual([1, 2, 2, 3]);
  expect(state().theThirdEasyStepModel.productList).toHaveLength(12);
});

test('after a filter that found nothing, a failed request leaves the filters to choose from', async () => {
  await host.answers({ path: BOARD, answer: { code: 1, obj: { productList: [], hasNextPage: false } } });
  await cases.getProductBoard();
  await host.answers({ path: BOARD, status: 500 });
  await cases.getProductBoard();
  expect(state().theThirdEasyStepModel).toMatchObject({ indicator: { status: 'success' }, productList: [] });
});

test("the kitchen's cases never fill the bedroom's list", async () => {
  const late = pendingCalls<Awaited<ReturnType<typeof DesignDemandApi.getProductBoard>>>();
  vi.spyOn(DesignDemandApi.getProductBoard as { send: typeof late.request }, 'send').mockImplementationOnce(
    late.request,
  );
  rooms.publicGetProductBoard({ room: room('厨房') });
  await rooms.publicGetProductBoard({ room: room('主卧') });
  await late.resolve(0, { code: 1, obj: { productList: [{ productId: 1, name: '厨房' }] } });
  expect(state().theThirdEasyStepModel.productList[0].name).toContain('主卧');
});

test("a room's case travels with the demand, until the room gets another use", async () => {
  const sent = (name: string) =>
    wizardBody(state()).dnaRoomList?.find(({ roomId }) => roomId === room(name).roomId);
  rooms.prepareAnswers();
  for (const name of ['主卧', '书房']) {
    await rooms.publicGetProductBoard({ room: room(name) });
    rooms.clickSelectSingleSpace({ spaceItem: state().theThirdEasyStepModel.productList[1] });
  }
  giveUse('书房', 9, '茶室');
  expect(sent('主卧')).toMatchObject({ userSelected: 0, dnaId: 8002, dnaRoomId: 800203 });
  expect(sent('书房')).toEqual({ roomId: room('书房').roomId, roomUsageId: 9, userSelected: 1 });

  giveUse('书房', 5, '书房');
  expect(sent('书房')).toEqual({ roomId: room('书房').roomId, roomUsageId: 5, userSelected: 0 });
  root.setState({ selectEasyDesign: true });
  expect(sent('主卧')).not.toHaveProperty('dnaId');
});

test('a changed demand starts from its record, and another order does not', async () => {
  const record = await ask(DemandRecordApi.queryDesignDemandInfoV3, { orderId: 10013633, taskId: 6006 });
  root.adoptRecord(record);
  await root.loadProcess({ orderId: 10013633, storeId: 1101 });
  await second.queryStyleColorLabel();
  rooms.prepareAnswers();
  rooms.completeSetting();
  fourth.queryFourStepData();
  expect(state().secondStepModel.dnaStyleId).toBe(2);
  expect(state().theFourStepModel.documents).toHaveLength(2);
  const { dnaRoomList, questions } = wizardBody(state());
  expect(record.dnaRoomList).toMatchObject(dnaRoomList!);
  expect(dnaRoomList?.filter(({ dnaId }) => dnaId)).toHaveLength(4);
  expect(questions?.roomAnswerList?.slice(0, 4)).toEqual(record.questions?.roomAnswerList);

  await root.loadProcess({ orderId: 10014210, storeId: 1101 });
  fourth.queryFourStepData();
  expect(state().theFourStepModel).toMatchObject({ description: '', documents: [] });
});

test('a store chosen while the list loads stays chosen, and one from an earlier visit does not', async () => {
  const chosen = () =>
    state().theFirstStepModel.storeList.flatMap((shop) => (shop.choose ? shop.storeId : []));
  await first.queryStoreList();
  const reload = first.queryStoreList();
  first.setStoreInfo(
    state().theFirstStepModel.storeList.map((shop, index) => ({ ...shop, choose: index === 1 })),
  );
  await reload;
  expect(chosen()).toEqual([1102]);
  await first.queryStoreList();
  expect(chosen()).toEqual([]);
});

test('the house stays that of the order opened last', async () => {
  const { HouseLayoutInfo } = state().theFirstStepModel;
  const late = pendingCalls<{ code: number }>();
  const call = DemandHouseApi.queryOrderGroupBookingByOrderid as { send: typeof late.request };
  vi.spyOn(call, 'send').mockImplementationOnce(late.request);
  const earlier = root.loadProcess({ orderId: 10013633, storeId: 1101 });
  await eventually(() => expect(late.args()).toHaveLength(1));
  await root.loadProcess({ orderId: 10014210, storeId: 1101 });
  await late.resolve(0, { code: 1 });
  await earlier;
  expect(state().theFirstStepModel.HouseLayoutInfo).toEqual(HouseLayoutInfo);
});

test('the rooms of a corrected floor plan can be configured before their pictures are there', async () => {
  rooms.prepareAnswers();
  const corrected = {
    customerHouseId: 7003,
    customerName: '沈知远',
    zoneId: 3205011,
    houseTypeId: 320501104,
  };
  await ask(HomeBuildingService.addOrUpdateHouseInfo, corrected);
  await host.answers({ path: '/designDemand/queryRoomBackgroundImage', delay: 60_000 });
  await first.renewHouse({ orderId: 10014210 });
  const { allHouseRoomList } = state().theFirstStepModel;
  expect(state().thirdComplexStepModel.answerList).toEqual(allHouseRoomList.map(emptyAnswer));
});

test('a house without a drawn plan shows no rooms of the one before', async () => {
  await root.loadProcess({ orderId: 10012987, storeId: 1101 });
  expect(state().theFirstStepModel).toMatchObject({ houseTypeDrawingConfirm: true, dnaRoomList: [] });
  await root.loadProcess({ orderId: 10014210 });
  expect(state().theFirstStepModel.houseTypeDrawingConfirm).toBe(false);
});
