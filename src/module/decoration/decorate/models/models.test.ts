/*
 * Runs the solution and editor models on one shared store against a test host, and checks what
 * ends up in the state and which requests were sent. A test starts the host, loads a design or
 * opens the editor, and reads the outcome through `shown`, `editing`, `asked` and `told`. Several
 * tests overlap calls on purpose, so where a promise is awaited is part of what they check. The
 * store outlives a test, so it is cleared before the next one.
 */
import { asked, host, startHost, told } from '@sandbox/testing';
import { eventually } from '@sandbox/testing/eventually';
import { PageIndicatorStatus } from 'dovra-design';
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { hearMessages } from '@/services/bus/hearMessages';
import '.';
import { select, store } from '../../store';
import {
  editing,
  editor,
  editorPage,
  itemsIn,
  openEditor,
  owned,
  richVersion,
  shown,
  solutions,
} from '../decorate.testing';
import { initialState } from './solutionDetailState';

const DETAIL = '/solutionVersion/querySolutionVersionDetail';
const SAVE = '/solutionVersion/addSolutionVersion';

const start = () => startHost({ user: 'owner' });
const addSomething = (at = 0) =>
  editor.addItem(itemsIn().filter(({ item }) => item.isStandardItem === 0)[at]);

beforeEach(() => solutions.clearData());

test('a loaded version has its goods, counts and draft, and one that is off sale its alert', async () => {
  await start();
  await solutions.queryDataForSolution({ ...owned, versionId: richVersion });
  expect(shown()).toMatchObject({
    solutionVersionId: richVersion,
    draftErrorCode: 0,
    publicAlertInfo: { visible: false },
  });
  expect(shown().solutionData?.roomList?.at(-1)?.hardNum).toBeGreaterThan(0);
  const goods = (room: string) =>
    shown()
      .productData.find(({ title }) => title === room)
      ?.data[0].hardSkuList.map((row) => row.categoryName);
  const study = shown().spaceDesignList?.find((space) =>
    space.hardItemList?.some(({ status }) => status === 2),
  );
  // From the same space, one standard item with status 2 and one without a status; the goods list
  // must show only the second.
  const [removed, kept] = [2, undefined].map((status) =>
    study?.hardItemList?.find((item) => item.status === status && item.isStandardItem),
  );
  expect(goods(study!.spaceUsageName!)).toContain(kept?.hardItemName);
  expect(goods(study!.spaceUsageName!)).not.toContain(removed?.hardItemName);
  expect(told('trackViewScreen')).toHaveLength(1);

  await solutions.queryDataForSolution({ ...owned, programId: 3301 });
  expect(shown().publicAlertInfo).toMatchObject({ visible: true, title: '该设计方案已下架' });
  shown().publicAlertInfo.bottom[0].onPress();
  expect(shown().publicAlertInfo.visible).toBe(false);
});

test('a response writes nothing once another load has begun, or the page has gone', async () => {
  await start();
  // The first entry starts the load at once and the clear waits one microtask, so it falls between
  // the start of the load and its response.
  await Promise.all([
    solutions.queryDataForSolution({ ...owned, programId: 3044 }),
    Promise.resolve().then(() => solutions.clearData()),
  ]);
  expect(shown()).toEqual(initialState);

  // Not awaited here, so that the second load starts while this one is still under way; the state
  // must then hold the design of the later call.
  const older = solutions.queryDataForSolution({ ...owned, programId: 3044 });
  await Promise.all([older, solutions.queryDataForSolution(owned)]);
  expect(shown().solutionData?.solutionId).toBe(owned.programId);
  // One view is reported for two loads, so the overtaken one must stay silent.
  expect(told('trackViewScreen')).toHaveLength(1);
});

test("an ordered design doesn't show the pictures of the version that was open before", async () => {
  await start();
  await solutions.queryDataForSolution(owned);
  expect(editing().spaceImageMap.size).toBeGreaterThan(0);
  await solutions.requestOrder(owned);
  expect(editing().spaceImageMap.size).toBe(0);
});

test("the order's stage doesn't hide a failed load", async () => {
  const host = await start();
  await host.answers({ path: DETAIL, answer: { code: 2 } });
  const errorCallback = vi.fn();
  await solutions.queryDataForSolution({ ...owned, errorCallback });
  solutions.queryOrderSolutionInfo(owned);
  // The order query isn't awaited, so this waits until the stage has left its initial 0; checked
  // earlier, the indicator would prove nothing.
  await eventually(() => expect(shown().orderStatus).not.toBe(0));
  expect(shown().indicator.status).toBe(PageIndicatorStatus.BUSSINESS_ERROR);
  expect(errorCallback).toHaveBeenCalledOnce();
});

