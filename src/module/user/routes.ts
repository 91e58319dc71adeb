import { routes as webRoutes } from '@/component/web/routes';
import { type RouteTable, unsupportedRoute } from '@/shell';

export const routes: RouteTable = {
  ModuleIndexPage: { name: '模块页面列表', screen: () => import('./ModuleIndexPage') },
  ...webRoutes,
  ...unsupportedRoute,
};
