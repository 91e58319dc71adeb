import { asked, host, startHost } from '@sandbox/testing';
import { eventually, shows } from '@sandbox/testing/eventually';
import { mount } from '@sandbox/testing/mount';
import { openScreen } from '@sandbox/testing/openScreen';
import { OverlayHost } from 'dovra-design/core';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { recoverPages } from '@/component/page';
import { ask } from '@/services';
import { DnaVoteAction } from './DnaVoteAction';
import { DnaVoteService } from './DnaVoteService';
import PelmoDnaVotePage from './PelmoDnaVotePage';

const button = (name: string) => page.getByRole('button', { name, exact: true });

beforeEach(async () => {
  await startHost({ bundle: 'user' });
  mount(<OverlayHost />);
});
afterEach(() => vi.restoreAllMocks());

test('a vote counts once, on a loaded row too', () => {
  const designs = [{ id: 1 }, { id: 2, pollNum: 5, hasVote: true }];
  expect(DnaVoteAction.updateDnaListData(designs, '1')).toEqual([
    { id: 1, pollNum: 1, hasVote: true },
    designs[1],
  ]);
  expect(DnaVoteAction.updateDnaListData(designs, 2)).toEqual(designs);
});

test('a second vote is refused in the words of the service, and then shows as given', async () => {
  await openScreen(PelmoDnaVotePage);
  await expect.element(button('投票').first()).toBeVisible();
  await ask(DnaVoteService.doVote, { dnaId: 8001 });
  await button('投票').first().click();
  await shows('您已经为该作品投过票了');
  await eventually(() => expect(button('已投票').elements()).toHaveLength(1));
  await button('投票').first().click();
  await eventually(() => expect(button('已投票').elements()).toHaveLength(2));
  await eventually(async () => expect(await asked('/dnaVote/queryDnaVoteTopData')).toHaveLength(3));
});

test('the figures of the campaign show only once they are known', async () => {
  await host.answers({ path: '/dnaVote/queryDnaVoteTopData', status: 500 });
  await openScreen(PelmoDnaVotePage);
  await expect.element(button('投票').first()).toBeVisible();
  expect(document.body.textContent).not.toMatch(/0个|投票日期/);
  await eventually(() => {
    recoverPages();
    expect(document.body.textContent).toContain('投票日期：20');
  });
});

test('late cards take no medals in the ranking', async () => {
  const late = { code: 1, obj: { list: [{ id: 1, title: '迟到的作品' }], pages: 1 } };
  let respond = () => {};
  const cards = new Promise<typeof late>((resolve) => {
    respond = () => resolve(late);
  });
  vi.spyOn(DnaVoteService.queryVoteDnaList, 'send').mockReturnValue(cards);
  await openScreen(PelmoDnaVotePage);
  await page.getByRole('tab', { name: '当前排名' }).click();
  await expect.element(page.getByLabelText('第1名')).toBeVisible();
  respond();
  await host.serviceLog();
  expect(page.getByText('迟到的作品').query()).toBeNull();
  await expect.element(page.getByLabelText('第3名')).toBeVisible();
});
