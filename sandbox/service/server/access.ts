import type { MiddlewareHandler } from 'hono';
import { createMiddleware } from 'hono/factory';

const loopback = /^(https?:\/\/)?(127\.0\.0\.1|localhost|\[::1\])(:\d+)?$/i;

/**
 * Worlds hold session tokens, so only pages of this machine may use them. The Host header is checked too: it
 * becomes a world's origin, and a web site can point its own name at 127.0.0.1.
 */
export const isLocal = ({ host = '', origin }: { host?: string; origin?: string }) =>
  loopback.test(host) && (origin === undefined || loopback.test(origin));

export const localOnly: MiddlewareHandler = async (context, next) =>
  isLocal(context.req.header()) ? next() : context.text('The sandbox serves this machine only', 403);

/** For files whose content comes from outside: opened as a document, they run no script in the app's origin. */
export const inertFile = { 'x-content-type-options': 'nosniff', 'content-security-policy': 'sandbox' };

const MAX_BODY = 20 * 1024 * 1024;

/** Hono's own limit can't rebuild a chunked request of the Node adapter. */
export const limitBody = createMiddleware(async (context, next) => {
  const { raw } = context.req;
  const tooLarge = () => context.json({ code: 413, msg: '文件过大' }, 413);
  if (Number(raw.headers.get('content-length')) > MAX_BODY) return tooLarge();
  if (raw.headers.has('transfer-encoding') && raw.body) {
    const chunks: Uint8Array[] = [];
    const reader = raw.body.getReader();
    let size = 0;
    for (let chunk = await reader.read(); !chunk.done; chunk = await reader.read()) {
      size += chunk.value.length;
      if (size > MAX_BODY) return tooLarge();
      chunks.push(chunk.value);
    }
    const { url, method, headers } = raw;
    context.req.raw = new Request(url, { method, headers, body: Buffer.concat(chunks) });
  }
  return next();
});

/** Nothing for a malformed escape. */
export function decodePath(path: string): string | undefined {
  try {
    return decodeURIComponent(path);
  } catch {
    return undefined;
  }
}
