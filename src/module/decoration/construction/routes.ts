/*
 * Maps each page of this area to its title and a function that imports its screen, so a screen's
 * code is loaded only when that function is called.
 */
import type { RouteTable } from '@/shell';

export const routes = {
  HardProgressPage: { name: '硬装进度', screen: () => import('./progress/HardProgressPage') },
  HardPlanPage: { name: '施工计划', screen: () => import('./plan/HardPlanPage') },
  UserBroadcastPage: { name: '施工播报', screen: () => import('./broadcast/UserBroadcastPage') },
  UserBroadcastDetailPage: {
    name: '施工播报详情',
    screen: () => import('./broadcast/UserBroadcastDetailPage'),
  },
  VirusPage: { name: '公告详情', screen: () => import('./notice/VirusPage') },
} satisfies RouteTable<'decoration'>;
