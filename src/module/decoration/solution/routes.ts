import type { RouteTable } from '@/shell';

export const routes = {
  ChooseExistingPlanPage: {
    name: '选择我的户型方案',
    screen: () => import('./plans/ChooseExistingPlanPage'),
  },
  MyPlanRecordPage: { name: '我的方案', screen: () => import('./plans/MyPlanRecordPage') },
  ServiceListPage: { name: '服务清单', screen: () => import('./ServiceListPage') },
  SolutionDetailPage: {
    name: '方案详情',
    beginsVisit: true,
    screen: () => import('./detail/SolutionDetailPage'),
  },
  SolutionDetailShowBigImagePage: {
    name: '方案效果图',
    screen: () => import('./pictures/SolutionDetailShowBigImagePage'),
  },
  SolutionExcelPage: {
    name: '线下方案详情',
    beginsVisit: true,
    screen: () => import('./offline/SolutionExcelPage'),
  },
  SolutionProgressDetailPage: {
    name: '方案详情(出图进度)',
    beginsVisit: true,
    screen: () => import('./detail/SolutionProgressDetailPage'),
  },
} satisfies RouteTable<'decoration'>;
