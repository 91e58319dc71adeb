import { asked, host, startHost } from '@sandbox/testing';
import { eventually, hides, shows } from '@sandbox/testing/eventually';
import { mount } from '@sandbox/testing/mount';
import { openScreen } from '@sandbox/testing/openScreen';
import { OverlayHost } from 'dovra-design/core';
import { expect, onTestFinished, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { PageScope, refreshPages } from '@/component/page';
import { DecorateAction } from '../../decorate/DecorateAction';
import type { Space } from '../../decorate/types';
import { commitDemand } from '../../submitDesign/submitDemand';
import DecorateDesignPage from './DecorateDesignPage';
import { solutionChangeTips, spaceDesignPriceText } from './designRules';

const STORE = '/programOrder/v5/createSolutionCraft';
const tap = (name: string) => page.getByRole('button', { name, exact: true }).click();
const choose = (solution: string) => page.getByRole('group', { name: solution }).getByText('选这个').click();

test.each([
  [{ spaceDesignId: 1, spaceDesignPrice: 100 }, ''],
  [{ spaceDesignId: 2, spaceDesignPrice: 100 }, ''],
  [{ spaceDesignId: 2, spaceDesignPrice: 130.1 }, '+30.1元'],
  [{ spaceDesignId: 2, spaceDesignPrice: 1300 }, '+1200元'],
  [
    { spaceDesignId: 1, selected: { spaceDesignPrice: 200 }, defaultSpace: { spaceDesignPrice: 500 } },
    '-300元',
  ],
])('beside a default of 100, %o reads "%s"', (design, text) => {
  expect(spaceDesignPriceText(design, { spaceDesignId: 1, spaceDesignPrice: 100 })).toBe(text);
});

const off = (spaceUsageName: string) => ({ spaceUsageName, compareStatus: 1 });
const moved = (spaceUsageName: string, message: number) => ({ spaceUsageName, compareStatus: 2, message });

test.each<[number, Space[], string | undefined]>([
  [1, [off('客厅')], '您选择的方案已下架，请重新选择'],
  [2, [off('客厅')], undefined],
  [0, [moved('客厅', 500)], undefined],
  [0, [off('客厅'), off('主卧')], '您上次选择的方案中 客厅 主卧 已下架，请重新选择客厅 主卧的设计方案'],
  [
    0,
    [off('客厅'), moved('主卧', 500), moved('厨房', -800)],
    '您选择的方案中  客厅 方案已下架， 主卧 厨房 价格发生变动，比之前低300元，请重新选择客厅的设计方案',
  ],
])('the notice for a solution of status %i with %o', (compareStatus, designs, text) => {
  const spaceDesignSelected = designs.map((selected) => ({ selected }));
  expect(solutionChangeTips({ solutionSelected: { compareStatus }, spaceDesignSelected })?.join('')).toBe(
    text,
  );
});

test('a submitted demand ends the offer to submit one', async () => {
  await startHost();
  await host.answers({ path: '/personalneed/queryStyleRecord', answer: { code: 1, obj: null } });
  await openScreen(DecorateDesignPage, { isAbove: true, params: { orderId: 10014210 } });
  await shows('提交设计需求');
  const scope = new PageScope();
  scope.attach();
  commitDemand(
    { navigation: { replace: () => undefined }, scope },
    { orderId: 10014210, dnaId: 8002, submitType: 0 },
  );
  await eventually(() => expect(document.body.textContent).not.toContain('提交设计需求'));
});

test.for([
  ['before', 0],
  ['while', 500],
] as const)('a choice whose rooms come %s a demand is submitted outlives that', async ([, delay]) => {
  await startHost();
  await host.answers({ path: '/personalneed/queryStyleRecord', answer: { code: 1, obj: null } });
  await openScreen(DecorateDesignPage, { params: { orderId: 10013633, optType: 1 } });
  await shows('提交设计需求');
  const other = page.getByRole('group').filter({ hasText: '选这个' }).first();
  const name = (await other.element()).getAttribute('aria-label')!;
  const isChosen = () => expect.element(page.getByRole('group', { name })).toHaveTextContent('已选');
  await host.answers({ path: '/productprogram/v545/queryRoomListBySolutionId', delay });
  await other.getByText('选这个').click();
  await tap('继续');
  if (!delay) await isChosen();
  await refreshPages();
  await eventually(async () => expect(await asked('/productprogram/v545/querySolutionList')).toHaveLength(2));
  await isChosen();
  await hides('提交设计需求');
  await isChosen();
});

test('a choice outlives the next try to learn whether there is a demand', async () => {
  await startHost();
  await host.answers({ path: '/personalneed/queryStyleRecord', status: 500 });
  await openScreen(DecorateDesignPage, { params: { orderId: 10013633, optType: 1 } });
  await shows('已选');
  await page.getByText('选这个').first().click();
  await tap('继续');
  const load = vi.spyOn(DecorateAction, 'loadSolutions');
  onTestFinished(() => load.mockRestore());
  await refreshPages();
  await shows('本户型的其他设计方案');
  expect(load).not.toHaveBeenCalled();
});

test('a choice with a swapped room outlives a failed save, and is stored at the price of the bar', async () => {
  await startHost({ user: 'partner' });
  mount(<OverlayHost />);
  const routes = await openScreen(DecorateDesignPage, { isAbove: true, params: { orderId: 10013902 } });
  // The order's stored draft, which has item changes, is chosen already.
  await shows('方案总价');
  await page.getByRole('tab', { name: '客厅' }).click();
  await choose('森林晨光');

  await host.answers({ path: STORE, status: 500, text: '' });
  await tap('确定');
  await Promise.all([shows('保存数据异常'), tap('好的')]);
  const text = document.body.textContent;
  await tap('返回');
  await tap('保存');
  await eventually(() => expect(routes()).toHaveLength(1));
  const draft = JSON.parse(String((await asked(STORE)).at(-1)?.draftJsonStr));
  expect(draft.spaceReplaceCount).toBe(1);
  expect(text).toContain(`方案总价${draft.totalPrice.toLocaleString('en')}元`);
});

test('a room that is swapped during a slow save is not lost on the way back', async () => {
  await startHost({ user: 'partner' });
  mount(<OverlayHost />);
  const routes = await openScreen(DecorateDesignPage, { isAbove: true, params: { orderId: 10013902 } });
  await shows('方案总价');
  await page.getByRole('tab', { name: '客厅' }).click();
  await choose('森林晨光');
  await host.answers({ path: STORE, delay: 1500 });
  await tap('确定');
  await tap('好的');
  // As on a page that is free again, because its save takes so long.
  (page.getByText('选这个').first().element() as HTMLElement).click();
  await eventually(async () => expect(await asked(STORE)).toHaveLength(1));
  await eventually(() => expect(page.getByLabelText('加载中').elements()).toEqual([]));
  await tap('返回');
  await shows('是否保存刚刚所做的修改');
  expect(routes()).toHaveLength(2);
});

test('a room that is swapped and swapped back loses its item changes, in the store as in the bar', async () => {
  await startHost({ user: 'owner' });
  mount(<OverlayHost />);
  await openScreen(DecorateDesignPage, { isAbove: true, params: { orderId: 10013633, optType: 1 } });
  const total = () => Number(/方案总价([\d.,]+)元/.exec(document.body.textContent)?.[1].replace(',', ''));
  await eventually(() => expect(total()).toBeGreaterThan(0));
  const before = total();
  await page.getByRole('tab', { name: '客厅' }).click();
  const own = page.getByRole('group').filter({ hasText: '已选' });
  const name = (await own.element()).getAttribute('aria-label')!;
  await page.getByText('选这个').first().click();
  await choose(name);
  await eventually(() => expect(total()).not.toBe(before));
  const after = total();

  await tap('返回');
  await shows('是否保存刚刚所做的修改');
  await tap('保存');
  await eventually(async () => expect(await asked(STORE)).toHaveLength(1));
  expect(JSON.parse(String((await asked(STORE))[0].draftJsonStr)).totalPrice).toBe(after);
});

test('the loan-only solution is confirmed, stored, and leads to the loan', async () => {
  await startHost({ user: 'owner' });
  const others = ['Other', 'AboutLoanPage', 'LoanDetailPage', 'LoanListPage'];
  const routes = await openScreen(DecorateDesignPage, {
    isAbove: true,
    others,
    params: { orderId: 10013633, optType: 1 },
  });
  await choose('轻松贷');
  await tap('确认');
  await eventually(() => expect(routes().at(-1)?.params).toMatchObject({ isFromScheme: true }));
  expect(await asked(STORE)).toHaveLength(1);
});
