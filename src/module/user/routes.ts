import { routes as webRoutes } from '@/component/web/routes';
import { type RouteTable, unsupportedRoute } from '@/shell';
import { routes as familyRoutes } from './family/routes';
import { routes as footprintRoutes } from './footprints/routes';
import { routes as houseRoutes } from './houses/routes';
import { routes as pointsRoutes } from './points/routes';
import { routes as voteRoutes } from './vote/routes';

// Keep the spreads in alphabetical order.
export const routes = {
  ModuleIndexPage: { name: '模块页面列表', screen: () => import('./ModuleIndexPage') },
  AgreementPage: { name: '服务协议', screen: () => import('./agreement/AgreementPage') },
  HomeSystemMessage: { name: '消息盒子(列表)', screen: () => import('./message/HomeSystemMessage') },
  UserHomePage: { name: '我的', screen: () => import('./mine/UserHomePage') },
  ...familyRoutes,
  ...footprintRoutes,
  ...houseRoutes,
  ...pointsRoutes,
  ...unsupportedRoute,
  ...voteRoutes,
  ...webRoutes,
} satisfies RouteTable<'user'>;

declare global {
  interface RouteTables {
    user: typeof routes;
  }
}
