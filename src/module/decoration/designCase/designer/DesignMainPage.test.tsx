/*
 * Opens the designer's page in a simulated host and checks what differs in a browser, and that a
 * failed load can be tried again.
 */
import { setting, webPage } from '@kelvra/platform';
import { startHost } from '@sandbox/testing';
import { shows } from '@sandbox/testing/eventually';
import { openScreen } from '@sandbox/testing/openScreen';
import { expect, onTestFinished, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { Service } from '@/services';
import { DesignerCardService } from '../../dnaCase/api/DesignerCardService';
import DesignMainPage from './DesignMainPage';

test("in a browser the designer's page can't be shared, and a work opens on the site", async () => {
  await startHost({ os: 'web' });
  Service.host = setting('apiHost');
  // Replaced by a stub, because a real change of address would take the browser away from the
  // running test.
  const setAddress = vi.spyOn(webPage, 'setAddress').mockReturnValue();
  await openScreen(DesignMainPage, { params: { designerId: 602 } });
  await shows('设计作品');
  expect(page.getByLabelText('分享').elements()).toEqual([]);
  await page.getByRole('button', { name: /-/ }).first().click();
  expect(setAddress).toHaveBeenCalledWith(expect.stringMatching(/\/dna\/detail\/\d+$/));
});

test('a tap on the failed page shows that the designer loads', async () => {
  await startHost();
  // Only the first request gets this answer, which carries no designer, so the page shows its
  // failure.
  const load = vi.spyOn(DesignerCardService.getDesignerDetailById, 'send').mockResolvedValueOnce({ code: 0 });
  // Restores the service even when an assertion below fails.
  onTestFinished(() => load.mockRestore());
  await openScreen(DesignMainPage, { params: { designerId: 602 } });
  await shows('网络不好');
  // A promise that never settles holds the page in its loading state, so the check can't come too
  // late.
  load.mockReturnValueOnce(new Promise(() => {}));
  await page.getByText('网络不好').click();
  await expect.element(page.getByLabelText('加载中')).toBeVisible();
});
