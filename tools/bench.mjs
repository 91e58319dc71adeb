/**
 * Measures the built client side by side with an empty page of the same toolkit and build: how long a bundle
 * takes from its address to its first page, and how evenly a list of 1,000 rows scrolls.
 */
import { readdirSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { chromium } from 'playwright-core';
import { build, preview } from 'vite';
import { findBrowser } from './findBrowser.mjs';

const root = resolve(import.meta.dirname, '..');
const rounds = 9;
const pages = {
  'empty page': 'tools/bench/index.html#empty',
  ...Object.fromEntries(
    readdirSync(join(root, 'src/module')).map((name) => [name, `sandbox/host/bundle.html#${name}`]),
  ),
};

const config = {
  root,
  configFile: join(root, 'vite.config.mts'),
  logLevel: 'error',
  build: {
    outDir: join(root, '.cache/bench'),
    rolldownOptions: { input: [join(root, 'tools/bench/index.html')] },
  },
};

const median = (values) => values.toSorted((a, b) => a - b)[values.length >> 1];

/** Milliseconds until the page shows something, and the script that it loaded for it. */
async function start(browser, url) {
  const context = await browser.newContext({ viewport: { width: 375, height: 812 } });
  const page = await context.newPage();
  await page.goto(url, { waitUntil: 'commit' });
  const result = await page.evaluate(
    () =>
      new Promise((done) => {
        const look = () => {
          if (!document.querySelector('.root')?.textContent.trim()) return requestAnimationFrame(look);
          const scripts = performance.getEntriesByType('resource').filter(({ name }) => name.endsWith('.js'));
          done({
            time: performance.now(),
            bytes: scripts.reduce((sum, script) => sum + script.decodedBodySize, 0),
          });
        };
        look();
      }),
  );
  await context.close();
  return result;
}

/** Lengths of the frames while the list runs from its first row to its last. */
async function scroll(browser, url) {
  const page = await browser.newPage({ viewport: { width: 375, height: 812 } });
  await page.goto(url);
  await page.getByText('第1行', { exact: true }).waitFor();
  const frames = await page.evaluate(async () => {
    const nextFrame = () => new Promise(requestAnimationFrame);
    const list = [...document.querySelectorAll('.root *')].find(
      (part) => getComputedStyle(part).overflowY === 'auto',
    );
    const lengths = [];
    let last = await nextFrame();
    while (!document.body.textContent.includes('第1000行')) {
      list.scrollTop += 100;
      const now = await nextFrame();
      lengths.push(now - last);
      last = now;
    }
    return lengths;
  });
  await page.close();
  return frames;
}

await build(config);
const server = await preview({ ...config, preview: { port: 0, host: '127.0.0.1' } });
const address = server.resolvedUrls.local[0];
const browser = await chromium.launch({ executablePath: findBrowser() });

const starts = Object.fromEntries(Object.keys(pages).map((name) => [name, []]));
for (let round = 0; round < rounds; round += 1) {
  for (const [name, path] of Object.entries(pages)) starts[name].push(await start(browser, address + path));
}
const empty = median(starts['empty page'].map(({ time }) => time));
console.table(
  Object.fromEntries(
    Object.entries(starts).map(([name, results]) => {
      const time = median(results.map(({ time }) => time));
      return [
        name,
        {
          'start (ms)': Math.round(time),
          'times the empty page': Number((time / empty).toFixed(2)),
          'script (KB)': Math.round(results[0].bytes / 1024),
        },
      ];
    }),
  ),
);

const frames = await scroll(browser, `${address}tools/bench/index.html#rows`);
console.table({
  'list of 1,000 rows': {
    frames: frames.length,
    'over 16.7 ms': frames.filter((length) => length > 17).length,
    'over 50 ms': frames.filter((length) => length > 50).length,
    'longest (ms)': Math.round(Math.max(...frames)),
  },
});

await browser.close();
await server.close();
