import type { RouteTable } from '@/shell';

export const routes = {
  PlusListPage: { name: 'PLUS会员服务', screen: () => import('./PlusListPage') },
} satisfies RouteTable<'decoration'>;
