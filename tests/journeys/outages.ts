/*
 * Visits the sample links while single requests fail, and expects no faults from any page. The
 * links are split into shards with a time limit that grows with their number. A last test gives
 * the visitor a screen that shows zero for a failed request, to prove that it notices.
 */
import { expect, test } from '@playwright/test';
import { LinkVisitor } from './LinkVisitor';
import { readLinks, SHARDS, titleOf, wanted } from './wantedLinks';

for (let shard = 0; shard < SHARDS; shard += 1) {
  const title = `pages bear that one request fails, ${shard + 1} of ${SHARDS}`;
  test(title, async ({ page, request }, { testId: world }) => {
    const { links } = await readLinks(request, world, shard);
    // Each link gets two minutes, so five links make a limit of eleven minutes.
    test.setTimeout(60_000 + links.length * 120_000);
    const visitor = await LinkVisitor.start(page, { world });
    for (const sample of links) {
      const name = titleOf(sample);
      expect.soft(await test.step(name, () => visitor.visitHalfFailing(sample)), name).toEqual([]);
    }
  });
}

test('the visit finds a page that shows 0 for what it could not load', async ({ page }, {
  testId: world,
}) => {
  test.skip(Boolean(wanted), 'Only some routes were asked for');
  // The screen starts with "0元" and puts "5元" there once /my/kvb succeeds. The answer to the other
  // request is never used, so its failure changes nothing on the page and must not appear among
  // the faults.
  const body = `
    const ask = (path) => fetch('/worlds/${world}/api' + path, { method: 'POST', body: '{}' });
    const show = (text) => {
      const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
      while (texts.nextNode()) if (texts.currentNode.data === '0元') texts.currentNode.data = text;
    };
    export default () => {
      ask('/dic/getKvbHelpDesc');
      ask('/my/kvb').then(({ ok }) => { if (ok) show('5元'); });
      return '0元';
    };`;
  await page.route('**/CityPick-*.js', (route) => route.fulfill({ contentType: 'text/javascript', body }));
  const visitor = await LinkVisitor.start(page, { world });
  expect(await visitor.visitHalfFailing({ link: 'rn://decoration/CityPick' })).toEqual([
    'shows "0元", without /my/kvb',
    'stays without "5元", without /my/kvb',
  ]);
});
