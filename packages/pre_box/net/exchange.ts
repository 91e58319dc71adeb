import { host } from '@kelvra/platform';
import { log, warn } from '../utils/log';

export interface Exchange {
  url: string;
  method?: 'GET' | 'POST';
  headers?: Record<string, string>;
  /** Sent as JSON text; a GET has none. */
  body?: object;
  /** The host enciphers and signs the body and deciphers the answer. */
  isPrivate?: boolean;
}

export const jsonHeaders = { Accept: 'application/json', 'Content-Type': 'application/json' };

async function seal(text: string): Promise<{ text: string; headers: Record<string, string> }> {
  const cipher = await host.NativeUtil?.encrypt?.(text);
  const signature = cipher && (await host.NativeUtil?.sign?.(cipher));
  if (!signature) throw new Error('The host enciphers no requests');
  return { text: cipher, headers: { sign: signature } };
}

/**
 * One request and its answer: the JSON value that the service sent, whatever the HTTP status says.
 * Rejects when there is no such value, and when `deliver` fails.
 */
export async function exchange<Answer>(
  { url, method = 'POST', headers, body, isPrivate }: Exchange,
  deliver: (answer: Answer) => void,
): Promise<void> {
  const plain = JSON.stringify(body);
  const sent = isPrivate ? await seal(plain) : { text: plain, headers: {} };
  const startedAt = Date.now();
  const response = await fetch(url, { method, headers: { ...headers, ...sent.headers }, body: sent.text });
  const answer = await response.text();
  warn(`接口请求耗时————${Date.now() - startedAt}ms;耗时接口:${url}`);
  log(`${'-'.repeat(29)}Post请求${'-'.repeat(32)}`);
  log('NetUtil:', `请求地址:${url}`);
  log('NetUtil:', 'Post请求参数', isPrivate ? sent.text : body);
  log('NetUtil:', 'Post响应数据', answer);
  deliver(JSON.parse(isPrivate ? await host.NativeUtil!.decrypt!(answer) : answer));
  log(`${'-'.repeat(29)}请求结束${'-'.repeat(32)}`);
}
