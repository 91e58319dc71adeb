import type { RouteTarget } from '@kelvra/platform';
import { NavigatorStack } from 'pre_box';

const openRoutes = () => NavigatorStack.currentRoutes() ?? [];
const placeOf = (routeName: RouteTarget) => openRoutes().findIndex((route) => route.routeName === routeName);

/** Questions about the pages that are open in this bundle; the keys are for `goBack` of a navigation. */
export const RouteStackHelper = {
  isPageInStack: (routeName: RouteTarget): boolean => placeOf(routeName) >= 0,

  /** The key that returns to the route: that of the route above it. */
  nameInStack: (routeName: RouteTarget): string | undefined =>
    RouteStackHelper.isPageInStack(routeName) ? openRoutes()[placeOf(routeName) + 1]?.key : undefined,

  /** The key that closes the route with all above it. */
  goBackJumpPage: (routeName: RouteTarget): string | undefined => openRoutes()[placeOf(routeName)]?.key,

  /** Called right after going back: whether this route is now on top. */
  topRouteIsName: (_page: string, routeName: RouteTarget): boolean =>
    openRoutes().at(-1)?.routeName === routeName,
};
