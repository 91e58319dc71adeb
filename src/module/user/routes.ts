import { type RouteTable, unsupportedRoute } from '@/shell';

export const routes: RouteTable = { ...unsupportedRoute };
