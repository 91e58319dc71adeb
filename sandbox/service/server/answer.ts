import { type Body, type Call, LOG_IN_AGAIN, Refusal, text } from '../endpoint';
import { book } from '../order/ledger';
import type { World } from '../World';
import { type Envelope, refused, succeeded } from './envelope';
import type { HandlersByPath } from './features';

/** Runs the handler of a path and puts its result, or its refusal, into the envelope. */
export async function answer(
  handlers: HandlersByPath,
  world: World,
  path: string,
  body: Body,
  headers: Headers,
): Promise<Envelope> {
  // Leading slashes arrive as one, also those of a path that is declared with two.
  const handler = handlers.get(path) ?? handlers.get(`/${path}`);
  if (!handler) return refused(new Refusal(`服务暂不支持 ${path}`, 404));

  const ext: Envelope['ext'] = {};
  // The web build knows no token: the app that shows it sets a cookie for the `webApi` address.
  const cookie = /\baccessToken=(\w+)/.exec(headers.get('cookie') ?? '')?.[1];
  const visitor = world.whoHolds(text(body.accessToken) || headers.get('authorization') || cookie || '');
  const call: Call = {
    world,
    visitor,
    get user() {
      if (!visitor) throw new Refusal('登录已过期，请重新登录', LOG_IN_AGAIN);
      return visitor;
    },
    say(msg) {
      ext.msg = msg;
    },
    award(taskName, awardIntegral) {
      Object.assign(ext, { taskName, awardIntegral });
      if (visitor)
        book(world, { userId: visitor.id, unit: 'points', amount: awardIntegral, title: taskName });
    },
  };
  try {
    return succeeded(await handler(body, call), ext);
  } catch (reason) {
    if (reason instanceof Refusal) return refused(reason);
    console.error(`${path} failed`, reason);
    return refused(new Refusal('服务开小差了，请稍后再试', 500));
  }
}
