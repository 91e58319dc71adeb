import type { RouteTable } from '@/shell';

export const routes = {
  ProjectCaseListPage: { name: '项目方案列表', screen: () => import('./ProjectCaseListPage') },
  ProjectCaseDetailListPage: { name: '项目方案', screen: () => import('./ProjectCaseDetailListPage') },
} satisfies RouteTable<'decoration'>;
