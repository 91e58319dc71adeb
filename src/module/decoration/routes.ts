import { routes as browseRoutes } from '@/component/browse/routes';
import { routes as cameraRoutes } from '@/component/camera/routes';
import { routes as webRoutes } from '@/component/web/routes';
import { type RouteTable, unsupportedRoute } from '@/shell';
import { routes as homeRoutes } from './decorationHome/routes';
import { routes as houseRoutes } from './house/routes';
import { routes as submissionRoutes } from './house/submission/routes';
import { routes as infoRoutes } from './info/routes';

export const routes: RouteTable = {
  ModuleIndexPage: { name: '模块页面列表', screen: () => import('./ModuleIndexPage') },
  ...browseRoutes,
  ...cameraRoutes,
  ...homeRoutes,
  ...houseRoutes,
  ...submissionRoutes,
  ...infoRoutes,
  ...webRoutes,
  ...unsupportedRoute,
};
