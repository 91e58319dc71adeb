import { routes as cameraRoutes } from '@/component/camera/routes';
import { type RouteTable, unsupportedRoute } from '@/shell';

export const routes: RouteTable = { ...cameraRoutes, ...unsupportedRoute };
