import { isWebAddress } from '@kelvra/platform';
import { addQuery } from 'pre_box';
import { isOwnAddress, UrlDispatcher } from '@/services';

/** Any link can name the project's page, so it is trusted only on our own servers. */
const isOwnPage = (url: string) => isWebAddress(url) && isOwnAddress(url);

export const projectAddress = (webUrl: string, token: string) =>
  addQuery(webUrl, { fromApp: true, accessToken: token && isOwnPage(webUrl) ? token : undefined });

export const sharedAddress = (webUrl: string) => addQuery(webUrl, { fromApp: false });

/** Opens the route URL that a page has posted; `url` is the sender's address. */
export function openPostedLink({ data, url }: { data?: string; url: string }): void {
  if (data && isOwnPage(url)) UrlDispatcher.push(addQuery(data, { isActivity: true }));
}
