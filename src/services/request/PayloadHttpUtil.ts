import { bundleName, phoneOS } from '@kelvra/platform';
import { log, type ResponseEnvelope } from 'pre_box';
import { servers } from '../address/servers';
import type { Call, Fields, ParamsArgument, Path } from './Call';
import { envelopeOf, localFailure, send } from './send';

type Result<Params, Payload> = Params extends { needResult: true } ? ResponseEnvelope<Payload> : Payload;

type PayloadCall<Params, Payload> = (...params: ParamsArgument<Params>) => Promise<Result<Params, Payload>>;

/** For callers that want nothing but the payload: every other response is a failure. */
export class PayloadHttpUtil {
  /** Declares a call that is used as `(params)` and settles as `post` does. */
  static operation<P extends Path>(path: P) {
    return <Params extends Fields, Payload = unknown>(): PayloadCall<Params, Payload> &
      Call<Params, Payload, unknown, P> =>
      Object.assign(
        (...[params]: ParamsArgument<Params>) =>
          PayloadHttpUtil.post<Result<Params, Payload>>(servers.host + path, params ?? {}),
        {
          path,
          send: (params: Params) => envelopeOf<Payload>('PayloadHttpUtil.post', servers.host + path, params),
        },
      );
  }

  /**
   * In the home bundle a true `needResult` among the params gives the whole envelope, as does the build
   * without a host.
   */
  static post<Value = unknown>(
    url: string,
    params: { needResult?: boolean } & object = {},
    callback?: (answer: ResponseEnvelope) => void,
  ): Promise<Value> {
    const isWeb = phoneOS() === 'web';
    const wantsEnvelope = isWeb || (bundleName() === 'home' && params.needResult === true);
    if (isWeb) log('  PlatformUtils.isWeb()=======>');
    return new Promise((resolve, reject) => {
      send('PayloadHttpUtil.post', url, params, (answer) => {
        if (isWeb) callback?.(answer);
        if (wantsEnvelope) resolve(answer as Value);
        else if (answer.code === 1 && answer.obj) resolve(answer.obj as Value);
        else reject(new Error('网络异常'));
      }).catch((error) => {
        const failure = isWeb ? localFailure(error) : error;
        reject(failure);
        if (isWeb) callback?.(failure);
      });
    });
  }
}
