import { routes as cameraRoutes } from '@/component/camera/routes';
import { type RouteTable, unsupportedRoute } from '@/shell';

// Keep the spreads in alphabetical order.
export const routes = {
  ...cameraRoutes,
  ...unsupportedRoute,
} satisfies RouteTable<'screen'>;

declare global {
  interface RouteTables {
    screen: typeof routes;
  }
}
