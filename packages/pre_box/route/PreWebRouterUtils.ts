import { PlatformUtils, rawParam } from '../utils';
import type { Navigation } from './navigation';

/** For pages that also run in the web build, where the route stands in the page address as well. */
export class PreWebRouterUtils {
  static push(navigation: Pick<Navigation, 'navigate'>, routeName: string, params?: object): void {
    if (PlatformUtils.isWeb()) location.hash = `/${routeName}`;
    navigation.navigate(routeName, params);
  }

  static back(navigation: Pick<Navigation, 'goBack'>): void {
    if (PlatformUtils.isWeb()) history.back();
    navigation.goBack();
  }

  static getParam = (name: string): string | undefined => rawParam(globalThis.location?.hash ?? '', name);

  static getTerminal = PlatformUtils.getTerminal;
}
