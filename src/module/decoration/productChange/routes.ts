import type { RouteTable } from '@/shell';

export const routes = {
  CommodityChange: { name: '商品变更', screen: () => import('./CommodityChange') },
} satisfies RouteTable<'decoration'>;
