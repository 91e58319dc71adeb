import type { RouteArguments, RouteTarget } from '@kelvra/platform';
import { PlatformUtils, rawParam } from '../utils';
import type { Navigation } from './navigation';

/** For pages that also run in the web build, where the route stands in the page address as well. */
export class PreWebRouterUtils {
  static push<Name extends RouteTarget>(
    navigation: Pick<Navigation, 'navigate'>,
    routeName: Name,
    ...params: RouteArguments<Name>
  ): void {
    if (PlatformUtils.isWeb()) location.hash = `/${routeName}`;
    navigation.navigate(routeName, ...params);
  }

  static back(navigation: Pick<Navigation, 'goBack'>): void {
    if (PlatformUtils.isWeb()) history.back();
    navigation.goBack();
  }

  static getParam = (name: string): string | undefined => rawParam(globalThis.location?.hash ?? '', name);

  static getTerminal = PlatformUtils.getTerminal;
}
