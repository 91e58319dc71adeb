import '../models';
import { asked, startHost } from '@sandbox/testing';
import { shows } from '@sandbox/testing/eventually';
import { mount } from '@sandbox/testing/mount';
import { openScreen } from '@sandbox/testing/openScreen';
import { pendingCalls } from '@sandbox/testing/pendingCalls';
import { expect, onTestFinished, test, vi } from 'vitest';
import { store } from '../../store';
import { DemandHouseApi } from '../api/DemandApi';
import { GroupBookingAlert } from '../components/GroupBookingAlert';
import SubmitDesignDemandProcess from './SubmitDesignDemandProcess';

const { submitDesignDemandModel: root, theFirstStepModel: first } = store.dispatch;
test('the stores load once, also after an earlier visit', async () => {
  await startHost();
  root.updatePageIndicator({ status: 'success' });
  await openScreen(SubmitDesignDemandProcess, { params: { orderId: 10014210 }, store });
  await shows('Kelvra杭州旗舰体验馆');
  expect(await asked('/store/queryStoreListByToken')).toHaveLength(1);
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
