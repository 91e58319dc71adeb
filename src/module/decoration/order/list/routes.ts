import type { RouteTable } from '@/shell';

export const routes = {
  OrderList: { name: '我的订单', screen: () => import('./OrderList') },
} satisfies RouteTable<'decoration'>;
