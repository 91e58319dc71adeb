/*
 * Runs the design, draft and plan actions against the sandbox host and checks both the page state
 * and the requests that were asked. A plain object stands in for the page, and the helpers build
 * on each other: the plan list yields the house type, which opens the design choice, where a
 * solution is chosen and a room swapped. Each test starts its own host first, since the helpers
 * send requests at once.
 */
import '../models';
import { asked, startHost } from '@sandbox/testing';
import { eventually } from '@sandbox/testing/eventually';
import { Toast } from 'dovra-design';
import { expect, test, vi } from 'vitest';
import { ScreenUtil } from '@/component/basic/ScreenUtil';
import { sum } from '@/component/common/money/sum';
import { PageScope } from '@/component/page/PageScope';
import { store } from '../../store';
import { DecorateAction } from '../DecorateAction';
import { DecorateService } from '../DecorateService';
import { type PlanListState, SolutionDraftService } from '../SolutionDraftService';
import type { DraftContent } from '../types';
import type { DesignChoicePage } from './DesignChoicePage';
import { redrawWith } from './redrawSpace';

const orderId = 10013902;
const CREATE = '/programOrder/v5/createSolutionCraft';

/**
 * Applies state at once, unlike a real component. Each change replaces `page.state`, so tests must
 * read it from the page again and not keep an old reference.
 */
function pageWith<State>(state: State) {
  const page = {
    state,
    scope: new PageScope(),
    props: {},
    setState(change: unknown, then?: () => void) {
      page.state = { ...page.state, ...(typeof change === 'function' ? change(page.state) : change) };
      then?.();
    },
    updateLoadingStatus: vi.fn(),
    setCustomizedSolutionCount() {},
    hideAnimFun() {},
  };
  return page;
}

/**
 * Resolves through `done`, which runs only when a list is shown. If the load fails, the promise
 * stays open and the test times out.
 */
async function plansPage() {
  const page = pageWith<PlanListState>({
    params: { orderId: String(orderId) },
    queryType: 2,
    data: [],
    firstIn: true,
    showLoading: true,
    refreshing: false,
    indicator: {},
  });
  await new Promise<void>((done) => SolutionDraftService.queryUserHouseList(page, done));
  return page;
}

/** A solution is chosen, and its last room swapped twice. */
async function chosenDesign() {
  const { houseTypeId } = (await plansPage()).state.houseInfo!;
  const page = pageWith(
    DecorateAction.initParams({ orderId, houseTypeId, optType: 0 }),
  ) as unknown as DesignChoicePage;
  DecorateAction.loadSolutions(page);
  // `data` starts as null, so this waits for the offers before the first one is taken.
  await eventually(() => expect(page.state.data).not.toBeNull());
  const solution = page.state.data!.solutionEffectInfoList![0];
  DecorateAction.onSolutionSelectedAction(page, solution);
  await eventually(() => expect(page.state.solutionSelected).toBe(solution));
  // The first design in the sorted list is the room's own, and the next two are alternatives.
  const [own, first, second] = DecorateAction.sortSpaceDesignList(
    page,
    solution,
    page.state.spaceMarkList.at(-1)!,
  );
  // Both swaps name `own` as the design being replaced, so the second has to take the place of the
  // first.
  for (const design of [first, second]) DecorateAction.onSpaceDesignSelectedAction(page, design, own);
  // The first swap must leave no trace in the price: 100000 with an own design of 8000 and a
  // second of 9500 gives 101500.
  return { page, price: sum([solution.solutionPrice, -own.spaceDesignPrice!, second.spaceDesignPrice]) };
}

const readDraft = () =>
  new Promise<DraftContent | null>((resolve) => DecorateService.getSolutionDraftCache(orderId, resolve));

test('a room that was swapped twice is priced and stored once', async () => {
  await startHost({ user: 'partner' });
  // An earlier visit has left its draft on the phone.
  DecorateService.saveSolutionDraftCache(orderId, (await readDraft()) ?? {});
  const { page, price } = await chosenDesign();
  expect(DecorateAction.getSolutionSpaceDesignReplaceTotalPrice(page)).toBe(price);
  DecorateAction.saveSolutionDraft(page, true);
  // Saves again without waiting, to show that a repeated tap creates only one draft.
  DecorateAction.saveSolutionDraft(page, true);
  await eventually(() => expect(page.updateLoadingStatus).toHaveBeenCalledTimes(4));
  expect(await asked(CREATE)).toHaveLength(1);
  const stored = await readDraft();
  expect(stored).toMatchObject({ solutionTotalPrice: price, spaceReplaceCount: 1, process: 0.25 });
  // The order's stored draft of this solution had item changes, which stay.
  expect(stored?.customSelectItemCount).toBeGreaterThan(0);
  // The item changes come on top of the price of solution and rooms.
  expect(stored?.totalPrice).toBeGreaterThan(price);
  expect(await new Promise((resolve) => DecorateAction.hasSolutionSelectedChange(page, resolve))).toBe(false);
});

const READ = '/productprogram/v5/querySolutionDraft';

// The last column counts the create requests. A failed create was sent once, while a stored draft
// that can't be read, is missing from the answer or is cut off must stop the save before anything
// is sent.
test.each([
  [CREATE, { code: 2 }, 1],
  [READ, { code: 2 }, 0],
  [READ, { code: 1 }, 0],
  [READ, { code: 1, obj: { draftJsonStr: '{"solutionSel' } }, 0],
])('a failure of %s (%j) is shown, and replaces no draft', async (path, answer, saves) => {
  const host = await startHost({ user: 'partner' });
  const { page } = await chosenDesign();
  // Set only after the design is chosen, so that the preparation still gets normal answers.
  await host.answers({ path, answer });
  const info = vi.spyOn(Toast, 'info');
  DecorateAction.saveSolutionDraft(page, true);
  await eventually(() => expect(info).toHaveBeenLastCalledWith('保存数据异常，请稍后再试', 1000));
  expect(await asked(CREATE)).toHaveLength(saves);
  info.mockRestore();
});

test("the plan list finds its order's house, and keeps its rows when a reload fails", async () => {
  const host = await startHost({ user: 'partner' });
  const page = await plansPage();
  const { data, houseInfo } = page.state;
  expect([houseInfo?.orderId, data.length > 0]).toEqual([orderId, true]);
  await host.answers({ path: '/solutionVersion/querySolutionList', answer: { code: 2 } });
  // Set by hand as a pull to refresh would, so that false afterwards proves the failure reset it.
  page.setState({ refreshing: true });
  SolutionDraftService.queryDraftList(page, page.state.params);
  // The indicator stays at success because a list has already been shown.
  await eventually(() =>
    expect(page.state).toMatchObject({ refreshing: false, data, indicator: { status: 'success' } }),
  );
});

test('a room is drawn anew as wide as the screen, in its pixels', async () => {
  await startHost();
  // A fixed pixel width makes the expected request independent of the test's screen.
  vi.spyOn(ScreenUtil, 'dp2px').mockReturnValue(1125);
  const model = store.dispatch.decorateModel;
  await redrawWith(model, { spaceDesignId: 304201 }, { skuIdList: [1101021], replaceHardSkuIds: [] });
  expect(await asked('/visualFurnitureMatching/spaceImg')).toMatchObject([{ width: 1125 }]);
});
