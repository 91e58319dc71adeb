/*
 * Checks the atlas at three levels: the pure rules for tabs and steps, the model's handling of
 * late or failed answers, and both pages mounted on the store. The tests fill that same store, so
 * the list and ids have to be set before `open` mounts a page. Where timing matters,
 * `pendingCalls` holds an answer back until the test releases it.
 */
import '../../submitDesign/models';
import { host, startHost } from '@sandbox/testing';
import { eventually, shows } from '@sandbox/testing/eventually';
import { press } from '@sandbox/testing/mount';
import { openScreen } from '@sandbox/testing/openScreen';
import { pendingCalls } from '@sandbox/testing/pendingCalls';
import type { ScreenProps } from 'pre_box';
import type { ComponentType } from 'react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { store } from '../../store';
import { DesignDemandApi } from '../../submitDesign/api/DemandApi';
import { nextEntry, placeOf, tabsAndPictures } from './atlasRules';
import DNASingleSpaceDetailPage from './DNASingleSpaceDetailPage';
import DnaDetailImagePage from './DnaDetailImagePage';
import type { AtlasParams } from './useAtlas';

const { dispatch } = store;
/**
 * Read anew on each call, so a check after an await sees the present state and not an earlier
 * snapshot.
 */
const atlas = () => store.getState().dnaDetailModel;
const open = (Screen: ComponentType<ScreenProps<AtlasParams>>) => openScreen(Screen, { store });

// The tests share one store, so demand data left by one would otherwise reach the next.
beforeEach(async () => {
  await startHost();
  dispatch.submitDesignDemandModel.clearAllData();
});
// Undoes the spies on the API and the store, which later tests would otherwise still run into.
afterEach(() => void vi.restoreAllMocks());

// Only neighbours of the same name share a tab, so A A B A ends in A2, B1 and A1. In the second
// row a room named like the tour joins the tour's tab, hence its count of 2.
test.for([
  [{ dnaVideoUrl: 'v', vrLinkUrl: 't' }, 'A A B A', '视频1 全景1 A2 B1 A1'],
  [{ vrLinkUrl: 't' }, '全景 A', '全景2 A1'],
  [{}, 'A', 'A1'],
] as const)('a case with %o and the rooms %s has the tabs %s', ([media, rooms, tabs]) => {
  const imgList = rooms.split(' ').map((roomName) => ({ roomName, imgUrl: '' }));
  const { spaceMarkList, images } = tabsAndPictures({ dnaId: 1, ...media, imgList });
  expect(spaceMarkList.map((mark) => mark.spaceUsageName + mark.spaceMarkImageCount).join(' ')).toBe(tabs);
  // The last picture must be the last one of the last tab. In the first row that is picture 5, in
  // tab 4 at position 1 of 1.
  const { tab, position, count } = placeOf(spaceMarkList, images.length - 1);
  expect([tab, position]).toEqual([spaceMarkList.length - 1, count]);
});

// From -1 the first entry is the one to skip, so the step lands on index 1. In the last row the
// skipped case ends the list: the step runs past it to index 3 and finds no entry.
test.for([
  [-1, 1, { entry: { productId: 2 }, index: 1, isLast: false }],
  [1, undefined, { entry: { productId: 3 }, index: 2, isLast: true }],
  [1, 3, { entry: undefined, index: 3, isLast: true }],
] as const)('the step from %i that skips %s', ([index, skipId, step]) => {
  expect(
    nextEntry(
      [1, 2, 3].map((productId) => ({ productId })),
      index,
      skipId,
    ),
  ).toEqual(step);
});

test('a case that arrives after its atlas has closed does not replace the next one', async () => {
  const slow = pendingCalls<Awaited<ReturnType<typeof DesignDemandApi.queryDnaDetail.send>>>();
  // Only the first query is held back; the one for 8002 goes through as usual.
  vi.spyOn(DesignDemandApi.queryDnaDetail, 'send').mockImplementationOnce(slow.request);
  const first = dispatch.dnaDetailModel.queryDnaDetail({ dnaId: 8001 });
  dispatch.dnaDetailModel.clearDnaDetailData();
  await dispatch.dnaDetailModel.queryDnaDetail({ dnaId: 8002 });
  await slow.resolve(0, { code: 1, obj: { dnaId: 8001 } });
  // Waits until the late answer has been dealt with; without it the check could pass before 8001
  // had a chance to overwrite 8002.
  await first;
  expect(atlas().data?.dnaId).toBe(8002);
});

