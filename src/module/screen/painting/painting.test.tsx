/*
 * Checks buying and pushing a painting at two levels. Tables drive pushOffer and pollOrder
 * directly, the poll on a fake clock with scripted responses; the later tests open the details
 * page against the sandbox host and press its buttons. Those page tests steer the outcome by
 * mocking GalleryService or the host's answers, then look at the page and at what host and service
 * were asked.
 */
import { asked, host, startHost, told } from '@sandbox/testing';
import { eventually, hides, shows } from '@sandbox/testing/eventually';
import { openScreen } from '@sandbox/testing/openScreen';
import { pendingCalls } from '@sandbox/testing/pendingCalls';
import { NavigatorStack } from 'pre_box';
import { afterEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { GalleryService } from '../service/GalleryService';
import PaintingDetailsPage from './PaintingDetailsPage';
import { pollOrder } from './pollOrder';
import { pushOffer } from './pushOffer';

// The order polls switch to fake timers and several tests spy on GalleryService; either one left
// in place would carry over into the next test.
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

// A row without a fifth entry expects undefined, that is, no push control. The rows with sellState
// 2 show that ownership is looked at before the sale state: an owner may still push, anyone else
// gets nothing.
test.for<[hasScreens: boolean, artType: number, sellState: number, isOwned: boolean, string?]>([
  [false, 0, 0, false, 'bind'],
  [true, 0, 1, false, 'push'],
  [true, 0, 0, false],
  [true, 1, 1, false, 'pay'],
  [true, 1, 2, true, 'push'],
  [true, 1, 2, false],
  [true, 2, 1, true],
])('screens %s, type %s, sale %s, owned %s', ([hasScreens, artType, sellState, isOwned, offer]) => {
  expect(pushOffer({ artId: 1, artName: '晨光', artType, sellState }, { hasScreens, isOwned })).toBe(offer);
});

// Each response pairs an outcome with its delay in milliseconds. In the first row the query at
// 2000 fails only at 7000, while the one at 4000 is paid at once, so the late failure goes
// unreported. In the third, the query at 2000 is answered at 11000, after the limit at 8000 has
// reported 'failed', and "paid" still follows. Four queries are the ticks at 2000, 4000, 6000 and
// 8000.
test.for<
  [
    string,
    [isPaid: boolean | 'fails', after: number][],
    results: string[],
    queries: number,
    hasFailed?: boolean,
  ]
>([
  [
    'an old query fails after the paid one',
    [
      ['fails', 5000],
      [true, 0],
    ],
    ['paid'],
    2,
  ],
  [
    'a failure does not end the poll',
    [
      ['fails', 0],
      [true, 0],
    ],
    ['failed', 'paid'],
    2,
  ],
  ['a paid response after the end still counts', [[true, 9000]], ['failed', 'paid'], 4],
  ['the time runs out', [], ['failed'], 4],
  ['a payment that failed is asked for once', [], ['failed'], 1, true],
  ['a payment that the host takes for failed has arrived', [[true, 0]], ['paid'], 1, true],
])('order poll: %s', async ([, responses, results, queries, hasFailed]) => {
  // Must come before the poll starts, so that its interval, its limit and the delays of the
  // responses run on one fake clock.
  vi.useFakeTimers();
  const query = vi.spyOn(GalleryService, 'isOrderPaid').mockImplementation(() => {
    // Once the scripted responses are used up, each further query is answered at once with "not
    // paid".
    const [isPaid, after] = responses.shift() ?? [false, 0];
    return new Promise((resolve, reject) =>
      setTimeout(() => (isPaid === 'fails' ? reject() : resolve(isPaid)), after),
    );
  });
  const reported: string[] = [];
  pollOrder(1, (result) => reported.push(result), vi.fn(), hasFailed);
  // The async variant lets promises settle between timers, and 30 seconds outlast both the limit
  // and the slowest response.
  await vi.advanceTimersByTimeAsync(30_000);
  expect(reported).toEqual(results);
  expect(query).toHaveBeenCalledTimes(queries);
});

test('paying again finds that the order was paid, and charges nothing', async () => {
  await startHost({ bundle: 'screen', user: 'family' });
  const query = vi.spyOn(GalleryService, 'isOrderPaid').mockRejectedValue(new Error('unreachable'));
  await openScreen(PaintingDetailsPage, { params: { artId: 6102 } });
  await page.getByRole('button', { name: '购买', exact: true }).click();
  await page.getByRole('button', { name: /^￥12\s+支付$/ }).click();
  await shows('支付遇到问题');
  // Only the button's own query gets through, not those of the poll.
  query.mockResolvedValueOnce(true);
  // A direct DOM click is dispatched synchronously, leaving no wait in which a tick of the poll
  // could take the single mocked answer.
  (page.getByRole('button', { name: '重新支付' }).element() as HTMLElement).click();
  await shows('恭喜您，支付成功');
  // One cashier and one order in all: the second press settled the first order instead of making
  // another.
  expect(told('payOnline')).toHaveLength(1);
  expect(await asked('/artGallery/createArtOrder')).toHaveLength(1);
  // A poll outlives its page, and must not reach into the next test.
  query.mockResolvedValue(true);
  // Opening the page and payAgain account for two loads; a further one comes from the end of the
  // poll, which has then cleared its timers.
  await eventually(async () =>
    expect((await asked('/artGallery/queryScreenSimple')).length).toBeGreaterThan(2),
  );
});

test('an order that is made after its page has closed opens no cashier', async () => {
  await startHost({ bundle: 'screen', user: 'family' });
  // Holds the order back until going back has left a single route, so its answer comes when the
  // page is gone.
  const orders = pendingCalls<number>();
  vi.spyOn(GalleryService, 'createArtOrder').mockImplementation(orders.request as never);
  const routes = await openScreen(PaintingDetailsPage, { params: { artId: 6102 }, isAbove: true });
  await page.getByRole('button', { name: '购买', exact: true }).click();
  await page.getByRole('button', { name: /^￥12\s+支付$/ }).click();
  NavigatorStack.currentNavigator()?.goBack();
  await eventually(() => expect(routes()).toHaveLength(1));
  await orders.resolve(0, 1);
  expect(told('payOnline')).toEqual([]);
});

test('a late "paid" takes the pay sheet away', async () => {
  await startHost({ bundle: 'screen', user: 'family' });
  let respond = (_isPaid: boolean) => {};
  const late = new Promise<boolean>((resolve) => {
    respond = resolve;
  });
  // The first query of the poll stays open while later ones are rejected, which reports 'failed'
  // and brings up the retry button. The query of payAgain is rejected too, so the pay sheet opens
  // again, and only then is the first query answered.
  vi.spyOn(GalleryService, 'isOrderPaid')
    .mockReturnValueOnce(late)
    .mockRejectedValue(new Error('unreachable'));
  await openScreen(PaintingDetailsPage, { params: { artId: 6102 } });
  await page.getByRole('button', { name: '购买', exact: true }).click();
  await page.getByRole('button', { name: /^￥12\s+支付$/ }).click();
  await page.getByRole('button', { name: '重新支付' }).click();
  await shows('需要安装微信客户端');
  respond(true);
  await hides('需要安装微信客户端');
  await shows('恭喜您，支付成功');
});

test('a list of screens that failed is asked for again, not taken for empty', async () => {
  await startHost({ bundle: 'screen', user: 'family' });
  await host.answers({ path: '/userScreen/queryScreenList', status: 500 });
  await openScreen(PaintingDetailsPage, { params: { artId: 6101 } });
  await page.getByRole('button', { name: '推送画屏' }).click();
  // A push that names a screen proves that a list was fetched after the failure; an empty list
  // would have had no screen to name.
  await eventually(async () =>
    expect(await asked('/userScreen/pushScreen')).toMatchObject([{ macIdList: ['A4:7B:9D:20:5E:01'] }]),
  );
});
