/*
 * Wraps page navigation so that the parameters are type-checked against the route's name. Going
 * forward or replacing just passes the call on, and `push` is the same function as `navigate`;
 * going back also pops the host's page tracker.
 */
import type { RouteArguments, RouteTarget } from '@kelvra/platform';
import type { Navigation } from 'pre_box';
import { FunNativeUtils } from '@/services/host/FunNativeUtils';

const navigate = <Name extends RouteTarget>(
  navigation: Pick<Navigation, 'navigate'>,
  routeName: Name,
  ...params: RouteArguments<Name>
): void => navigation.navigate(routeName, ...params);

/** Navigation inside the bundle that keeps the host's page tracker in sync. */
export const PageNavigator = {
  navigate,
  push: navigate,
  replace: <Name extends RouteTarget>(
    navigation: Pick<Navigation, 'replace'>,
    routeName: Name,
    ...params: RouteArguments<Name>
  ): void => navigation.replace(routeName, ...params),
  goBack(navigation: Pick<Navigation, 'goBack'>): void {
    navigation.goBack();
    FunNativeUtils.popTracker();
  },
};
