/*
 * Takes a request from the raw text to the response. The body is verified and decrypted if signed,
 * parsed, logged, and handed to answer; the envelope goes back the way the request came, encrypted
 * or plain. Between logging and answering stands respond, through which a test can replace, delay
 * or break the response.
 */
import { setTimeout as sleep } from 'node:timers/promises';
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import type { Context } from 'hono';
import type { Body } from '../endpoint';
import type { Env } from '../feature';
import { withLinks } from '../links';
import { answer } from './answer';
import { requestCipher } from './cipher';
import type { HandlersByPath } from './features';

export async function handleRequest(handlers: HandlersByPath, context: Context<Env>) {
  const world = context.get('world');
  const { req } = context;
  // Some callers join host and path with two slashes.
  const path = req.path.replace(/^\/worlds\/[^/]+\/[^/]+\/+/, '/');
  const sent = await req.text();
  const signature = req.header('sign');
  const cipher = requestCipher(world.requestKey);
  // The signature covers the text as sent, still encrypted, so it is checked before decrypting. A
  // mismatch returns here and leaves no log entry.
  if (signature !== undefined && signature !== (await cipher.sign(sent))) {
    return context.json({ code: 403, success: false, ext: { msg: '签名错误' } }, 403);
  }

  const plain = signature === undefined ? sent : await cipher.decrypt(sent);
  const body = readBody(plain, req.query());
  world.log.push({ path, body, headers: req.header() });
  return respond(context, path, async () => {
    const envelope = await answer(handlers, world, path, body, req.raw.headers);
    if (signature !== undefined) return context.text(await cipher.encrypt(withLinks(world, envelope)));
    return sendJson(context, envelope);
  });
}

export const sendJson = (context: Context<Env>, value: unknown) =>
  context.body(withLinks(context.get('world'), value), 200, { 'content-type': 'application/json' });

function readBody(sent: string, query: Body): Body {
  try {
    const parsed = JSON.parse(sent);
    // Body fields win over query fields of the same name. JSON that is no object, such as 5 or
    // null, leaves just the query; text that is no JSON is read as a form.
    return parsed && typeof parsed === 'object' ? { ...query, ...parsed } : query;
  } catch {
    return { ...query, ...Object.fromEntries(new URLSearchParams(sent)) };
  }
}

/** Responds as a test has forced it, else with the result of the work. */
export async function respond(
  context: Context<Env>,
  path: string,
  work: () => Response | Promise<Response>,
): Promise<Response> {
  const forced = context.get('world').forced.take(path);
  if (!forced) return work();
  // With afterWork the work takes effect although its response may be replaced; otherwise a forced
  // status, text or answer means that it never runs.
  const result = forced.afterWork ? await work() : undefined;
  // The unreferenced timer doesn't keep the process alive.
  if (forced.delay) await sleep(forced.delay, undefined, { ref: false });
  if (forced.noAnswer) {
    // A browser retries a request whose connection merely closed; a malformed response fails at once.
    context.env.outgoing.socket?.end('nothing\r\n\r\n');
    return RESPONSE_ALREADY_SENT;
  }
  if (forced.status !== undefined || forced.text !== undefined) {
    return new Response(forced.text ?? '', { status: forced.status ?? 200 });
  }
  // When only a delay was forced, the real response follows: the one already made, or one made
  // now. Calling work again after afterWork would repeat its effects.
  return forced.answer === undefined ? (result ?? work()) : context.json(forced.answer);
}

export async function receiveUpload(context: Context<Env>) {
  const world = context.get('world');
  const path = '/file/upload';
  // The file is stored before respond looks for a forced response, so forcing one doesn't prevent
  // the upload.
  const result = await world.uploads.receive(context.req.raw);
  world.log.push({ path, body: result, headers: context.req.header() });
  return respond(context, path, () =>
    'error' in result
      ? context.json({ code: 400, msg: result.error })
      : context.json({
          code: 200,
          data: { fileId: result.fileId, fileUrl: `${world.url}/file/${result.fileId}` },
        }),
  );
}