test('two presses save one version, which the pages then hear of', async () => {
  await start();
  await openEditor(richVersion);
  addSomething();
  const [refreshSolutionDetail, back] = [vi.fn(), vi.fn()];
  onTestFinished(hearMessages({ refreshSolutionDetail }).remove);
  const page = editorPage(back);
  // Both calls start before either has finished, as with a quick double press.
  await Promise.all([editor.saveSelectionDraft(page), editor.saveSelectionDraft(page)]);
  expect(await asked(SAVE)).toMatchObject([{ solutionVersionId: richVersion }]);
  expect(back).toHaveBeenCalledOnce();
  const { solutionVersionId, draftChange } = shown();
  expect([solutionVersionId === richVersion, draftChange]).toEqual([false, true]);
  await eventually(() => expect(refreshSolutionDetail.mock.calls[0]?.[0]).toEqual({ solutionVersionId }));
});

test('a save whose response is lost is looked up, not sent again', async () => {
  await start();
  await openEditor(richVersion);
  addSomething();
  // The save is answered with a 500 and an empty body, yet its version can be found afterwards.
  await host.answers({ path: SAVE, status: 500, text: '', afterWork: true });
  const back = vi.fn();
  await editor.saveSelectionDraft(editorPage(back));
  // One request was sent and `back` ran once without arguments: `[[]]` is a list of one call whose
  // argument list is empty.
  expect([await asked(SAVE), back.mock.calls]).toEqual([[expect.anything()], [[]]]);
  expect(shown().solutionVersionId).not.toBe(richVersion);
});

test('what is changed while a save runs keeps the page open, and is saved by the next one', async () => {
  await start();
  await openEditor(richVersion);
  addSomething();
  const back = vi.fn();
  const saving = editor.saveSelectionDraft(editorPage(back));
  // Comes after the save has started and before it is awaited, so this item is left for the second
  // save.
  addSomething(1);
  await saving;
  expect([back.mock.calls, select.decorateModel.hasAjustment(store.getState())]).toEqual([[], true]);
  await editor.saveSelectionDraft(editorPage(back));
  const [first, second] = await asked(SAVE);
  expect(back).toHaveBeenCalledOnce();
  expect(second.roomList).not.toEqual(first.roomList);
});

test('the experience keeps a save on the phone, and an undo returns to it', async () => {
  await start();
  await openEditor('7300000000000003042');
  solutions.setExperienceVirtual('true');
  addSomething();
  await editor.saveSelectionDraft(editorPage());
  editor.resetSelection(editorPage());
  // The undo goes back to the draft that was saved on the phone, so the one added item is still
  // there.
  expect(editing().hardAddBagMap.size).toBe(1);
  expect(shown().draftChange).toBe(true);
  expect(shown().draftData?.draftContent.totalPrice).toBeGreaterThan(shown().solutionData!.totalPrice!);
  expect(await asked(SAVE)).toEqual([]);
});

// With -120.1 the draft goes from 1000.3 to 880.2 and the item gets status 3; a difference of 0
// leaves both the price and the item as they were.
test.each([
  [-120.1, true],
  [0, false],
])('a one-key replacement of %d yuan is written into the draft: %s', async (totalPriceDiff, isWritten) => {
  const host = await start();
  const item = { lastCategoryId: 5, furnitureDefault: { skuId: 1 } };
  solutions.setDraftFromSelectionPage({
    totalPrice: 1000.3,
    spaceDesignSelected: [{ spaceDesignId: 7, softResponseList: [item] }],
  });
  // The room's id is text here and a number in the draft, so the two must be matched across types.
  const spaceDesignSelected = [
    { spaceDesignId: '7', softResponseList: [{ lastCategoryId: 5, furnitureSelected: { skuId: 2 } }] },
  ];
  await host.answers({
    path: '/productprogram/queryUnifiedReplacement',
    answer: { code: 1, obj: { totalPriceDiff, spaceDesignSelected } },
  });
  await store.dispatch.theGiftsModel.queryUnifiedReplacement();
  const draft = shown().draftData?.draftContent;
  expect([draft?.totalPrice, draft?.spaceDesignSelected?.[0].softResponseList?.[0].status]).toEqual(
    isWritten ? [880.2, 3] : [1000.3, undefined],
  );
  // True in both cases, because the effect sets it before it looks at the difference.
  expect(shown().isOnceReplace).toBe(true);
});
