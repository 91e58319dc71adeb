import { type RouteArguments, type RouteParams, type RouteTarget, uncheckedRoute } from '@kelvra/platform';
import type { Navigation, Params, ScreenProps } from './navigation';

type Dispatcher = Pick<Navigation, 'dispatch'>;

/** A date's text holds no milliseconds, so two keys made within one second are equal. */
const replaceKey = (routeName: string) => `${routeName}${Date.parse(String(new Date()))}`;

export class PreRouterUtils {
  static jumpToPage(
    navigator: { jumpTo(page: { component: unknown; passProps?: object }): void },
    component: unknown,
    passProps?: object,
  ): void {
    navigator.jumpTo({ component, passProps });
  }

  /** Opens the route, or returns to it, with a copy of the params. */
  static redirectPage<Name extends RouteTarget>(
    navigation: Pick<Navigation, 'navigate'>,
    routeName: Name,
    ...[params]: RouteArguments<Name>
  ): void {
    navigation.navigate(uncheckedRoute(routeName), { ...params });
  }

  static goBack(navigation: Pick<Navigation, 'goBack'>): void {
    navigation.goBack();
  }

  static replacePage<Name extends RouteTarget>(
    navigation: Dispatcher,
    routeName: Name,
    ...[params]: RouteArguments<Name>
  ): void {
    navigation.dispatch({ key: replaceKey(routeName), type: 'REPLACE', routeName, params: params ?? {} });
  }

  static resetPage<Name extends RouteTarget>(
    navigation: Dispatcher,
    routeName: Name,
    ...[params]: RouteArguments<Name>
  ): void {
    navigation.dispatch({ type: 'RESET', routeName, params });
  }

  /** The params are merged into those that the page has. */
  static popToPage<Name extends RouteTarget>(
    navigation: Dispatcher,
    routeName: Name,
    params?: Partial<RouteParams<Name>>,
  ): void {
    navigation.dispatch({ type: 'JUMP_BACK_TO', routeName, params: params ?? {} });
  }

  static popToTop(navigation: Pick<Navigation, 'popToTop'>): void {
    navigation.popToTop();
  }

  /** The screen's route params, else the bundle's launch props. */
  static getParams<P = Params>(screen: { props: ScreenProps<P> }): P {
    const { navigation, screenProps } = screen.props;
    return navigation.state.params ?? ((screenProps ?? {}) as P);
  }
}
