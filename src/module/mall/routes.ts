import { type RouteTable, unsupportedRoute } from '@/shell';

// Keep the spreads in alphabetical order.
export const routes = {
  ...unsupportedRoute,
} satisfies RouteTable<'mall'>;

declare global {
  interface RouteTables {
    mall: typeof routes;
  }
}
