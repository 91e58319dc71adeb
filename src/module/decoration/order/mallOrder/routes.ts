import type { RouteTable } from '@/shell';

export const routes = {
  OrderDetail: { name: '订单详情', screen: () => import('./OrderDetail') },
} satisfies RouteTable<'decoration'>;
