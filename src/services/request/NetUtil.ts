import { exchange, NetUtil as FrameNetUtil, jsonHeaders, type ResponseEnvelope, withQuery } from 'pre_box';

type Callback<Payload> = (answer: ResponseEnvelope<Payload>) => void;

/** Like pre_box's `NetUtil`, but without logging and private requests. */
export class NetUtil {
  static readonly PIXEL = FrameNetUtil.PIXEL;
  static readonly SIZE = FrameNetUtil.SIZE;

  static post<Payload = unknown>(url: string, body: object, callback: Callback<Payload>): void {
    exchange({ url, headers: jsonHeaders, body }, callback).catch(() => callback({ code: -1 }));
  }

  /** The callback is not called on failure. */
  static get<Payload = unknown>(
    url: string,
    params: object | null | undefined,
    callback: Callback<Payload>,
  ): void {
    exchange({ url: withQuery(url, params), method: 'GET' }, callback).catch(() => {});
  }
}
