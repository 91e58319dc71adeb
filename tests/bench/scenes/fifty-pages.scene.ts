import type { BundleName } from '@kelvra/platform';
import type { ListedLink } from '../../../sandbox/service/sampleLinks';
import { expect, scene } from '../scene';

const PAGES = 50;

scene(`${PAGES} different pages leave nothing behind`, async ({ phone, bench, page }, { testId: world }) => {
  const samples: ListedLink[] = await (await page.request.get(`/worlds/${world}/links`)).json();
  const byRoute = new Map(
    samples
      .filter(({ link, user, app }) => !user && !app && !link.includes('{token}'))
      .map(({ link }) => [link.split('?')[0], link]),
  );
  const all = [...byRoute.values()].filter((link) => !link.startsWith('rn://home/'));
  const links = Array.from({ length: PAGES }, (_, index) => all[Math.floor((index * all.length) / PAGES)]);
  expect(new Set(links).size).toBe(PAGES);

  await phone.start();
  const left = await bench.leftAfter(3, async () => {
    for (const link of links) {
      const bundle = link.split('/')[2] as BundleName;
      await page.evaluate(
        ([bundle, app_router]) => window.host.screen.openBundle?.(bundle, { extra_int_rn: 100, app_router }),
        [bundle, link] as const,
      );
      await page.waitForFunction((bundle) => window.host.screen.isShowing?.(bundle), bundle);
      // Time to load and render.
      await page.waitForTimeout(600);
      await page.evaluate(() => window.host.screen.popToHome?.());
    }
  });
  expect(left.heapRatio).toBeLessThanOrEqual(1.2);
});
