import { type RouteTable, unsupportedRoute } from '@/shell';

// Keep the spreads in alphabetical order.
export const routes = {
  ...unsupportedRoute,
} satisfies RouteTable<'im'>;

declare global {
  interface RouteTables {
    im: typeof routes;
  }
}
