import { log, NetUtil, type ResponseEnvelope, warn, withQuery } from 'pre_box';
import { send } from './send';

/** The client of the older pages. The caller reads every code itself. */
export class Util {
  static readonly PIXEL = NetUtil.PIXEL;
  static readonly SIZE = NetUtil.SIZE;

  static post<Payload = unknown>(
    url: string,
    params: object | null | undefined,
    callback: (answer: ResponseEnvelope<Payload>) => void,
  ): void {
    send('Util.post', url, params, callback).catch((error) => {
      warn(error);
      callback({ code: -1 });
    });
  }

  /** A failure calls nothing back. */
  static get<Payload = unknown>(
    url: string,
    params: object | null | undefined,
    callback: (answer: ResponseEnvelope<Payload>) => void,
  ): void {
    send('Util.get', withQuery(url, params), params, callback).catch((error) => log('error', error));
  }
}
