import { bundleName, uncheckedRoute } from '@kelvra/platform';
import { NavigatorStack, type Params, type Route, type ScreenProps } from 'pre_box';
import type { ComponentType } from 'react';
import { RouteStack } from '@/shell/navigation/RouteStack';
import { loadScreen } from '@/shell/navigation/useScreen';
import type { ScreenTable } from '@/shell/routeTable';
import { eventually } from './eventually';
import { mount } from './mount';

interface ScreenOptions<P> {
  params?: P;
  /** What the bundle was started with. */
  screenProps?: Params;
  /** Names of routes that the screen may open; they lead to empty pages. */
  others?: string[];
  /** The bundle's, for a screen that reads it. */
  store?: object;
  /** Opens the screen above the first of the others. */
  isAbove?: boolean;
}

const leaveToHost = () => false;

/** Mounts a screen in a real stack, under the route name "Screen"; returns a getter for the open routes. */
export async function openScreen<P = Params>(
  // biome-ignore lint/suspicious/noExplicitAny: a screen may ask for more than its navigation
  Screen: ComponentType<any> | ComponentType<ScreenProps<P>>,
  { params, screenProps, others = ['Other'], store, isAbove }: ScreenOptions<P> = {},
): Promise<() => Route[]> {
  const routes: ScreenTable = {
    Screen: { screen: async () => ({ default: Screen }) },
    ...Object.fromEntries(others.map((name) => [name, { screen: async () => ({ default: () => null }) }])),
  };
  await Promise.all(Object.values(routes).map(loadScreen));
  const own = { routeName: 'Screen', params: params as Params };
  mount(
    <RouteStack
      bundle={bundleName()}
      routes={routes}
      first={isAbove ? { routeName: others[0]! } : own}
      screenProps={screenProps}
      handleBack={leaveToHost}
    />,
    store,
  );
  const openRoutes = () => NavigatorStack.currentRoutes() ?? [];
  await eventually(() => openRoutes().length || Promise.reject(new Error('The stack is not ready')));
  if (isAbove) NavigatorStack.currentNavigator()?.navigate(uncheckedRoute(own.routeName), own.params);
  return openRoutes;
}
