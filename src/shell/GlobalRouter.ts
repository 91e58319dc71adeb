/*
 * Typed wrappers around the navigation that the caller passes in; `RouteArguments` ties the params
 * to the route's name when compiling.
 */
import type { RouteArguments, RouteTarget } from '@kelvra/platform';
import type { Navigation, Params } from 'pre_box';

export const GlobalRouter = {
  // Gives an empty object for a page opened without params, so callers can destructure the result.
  getParams: (screen: Pick<Navigation, 'state'>): Params => screen.state.params ?? {},
  push: <Name extends RouteTarget>(
    navigation: Navigation,
    routeName: Name,
    ...params: RouteArguments<Name>
  ): void => navigation.navigate(routeName, ...params),
  goBack: (navigation: Navigation): void => navigation.goBack(),
  replace: <Name extends RouteTarget>(
    navigation: Navigation,
    routeName: Name,
    ...params: RouteArguments<Name>
  ): void => navigation.replace(routeName, ...params),
};
