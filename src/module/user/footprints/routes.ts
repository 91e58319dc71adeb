import type { RouteTable } from '@/shell';

export const routes = {
  MyFootPrintPage: { name: '我的足迹页面', screen: () => import('./MyFootPrintPage') },
  MyCollectionPage: { name: '我的收藏(列表)', screen: () => import('./MyCollectionPage') },
} satisfies RouteTable<'user'>;
