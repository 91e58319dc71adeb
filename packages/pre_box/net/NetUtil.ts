import { Dimensions, PixelRatio } from 'react-native';
import { log } from '../utils/log';
import { exchange, jsonHeaders } from './exchange';
import type { ResponseEnvelope } from './ResponseEnvelope';
import { addressTrace, requestTrace, sealedTrace } from './traces';

type Callback<Payload> = (answer: ResponseEnvelope<Payload>) => void;

/** The params become the query behind the address, their values encoded. */
export function withQuery(url: string, params: object | null | undefined): string {
  const pairs = Object.entries(params ?? {}).map(([name, value]) => `${name}=${encodeURIComponent(value)}`);
  return params ? `${url}?${pairs.join('&')}` : url;
}

const { width, height } = Dimensions.get('window');

/** The bare request client: sends the caller's params and passes the response on, both unchanged. */
export class NetUtil {
  /** The width of the thinnest line. */
  static readonly PIXEL = 1 / PixelRatio.get();
  static readonly SIZE = { WIDTH: width, HEIGHT: height };

  static post<Payload = unknown>(url: string, body: object, callback: Callback<Payload>): void {
    const trace = requestTrace(url, body);
    exchange({ url, headers: jsonHeaders, body, trace }, callback).catch(() => callback({ code: -1 }));
  }

  static async post_private<Payload = unknown>(
    url: string,
    body: object,
    callback: Callback<Payload>,
  ): Promise<void> {
    const request = { url, headers: jsonHeaders, body, isPrivate: true, trace: sealedTrace(url) };
    await exchange(request, callback).catch(() => callback({ code: -1 }));
  }

  /** The callback is not called on failure. */
  static get<Payload = unknown>(
    url: string,
    params: object | null | undefined,
    callback: Callback<Payload>,
  ): void {
    const address = withQuery(url, params);
    const request = { url: address, method: 'GET', trace: addressTrace(address) } as const;
    exchange(request, callback).catch((error) => log('error', error));
  }
}
