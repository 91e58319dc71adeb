import type { BundleName } from '@kelvra/platform';
import { launchProps } from '../../../sandbox/host/links';
import { startIdleHost } from '../firstPages';
import { expect, scene } from '../scene';

const SLOWDOWN = 4;
const LONGEST_TASK = 200;
const rounds = Number(process.env.ROUNDS ?? 5);

/** The link of each page, and a text that is on its first screen once the data has come. */
const pages: Record<string, [link: string, content: string]> = {
  checklist: ['rn://decoration/WholeDetailedListPage?orderId=10013633', '开关插座'],
  solution: ['rn://decoration/SolutionDetailPage?programId=3042&orderId=10013633', '森林晨光'],
  editor: ['rn://decoration/DecorateSelectionPage?programId=3042&orderId=10013633', '选配明细'],
  'rendered room': ['rn://decoration/VisualSelectPage?orderId=10013633&solutionId=3042', '方案总价'],
  'mall home': ['rn://mall/Home', '装饰画'],
  life: ['rn://life/NewHomeSun', '住满一年来交作业'],
};

/** Runs in the host's page. */
async function open({ name, props, content }: { name: BundleName; props: object; content: string }) {
  const tasks: PerformanceEntry[] = [];
  new PerformanceObserver((list) => tasks.push(...list.getEntries())).observe({ type: 'longtask' });
  const start = performance.now();
  window.host.screen.openBundle?.(name, props as never);
  const root = () =>
    document
      .querySelector<HTMLIFrameElement>(`iframe[name=${name}]`)
      ?.contentDocument?.querySelector('.root');

  const when = async (isThere: () => unknown) => {
    while (!isThere()) {
      if (performance.now() - start > 60_000) throw new Error(`${name} never showed "${content}"`);
      await new Promise(requestAnimationFrame);
    }
    return performance.now();
  };
  // Until then scripts are evaluated, which the debugger that drives the browser slows down several times.
  const firstRender = await when(() => root()?.firstElementChild);
  const shown = await when(() => root()?.textContent?.includes(content));
  await new Promise((resolve) => setTimeout(resolve, 5000));
  const durations = tasks.flatMap(({ startTime, duration }) => (startTime >= firstRender ? duration : []));
  return { contentMs: Math.round(shown - start), longestTaskMs: Math.round(Math.max(0, ...durations)) };
}

scene(`no task of a page that opens takes over ${LONGEST_TASK} ms on a slow phone`, async ({ browser }) => {
  const rows = [];
  for (const [page, [link, content]] of Object.entries(pages)) {
    const runs: Awaited<ReturnType<typeof open>>[] = [];
    for (let round = 0; round < rounds; round += 1) {
      const tab = await browser.newPage();
      await startIdleHost(tab, `heavy-${page}-${round}`);
      await tab.waitForLoadState('networkidle');
      const session = await tab.context().newCDPSession(tab);
      await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
      const name = new URL(link.replace('rn:', 'http:')).hostname as BundleName;
      runs.push(
        await tab.evaluate(open, { name, props: launchProps('android', 100, { app_router: link }), content }),
      );
      await tab.close();
    }
    // Other load on the machine only ever adds time.
    const least = (figure: 'contentMs' | 'longestTaskMs') => Math.min(...runs.map((run) => run[figure]));
    rows.push({ page, contentMs: least('contentMs'), longestTaskMs: least('longestTaskMs') });
  }
  console.table(rows);
  expect(rows.filter(({ longestTaskMs }) => longestTaskMs > LONGEST_TASK).map(({ page }) => page)).toEqual(
    [],
  );
});
