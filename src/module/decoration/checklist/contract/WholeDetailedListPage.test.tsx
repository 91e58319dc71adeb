/*
 * Tests the confirmation and the consent of the signed checklist, first the pure choices and then
 * the whole page against a sandboxed host. A page test starts the host, replaces an answer where
 * it needs a failure, and works the page through its visible texts. It then checks what is on the
 * screen, which routes are left and which requests the host was asked. The tests count on a
 * replaced answer serving one request, after which the host answers normally again.
 */
import { asked, host, startHost, told } from '@sandbox/testing';
import { eventually, hides, shows } from '@sandbox/testing/eventually';
import { openScreen } from '@sandbox/testing/openScreen';
import { Toast } from 'dovra-design';
import { afterEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { confirmationLines, firstDialog, type Rights } from './confirmation';
import WholeDetailedListPage, { type WholeDetailedListParams } from './WholeDetailedListPage';

const RECORD = '/programOrder/v5/querySelectedDesign';
const CONFIRM = '/programOrder/v5/preConfirmSolution';
const CONSENT = '/programOrder/demandConfirmation';

afterEach(() => {
  // The spies on `Toast.info` would otherwise carry their calls into the next test.
  vi.restoreAllMocks();
});

const button = (name: string) => page.getByRole('button', { name, exact: true });
/**
 * `isAbove` opens the page on top of another one, so `routes()` has two entries while it is open
 * and one after it has left. The given params override the defaults.
 */
const open = (params: Partial<WholeDetailedListParams>) =>
  openScreen(WholeDetailedListPage, {
    isAbove: true,
    others: ['HomePage', 'WholeConfirmPage'],
    params: { orderId: 10013633, isNeedConfirm: true, ...params },
  });

/** Both bars ignore a press that follows another closely. */
const openDialog = (bar: string, text: string) =>
  eventually(async () => {
    // Presses the bar just while the dialog's button is absent, so a retry doesn't press again
    // behind an open dialog. The short timeout keeps one blocked click from using up the whole
    // wait.
    if (!button(text).query()) await button(bar).click({ timeout: 1000 });
    expect(button(text).query()).not.toBeNull();
  });

/**
 * Clicks the DOM element twice without waiting in between, so the second press lands before the
 * page has had time to close the dialog.
 */
async function pressTwice(name: string) {
  await expect.element(button(name)).toBeVisible();
  const element = button(name).element() as HTMLElement;
  element.click();
  element.click();
}

/**
 * 100 used out of 800 with a grade above 0, so rights are left. The rows below change one value at
 * a time; with 800 of 800 nothing is left and the plain confirmation opens.
 */
const unused = { gradeId: 2, upItemDeAmount: 100, upGradeCouponAmount: 800 };

test.each<[number, Rights, string]>([
  [1, unused, 'loan'],
  [0, unused, 'rights'],
  [0, { ...unused, gradeId: 0 }, 'confirm'],
  [0, { ...unused, upItemDeAmount: 800 }, 'confirm'],
  [0, { ...unused, upItemDeAmount: null }, 'confirm'],
])('containLoan %i and rights %j open the dialog "%s"', (containLoan, rights, dialog) => {
  expect(firstDialog(containLoan, rights)).toBe(dialog);
});

test('the longer text needs more than 90 days to the handover', () => {
  // Undefined turns into NaN and 90 isn't above 90, so both give two lines; 91 is the first whole
  // number to give three.
  expect([undefined, 90, 91].map((days) => confirmationLines(days).length)).toEqual([2, 2, 3]);
});

test('a response without a record is an error, not an empty list', async () => {
  await startHost();
  // The code reports success but the record is null. The message has to show in place of the list,
  // and pressing it has to load again.
  await host.answers({ path: RECORD, answer: { code: 1, obj: null, ext: { msg: '清单生成中' } } });
  await open({});
  await shows('清单生成中');
  await hides('确认方案清单');
  await page.getByText('清单生成中').click();
  await shows('全屋硬装清单');
});

test('from the home a lost confirmation says so, and a double press confirms and leaves once', async () => {
  const toast = vi.spyOn(Toast, 'info');
  await startHost();
  await host.answers({ path: CONFIRM, status: 500, text: '' });
  const routes = await open({ localFrom: 'HomePage' });
  await openDialog('确认方案清单', '确认方案');
  await button('确认方案').click();
  // Any text will do, since the empty 500 response brings no message of its own.
  await eventually(() => expect(toast).toHaveBeenCalledWith(expect.stringMatching(/./), 1000));
  await hides('我再想想');
  // The page is still open after the failure, so the user can try again.
  expect(routes()).toHaveLength(2);

  await openDialog('确认方案清单', '确认方案');
  await pressTwice('确认方案');
  await eventually(() => expect(routes()).toHaveLength(1));
  // One request from the failed attempt and one from the double press; a third would mean that the
  // second press got through.
  expect(await asked(CONFIRM)).toHaveLength(2);
  expect(told('hideTabBar')).toHaveLength(1);
});

test('from elsewhere the confirmation is left to its own page', async () => {
  await startHost();
  const routes = await open({});
  await openDialog('确认方案清单', '确认方案');
  await button('确认方案').click();
  await eventually(() =>
    expect(routes().at(-1)).toMatchObject({
      routeName: 'WholeConfirmPage',
      params: { phone: '13900139000' },
    }),
  );
  // Nothing was sent from here: the next page just gets the phone number along with the order.
  expect(await asked(CONFIRM)).toEqual([]);
});

test('a loan-only solution leads to the customer service instead', async () => {
  await startHost();
  await host.staff('Enter a loan-only solution', 10013633);
  await open({ localFrom: 'HomePage' });
  await openDialog('确认方案清单', '我知道了');
  await page.getByText('在线客服').click();
  await hides('贷款专用方案');
  expect(await asked(CONFIRM)).toEqual([]);
});

test('a declined consent frees the bar; an accepted one is sent once and keeps it disabled', async () => {
  const toast = vi.spyOn(Toast, 'info');
  const bar = '清单确认无误，我同意开工';
  await startHost({ user: 'landlord' });
  // The request itself succeeds, but `demandResult` is false, which has to count as a failure.
  await host.answers({ path: CONSENT, answer: { code: 1, obj: { demandResult: false } } });
  const routes = await open({ orderId: 10015005, isNeedConfirm: false });
  await openDialog(bar, '同意开工');
  await button('同意开工').click();
  await eventually(() => expect(toast).toHaveBeenCalledWith('确认失败,请稍后再试', 3000));
  await hides('稍后再说');

  await openDialog(bar, '同意开工');
  await pressTwice('同意开工');
  await shows('恭喜您已确认开工');
  // The declined consent and the accepted one; the double press added none.
  expect(await asked(CONSENT)).toHaveLength(2);
  // The bar stays on the page behind the success notice, but disabled.
  expect(page.getByText(bar).element().closest('[aria-disabled=true]')).not.toBeNull();
  await button('我知道了').click();
  await eventually(() => expect(routes()).toHaveLength(1));
});
