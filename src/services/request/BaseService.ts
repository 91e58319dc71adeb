/*
 * Turns declared paths into service calls that report through a success and a failure callback. A
 * call goes from `operation` through `baseFetch` to the web or the app variant, which differ in
 * address and parameters, and both end in `request`. That picks the callback by the envelope's
 * code and turns a rejected `send` into a failure with the code -1, so callers need no error
 * handling of their own.
 */
import { phoneOS } from '@kelvra/platform';
import { Logger, type ResponseEnvelope, redact, redactRequest, warn } from 'pre_box';
import { servers } from '../address/servers';
import { blankRequest, joinParams } from '../session/baseRequest';
import { reactToCode } from './answerReactions';
import { type ApiEntry, entryOf } from './apiEntry';
import type { Call, Envelope, Fields, Path } from './Call';
import { send } from './send';

type Callback<Payload> = (answer: ResponseEnvelope<Payload>) => void;

/** `onSuccess` gets the envelopes with the code 1, `onFail` every other. */
export type ServiceCall<Params, Payload, Beside = unknown> = (
  page: unknown,
  params: Params,
  onSuccess?: (envelope: Envelope<Payload, Beside>) => void,
  onFail?: (envelope: Envelope<Payload, Beside>) => void,
) => void;

function request<Payload>(
  url: string,
  params: object | null | undefined,
  onSuccess?: Callback<Payload>,
  onFail?: Callback<Payload>,
  isPrivate?: boolean,
): void {
  // Code 1 goes to `onSuccess`, and any other, such as 0 or -1, to `onFail`. If that callback was
  // not given, the answer is dropped.
  const deliver = (answer: ResponseEnvelope<Payload>) => (answer.code === 1 ? onSuccess : onFail)?.(answer);
  send('BaseService', url, params, deliver, isPrivate).catch((error) => {
    if (phoneOS() === 'web') warn('web网络请求失败', error);
    else warn(error);
    // The envelope holds only the code: the error itself is logged, and `onFail` can't read a
    // message or payload from it.
    onFail?.({ code: -1 });
  });
}

/** What a feature's service class extends. */
export class BaseService {
  /** Declares a call that is used as `(page, params, onSuccess, onFail)`. */
  static operation<P extends Path>(path: P, { isPrivate = false } = {}) {
    return <Params extends Fields, Payload = unknown, Beside = unknown>(): ServiceCall<
      Params,
      Payload,
      Beside
    > &
      Call<Params, Payload, Beside, P> => {
      type Deliver = (envelope: Envelope<Payload, Beside>) => void;
      // Looked up once, when the call is declared, and shared by all its uses.
      const api = entryOf(path);
      // The casts concern types alone: `Beside` describes fields next to `obj`, which `baseFetch`
      // doesn't know of but passes on with the envelope.
      const run = (page: unknown, params: Params, onSuccess?: Deliver, onFail?: Deliver) =>
        BaseService.baseFetch(
          page,
          api,
          params,
          onSuccess as Callback<Payload>,
          onFail as Callback<Payload>,
          isPrivate,
        );
      return Object.assign(run, {
        path,
        // Both callbacks resolve, so a failure arrives as an envelope too, and the caller has to
        // check the code. `page` can be null because neither variant reads it.
        send: (params: Params) =>
          new Promise<Envelope<Payload, Beside>>((resolve) => run(null, params, resolve, resolve)),
      });
    };
  }

  static baseFetch<Payload = unknown>(
    page: unknown,
    api: ApiEntry,
    params?: object | null,
    onSuccess?: Callback<Payload>,
    onFail?: Callback<Payload>,
    isPrivate = false,
  ): void {
    // `isPrivate` matters in the app only; the web variant doesn't take it.
    if (phoneOS() === 'web') BaseService.webRequest(page, api, params, onSuccess, onFail);
    else BaseService.appRequest(page, api, params, onSuccess, onFail, isPrivate);
  }

  static appRequest<Payload = unknown>(
    _page: unknown,
    api: ApiEntry,
    params?: object | null,
    onSuccess?: Callback<Payload>,
    onFail?: Callback<Payload>,
    isPrivate = false,
  ): void {
    request(servers.host + api.url, params, onSuccess, onFail, isPrivate);
  }

  static webRequest<Payload = unknown>(
    _page: unknown,
    api: ApiEntry,
    params?: object | null,
    onSuccess?: Callback<Payload>,
    onFail?: Callback<Payload>,
  ): void {
    // Null and `{}` both count as no fields here, and are sent without this log entry.
    if (Object.keys(params ?? {}).length > 0) {
      Logger.log('BaseService:::', () => `请求基本参数${redactRequest(params)}===${redact(blankRequest)}`);
    }
    // Unlike in the app, the address gets no host in front, and the basic fields are joined to the
    // params here.
    request(api.url, joinParams(blankRequest, params), onSuccess, onFail);
  }

  /** Opens the log-in page on an expired log-in, offers the update that the service requires. */
  static checkCode(code: number): void {
    reactToCode(code);
  }
}
