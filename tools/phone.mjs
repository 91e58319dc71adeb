/**
 * Opens every sample link on a made-up Android phone and iPhone, and prints what a real one would refuse though a
 * browser takes it.
 *
 *     npm run phone -- [--os=android|ios] [--size=small] [--text=1.3] [--only=REGEXP] [--touches=N] [--jobs=N] [--quick]
 *
 * `--size` and `--text` are those of the phones and of their letters. `--touches` also types, scrolls, and presses N
 * things on each page. `--quick` opens each route once, on the two phones in turns, and on small ones as well.
 */

import { availableParallelism } from 'node:os';
import { dirname } from 'node:path';
import { parseArgs } from 'node:util';
import { buildBundles, buildPhone, bundleFile } from './phone/buildPhones.mjs';
import { declaredCalls } from './phone/declaredCalls.mjs';
import { Faults } from './phone/Faults.mjs';
import { visitPages } from './phone/visitPages.mjs';
import { startService } from './service.mjs';

const { values: options } = parseArgs({
  options: {
    os: { type: 'string', default: 'android,ios' },
    size: { type: 'string' },
    text: { type: 'string', default: '1' },
    only: { type: 'string', default: '' },
    touches: { type: 'string', default: '0' },
    jobs: { type: 'string', default: String(availableParallelism()) },
    quick: { type: 'boolean', default: false },
  },
});
const systems = options.os.split(',');
const only = new RegExp(options.only);
const touches = Number(options.touches);
const threads = Number(options.jobs);
const given = { size: options.size, textSize: Number(options.text) };
if (!systems.every((os) => ['android', 'ios'].includes(os))) throw new Error('--os is android, ios or both');
if (![undefined, 'small'].includes(given.size)) throw new Error('--size can only be small');
if (!(touches >= 0 && threads >= 1 && given.textSize > 0))
  throw new Error('--touches, --jobs and --text are numbers');

const routeOf = (link) => link.replace(/\?.*/, '');
const bundleOf = (link) => link.split('/')[2];
const folderOf = ({ link }) => `src/module/${bundleOf(link)}`;

const begin = performance.now();
const { url: service } = await startService({ port: 0 });
const links = await (await fetch(`${service}/worlds/links/links`)).json();
const wanted = links.filter(({ link }) => only.test(link));
if (!wanted.length) throw new Error(`no sample link matches ${options.only}`);

const firstOfRoute = new Map([...wanted].reverse().map((sample) => [routeOf(sample.link), sample]));
const phones = systems.map((os) => ({ os, ...given }));
/** Owners of small phones with Android often have large letters too. */
const smallPhones = systems.map((os) => ({ os, size: 'small', textSize: os === 'android' ? 1.3 : 1 }));
const inTurns = given.size || given.textSize !== 1 ? phones : [...phones, ...smallPhones];
const samples = options.quick
  ? [...firstOfRoute.values()].map((sample, index) => ({ ...sample, ...inTurns[index % inTurns.length] }))
  : phones.flatMap((phone) => wanted.map((sample) => ({ ...sample, ...phone })));

await buildBundles(systems, [...new Set(samples.map(folderOf))]);
const script = await buildPhone('visitPage');
const calls = Object.fromEntries(systems.map((os) => [os, declaredCalls(os)]));

console.log(`Opening ${samples.length} pages ...`);
const visits = samples.map((sample, index) => ({
  ...sample,
  service,
  touches,
  world: `phone-${index}`,
  calls: calls[sample.os],
  folder: dirname(bundleFile(sample.os, bundleOf(sample.link))),
}));
const results = await visitPages(script, visits, threads);

const faults = new Faults();
for (const [index, sample] of samples.entries())
  for (const fault of results[index]) faults.add(sample, fault);
const lines = faults.lines();
const seconds = Math.round((performance.now() - begin) / 1000);
console.log([...lines, `${samples.length} pages opened in ${seconds} s, ${lines.length} faults`].join('\n'));
process.exit(lines.length ? 1 : 0);
