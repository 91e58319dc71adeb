import type { RouteTable } from '@/shell';

export const routes: RouteTable = {
  HomePage: { name: '装修首页', screen: () => import('./HomePage') },
};
