import { type RouteTable, unsupportedRoute } from '@/shell';
import HomeTab from './tab/HomeTab';

export const routes: RouteTable = {
  // The bundle always starts with it.
  HomeTab: { screen: async () => ({ default: HomeTab }) },
  ...unsupportedRoute,
};
