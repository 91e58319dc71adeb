import { asked, host, startHost } from '@sandbox/testing';
import { eventually, shows } from '@sandbox/testing/eventually';
import { openScreen } from '@sandbox/testing/openScreen';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { store } from '../../store';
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
