import { asked, startHost, told } from '@sandbox/testing';
import { eventually, shows } from '@sandbox/testing/eventually';
import { mount } from '@sandbox/testing/mount';
import { openScreen } from '@sandbox/testing/openScreen';
import { pendingCalls } from '@sandbox/testing/pendingCalls';
import { OverlayHost } from 'dovra-design/core';
import { afterEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import type { Screen } from '../records';
import { DeviceService } from './DeviceService';
import ScreenDetailPage from './ScreenDetailPage';

afterEach(() => vi.restoreAllMocks());

/** The screen once `approved` of its two members have been approved. */
const screenWith = (approved: number): Screen => ({
  facilityId: 7101,
  macId: 'a',
  bindState: 1,
  bindUserVoList: [1, 2].map((id) => ({ userId: id, bindId: id, bindState: id <= approved ? 1 : 2 })),
});

test('a late response does not bring back a member’s approval', async () => {
  await startHost({ bundle: 'screen' });
  const screens = pendingCalls<Awaited<ReturnType<typeof DeviceService.queryUserDevice>>>();
  vi.spyOn(DeviceService, 'queryUserDevice').mockImplementation(screens.request);
  vi.spyOn(DeviceService, 'updateScreenAuthor').mockResolvedValue(undefined as never);
  await openScreen(ScreenDetailPage, { params: { screenInfo: screenWith(0) } });
  const waiting = page.getByText('通过审核', { exact: true });
  await waiting.first().click();
  await eventually(() => expect(screens.args()).toHaveLength(1));
  await waiting.last().click();
  await eventually(() => expect(screens.args()).toHaveLength(2));
  await screens.resolve(1, screenWith(2));
  await screens.resolve(0, screenWith(1));
  await expect.element(waiting).not.toBeInTheDocument();
});

test('an unbinding that got no response is looked up, and the screen not asked for any more', async () => {
  const host = await startHost({ bundle: 'screen' });
  const own = (await DeviceService.queryScreenList()).find((screen) => !screen.bindUserVoList?.length);
  await host.answers({ path: '/userScreen/deleteScreen', afterWork: true, noAnswer: true });
  mount(<OverlayHost />);
  await openScreen(ScreenDetailPage, { params: { screenInfo: own! } });
  await page.getByText('解除绑定').click();
  await page.getByText('确定').click();
  await shows('解绑成功');
  expect(await asked('/userScreen/deleteScreen')).toHaveLength(1);
  await eventually(() => expect(told('finish')).toHaveLength(1));
  expect(await asked('/userScreen/queryUserDevice')).toEqual([]);
});
