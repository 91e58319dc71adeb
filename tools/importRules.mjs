import { findLateStores } from './visitRules.mjs';

/** Each layer may import those before it. */
const layers = [
  'packages/platform/',
  'packages/dovra-design/',
  'packages/pre_box/',
  'src/services/',
  'src/component/',
  'src/shell/',
  'src/shared/',
  'src/module/',
];

const aliases = [
  [/^@\//, 'src/'],
  [/^@sandbox\//, 'sandbox/'],
  [/^@kelvra\/platform\b/, 'packages/platform'],
  [/^(dovra-design|pre_box)\b/, 'packages/$1'],
];

const endings = ['', '.ts', '.tsx', '.web.ts', '.web.tsx', '.native.ts', '.native.tsx', '/index.ts'];

const isTestCode = (path) => /\.(test|testing)\.tsx?$|^sandbox\/testing\//.test(path);
const layerOf = (path) => layers.findIndex((layer) => path.startsWith(layer));
const bundleOf = (path) => /^src\/module\/(\w+)\//.exec(path)?.[1];
const withoutComments = (text) => text.replace(/^\s*(\/\*[\s\S]*?\*\/|\/\/.*)/gm, '');

function relativeName(from, to) {
  const [folders, steps] = [from.split('/').slice(0, -1), to.replace(/\.tsx?$/, '').split('/')];
  const firstOwn = folders.findIndex((folder, place) => folder !== steps[place]);
  const shared = firstOwn < 0 ? folders.length : firstOwn;
  return ('../'.repeat(folders.length - shared) || './') + steps.slice(shared).join('/');
}

/** `kind` is "type", "lazy" for `import()`, "bare" for `import 'x'`, else "value". */
function readImports(path, text, sources) {
  const statements = text.matchAll(/^(?:import|export) (type )?([\w\s{},*$]+ from )?'([^']+)'/gm);
  const found = [
    ...[...statements].map(([, type, names, name]) => [name, type ? 'type' : names ? 'value' : 'bare']),
    ...[...text.matchAll(/\bimport\(\s*'([^']+)'/g)].map(([, name]) => [name, 'lazy']),
  ];
  return found.map(([name, kind]) => {
    const base = name.startsWith('.')
      ? new URL(name, `file:///${path}`).pathname.slice(1).replace(/\/$/, '')
      : aliases.reduce((result, [alias, folder]) => result.replace(alias, folder), name);
    return {
      name,
      kind,
      targets: endings.map((ending) => base + ending).filter((file) => sources.has(file)),
    };
  });
}

function refusal(path, { name, kind, targets: [target = ''] }) {
  if (!isTestCode(path) && (isTestCode(target) || /^(vitest|@vitest|@playwright)\b/.test(name))) {
    return 'test code belongs in *.test.ts, or in *.testing.ts when tests share it';
  }
  if (!target) return undefined;
  if (bundleOf(path) && bundleOf(target) && bundleOf(path) !== bundleOf(target)) {
    return 'that is another bundle; move what both need to src/shared';
  }
  if (isTestCode(path)) return undefined;
  if (path.startsWith('sandbox/')) {
    const startsBundle = kind === 'lazy' && /^src\/module\/\w+\/index\.ts$/.test(target);
    return target.startsWith('src/') && kind !== 'type' && !startsBundle
      ? 'the sandbox may only `import type` from the client'
      : undefined;
  }
  if (target.startsWith('sandbox/')) return 'the client knows nothing of the sandbox';
  const [from, to] = [layerOf(path), layerOf(target)];
  if (to > from) return `${layers[from]} lies below ${layers[to]}`;
  if (to !== from && target.startsWith('packages/') && name.startsWith('.'))
    return 'import a package by its name';
  return undefined;
}

/** The files that load with this one. */
const loadedBy = ({ imports }) =>
  imports.filter(({ kind }) => kind === 'value' || kind === 'bare').flatMap(({ targets }) => targets);

function findCycles(files) {
  const done = new Set();
  const visit = (path, trail) => {
    if (trail.includes(path))
      return [`import cycle: ${[...trail.slice(trail.indexOf(path)), path].join(' > ')}`];
    if (done.has(path)) return [];
    done.add(path);
    return loadedBy(files.get(path)).flatMap((next) => visit(next, [...trail, path]));
  };
  return [...files.keys()].flatMap((path) => visit(path, []));
}

/**
 * A model is in the store once its file has run, so whoever names it imports that file. The import must be a
 * bare one: on phones, Metro puts off other imports until their first use.
 */
function findMissingModels(files) {
  const models = [...files].flatMap(([path, { text }]) =>
    [...text.matchAll(/^addModel\(\{ (\w+) \}\)/gm)].map(([, name]) => {
      const parts = new Set([path]);
      for (const part of parts) for (const next of loadedBy(files.get(part))) parts.add(next);
      const isWord = !/[A-Z]/.test(name);
      const use = new RegExp(
        `${isWord ? '\\b(dispatch|select|getState\\(\\))\\.' : "(?<![\\w/'])"}${name}\\b`,
      );
      return { name, path, parts, use };
    }),
  );
  // Models that all use each other stand in one folder, whose index.ts is nothing but their bare imports.
  const isGroup = (path) =>
    path.endsWith('/index.ts') && /^(import '[^']+';\s*)+$/.test(files.get(path).text.trim());
  const groups = [...files.keys()].filter((path) => path.endsWith('/models/index.ts') && isGroup(path));
  const groupOf = ({ path }) => groups.find((index) => loadedBy(files.get(index)).includes(path));
  const areGrouped = (one, other) => groupOf(one) !== undefined && groupOf(one) === groupOf(other);
  const imports = (path, model, kinds) =>
    files
      .get(path)
      .imports.filter(({ kind }) => kinds.includes(kind))
      .flatMap(({ targets }) => targets)
      .some(
        (target) =>
          target === model.path || (isGroup(target) && loadedBy(files.get(target)).includes(model.path)),
      );
  const names = (path, model) =>
    bundleOf(path) === bundleOf(model.path) && model.use.test(files.get(path).text);
  // Of two models that use each other only one can import the other; the other's users import both.
  const needsThrough = (path, model) =>
    models.some(
      (other) =>
        other !== model &&
        (model.parts.has(other.path) || areGrouped(model, other)) &&
        imports(path, other, ['bare']) &&
        [...other.parts].some((part) => names(part, model)),
    );
  const loadsWith = (path, model) =>
    models.some((other) => other.parts.has(path) && (other === model || areGrouped(model, other)));
  return models.flatMap((model) =>
    [...files.keys()]
      .filter((path) => !loadsWith(path, model) && !imports(path, model, ['bare', 'lazy']))
      .filter((path) => names(path, model) || needsThrough(path, model))
      .map(
        (path) =>
          `${path}: needs ${model.name} in the store; add import '${relativeName(path, groupOf(model)?.replace('/index.ts', '') ?? model.path)}';`,
      ),
  );
}

/** A file that only tests import is dead. Files of global types belong to every bundle. */
export function findUnused(files) {
  const isStart = (path, { text, isPublic }) =>
    isPublic ||
    /^src\/module\/\w+\/index\.ts$/.test(path) ||
    (/^declare global/m.test(text) && !/^export \w/m.test(text));
  const used = new Set([...files].filter((file) => isStart(...file)).map(([path]) => path));
  for (const path of used) {
    const { imports } = files.get(path);
    for (const target of imports.flatMap(({ targets }) => targets)) used.add(target);
  }
  return [...files.keys()]
    .filter((path) => path.startsWith('src/') && !isTestCode(path) && !used.has(path))
    .map((path) => `${path}: only tests use it; remove it, or mark its export @public`);
}

/** The compiler knows the routes of all bundles at once, so it can't tell which of them a file may open. */
function findForeignRoutes(files) {
  const lists = [...(files.get('src/shell/routeNames.ts')?.text ?? '').matchAll(/(\w+):([^;]+);/g)];
  const opening =
    /\b(?:navigate|navigation\??\.(?:push|replace)|(?:PageNavigator|Router\w*)\.(?:push|replace)|(?:redirect|replace|reset|popTo|open)Page)\(\s*(?:[\w.]+,\s*)?('\w+')/g;
  return [...files].flatMap(([path, { text }]) => {
    const own = lists.find(([, bundle]) => bundle === bundleOf(path));
    if (!own || isTestCode(path)) return [];
    if (path.endsWith('/routes.ts') && !text.includes(`satisfies RouteTable<'${own[1]}'>`)) {
      return [`${path}: end the table with satisfies RouteTable<'${own[1]}'>`];
    }
    return [...text.matchAll(opening)]
      .filter(([, name]) => !own[2].includes(name) && lists.some(([, , names]) => names.includes(name)))
      .map(([, name]) => `${path}: ${name} is a page of another bundle; open it with routeLink()`);
  });
}

/** @param {Map<string, string>} sources Path from the project's root to the file's text. */
export const readFiles = (sources) =>
  new Map(
    [...sources].map(([path, source]) => {
      const text = withoutComments(source);
      return [path, { text, imports: readImports(path, text, sources), isPublic: /@public\b/.test(source) }];
    }),
  );

export function findBreaches(files) {
  const refused = [...files].flatMap(([path, { imports }]) =>
    imports.flatMap((entry) => {
      const reason = refusal(path, entry);
      return reason ? [`${path}: imports '${entry.name}': ${reason}`] : [];
    }),
  );
  return [
    ...refused,
    ...findCycles(files),
    ...findMissingModels(files),
    ...findForeignRoutes(files),
    ...findLateStores(files)
      .filter(({ path }) => !isTestCode(path))
      .map(
        ({ path, use }) =>
          `${path}: another visit may be in front when ${use} runs; take store.current() beforehand, or useVisitStore()`,
      ),
  ];
}
