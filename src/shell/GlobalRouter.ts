import type { Navigation, Params } from 'pre_box';

export const GlobalRouter = {
  getParams: (screen: Pick<Navigation, 'state'>): Params => screen.state.params ?? {},
  push: (navigation: Navigation, routeName: string, params?: object): void =>
    navigation.navigate(routeName, params),
  goBack: (navigation: Navigation): void => navigation.goBack(),
  replace: (navigation: Navigation, routeName: string, params?: object): void =>
    navigation.replace(routeName, params),
};
