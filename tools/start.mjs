/**
 * Serves the built client and the service that it talks to. The variable PORT names another port than 8080, and PHOTO
 * a PNG file to show as every picture.
 */
import { readdirSync, statSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { tsImport } from 'tsx/esm/api';
import { listen } from './listen.mjs';

const root = resolve(import.meta.dirname, '..');

function newest(place) {
  const stat = statSync(join(root, place), { throwIfNoEntry: false });
  if (!stat?.isDirectory()) return stat?.mtimeMs ?? 0;
  return readdirSync(join(root, place)).reduce(
    (latest, name) => Math.max(latest, newest(join(place, name))),
    stat.mtimeMs,
  );
}

const sources = ['src', 'packages', 'sandbox', 'vite.config.mts', 'settings.json', 'package-lock.json'];
if (Math.max(...sources.map(newest)) > newest('dist/web/index.html')) {
  console.log('Building the client ...');
  await import('./build.mjs');
}

const { startService } = await tsImport('../sandbox/service/index.ts', import.meta.url);
await listen(async (port) => (await startService({ port, client: 'dist', photo: process.env.PHOTO })).url);
