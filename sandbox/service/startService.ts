import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import type { Duplex } from 'node:stream';
import { fileURLToPath } from 'node:url';
import { getRequestListener } from '@hono/node-server';
import { createWebSocketStream, WebSocketServer } from 'ws';
import { decodePath, isLocal } from './server/access';
import { loadFeatures } from './server/loadFeatures';
import { serviceApp } from './server/serviceApp';
import { Worlds } from './server/Worlds';

type Middleware = (request: IncomingMessage, response: ServerResponse, next: () => void) => void;

interface ServiceOptions {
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
const distFolder = new URL('../../dist/web', import.meta.url);

/** The worlds, their brokers, the pictures and the client, for a server that hands its requests on. */
export async function createService({ client, photo }: ServiceOptions) {
  const features = await loadFeatures();
  const worlds = new Worlds(features);
  const clientFolder = client === 'dist' ? fileURLToPath(distFolder) : undefined;
  const app = serviceApp(worlds, features, { clientFolder, photo });
  const answer = getRequestListener(app.fetch, { overrideGlobalObjects: false });
  const sockets = new WebSocketServer({ noServer: true });

  return {
    request(request: IncomingMessage, response: ServerResponse) {
      if (typeof client === 'function' && !ownPaths.test(request.url ?? '')) {
        client(request, response, () => void answer(request, response));
      } else {
        void answer(request, response);
      }
    },
    upgrade(request: IncomingMessage, socket: Duplex, head: Buffer) {
      const name = decodePath(brokerPath.exec(request.url ?? '')?.[1] ?? '');
      if (!name || !isLocal(request.headers)) {
        socket.destroy();
        return;
      }
      sockets.handleUpgrade(request, socket, head, (webSocket) => {
        const stream = createWebSocketStream(webSocket);
        stream.on('error', () => webSocket.terminate());
        void worlds.get(name, `http://${request.headers.host}`).broker.connect(stream, request);
      });
    },
    async close() {
      for (const webSocket of sockets.clients) webSocket.terminate();
      await worlds.close();
    },
  };
}

/** Everything on one port of this machine; port 0 takes a free one. */
export async function startService({
  port,
  ...options
}: ServiceOptions & { port: number }): Promise<Service> {
  const service = await createService(options);
  const server = createServer(service.request).on('upgrade', service.upgrade);
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, '127.0.0.1', resolve);
  });

  return {
    url: `http://127.0.0.1:${(server.address() as AddressInfo).port}`,
    async close() {
      // No new connection may come in while the old ones go, or the server would wait for it.
      const closed = new Promise((resolve) => server.close(resolve));
      server.closeAllConnections();
      await service.close();
      await closed;
    },
  };
}
