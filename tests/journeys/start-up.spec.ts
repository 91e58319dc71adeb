/*
 * Adds up the scripts that a bundle needs for its first content, then opens that page with
 * uncounted scripts held back. The list comes from the build's manifest, so dist/web must have
 * been built before. Another test checks that the host's page pulls in no toolkit or shell file.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { BundleName } from '@kelvra/platform';
import firstScreens from '../../tools/firstScreens.json';
import { firstPages, openFirstPage, startIdleHost } from '../bench/firstPages';
import { expect, test } from './journey';

const BUDGET_KB = 700;

type Manifest = Record<string, { file: string; imports?: string[] }>;
/**
 * `test.info()` throws outside a running test, so this can't be called while the file loads.
 */
const built = (file: string) => readFileSync(join(test.info().config.rootDir, '../../dist/web', file));

/** The scripts that load with these sources, by the build's own import graph. */
function scriptsOf(sources: string[]): string[] {
  const manifest: Manifest = JSON.parse(built('.vite/manifest.json').toString());
  const chunks = new Set(sources);
  // A Set's loop also visits what is added during it, so imports of imports are followed, and
  // circular ones end because a known chunk isn't added again.
  for (const chunk of chunks) {
    if (!manifest[chunk]) throw new Error(`${chunk} is no lazily loaded file of the build`);
    for (const imported of manifest[chunk].imports ?? []) chunks.add(imported);
  }
  return [...chunks].map((chunk) => manifest[chunk].file);
}

test("the host's own page loads none of the bundles' libraries", () => {
  expect(scriptsOf(['index.html']).filter((file) => /toolkit|shell/.test(file))).toEqual([]);
});

for (const name of Object.keys(firstPages) as BundleName[]) {
  test(`${name} shows its first content with at most ${BUDGET_KB} KB of script`, async ({ page }) => {
    const files = [`${name}/index.ts`, firstScreens[name]];
    const scripts = scriptsOf(['bundle.html', ...files.map((file) => `../../src/module/${file}`)]);
    // A Buffer's length is in bytes, before any compression: the budget of 700 KB is 716,800 of
    // them.
    const sizes = scripts.map((script) => ({ script, kb: built(script).length / 1024 }));
    const total = sizes.reduce((sum, { kb }) => sum + kb, 0);
    const list = sizes.map(({ script, kb }) => `${kb.toFixed(0).padStart(4)} KB ${script}`).join('\n');
    expect(total, list).toBeLessThanOrEqual(BUDGET_KB);

    // Any other script never arrives, which shows that the count is complete.
    await startIdleHost(page, test.info().testId);
    await page.route('**/assets/*.js', (route) => {
      const request = route.request();
      const isCounted = scripts.some((script) => request.url().endsWith(script));
      if (isCounted || request.frame() === page.mainFrame()) void route.continue();
    });
    await openFirstPage(page, name);
  });
}
