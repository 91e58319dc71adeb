import { type ResponseEnvelope, SealError } from 'pre_box';
import { localFailure, send } from './send';

type Callback<Payload> = (answer: ResponseEnvelope<Payload>) => void;

/** The client of the features' request modules. A failure arrives as an envelope with the code -1. */
export class HttpUtil {
  /** With a callback the promise stays open. */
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

  /** The host enciphers the params and signs them. Here a failure also rejects the promise. */
  static async post_private<Payload = unknown>(
    url: string,
    params: object,
    callback: Callback<Payload>,
  ): Promise<ResponseEnvelope<Payload>> {
    try {
      return await send('HttpUtil.post_private', url, params, callback, true);
    } catch (error) {
      // Nothing was sent, so there is nothing to call back.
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
