import { startHost, type TestHost } from '@sandbox/testing';
import { eventually } from '@sandbox/testing/eventually';
import { beforeEach, expect, test } from 'vitest';
import { PageScope } from '@/component/page/PageScope';
import { DecorateService } from '../decorate/DecorateService';
import type { DraftContent } from '../decorate/types';
import { HomeFrameConst } from '../mainFrame/HomeFrameConst';
import type { UserComment } from '../mainFrame/MainFrame';
import { DecorationHomeService } from './DecorationHomeService';
import { testNodeHome } from './home.testing';

const NODES = '/homePage/v510/mainFrame';

let phone: TestHost;
beforeEach(async () => {
  phone = await startHost();
  HomeFrameConst.homeNodeData = null;
});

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
  HomeFrameConst.selectedHouseInfo = { customerHouseId: 1 };
  const obj = { focusNode: 2, paidMoney: 0.01, solutionCount: 1, selectDesignDraft: '{"process":0.25}' };
  const { home } = testNodeHome();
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
  expect(DecorationHomeService.fetchShowNodeItem(3)).toBe(3);
  HomeFrameConst.homeNodeData = { orderNodeList: [{ nodeId: 3 }, { nodeId: 3, status: 1 }] };
  expect([3, 4].map(DecorationHomeService.fetchShowNodeItem)).toEqual([1, 0]);
});

test('the kept order is not asked for again', async () => {
  const { home } = testNodeHome();
  DecorationHomeService.fetchHouseInfo(home, 10013633);
  await eventually(() => expect(home.state.houseInfo?.orderId).toBe(10013633));
  DecorationHomeService.fetchHouseInfo(home, 10012987);
  await eventually(() => expect(home.state.data?.orderId).toBe(10013633));
  const asked = (await phone.serviceLog()).filter(({ path }) => path === NODES);
  expect(asked).toHaveLength(1);
});

test('comments come page by page until the last, and stop after a failure', async () => {
  const commentList: UserComment[] = [];
  const state = {
    pageNo: 1,
    totalPages: 0,
    commentList,
    isShowAllList: false,
    allowRequest: true,
    showLoading: false,
  };
  const page = {
    state,
    scope: new PageScope(),
    setState: (values: object | null) => void Object.assign(state, values),
  };
  while (!state.isShowAllList) {
    DecorationHomeService.queryUserComment(page);
    expect(state.allowRequest).toBe(false);
    await eventually(() => expect(state.allowRequest).toBe(true));
  }
  expect(state.pageNo).toBe(state.totalPages);
  expect(state.totalPages).toBeGreaterThan(1);
  expect(new Set(state.commentList.map(({ projectName }) => projectName)).size).toBe(
    state.commentList.length,
  );
  for (const failure of [{ status: 500, text: '' }, { answer: { code: 1 } }]) {
    await phone.answers({ path: '/homePage/v5/queryUserComment', ...failure });
    page.setState({ showLoading: true });
    DecorationHomeService.queryUserComment(page);
    await eventually(() => expect(state).toMatchObject({ showLoading: false, allowRequest: false }));
  }
});

test('furniture is grouped by room, what belongs to none and presents last', () => {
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
