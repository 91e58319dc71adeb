import { NavigatorStack } from 'pre_box';

const openRoutes = () => NavigatorStack.currentRoutes() ?? [];
const placeOf = (routeName: string) => openRoutes().findIndex((route) => route.routeName === routeName);

/** Questions about the pages that are open in this bundle; the keys are for `goBack` of a navigation. */
export const RouteStackHelper = {
  isPageInStack: (routeName: string): boolean => placeOf(routeName) >= 0,

  /** The key that returns to the route: that of the route above it. */
  nameInStack: (routeName: string): string | undefined =>
    RouteStackHelper.isPageInStack(routeName) ? openRoutes()[placeOf(routeName) + 1]?.key : undefined,

  /** The key that closes the route with all above it. */
  goBackJumpPage: (routeName: string): string | undefined => openRoutes()[placeOf(routeName)]?.key,

  /** Asked when the page has just gone back: did that lead to this route? */
  topRouteIsName: (_page: string, routeName: string): boolean => openRoutes().at(-1)?.routeName === routeName,
};
