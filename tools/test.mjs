/** Checks everything: types, style, the builds on phones, tests beside the code, and journeys through the built client. */
import { spawn } from 'node:child_process';
import { existsSync, mkdirSync, readFileSync, rmSync } from 'node:fs';
import { delimiter, join, resolve } from 'node:path';

const root = resolve(import.meta.dirname, '..');
const reports = join(root, '.cache', 'reports');
const unitReport = join(reports, 'tests.json');

const env = {
  ...process.env,
  PATH: [join(root, 'node_modules', '.bin'), process.env.PATH].join(delimiter),
  ...(process.stdout.isTTY ? { FORCE_COLOR: '1' } : { NO_COLOR: '1' }),
};

/** Shows what a step said only when it failed. */
async function step(name, command, variables) {
  const start = Date.now();
  const child = spawn(command, {
    cwd: root,
    env: { ...env, ...variables },
    shell: true,
    stdio: ['ignore', 'pipe', 'pipe'],
  });
  let output = '';
  for (const stream of [child.stdout, child.stderr]) {
    stream.setEncoding('utf8').on('data', (text) => {
      output += text;
    });
  }
  const code = await new Promise((done) => child.on('close', done));
  const seconds = `${((Date.now() - start) / 1000).toFixed(1)} s`.padStart(8);
  console.log(`${code === 0 ? 'ok    ' : 'FAILED'} ${seconds}  ${name}`);
  if (code !== 0) console.log(`\n${output}\n`);
  return { failed: code === 0 ? 0 : 1, output };
}

/** A test runner's numbers are those of its own report; it can also fail without a failed test. */
async function runner(name, command, report, read) {
  const { failed, output } = await step(name, command, { PLAYWRIGHT_JSON_OUTPUT_FILE: report });
  const counts = existsSync(report) ? read(JSON.parse(readFileSync(report, 'utf8'))) : {};
  return { passed: 0, skipped: 0, ...counts, failed: Math.max(failed, counts.failed ?? 0), output };
}

const playwright = (name, folder) =>
  runner(
    name,
    `playwright test -c tests/${folder} --reporter=list,json`,
    join(reports, `${folder}.json`),
    ({ stats }) => ({
      passed: stats.expected,
      failed: stats.unexpected + stats.flaky,
      skipped: stats.skipped,
    }),
  );

rmSync(reports, { recursive: true, force: true });
mkdirSync(reports, { recursive: true });

const checks = await Promise.all([
  step('types for the browser', 'tsc -p tsconfig.json'),
  step('types for the phone', 'tsc -p tsconfig.native.json'),
  step('style', 'biome check --error-on-warnings'),
  step('imports', 'node tools/imports.mjs'),
  step('build for the browser', 'node tools/build.mjs'),
  step('bundles for Android and iOS', 'node tools/bundle.mjs --quick'),
  step('bundles for the made-up phones', 'node tools/phone/build.mjs'),
]);
// The others run against the clock, so nothing else runs beside them.
const pages = await step('pages on both phones', 'node tools/phone.mjs --quick');
const phones = await playwright('tests on both phones', 'phone');
const tests = await runner(
  'tests beside the code',
  `vitest run --reporter=default --reporter=json --outputFile.json="${unitReport}"`,
  unitReport,
  (report) => ({
    passed: report.numPassedTests,
    failed: report.numFailedTests,
    skipped: report.numPendingTests + report.numTodoTests,
    failures: report.testResults
      .flatMap(({ assertionResults }) => assertionResults)
      .filter(({ status }) => status === 'failed')
      .map(({ fullName, failureMessages }) => `${fullName}\n${failureMessages.join('\n').slice(0, 600)}`),
  }),
);
const journeys = await playwright('journeys', 'journeys');

const closings = [
  pages.failed && pages.output,
  /^.*Test Files [\s\S]*/m.exec(tests.output)?.[0],
  ...[phones, journeys].map(({ output }) => /^ *\d+ (failed|passed)\b[\s\S]*/m.exec(output)?.[0]),
  // Their own output is far above, and a CI server may cut it there.
  ...(tests.failures ?? []),
];
console.log(`\n${closings.flatMap((lines) => (lines ? lines.trimEnd() : [])).join('\n\n')}\n`);

const runs = [phones, tests, journeys];
const sum = (parts, name) => parts.reduce((total, part) => total + part[name], 0);
const failed = sum([...checks, pages, ...runs], 'failed');
const skipped = sum(runs, 'skipped');
console.log(`${sum(runs, 'passed')} passed, ${failed} failed${skipped ? `, ${skipped} skipped` : ''}`);
process.exitCode = failed ? 1 : 0;
