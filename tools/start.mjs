/**
 * Serves the client and the service that it talks to, on one port of this machine: 8080, or the variable PORT.
 * With `--dev` the pages follow the sources while they change. The variable PHOTO names a PNG file to show as every
 * picture.
 */
import { readdirSync, statSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { tsImport } from 'tsx/esm/api';
import { createServer } from 'vite';

const root = resolve(import.meta.dirname, '..');
const port = Number(process.env.PORT || 8080);

function newest(place) {
  const stat = statSync(join(root, place), { throwIfNoEntry: false });
  if (!stat?.isDirectory()) return stat?.mtimeMs ?? 0;
  return readdirSync(join(root, place)).reduce(
    (latest, name) => Math.max(latest, newest(join(place, name))),
    stat.mtimeMs,
  );
}

const sources = ['src', 'packages', 'sandbox', 'vite.config.mts', 'settings.json', 'package-lock.json'];
const isOutdated = () => Math.max(...sources.map(newest)) > newest('dist/web/index.html');

async function client() {
  if (process.argv.includes('--dev')) {
    const server = await createServer({
      appType: 'mpa',
      server: { middlewareMode: true, hmr: { host: '127.0.0.1', port: port + 1 } },
    });
    return server.middlewares;
  }
  if (isOutdated()) {
    console.log('Building the client ...');
    await import('./build.mjs');
  }
  return 'dist';
}

/** Killing npm only ends its intermediate shell, and this process would keep holding the port. */
function stopWithNpm() {
  const shell = process.ppid;
  if (process.env.npm_lifecycle_event)
    setInterval(() => process.ppid === shell || process.exit(), 500).unref();
}

const { startService } = await tsImport('../sandbox/service/index.ts', import.meta.url);
try {
  const service = await startService({ port, client: await client(), photo: process.env.PHOTO });
  console.log(`The client runs at ${service.url}`);
  stopWithNpm();
} catch (error) {
  if (error.code !== 'EADDRINUSE') throw error;
  console.error(`Port ${port} is taken. Name another one: PORT=${port + 1} npm start`);
  process.exit(1);
}
