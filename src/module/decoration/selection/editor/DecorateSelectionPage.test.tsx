/*
 * Drives the selection editor in a browser against a sandbox host, from opening it to saving or
 * leaving. Each test opens the page with a draft loaded first, makes an edit, and then checks the
 * texts on screen, the routes and the save requests that the host received. Where timing matters,
 * a service's `send` is replaced so that its answer comes late or tells nothing. The solution and
 * editor stores are shared by the tests, so `open` clears the solutions before it loads.
 */
import { asked, startHost } from '@sandbox/testing';
import { eventually, shows } from '@sandbox/testing/eventually';
import { mount, press } from '@sandbox/testing/mount';
import { openScreen } from '@sandbox/testing/openScreen';
import { pendingCalls } from '@sandbox/testing/pendingCalls';
import { OverlayHost } from 'dovra-design/core';
import { NavigatorStack } from 'pre_box';
import { afterEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import '../../decorate/models';
import { redrawSpace } from '../../decorate/actions/redrawSpace';
import { DraftService } from '../../decorate/api/DraftService';
import { solutionCalls } from '../../decorate/api/solutionCalls';
import { ItemKind } from '../../decorate/DecorateConst';
import { editing, editor, itemsIn, owned, shown, solutions } from '../../decorate/decorate.testing';
import type { SoftSku } from '../../decorate/types';
import { VisualFurnitureMatchingService } from '../../dnaCase/api/VisualFurnitureMatchingService';
import { store } from '../../store';
import DecorateSelectionPage, { type DecorateSelectionParams } from './DecorateSelectionPage';

const SAVE = '/solutionVersion/addSolutionVersion';
// The spies sit on shared service objects and would otherwise reach into the next test.
afterEach(() => vi.restoreAllMocks());

/**
 * The order counts: the host must run before the query, and the query must be done before
 * `shown()` can supply the draft for the route. `params` is spread last, so a test can override
 * any of it.
 */
async function open(params: DecorateSelectionParams = {}, versionId = '7300000000000003042', ids = owned) {
  const host = await startHost({ user: 'owner' });
  solutions.clearData();
  await solutions.queryDataForSolution({ ...ids, versionId });
  const draftData = shown().draftData?.draftContent;
  mount(<OverlayHost />);
  const routes = await openScreen(DecorateSelectionPage, {
    isAbove: true,
    others: ['SolutionDetailPage', 'SoftSkuDetailPage'],
    params: { ...ids, draftData, ...params },
    store,
  });
  // The save button marks the page as ready; pressing earlier would find nothing.
  await shows('保存选配');
  const isOpen = () => routes().some(({ routeName }) => routeName === 'Screen');
  return {
    host,
    isOpen,
    // Calls the handler that the top route has registered, in place of the phone's button.
    pressBack: () => (routes().at(-1)!.params as { backPressed(): void }).backPressed(),
  };
}

const tap = (name: string) => page.getByRole('button', { name, exact: true }).click();
/**
 * The usual edit of these tests: one hard item switched, enough to leave something unsaved.
 */
const removeCeiling = () => page.getByRole('checkbox', { name: '吊顶' }).click();

test('without a change, undo and save only say so, and back leaves without asking', async () => {
  const { isOpen } = await open();
  await tap('撤销操作');
  await shows('暂无可以撤销的选配操作');
  await tap('保存选配');
  await shows('暂无可以保存的选配操作');
  await tap('返回');
  await eventually(() => expect(isOpen()).toBe(false));
});

test("the phone's back button closes the list of changes first, and then the page", async () => {
  const { isOpen, pressBack } = await open();
  const bar = page.getByRole('button', { name: /选配明细$/ });
  await bar.click();
  await expect.element(bar).toHaveAttribute('aria-expanded', 'true');
  pressBack();
  await expect.element(bar).toHaveAttribute('aria-expanded', 'false');
  expect(isOpen()).toBe(true);
  pressBack();
  await eventually(() => expect(isOpen()).toBe(false));
});

test('a refused save keeps the edits, and saving on the way back then works', async () => {
  const { host, isOpen } = await open();
  await host.answers({ path: SAVE, answer: { code: 2, ext: { msg: '暂时不能保存' } } });
  await removeCeiling();
  await tap('保存选配');
  await tap('确定');
  await shows('暂时不能保存');
  await tap('返回');
  await tap('保存并关闭');
  await eventually(() => expect(isOpen()).toBe(false));
  // Equal bodies show that the refusal neither dropped nor altered an edit.
  const [refused, accepted] = await asked(SAVE);
  expect(accepted).toEqual(refused);
});

test('while nobody knows whether a save has worked, back asks before the edits are lost', async () => {
  const { host, isOpen } = await open();
  await host.answers({ path: SAVE, status: 500, text: '' });
  // Kept from before the spy. The implementation given with `Once` is used first, so the first
  // read is real and later ones answer -1.
  const { send } = DraftService.querySolutionList;
  // The list is read before the save, and then can't tell what became of it.
  vi.spyOn(DraftService.querySolutionList, 'send')
    .mockImplementation(async () => ({ code: -1 }))
    .mockImplementationOnce(send);
  await removeCeiling();
  await tap('保存选配');
  await tap('确定');
  await shows('网络异常，可能已提交成功，请先确认');
  await tap('返回');
  await tap('不需要');
  await eventually(() => expect(isOpen()).toBe(false));
});

test('a save that comes late does not close the editor over what was chosen since on a page above', async () => {
  const { isOpen } = await open();
  const { send } = solutionCalls.addSolutionVersion;
  const saves = pendingCalls<void>();
  // Only the first save is held back until `resolve`; the second one goes straight to the real
  // `send`.
  vi.spyOn(solutionCalls.addSolutionVersion, 'send').mockImplementationOnce(async (body) => {
    await saves.request();
    return send(body);
  });
  await removeCeiling();
  await tap('保存选配');
  await tap('确定');
  // The save must be on its way before the other page opens, or the test would not cover a late
  // answer.
  await eventually(() => expect(saves.args()).toHaveLength(1));
  NavigatorStack.currentNavigator()?.navigate('SoftSkuDetailPage');
  await saves.resolve(0);
  await shows('保存成功');
  // An edit made after the first save was sent, so that save doesn't contain it and the editor has
  // to stay open for it.
  editor.removeItem(
    itemsIn().filter(({ item }) => 'hardItemName' in item && item.hardItemName === '室内门')[0],
  );
  NavigatorStack.currentNavigator()?.goBack();
  // A page that has just come back takes no save yet.
  await eventually(() => {
    // Presses again on each attempt while the editor is open, since a single press could come too
    // early.
    if (isOpen()) for (const name of ['保存选配', '确定']) press(name);
    expect(isOpen()).toBe(false);
  });
  // One held save and one for the later edit: the repeated presses have sent no more.
  expect(await asked(SAVE)).toHaveLength(2);
});

test('leaving unsaved puts the pictures back, and a late redraw changes nothing', async () => {
  await open();
  // Taken before the pictures are touched, as the state that leaving must restore.
  const before = editing().spaceImageMap;
  const space = editing().data!.spaceDesignList![1];
  const sofa = space.optionalSoftResponseList![0];
  const records = new Map([[String(sofa.superKey), { furnitureSelected: { skuId: 1 } }]]);
  const { spaceImg } = VisualFurnitureMatchingService;
  const redraws = pendingCalls<Awaited<ReturnType<typeof spaceImg.send>>>();
  vi.spyOn(spaceImg, 'send').mockImplementation(redraws.request);
  editor.updateSpaceImage({ spaceDesignId: space.spaceDesignId!, imgs: ['redrawn'] });
  editor.addDrawOfflineSpace(space.spaceDesignId!);
  // Deliberately not awaited: the redraw is still pending when the editor closes, and it is
  // answered only after that.
  const late = redrawSpace(editor, space, records);

  await removeCeiling();
  await tap('返回');
  await tap('不需要');
  // Waits until the editor has let go of its data, so the answer below really arrives after
  // leaving.
  await eventually(() => expect(editing().data).toBeNull());
  await redraws.resolve(0, { code: 1, obj: { imgs: ['late'] } });
  await late;
  // Checks both traces of the redraw: the pictures are the earlier ones, and no room is left
  // waiting to be drawn.
  expect([editing().spaceImageMap, editing().needDrawRoomList]).toEqual([before, []]);
});

test('a mattress that no longer fits is marked, and stops both ways of saving', async () => {
  const { isOpen } = await open();
  const bed = itemsIn().find(({ item }) => item.itemType === ItemKind.bed)!;
  // Only the id and the size differ from the bed's default; the size is what the mattress no
  // longer fits.
  const furniture: SoftSku = { ...bed.item.furnitureDefault, skuId: 1, itemSize: '1200*2000' };
  editor.replaceItem({ ...bed, choice: { furniture } });
  await page.getByRole('tab', { name: '软装' }).click();
  await page.getByRole('tab', { name: '主卧' }).click();
  await shows('床垫尺寸与床不匹配，请更换');
  // Leaving can save as well, so both buttons must run into the same notice. The list of requests
  // stays empty and the page open.
  for (const button of ['保存选配', '返回']) {
    await tap(button);
    await shows('主卧 床垫尺寸与床不匹配，请更换后重新提交');
    await tap('我知道了');
  }
  expect([isOpen(), await asked(SAVE)]).toEqual([true, []]);
});

test('with a chosen product off the shelf, the soft tab says so, and save asks nothing', async () => {
  await open({}, '7300000000000000002', { ...owned, programId: 3043 });
  await page.getByRole('tab', { name: '软装' }).click();
  await expect.element(page.getByRole('alert')).toHaveTextContent('客厅 存在下架商品');
  await page.getByRole('tab', { name: '硬装' }).click();
  await removeCeiling();
  await tap('保存选配');
  // Waiting for the undo question gives a save question time to appear, so its absence below means
  // something.
  await tap('撤销操作');
  await shows('是否确定撤销');
  expect(document.body.textContent).not.toContain('是否确定保存');
});

test('the experience never saves, and leaves without asking', async () => {
  // Type 1 opens the page as the experience; the edit that follows would otherwise make back ask.
  const { isOpen } = await open({ decorateType: 1 });
  await removeCeiling();
  await tap('保存选配');
  await tap('继续体验');
  await tap('返回');
  await eventually(() => expect(isOpen()).toBe(false));
  expect(await asked(SAVE)).toEqual([]);
});
