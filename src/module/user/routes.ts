import { routes as webRoutes } from '@/component/web/routes';
import { type RouteTable, unsupportedRoute } from '@/shell';

// Keep the spreads in alphabetical order.
export const routes = {
  ModuleIndexPage: { name: '模块页面列表', screen: () => import('./ModuleIndexPage') },
  ...unsupportedRoute,
  ...webRoutes,
} satisfies RouteTable<'user'>;

declare global {
  interface RouteTables {
    user: typeof routes;
  }
}
