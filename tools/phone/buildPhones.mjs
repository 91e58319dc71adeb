/** Builds what the phones run into the project's cache: the bundles with readable names, and the phones themselves. */
import { existsSync, mkdirSync, readdirSync, renameSync, statSync, utimesSync, writeFileSync } from 'node:fs';
import { basename, join, resolve } from 'node:path';
import { Script } from 'node:vm';
import Metro from 'metro';
import { rolldown } from 'rolldown';

const root = resolve(import.meta.dirname, '../..');
const cache = join(root, '.cache/phone');
export const bundleFile = (os, name) => join(cache, os, `${name}.bundle`);

const configs = ['package-lock.json', 'babel.config.cjs', 'metro.config.cjs', 'settings.json'];

function newest(place) {
  const stat = statSync(place);
  return stat.isDirectory()
    ? Math.max(stat.mtimeMs, ...readdirSync(place).map((name) => newest(join(place, name))))
    : stat.mtimeMs;
}

/** React Native tells nobody when it ignores a call of focus(). */
function withFocusCalls(code) {
  const watched = code.replace(
    'function focusTextInput(textField) {',
    '$& onFocusCall(textField === currentlyFocusedInputRef);',
  );
  if (watched === code) throw new Error('focusTextInput is not in the bundle any more');
  return watched;
}

/** Node reads such a file much faster than one with Chinese letters. */
const toAscii = (code) =>
  code.replace(/[^\0-\x7f]/g, (letter) => `\\u${letter.charCodeAt().toString(16).padStart(4, '0')}`);

async function buildBundle(server, os, folder, begin) {
  const { code, map } = await server.build({
    ...server.constructor.DEFAULT_BUNDLE_OPTIONS,
    entryFile: `${folder}/index.ts`,
    platform: os,
    dev: false,
    minify: false,
  });
  const file = bundleFile(os, basename(folder));
  mkdirSync(join(cache, os), { recursive: true });
  writeFileSync(`${file}.map`, map);
  // A broken-off build must leave no half bundle, and what changes meanwhile is built the next time.
  const unfinished = `${file}.new`;
  const script = toAscii(withFocusCalls(code));
  writeFileSync(unfinished, script);
  writeFileSync(`${file}.compiled`, new Script(script).createCachedData());
  utimesSync(unfinished, begin, begin);
  renameSync(unfinished, file);
}

/** Builds those of the bundles in these folders that are older than their sources. */
export async function buildBundles(systems, folders) {
  const begin = new Date();
  const sources = ['src', 'packages', ...folders, ...configs]
    .map((place) => join(root, place))
    .filter(existsSync);
  const changed = Math.max(...[...sources, import.meta.filename].map(newest));
  const isOld = (file) => !existsSync(file) || newest(file) < changed;
  const wanted = folders.map((folder) => ({
    folder,
    old: systems.filter((os) => isOld(bundleFile(os, basename(folder)))),
  }));
  const count = wanted.flatMap(({ old }) => old).length;
  if (!count) return;
  console.log(`Building ${count} bundles ...`);
  process.env.NODE_ENV = 'production';
  const config = await Metro.loadConfig({ config: join(root, 'metro.config.cjs') });
  const server = await Metro.runMetro({ ...config, reporter: { update() {} } }, { watch: false });
  for (const { folder, old } of wanted)
    await Promise.all(old.map((os) => buildBundle(server, os, folder, begin)));
  await server.end();
}

const modules = readdirSync(join(root, 'src/module')).map((name) => `src/module/${name}`);

/** Those of the client, and others. */
export const buildAllBundles = (...others) => buildBundles(['android', 'ios'], [...modules, ...others]);

/** The phones use the sandbox's sources, and start in hundreds of threads: this makes one plain file of all. */
export async function buildPhone(name) {
  const file = join(cache, `${name}.mjs`);
  const bundle = await rolldown({
    input: join(import.meta.dirname, `${name}.mjs`),
    platform: 'node',
    resolve: { alias: { '@sandbox': join(root, 'sandbox'), '@': join(root, 'src') } },
  });
  await bundle.write({ file, format: 'esm', codeSplitting: false });
  return file;
}
