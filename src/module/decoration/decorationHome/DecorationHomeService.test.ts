/*
 * Checks how the older home turns service answers into page state, against a fresh test host for
 * each test. Most cases call the service object directly on a page from `testNodeHome` and then
 * read `home.state`. What comes from a request arrives later, so those checks wait with
 * `eventually`, while answers passed in by hand show at once.
 */
import { startHost, type TestHost } from '@sandbox/testing';
import { eventually } from '@sandbox/testing/eventually';
import { beforeEach, expect, test } from 'vitest';
import { DecorateService } from '../decorate/DecorateService';
import type { DraftContent } from '../decorate/types';
import { DecorationHomeService } from './DecorationHomeService';
import { testNodeHome } from './home.testing';

/**
 * Serves twice: to replace the answer for an order's data, and to count in the log how often that
 * data was requested.
 */
const NODES = '/homePage/v510/mainFrame';

let phone: TestHost;
beforeEach(async () => {
  phone = await startHost();
});

// Each pair is a node and its place, counted from 1. Nodes 1 and 4 are not in the strip and get 0,
// so the later ones move up: 5 has place 4 and 9 has place 8.
test.for([
  [0, 1],
  [1, 0],
  [2, 2],
  [4, 0],
  [5, 4],
  [9, 8],
])('node %i has place %i in the strip', ([focusNode, place]) => {
  const { home } = testNodeHome();
  DecorationHomeService.fetchHomeNodeDataByCache(home, { code: 1, obj: { focusNode } });
  expect(home.state.focusNode).toBe(place);
});

test('an owner who can choose a design is a step further, in fresh data only', async () => {
  // The smallest values that pass: any amount above 0 and one design. There is no `orderId` in it,
  // so the cached call keeps no draft, and the draft read at the end comes from the fresh answer.
  const obj = { focusNode: 2, paidMoney: 0.01, solutionCount: 1, selectDesignDraft: '{"process":0.25}' };
  const { home } = testNodeHome({ houseInfo: { customerHouseId: 1 } });
  DecorationHomeService.fetchHomeNodeDataByCache(home, { code: 1, obj });
  expect(home.state.focusNode).toBe(2);
  await phone.answers({ path: NODES, answer: { code: 1, obj } });
  DecorationHomeService.fetchHomeNodeData(home, 71);
  await eventually(() => expect(home.state.focusNode).toBe(3));
  const draft = await new Promise<DraftContent | null>((resolve) =>
    DecorateService.getSolutionDraftCache(71, resolve),
  );
  expect(draft).toEqual({ process: 0.25 });
});

test('a node shows as the service says; before that as still to come', () => {
  const { home } = testNodeHome();
  const shown = (nodeId: number) => DecorationHomeService.fetchShowNodeItem(home, nodeId);
  expect(shown(3)).toBe(3);
  // Node 3 is listed twice, first without a status. The lookup passes over that entry and finds 1;
  // node 4 is not listed and gives 0.
  home.update({ data: { orderNodeList: [{ nodeId: 3 }, { nodeId: 3, status: 1 }] } });
  expect([3, 4].map(shown)).toEqual([1, 0]);
});

test('the kept order is not asked for again', async () => {
  const { home } = testNodeHome();
  DecorationHomeService.fetchHouseInfo(home, 10013633);
  await eventually(() => expect(home.state.houseInfo?.orderId).toBe(10013633));
  DecorationHomeService.fetchHouseInfo(home, 10012987);
  await eventually(() => expect(home.state.data?.orderId).toBe(10013633));
  const asked = (await phone.serviceLog()).filter(({ path }) => path === NODES);
  // The first call names the order that the house has and stops there. The second names another
  // one, so the single entry in the log is its own.
  expect(asked).toHaveLength(1);
});

test('furniture is grouped by room, what belongs to none and presents last', () => {
  // One list serves for all groups, since only empty or filled matters here: the balcony has two
  // empty lists and drops out, the study stays for its `bomInfos` alone.
  const items = [{}];
  const rooms = DecorationHomeService.constructorShowSoftData({
    softRoomInfos: [
      { roomName: '客厅', skuInfos: items },
      { roomName: '阳台', skuInfos: [], bomInfos: [] },
      { roomName: '书房', bomInfos: items },
    ],
    softNoRoomList: items,
    softPresentList: items,
  });
  expect(rooms.map(({ roomName }) => roomName)).toEqual(['客厅', '书房', '全屋', '赠品']);
  expect(DecorationHomeService.constructorShowSoftData(null)).toEqual([]);
});
