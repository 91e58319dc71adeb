import type { RouteTable } from '@/shell';

const name = '方案修改意见';

export const routes = {
  CommitSolutionRequestPage: { name, screen: () => import('./CommitSolutionRequestPage') },
  RequestListPage: { name, screen: () => import('./RequestListPage') },
  EditRequestPage: { name, screen: () => import('./EditRequestPage') },
  WebCommitSolutionRequestPage: { name, screen: () => import('./WebCommitSolutionRequestPage') },
  WebRequestListPage: { name, screen: () => import('./WebRequestListPage') },
  WebEditRequestPage: { name, screen: () => import('./EditRequestPage') },
  WebRequestDetailPage: { name, screen: () => import('./WebRequestDetailPage') },
} satisfies RouteTable<'decoration'>;
