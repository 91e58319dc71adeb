import { bundleName, phoneOS } from '@kelvra/platform';
import { log, type ResponseEnvelope } from 'pre_box';
import { localFailure, send } from './send';

/** For callers that want nothing but the payload: every other answer is a failure. */
export class PayloadHttpUtil {
  /**
   * In the home bundle a true `needResult` among the params gives the whole envelope, as does the build
   * without a host.
   */
  static post<Result = unknown>(
    url: string,
    params: { needResult?: boolean } & object = {},
    callback?: (answer: ResponseEnvelope) => void,
  ): Promise<Result> {
    const isWeb = phoneOS() === 'web';
    const wantsEnvelope = isWeb || (bundleName() === 'home' && params.needResult === true);
    if (isWeb) log('  PlatformUtils.isWeb()=======>');
    return new Promise((resolve, reject) => {
      send('PayloadHttpUtil.post', url, params, (answer) => {
        if (isWeb) callback?.(answer);
        if (wantsEnvelope) resolve(answer as Result);
        else if (answer.code === 1 && answer.obj) resolve(answer.obj as Result);
        else reject(new Error('网络异常'));
      }).catch((error) => {
        const failure = isWeb ? localFailure(error) : error;
        reject(failure);
        if (isWeb) callback?.(failure);
      });
    });
  }
}
