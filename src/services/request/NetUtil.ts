import { exchange, NetUtil as FrameNetUtil, jsonHeaders, type ResponseEnvelope, withQuery } from 'pre_box';

type Callback<Payload> = (answer: ResponseEnvelope<Payload>) => void;

/** As the frame's client of this name, but it writes nothing to the log and has no private requests. */
export class NetUtil {
  static readonly PIXEL = FrameNetUtil.PIXEL;
  static readonly SIZE = FrameNetUtil.SIZE;

  static post<Payload = unknown>(url: string, body: object, callback: Callback<Payload>): void {
    exchange({ url, headers: jsonHeaders, body }, callback).catch(() => callback({ code: -1 }));
  }

  /** A failure calls nothing back. */
  static get<Payload = unknown>(
    url: string,
    params: object | null | undefined,
    callback: Callback<Payload>,
  ): void {
    exchange({ url: withQuery(url, params), method: 'GET' }, callback).catch(() => {});
  }
}
