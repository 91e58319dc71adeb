import { type ResponseEnvelope, SealError } from 'pre_box';
import { servers } from '../address/servers';
import type { Call, Envelope, Fields, ParamsArgument, Path } from './Call';
import { envelopeOf, localFailure, send } from './send';

type Callback<Payload> = (answer: ResponseEnvelope<Payload>) => void;

type HttpCall<Params, Payload, Beside = unknown> = (
  ...params: ParamsArgument<Params>
) => Promise<Envelope<Payload, Beside>>;

type Method = 'post' | 'post_quietly' | 'post_private' | 'get';

const methods: Record<Method, (url: string, params: object) => Promise<ResponseEnvelope>> = {
  post: (url, params) => HttpUtil.post(url, params),
  // For a page that announces the points itself.
  post_quietly: (url, params) => envelopeOf('HttpUtil.post_quietly', url, params),
  post_private: (url, params) =>
    new Promise((resolve) => {
      HttpUtil.post_private(url, params, resolve).catch((error) => resolve({ code: -1, error }));
    }),
  get: (url, params) => new Promise((resolve) => HttpUtil.get(url, params, resolve)),
};

interface HttpCallOptions {
  method?: Method;
  server?: 'host' | 'iop' | 'fileHost' | 'tessikApi';
}

/** The client of the features' request modules. A failure arrives as an envelope with the code -1. */
export class HttpUtil {
  /** Declares a call that is used as `(params)` and resolves with the envelope. It never rejects. */
  static operation<P extends Path>(path: P, { method = 'post', server = 'host' }: HttpCallOptions = {}) {
    return <Params extends Fields, Payload = unknown, Beside = unknown>(): HttpCall<Params, Payload, Beside> &
      Call<Params, Payload, Beside, P> => {
      const send = (params?: Params) =>
        methods[method](servers[server] + path, params ?? {}) as Promise<Envelope<Payload, Beside>>;
      return Object.assign((...[params]: ParamsArgument<Params>) => send(params), { path, send });
    };
  }

  /** With a callback the promise never settles. */
  static post<Payload = unknown>(
    url: string,
    params?: object | null,
    callback?: Callback<Payload>,
  ): Promise<ResponseEnvelope<Payload>> {
    return new Promise((resolve) => {
      const deliver = callback ?? resolve;
      send('HttpUtil.post', url, params, deliver).catch((error) => deliver(localFailure(error)));
    });
  }

  /** The host encrypts the params and signs them. Here a failure also rejects the promise. */
  static async post_private<Payload = unknown>(
    url: string,
    params: object,
    callback: Callback<Payload>,
  ): Promise<ResponseEnvelope<Payload>> {
    try {
      return await send('HttpUtil.post_private', url, params, callback, true);
    } catch (error) {
      // Nothing was sent, so the callback is not called.
      if (error instanceof SealError) throw error.cause;
      const failure = localFailure(error);
      callback(failure);
      throw failure;
    }
  }

  /** Sends neither a body nor a query: what the service needs stands in the address or follows from the token. */
  static get<Payload = unknown>(url: string, params?: object | null, callback?: Callback<Payload>): void {
    send<Payload>('HttpUtil.get', url, params, (answer) => callback?.(answer)).catch((error) =>
      callback?.(localFailure(error)),
    );
  }
}
