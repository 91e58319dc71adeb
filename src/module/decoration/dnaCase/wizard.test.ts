import { asked, host, startHost, told } from '@sandbox/testing';
import { eventually } from '@sandbox/testing/eventually';
import { Toast } from 'dovra-design';
import { PersistentUtils } from 'pre_box';
import { afterEach, beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { TypeCode } from '@/component/common/constants/TypeCode';
import { PageScope } from '@/component/page';
import { store } from '../store';
import { readChoices } from './actions/cachedChoices';
import { getSpaceDetailById, type SpaceDetailState } from './actions/schemeLoads';
import { CaseWizardState, runOf } from './CaseWizardState';
import { finishCombination } from './combination/combination';
import { type CommitState, submitOrder } from './commit/submitOrder';
import {
  furnitureAmount,
  optionsOf,
  softGroups,
  updateFurnitureSelectedStatus,
} from './furniture/softGroups';
import { onAddBagItemSelected, onCloseClick, onUpdateCallBack } from './hard/hardChoices';
import { type CaseListState, shareAction, takeScheme } from './list/listActions';
import { ActionDNACaseRouter } from './steps/ActionDNACaseRouter';
import type { WizardPage } from './steps/WizardPage';
import { VisualSelectCaseAction, type VisualState } from './visual/VisualSelectCaseAction';

const CREATE = '/programOrder/createOrder';
const [ALL_STEPS, FIXED_ROOMS, FIXED_FURNITURE, NO_EXTRAS] = [3031, 3035, 3037, 3038];

let opened: string[];
/** Each test is a visit of its own. */
let run: ReturnType<typeof runOf>;

function newPage() {
  const page = {
    run,
    scope: new PageScope(),
    refs: {},
    state: {},
    setState: (change: object) => Object.assign(page.state, change),
    props: {
      navigation: {
        navigate: (name: string) => opened.push(name),
        push: (name: string) => opened.push(name),
      },
    },
  };
  return page as unknown as WizardPage<CaseListState & CommitState & SpaceDetailState & VisualState>;
}

const next = (page = newPage()) => ActionDNACaseRouter.stepToNext(page, CaseWizardState.pageStep);

async function walk(programId: number) {
  opened = [];
  await takeScheme(newPage(), { programId });
  for (let step = 0; step < 3 && opened.at(-1) !== 'DNACommitPage'; step++) await next();
}

/** Takes the scheme with fixed rooms up to its hard step, with another sofa and an add-on package. */
async function chooseExtras() {
  await takeScheme(newPage(), { programId: FIXED_ROOMS });
  updateFurnitureSelectedStatus(1, optionsOf(softGroups(CaseWizardState.optionalSoftSpaceList)[0]));
  await next();
  const page = newPage();
  const { addBagDataSource = [], upgradesList = [] } = readChoices(page);
  onAddBagItemSelected(page, addBagDataSource[0]);
  return { page, upgradesList };
}

beforeEach(async () => {
  opened = [];
  await startHost({ bundle: 'decoration', user: 'partner' });
  const visit = store.open();
  onTestFinished(visit.close);
  run = runOf(visit.store);
  run.update({ customerHouseId: 7004 });
});

afterEach(() => void vi.restoreAllMocks());

test.each([
  [ALL_STEPS, ['SpaceCollocationPage', 'SelectFurniPage', 'SelectHardPage']],
  [FIXED_ROOMS, ['SelectFurniPage', 'SelectHardPage']],
  [FIXED_FURNITURE, ['SpaceCollocationPage', 'SelectHardPage']],
  [NO_EXTRAS, ['SpaceCollocationPage', 'SelectFurniPage']],
])('scheme %d leads through %j', async (programId, steps) => {
  await walk(programId);
  expect(opened).toEqual([...steps, 'DNACommitPage']);
});

test('checks that fail count as nothing offered', async () => {
  const checks = ['querySolutionExtraInfo', 'querySolutionStandardUpgrades', 'queryAddBagByProgramIds'];
  await host.answers(...checks.map((name) => ({ path: `/productprogram/${name}`, status: 500 })));
  await walk(FIXED_ROOMS);
  expect(opened).toEqual(['DNACommitPage']);
});

test('the total that the wizard adds up is the one that the service names', async () => {
  const { page, upgradesList } = await chooseExtras();
  for (const { type, upgradeItems = [] } of upgradesList) {
    for (const { name, skuInfos = [] } of upgradeItems) {
      const { skuId, discountUpgradeFee } = skuInfos[0];
      onUpdateCallBack(page, { type, skuId, selectSpuName: name, upgradeFee: discountUpgradeFee });
    }
  }
  onCloseClick(page, upgradesList[0], true);
  await next(page);

  const { price_case, price_update_patch, price_add_bag, optionalSoftSpaceList, standardDtos } =
    CaseWizardState;
  const parts = [price_case, furnitureAmount(optionalSoftSpaceList), price_update_patch, price_add_bag];
  expect(parts).not.toContain(0);
  expect(standardDtos).toHaveLength(upgradesList.length - 1);
  expect(CaseWizardState.contractAmount_step4).toBeCloseTo(parts.reduce((a, b) => a + b));
});

test('a second scheme carries nothing of an abandoned one', async () => {
  await next((await chooseExtras()).page);
  await walk(FIXED_FURNITURE);
  await submitOrder(newPage());
  expect(await asked(CREATE)).toMatchObject([
    {
      suitId: FIXED_FURNITURE,
      orderType: 9,
      replaceProductDtos: [],
      addBagList: [],
      standardDtos: [],
      userId: null,
    },
  ]);
});

test('the commit page orders what was chosen, once, however early and often it is pressed', async () => {
  const { page: hardPage } = await chooseExtras();
  await next(hardPage);
  const toast = vi.spyOn(Toast, 'info');
  const page = newPage();
  await host.answers({ path: CREATE, answer: { code: 2, ext: { msg: '库存不足' } } });
  await Promise.all([submitOrder(page), submitOrder(page)]);
  expect(toast.mock.calls.map(([text]) => text)).toEqual(['下单失败']);

  await submitOrder(page);
  await submitOrder(page);
  // The steps before it stay in the stack too.
  await ActionDNACaseRouter.stepToNext(hardPage, CaseWizardState.page_select_hard);
  await submitOrder(newPage());
  const order = {
    suitId: FIXED_ROOMS,
    addBagList: [{ skuCount: 1 }],
    replaceProductDtos: [{ roomId: 303501 }],
  };
  expect(await asked(CREATE)).toMatchObject([order, order]);
  expect(opened.slice(-5)).toEqual(['DNACommitPage', ...Array(4).fill('ChooseSuccess')]);
});

test('an order whose response is lost is found, and not sent again', async () => {
  await walk(FIXED_FURNITURE);
  await host.answers({ path: CREATE, status: 502, afterWork: true });
  const page = newPage();
  await submitOrder(page);
  await submitOrder(page);
  expect(CaseWizardState.createdOrder).toEqual({ orderId: 10013902 });
  expect(opened.slice(-2)).toEqual(['ChooseSuccess', 'ChooseSuccess']);
  expect(await asked(CREATE)).toHaveLength(1);
});

test('after a lost response the order that stands is shown, not what was chosen since then', async () => {
  const { page: hardPage } = await chooseExtras();
  await next(hardPage);
  const ordered = CaseWizardState.contractAmount_step4;
  await host.answers(
    { path: CREATE, status: 502, afterWork: true },
    { path: '/productprogram/getUserSpecificProgram', answer: { code: 1, obj: {} } },
  );
  await submitOrder(newPage());
  onAddBagItemSelected(hardPage, readChoices(hardPage).addBagDataSource![0]);
  await ActionDNACaseRouter.stepToNext(hardPage, CaseWizardState.page_select_hard);
  expect(CaseWizardState.contractAmount_step4).toBeLessThan(ordered!);

  const toast = vi.spyOn(Toast, 'info');
  const page = newPage();
  await submitOrder(page);
  expect(toast).toHaveBeenCalledWith(expect.stringContaining('之后的修改未包含在内'));
  expect([CaseWizardState.contractAmount_step4, opened.at(-1)]).toEqual([ordered, 'ChooseSuccess']);
  expect(page.state.addBagDataSource?.[0].selected).toBe(true);
  expect(await asked(CREATE)).toHaveLength(1);
});

test('a house that has its scheme starts no other road', async () => {
  await walk(FIXED_FURNITURE);
  await submitOrder(newPage());
  opened = [];
  const toast = vi.spyOn(Toast, 'info');
  await takeScheme(newPage(), { programId: ALL_STEPS });
  await finishCombination(newPage(), [{ spaceProgram: { programId: ALL_STEPS, roomId: 303101 } }]);
  expect(toast).toHaveBeenCalledTimes(2);
  expect(toast).toHaveBeenCalledWith(expect.stringContaining('暂不能选择方案'));
  expect(opened).toEqual([]);
});

test('the visual page has every room drawn that comes without a picture', async () => {
  const visualSpace = (roomId: number, visualImg?: string) => ({
    visualImg,
    optionalSoftResponseList: [{ roomId, furnitureList: [{ skuId: 1101050, parentSkuId: 0 }] }],
  });
  const arr = [visualSpace(303501, 'a.png'), visualSpace(303502, 'b.png'), visualSpace(303503)];
  PersistentUtils.saveCache(TypeCode.CACHE_VISUAL_DATA, { arr, programId: FIXED_ROOMS });
  const page = newPage();
  VisualSelectCaseAction.load(page);
  await expect.poll(() => page.state.visualSoftData?.[2].visualImg).toBeTruthy();
  await eventually(async () => {
    const rooms = (await asked('/visualFurnitureMatching/spaceImg')).map(({ roomId }) => roomId);
    expect(rooms.sort()).toEqual([303501, 303503]);
  });
});

test('a design that is left for another one still gets its own response', async () => {
  const pages = [newPage(), newPage()];
  await Promise.all([getSpaceDetailById(pages[0], 303101), getSpaceDetailById(pages[1], 303201)]);
  expect(pages.map(({ state }) => state.mSpaceDetailModel?.programName)).toEqual(['都市留白', '森林晨光']);
});

test('a shared link carries no token', async () => {
  shareAction(1, { buildingId: 510101, customerHouseId: 7004 });
  await expect.poll(() => JSON.stringify(told('share'))).toMatch(/customerHouseId=7004&accessToken=\\*"/);
  expect(JSON.stringify(told('share'))).not.toContain(host.token);
});
