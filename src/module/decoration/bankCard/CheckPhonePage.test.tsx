/*
 * Runs the last binding step in a browser against a simulated host and checks where the user ends
 * up. The route list is read again until it settles, because the move follows an asynchronous
 * answer.
 */
import { host, startHost } from '@sandbox/testing';
import { eventually } from '@sandbox/testing/eventually';
import { press } from '@sandbox/testing/mount';
import { openScreen } from '@sandbox/testing/openScreen';
import { expect, test } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import CheckPhonePage from './CheckPhonePage';

test('a bound card takes the place of the forms', async () => {
  await startHost();
  await host.answers({ path: '/bankCard/checkPhoneCode', answer: { code: 1 } });
  const routes = await openScreen(CheckPhonePage, {
    params: { mobile: '13800138001', cardNumber: '6222000000005678' },
    others: ['AddBankCardPage', 'MyBankPage'],
    isAbove: true,
  });
  await userEvent.fill(page.getByRole('textbox', { name: '手机验证码' }), '123456');
  press('下一步');
  // Compares the whole list, so a form left below MyBankPage would fail the test too.
  await eventually(() => expect(routes().map(({ routeName }) => routeName)).toEqual(['MyBankPage']));
});
