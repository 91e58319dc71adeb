import type { ForcedAnswer } from '@sandbox/service';
import { asked, host, startHost } from '@sandbox/testing';
import { eventually, hides, shows } from '@sandbox/testing/eventually';
import { press } from '@sandbox/testing/mount';
import { openScreen } from '@sandbox/testing/openScreen';
import { Toast } from 'dovra-design';
import { expect, onTestFinished, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { recoverPages } from '@/component/page';
import { store } from '../store';
import LoanDetailPage from './detail/LoanDetailPage';
import LoanPage from './guide/LoanPage';
import { LoanAction } from './LoanAction';
import {
  checkApplication,
  constructLoanRateInfo,
  getSelectedLoanRateInfo,
  LoanFormData,
  monthlyPayment,
  setLoanableAmount,
} from './LoanFormData';
import LoanListPage from './LoanListPage';
import type { LoanTerm } from './LoanService';
import { listedLoans } from './loanStatuses';

const APPLY = '/productprogram/v529/createKelvraLoanOrder';
const field = (name: string) => page.getByRole('textbox', { name });

test.each([
  [100, 3, 3, '3.03'],
  [720, 2, 3.5, '32.10'],
  ['500.9', 1, 5, '43.75'],
  [6, 1, 3, '0.52'],
  [100, 0, 3, '0.00'],
  ['abc', 1, 3, '0.00'],
])('%s over %d years at %d costs %s a month', (amount, year, interestRate, payMoney) => {
  expect(monthlyPayment(amount, { year, interestRate })).toBe(payMoney);
});

test.each([
  [[1, 2, 3], 3],
  [[3, 2, 1], 1],
])('of the terms %j, with 3 marked by the service, %d is chosen', (years, chosen) => {
  constructLoanRateInfo(
    years.map((year) => ({ year, interestRate: 3, isSelected: year === 3 })),
    true,
  );
  expect(getSelectedLoanRateInfo()?.year).toBe(chosen);
});

test('only terms with their years and rate are offered', () => {
  const terms = [{ year: 1, interestRate: 3 }, { year: 2 }, { interestRate: 3 }];
  constructLoanRateInfo(terms as LoanTerm[], true);
  expect(LoanFormData.rateInfoList).toMatchObject([{ year: 1 }]);
});

test.each([
  ['', 500, '申请贷款的金额不能为0'],
  ['012', 500, '申请贷款的金额填写不正确'],
  ['12.345', 500, '申请贷款的金额填写不正确'],
  ['1e2', 500, '申请贷款的金额填写不正确'],
  ['501', 500, '您最多可申请500元，请重新输入'],
  ['500', 500, undefined],
  ['501', 0, undefined],
])('an application for %j of at most %d: %s', (loanAmount, unPayAmount, fault) => {
  Object.assign(LoanFormData, { applyer: ' ', applyerIdNum: ' ', loanAmount, unPayAmount });
  expect(checkApplication()).toBe(fault);
});

test.each([
  [[4, 1, 3], false, [1, 3], true],
  [[4, 1, 3], true, [1, 3, 4], false],
  [[6, 4], false, [6, 4], false],
])(
  'of the loans %j (cancelled ones asked for: %s) the list shows %j',
  (statuses, showsCancelled, shown, hasHidden) => {
    const list = listedLoans(
      statuses.map((loanStatus) => ({ loanId: loanStatus, loanStatus })),
      showsCancelled,
    );
    expect([list.rows.map(({ loanId }) => loanId), list.hasHidden]).toEqual([shown, hasHidden]);
  },
);

async function openForm(...answers: ForcedAnswer[]) {
  await startHost();
  await host.answers(...answers);
  Object.assign(LoanFormData, { unPayAmount: 0, loanAmount: 0 });
  await openScreen(LoanDetailPage, { params: { orderId: 10013633, loanId: '' }, store: store.current() });
}

async function fillIn() {
  await field('姓名').fill('沈知远');
  await field('身份证号').fill('330106198806121234');
  await field('申请金额').fill('72000');
}

async function fillForm() {
  await openForm();
  await shows('订单剩余应付金额');
  await shows('3.5%');
  await fillIn();
}

test.each([{ status: 500, text: '' }, { answer: { code: 1 } }])(
  'an accepted application whose record comes as %o never shows the form again',
  async (answer) => {
    await fillForm();
    await host.answers({ path: '/loan/queryLoanDetail', ...answer });
    press('提交申请');
    await shows('网络不好');
    expect(document.body.textContent).not.toContain('提交申请');
    await page.getByText('网络不好').click();
    await shows('银行人员近期会与您联系');
    expect(await asked(APPLY)).toMatchObject([
      { amount: '72000', loanYears: 1, bankId: 1, orderNum: 10013633 },
    ]);
  },
);

test('an emptied amount is refused, and shown again when a chosen term puts it back', async () => {
  await fillForm();
  await field('申请金额').clear();
  await page.getByText('申请年限').click();
  await page.getByRole('radio', { name: /^3年/ }).click();
  await expect.element(field('申请金额')).toHaveValue(String(LoanFormData.unPayAmount));
  await field('申请金额').clear();
  const toast = vi.spyOn(Toast, 'info');
  press('提交申请');
  expect(toast).toHaveBeenCalledWith('申请贷款的金额不能为0', 1000);
  expect(await asked(APPLY)).toEqual([]);
});

test('what the form could not load comes later, and leaves what was filled in meanwhile', async () => {
  const lost = { status: 500, text: '' };
  await openForm(
    { path: '/loan/getLoanBaseData', ...lost },
    { path: '/programOrder/v5/queryFamilyOrderPayInfo', ...lost },
  );
  await shows('预估年利率');
  expect(document.body.textContent).not.toMatch(/\d(%|年| 元)/);
  await fillIn();
  press('提交申请');
  await page.getByRole('radio', { name: /^3年/ }).click();
  recoverPages();
  await shows('订单剩余应付金额');
  await eventually(async () => {
    // The button ignores a second press for a while.
    if (!(await asked(APPLY)).length) press('提交申请');
    expect(await asked(APPLY)).toMatchObject([{ amount: '72000', loanYears: 3, bankId: 1 }]);
  });
});

test('an amount that was typed for another order is not asked for this one', async () => {
  await startHost();
  LoanFormData.loanAmount = '500';
  await openScreen(LoanDetailPage, { params: { orderId: 10013633 }, store: store.current() });
  await shows('订单剩余应付金额');
  await expect.element(field('申请金额')).toHaveValue(String(LoanFormData.unPayAmount));
});

test("another order's loan that a link opens above leaves the application as it is", async () => {
  await fillForm();
  const above = store.open();
  setLoanableAmount(500);
  constructLoanRateInfo([{ year: 1, interestRate: 9 }], true);
  await page.getByText('申请年限').click();
  await page.getByRole('radio', { name: /^3年/ }).click();
  press('提交申请');
  await shows('银行人员近期会与您联系');
  expect(await asked(APPLY)).toMatchObject([{ amount: '72000', loanYears: 3 }]);
  above.close();
});

test('the older path makes the same application', async () => {
  await fillForm();
  Object.assign(LoanFormData, { applyer: '沈知远', applyerIdNum: '330106198806121234' });
  const loanId = await LoanAction.submitLoan(10013633, { bankId: 1 });
  expect(await LoanAction.getLoanList(10013633)).toMatchObject([{ loanId, loanMoney: 72_000, year: 1 }]);
});

test('a cancelled loan can be applied for again', async () => {
  await fillForm();
  press('提交申请');
  await page.getByRole('button', { name: '取消申请' }).click();
  await page.getByRole('button', { name: '确认取消' }).click();
  await shows('取消原因：贷款资料不足');
  await page.getByRole('button', { name: '重新申请' }).click();
  await hides('取消原因');
  await expect.element(field('姓名')).toHaveValue('');
  await expect.element(field('申请金额')).toHaveValue(String(LoanFormData.unPayAmount));
});

test.each([
  ['list', LoanListPage],
  ['detail', LoanDetailPage],
])('the %s can be left when a link has opened it with a text as its callback', async (_, Screen) => {
  await startHost();
  const params: object = { orderId: 10013633, onBack: '1' };
  const routes = await openScreen<object>(Screen, { params, isAbove: true, store });
  press('返回');
  await eventually(() => expect(routes()).toHaveLength(1));
});

test("the loan's picture reaches below an iPhone's own bar", async () => {
  await startHost({ os: 'ios' });
  window.kelvraHost!.homeIndicatorHeight = 34;
  onTestFinished(() => {
    window.kelvraHost!.homeIndicatorHeight = 0;
  });
  await openScreen(LoanPage, { params: { orderId: 10013633 } });
  const picture = () => document.querySelector('[style*="loan_bg"]')?.getBoundingClientRect();
  await eventually(() => expect(picture()?.bottom).toBe(window.innerHeight));
});
