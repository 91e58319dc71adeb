import '../models';
import { asked, host, startHost } from '@sandbox/testing';
import { eventually, shows } from '@sandbox/testing/eventually';
import { openScreen } from '@sandbox/testing/openScreen';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { recoverPages } from '@/component/page';
import { store } from '../../store';
import TaocanDnaListPage from './TaocanDnaListPage';
import TheThirdStepComponent from './TheThirdStepComponent';

const BOARD = '/homeCard/getProductBoard';
test('a tap on the loading view asks again for a first page that failed', async () => {
  await startHost();
  await host.answers({ path: BOARD, status: 500 });
  await openScreen(TheThirdStepComponent, { store });
  await eventually(async () => expect(await asked(BOARD)).toHaveLength(1));
  await page.getByLabelText('加载中').click();
  await shows('选这套');
});

test('the layout of the house comes with the next tap when its request has failed', async () => {
  await startHost();
  await host.answers({ path: '/homeCard/getHouseInfoByLayoutId', status: 500 });
  const params = { storeId: 1101, orderId: 10014210 };
  await openScreen(TaocanDnaListPage, { params, store });
  await shows('选这套');
  await eventually(() => {
    recoverPages();
    expect(store.getState().submitDesignDemandModel.layoutId).toBe(205);
  });
});
