import { asked, host, startHost } from '@sandbox/testing';
import { eventually, shows } from '@sandbox/testing/eventually';
import { press } from '@sandbox/testing/mount';
import { openScreen } from '@sandbox/testing/openScreen';
import { afterEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { ask, Service, UrlDispatcher } from '@/services';
import { houseListCall } from '@/services/request/FetchData';
import { queryChildrenInfoList, startSolutionDownOrder } from './CharityService';
import { openPostedLink, projectAddress } from './projectLinks';
import WelfareSelectKidsPage from './WelfareSelectKidsPage';

const START = '/bidding/startSolutionDownOrder';

afterEach(() => vi.restoreAllMocks());

test('only a page of our own gets the token and may open links', async () => {
  await startHost();
  const push = vi.spyOn(UrlDispatcher, 'push').mockImplementation(() => {});
  const own = `${Service.hostweb}/charity`;
  const { origin } = new URL(own);
  expect(projectAddress(own, 'T')).toBe(`${own}?fromApp=true&accessToken=T`);
  expect(projectAddress(own, '')).toBe(`${own}?fromApp=true`);
  for (const url of ['https://other.example/', `${origin}@other.example/`, 'rn://decoration/X', 'null']) {
    expect(projectAddress(url, 'T')).not.toContain('accessToken');
    openPostedLink({ url, data: 'rn://decoration/OrderList' });
  }
  for (const data of ['', 'rn://decoration/A', 'rn://decoration/B?id=1'])
    openPostedLink({ url: origin, data });
  expect(push.mock.calls).toEqual([
    ['rn://decoration/A?isActivity=true'],
    ['rn://decoration/B?id=1&isActivity=true'],
  ]);
});

test('a selection survives searches, and is ordered once', async () => {
  await startHost({ user: 'new' });
  const routes = await openScreen(WelfareSelectKidsPage, {
    params: { solutionId: 3031 },
    others: ['CharitySubmitResultPage'],
  });
  const all = page.getByRole('checkbox', { name: '全选' });
  await page.getByRole('checkbox', { name: /星星/ }).click();
  await page.getByRole('textbox').fill('青溪镇');
  await all.click();
  await shows('已选3人');
  await page.getByRole('checkbox', { name: /小舟/ }).click();
  await expect.element(all).not.toBeChecked();
  press('清除');
  await expect.element(page.getByRole('checkbox', { name: /星星/ })).toBeChecked();

  await page.getByRole('button', { name: '提交' }).dblClick();
  await eventually(() =>
    expect(routes()).toMatchObject([{ routeName: 'CharitySubmitResultPage', params: { isSuccess: true } }]),
  );
  expect(await asked(START)).toMatchObject([{ solutionId: 3031, liveIdList: [4201, 4206] }]);
  expect((await ask(houseListCall, null)).houseList).toHaveLength(2);
  expect(await ask(queryChildrenInfoList, null)).toHaveLength(5);
  expect((await startSolutionDownOrder({ solutionId: 3031, liveIdList: [4201] })).code).toBe(0);
});

test('a refused order ends on the failure page', async () => {
  await startHost();
  await host.answers({ path: START, answer: { code: 0 } });
  const routes = await openScreen(WelfareSelectKidsPage, { others: ['CharitySubmitResultPage'] });
  await page.getByRole('checkbox', { name: '全选' }).click();
  press('提交');
  await eventually(() => expect(routes()[0].params).toMatchObject({ isSuccess: false }));
});

test('an order whose response was lost takes its children out of the list', async () => {
  await startHost({ user: 'new' });
  await host.answers({ path: START, noAnswer: true, afterWork: true });
  await openScreen(WelfareSelectKidsPage, { params: { solutionId: 3031 } });
  const star = page.getByRole('checkbox', { name: /星星/ });
  await star.click();
  press('提交');
  await eventually(() => expect(star.elements()).toEqual([]));
  expect(await asked(START)).toHaveLength(1);
});
