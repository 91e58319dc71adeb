import { type RouteTable, unsupportedRoute } from '@/shell';
import * as HomeTab from './tab/HomeTab';
import type { tabs } from './tab/tabs';

// Keep the spreads in alphabetical order.
export const routes = {
  // The bundle always starts with it.
  HomeTab: {
    screen: async () => HomeTab,
    navigationOptions: { gesturesEnabled: false, risesWithKeyboard: false },
  },
  Mall: { screen: () => import('./mall/Mall') },
  ...unsupportedRoute,
} satisfies RouteTable<'home'>;

declare global {
  interface RouteTables {
    home: typeof routes & typeof tabs;
  }
}
