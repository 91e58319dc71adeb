/** As start.mjs, but the pages and the service follow their sources while these change. */
import { once } from 'node:events';
import { createServer } from 'node:http';
import { resolve, sep } from 'node:path';
import react from '@vitejs/plugin-react';
import { tsImport } from 'tsx/esm/api';
import { createServer as createPages } from 'vite';
import { listen } from './listen.mjs';

const serviceFolder = resolve(import.meta.dirname, '../sandbox/service') + sep;
const server = createServer();
const pages = await createPages({
  appType: 'mpa',
  plugins: [react()],
  server: { middlewareMode: true, hmr: { server } },
});

/** A service with new data, from the sources as they are now. */
async function load() {
  // Each of these imports reads all modules anew.
  const { createService } = await tsImport('../sandbox/service/startService.ts', import.meta.url);
  return createService({ client: pages.middlewares, photo: process.env.PHOTO });
}

/** Requests that come while it loads wait for it. */
let service = load();

async function reload(running) {
  try {
    const next = await load();
    await (await running).close();
    console.log('The service has started anew');
    return next;
  } catch (error) {
    console.error('The service goes on as it was:', error);
    return running;
  }
}

let isChanging;
pages.watcher.add(serviceFolder);
pages.watcher.on('all', (_event, file) => {
  if (!file.startsWith(serviceFolder) || file.endsWith('.test.ts')) return;
  // An editor or git may write several files in a row.
  clearTimeout(isChanging);
  isChanging = setTimeout(async () => {
    service = reload(service);
    await service;
    pages.ws.send({ type: 'full-reload' });
  }, 100);
});

server.on('request', async (request, response) => (await service).request(request, response));
server.on('upgrade', async (request, socket, head) => {
  const isForVite = request.headers['sec-websocket-protocol']?.startsWith('vite-');
  if (!isForVite) (await service).upgrade(request, socket, head);
});

await service;
await listen(async (port) => {
  server.listen(port, '127.0.0.1');
  await once(server, 'listening');
  return `http://127.0.0.1:${server.address().port}`;
});
