import { request as send } from 'node:http';
import { expect, test } from '@playwright/test';

// These run in Node because a browser would not send such requests.

/** The status of a raw request; 0 when the server hangs up. A body goes out chunked. */
const statusOf = (path: string, headers: Record<string, string> = {}, body?: string) =>
  new Promise<number | undefined>((resolve) => {
    const method = body === undefined ? 'GET' : 'POST';
    const request = send(test.info().project.use.baseURL!, { path, method, headers, agent: false });
    for (const event of ['response', 'upgrade']) {
      request.on(event, (response) => {
        resolve(response.statusCode);
        response.socket.destroy();
      });
    }
    request.on('error', () => resolve(0));
    if (body) request.write(body);
    request.end();
  });

const upgrade = {
  connection: 'Upgrade',
  upgrade: 'websocket',
  'sec-websocket-version': '13',
  'sec-websocket-key': Buffer.alloc(16).toString('base64'),
};

test('only pages of this machine reach a world', async ({ request }) => {
  const cases: [path: string, headers: Record<string, string>, status: number][] = [
    ['log', { host: 'stranger.example' }, 403],
    ['log', { host: 'localhost.stranger.example' }, 403],
    ['log', { origin: 'https://stranger.example' }, 403],
    ['log', { origin: 'http://127.0.0.1.stranger.example' }, 403],
    ['log', { origin: 'null' }, 403],
    ['mqtt', { ...upgrade, origin: 'https://stranger.example' }, 0],
    ['log', { origin: 'http://localhost:63315' }, 200],
    ['mqtt', { ...upgrade, origin: 'http://localhost:63315' }, 101],
  ];
  for (const [path, headers, status] of cases) {
    expect(await statusOf(`/worlds/access/${path}`, headers), JSON.stringify(headers)).toBe(status);
  }
  expect(await (await request.get('/worlds/access/connection')).text()).not.toContain('stranger');
  expect(await statusOf('/%77orlds/access/log', { origin: 'https://stranger.example' })).toBe(403);
});

test('a malformed escape is refused and leaves the server running', async () => {
  expect(await statusOf('/worlds/%/mqtt', upgrade)).toBe(0);
  expect(await statusOf('/pictures/%')).toBe(400);
  expect(await statusOf('/pictures/banner/nordic-living/100%25')).toBe(200);
});

test('a chunked body is read up to the limit', async ({ request }) => {
  expect(await statusOf('/worlds/chunks/api/small', {}, '{"a":1}')).toBe(200);
  // The server may hang up before the sender has read its refusal.
  expect([413, 0]).toContain(await statusOf('/worlds/chunks/api/large', {}, ' '.repeat(21 * 1024 * 1024)));
  const log = await (await request.get('/worlds/chunks/log')).json();
  expect(log).toMatchObject([{ path: '/small', body: { a: 1 } }]);
});

test('an upload is served as an exact known type, and never as a live document', async ({ request }) => {
  const script = '<script>alert(1)</script>';
  const webm = '\x1a\x45\xdf\xa3';
  const cases = [
    ['video/x,text/html', script, 'application/octet-stream'],
    ['video/mp4;a=b,text/html', script, 'video/mp4'],
    ['text/html', script, 'application/octet-stream'],
    ['image/svg+xml', script, 'application/octet-stream'],
    ['application/octet-stream', '\xff\xd8\xff', 'image/jpeg'],
    ['application/octet-stream', '%PDF-1.7', 'application/pdf'],
    ['application/octet-stream', webm, 'video/webm'],
    ['audio/webm;codecs=opus', webm, 'audio/webm'],
  ];
  for (const [mimeType, content, served] of cases) {
    const multipartFile = { name: 'file', mimeType, buffer: Buffer.from(content, 'latin1') };
    const upload = await request.post('/worlds/uploads/unifyfile/file/upload', {
      multipart: { multipartFile },
    });
    const file = await request.get((await upload.json()).data.fileUrl);
    expect(file.headers(), mimeType).toMatchObject({
      'content-type': served,
      'x-content-type-options': 'nosniff',
      'content-security-policy': 'sandbox',
    });
  }
});
