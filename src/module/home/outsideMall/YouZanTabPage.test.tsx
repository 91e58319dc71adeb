/*
 * Drives the shop tab in a real browser page, with a simulated host behind it. The tests play the
 * shop by sending window messages that carry the frame's own source and origin, and play the app
 * by sending host actions or changing the user. Results are read from the frame's address, from
 * the identity of the frame element and from the calls the host was told. Opening waits for the
 * shop's own first report, so that the later page counts are exact.
 */
import { setting } from '@kelvra/platform';
import type { TestHostOptions } from '@sandbox/testing';
import { host, told } from '@sandbox/testing';
import { eventually } from '@sandbox/testing/eventually';
import { press } from '@sandbox/testing/mount';
import { openScreen } from '@sandbox/testing/openScreen';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { openPhone } from '../phone.testing';
import YouZanTabPage from './YouZanTabPage';

let shopHome: string;

/**
 * Looked up anew on each call, because a reset puts another iframe element in place of the old
 * one.
 */
const shop = () => document.querySelector('iframe')!;
const backButton = () => page.getByRole('button', { name: '返回' }).elements().length;

/** By default a guest's shop, which doesn't load once more for its customer. */
async function open(options: TestHostOptions = { user: 'none' }) {
  await openPhone(options);
  shopHome = setting('shopHome');
  // The shop's own first page reports its address once it runs; a later report would count as one more page.
  const firstReport = new Promise<void>((resolve) => {
    // Listens before the screen opens, or a quick first report would be missed and the wait would
    // not end.
    window.addEventListener('message', function listener({ data }) {
      if (data?.kelvraUrl !== shopHome) return;
      window.removeEventListener('message', listener);
      resolve();
    });
  });
  await openScreen(YouZanTabPage);
  await firstReport;
  // The frame's other listeners get the same message after this one.
  await new Promise(requestAnimationFrame);
  await eventually(() => expect(shop().src).toBe(shopHome));
}

/** What a page in the shop's frame tells the app. */
function say(data: unknown, origin = new URL(shopHome).origin) {
  // Source and origin are set by hand, since a dispatched event would otherwise carry neither;
  // passing another origin imitates a stranger.
  const source = shop().contentWindow;
  window.dispatchEvent(new MessageEvent('message', { source, origin, data }));
}
const goTo = (path: string) => say({ kelvraTitle: '', kelvraUrl: new URL(path, shopHome).href });

test('the way back leads page by page to the start of the shop', async () => {
  await open();
  expect(backButton()).toBe(0);
  // Two pages make two steps back: from /goods/2 to /goods/1, and from there to the start, where
  // the button disappears.
  goTo('/goods/1');
  goTo('/goods/2');
  await eventually(() => expect(backButton()).toBe(1));
  press('返回');
  await eventually(() => expect(shop().src).toBe(new URL('/goods/1', shopHome).href));
  press('返回');
  await eventually(() => expect(shop().src).toBe(shopHome));
  await eventually(() => expect(backButton()).toBe(0));
});

test('the shop shares its pages; nobody else does, and nothing that makes no sense', async () => {
  await open();
  const link = 'https://shop.example/1';
  const share = (response: unknown) => JSON.stringify({ type: 2, response });
  // The content is valid here, so only the foreign origin can be the reason that no share follows.
  say(share({ link }), 'https://elsewhere.example');
  for (const senseless of ['{"type":2', 'null', share('{"link'), share({ title: '没有链接' }), share(null)])
    say(senseless);
  // The response may be a JSON string, as here, or a plain object, as in the next message; both
  // must lead to a share.
  say(share(JSON.stringify({ link, title: '沙发', desc: '云感', imgurl: 'b' })));
  // With both image fields present img_url wins, so the expected url is 'a'; the missing title and
  // text become empty strings.
  say(share({ link, img_url: 'a', imgurl: 'b' }));
  // Exactly two shares also proves that the messages sent before them led to none.
  await eventually(() => expect(told('share')).toHaveLength(2));
  expect(told('share').map(([place, json]) => [place, JSON.parse(json as string)])).toEqual([
    [1, { mUrl: link, shareContent: { title: '沙发', desc: '云感', url: 'b' } }],
    [1, { mUrl: link, shareContent: { title: '', desc: '', url: 'a' } }],
  ]);
});

test('who does not log in for the shop finds its start again, who does stays', async () => {
  await open();
  const appear = () => host.send('action_home_bundle_appear');
  const first = shop();
  // The shop hasn't asked for a log-in yet, so appearing again must leave the frame alone.
  await appear();
  expect(shop()).toBe(first);
  say('{"type":1}');
  await appear();
  await eventually(() => expect(shop()).not.toBe(first));

  const second = shop();
  say('{"type":1}');
  // This time somebody logs in between the request and the return, which must keep the frame.
  await host.set({ user: 'new' });
  await eventually(() => expect(told('loginYouZan')).toEqual([['kelvra-1002']]));
  await appear();
  // Gives a wrong reset one frame to show up before the check that nothing changed.
  await new Promise(requestAnimationFrame);
  expect(shop()).toBe(second);
});

test('the shop knows the owner from the start, but a response for the previous user logs nobody in', async () => {
  await open({ user: 'owner' });
  await eventually(() => expect(told('loginYouZan')).toEqual([['kelvra-1001']]));
  const path = '/account/getYouzanOpenUserId';
  await host.answers({ path, answer: { code: 1, obj: { userId: 7 } }, delay: 1000, times: 1 });
  // Counted before the notice, so that the wait below ends only when the new request is really on
  // its way and the log-out falls in the middle of it.
  const asked = told('getBaseRequest').length;
  say('{"type":1}');
  await eventually(() => expect(told('getBaseRequest').length).toBeGreaterThan(asked));
  await host.send('action_user_logout');
  // Longer than the delay of 1000 ms, so the late response has arrived by the time of the check;
  // the one log-in left is that from the start.
  await new Promise((resolve) => setTimeout(resolve, 1200));
  expect(told('loginYouZan')).toHaveLength(1);
});
