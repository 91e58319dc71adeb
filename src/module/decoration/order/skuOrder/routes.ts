import type { RouteTable } from '@/shell';

export const routes = {
  SkuOrderDetailPage: { name: '商品订单详情', screen: () => import('./SkuOrderDetailPage') },
} satisfies RouteTable<'decoration'>;
