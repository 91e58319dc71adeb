/** Starts a built bundle on a phone, in a thread, loads all of it, and tells what went wrong. */
import { setTimeout as sleep } from 'node:timers/promises';
import { parentPort, workerData } from 'node:worker_threads';
import { Phone } from './Phone.mjs';

const { os, bundleName, file, modules, service, calls } = workerData;
const madeUpCrash = 'a made-up crash';
/** What the bundle merely logs, and modules that only other bundles hold. */
const isHarmless = /^console\.error|unknown module/;

let step = 'start';
const errors = new Set();
function report(text) {
  if (!isHarmless.test(text) && !text.includes(madeUpCrash)) errors.add(`${step}: ${text}`);
}
process.on('unhandledRejection', (reason) => report(`unhandled rejection: ${reason?.message}`));

const phone = await Phone.start({
  os,
  service,
  calls,
  report,
  world: `start-${os}-${bundleName}`,
  settings: { crashDsn: 'https://0123456789abcdef@crash.invalid/3', keepConsole: '' },
  fileOf: () => file,
});

step = 'first page';
phone.openBundle(bundleName, {});
const engine = phone.front;
const end = Date.now() + 30_000;
const until = async (isDone) => {
  while (!isDone() && Date.now() < end) await sleep(20);
  return isDone();
};
const hasContent = ({ view }) => /Text|Image/.test(view);
if (!(await until(() => engine.find(hasContent)))) report('shows nothing');

step = 'crash report';
engine.run(`console.debug('a private line'); ErrorUtils.reportError(new Error('${madeUpCrash}'))`);
if (!(await until(() => engine.crashReports.some((text) => text.includes(madeUpCrash)))))
  report('is not sent');
if (engine.crashReports.join().includes('a private line')) report('carries what the console said');

// A bundle loads most of its modules on first use; here each shows that it can. The crash reporter would tell later.
for (const [id, path] of modules) {
  step = path;
  engine.run(`ErrorUtils.setGlobalHandler((error) => { throw error; }); __r(${id})`);
}
phone.end();
parentPort.postMessage([...errors]);
process.exit();
