import type { RouteTable } from '@/shell';

export const routes = {
  DeliveryDetailPage: { name: '物流详情', screen: () => import('./DeliveryDetailPage') },
  MultiDeliverysPage: { name: '所有物流', screen: () => import('./MultiDeliverysPage') },
  OrderProductList: { name: '商品清单', screen: () => import('./OrderProductList') },
} satisfies RouteTable<'decoration'>;
