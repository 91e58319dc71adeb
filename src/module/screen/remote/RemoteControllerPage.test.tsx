/*
 * Opens the remote control with one screen off, taps that screen and lets the reload report it as
 * on. The tap must not choose it, and the reload must not move the control away from the other
 * screen.
 */
import { startHost } from '@sandbox/testing';
import { hides, shows } from '@sandbox/testing/eventually';
import { openScreen } from '@sandbox/testing/openScreen';
import { test } from 'vitest';
import { page } from 'vitest/browser';
import RemoteControllerPage from './RemoteControllerPage';

test('the remote control stays with its screen when another one is switched on', async () => {
  const host = await startHost({ bundle: 'screen' });
  const screens = (facilityState: number) => ({
    path: '/userScreen/queryScreenList',
    answer: {
      code: 1,
      obj: {
        list: [
          { facilityId: 1, macId: 'a', facilityName: '卧室', bindState: 1, facilityState },
          { facilityId: 2, macId: 'b', facilityName: '客厅', bindState: 1, facilityState: 1 },
        ],
      },
    },
  });
  await host.answers(screens(0), screens(1));
  await openScreen(RemoteControllerPage);
  await page.getByText('卧室').click();
  await hides('离线');
  await page.getByRole('button', { name: '关闭' }).last().click();
  // Wait for the sheet to go, because its own entry would also satisfy the last check.
  await hides('请选择画屏设备');
  await shows('客厅');
});
