/*
 * Runs the wizard's screens against a test host and checks behaviour that spans several steps:
 * ordering, going back, choosing rooms and sending a demand. Each test gets a fresh visit from
 * beforeEach; start fills that visit's wizard values, and open shows a screen on the same store. A
 * test therefore calls start before open when the screen needs earlier choices.
 */
import { asked, host, startHost } from '@sandbox/testing';
import { eventually, hides, shows } from '@sandbox/testing/eventually';
import { openScreen } from '@sandbox/testing/openScreen';
import { Toast } from 'dovra-design';
import type { Route } from 'pre_box';
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { store } from '../store';
import { runOf, type WizardValues } from './CaseWizardState';
import { ActionServiceProgramOrder } from './commit/ActionServiceProgramOrder';
import DNACommitPage from './commit/DNACommitPage';
import DNADesignDemandStepOnePage from './demand/DNADesignDemandStepOnePage';
import DNACaseList from './list/DNACaseList';
import SpaceCollocationPage from './rooms/SpaceCollocationPage';
import SpaceReplacePage from './rooms/SpaceReplacePage';

/**
 * The exact match matters below: without it 设计1 would also find 设计10, 设计11 and 设计12.
 */
const button = (name: string) => page.getByRole('button', { name, exact: true });

/**
 * Looks the handler up at each press, since a screen may have replaced it since the last one.
 * Without a handler on the top route the press does nothing.
 */
function pressBack(routes: () => Route[]) {
  const backPressed = routes().at(-1)?.params?.backPressed as (() => void) | undefined;
  backPressed?.();
}

/** Each test is a visit of its own. */
let visit: ReturnType<typeof store.open>;
const start = (values: Partial<WizardValues>) => runOf(visit.store).update(values);
/**
 * visit.store comes after the spread, so it wins over a store given in the options.
 */
const open: typeof openScreen = (Screen, options) => openScreen(Screen, { ...options, store: visit.store });

beforeEach(async () => {
  await startHost({ user: 'partner' });
  visit = store.open();
  // Registered here so that the visit is closed after a failed test too.
  onTestFinished(visit.close);
});

test('the list stops offering a scheme once one is ordered', async () => {
  const caseModelInSelect = { programListModel: { programId: 3031, name: '都市留白' } };
  const params = { buildingId: 510101, customerHouseId: 7004, byReplace: true, caseModelInSelect };
  await open(DNACaseList, { params });
  await shows('选这个');
  start({ suitId: 3031 });
  // The order is placed through the service while the list is open, so the list has to notice it
  // without being reopened. The other scheme's name then shows that the list itself is still
  // there.
  await ActionServiceProgramOrder.createOrder(runOf(visit.store), { furniture: [] });
  await hides('选这个');
  await shows('森林晨光');
});

// The first press removes only the price details, and 换换空间 has to be there still; the second press
// removes that as well.
test('the back key closes the build-up of the price before it leaves the step', async () => {
  start({ caseDetailModel: { programId: 3031 } });
  const routes = await open(SpaceCollocationPage, { isAbove: true });
  await shows('种空间设计供选择');
  await button('明细').click();
  await shows('基础方案价格');
  pressBack(routes);
  await hides('基础方案价格');
  await shows('换换空间');
  pressBack(routes);
  await hides('换换空间');
});

test('going back waits for an order that is being placed', async () => {
  start({ suitId: 3031, customerHouseId: 7004 });
  // The delay keeps the order under way when back is pressed. Ending on ChooseSuccess shows that
  // the press did not take the user off before the answer came.
  await host.answers({ path: '/programOrder/createOrder', delay: 2000 });
  const others = ['SelectHardPage', 'ChooseSuccess'];
  const routes = await open(DNACommitPage, { isAbove: true, others });
  await button('确认提交').click();
  pressBack(routes);
  await eventually(() => expect(routes().at(-1)?.routeName).toBe('ChooseSuccess'));
});

test('a room with more designs than fit on the screen begins with the first', async () => {
  const optionalSpaceList = Array.from({ length: 12 }, (_, place) => ({ spaceUseName: `设计${place + 1}` }));
  await open(SpaceReplacePage, { params: { item: { spaceName: '客厅', optionalSpaceList } } });
  // A left edge below 0 would mean that the row overflows to the left and its first design is cut
  // off, as happens when a row that is too wide is centred.
  const left = () => button('设计1').element().getBoundingClientRect().left;
  await eventually(() => expect(left()).toBeGreaterThanOrEqual(0));
});

// Each row gives the title's ending, the host's answer, the expected toast and the route to end
// on. The lost response still counts as success, because the host has done the work.
test.for([
  ['is refused', { answer: { code: 0 } }, '提交失败,请稍后再试', undefined],
  [
    'is taken, but its response is lost',
    { afterWork: true, noAnswer: true },
    '提交成功',
    'DNADesignPreviewPage',
  ],
] as const)('a demand for a scheme that %s is sent once', async ([, answer, text, result]) => {
  const toast = vi.spyOn(Toast, 'info');
  onTestFinished(() => toast.mockRestore());
  await host.answers({ path: '/personalneed/commitDesignDemand', ...answer });
  const routes = await open(DNADesignDemandStepOnePage, {
    params: { orderId: 10013902 },
    others: ['DNADesignPreviewPage'],
  });
  await page.getByRole('checkbox').last().click();
  await page.getByRole('radio', { name: '品质型' }).click();
  await page.getByRole('radio', { name: '20-30万' }).click();
  // The double click is the point: two quick clicks must still lead to one toast and one request.
  await button('提交需求').dblClick();
  await eventually(() => expect(toast.mock.calls).toEqual([[text]]));
  // The refused demand has no target route, so only its toast and the request count are checked.
  if (result) await eventually(() => expect(routes().at(-1)?.routeName).toBe(result));
  expect(await asked('/personalneed/commitDesignDemand')).toHaveLength(1);
});
