/*
 * Tests which contracts a page is given to show, then walks through agreeing to a single PDF in a
 * browser. The second test makes the PDF fail to load first, to prove that the countdown and the
 * loaded file are both needed to unlock the button.
 */
import { startHost } from '@sandbox/testing';
import { eventually, shows } from '@sandbox/testing/eventually';
import { openScreen } from '@sandbox/testing/openScreen';
import { expect, onTestFinished, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { PayAction } from '../pay/PayAction';
import { type ContractSource, EContractAction } from './EContractAction';
import EContractPage from './EContractPage';

// The order wins over a PDF address, a textual index becomes a number, a contract without a path
// is dropped, and an empty address counts as none.
test.each<[ContractSource, unknown]>([
  [
    { orderId: '10012987', pdfUrl: 'ignored' },
    { hasMenu: true, showListMenu: true, activeIndex: 0 },
  ],
  [
    { orderId: 10012987, showMenu: 'false', infoIndex: '2' },
    { showListMenu: false, activeIndex: 2 },
  ],
  [{ orderId: 10013633, showMenu: true }, { hasMenu: false }],
  [{ orderId: 10014210 }, 'notGenerated'],
  [
    { contractList: [{ filePath: 'a' }, { typeName: 'b' }] },
    { contractList: [{ filePath: 'a' }], hasMenu: false },
  ],
  [{ pdfUrl: '' }, 'noContract'],
])('%j gives %j', async (source, expected) => {
  await startHost();
  // Both sides are wrapped in an array because `toMatchObject` does not accept a bare string such
  // as 'notGenerated'.
  expect([await EContractAction.loadContracts(source)]).toMatchObject([expected]);
});

test('a contract can be agreed to after five seconds, but not before it shows', async () => {
  await startHost();
  const [{ filePath: pdfUrl }] = await PayAction.getPayContract();
  const { fetch } = window;
  let isOnline = false;
  vi.spyOn(window, 'fetch').mockImplementation((input, init) =>
    isOnline || input !== pdfUrl ? fetch(input, init) : Promise.reject(new TypeError('offline')),
  );
  // Only `Date` is faked, so real timers go on ticking and the assertions can poll.
  vi.useFakeTimers({ toFake: ['Date'] });
  onTestFinished(() => {
    vi.useRealTimers();
    vi.restoreAllMocks();
  });
  const agreeBack = vi.fn();
  const openRoutes = await openScreen(EContractPage, {
    params: { pdfUrl, needAgree: true, agreeBack },
    isAbove: true,
  });
  await expect.element(page.getByRole('button', { name: /s后可同意/ })).toBeDisabled();
  await shows('合同加载失败');
  vi.setSystemTime(Date.now() + 5000);
  // The five seconds are over, but no contract has been shown yet.
  await expect.element(page.getByRole('button', { name: '同意', exact: true })).toBeDisabled();
  isOnline = true;
  await page.getByText('合同加载失败').click();
  await page.getByRole('button', { name: '同意', exact: true }).click();
  // One call, without arguments.
  expect(agreeBack.mock.calls).toEqual([[]]);
  await eventually(() => expect(openRoutes()).toHaveLength(1));
});
