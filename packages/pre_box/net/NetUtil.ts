import { Dimensions, PixelRatio } from 'react-native';
import { log } from '../utils/log';
import { exchange, jsonHeaders } from './exchange';
import type { ResponseEnvelope } from './ResponseEnvelope';

type Callback<Payload> = (answer: ResponseEnvelope<Payload>) => void;

/** The params become the query behind the address, their values encoded. */
export function withQuery(url: string, params: object | null | undefined): string {
  const pairs = Object.entries(params ?? {}).map(([name, value]) => `${name}=${encodeURIComponent(value)}`);
  return params ? `${url}?${pairs.join('&')}` : url;
}

const { width, height } = Dimensions.get('window');

/** The bare request client: what the caller gives is sent, what the service answers is handed over. */
export class NetUtil {
  /** The width of the thinnest line. */
  static readonly PIXEL = 1 / PixelRatio.get();
  static readonly SIZE = { WIDTH: width, HEIGHT: height };

  static post<Payload = unknown>(url: string, body: object, callback: Callback<Payload>): void {
    exchange({ url, headers: jsonHeaders, body }, callback).catch(() => callback({ code: -1 }));
  }

  static post_private<Payload = unknown>(
    url: string,
    body: object,
    callback: Callback<Payload>,
  ): Promise<void> {
    return exchange({ url, headers: jsonHeaders, body, isPrivate: true }, callback).catch(() =>
      callback({ code: -1 }),
    );
  }

  /** A failure calls nothing back. */
  static get<Payload = unknown>(
    url: string,
    params: object | null | undefined,
    callback: Callback<Payload>,
  ): void {
    exchange({ url: withQuery(url, params), method: 'GET' }, callback).catch((error) => log('error', error));
  }
}
