import { type RouteTarget, webPage } from '@kelvra/platform';
import { NavigatorStack } from 'pre_box';
import type { FirstRoute } from '@/shell';

/**
 * The first page of the web build: "/#/WebSomePage?a=1". Only routes named "Web…" open by address;
 * `WebViewPage` doesn't, since it would show any site under our own address.
 */
export function routeInAddress(): FirstRoute | undefined {
  const [, routeName, query] = /^#\/(Web(?!ViewPage)\w+)(?:\?(.*))?$/s.exec(webPage.hash()) ?? [];
  return routeName ? { routeName, params: Object.fromEntries(new URLSearchParams(query)) } : undefined;
}

/** Shows the page that a step through the browser's history has put into the address. */
export function followAddress(): void {
  const route = routeInAddress();
  const navigator = NavigatorStack.currentNavigator();
  const routes = navigator?.nav?.routes;
  if (!route || !routes) return;
  const place = routes.findLastIndex(({ routeName }) => routeName === route.routeName);
  const { backPressed } = routes.at(-1)?.params ?? {};
  // The page on top may have to ask before its input is lost.
  if (place === routes.length - 2 && place >= 0 && typeof backPressed === 'function') backPressed();
  // An address without a query names a page that only its opener can give its params.
  else if (place >= 0 || Object.keys(route.params ?? {}).length > 0)
    navigator.dispatch({ type: 'NAVIGATE', routeName: route.routeName as RouteTarget, params: route.params });
}
