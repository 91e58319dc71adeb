import type { Browser, Page } from '@playwright/test';
import { launchProps } from '../../../sandbox/host/links';
import { startIdleHost } from '../firstPages';
import { expect, scene } from '../scene';

const SLOWDOWN = 4;
const LONGEST_TASK = 200;
const rounds = Number(process.env.ROUNDS ?? 3);

/** The link of each page, and a text that is on its first screen once the data has come. */
const pages: Record<string, [link: string, content: string]> = {
  checklist: ['rn://decoration/WholeDetailedListPage?orderId=10013633', '开关插座'],
  solution: ['rn://decoration/SolutionDetailPage?programId=3042&orderId=10013633', '森林晨光'],
  editor: ['rn://decoration/DecorateSelectionPage?programId=3042&orderId=10013633', '选配明细'],
  'rendered room': ['rn://decoration/VisualSelectPage?orderId=10013633&solutionId=3042', '方案总价'],
  'mall home': ['rn://mall/Home', '装饰画'],
  life: ['rn://life/NewHomeSun', '住满一年来交作业'],
};

/** Opens a page in a bundle that isn't running yet, and waits until nothing of it is left to render. */
async function open(tab: Page, link: string, content: string): Promise<void> {
  const name = link.split('/')[2]!;
  const props = launchProps('android', 100, { app_router: link });
  await tab.evaluate(([name, props]) => window.host.screen.openBundle?.(name as never, props as never), [
    name,
    props,
  ] as const);
  const root = tab.frameLocator(`iframe[name=${name}]`).locator('.root');
  await root.locator(':scope > *').first().waitFor({ state: 'attached' });
  await tab.evaluate(() => performance.mark('first render'));
  await expect(root).toContainText(content, { timeout: 60_000 });
  await tab.waitForTimeout(4000);
}

interface TraceEvent {
  name: string;
  pid: number;
  tid: number;
  /** Microseconds: the start, the length, and how much of it the thread had a processor. */
  ts: number;
  dur?: number;
  tdur?: number;
}

/**
 * The processor time of the longest task since the first render, in ms. Unlike its length it hardly depends on what
 * else the machine does. A debugger makes the browser compile scripts on the page's thread, so that doesn't count.
 */
function longestTask(events: TraceEvent[]): number {
  const start = events.find(({ name }) => name === 'first render');
  if (!start) throw new Error('The trace lacks the first render');
  const own = events.filter(({ pid, tid, ts }) => pid === start.pid && tid === start.tid && ts >= start.ts);
  const compiled = own.filter(({ name }) => /^v8\.compile/.test(name));
  const times = own
    .filter(({ name }) => name.endsWith('RunTask'))
    .map(({ ts, dur = 0, tdur = 0 }) =>
      compiled
        .filter((part) => part.ts >= ts && part.ts < ts + dur)
        .reduce((rest, part) => rest - (part.tdur ?? 0), tdur),
    );
  return Math.max(...times) / 1000;
}

async function measure(browser: Browser, world: string, link: string, content: string): Promise<number> {
  const tab = await browser.newPage();
  await startIdleHost(tab, world);
  await tab.waitForLoadState('networkidle');
  await browser.startTracing(tab, { categories: ['toplevel', 'blink.user_timing', 'devtools.timeline'] });
  await open(tab, link, content);
  const { traceEvents } = JSON.parse(String(await browser.stopTracing()));
  await tab.close();
  return Math.round(SLOWDOWN * longestTask(traceEvents));
}

scene(`no task of a page that opens takes over ${LONGEST_TASK} ms on a slow phone`, async ({ browser }) => {
  const longest: Record<string, number> = {};
  for (const [page, [link, content]] of Object.entries(pages)) {
    const times: number[] = [];
    for (let round = 0; round < rounds; round += 1) {
      times.push(await measure(browser, `heavy-${page}-${round}`, link, content));
    }
    // Other load on the machine only ever adds time.
    longest[page] = Math.min(...times);
  }
  console.table(longest);
  expect(Object.keys(longest).filter((page) => longest[page]! > LONGEST_TASK)).toEqual([]);
});
