/*
 * Opens the first page of each bundle and an empty page in turn, in a fresh browser page every
 * time, and compares their times. The figures are gathered per run, reduced to medians, printed as
 * a table and checked against the limit.
 */
import type { BundleName } from '@kelvra/platform';
import { firstPages, openFirstPage, startIdleHost } from '../firstPages';
import { expect, median, scene } from '../scene';

const rounds = Number(process.env.ROUNDS ?? 15);
/**
 * The empty page must come first, because the others in the round are divided by its time.
 */
const names = ['empty' as const, ...(Object.keys(firstPages) as BundleName[])];

scene('each bundle shows its first content within 2 times the empty page', async ({ browser }) => {
  const runs: { name: string; ms: number; ratio: number; bytes: number }[] = [];
  // In turns, and compared within a round, so that other load on the machine hits all pages alike.
  for (let round = 0; round < rounds; round += 1) {
    let emptyMs = 0;
    for (const name of names) {
      const page = await browser.newPage();
      await startIdleHost(page, `start-up-${round}`);
      // The host's own loading is over before the measured page opens.
      await page.waitForLoadState('networkidle');
      const { ms, bytes } = await openFirstPage(page, name);
      await page.close();
      if (name === 'empty') emptyMs = ms;
      runs.push({ name, ms, bytes, ratio: ms / emptyMs });
    }
  }

  const rows = names.map((name) => {
    // Takes the median of the ratios, not the ratio of the medians, so each run stays tied to its
    // own round.
    const of = (figure: 'ms' | 'ratio' | 'bytes') =>
      median(runs.filter((run) => run.name === name).map((run) => run[figure]));
    return {
      name,
      route: name === 'empty' ? '' : (firstPages[name].route ?? ''),
      ms: Math.round(of('ms')),
      timesEmpty: Number(of('ratio').toFixed(2)),
      scriptKB: Math.round(of('bytes') / 1024),
    };
  });
  console.table(rows);
  // Works on the rounded ratio, so 2.004 still passes, and a failure lists the names of the slow
  // bundles.
  expect(rows.filter(({ timesEmpty }) => timesEmpty > 2).map(({ name }) => name)).toEqual([]);
});
