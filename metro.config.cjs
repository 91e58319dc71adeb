const { createHash } = require('node:crypto');
const { mkdirSync, readFileSync, renameSync, writeFileSync } = require('node:fs');
const { isAbsolute, join } = require('node:path');
const { getDefaultConfig, mergeConfig } = require('@react-native/metro-config');
const { FileStore } = require('metro-cache');
const { rolldown } = require('rolldown');
const { settings } = require('./tools/settings.cjs');

const cache = join(__dirname, '.cache');

// Metro itself does not notice when one of these changes.
const version = createHash('sha256')
  .update(JSON.stringify(settings))
  .update(readFileSync(join(__dirname, 'babel.config.cjs')))
  .digest('hex');

const crashReporter = {
  source: join(__dirname, 'packages/platform/device/crashReporter.native.ts'),
  built: join(cache, 'crashReporter.js'),
};

const toolkit = join(__dirname, 'packages/platform/native');

/** The client's own files, and React Native's lists, get the toolkit with our differences, as in the browser. */
const wantsOwnToolkit = (name, importer) =>
  name === 'react-native' &&
  ['src/', 'packages/', 'node_modules/@react-native/virtualized-lists/'].some((folder) =>
    importer.startsWith(join(__dirname, folder)),
  ) &&
  !importer.startsWith(toolkit);

/** Metro takes packages whole, and those of the crash reporter are larger than the app. This drops what nobody calls. */
async function buildCrashReporter() {
  const bundle = await rolldown({
    input: crashReporter.source,
    external: (id) => !isAbsolute(id) && !/^\.|^@sentry\//.test(id),
    resolve: { mainFields: ['module', 'main'], conditionNames: ['react-native', 'import'] },
    platform: 'neutral',
  });
  const { output } = await bundle.generate({ format: 'cjs' });
  // Another build may be reading it.
  const unfinished = `${crashReporter.built}.${process.pid}`;
  mkdirSync(cache, { recursive: true });
  writeFileSync(unfinished, output[0].code);
  renameSync(unfinished, crashReporter.built);
}

module.exports = async () => {
  await buildCrashReporter();
  return mergeConfig(getDefaultConfig(__dirname), {
    cacheStores: [new FileStore({ root: join(cache, 'metro') })],
    cacheVersion: version,
    resolver: {
      useWatchman: false,
      resolveRequest(context, name, platform) {
        if (wantsOwnToolkit(name, context.originModulePath))
          return { type: 'sourceFile', filePath: join(toolkit, 'react-native.ts') };
        const found = context.resolveRequest(context, name.replace(/^@\//, `${__dirname}/src/`), platform);
        return found.filePath === crashReporter.source ? { ...found, filePath: crashReporter.built } : found;
      },
    },
  });
};
