import '../models';
import { asked, host, startHost } from '@sandbox/testing';
import { eventually, shows } from '@sandbox/testing/eventually';
import { mount, press, pressUnguarded } from '@sandbox/testing/mount';
import { openScreen } from '@sandbox/testing/openScreen';
import { pendingCalls } from '@sandbox/testing/pendingCalls';
import { Toast } from 'dovra-design';
import { expect, onTestFinished, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { recoverPages } from '@/component/page';
import { store } from '../../store';
import { DemandHouseApi, DemandLabelApi, DesignDemandApi } from '../api/DemandApi';
import { GroupBookingAlert } from '../components/GroupBookingAlert';
import TheThirdComplexStepComponent from '../rooms/TheThirdComplexStepComponent';
import SubmitDesignDemandProcess from './SubmitDesignDemandProcess';

const {
  submitDesignDemandModel: root,
  theFirstStepModel: first,
  thirdComplexStepModel: third,
} = store.dispatch;
test('the stores load once, also after an earlier visit', async () => {
  await startHost();
  root.updatePageIndicator({ status: 'success' });
  await openScreen(SubmitDesignDemandProcess, { params: { orderId: 10014210 }, store });
  await shows('Kelvra杭州旗舰体验馆');
  expect(await asked('/store/queryStoreListByToken')).toHaveLength(1);
});

test('the way to the packages asks for a store first', async () => {
  await startHost();
  const routes = await openScreen(SubmitDesignDemandProcess, {
    params: { orderId: 10014210 },
    store,
    others: ['TaocanDnaListPage'],
  });
  const tell = vi.spyOn(Toast, 'info');
  onTestFinished(() => tell.mockRestore());
  await shows('Kelvra杭州旗舰体验馆');
  pressUnguarded('下一步');
  expect(tell).toHaveBeenCalledWith('请先选择门店');
  await page.getByRole('radio', { name: /^Kelvra杭州旗舰体验馆/ }).click();
  press('下一步');
  await eventually(() => expect(routes().at(-1)?.params).toMatchObject({ storeId: 1101 }));
});

test("the rooms' pictures that could not be loaded come with the next tap", async () => {
  await startHost();
  const path = '/designDemand/queryRoomBackgroundImage';
  await host.answers({ path, status: 500, times: 2 });
  first.clearFirstStepModel();
  await root.loadProcess({ orderId: 10014210, storeId: 1101 });
  await openScreen(TheThirdComplexStepComponent, { store });
  await eventually(() => {
    recoverPages();
    expect(document.body.innerHTML).toMatch(/room\/modern-/);
  });
});

test('a room that was pressed on a page that has closed loads no cases', async () => {
  await startHost();
  await root.loadProcess({ orderId: 10014210, storeId: 1101 });
  third.setState({ allQuestions: [] });
  const { queryAllQuestionsLabels: questions } = DemandLabelApi;
  const slow = pendingCalls<Awaited<ReturnType<typeof questions.send>>>();
  vi.spyOn(questions, 'send').mockImplementation(slow.request);
  const loadCases = vi.spyOn(DesignDemandApi.getProductBoard, 'send');
  onTestFinished(() => void vi.restoreAllMocks());
  const routes = await openScreen(TheThirdComplexStepComponent, { store, isAbove: true });
  await page.getByText('客厅').first().click();
  await eventually(() => {
    press('返回');
    expect(routes()).toHaveLength(1);
  });
  await slow.resolve(0, { code: 1, obj: [] });
  expect(loadCases).not.toHaveBeenCalled();
});

test('only a change of the demand for its own order starts the wizard over', async () => {
  await startHost();
  await openScreen(SubmitDesignDemandProcess, { params: { orderId: 10014210, storeId: 1101 }, store });
  const status = () => store.getState().submitDesignDemandModel.pageIndicator.status;
  await eventually(() => expect(status()).toBe('success'));
  const statusAfter = async (orderId: number) => {
    await host.send('EMIT_REFRESH_SUBMIT_DESIGN', { orderId });
    // A reload begins with the next task.
    await new Promise((resolve) => setTimeout(resolve));
    return status();
  };
  expect(await statusAfter(10013633)).toBe('success');
  expect(await statusAfter(10014210)).toBe('loading');
});

test("a closed page's group booking does not stop the next order", async () => {
  const late = pendingCalls<{ code: number; obj: { groupBooking: boolean } }>();
  const call = DemandHouseApi.queryOrderGroupBookingByOrderid as { send: typeof late.request };
  const spy = vi.spyOn(call, 'send').mockImplementation(late.request);
  onTestFinished(() => spy.mockRestore());
  const isShown = () => store.getState().theFirstStepModel.showGroupBookingTip;
  const booked = { code: 1, obj: { groupBooking: true } };

  const { draw } = mount(<GroupBookingAlert backPress={() => {}} />, store);
  first.queryOrderGroupBookingByOrderid({ orderId: 1 });
  await late.resolve(0, booked);
  expect(isShown()).toBe(true);
  first.queryOrderGroupBookingByOrderid({ orderId: 1 });
  draw(null);
  await late.resolve(1, booked);
  expect(isShown()).toBe(false);
});
