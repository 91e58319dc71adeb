import type { RouteTable } from '@/shell';

export const routes = {
  MyDesignListPage: { name: '我的方案(列表)', screen: () => import('./MyDesignListPage') },
  MyOptPayOrderPage: { name: '收银台(列表)', screen: () => import('./MyOptPayOrderPage') },
  MyRepairPage: { name: '极速报修(列表)', screen: () => import('./MyRepairPage') },
  MyPlantListPage: { name: '我的工地列表页', screen: () => import('./MyPlantListPage') },
  MyPlantPage: { name: '我的工地详情页', screen: () => import('./MyPlantPage') },
} satisfies RouteTable<'user'>;
