/*
 * Sends requests for callers that take the answer in a single callback, whatever its code.
 * `operation` ties a path to `post` and adds a `send` that returns a promise instead. `post`
 * reports a local failure through the same callback, whereas `get` only logs it.
 */
import { log, NetUtil, type ResponseEnvelope, warn, withQuery } from 'pre_box';
import { servers } from '../address/servers';
import type { Call, Fields, Path } from './Call';
import { envelopeOf, send } from './send';

export type UtilCall<Params, Payload> = (
  params: Params,
  callback: (reply: ResponseEnvelope<Payload> | null) => void,
) => void;

/** The client of the older pages. The caller reads every code itself. */
export class Util {
  static readonly PIXEL = NetUtil.PIXEL;
  static readonly SIZE = NetUtil.SIZE;

  /** Declares a call that is used as `(params, callback)`. */
  static operation<P extends Path>(path: P) {
    return <Params extends Fields, Payload = unknown>(): UtilCall<Params, Payload> &
      Call<Params, Payload, unknown, P> => {
      // `servers.host` is read at each call, not when the call is declared.
      const run: UtilCall<Params, Payload> = (params, callback) =>
        Util.post(servers.host + path, params, callback);
      return Object.assign(run, {
        path,
        // Goes through `envelopeOf` rather than `run`, since `Call` promises an envelope even on
        // failure.
        send: (params: Params) => envelopeOf<Payload>('Util.post', servers.host + path, params),
      });
    };
  }

  static post<Payload = unknown>(
    url: string,
    params: object | null | undefined,
    callback: (answer: ResponseEnvelope<Payload>) => void,
  ): void {
    send('Util.post', url, params, callback).catch((error) => {
      warn(error);
      // The caller gets an envelope without `obj`, and must check the code before reading a
      // payload.
      callback({ code: -1 });
    });
  }

  /** The callback is not called on failure. */
  static get<Payload = unknown>(
    url: string,
    params: object | null | undefined,
    callback: (answer: ResponseEnvelope<Payload>) => void,
  ): void {
    send('Util.get', withQuery(url, params), params, callback).catch((error) => log('error', error));
  }
}
