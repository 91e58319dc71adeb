import { type RouteTable, unsupportedRoute } from '@/shell';
import { routes as chatRoutes } from './chat/routes';

// Keep the spreads in alphabetical order.
export const routes = {
  ...chatRoutes,
  ...unsupportedRoute,
} satisfies RouteTable<'im'>;

declare global {
  interface RouteTables {
    im: typeof routes;
  }
}
