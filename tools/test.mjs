/** Checks everything: types, style, tests beside the code, the builds, and the journeys through the built client. */
import { spawn } from 'node:child_process';
import { existsSync, mkdirSync, readFileSync, rmSync } from 'node:fs';
import { delimiter, join, resolve } from 'node:path';

const root = resolve(import.meta.dirname, '..');
const reports = join(root, '.cache', 'reports');
const unitReport = join(reports, 'tests.json');
const journeyReport = join(reports, 'journeys.json');

const env = {
  ...process.env,
  PATH: [join(root, 'node_modules', '.bin'), process.env.PATH].join(delimiter),
  PLAYWRIGHT_JSON_OUTPUT_FILE: journeyReport,
  ...(process.stdout.isTTY ? { FORCE_COLOR: '1' } : { NO_COLOR: '1' }),
};

let failedSteps = 0;

/** Prints what a step said only when it failed. Answers its last lines from `closing` on. */
async function step(name, command, closing) {
  const start = Date.now();
  const child = spawn(command, { cwd: root, env, shell: true, stdio: ['ignore', 'pipe', 'pipe'] });
  let output = '';
  for (const stream of [child.stdout, child.stderr]) {
    stream.setEncoding('utf8').on('data', (text) => {
      output += text;
    });
  }
  const code = await new Promise((done) => child.on('close', done));
  const seconds = `${((Date.now() - start) / 1000).toFixed(1)} s`.padStart(8);
  console.log(`${code === 0 ? 'ok    ' : 'FAILED'} ${seconds}  ${name}`);
  if (code !== 0) {
    failedSteps += 1;
    console.log(`\n${output}\n`);
  }
  return output.slice(output.search(closing));
}

/** How many tests passed, failed and were skipped, by a runner's own report. */
function count(file, read) {
  return existsSync(file) ? read(JSON.parse(readFileSync(file, 'utf8'))) : [0, 0, 0];
}

rmSync(reports, { recursive: true, force: true });
mkdirSync(reports, { recursive: true });

await Promise.all([
  step('types for the browser', 'tsc -p tsconfig.json'),
  step('types for the phone', 'tsc -p tsconfig.native.json'),
  step('style', 'biome check --error-on-warnings'),
  step('build for the browser', 'node tools/build.mjs'),
  step('bundles for Android and iOS', 'node tools/bundle.mjs'),
]);
// These two drive browsers against the clock, so nothing else runs beside them.
const closings = [
  await step(
    'tests beside the code',
    `vitest run --reporter=default --reporter=json --outputFile.json=${unitReport}`,
    /^.*Test Files /m,
  ),
  await step(
    'journeys',
    'playwright test -c tests/journeys --reporter=list,json',
    /^.*\d+ (failed|passed) /m,
  ),
];
console.log(`\n${closings.join('\n')}`);

const counts = [
  count(unitReport, (report) => [
    report.numPassedTests,
    report.numFailedTests,
    report.numPendingTests + report.numTodoTests,
  ]),
  count(journeyReport, ({ stats }) => [stats.expected, stats.unexpected + stats.flaky, stats.skipped]),
];
const [passed, failedTests, skipped] = [0, 1, 2].map((index) => counts[0][index] + counts[1][index]);
// A step can fail without a failed test: a wrong type, a file that does not load.
const failed = Math.max(failedTests, failedSteps);
console.log(`${passed} passed, ${failed} failed${skipped ? `, ${skipped} skipped` : ''}`);
process.exitCode = failed ? 1 : 0;
