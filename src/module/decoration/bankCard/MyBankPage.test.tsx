/*
 * Checks that MyBankPage treats a failed house query as an error that can be retried, not as an
 * answer.
 */
import { host, startHost } from '@sandbox/testing';
import { hides, shows } from '@sandbox/testing/eventually';
import { openScreen } from '@sandbox/testing/openScreen';
import { expect, test } from 'vitest';
import { recoverPages } from '@/component/page';
import MyBankPage from './MyBankPage';

test('whether somebody may add a card is asked again at the next tap when that has failed', async () => {
  await startHost({ user: 'new' });
  await host.answers({ path: '/productprogram/queryUserHouseList', status: 500 });
  await openScreen(MyBankPage);
  await shows('网络不好');
  // Until the query succeeds, the page must offer neither the add button nor the notice for users
  // without an order.
  expect(document.body.textContent).not.toMatch(/添加|您需要先成为/);
  recoverPages();
  await shows('您需要先成为');
  await hides('网络不好');
});
