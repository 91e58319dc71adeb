import type { RouteTable } from '@/shell';

// The back swipe would skip the question about unsaved opinions.
const asksOnBack = { navigationOptions: { gesturesEnabled: false } };
const name = '方案修改意见';

export const routes = {
  CommitSolutionRequestPage: { name, screen: () => import('./CommitSolutionRequestPage') },
  RequestListPage: { name, screen: () => import('./RequestListPage') },
  EditRequestPage: { name, screen: () => import('./EditRequestPage'), ...asksOnBack },
  WebCommitSolutionRequestPage: { name, screen: () => import('./WebCommitSolutionRequestPage') },
  WebRequestListPage: { name, screen: () => import('./WebRequestListPage') },
  WebEditRequestPage: { name, screen: () => import('./EditRequestPage'), ...asksOnBack },
  WebRequestDetailPage: { name, screen: () => import('./WebRequestDetailPage') },
} satisfies RouteTable<'decoration'>;
