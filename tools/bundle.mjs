/**
 * Builds all JavaScript bundles for Android and iOS, with their pictures and fonts, into dist. Each must then
 * start.
 * Each is also compiled to Hermes bytecode. `--quick` only checks that the compiler takes it.
 */
import { copyFileSync, mkdirSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join, resolve } from 'node:path';
import { Worker } from 'node:worker_threads';
import assetPaths from '@react-native/assets-registry/path-support.js';
import Metro from 'metro';
import { compileBytecode } from './hermes.mjs';
import { buildPhone } from './phone/buildPhones.mjs';
import { declaredCalls } from './phone/declaredCalls.mjs';
import { startService } from './service.mjs';

const root = resolve(import.meta.dirname, '..');
const isQuick = process.argv.includes('--quick');
const bundleNames = readdirSync(join(root, 'src/module'));

/** KB of script: a phone loads all of it before the first page. */
const sizeLimit = (bundleName) => (bundleName === 'decoration' ? 5200 : 2200);

/** Where the phone looks for a file of a bundle. */
const place = {
  android: (asset, scale) =>
    join(
      assetPaths.getAndroidResourceFolderName(asset, scale),
      `${assetPaths.getAndroidResourceIdentifier(asset)}.${asset.type}`,
    ),
  ios: (asset, scale) =>
    join(assetPaths.getBasePath(asset), `${asset.name}${scale === 1 ? '' : `@${scale}x`}.${asset.type}`),
};

/**
 * The bundles look their pictures up by name, which Android's build can't see: without this list it takes them for
 * unused when it shrinks an application's resources.
 */
function keepResources(folder, assets) {
  const resources = assets.map((asset) => {
    const [type] = assetPaths.getAndroidResourceFolderName(asset, 1).split('-');
    return `@${type}/${assetPaths.getAndroidResourceIdentifier(asset)}`;
  });
  const list = [...new Set(resources)].join();
  mkdirSync(join(folder, 'raw'), { recursive: true });
  writeFileSync(
    join(folder, 'raw/keep.xml'),
    `<resources xmlns:tools="http://schemas.android.com/tools" tools:keep="${list}" />\n`,
  );
}

const sources = ['packages', 'src']
  .flatMap((folder) => readdirSync(join(root, folder), { recursive: true }).map((file) => join(folder, file)))
  .filter((file) => /\.tsx?$/.test(file));

const phone = await buildPhone('startBundle');
const service = await startService({ port: 0 });

/** What goes wrong when a phone starts the bundle. */
function tryOut(server, platform, bundleName) {
  const numberOf = server.getCreateModuleId();
  const worker = new Worker(phone, {
    workerData: {
      os: platform,
      bundleName,
      service: service.url,
      calls: declaredCalls(platform),
      file: join(root, 'dist', platform, `${bundleName}.bundle`),
      modules: sources.map((file) => [numberOf(join(root, file)), file]),
    },
  });
  return new Promise((done) => {
    worker.on('message', done).on('error', ({ message }) => done([message]));
    const giveUp = () => worker.terminate().then(() => done(['A page never comes to rest.']));
    setTimeout(giveUp, 5 * 60_000).unref();
  });
}

async function check(server, platform, bundleName, length, assetCount) {
  const file = `dist/${platform}/${bundleName}.bundle`;
  const found = await Promise.all([
    tryOut(server, platform, bundleName),
    compileBytecode(join(root, file), { isKept: !isQuick }),
  ]);
  const errors = found.flat();
  const size = Math.ceil(length / 1024);
  if (size > sizeLimit(bundleName)) errors.push(`The script is larger than ${sizeLimit(bundleName)} KB.`);
  if (errors.length) process.exitCode = 1;
  const summary = `${file}${isQuick ? '' : ' and .hbc'}  ${size} KB of script, ${assetCount} pictures and fonts`;
  console.log([summary, ...errors].join('\n  '));
}

async function bundle(server, platform) {
  const folder = join(root, 'dist', platform);
  rmSync(folder, { recursive: true, force: true });
  mkdirSync(folder, { recursive: true });
  const allAssets = [];
  let lastCheck;
  for (const bundleName of bundleNames) {
    const entryFile = `src/module/${bundleName}/index.ts`;
    const options = {
      ...server.constructor.DEFAULT_BUNDLE_OPTIONS,
      entryFile,
      platform,
      dev: false,
      minify: true,
    };
    const { code, assets } = await server.build(options, { withAssets: true });
    writeFileSync(join(folder, `${bundleName}.bundle`), code);
    allAssets.push(...assets);
    for (const asset of assets) {
      asset.scales.forEach((scale, index) => {
        const target = join(folder, place[platform](asset, scale));
        mkdirSync(dirname(target), { recursive: true });
        copyFileSync(asset.files[index], target);
      });
    }
    // The next one is built meanwhile, and no more: slow compilers would pile up.
    await lastCheck;
    lastCheck = check(server, platform, bundleName, code.length, assets.length);
  }
  if (platform === 'android') keepResources(folder, allAssets);
  await lastCheck;
}

process.env.NODE_ENV = 'production';
const config = await Metro.loadConfig({ config: join(root, 'metro.config.cjs') });
const server = await Metro.runMetro({ ...config, reporter: { update() {} } }, { watch: false });
try {
  await Promise.all(Object.keys(place).map((platform) => bundle(server, platform)));
} catch (error) {
  console.error(error.message);
  process.exitCode = 1;
} finally {
  await server.end();
  await service.close();
}
