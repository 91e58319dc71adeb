import { webPage } from '@kelvra/platform';
import type { FirstRoute } from '@/shell';

/**
 * The first page of the web build: "/#/WebSomePage?a=1". Only routes named "Web…" open by address;
 * `WebViewPage` doesn't, since it would show any site under our own address.
 */
export function routeInAddress(): FirstRoute | undefined {
  const [, routeName, query] = /^#\/(Web(?!ViewPage)\w+)(?:\?(.*))?$/s.exec(webPage.hash()) ?? [];
  return routeName ? { routeName, params: Object.fromEntries(new URLSearchParams(query)) } : undefined;
}
