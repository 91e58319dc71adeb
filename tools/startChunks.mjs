/** Groups the scripts that a bundle starts with into few files, and downloads all of them at once. */
import { readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { build, normalizePath } from 'vite';

/** As Vite names files: with slashes, on Windows too. */
const path = (relative) => normalizePath(fileURLToPath(new URL(relative, import.meta.url)));
const host = path('../sandbox/host/');
const source = path('../src/module/');

/** The file of the page that each bundle usually opens first, below src/module. The home's entry holds its page. */
const firstScreens = JSON.parse(readFileSync(new URL('firstScreens.json', import.meta.url), 'utf8'));

const entryOf = (bundle) => `${source}${bundle}/index.ts`;

/** For each bundle its entry, its first page, and what shows them. */
const startFiles = Object.entries(firstScreens).map(([bundle, screen]) => [
  bundle,
  [entryOf(bundle), source + screen, `${host}roots.ts`],
]);

/**
 * Finds the bundles that run a module for their entry or their first page, with a build of nothing else. The imports of
 * a file reach more than runs, through the index files of folders.
 */
async function findUsers() {
  const users = new Map();
  const onlyStart = {
    name: 'only-start',
    enforce: 'pre',
    async resolveDynamicImport(file, importer) {
      const { id } = (await this.resolve(file, importer)) ?? {};
      return importer.startsWith(host) || startFiles.some(([, own]) => own.includes(id))
        ? null
        : { id: file, external: true };
    },
    generateBundle(_options, files) {
      const chunks = Object.values(files);
      for (const [bundle, own] of startFiles) {
        const started = new Set(chunks.filter(({ facadeModuleId }) => own.includes(facadeModuleId)));
        for (const chunk of started) {
          for (const imported of chunk.imports) started.add(files[imported]);
          for (const id of Object.keys(chunk.modules)) {
            users.set(id, (users.get(id) ?? new Set()).add(bundle));
          }
        }
      }
    },
  };
  await build({ logLevel: 'error', build: { write: false }, plugins: [onlyStart] });
  return users;
}

/** Groups for the build's code splitting. `choose` names the file of a module that some bundles start with. */
export async function startChunks() {
  const users = await findUsers();
  const group = (debugName, priority, choose) => ({
    debugName,
    priority,
    name: (id) => (users.has(id) && choose(id, [...users.get(id)])) || null,
  });
  return [
    group('shell', 2, (_id, bundles) => (bundles.length > 1 ? 'shell' : undefined)),
    // Apart from the bundle's own files: another bundle may load these later, and must not run this one's entry.
    group('parts', 1, (id, [bundle]) => (id.startsWith(source) ? undefined : `${bundle}-parts`)),
    group('start', 0, (_id, [bundle]) => `${bundle}-start`),
  ];
}

/** Lets a bundle's first page download beside its entry, instead of after it. */
export function preloadFirstScreens() {
  let chunks = [];
  const plugin = {
    name: 'preload-first-screens',
    generateBundle: {
      order: 'pre',
      handler(_options, files) {
        chunks = Object.values(files).filter((file) => file.type === 'chunk');
      },
    },
  };
  const chunkOf = (id) => chunks.find(({ facadeModuleId }) => facadeModuleId === id);
  /** The files of the first page, for the bundle whose entry is in this file. */
  const filesFor = (entryFile) => {
    const started = Object.entries(firstScreens).find(
      ([bundle]) => chunkOf(entryOf(bundle))?.fileName === entryFile,
    );
    const files = new Set(started && [chunkOf(source + started[1]).fileName]);
    for (const file of files) {
      for (const imported of chunks.find(({ fileName }) => fileName === file)?.imports ?? [])
        files.add(imported);
    }
    return [...files];
  };
  return { plugin, filesFor };
}

/**
 * Each script of a page waits for all files that it imports. On their own, the one that downloads the bundle's files
 * and react-native-web run while the largest file still compiles.
 */
export const runEarly = (names) => ({
  name: 'run-early',
  apply: 'build',
  transformIndexHtml: {
    order: 'post',
    handler(html) {
      const links = names.map((name) =>
        html.match(new RegExp(`<link rel="modulepreload" crossorigin href="([^"]*/${name}-[^"]*)">\\s*`)),
      );
      if (links.includes(null)) return html;
      const scripts = links.map(
        ([, file]) => `<script type="module" crossorigin src="${file}"></script>\n    `,
      );
      const rest = links.reduce((page, [link]) => page.replace(link, ''), html);
      return rest.replace('<script type="module"', `${scripts.join('')}$&`);
    },
  },
});
