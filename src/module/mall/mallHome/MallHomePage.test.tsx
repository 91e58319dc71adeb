/*
 * Opens the mall home while its request fails, and checks that the server's message is shown and
 * that tapping it brings the content.
 */
import { host, startHost } from '@sandbox/testing';
import { hides, shows } from '@sandbox/testing/eventually';
import { openScreen } from '@sandbox/testing/openScreen';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { store } from '../store';
import MallHomePage from './MallHomePage';

test('a home that could not be loaded says so, and not that there is nothing', async () => {
  await startHost({ bundle: 'mall' });
  await host.answers({ path: '/DovraMall/queryArtMall', answer: { code: 0, ext: { msg: '商城繁忙' } } });
  await openScreen(MallHomePage, { store });
  await shows('商城繁忙');
  // Checked after the message has appeared, since a page still blank would pass this too.
  expect(document.body.textContent).not.toContain('暂无数据');
  await page.getByText('商城繁忙').click();
  await hides('商城繁忙');
  await shows('查看全部艺术原作');
});