test('the atlas opens at the tapped room, and the next case at its first picture', async () => {
  dispatch.theThirdEasyStepModel.setState({ productList: [{ productId: 8001 }, { productId: 8002 }] });
  // `defaultIndex` 3 names a tab, so the atlas opens at that room's first picture, 1/2. The
  // furniture link proves it is no video or tour tab, as it is hidden there.
  dispatch.dnaDetailModel.setState({ dnaId: 8001, defaultIndex: 3 });
  await open(DnaDetailImagePage);
  await shows('1/2');
  await shows('家具清单');
  press('下一套');
  await shows('北欧风情');
  await expect.element(page.getByRole('tab', { selected: true })).toHaveTextContent('客厅(3)');
  await shows('1/3');
  // 8002 ends the list, so the button for moving on is gone.
  expect(document.body.textContent).not.toContain('下一套');
});

test('whoever looks at another room while the next case loads sees that from its first picture', async () => {
  const productList = [{ productId: 8001 }, { productId: 8002 }];
  dispatch.theThirdEasyStepModel.setState({ productList, dnaId: 8002 });
  dispatch.dnaDetailModel.setState({ dnaId: 8001, defaultIndex: 0 });
  await open(DnaDetailImagePage);
  await shows('主卧(2)');
  const slow = pendingCalls<Awaited<ReturnType<typeof DesignDemandApi.queryDnaDetail.send>>>();
  // Set up after the first case has loaded, so that the held request is the one for the next case.
  vi.spyOn(DesignDemandApi.queryDnaDetail, 'send').mockImplementationOnce(slow.request);
  press('下一套');
  await page.getByRole('tab', { name: '主卧(2)' }).click();
  await shows('1/2');
  // The chosen one is the next.
  await shows('我要选这套');
  // Three rooms with one picture each: an index above 0 left over from the old case would select
  // another tab than the first.
  const imgList = ['客厅', '餐厅', '书房'].map((roomName) => ({ roomName, imgUrl: '' }));
  await slow.resolve(0, { code: 1, obj: { dnaId: 8002, imgList } });
  await expect.element(page.getByRole('tab', { selected: true })).toHaveTextContent('客厅(1)');
});

test('after a failed step, choosing hands over the case and the room that are shown', async () => {
  // Gives each case a room id of its own, 800103 and 800203, so a mix of one case with the other's
  // room would show.
  const productList = [8001, 8002].map((productId) => ({ productId, dnaRoomId: productId * 100 + 3 }));
  const choose = vi.spyOn(store.current().dispatch.thirdComplexStepModel, 'clickSelectSingleSpace');
  dispatch.theThirdEasyStepModel.setState({ productList });
  dispatch.dnaDetailModel.setState({ dnaId: 8001, dnaRoomId: 800103, roomUsageId: 3 });
  await open(DNASingleSpaceDetailPage);
  await shows('1/3');
  await host.answers({ path: '/homeCard/getDnaDetailById', status: 500 });
  press('下一套');
  // The model already names the room of 8002 while 8001 is still on show; the choice is made in
  // just this gap.
  await eventually(() => expect(atlas().dnaRoomId).toBe(800203));
  press('我要选这套');
  expect(choose).toHaveBeenCalledWith({
    spaceItem: expect.objectContaining({ productId: 8001, dnaRoomId: 800103 }),
  });
});

// Both steps start before either has an answer. If the second took the unfinished 8002 for the
// case to return to, the model's id would no longer match the 8001 on show.
test('a second press on the way to the next case leaves the one on show chosen when that fails', async () => {
  const productList = [8001, 8002, 8003].map((productId) => ({ productId }));
  dispatch.theThirdEasyStepModel.setState({ productList });
  dispatch.dnaDetailModel.setState({ dnaId: 8001 });
  await dispatch.dnaDetailModel.queryDnaDetail({ dnaId: 8001 });
  // Set only after 8001 has loaded, and not limited to one call, so each request made by the two
  // steps fails.
  vi.spyOn(DesignDemandApi.queryDnaDetail, 'send').mockResolvedValue({ code: 0 });
  await Promise.all([dispatch.dnaDetailModel.nextDna(), dispatch.dnaDetailModel.nextDna()]);
  expect([atlas().dnaId, atlas().data?.dnaId]).toEqual([8001, 8001]);
});
