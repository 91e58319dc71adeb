import type { RouteTable } from '@/shell';

export const routes = {
  SoftProgressPage: { name: '软装进度', screen: () => import('./SoftProgressPage') },
  LogisticsInfo: { name: '物流信息', screen: () => import('./LogisticsInfo') },
} satisfies RouteTable<'decoration'>;
