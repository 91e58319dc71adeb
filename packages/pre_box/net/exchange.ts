import { holdStartUp, host } from '@kelvra/platform';
import type { Trace } from './traces';

export interface Exchange {
  url: string;
  method?: 'GET' | 'POST';
  headers?: Record<string, string>;
  /** Sent as JSON text; a GET has none. */
  body?: object;
  /** The host encrypts and signs the body and decrypts the response. */
  isPrivate?: boolean;
  trace?: Trace;
}

export const jsonHeaders = { Accept: 'application/json', 'Content-Type': 'application/json' };

/** The host failed to encrypt the body, so nothing was sent. `cause` is the host's error. */
export class SealError extends Error {}

async function seal(text: string): Promise<{ text: string; headers: Record<string, string> }> {
  try {
    const cipher = await host.NativeUtil?.encrypt?.(text);
    const signature = cipher && (await host.NativeUtil?.sign?.(cipher));
    if (!signature) throw new Error('The host enciphers no requests');
    return { text: cipher, headers: { sign: signature } };
  } catch (cause) {
    throw new SealError(String(cause), { cause });
  }
}

/**
 * One request and its response: the JSON value that the service sent, whatever the HTTP status says. Rejects when
 * there is no such value, and when `deliver` fails.
 */
export async function exchange<Answer>(
  { url, method = 'POST', headers, body, isPrivate, trace }: Exchange,
  deliver: (answer: Answer) => void,
): Promise<Answer> {
  const plain = JSON.stringify(body);
  const sent = isPrivate ? await seal(plain) : { text: plain, headers: {} };
  const request = { method, headers: { ...headers, ...sent.headers }, body: sent.text };
  trace?.onSend?.(request);
  const startedAt = Date.now();
  const response = await holdStartUp(fetch(url, request));
  const reply = await response.text();
  trace?.onReply?.(reply, Date.now() - startedAt);
  const answer: Answer = JSON.parse(isPrivate ? await host.NativeUtil!.decrypt!(reply) : reply);
  deliver(answer);
  trace?.onEnd?.(reply);
  return answer;
}
