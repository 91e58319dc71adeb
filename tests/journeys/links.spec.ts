/*
 * Opens the sample links in shards, once with a working service and once with a failing one, and
 * expects an empty list of faults from the visitor for each link. A last test checks the visitor
 * itself: it swaps one screen's script for small faulty ones and compares the faults reported. The
 * world is the test's id, so the shards don't share data.
 */
import { expect, test } from '@playwright/test';
import type { ListedLink } from '../../sandbox/service/sampleLinks';
import { LinkVisitor } from './LinkVisitor';
import { readLinks, SHARDS, titleOf, wanted } from './wantedLinks';

/** One link for each route is opened without a session too, and without a network. */
const isFirst = (sample: ListedLink, all: ListedLink[]) =>
  all.find(({ link }) => link.split('?')[0] === sample.link.split('?')[0]) === sample;

/** The page about something else, for the first link of a route that has several. */
function coverOf(sample: ListedLink, all: ListedLink[]): ListedLink['link'] | undefined {
  // A missing user counts as the owner, so a link that names the owner and one that names nobody
  // fall into the same group.
  const pageOf = ({ link, user = 'owner', app }: ListedLink) => `${link.split('?')[0]} ${user} ${app}`;
  // With links ?id=1, ?id=2 and ?id=3 of one page, the first gets ?id=2 as its cover, and the
  // other two get none.
  const [first, second] = all.filter((other) => pageOf(other) === pageOf(sample));
  return first === sample ? second?.link : undefined;
}

// Each run takes another phone kind, which covers both at no cost.
for (const [service, os] of [
  ['up', 'android'],
  ['failing', 'ios'],
]) {
  for (let shard = 0; shard < SHARDS; shard += 1) {
    const title = `sample links open on ${os} with the service ${service}, ${shard + 1} of ${SHARDS}`;
    test(title, async ({ page, request }, { testId: world }) => {
      const { all, links } = await readLinks(request, world, shard);
      // The limit grows with the shard: ten links get 60 s plus 400 s.
      test.setTimeout(60_000 + links.length * 40_000);
      const visitor = await LinkVisitor.start(page, { world, os });
      for (const sample of links) {
        const name = titleOf(sample);
        const visit = () =>
          service === 'up'
            ? visitor.visit(sample, coverOf(sample, all), isFirst(sample, all))
            : visitor.visitFailing(sample, isFirst(sample, all) ? 'network' : 'service');
        // A soft check notes the faults of this link and lets the loop go on to the next.
        expect.soft(await test.step(name, visit), name).toEqual([]);
      }
    });
  }
}

test('the visit of a link finds each kind of fault', async ({ page }, { testId: world }) => {
  test.skip(Boolean(wanted), 'Only some routes were asked for');
  const visitor = await LinkVisitor.start(page, { world });
  // Playwright asks the newest matching route first, so each call replaces the screen set before.
  const showScreen = (body: string) =>
    page.route('**/CityPick-*.js', (route) => route.fulfill({ contentType: 'text/javascript', body }));
  const visitWithScreen = async (
    body: string,
    link: ListedLink['link'] = 'rn://decoration/CityPick',
    cover?: ListedLink['link'],
    isLoggedOut?: boolean,
  ) => {
    await showScreen(body);
    return (await visitor.visit({ link }, cover, isLoggedOut)).join('\n');
  };
  expect(await visitor.visit({ link: 'rn://decoration/Nowhere' })).toEqual(['update notice']);
  expect(await visitWithScreen('export default () => { throw new Error("in render") }')).toMatch(
    /^caught: Error: in render/,
  );
  // The rejection happens while the module loads, outside rendering, so it must be reported as
  // uncaught.
  expect(await visitWithScreen('Promise.reject(new Error("late")); export default () => "text"')).toMatch(
    /^uncaught: Error: late/,
  );
  // When opened with id b, this screen rewrites every text that starts with "house", also in the
  // page below. Going back to a then shows "house b", which is the fault expected.
  const touchesOthers = `export default ({ navigation }) => {
    const { id } = navigation.state.params;
    const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    while (texts.nextNode()) if (texts.currentNode.data.startsWith('house')) texts.currentNode.data = 'house ' + id;
    return 'house ' + id;
  }`;
  const [link, cover] = ['a', 'b'].map((id) => `rn://decoration/CityPick?id=${id}` as const);
  expect(await visitWithScreen(touchesOthers, link, cover)).toBe(`changed by ${cover}: without "house a"`);
  // Reads the token while rendering and never reacts to a later log-in, which gives two faults: no
  // log-in is asked for, and the text stays wrong after one.
  const ofOwner = `export default () => window.parent.host.token ? 'of the owner' : 'of nobody'`;
  expect((await visitWithScreen(ofOwner, link, undefined, true)).split('\n')).toEqual([
    'asks for no log-in when nobody is logged in: without "of the owner"',
    'recovers by half: without "of the owner" after the log-in, when nobody is logged in',
  ]);
  // Swallows a failed request without trying again, so "asked" stays even when the network is
  // back.
  const asksOnce = `export default () => {
    const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    fetch('/worlds/${world}/api/my/kvb', { method: 'POST', body: '{}' }).then(() => {
      while (texts.nextNode()) if (texts.currentNode.data === 'asked') texts.currentNode.data = 'answered';
    }, () => {});
    return 'asked';
  }`;
  await showScreen(asksOnce);
  expect(await visitor.visitFailing({ link }, 'network')).toEqual([
    'recovers by half: without "answered" when the network is back',
  ]);
  // Shortened just before the blank screen, so the visits above keep the visitor's usual limit.
  visitor.blankTimeout = 3_000;
  expect(await visitWithScreen('export default () => null')).toBe('blank page');
});
