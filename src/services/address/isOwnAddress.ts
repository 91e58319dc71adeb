import { servers } from './servers';

/** The scheme, host and port of a web address; nothing for any other text. */
export const originOf = (address: string) => /^https?:\/\/[^/?#]+/i.exec(address)?.[0].toLowerCase();

/**
 * Whether a link stays inside the app or leads to one of its servers: only there may the user's token go. The
 * file server is none of them, since anybody can upload a page.
 */
export function isOwnAddress(url: string): boolean {
  if (/^(rn|native|h5):\/\//.test(url)) return true;
  const { host, hostweb, activityHostWeb, tessikApi, iop } = servers;
  const origin = originOf(url);
  const own = [host, hostweb, activityHostWeb, tessikApi, iop].map(originOf);
  return origin !== undefined && own.includes(origin);
}
