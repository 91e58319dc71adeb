import type { RouteTable } from '@/shell';

export const routes = {
  ServiceListPage: { name: '服务清单', screen: () => import('./ServiceListPage') },
  SolutionDetailPage: { name: '方案详情', screen: () => import('./detail/SolutionDetailPage') },
  SolutionDetailShowBigImagePage: {
    name: '方案效果图',
    screen: () => import('./pictures/SolutionDetailShowBigImagePage'),
  },
  SolutionProgressDetailPage: {
    name: '方案详情(出图进度)',
    screen: () => import('./detail/SolutionProgressDetailPage'),
  },
} satisfies RouteTable<'decoration'>;
