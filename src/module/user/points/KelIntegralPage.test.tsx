import { asked, host, startHost, told } from '@sandbox/testing';
import { eventually, hides, shows } from '@sandbox/testing/eventually';
import { mount } from '@sandbox/testing/mount';
import { openScreen } from '@sandbox/testing/openScreen';
import { OverlayHost } from 'dovra-design/core';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { recoverPages } from '@/component/page';
import KelIntegralPage from './KelIntegralPage';

const path = '/DovraMall/queryArtList';
const listing = (worksName: string) => ({
  path,
  answer: { code: 1, obj: { totalCount: 1, list: [{ worksId: 1, worksName, price: 16.9 }] } },
});

test.for(['', ', also when the balance was not there at first'])(
  "the day's first visit tells of its points once, and the other pages hear of them%s",
  async (late) => {
    await startHost({ bundle: 'user' });
    if (late) await host.answers({ path: '/my/kvb', status: 500 });
    mount(<OverlayHost />);
    await openScreen(KelIntegralPage);
    await shows('连续签到3天');
    expect(page.getByText(/Kel积分\+/).elements()).toHaveLength(1);
    expect(told('sendMessage')).toContainEqual(['KelIntegralRefresh', '{}']);
  },
);

test('a price section that fails keeps the artworks, and the next one replaces them', async () => {
  await startHost({ bundle: 'user' });
  await host.answers({ path: '/activityTask/queryUserSignInInfo', answer: { code: 1, obj: {} } });
  await host.answers(listing('春山'));
  mount(<OverlayHost />);
  await openScreen(KelIntegralPage);
  await shows('春山');

  await host.answers({ path, answer: { code: 0, ext: { msg: '商城繁忙' } } });
  await page.getByRole('tab').nth(0).click();
  await shows('商城繁忙');
  await shows('春山');

  await hides('商城繁忙');
  await host.answers(listing('秋水'));
  await page.getByRole('tab').nth(1).click();
  await shows('秋水');
  await hides('春山');
  await eventually(async () =>
    expect((await asked(path)).map(({ priceRangeList }) => priceRangeList)).toEqual([[], [1], [2]]),
  );
});

test('artworks that could not be loaded come with the next tap', async () => {
  await startHost({ bundle: 'user' });
  await host.answers({ path: '/activityTask/queryUserSignInInfo', answer: { code: 1, obj: {} } });
  await host.answers({ path, answer: { code: 0, ext: { msg: '商城繁忙' } } });
  mount(<OverlayHost />);
  await openScreen(KelIntegralPage);
  await shows('商城繁忙');
  await host.answers(listing('春山'));
  recoverPages();
  await shows('春山');
});
