import { type RouteTable, unsupportedRoute } from '@/shell';

export const routes: RouteTable = {
  HomeTab: { screen: () => import('./tab/HomeTab') },
  ...unsupportedRoute,
};
