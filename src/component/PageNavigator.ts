import type { Navigation } from 'pre_box';
import { FunNativeUtils } from '@/services/host/FunNativeUtils';

const navigate = (navigation: Pick<Navigation, 'navigate'>, routeName: string, params?: object): void =>
  navigation.navigate(routeName, params);

/** Moves inside the bundle's stack that keep the host's record of the user's pages in step. */
export const PageNavigator = {
  navigate,
  push: navigate,
  replace: (navigation: Pick<Navigation, 'replace'>, routeName: string, params?: object): void =>
    navigation.replace(routeName, params),
  goBack(navigation: Pick<Navigation, 'goBack'>): void {
    navigation.goBack();
    FunNativeUtils.popTracker();
  },
};
