import type { RouteArguments, RouteTarget } from '@kelvra/platform';
import { type Navigation, PreRouterUtils } from 'pre_box';
import { FunNativeUtils } from '@/services';

interface Opener {
  props: { navigation: Pick<Navigation, 'navigate'> };
}

/** The host's tab bar belongs to the home alone; the pages above it cover the whole screen. */
export function openPage<Name extends RouteTarget>(
  { props }: Opener,
  routeName: Name,
  ...params: RouteArguments<Name>
): void {
  FunNativeUtils.hideTabBar(true);
  PreRouterUtils.redirectPage(props.navigation, routeName, ...params);
}
