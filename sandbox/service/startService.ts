import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { fileURLToPath } from 'node:url';
import { getRequestListener } from '@hono/node-server';
import { createWebSocketStream, WebSocketServer } from 'ws';
import { decodePath, isLocal } from './server/access';
import { loadFeatures } from './server/loadFeatures';
import { serviceApp } from './server/serviceApp';
import { Worlds } from './server/Worlds';

type Middleware = (request: IncomingMessage, response: ServerResponse, next: () => void) => void;

interface ServiceOptions {
  /** 0 takes a free one. */
  port: number;
  /** Who serves the client's own pages: the built files in dist/web, or a development server's middleware. */
  client?: 'dist' | Middleware;
  /** A PNG file that stands in for every picture, which the service otherwise draws as SVG. */
  photo?: string;
}

export interface Service {
  url: string;
  close(): Promise<void>;
}

const ownPaths = /^\/(worlds|pictures|media)\//;
const brokerPath = /^\/worlds\/([^/]+)\/mqtt$/;

/** Everything on one port of this machine: the worlds, their brokers, the pictures and the client. */
export async function startService({ port, client, photo }: ServiceOptions): Promise<Service> {
  const features = await loadFeatures();
  const worlds = new Worlds(features);
  const clientFolder = client === 'dist' ? fileURLToPath(distFolder) : undefined;
  const app = serviceApp(worlds, features, { clientFolder, photo });
  const answer = getRequestListener(app.fetch, { overrideGlobalObjects: false });
  const server = createServer((request, response) => {
    if (typeof client === 'function' && !ownPaths.test(request.url ?? '')) {
      client(request, response, () => void answer(request, response));
    } else {
      void answer(request, response);
    }
  });

  const sockets = new WebSocketServer({ noServer: true });
  server.on('upgrade', (request, socket, head) => {
    const name = decodePath(brokerPath.exec(request.url ?? '')?.[1] ?? '');
    if (!name || !isLocal(request.headers)) {
      socket.destroy();
      return;
    }
    sockets.handleUpgrade(request, socket, head, (webSocket) => {
      const stream = createWebSocketStream(webSocket);
      stream.on('error', () => webSocket.terminate());
      void worlds.get(name, url).broker.connect(stream, request);
    });
  });

  await new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, '127.0.0.1', resolve);
  });
  const url = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;

  return {
    url,
    async close() {
      // No new connection may come in while the old ones go, or the server would wait for it.
      const closed = new Promise((resolve) => server.close(resolve));
      for (const webSocket of sockets.clients) webSocket.terminate();
      server.closeAllConnections();
      await worlds.close();
      await closed;
    },
  };
}

const distFolder = new URL('../../dist/web', import.meta.url);
